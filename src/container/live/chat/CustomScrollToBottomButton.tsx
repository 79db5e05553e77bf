/*
 * Draws a pill that takes the reader of a chat back to its newest messages, or nothing while the
 * list is there already. It keeps no state: the caller decides when it shows and does the
 * scrolling.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { ArrowDownIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SendLogEvent } from './chatParts';

interface CustomScrollToBottomButtonProps {
  /** Brings the newest messages into view. */
  onPress: () => void;
  /** The list is away from them. */
  showNotification?: boolean;
  sendLogEvent?: SendLogEvent;
}

export function CustomScrollToBottomButton({
  onPress,
  showNotification = true,
  sendLogEvent,
}: CustomScrollToBottomButtonProps) {
  const { t } = useTranslation();
  // This return has to stay below `useTranslation`, since hooks must run in the same order whether
  // or not the pill shows.
  if (!showNotification) return null;

  const press = () => {
    // The logger is optional, and the scroll below happens with or without it.
    sendLogEvent?.(ANALYTICS_EVENT_KEY.CLICK_LIVE_RECENTLY_CHAT);
    onPress();
  };
  return (
    <Pressable
      role="button"
      onPress={press}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <ArrowDownIcon width={20} />
      <Text style={tavioTypography.CaptionSB12}>
        {t('LIVE_SESSION_SCROLL_TO_BOTTOM_BUTTON_TEXT')}
      </Text>
    </Pressable>
  );
}

/**
 * The height of 32 less the padding of 6 above and below leaves 20, the same as the icon's width.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: tavioColors.Violet500,
  },
  pressed: { backgroundColor: tavioColors.Violet700 },
});
