import { mapWhole } from '../wholeRecords';
import type { AlbumListRes, AlbumRes, MelodexInfo } from './records';

export const albumResToMelodexInfo = (album: AlbumRes): MelodexInfo => ({
  albumId: album.hid,
  title: album.title,
  artist: { name: album.artist.name, title: album.artist.title },
  image: {
    melodexThumbnail: album.melodexImageThumbnailUrl,
    albumThumbnail: album.albumImageThumbnailUrl,
  },
});

export const getAlbumListResToMelodexInfo = (albums: AlbumListRes[]): MelodexInfo[] =>
  mapWhole(albums, (album) => ({ ...albumResToMelodexInfo(album), releasedAt: album.releasedAt }));
