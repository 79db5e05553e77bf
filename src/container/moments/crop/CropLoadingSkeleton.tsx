/*
 * Centres a placeholder of the frame's size over its parent, and lets touches through to what lies
 * below.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { heightRatioForVossel } from '@/design-system/tokens';

/** Lies in the frame until the screenshot has loaded. */
export function CropLoadingSkeleton({ cropWidth }: { cropWidth: number }) {
  // The same height rule as in `CropOverlay`; with another one the block would not fill the frame.
  const size = { width: cropWidth, height: cropWidth * heightRatioForVossel };
  return (
    <View style={styles.layer}>
      <SkeletonWrapper direction="left" containerStyle={size}>
        <SkeletonItem style={[size, styles.block]} />
      </SkeletonWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  block: { borderRadius: 18 },
});
