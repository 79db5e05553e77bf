import { randomUUID } from 'node:crypto';
import type {
  AlbumDetailRes,
  AlbumListRes,
  AlbumRes,
  AlbumTrackDownloadRes,
} from '@/domain/albums';
import { coverPicture, sleevePicture } from '../assets/albumCovers';
import { recordingOf } from '../assets/music';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { Reply, type ApiRequest } from '../http/router';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';
import { albums, type Album, type AlbumTrack } from '../world/seed/albums';

const ALBUMS = '/bff/v3/albums';
const CODES = '/bff/v3/vossel-music-album-qr-codes';
const ADDRESS_LASTS = 10 * 60 * 1000;

/** Music albums: what there is, whom a printed code belongs to, and the recordings. */
const musicAlbums: Feature = ({ world, routes, url }) => {
  const addresses = new Map<string, { track: AlbumTrack; until: number }>();

  const recordOf = (request: ApiRequest, album: Album): AlbumRes => {
    const { id, title } = requireArtist(album.artistId);
    return {
      hid: album.hid,
      title: textFor(request, album.title),
      artist: { name: id, title },
      melodexImageThumbnailUrl: url + sleevePicture(album.cover),
      albumImageThumbnailUrl: url + coverPicture(album.cover),
    };
  };

  routes.get(ALBUMS, (request): AlbumListRes[] => {
    const artist = requireArtist(request.query.get('artistName'));
    return albums
      .filter(({ artistId }) => artistId === artist.id)
      .map((album) => ({
        ...recordOf(request, album),
        releasedAt: world.clock.iso(-album.age * DAY),
      }));
  });

  routes.get(`${ALBUMS}/:hid`, (request): AlbumDetailRes => ({
    albumTracks: world.albums.byId(request.params.hid!).tracks.map((track) => ({
      hid: track.hid,
      trackNo: track.trackNo,
      title: textFor(request, track.title),
      duration: track.duration,
    })),
  }));

  routes.get(
    `${ALBUMS}/:hid/track/download-authorize`,
    ({ person, params }): AlbumTrackDownloadRes[] => {
      const album = world.albums.byId(params.hid!);
      if (!world.albums.of(person).has(album.hid)) throw new ApiError(403, 'FORBIDDEN');
      return album.tracks.map((track) => {
        const key = randomUUID();
        addresses.set(key, { track, until: world.clock.now() + ADDRESS_LASTS });
        return { fileAccessUrl: `${url}/album-tracks/${track.hid}.mp3?key=${key}` };
      });
    },
    { encrypted: true },
  );

  routes.get('/album-tracks/:file', ({ params, query }) => {
    const access = addresses.get(query.get('key') ?? '');
    const isOpen = access && access.until > world.clock.now();
    if (!isOpen || params.file !== `${access.track.hid}.mp3`) throw new ApiError(403, 'FORBIDDEN');
    const recording = recordingOf(access.track.tune, access.track.duration);
    const headers = { 'content-type': 'audio/mpeg', 'content-length': String(recording.length) };
    return new Reply(200, recording, headers);
  });

  routes.get(`${CODES}/album`, (request) => {
    const { person, query } = request;
    const { album, isOwn } = world.codeGuesses.lookUp(person, () =>
      world.albums.check(query.get('n'), person),
    );
    return new Reply(isOwn ? 202 : 200, recordOf(request, album));
  });
  routes.post(`${CODES}/claim`, ({ person, query }) => world.albums.claim(query.get('n'), person));
};
export default musicAlbums;
