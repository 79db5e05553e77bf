export { ArtistSwitchScreen } from './ArtistSwitchScreen';
export { useArtistSwitchScreenTransition } from './useArtistSwitchScreenTransition';
export { useSwitchArtistImagePreload } from './useSwitchArtistImagePreload';
