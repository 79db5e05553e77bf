import type { ProfileImage } from './records';

export interface ArtistProfileImage {
  /** The artist's id. */
  artistName: string;
  image: ProfileImage;
}

interface ProfileDto {
  artistId?: string;
  image?: Partial<ProfileImage> | null;
}

/** A user's image for each artist, with nothing missing. */
export const toProfileImages = (profiles?: ProfileDto[] | null): ArtistProfileImage[] =>
  (profiles ?? []).map(({ artistId, image }) => ({
    artistName: artistId ?? '',
    image: { thumbnail: image?.thumbnail ?? '', original: image?.original ?? '' },
  }));
