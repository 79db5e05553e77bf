export * from './gallery';
export { useCameraPermission } from './useCameraPermission';
export { useGalleryQuestion } from './useGalleryQuestion';
