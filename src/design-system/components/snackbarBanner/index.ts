export { SnackbarBanner } from './SnackbarBanner';
