import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/design-system/tokens';
import { PollLabels, type PollLabelsProps } from '../labels/PollLabels';
import { PollColumn } from './PollColumn';

interface DarkSingleColumnCardProps extends PollLabelsProps {
  imageUrl: string;
  mainTitleText: string;
  subInfoText: string;
  slotName?: string;
  candidateName?: string;
}

/** One poll of a vote. */
export const DarkSingleColumnCard = memo(function DarkSingleColumnCard({
  imageUrl,
  mainTitleText,
  subInfoText,
  slotName,
  candidateName,
  ...labels
}: DarkSingleColumnCardProps) {
  return (
    <View style={styles.card}>
      <PollLabels {...labels} />
      <PollColumn
        imageUrl={imageUrl}
        slotTitle={slotName || undefined}
        slotChoice={candidateName || undefined}
        mainTitleText={mainTitleText}
        subInfoText={subInfoText}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 16, width: 128, padding: 12, borderRadius: 12, backgroundColor: colors.mono750 },
});
