import { logEvent } from '@/core/analytics';
import { audioPlayer } from '@/platform/audioPlayer';

/** Logs what somebody does with the active track. */
export function logOfTrack(name: string): void {
  const { track } = audioPlayer.playback.getState();
  logEvent(name, { album_id: track?.albumId, track_id: track?.trackId });
}
