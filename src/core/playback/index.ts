export { PlaybackService } from './PlaybackService';
export { useResetTrackPlayer } from './useResetTrackPlayer';
