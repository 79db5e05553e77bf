export * from './gallery';
export { useCameraPermission } from './useCameraPermission';
