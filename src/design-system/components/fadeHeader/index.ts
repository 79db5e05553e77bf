export { FadeHeaderScrollView } from './FadeHeaderScrollView';
