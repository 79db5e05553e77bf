import type { AlbumListRes, MelodexInfo } from './records';

export const getAlbumListResToMelodexInfo = (albums: AlbumListRes[]): MelodexInfo[] =>
  albums.map((album) => ({
    albumId: album.hid,
    title: album.title,
    artist: { name: album.artist.name, title: album.artist.title },
    image: {
      melodexThumbnail: album.melodexImageThumbnailUrl,
      albumThumbnail: album.albumImageThumbnailUrl,
    },
    releasedAt: album.releasedAt,
  }));
