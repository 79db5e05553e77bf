/*
 * Draws moving placeholders where a profile's avatar, nickname, buttons and first sections will
 * stand. It takes no props and reads no data, so it can be shown before anything about the user is
 * known. The sizes are set by hand in the styles, and they have to follow the real layout if the
 * page isn't to jump when the content arrives.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { widthRatioForVossel } from '@/design-system/tokens';

/** A profile on its way. */
export const ActivitySkeleton = () => (
  <SkeletonWrapper direction="left" speed={800} containerStyle={styles.page}>
    <SkeletonItem style={styles.column}>
      <SkeletonItem style={styles.row}>
        <SkeletonItem style={styles.avatar} />
        <SkeletonItem style={styles.nickname} />
        <SkeletonItem style={styles.button} />
      </SkeletonItem>
      <SkeletonItem style={[styles.line, { width: 212 }]} />
      <SkeletonItem style={[styles.line, { width: 120 }]} />
      <SkeletonItem style={styles.row}>
        <SkeletonItem style={styles.wideButton} />
        <SkeletonItem style={styles.wideButton} />
        <SkeletonItem style={[styles.button, { width: 44 }]} />
      </SkeletonItem>
      <SkeletonItem style={styles.divider} />
      <SkeletonItem style={styles.heading}>
        <SkeletonItem style={[styles.line, { width: 120, height: 24 }]} />
        <SkeletonItem style={[styles.line, { width: 68 }]} />
      </SkeletonItem>
      <SkeletonItem style={styles.row}>
        <SkeletonItem style={styles.card} />
        <SkeletonItem style={styles.card} />
        <SkeletonItem style={styles.card} />
      </SkeletonItem>
      <SkeletonItem style={styles.divider} />
      <SkeletonItem style={styles.heading}>
        <SkeletonItem style={[styles.line, { width: 120, height: 24 }]} />
        <SkeletonItem style={[styles.line, { width: 68 }]} />
      </SkeletonItem>
      <SkeletonItem style={[styles.line, { width: 128 }]} />
      <SkeletonItem style={styles.box} />
    </SkeletonItem>
  </SkeletonWrapper>
);

/**
 * The divider's margin of -16 takes back the page's padding, so it spans the full width. The
 * avatar's radius is half its size, which makes a circle, and the nickname's automatic right
 * margin pushes the button to the far edge. The two wide buttons share what the 44 wide one and
 * two gaps of 8 leave: in a row of 343 that is 141.5 each. The cards share their row in the same
 * way, and their height follows from the aspect ratio.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', paddingTop: 16, paddingHorizontal: 16 },
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  nickname: { width: 120, height: 28, marginRight: 'auto', borderRadius: 8 },
  button: { width: 88, height: 32, borderRadius: 8 },
  wideButton: { flex: 1, height: 32, borderRadius: 8 },
  line: { height: 20, borderRadius: 8 },
  divider: { height: 4, marginHorizontal: -16, marginVertical: 4 },
  card: { flex: 1, aspectRatio: widthRatioForVossel, borderRadius: 8 },
  box: { height: 76, borderRadius: 16 },
});
