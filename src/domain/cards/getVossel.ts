/*
 * Binds the server's card endpoints to typed functions. Reads go through `get`, while the calls
 * that change something send their own POST. Ids that become part of a path pass through `inPath`,
 * and filters and paging travel as query parameters. `getVossel` keeps no state, so calling it
 * again just gives an equal set of functions.
 */
import { tavioHttpClient } from '@/core/api';
import type { ClaimTargetVosselDto } from './claimTargetVosselDtoToVossel';
import type {
  FavoritedVosselsRes,
  MyVosselsParams,
  MyVosselsRes,
  OwnedByMeRes,
  VosselFiltersResponseDto,
  VosselSummariesParams,
  VosselSummariesRes,
} from './records';

type Headers = Record<string, string>;

const OWNED = '/bff/v3/owned-by/me';
const SUMMARY = '/bff/v3/vossel-summary';

/**
 * `Body` is the caller's statement about the answer; nothing here checks it at run time.
 */
const get = <Body>(url: string, params?: object, headers?: Headers) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });
/** Ids come from links too, and must not lead to another address. */
const inPath = (id: string | number) => encodeURIComponent(id);

/** The server's operations on collectible cards. */
export const getVossel = () => ({
  // Names no body type, so the body counts as `unknown` and a caller has to narrow it.
  vosselControllerGetVosselMetadata: (tokenId: number) =>
    get(`/bff/v3/vossels/nft-metadata/${inPath(tokenId)}`),
  vosselControllerGetVosselFilters: (params: { artistId?: string }, headers?: Headers) =>
    get<VosselFiltersResponseDto>('/bff/v3/vossel-filters', params, headers),
  // Goes by page number, and `size` must be given although the filters are optional.
  vosselControllerGetVosselSummaries: (
    params: VosselSummariesParams & { page?: number; size: number },
  ) => get<VosselSummariesRes>('/bff/v3/vossel-summaries', params),
  // Goes by cursor instead of page number: `start_after` takes the `nextStartAfter` of the page
  // before.
  vosselControllerGetMyVossels: (params: MyVosselsParams & { start_after: string }) =>
    get<MyVosselsRes>(OWNED, params),
  // The answer keeps its details under `inventory`; `getOwnedByMeResToVosselEntity` flattens it.
  vosselControllerGetOwnedByMe: (tokenId: number | string) =>
    get<OwnedByMeRes>(`${OWNED}/${inPath(tokenId)}`),
  // The caller names the type of what is granted.
  vosselControllerReceiveWelcomeVossel: <Granted>() =>
    tavioHttpClient<Granted>({ method: 'POST', url: '/bff/v3/vossel/welcome' }),
  /** Whether a printed card is somebody's already. */
  vosselControllerGetPremintedVossel: (serial: string) =>
    get<{ isClaimed: boolean }>(`/bff/v3/vossel-claim/${inPath(serial)}`),
  // The card comes back with its `tokenId` as text, and `claimTargetVosselDtoToVossel` turns it
  // into a `Vossel`.
  vosselControllerClaimPremintedVossel: (serial: string) =>
    tavioHttpClient<{ vossel: ClaimTargetVosselDto }>({
      method: 'POST',
      url: `/bff/v3/vossel-claim/${inPath(serial)}`,
    }),
  vosselControllerGetFavoritesCount: (params: { artistId: string }) =>
    get<{ count: number }>(`${SUMMARY}/favorites/count`, params),
  vosselControllerGetFavoritedVosselSummaries: (params: { userId: number; artistId: string }) =>
    get<FavoritedVosselsRes>(`${SUMMARY}/favorites`, params),
  // Applies to a whole collection, hence the collection id and not a token id. The body carries
  // the wanted state, not a toggle.
  vosselControllerUpdateVosselSummaryFavorite: (
    collectionId: string,
    body: { isFavorite: boolean },
  ) =>
    tavioHttpClient({
      method: 'POST',
      url: `${SUMMARY}/${inPath(collectionId)}/favorite`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
});
