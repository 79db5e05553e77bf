/** A music album. */
export interface MelodexInfo {
  albumId: string;
  title: string;
  artist: {
    /** The artist's key. */
    name: string;
    title: string;
  };
  image: {
    /** The album's card-style picture. */
    melodexThumbnail: string;
    albumThumbnail: string;
  };
  /** Absent on an album that has just been registered. */
  releasedAt?: string;
  /** How many serials of the album this device holds. */
  count?: number;
}

/** An album as the server describes it when its code is checked. */
export interface AlbumRes {
  hid: string;
  title: string;
  artist: { name: string; title: string };
  melodexImageThumbnailUrl: string;
  albumImageThumbnailUrl: string;
}

export interface AlbumListRes extends AlbumRes {
  releasedAt: string;
}

export interface AlbumTrackRes {
  hid: string;
  /** Counted from 1, on each disc. */
  trackNo: number;
  title: string;
  /** In seconds. */
  duration: number;
}

export interface AlbumDetailRes {
  albumTracks: AlbumTrackRes[];
}

export interface AlbumTrackDownloadRes {
  /** Ends in the track's hid and ".mp3", before its query. It soon expires. */
  fileAccessUrl: string;
}
