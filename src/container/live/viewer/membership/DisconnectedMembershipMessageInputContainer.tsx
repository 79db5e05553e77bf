/*
 * Draws a lookalike of the chat's input for a fan who can't write yet: a single button with
 * placeholder text and a send icon. No text can be entered, and a press anywhere on the field
 * calls the callback that opens the membership dialog. The row fades with the pause overlay, while
 * the gradient and the band behind it stay as they are.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { ChatSendIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { FadingProps } from '../../chat';

interface DisconnectedMembershipMessageInputContainerProps {
  openLiveSessionMembershipDialog: () => void;
  /**
   * Carries the pointer behaviour and the animated style together. Both are applied to the row, so
   * how it looks and whether it can be pressed change hand in hand.
   */
  pauseOverlayPointerEvents: FadingProps;
}

/** Looks like the chat's field. A press tells what a fan needs to write there. */
export function DisconnectedMembershipMessageInputContainer({
  openLiveSessionMembershipDialog,
  pauseOverlayPointerEvents,
}: DisconnectedMembershipMessageInputContainerProps) {
  const { t } = useTranslation();
  // The style is merged after the spread because a plain `style` prop would replace the fading
  // one. The area is `box-none` and the shade takes no touches, so taps on the gradient reach what
  // lies behind.
  return (
    <View style={styles.area}>
      <View style={styles.shade}>
        <EdgeGradient position="bottom" height={96} />
      </View>
      <View style={styles.band}>
        <Animated.View
          {...pauseOverlayPointerEvents}
          style={[styles.row, pauseOverlayPointerEvents.style]}
        >
          <Pressable
            role="button"
            onPress={() => openLiveSessionMembershipDialog()}
            style={styles.field}
          >
            <Text style={styles.text}>{t('LIVE_SESSION_CHAT_INPUT_PLACEHOLDER')}</Text>
            <ChatSendIcon width={28} height={28} color={tavioColors.Mono500} />
          </Pressable>
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * The row's 60 is the field's 44 plus a margin of 8 above and below. The membership dialog is
 * placed at a fixed distance from the bottom that clears this height, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  shade: { height: 96, pointerEvents: 'none' },
  band: { backgroundColor: `${tavioColors.Mono900}99` },
  row: { height: 60, paddingHorizontal: 16 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginVertical: 8,
    paddingRight: 7,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: tavioColors.Mono500,
  },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
});
