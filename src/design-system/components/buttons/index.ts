export { BannerButton } from './BannerButton';
export { ChipButton, type ChipButtonProps } from './ChipButton';
export { LinkButton, type LinkButtonProps } from './LinkButton';
export { ModalButton } from './ModalButton';
export { OutlinedButton, type OutlinedButtonProps } from './OutlinedButton';
export { PointColorButton } from './PointColorButton';
export { PointWebShopFloatingButton } from './PointWebShopFloatingButton';
export { SolidButton, type SolidButtonProps } from './SolidButton';
export { TextButton, type TextButtonProps } from './TextButton';
