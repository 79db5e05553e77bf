export interface ProfileImage {
  thumbnail: string;
  original: string;
}

export interface FollowingArtistDto {
  /** The artist's id. */
  name: string;
  title: string;
  /** `Vuno` is the address of the artist's token contract. */
  contracts?: { Vuno?: string };
  /** `totalVossel` counts the user's cards of this artist. */
  assetBalance: { totalVossel: number };
  purchaseCount: number;
  receivedWelcomeVossel: boolean;
}

/** The signed-in user as the server knows them. */
export interface UserDetailDto {
  id: number;
  /** The user's global id, which the personal QR code holds. */
  guid: string;
  nickname: string;
  /** The user's wallet address. */
  address: string;
  /** "yyyy-MM-dd" */
  birth: string;
  email?: string | null;
  profileImageUrl?: string | null;
  marketingConsentDate?: string | null;
  createdAt: string;
  followingArtists: FollowingArtistDto[];
  profile?: { artistId: string; image?: Partial<ProfileImage> | null }[] | null;
  /** The account signs with its linked wallet instead of the embedded one. */
  wasAbsLinked: boolean;
  hasAgreedToAbs: boolean;
  isEligibleForWelcomeVossel: boolean;
  /** The artist's id, in any case. */
  lastViewedArtist?: string | null;
}

export interface UserDetailWithFollowingArtistDto {
  profile: UserDetailDto;
}

/** What the phone tells the server about itself. */
export interface DeviceProfile {
  language: string;
  country: string;
  os: string;
  appVersion: string;
}

/** Fields that are left out stay as they are. */
export interface UpdateUserInfoDto extends Partial<DeviceProfile> {
  marketingConsent?: boolean;
}

/** Another user's profile, or one's own, within one artist. */
export interface UserProfileData {
  nickname: string;
  profileImageUrl?: string | null;
  fandomName?: string;
  followDurationDays?: number;
  currentStreak?: number;
  statusMessage?: string;
  address: string;
  createdAt: string;
}

/** The parts of a profile that its owner shows to others. */
export interface UserProfileVisibility {
  activity: boolean;
  favoritedVossel: boolean;
  overview: boolean;
  connectedChannel: boolean;
  badge: boolean;
  ranking: boolean;
  vosselStatistics: boolean;
}

export interface SearchUserDto {
  id: number;
  nickname: string;
  address: string;
  profileImageUrl?: string | null;
  userProfiles: { artistId?: string; image?: Partial<ProfileImage> | null }[];
}

export interface SearchUserRes {
  results: SearchUserDto[];
  nextStartAfter: number | null;
  hasNext: boolean;
}

export interface Ban {
  isBanned: boolean;
  /** Absent when the ban has no end. */
  expiresAt?: string;
}

export interface UserBanStatusDto {
  liveSession: Ban;
  tavio: Ban;
}

/** The one-time code with which another device logs in. */
export interface LoginCodeDto {
  otp: string | number;
}
