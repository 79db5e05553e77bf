import type { TavioArtistCategory } from '@/constants/enumerations';
import type { Vossel } from '../cards';

/** A card received in a challenge, as the server sends it. */
export interface ClaimedVossel {
  collectionId: string;
  collectionThumbnail?: string;
  textColor?: string;
  tokenId?: number | string;
  vosselNo: number;
}

/** The card that ends the Start challenge. */
export interface ClaimedSpecialVossel extends ClaimedVossel {
  tokenId: number;
  accentColor?: string;
  backgroundColor?: string;
  season: string;
  editionKind: string;
}

export interface StageRewardCollection {
  /** Its first three characters name the slot of the grid that the reward goes to. */
  collectionNo?: string;
  season?: string;
  member?: string;
  class?: string;
  artist?: Vossel['artist'];
}

/** One mission of the Start challenge. */
export interface AttendanceStage {
  /** Names the stage to the server. */
  name: string;
  /** 1 to 8. */
  number: number;
  completed: boolean;
  reward: { collections: StageRewardCollection[] };
  claimedVossel?: ClaimedVossel;
}

/** A card that may be the reward of a whole grid. */
export interface RewardOption {
  collectionImage?: string;
}

/** What new fans can do in their first hours: eight missions for a card each, and a special one for all. */
export interface AttendanceChallenge {
  id: string;
  /** The member whose special card the fan chose. */
  rewardMember?: string;
  /** "#rrggbb" */
  rewardMemberColor?: string;
  endAt: string;
  /** Empty until the fan has chosen a member. */
  stages: AttendanceStage[];
  reward: RewardOption[];
  /** The special card. */
  claimedVossel?: ClaimedSpecialVossel;
}

export interface AvailableAttendancesRes {
  challenge?: AttendanceChallenge;
  totalRewardUserCount: number;
  totalRewardVosselCount: number;
}

/** A member whose special card the Start challenge may give. */
export interface GridableArtistMember {
  artistMember: { id: number; name: string; profileImageUrl: string };
  /** From when they can be chosen. */
  gridActiveAt: string | null;
  isGridable: boolean;
  rewardCollections: RewardOption[];
}

/** One day of the daily attendance. */
export interface AttendanceDay {
  name: string;
  startAt?: string;
  endAt?: string;
  isActive: boolean;
  completed: boolean;
  claimedVossel?: ClaimedVossel;
}

export interface ActivatedAttendanceRes {
  challenge?: {
    /** Begins with "attendance-check" for new fans, with "attendance-comeback" for those who return. */
    id: string;
    /** -1 when the campaign has ended. */
    nowStageIndex: number;
    artist: { id: string; category: TavioArtistCategory };
    stages: AttendanceDay[];
  };
}
