/*
 * Draws grey shapes for the code, the nickname and the hint while the code is loading. It takes
 * the same size and layout margins as MyQRCode, so the square appears exactly where the code will
 * be.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { colors } from '@/design-system/tokens';
import { QR_CONTENT_MARGIN_BOTTOM, QR_CONTENT_MARGIN_TOP, TEXT_ROW_GAP } from './layout';

/** Stands where the code and its texts will be. */
export const MyQRCodeSkeleton = ({ size }: { size: number }) => (
  <SkeletonWrapper
    backgroundColor={colors.mono800}
    highlightColor={colors.mono700}
    direction="left"
    speed={800}
    containerStyle={styles.container}
  >
    <SkeletonItem style={styles.content}>
      <SkeletonItem style={[styles.code, { width: size, height: size }]} />
      <SkeletonItem style={[styles.name, { width: size - 42 }]} />
      <SkeletonItem style={[styles.hint, { width: size + 4 }]} />
    </SkeletonItem>
  </SkeletonWrapper>
);

/**
 * The gap between the texts is a bottom margin on the name here, as the three shapes share one
 * parent. The widths follow the size: at 238 the name is 196 wide and the hint 242.
 */
const styles = StyleSheet.create({
  container: { width: '100%' },
  content: { alignItems: 'center', paddingTop: QR_CONTENT_MARGIN_TOP },
  code: { borderRadius: 16, marginBottom: QR_CONTENT_MARGIN_BOTTOM },
  name: { height: 28, borderRadius: 8, marginBottom: TEXT_ROW_GAP },
  hint: { height: 20, borderRadius: 4 },
});
