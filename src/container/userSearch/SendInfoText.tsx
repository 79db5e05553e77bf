/*
 * Draws one translated note with a small round dot in front of it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Says who is never found. */
export function SendInfoText() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text style={styles.text}>{t('SEND_SEARCH_INFO')}</Text>
    </View>
  );
}

/**
 * The top margin sets the dot beside the first line, also when the note wraps, and `flex: 1` makes
 * the text wrap within the width the dot leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 20, paddingVertical: 12 },
  dot: {
    width: 3,
    height: 3,
    marginTop: 8,
    borderRadius: 1.5,
    backgroundColor: tavioColors.Mono500,
  },
  text: { ...tavioTypography.CaptionR12, flex: 1, color: tavioColors.Mono500 },
});
