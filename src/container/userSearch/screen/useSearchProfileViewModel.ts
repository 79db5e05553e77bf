/*
 * Joins the search field, the recent users and the navigation for the search screen. The mode
 * switches at the fourth character, while the search itself follows 500 ms after the last change,
 * so for a moment the two can differ.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { Me } from '@/domain/user';
import type { MainStackParamList } from '@/navigation/main/params';
import { MIN_SEARCH_LENGTH, useNicknameSearch } from '../useNicknameSearch';
import { useRecentUsers } from './useRecentUsers';

export function useSearchProfileViewModel() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { text, setText, search } = useNicknameSearch();
  const recents = useRecentUsers();

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_SEARCH_USER), []);

  return {
    text,
    setText,
    search,
    /** Changes with each key; the request follows once the fan pauses. */
    isSearchMode: text.length >= MIN_SEARCH_LENGTH,
    recents,
    // Serves whoever is pressed: a user who is already among the recents moves to the front.
    openUser: (user: Me) => {
      recents.add(user);
      navigation.navigate('OtherUserProfileScreen', { userId: user.id });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'user_search' });
    },
  };
}
