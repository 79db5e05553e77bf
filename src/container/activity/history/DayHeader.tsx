/*
 * Heads one day of the history. A band sets it off from the day before, and the first day goes
 * without, as no other day precedes it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** The day of what stands below. */
export const DayHeader = ({ title, isFirst }: { title: string; isFirst: boolean }) => (
  <View>
    {!isFirst && <View style={styles.band} />}
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  band: { height: 8, marginTop: 8, backgroundColor: tavioColors.Mono800 },
  title: {
    ...tavioTypography.SubtitleSB16,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: tavioColors.Mono700,
  },
});
