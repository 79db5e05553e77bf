import { StyleSheet, View } from 'react-native';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { LinearLoading, ProgressBar } from '@/design-system/components/loading';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { tavioColors } from '@/design-system/tokens';
import type { Example } from './example';

export const examples: Example[] = [
  { title: 'Progress', Example: () => <ProgressBar /> },
  {
    title: 'Progress in other colours',
    Example: () => (
      <ProgressBar backgroundColor={tavioColors.Mono0} foregroundColor={tavioColors.PointLime} />
    ),
  },
  {
    title: 'Screen',
    Example: () => (
      <View style={styles.screen}>
        <LinearLoading>
          <AppBar variant={AppBarVariant.BACK} onLeftClick={() => {}} />
        </LinearLoading>
      </View>
    ),
  },
  {
    title: 'Skeleton',
    Example: () => (
      <SkeletonWrapper direction="left">
        <SkeletonItem style={styles.row}>
          <SkeletonItem style={styles.picture} />
          <SkeletonItem style={styles.text} />
        </SkeletonItem>
      </SkeletonWrapper>
    ),
  },
];

const styles = StyleSheet.create({
  screen: { height: 160 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 64, height: 64, borderRadius: 32 },
  text: { flex: 1, height: 24, borderRadius: 8 },
});
