/*
 * Turns a sender's chat id back into a numeric user id at the moment of the press, and navigates
 * only when that id is usable and belongs to somebody else.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useGetMe } from '@/data';
import type { ChatSender } from '@/platform/chat';
import type { MainStackParamList } from '@/navigation/main/params';

/** Opens the profile of whoever has sent a message. On the fan's own it does nothing. */
export function useOpenSenderProfile({ id }: ChatSender) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { meData } = useGetMe();

  return () => {
    const text = id.replace(/^user_/, '');
    if (!text) return AppLogger.debug('The sender of the message has no user id');
    // The id "user_42" gives 42. Text such as "42a" gives NaN, which fails the check below.
    const userId = Number(text);
    if (!Number.isSafeInteger(userId)) return AppLogger.debug(`Not a user id: ${text}`);
    // Until the fan's own record is there, their own messages can't be told apart, so nothing
    // opens.
    if (!meData || userId === meData.id) return;
    navigation.navigate('OtherUserProfileScreen', { userId });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'live_session' });
  };
}
