import { tokenContainer } from '@/core/tokens';
import { artistListQuery, getCachedArtistList, getCachedMe, getQueryClient, meQuery } from '@/data';
import { device } from '@/platform/device';
import { ArtistStore } from '@/stores';
import { withinTime } from '@/utils/withinTime';

/** A page gets its answer without what the server doesn't tell by then. */
const WAIT_MS = 3000;
const ifItComes = (reading: Promise<unknown>) =>
  withinTime(reading, WAIT_MS).catch(() => undefined);

/** Who the fan is, and the token with which the page asks the server for them. */
export async function userAnswer() {
  // Asked anew, this also renews a token that has expired meanwhile. A page can't.
  await ifItComes(getQueryClient().fetchQuery({ ...meQuery, staleTime: 0 }));
  const accessToken = await tokenContainer.getToken();
  const me = getCachedMe();
  return {
    userId: me?.id,
    userName: me?.nickname,
    accessToken,
    tavioVersion: device.appVersion,
  };
}

/** The selected artist's place in the list of artists, or nothing when none is selected. */
export async function currentArtistAnswer() {
  const artistId = ArtistStore.getState().getCurrentArtist();
  if (!artistId) return undefined;
  await ifItComes(getQueryClient().ensureQueryData(artistListQuery));
  return { artist: getCachedArtistList()?.findIndex(({ id }) => id === artistId) ?? -1 };
}

/** The selected artist itself, or nothing when none is selected. */
export async function currentArtistAnswerV2() {
  const artistId = ArtistStore.getState().getCurrentArtist();
  if (!artistId) return undefined;
  await ifItComes(getQueryClient().ensureQueryData(artistListQuery));
  return { artist: artistId, ...ArtistStore.getState().getArtistFlag(artistId) };
}
