import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainStackParamList } from '@/navigation/main/params';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';

/** Closes every page and builds Home anew on one of its tabs, unless the fan has gone on by then. */
export function useOpenHomeAnew() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const ifStillHere = useIfStillHere();

  return <Tab extends keyof HomeTabParamList>(screen: Tab, params?: HomeTabParamList[Tab]) => {
    // Home would take what it read a moment ago for new.
    void invalidateQueriesByIncludes({ queryKeys: QUERY_KEYS.attendance.all });
    const home = { screen: 'Home', params: { screen, params } } as const;
    ifStillHere(() =>
      navigation.reset({ index: 0, routes: [{ name: 'BottomTabNavigator', params: home }] }),
    );
  };
}
