import type { ComponentType } from 'react';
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

/** From the top of a profile down, each with what its owner hides or shows it by. */
export const profileSections: readonly {
  key: keyof UserProfileVisibility;
  Content: ComponentType<SectionOfProfile>;
}[] = [
  { key: 'favoritedVossel', Content: FavoriteVossel },
  { key: 'overview', Content: Overview },
  { key: 'connectedChannel', Content: ConnectedChannel },
];
