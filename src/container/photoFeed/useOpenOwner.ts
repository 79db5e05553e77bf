import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import type { Post } from '@/domain/photoFeed';
import type { MainStackParamList } from '@/navigation/main/params';

/** Opens the profile of the fan who has posted something. On a fan's own posts it does nothing. */
export function useOpenOwner({ id: userId }: Post['owner']) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { meData } = useGetMe();
  return () => {
    if (userId === meData?.id) return;
    navigation.navigate('OtherUserProfileScreen', { userId });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'mimora' });
  };
}
