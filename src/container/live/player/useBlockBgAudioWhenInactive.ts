import { useEffect } from 'react';
import { crashlytics } from '@/core/crashReporting';
import { AppLogger, StreamVideoLogger } from '@/core/logger';
import { shell } from '@/platform/shell';
import type { VideoCall } from '@/platform/video';

const LEAVE_ERROR = 'useBlockBgAudioWhenInactive leave error';

/**
 * A broadcast goes on behind other apps for members only; others leave it, and join it again on return. The call
 * does one after the other, so that the last change counts however quickly they come.
 */
export function useBlockBgAudioWhenInactive(call: VideoCall | undefined, isMember: boolean): void {
  useEffect(() => {
    if (!call) return;
    const leave = () =>
      call.leave().catch((error: Error) => {
        StreamVideoLogger.error(LEAVE_ERROR, error);
        crashlytics().recordError(error, 'BlockBgAudioWhenInactiveCallLeaveError');
      });
    const join = () =>
      call
        .join()
        .catch((error: unknown) =>
          AppLogger.error('useBlockBgAudioWhenUnauthorized join error', error),
        );
    return shell.onAppState((state) => {
      if (state === 'active') void join();
      else if (!isMember) void leave();
    });
  }, [call, isMember]);
}
