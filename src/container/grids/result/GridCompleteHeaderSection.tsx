/*
 * Heads the result page of a completed grid with the member's name, the grid's title and, 12
 * points below both, the place that GridResultCount words from completedCount. It keeps no state
 * and reads no data, so all three values have to come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { GridResultCount } from './GridResultCount';

interface GridCompleteHeaderSectionProps {
  memberName: string;
  title: string;
  completedCount: number;
}

export function GridCompleteHeaderSection({
  memberName,
  title,
  completedCount,
}: GridCompleteHeaderSectionProps) {
  return (
    <View style={styles.header}>
      <View style={styles.titles}>
        <Text style={styles.member}>{memberName}</Text>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      <GridResultCount completedCount={completedCount} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 40 },
  titles: { gap: 4 },
  member: { ...tavioTypography.SubtitleSB16, color: tavioColors.Violet300, textAlign: 'center' },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
});
