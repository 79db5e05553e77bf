import type { TavioArtistCategory } from '@/constants/enumerations';

/** One artist as the server lists it. The server gives the same text as `id` and as `name`. */
export interface ArtistDto {
  id: string;
  name: string;
  title: string;
  logoImageUrl: string;
  /** Of an artist who has none yet, they may be missing. */
  contracts?: { Vuno: string; Vossel: string; Governor: string };
  fandomName: string;
  category: TavioArtistCategory;
  wasReleased: boolean;
  vunoTokenId: number;
  primaryImageUrl: string;
}

export type GetArtistListRes = ArtistDto[];

export interface ArtistMemberDto {
  id: number;
  name: string;
  profileImageUrl: string;
  /** The artist's id. */
  artistId: string;
  /** The names of the member's units, separated by commas. */
  units: string;
}

export type SnsPlatform = 'instagram' | 'youtube' | 'twitter' | 'discord' | 'tiktok';

export interface SnsAccount {
  /** The account's display name. */
  name: string;
  /** The address of the account's page. */
  address: string;
}

export interface GetArtistRes extends ArtistDto {
  artistMembers: ArtistMemberDto[];
  snsLink: Partial<Record<SnsPlatform, SnsAccount>>;
}
