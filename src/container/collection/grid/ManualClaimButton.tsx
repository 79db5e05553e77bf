/*
 * Draws a pressable gradient tile in the proportions of a card, with a translated label at the top
 * and a picture at the bottom right. It keeps no state: a press goes straight to the caller's
 * handler.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { assets } from '@/design-system/assets';
import { TavioTouchable } from '@/design-system/components';
import { colors, heightRatioForVossel, typography } from '@/design-system/tokens';

interface ManualClaimButtonProps {
  /** Its width; it is as high as a card. */
  size?: number;
  onPress: () => void;
  /**
   * Reaches the gradient, not the touchable around it. It comes last there, so it can override the
   * padding, radius, width and height.
   */
  style?: StyleProp<ViewStyle>;
}

/** Stands among the cards while an event reward waits. */
export function ManualClaimButton({ size = 109, onPress, style }: ManualClaimButtonProps) {
  const { t } = useTranslation();
  return (
    <TavioTouchable role="button" onPress={onPress}>
      <LinearGradient
        colors={['#8655FF', '#5024C4']}
        style={[styles.button, { width: size, height: size * heightRatioForVossel }, style]}
      >
        <Text style={styles.text}>{t('COLLECT_CLAIM_BUTTON')}</Text>
        <Image source={assets.ICON_FINGER} alt="" style={styles.finger} />
      </LinearGradient>
    </TavioTouchable>
  );
}

/**
 * The free height goes between the label and the picture, which pushes them to opposite ends.
 */
const styles = StyleSheet.create({
  button: { justifyContent: 'space-between', padding: 12, borderRadius: 6 },
  text: { ...typography.title_4, color: colors.tavioWhite },
  finger: { alignSelf: 'flex-end', width: 28, height: 42 },
});
