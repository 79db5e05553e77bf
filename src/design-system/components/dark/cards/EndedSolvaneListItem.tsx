import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChevronRightIcon } from '@/design-system/icons';
import { colors, typography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { DarkLabel } from '../labels/DarkLabel';
import { Thumbnail } from './Thumbnail';

interface EndedSolvaneListItemProps {
  onPress: () => void;
  imageUrl: string;
  solvaneTitleText: string;
  solvaneUsedVuno: number;
  solvaneType?: string;
}

/** The row of a past vote. */
export const EndedSolvaneListItem = memo(function EndedSolvaneListItem({
  onPress,
  imageUrl,
  solvaneTitleText,
  solvaneUsedVuno,
  solvaneType,
}: EndedSolvaneListItemProps) {
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.frame}>
        <Thumbnail uri={imageUrl} size={68} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {solvaneTitleText.replace('\n', ' ')}
        </Text>
        <View style={styles.amountAndType}>
          <Text style={styles.amount}>{`${formatNumbersOnlyWithComma(solvaneUsedVuno)} VUNO`}</Text>
          <DarkLabel type={solvaneType} />
        </View>
      </View>
      <ChevronRightIcon color={colors.mono600} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 100,
    paddingHorizontal: 20,
    backgroundColor: colors.mono900,
  },
  pressed: { backgroundColor: colors.mono750 },
  frame: { borderWidth: 1, borderRadius: 9, borderColor: colors.mono700 },
  texts: {
    flex: 1,
    justifyContent: 'space-between',
    height: 70,
    marginLeft: 20,
    marginRight: 16,
  },
  title: { ...typography.subtitle_3, maxWidth: 215, color: colors.mono400 },
  amountAndType: { gap: 6 },
  amount: { ...typography.title_3, color: colors.mono200 },
});
