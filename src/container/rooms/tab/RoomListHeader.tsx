import { View } from 'react-native';
import type { LiveSessionItem } from '@/domain/liveSessions';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { LiveNowList, RoomChannelList } from '../cards';
import { LiveMembershipButton } from './LiveMembershipButton';
import { SectionHeader } from './SectionHeader';

/** Stands above the feed and scrolls away with it. */
export const RoomListHeader = ({ sessions }: { sessions: LiveSessionItem[] }) => (
  <View>
    <LiveMembershipButton />
    <RoomChannelList />
    {sessions.length > 0 && (
      <>
        <SectionHeader title="Live Now" />
        <LiveNowList data={sessions} />
        <VerticalSpacer size={23} />
      </>
    )}
  </View>
);
