import { tavioHttpClient } from '@/core/api';
import type { AlbumDetailRes, AlbumListRes, AlbumRes, AlbumTrackDownloadRes } from './records';

type Headers = Record<string, string>;

const ALBUMS = '/bff/v3/albums';
const TRACKS = '/bff/v3/album-tracks';
const CODES = '/bff/v3/vossel-music-album-qr-codes';

const get = <Body>(url: string, headers?: Headers, params?: object) =>
  tavioHttpClient<Body>({ method: 'GET', url, headers, params });

/** The server's operations on music albums. */
export const getAlbum = () => ({
  albumControllerGetAlbumList: (headers: Headers, params: { artistName: string }) =>
    get<AlbumListRes[]>(ALBUMS, headers, params),
  albumControllerGetAlbum: (hid: string, headers: Headers) =>
    get<AlbumDetailRes>(`${ALBUMS}/${encodeURIComponent(hid)}`, headers),
  albumControllerDownloadAlbumTracks: (hid: string, headers: Headers) =>
    get<AlbumTrackDownloadRes[]>(
      `${ALBUMS}/${encodeURIComponent(hid)}/track/download-authorize`,
      headers,
    ),
  /** Whom an album's code belongs to: the status of the answer tells it. */
  albumControllerMelodexClaimable: (params: { n: string }, headers: Headers) =>
    get<AlbumRes>(`${CODES}/album`, headers, params),
  albumControllerClaimMelodex: (params: { n: string }, headers: Headers) =>
    tavioHttpClient({ method: 'POST', url: `${CODES}/claim`, headers, params }),
  albumControllerGetAlbumTrack: (id: string, headers: Headers) =>
    get(`${TRACKS}/${encodeURIComponent(id)}`, headers),
  albumControllerDownloadAlbumTrack: (id: string, headers: Headers) =>
    get<AlbumTrackDownloadRes>(`${TRACKS}/${encodeURIComponent(id)}/download-authorize`, headers),
});
