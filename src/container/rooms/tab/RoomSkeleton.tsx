/*
 * Draws the outline of the tab from placeholder blocks, from the membership strip down to the
 * first post. The sizes are written out here and not shared with the real components, so a change
 * to their layout has to be repeated here, or the page jumps when the content arrives. Nested
 * SkeletonItems serve as rows and columns for the blocks inside them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { SCREEN_STYLE } from '@/design-system/theme';

/**
 * A radius of half the side makes a circle, as block(60, 60, 30) does for a channel and block(36,
 * 36, 18) for an author.
 */
const block = (width: number, height: number, borderRadius: number) => (
  <SkeletonItem style={{ width, height, borderRadius }} />
);

/**
 * Gives each part of the page its own wrapper and layout, with one direction for them all.
 */
const Group = ({ style, children }: { style: ViewStyle; children: ReactNode }) => (
  <SkeletonWrapper containerStyle={style} direction="left">
    {children}
  </SkeletonWrapper>
);

/** The Room tab's own shape while everything on it is on its way. */
export const RoomSkeleton = () => (
  <View style={[SCREEN_STYLE.container, styles.page]}>
    <Group style={styles.membership}>{block(160, 20, 4)}</Group>
    <Group style={styles.channels}>
      <SkeletonItem style={styles.channelRow}>
        {Array.from({ length: 8 }, (_, index) => (
          <SkeletonItem key={index} style={styles.channel}>
            {block(60, 60, 30)}
            {block(48, 16, 4)}
          </SkeletonItem>
        ))}
      </SkeletonItem>
    </Group>
    <Group style={styles.title}>{block(160, 28, 8)}</Group>
    <Group style={styles.inset}>{block(275, 275, 12)}</Group>
    <VerticalSpacer size={24} />
    <Group style={styles.filter}>
      <SkeletonItem style={styles.chips}>
        {block(80, 32, 12)}
        {block(80, 32, 12)}
        {block(80, 32, 12)}
      </SkeletonItem>
    </Group>
    <VerticalSpacer size={8} />
    <Group style={styles.post}>
      <SkeletonItem style={styles.author}>
        {block(36, 36, 18)}
        <SkeletonItem style={styles.name}>
          {block(48, 16, 4)}
          {block(60, 16, 4)}
        </SkeletonItem>
      </SkeletonItem>
      {block(200, 20, 4)}
    </Group>
  </View>
);

/**
 * The paddings complete the heights of the blocks: the filter comes to 8 + 32 + 8 = 48, the same
 * as ROOM_FEED_FILTER_HEIGHT. The eight channels need 22 + 8 * 60 + 7 * 24 = 670 points, wider
 * than a phone held upright, and the page's hidden overflow cuts off the rest.
 */
const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  inset: { paddingHorizontal: 16 },
  membership: { paddingHorizontal: 16, paddingVertical: 14 },
  channels: { paddingLeft: 22, paddingTop: 8 },
  channelRow: { flexDirection: 'row', gap: 24 },
  channel: { alignItems: 'center', gap: 6, paddingBottom: 10 },
  title: { padding: 16 },
  filter: { paddingHorizontal: 16, paddingVertical: 8 },
  chips: { flexDirection: 'row', gap: 8 },
  post: { paddingHorizontal: 16, paddingBottom: 2 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 10 },
  name: { gap: 8, paddingVertical: 2 },
});
