/*
 * Tells that the chosen month holds nothing.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Lies over the list, whose button for the month can still be pressed. */
export function HistoryEmptyComponent() {
  const { t } = useTranslation();
  return (
    <View style={styles.place}>
      <Text style={styles.text}>{t('ACTIVITY_HISTORY_SCREEN_LIST_EMPTY')}</Text>
    </View>
  );
}

/**
 * `absoluteFill` spans the parent, so the text is centred on the whole list area, and
 * `pointerEvents: 'none'` lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    pointerEvents: 'none',
  },
  text: { ...tavioTypography.SubtitleSB16, textAlign: 'center', color: tavioColors.Mono500 },
});
