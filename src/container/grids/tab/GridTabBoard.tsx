/*
 * Shows a heading and the total that the caller passes in, and reads no data itself.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** How many grids the fan has completed. */
export function GridTabBoard({ totalCompletedGrids }: { totalCompletedGrids: number }) {
  // The option is named `count`, which i18next also uses to choose a plural form; another name
  // would change the lookup.
  const { t } = useTranslation();
  return (
    <View style={styles.board}>
      <Text style={tavioTypography.SubtitleSB16}>{t('GRIDBOARD_GRID')}</Text>
      <Text style={styles.count}>
        {t('GRIDBOARD_GRID_COMPLETE_COUNT_SUFFIX', { count: totalCompletedGrids })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  board: { padding: 16 },
  count: { ...tavioTypography.LargetitleSB24, color: tavioColors.Violet300 },
});
