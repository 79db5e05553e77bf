import { isOutage } from '@/core/api';
import { AppLogger } from '@/core/logger';
import { pushAudience } from '@/core/push';
import { useAuth } from '@/data/session';
import type { Me } from '@/domain/user';
import { usePostArtistFollow } from '../artistsApi';

/**
 * Follows an artist and gives the user as the server then knows them, or null when something failed.
 * Nobody is told of a failure: the list shows who is followed.
 */
export function useFollowArtist() {
  const { updateProfile } = useAuth();
  const { follow } = usePostArtistFollow();

  return async (artistId: string): Promise<Me | null> => {
    try {
      await follow({ artistId });
      void pushAudience.addTag(artistId, 'true');
    } catch (failure) {
      // Without an answer the artist may be followed all the same.
      if (!isOutage(failure)) return null;
    }
    try {
      return (await updateProfile()).profile;
    } catch (error) {
      AppLogger.error('fetchProfile Error', error);
      return null;
    }
  };
}
