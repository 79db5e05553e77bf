export { logOfTrack } from './logOfTrack';
export { PlaybackService } from './PlaybackService';
export { playNext, playPrevious } from './skip';
export { useResetTrackPlayer } from './useResetTrackPlayer';
