import {
  DarkTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type LinkingOptions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { UserAuthState } from '@/core/session';
import { AppLogger } from '@/core/logger';
import { Dispensable } from '@/design-system/components/failure/Dispensable';
import { FloatingNotices } from '@/design-system/overlays/FloatingNotices';
import { TavioLoading } from '@/design-system/overlays/loading';
import { OverlayLayers } from '@/design-system/overlays/OverlayLayers';
import { tavioColors } from '@/design-system/tokens';
import { useAuthStore } from '@/stores';
import {
  ArtistSwitchScreen,
  useArtistSwitchScreenTransition,
  useSwitchArtistImagePreload,
} from '../artists';
import { deeplinking, useBrowserLinks } from '../links';
import { AuthenticationNavigator, AuthorizedNavigator } from '../signIn';
import { useBackKey } from './useBackKey';
import { startServices } from './startServices';
import { useLaunch } from './useLaunch';
import { useUpdateCheck } from './useUpdateCheck';

const UpdateScreen = lazy(async () => ({
  default: (await import('./UpdateScreen')).UpdateScreen,
}));

const Stack = createNativeStackNavigator();

const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: tavioColors.Mono900 } };

/** Shows one branch of the app at a time, and above it whatever belongs to no screen. */
export function RootNavigator() {
  const { isAnswered, hasUpdate, dropUpdate } = useUpdateCheck();
  useLaunch(isAnswered);
  useBrowserLinks();
  const navigation = useNavigationContainerRef();
  useBackKey(navigation);
  useSwitchArtistImagePreload();
  const { isSwitchScreenVisible, ...artistSwitch } = useArtistSwitchScreenTransition();

  return (
    <SafeAreaProvider>
      <NavigationContainer
        ref={navigation}
        theme={theme}
        linking={deeplinking as LinkingOptions<ReactNavigation.RootParamList>}
        documentTitle={{ enabled: false }}
        onReady={() => {
          startServices().catch((error: unknown) => AppLogger.warn('A service is missing', error));
        }}
      >
        <OverlayLayers>
          <Branch
            updateScreen={
              hasUpdate ? (
                <Dispensable onFailure={dropUpdate}>
                  <UpdateScreen onExit={dropUpdate} />
                </Dispensable>
              ) : null
            }
          />
        </OverlayLayers>
        {isSwitchScreenVisible && <ArtistSwitchScreen {...artistSwitch} />}
      </NavigationContainer>
      <FloatingNotices />
    </SafeAreaProvider>
  );
}

function Branch({ updateScreen }: { updateScreen: ReactNode }) {
  const userState = useAuthStore((auth) => auth.userState);
  const screen = () => {
    if (userState === UserAuthState.USER_DATA_LOADING) {
      return <Stack.Screen name="Loading" component={TavioLoading} />;
    }
    if (updateScreen) {
      return (
        <Stack.Screen name="UpdateScreen">{() => <Suspense>{updateScreen}</Suspense>}</Stack.Screen>
      );
    }
    if (userState <= UserAuthState.USER_NEED_SIGNUP) {
      return <Stack.Screen name="AuthenticationNavigator" component={AuthenticationNavigator} />;
    }
    return <Stack.Screen name="AuthorizedNavigator" component={AuthorizedNavigator} />;
  };
  return <Stack.Navigator screenOptions={{ headerShown: false }}>{screen()}</Stack.Navigator>;
}
