/*
 * Shows a small dialog with a picture, a text, a close button and one action. What the action says
 * and does, and whether it is disabled, comes from the caller as a ready-made object. The dialog
 * doesn't close itself: both buttons only report the press, and the owner of the open state
 * unmounts it.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IMAGE_CHANNEL_CONNECT } from '@/design-system/assets/images';
import { SolidButton } from '@/design-system/components/buttons';
import { RichText } from '@/design-system/components/richText';
import { CloseIcon } from '@/design-system/icons';
import { FadingLayer } from '@/design-system/motion/FadingLayer';
import { size } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LiveSessionMembershipDialogProps {
  /**
   * Spread onto the button as it stands, so these names have to match the button's props. Being
   * spread last, it would also override the size and colour if it ever carried them.
   */
  buttonInfo: { text: string; disabled: boolean; onPress: () => void };
  onClose: () => void;
}

/** Tells how a fan gets into the chat, above the field where they would write. */
export function LiveSessionMembershipDialog({
  buttonInfo,
  onClose,
}: LiveSessionMembershipDialogProps) {
  const { t } = useTranslation();
  // Follows rotation and window resizing. The box is the narrower of window and maximum width,
  // less 32: a 390 window within the maximum gives 358, which leaves 16 on each side.
  const { width } = useWindowDimensions();
  return (
    <FadingLayer
      role="dialog"
      aria-label={t('LIVE_CHAT')}
      style={[styles.box, { width: Math.min(width, size.TAVIO_MAX_WIDTH) - 32 }]}
    >
      <View style={styles.row}>
        <Image source={IMAGE_CHANNEL_CONNECT} alt="" style={styles.picture} />
        <RichText i18nKey="LIVE_MEMBERSHIP_CHAT_DIALOG_TEXT" style={styles.text} />
        <Pressable
          role="button"
          aria-label={t('CLOSE')}
          hitSlop={6}
          onPress={() => onClose()}
          style={styles.close}
        >
          <CloseIcon width={16} height={16} color={tavioColors.Mono500} />
        </Pressable>
      </View>
      <View style={styles.action}>
        <SolidButton size="H44" color="Secondary" {...buttonInfo} />
      </View>
    </FadingLayer>
  );
}

/**
 * A `bottom` of 76 puts the box 16 above the 60 high input row. The close button is 32 wide and
 * its `hitSlop` of 6 brings the touch area to 44; the negative margins move it into the padding,
 * nearer to the corner.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: 76,
    left: 16,
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tavioColors.Dim90Mono800,
    animationDuration: 100,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40 },
  text: { ...tavioTypography.BodyM14, flex: 1, color: tavioColors.Mono0 },
  close: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginTop: -8,
    marginRight: -8,
  },
  action: { flexDirection: 'row' },
});
