import { getCachedMe } from '@/data';
import { deeplinkParser } from './deeplinkParser';
import { TAVIO_URI_SCHEME } from './vocabulary';

/** Leads to one of the app's pages: to that of this artist, if the user follows them. */
export function openForArtist(screenPath: string, artistName?: string): void {
  const isFollowed = getCachedMe()?.followingArtists.some(({ name }) => name === artistName);
  const host = isFollowed ? `${artistName}/` : '';
  void deeplinkParser(TAVIO_URI_SCHEME + host + screenPath);
}
