import { memo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { VoteLabels, type VoteLabelsProps } from '../labels/VoteLabels';

interface SolvaneMainInfoContainerProps extends VoteLabelsProps {
  subText: string;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** What a vote is about. A long text runs on below the block, where the caller leaves room for it. */
export const SolvaneMainInfoContainer = memo(function SolvaneMainInfoContainer({
  subText,
  outerContainerStyle,
  ...labels
}: SolvaneMainInfoContainerProps) {
  return (
    <View style={[styles.block, outerContainerStyle]}>
      <VoteLabels {...labels} />
      <Text style={styles.text}>{subText}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 12, height: 76, paddingHorizontal: 20 },
  text: { ...typography.paragraph_2, color: colors.mono300 },
});
