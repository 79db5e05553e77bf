/*
 * Shows a centred, translated line of text where a list of grids would otherwise be empty; whoever
 * renders it decides when that is.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

export function NoOpenGrids() {
  const { t } = useTranslation();
  return <Text style={styles.text}>{t('GRID_LIST_EMPTY_PLACEHOLDER')}</Text>;
}

const styles = StyleSheet.create({
  text: {
    ...tavioTypography.BodyR14,
    margin: 40,
    textAlign: 'center',
    color: tavioColors.Mono500,
  },
});
