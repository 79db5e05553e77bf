export { BackDropWrapper, type BackDropWrapperProps } from './BackDropWrapper';
export { Dialog } from './Dialog';
export { DialogCheckButton } from './DialogCheckButton';
export type { DialogProps } from './dialogProps';
export { useDialogStore } from './useDialogStore';
export { usePageDialog } from './usePageDialog';
