/*
 * Shows a short text in an empty feed. The blank views above and below it share the remaining
 * height as 3 to 4: of 700 points, 300 go above and 400 below, which puts the text slightly over
 * the middle.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Fills the height that it is given, when nobody has posted anything. */
export function RoomEmptyPlaceholder() {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <View style={{ flex: 3 }} />
      <Text role="status" style={styles.text}>
        {t('LIVE_EMPTY_PLACE_HOLDER_TEXT')}
      </Text>
      <View style={{ flex: 4 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono500, textAlign: 'center' },
});
