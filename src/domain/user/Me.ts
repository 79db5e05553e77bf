import { mapWhole, withParts } from '../wholeRecords';
import { toProfileImages, type ArtistProfileImage } from './profileImages';
import type {
  FollowingArtistDto,
  UserDetailDto,
  UserDetailWithFollowingArtistDto,
} from './records';

export interface FollowingArtist extends FollowingArtistDto {
  vunoAddress: string;
}

/** The signed-in user as the app holds them. */
export interface Me extends Omit<
  UserDetailDto,
  'profileImageUrl' | 'marketingConsentDate' | 'createdAt' | 'followingArtists' | 'profile'
> {
  profileImageUrl: string;
  /** Absent without marketing consent. */
  marketingConsentDate?: Date;
  createdAt: Date;
  followingArtists: FollowingArtist[];
  /** The profile image for each artist. */
  profile: ArtistProfileImage[];
}

export function userDetailWithFollowingArtistDtoToMe({
  profile: user,
}: UserDetailWithFollowingArtistDto): Me {
  return {
    ...user,
    profileImageUrl: user.profileImageUrl ?? '',
    marketingConsentDate: user.marketingConsentDate
      ? new Date(user.marketingConsentDate)
      : undefined,
    createdAt: new Date(user.createdAt),
    followingArtists: mapWhole(user.followingArtists, (artist) => ({
      ...withParts(artist, 'name'),
      vunoAddress: artist.contracts?.Vuno ?? '',
    })),
    profile: toProfileImages(user.profile),
  };
}
