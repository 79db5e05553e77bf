export { useArtistChangeBottomSheet } from './picker/useArtistChangeBottomSheet';
