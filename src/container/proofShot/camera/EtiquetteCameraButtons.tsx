/*
 * Draws the camera page's two buttons, the shutter in the middle and the camera switch at the
 * right. Both follow one disabled flag and hand their presses to the caller, so nothing here
 * touches the camera itself.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors } from '@/design-system/tokens';

interface EtiquetteCameraButtonsProps {
  /**
   * Turns off both buttons at once, so the camera can't be switched while the shutter is off.
   */
  disabled: boolean;
  onShutterPress: () => void;
  onTogglePress: () => void;
}

interface CameraButtonProps {
  disabled: boolean;
  onPress: () => void;
}

/**
 * The button is a picture without text, so the label is what a screen reader has to go by. When
 * disabled, the whole picture fades.
 */
function CameraShutterButton({ disabled, onPress }: CameraButtonProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t('ATTENDANCE_GRID_ONBOARDING_MISSION_2_COACH_MARK')}
      disabled={disabled}
      onPress={onPress}
      style={disabled && styles.resting}
    >
      <Image source={assets.IMAGE_ETIQUETTESHOT_CAMERA_SHUTTER} style={styles.shutter} />
    </Pressable>
  );
}

/**
 * Dims in two parts: the circle takes another colour and only the icon fades, so the circle
 * doesn't become see-through as the shutter does.
 */
function CameraToggleButton({ disabled, onPress }: CameraButtonProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t('SWITCH_CAMERA')}
      disabled={disabled}
      onPress={onPress}
      style={[styles.toggle, disabled && styles.restingToggle]}
    >
      <Image
        source={assets.ICON_TOGGLE_CAMERA}
        style={[styles.toggleIcon, disabled && styles.restingIcon]}
      />
    </Pressable>
  );
}

export function EtiquetteCameraButtons({
  disabled,
  onShutterPress,
  onTogglePress,
}: EtiquetteCameraButtonsProps) {
  return (
    <View style={styles.row}>
      <CameraShutterButton disabled={disabled} onPress={onShutterPress} />
      <CameraToggleButton disabled={disabled} onPress={onTogglePress} />
    </View>
  );
}

/**
 * The toggle is taken out of the layout, so the shutter stays centred on the full width and sets
 * the row's height of 80. Having no top or bottom, the toggle is centred by the row: its 48 points
 * leave 16 above and below.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
  shutter: { width: 80, height: 80 },
  resting: { opacity: 0.6 },
  toggle: {
    position: 'absolute',
    right: 24,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Mono750,
  },
  restingToggle: { backgroundColor: tavioColors.Mono800 },
  toggleIcon: { width: 24, height: 24 },
  restingIcon: { opacity: 0.2 },
});
