import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { enableScreens } from 'react-native-screens';
import { useOpenForReturnLink } from '@/container/externalAccount';
import { TabPage } from '@/design-system/components/topTabs/TabPage';
import { useSharedUIStore } from '@/stores';
import type { MainScreenProps } from '../main/mainRoutes';
import { TabBar } from './TabBar';
import { BottomTab, tabRoutes } from './tabRoutes';
import { useHandleDeeplink } from './useHandleDeeplink';
import { useParkedLinkAndConsent } from './useParkedLinkAndConsent';
import { usePhoneControl } from './usePhoneControl';
import { useSignedInServices } from './useSignedInServices';

// In a browser the tabs in the background would otherwise still take the keyboard's focus.
enableScreens();

const Tabs = createBottomTabNavigator();

/** The first page of a signed-in user. It lives as long as they are signed in. */
export default function BottomTabNavigator() {
  const navigation = useNavigation<MainScreenProps<'BottomTabNavigator'>['navigation']>();
  const deeplink = useSharedUIStore((ui) => ui.deeplink);
  useHandleDeeplink({ deeplink, navigation });
  useSignedInServices();
  useParkedLinkAndConsent(navigation);
  useOpenForReturnLink(navigation);
  usePhoneControl(navigation);

  return (
    <Tabs.Navigator
      initialRouteName={BottomTab.HOME}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={(props) => <TabBar {...props} />}
    >
      {Object.entries(tabRoutes).map(([name, { screen }]) => (
        // The table has checked each screen against the parameters of its own route.
        <Tabs.Screen key={name} name={name} component={screen as ComponentType<object>} />
      ))}
    </Tabs.Navigator>
  );
}
