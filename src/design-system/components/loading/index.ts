export { LinearLoading } from './LinearLoading';
export { PROGRESS_BAR_WIDTH, ProgressBar } from './ProgressBar';
