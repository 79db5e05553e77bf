import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

/** Above a list: how many there are, and in which order. */
export const DarkTotalSortFilter = memo(function DarkTotalSortFilter({
  totalNum,
  filterText,
}: {
  totalNum: number;
  filterText: string;
}) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{t('SOLVANE_TOTAL_COUNT', { n: totalNum })}</Text>
      <Text style={styles.text}>{filterText}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 20,
  },
  text: { ...typography.subtitle_3, color: colors.mono100 },
});
