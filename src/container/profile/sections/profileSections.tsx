/*
 * Joins each section of a profile to its data: a small component reads with a hook and passes the
 * result to the component that draws it. The list at the end sets their order and gives each its
 * visibility key and heading. Because the reading happens inside these components and not in the
 * list, each can wait and fail apart from the others. They all take the same props, so a caller
 * can render any Content without knowing which one it is.
 */
import type { ComponentType } from 'react';
import { ActivityScreenOwnedVossel, useOwnedVossel } from '@/container/activity';
import { ActivityScreenBadge } from '@/container/badges';
import { ActivityScreenRankingSection, useActivityRank } from '@/container/rankings';
import { useGetPinnedBadge } from '@/data/badges';
import {
  useGetConnectedChannelsByUserId,
  useGetUserFavoriteVossel,
  useGetUserStatsDaily,
} from '@/data/profile';
import type { UserProfileData, UserProfileVisibility } from '@/domain/user';
import { ActivityConnectedChannel } from './ActivityConnectedChannel';
import { ActivityFavoriteVossel } from './ActivityFavoriteVossel';
import { ActivityOverview } from './ActivityOverview';

export interface SectionOfProfile {
  userId: number;
  profile: UserProfileData;
  isMyProfile: boolean;
}

/** Others' profiles are read anew at each visit. One's own is read whenever its tab comes to the front. */
const readOf = ({ userId, isMyProfile }: SectionOfProfile) => ({
  userId,
  refetchOnMount: !isMyProfile,
});

function FavoriteVossel(section: SectionOfProfile) {
  const { userFavoriteVossel } = useGetUserFavoriteVossel(readOf(section));
  return <ActivityFavoriteVossel userFavoriteVossel={userFavoriteVossel} />;
}

function Overview(section: SectionOfProfile) {
  const { userStatsDaily } = useGetUserStatsDaily(readOf(section));
  return <ActivityOverview userStatsDaily={userStatsDaily} />;
}

function ConnectedChannel(section: SectionOfProfile) {
  const { connectedChannels } = useGetConnectedChannelsByUserId(readOf(section));
  return <ActivityConnectedChannel channelInfo={connectedChannels} />;
}

function Badge(section: SectionOfProfile) {
  const { pinnedBadge } = useGetPinnedBadge(readOf(section));
  return <ActivityScreenBadge latestBadge={pinnedBadge} isMyProfile={section.isMyProfile} />;
}

function Ranking({ userId, profile, isMyProfile }: SectionOfProfile) {
  const { nickname, profileImageUrl } = profile;
  // One's own rank is asked for without a user, in line with the undefined userId in the keys that
  // useProfileRefresh builds for it. That refresh finds only queries whose key is exactly the
  // same, so the two have to change together.
  const user = isMyProfile ? undefined : { userId, nickname, profileImageUrl };
  const ranking = useActivityRank(user, !isMyProfile);
  return <ActivityScreenRankingSection {...ranking} isMyProfile={isMyProfile} />;
}

function OwnedVossel({ userId, isMyProfile }: SectionOfProfile) {
  // The top three go on under the name chartData, and the rest of the result is passed through as
  // it is. isMyProfile stands after the spread, so it would win over a field of that name.
  const { top3Vossels, ...owned } = useOwnedVossel(isMyProfile ? undefined : userId, !isMyProfile);
  return <ActivityScreenOwnedVossel chartData={top3Vossels} {...owned} isMyProfile={isMyProfile} />;
}

/** From the top of a profile down, each with what its owner hides or shows it by. */
export const profileSections: readonly {
  key: keyof UserProfileVisibility;
  /** The key of its heading; one without a translation is shown as it is. */
  title: string;
  Content: ComponentType<SectionOfProfile>;
}[] = [
  { key: 'favoritedVossel', title: 'BOOKMARK_VOSSEL', Content: FavoriteVossel },
  { key: 'overview', title: 'Overview', Content: Overview },
  { key: 'connectedChannel', title: 'JOINED_CHANNEL_TITLE', Content: ConnectedChannel },
  { key: 'badge', title: 'ACTIVITY_BADGE_TITLE', Content: Badge },
  { key: 'ranking', title: 'ACTIVITY_RANKING_TITLE', Content: Ranking },
  { key: 'vosselStatistics', title: 'ACTIVITY_MY_VOSSEL_TITLE', Content: OwnedVossel },
];
