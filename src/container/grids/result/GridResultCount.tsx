/*
 * Puts completedCount through ordinalText before the translated sentence receives it. The value
 * goes in as n and not as count, so i18next chooses no plural form by it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ordinalText } from '@/core/i18n';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** The fan's place among all who have completed the grid. */
export function GridResultCount({ completedCount }: { completedCount: number }) {
  const { t } = useTranslation();
  return (
    <Text style={styles.text}>
      {t('GRID_COMPLETE_COUNT_TITLE', { n: ordinalText(completedCount) })}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
});
