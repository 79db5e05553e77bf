/*
 * Shows a bubble of two texts that is a button as a whole. It keeps no state: the caller decides
 * when it shows, and what a press does.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Points new fans to the menu. */
export function FABTooltip({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable role="button" onPress={onPress} style={styles.bubble}>
      <Text style={tavioTypography.SubtitleSB14}>{t('COLLECT_FAB_TOOLTIP_TITLE')}</Text>
      <Text style={styles.description}>{t('COLLECT_FAB_TOOLTIP_DESC')}</Text>
    </Pressable>
  );
}

/**
 * The main button is 58 high and stands 20 above the bottom, so it ends at 78, and 88 leaves a gap
 * of 10.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: 20,
    bottom: 88,
    maxWidth: 224,
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: tavioColors.Dim90Mono800,
  },
  description: { ...tavioTypography.CaptionR12, color: tavioColors.Mono300 },
});
