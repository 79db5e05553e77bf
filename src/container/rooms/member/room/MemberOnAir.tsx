/*
 * Puts a live session under a heading as a card in the middle of the row. A press is logged first,
 * then the session goes to the handler that the ban status hook supplies.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetSubscription } from '@/data/memberships';
import type { LiveSessionItem } from '@/domain/liveSessions';
import { isMember } from '@/domain/memberships';
import { LiveNowItem } from '../../cards';
import { useCheckLiveSessionBanStatus } from '../../entry/useCheckLiveSessionBanStatus';
import { SectionHeader } from '../../tab/SectionHeader';

/** The broadcast of the member whose room it is. */
export function MemberOnAir({ session }: { session: LiveSessionItem }) {
  // The card keeps 16 points free at each side and stops growing at 343: a window 360 wide gives
  // 328, one 430 wide still gives 343.
  const { width } = useWindowDimensions();
  const { data: subscription } = useGetSubscription();
  const { handleLiveSessionItemPress } = useCheckLiveSessionBanStatus();

  const openSession = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_SECTION, {
      member: session.channel.name,
      membership_boolean: isMember(subscription),
      from: 'channel',
      live_id: session.id,
    });
    // The handler's result is returned, so the card gets whatever it gives back.
    return handleLiveSessionItemPress(session);
  };

  return (
    <>
      <SectionHeader title="Live Now" />
      <View style={styles.session}>
        <LiveNowItem {...session} itemWidth={Math.min(width - 32, 343)} onItemClick={openSession} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ session: { alignItems: 'center', marginBottom: 24 } });
