/*
 * Shows broadcasts in a horizontal list that snaps from card to card. The window sets the size of
 * the cards, and the subscription serves the log event alone. A press is logged first and then
 * handed to handleLiveSessionItemPress.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetSubscription } from '@/data/memberships';
import { SnappableFlatList } from '@/design-system/components/lists';
import type { LiveSessionItem } from '@/domain/liveSessions';
import { isMember } from '@/domain/memberships';
import { useCheckLiveSessionBanStatus } from '../../entry/useCheckLiveSessionBanStatus';
import { LiveNowItem } from './LiveNowItem';

/**
 * The space between cards is also part of the snapping distance; if the two differed, each further
 * card would stop a little more out of place.
 */
const GAP = 16;

/** The artist's broadcasts that are on air. */
export function LiveNowList({ data }: { data: LiveSessionItem[] | undefined }) {
  const { width } = useWindowDimensions();
  const { data: subscription } = useGetSubscription();
  const { handleLiveSessionItemPress } = useCheckLiveSessionBanStatus();
  // Stands below the hooks, because React needs the same hooks in every render.
  if (!data) return null;

  // A window of 360 gives cards of 260, so a part of the next one shows; from 375 on they stay at
  // 275.
  const itemWidth = Math.min(width - 100, 275);
  const openSession = (session: LiveSessionItem) => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_SECTION, {
      membership_boolean: isMember(subscription),
      member: session.channel.name,
      from: 'live',
      live_id: session.id,
    });
    // Handed back so that the card's onItemClick lasts as long as the opening does.
    return handleLiveSessionItemPress(session);
  };

  // The index in the key keeps keys unique even if a session is listed twice.
  return (
    <SnappableFlatList
      horizontal
      data={data}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderItem={({ item }) => (
        <LiveNowItem {...item} itemWidth={itemWidth} onItemClick={() => openSession(item)} />
      )}
      snapPageWidth={itemWidth + GAP}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={3}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { gap: GAP, paddingHorizontal: GAP } });
