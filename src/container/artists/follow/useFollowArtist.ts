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
    } catch {
      return null;
    }
    void pushAudience.addTag(artistId, 'true');
    try {
      return (await updateProfile()).profile;
    } catch (error) {
      AppLogger.error('fetchProfile Error', error);
      return null;
    }
  };
}
