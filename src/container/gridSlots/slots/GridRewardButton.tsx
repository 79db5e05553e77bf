/*
 * Fills the middle cell of a grid with a finger icon above a translated call to claim. The pulse,
 * the light and the press all come from `SlotButton`, so this adds only the contents and their
 * spacing. It claims nothing itself: a press goes straight to `onPress`, and whoever passes that
 * has to deal with repeated presses.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { SlotButton } from './SlotButton';

/** Claims the reward of a complete grid. */
export function GridRewardButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <SlotButton onPress={onPress} style={styles.column}>
      <View style={styles.icon}>
        <Image source={assets.ICON_FINGER} alt="" style={styles.finger} />
      </View>
      <Text style={styles.text}>{t('GRID_DETAIL_CTA')}</Text>
    </SlotButton>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8, paddingHorizontal: 12 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  finger: { width: 28, height: 42 },
  text: {
    ...tavioTypography.CaptionSB12,
    width: '100%',
    // On narrow phones the words take some of the space beside them.
    minWidth: 64,
    color: tavioColors.Mono100,
    textAlign: 'center',
  },
});
