import { StyleSheet, View } from 'react-native';
import { GradientCircle, SvgLoader, URIImageLoader } from '@/design-system/components/images';
import { SkeletonItem, SkeletonPlaceholder } from '@/design-system/components/skeleton';
import { tavioColors } from '@/design-system/tokens';
import type { Example } from './example';

const drawing = (type: string) =>
  `data:image/svg+xml;${type},${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 110 170"><rect width="110" height="170" fill="#6F2CFF"/><circle cx="55" cy="60" r="30" fill="#DEFD6A"/></svg>',
  )}`;

export const examples: Example[] = [
  {
    title: 'Picture that fills its box',
    Example: () => <URIImageLoader uri={drawing('utf8')} style={styles.wide} />,
  },
  {
    title: 'Picture of its own size in a box',
    Example: () => (
      <URIImageLoader uri={drawing('utf8')} width={55} height={85} style={styles.wide} />
    ),
  },
  {
    title: 'Vector picture',
    Example: () => (
      <View>
        <SvgLoader uri={drawing('utf8')} width={55} height={85} style={styles.card} />
      </View>
    ),
  },
  {
    title: 'Vector picture that does not arrive',
    Example: () => <SvgLoader uri="/assets/none.svg" width={55} height={85} style={styles.card} />,
  },
  {
    title: 'Placeholder',
    Example: () => (
      <SkeletonPlaceholder
        backgroundColor={tavioColors.Mono800}
        highlightColor={tavioColors.Mono700}
        direction="left"
        speed={800}
      >
        <SkeletonItem style={styles.row}>
          <SkeletonItem style={styles.avatar} />
          <SkeletonItem style={styles.line} />
        </SkeletonItem>
        <SkeletonItem style={styles.wide} />
      </SkeletonPlaceholder>
    ),
  },
  {
    title: 'Gradient circle',
    Example: () => (
      <View style={styles.circle}>
        <GradientCircle
          diameter={80}
          colors={[tavioColors.PointPink, tavioColors.Violet500]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
        />
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  wide: { width: '100%', height: 120, borderRadius: 12, backgroundColor: tavioColors.Mono750 },
  card: { width: 55, height: 85 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  line: { flex: 1, height: 16, borderRadius: 4 },
  circle: { height: 80 },
});
