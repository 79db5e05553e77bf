/*
 * Draws four placeholder blocks in the order of the real page: title, subtitle, buttons and one
 * card. Their sizes and margins are fixed numbers, so a change to the header's layout has to be
 * followed here, or the content will shift when it takes their place.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { widthRatioForVossel } from '@/design-system/tokens';

/** The archive's own shape while it is on its way. */
export const MimoraCollectionSkeleton = () => (
  <SkeletonWrapper direction="left" speed={800} containerStyle={styles.page}>
    <SkeletonItem style={[styles.bar, styles.title]} />
    <SkeletonItem style={[styles.bar, styles.subtitle]} />
    <SkeletonItem style={[styles.bar, styles.buttons]} />
    <SkeletonItem style={styles.card} />
  </SkeletonWrapper>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  bar: { alignSelf: 'center', borderRadius: 8 },
  /** Above it the banner will stand. */
  title: { width: 200, height: 28, marginTop: 108 },
  subtitle: { width: 160, height: 44, marginTop: 10 },
  buttons: { width: 264, height: 100, marginVertical: 26 },
  card: { width: '100%', aspectRatio: widthRatioForVossel },
});
