export { LinearLoading } from './LinearLoading';
export { LoadingPage } from './LoadingPage';
export { PROGRESS_BAR_WIDTH, ProgressBar } from './ProgressBar';
