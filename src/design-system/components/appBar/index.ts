export { AppBar, type AppBarProps } from './AppBar';
export { AppBarVariant } from './AppBarVariant';
export { ArtistMark } from './ArtistMark';
export { ArtistSelectButton } from './ArtistSelectButton';
export { CloseButton, GoBackButton } from './BarButton';
export { PointButton } from './PointButton';
export { ShopButton } from './ShopButton';
export { VunoInfo } from './VunoInfo';
