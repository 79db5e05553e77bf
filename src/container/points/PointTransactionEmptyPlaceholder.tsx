/*
 * Shows one translated line of text, centred across and set a little above the middle of the space
 * it is given.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Fills what the summary leaves of the page. */
export function PointTransactionEmptyPlaceholder() {
  const { t } = useTranslation();
  return (
    <View style={styles.space}>
      <View style={styles.above} />
      <Text style={styles.text}>{t('POINT_TRANSACTION_EMPTY_PLACEHOLDER')}</Text>
      <View style={styles.below} />
    </View>
  );
}

/**
 * The two spacers share the free height 3 to 4: of 350 left over, 150 go above the text and 200
 * below.
 */
const styles = StyleSheet.create({
  space: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 16 },
  above: { flexGrow: 3 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono500, textAlign: 'center' },
  below: { flexGrow: 4 },
});
