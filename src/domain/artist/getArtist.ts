import { tavioHttpClient } from '@/core/api';
import type { GetArtistListRes, GetArtistRes } from './records';

type Params = Record<string, unknown>;
type Headers = Record<string, string>;

const V3 = '/bff/v3/artists';

/** The server's operations on artists. */
export const getArtist = () => ({
  artistControllerGetArtistList: (params?: Params, headers?: Headers) =>
    tavioHttpClient<GetArtistListRes>({ method: 'GET', url: V3, params, headers }),
  artistControllerGetArtist: (artistId: string, headers?: Headers) =>
    tavioHttpClient<GetArtistRes>({ method: 'GET', url: `${V3}/${artistId}`, headers }),
  artistControllerFollowArtist: (artistId: string) =>
    tavioHttpClient({ method: 'POST', url: `${V3}/${artistId}/follow` }),
  artistControllerUnfollowArtist: (artistId: string) =>
    tavioHttpClient({ method: 'POST', url: `${V3}/${artistId}/unfollow` }),
  artistControllerGetArtistTopLoaderParts: (artistId: string) =>
    tavioHttpClient({ method: 'GET', url: `${V3}/${artistId}/top-loader-parts` }),
  artistControllerGetArtistTopLoaderFrames: (artistId: string) =>
    tavioHttpClient({ method: 'GET', url: `${V3}/${artistId}/top-loader-frames` }),
});
