export { FadeHeader } from './FadeHeader';
export { FadeHeaderScrollView } from './FadeHeaderScrollView';
