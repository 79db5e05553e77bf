import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { onOpenPage } from '@/platform/phone';
import { mainRoutes, type MainScreenProps } from '../main/mainRoutes';

/** In a browser, `window.phone.open('Shop')` opens any page above the one in front. */
export function usePhoneControl(navigation: MainScreenProps<'BottomTabNavigator'>['navigation']) {
  useEffect(
    () =>
      onOpenPage((route, params) => {
        if (!(route in mainRoutes)) throw new Error(`No page is called "${route}"`);
        navigation.dispatch(StackActions.push(route, params));
      }),
    [navigation],
  );
}
