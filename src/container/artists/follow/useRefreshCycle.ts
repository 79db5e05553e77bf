import { useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { pushAudience } from '@/core/push';
import { tellPushAudience, useAuth } from '@/data/session';

const REFRESH_AFTER_MS = 2000;

/**
 * Covers the screen for two seconds after each change, by when the server has caught up, and then
 * reads the user again. It also runs once when the screen opens.
 */
export function useRefreshCycle() {
  const { updateProfile } = useAuth();
  const [isRefreshing, setRefreshing] = useState(true);

  useEffect(() => {
    if (!isRefreshing) return;
    // Goes on when the user leaves the screen.
    setTimeout(() => {
      updateProfile()
        .then(({ profile }) => {
          tellPushAudience(profile);
          profile.followingArtists.forEach(({ name }) => void pushAudience.addTag(name, 'true'));
        })
        .catch((error: unknown) => AppLogger.error('GetMyProfileUseCase Error', error));
      setRefreshing(false);
    }, REFRESH_AFTER_MS);
  }, [isRefreshing, updateProfile]);

  return { isRefreshing, setRefreshing };
}
