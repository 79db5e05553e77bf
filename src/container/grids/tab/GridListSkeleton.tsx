/*
 * Holds the place of the challenge tab while its data is loading. Both variants share one page
 * frame and differ in the blocks below it, so that the skeleton resembles the layout that follows.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';

/**
 * Follows the order of the real tab: board, dividing line, season button, then the grids as
 * children. A change to that order belongs here too.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <SkeletonWrapper direction="left" containerStyle={styles.page}>
    <SkeletonItem style={styles.board}>
      <SkeletonItem style={[styles.bar, { width: 88, height: 22 }]} />
      <SkeletonItem style={[styles.bar, { width: 60, height: 26 }]} />
    </SkeletonItem>
    <SkeletonItem style={styles.line} />
    <SkeletonItem style={[styles.bar, styles.season]} />
    {children}
  </SkeletonWrapper>
);

/** For artists whose grids stand below one another. */
export const GridListSkeletonA = () => (
  <Page>
    <SkeletonItem style={[styles.block, { height: 68 }]} />
  </Page>
);

/** For artists whose grids stand side by side. */
export const GridListSkeletonB = () => (
  <Page>
    <SkeletonItem style={styles.cards}>
      <SkeletonItem style={styles.card} />
      <SkeletonItem style={styles.card} />
    </SkeletonItem>
  </Page>
);

/**
 * The cards are 200 high, as in `GridCard`, so their height does not jump when the content
 * arrives.
 */
const styles = StyleSheet.create({
  page: { width: '100%' },
  board: { gap: 8, padding: 16 },
  bar: { borderRadius: 8 },
  line: { height: 1, marginHorizontal: 16, marginBottom: 16 },
  season: { width: 88, height: 22, marginHorizontal: 16, marginBottom: 32 },
  block: { marginHorizontal: 16, borderRadius: 12 },
  cards: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  card: { flex: 1, height: 200, borderRadius: 12 },
});
