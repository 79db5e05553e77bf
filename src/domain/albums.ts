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

export interface AlbumTrackRes {
  hid: string;
  /** Counted from 1. */
  trackNo: number;
  title: string;
  /** In seconds. */
  duration: number;
}
