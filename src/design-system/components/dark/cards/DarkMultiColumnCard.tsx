import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/tokens';
import { PollLabels, type PollLabelsProps } from '../labels/PollLabels';
import { PollColumn, type PollColumnProps } from './PollColumn';

interface DarkMultiColumnCardProps extends PollLabelsProps {
  detailsList: readonly PollColumnProps[];
}

/** How a poll came out: a column for each slot that was voted on. */
export const DarkMultiColumnCard = memo(function DarkMultiColumnCard({
  detailsList,
  ...labels
}: DarkMultiColumnCardProps) {
  return (
    <View style={styles.card}>
      <PollLabels {...labels} />
      <View style={styles.columns}>
        {detailsList.map((details, index) => (
          <PollColumn key={index} {...details} />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.mono900,
  },
  columns: { flexDirection: 'row', gap: 12 },
});
