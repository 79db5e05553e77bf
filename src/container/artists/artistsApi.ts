import { ENCRYPTED_HEADERS, getHttpClient, tavioHttpClient } from '@/core/api';
import { getArtist } from '@/domain/artist';
import type { WelcomeVosselRes } from './welcome/vosselWelcomeDtoToCollection';

/** "EXPIRED", or no status at all, means that the user is no member. */
type MembershipStatus = 'ACTIVE' | 'DOWNGRADING' | 'PAUSED' | 'EXPIRED';

export const artistsApi = {
  follow: ({ artistId }: { artistId: string }) =>
    getArtist().artistControllerFollowArtist(artistId),
  unfollow: ({ artistId }: { artistId: string }) =>
    getArtist().artistControllerUnfollowArtist(artistId),

  async receiveWelcomeVossels(): Promise<WelcomeVosselRes> {
    const url = '/bff/v3/vossel/welcome';
    return (await tavioHttpClient<WelcomeVosselRes>({ method: 'POST', url })).data;
  },

  async getMembershipStatus(artistId: string): Promise<MembershipStatus | undefined> {
    const answer = await getHttpClient().get<{ status?: MembershipStatus }>(
      '/bff/v3/subscription',
      { params: { artistId } },
    );
    return answer.data.status;
  },

  postLastViewedArtist: (artistId: string) =>
    getHttpClient().post(
      '/bff/v3/users/last-viewed-artist',
      { artistId },
      { headers: ENCRYPTED_HEADERS },
    ),
};
