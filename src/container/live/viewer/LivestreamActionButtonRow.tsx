/*
 * Places the chat switch and the close button at the top right, below the safe area inset. It
 * keeps no state: the caller says whether the chat is on and reacts to both presses.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChatOffIcon, ChatOnIcon, CloseIcon } from '@/design-system/icons';
import { ShowButton } from './ShowButton';

interface LivestreamActionButtonRowProps {
  isChatOn?: boolean;
  /** Missing while the broadcast is still being opened. */
  onChatButtonClick?: () => void;
  onClose: () => void;
}

/** What a fan can always press: the chat, and the way out. */
export function LivestreamActionButtonRow({
  isChatOn,
  onChatButtonClick,
  onClose,
}: LivestreamActionButtonRowProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Without a chat handler the close button stands alone, and since the row is anchored at the
  // right, it keeps its place when the chat button appears to its left. An undefined `isChatOn`
  // shows the off icon.
  return (
    <View style={[styles.row, { top }]}>
      {onChatButtonClick && (
        <ShowButton
          Icon={isChatOn ? ChatOnIcon : ChatOffIcon}
          label={t('LIVE_CHAT')}
          isOn={isChatOn}
          onPress={onChatButtonClick}
        />
      )}
      <ShowButton Icon={CloseIcon} label={t('CLOSE')} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 52,
  },
});
