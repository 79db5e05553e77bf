import { useEffect } from 'react';
import { AppLogger } from '@/core/logger';
import { audioPlayer } from '@/platform/audioPlayer';

/** For a page that plays a video: album tracks stop when it opens. */
export function useResetTrackPlayer(): void {
  useEffect(() => {
    audioPlayer
      .reset()
      .catch((error: unknown) => AppLogger.error('resetTrackPlayer error:', error));
  }, []);
}
