import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/tokens';
import { PollLabels, type PollLabelsProps } from '../labels/PollLabels';
import { POLL_COLUMN_WIDTH, PollColumn, type PollColumnProps } from './PollColumn';

interface DarkMultiColumnCardProps extends PollLabelsProps {
  detailsList: readonly PollColumnProps[];
}

const PADDING = 16;
const GAP = 12;

/** For lists that come to rest at these cards. */
export const getMultiColumnCardWidth = (columns: number) =>
  2 * PADDING + columns * (POLL_COLUMN_WIDTH + GAP) - GAP;

/** How a poll came out: a column for each slot that was voted on. */
export const DarkMultiColumnCard = memo(function DarkMultiColumnCard({
  detailsList,
  ...labels
}: DarkMultiColumnCardProps) {
  return (
    <View style={styles.card}>
      <PollLabels {...labels} />
      {detailsList.length > 0 && (
        <View style={styles.columns}>
          {detailsList.map((details, index) => (
            <PollColumn key={index} {...details} />
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: PADDING,
    borderRadius: 12,
    backgroundColor: colors.mono900,
  },
  columns: { flexDirection: 'row', gap: GAP },
});
