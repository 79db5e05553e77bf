/*
 * Shows the card spin's state as a floating banner; pressing and closing it are left to the
 * caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { assets } from '@/design-system/assets';
import { SnackbarBanner } from '@/design-system/components/snackbarBanner';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { SpinProgressState } from '@/domain/spin';

interface SpinAlertProps {
  type: SpinProgressState;
  onAlertClick: () => void;
  onClose: () => void;
}

/** Floats over the tab's end and leads to the card spin. */
export function SpinAlert({ type, onAlertClick, onClose }: SpinAlertProps) {
  const { t } = useTranslation();
  // Each state has three translations, ending in _1, _2 and _3, so that the middle one can be
  // coloured within the sentence.
  const key = `MAIN_SPIN_${type}_MESSAGE`;
  // UNAVAILABLE gets no text, so no message keys are looked up for it.
  return (
    <SnackbarBanner
      iconSource={assets.ICON_SPIN}
      containerStyle={styles.alert}
      onPress={onAlertClick}
      onClose={onClose}
    >
      {type !== SpinProgressState.UNAVAILABLE && (
        <Text numberOfLines={1} style={styles.text}>
          {t(`${key}_1`)}
          <Text style={styles.spin}>{t(`${key}_2`)}</Text>
          {t(`${key}_3`)}
        </Text>
      )}
    </SnackbarBanner>
  );
}

/**
 * The absolute position takes the banner out of the layout, so it covers content instead of
 * pushing it.
 */
const styles = StyleSheet.create({
  alert: { position: 'absolute', bottom: 16, left: 32, right: 32 },
  text: { ...tavioTypography.BodyM14, flex: 1 },
  spin: { color: tavioColors.Violet300 },
});
