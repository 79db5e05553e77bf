/*
 * Stacks a background image, a finger icon and a translated hint, which EtiquetteCameraView passes
 * to SleevedCard for the time when no card is chosen.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** Fills the place of a card that has yet to be chosen. */
export function EtiquettePlaceholderImage() {
  const { t } = useTranslation();
  // The background has to come first, as later siblings are drawn above it. Being absolute, it
  // takes no part in the centring and the gap.
  return (
    <View style={styles.place}>
      <Image source={assets.IMAGE_PROOFSHOT_PLACEHOLDER} style={StyleSheet.absoluteFill} />
      <Image source={assets.ICON_PROOFSHOT_TOUCH} style={styles.finger} />
      <Text style={styles.text}>{t('PROOFSHOT_SELECT_PLACEHOLDER')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  finger: { width: 32, height: 44 },
  text: { ...tavioTypography.CaptionM12, color: tavioColors.Mono0, textAlign: 'center' },
});
