import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { getQueryClient, invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainStackParamList } from '@/navigation/main/params';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';

/**
 * Closes every page and builds Home anew on one of its tabs, unless the fan has gone on by then: further than
 * the next page, where the caller has led them itself.
 */
export function useOpenHomeAnew(nextPage?: keyof MainStackParamList) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const ifStillHere = useIfStillHere(nextPage);

  return <Tab extends keyof HomeTabParamList>(screen: Tab, params?: HomeTabParamList[Tab]) => {
    const home = { screen: 'Home', params: { screen, params } } as const;
    ifStillHere(() => {
      // Home would show a mission as still to be done until the server has answered.
      getQueryClient().removeQueries({ queryKey: QUERY_KEYS.attendance.all });
      navigation.reset({ index: 0, routes: [{ name: 'BottomTabNavigator', params: home }] });
    });
    void invalidateQueriesByIncludes({ queryKeys: QUERY_KEYS.attendance.all });
  };
}
