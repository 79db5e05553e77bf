/*
 * Draws grey bars in place of the countdown, title and description while the tab loads.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';

/** The countdown and the texts of the challenge on their way. */
export const AttendanceGridOnboardingSkeleton = () => (
  <View style={styles.page}>
    <SkeletonWrapper direction="left" containerStyle={styles.wrapper}>
      <SkeletonItem style={styles.column}>
        <SkeletonItem style={styles.time} />
        <SkeletonItem style={styles.title} />
        <SkeletonItem style={styles.description} />
      </SkeletonItem>
    </SkeletonWrapper>
  </View>
);

/**
 * The wrapper takes the full width so that the column can centre its bars. Down to the last bar
 * they take 40 + 28 + 12 + 32 + 8 + 24 = 144 points.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  wrapper: { width: '100%' },
  column: { alignItems: 'center', paddingTop: 40 },
  time: { width: 97, height: 28, borderRadius: 30 },
  title: { width: 200, height: 32, marginTop: 12, borderRadius: 8 },
  description: { width: 300, height: 24, marginTop: 8, borderRadius: 8 },
});
