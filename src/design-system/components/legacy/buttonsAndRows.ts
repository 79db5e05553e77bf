export { ButtonSegmented } from './ButtonSegmented';
export { DefaultImageTitleCard } from './DefaultImageTitleCard';
export { TavioCTA } from './TavioCTA';
export { TavioTouchable } from './TavioTouchable';
