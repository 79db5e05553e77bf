import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from 'react-i18next';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BuildConfig } from '@/core/config';
import { late } from '@/core/firstScreen';
import { getQueryClient } from '@/data';
import { AppContext } from '@/data/live/AppContext';
import { useLiveChat } from '@/data/live/useLiveChat';
import { PureLoading } from '@/design-system/overlays/loading';
import { RootNavigator } from '@/navigation/root';
import { GestureHandlerRootView } from '@/platform/gestures';
import { KeyboardProvider } from '@/platform/keyboard';
// The sign-in check waits for the login service, so it starts with the app.
import '@/platform/login';
import { useAppStateEvents } from './useAppStateEvents';
import { useIAPConnection } from './useIAPConnection';
import { useLanguageChange } from './useLanguageChange';
import { useReadyServices } from './useReadyServices';
import { useRemoteConfiguration } from './useRemoteConfiguration';

const DevModalContainer = late(
  async () => (await import('./developer/DevModalContainer')).DevModalContainer,
);

export function App() {
  const { i18n } = useTranslation();
  const liveChat = useLiveChat();
  useIAPConnection();
  const isReady = useRemoteConfiguration();
  useReadyServices(isReady);
  useAppStateEvents();
  useLanguageChange();

  return (
    // A change of language starts everything below anew, so that no text of the old one stays.
    <QueryClientProvider client={getQueryClient()} key={i18n.resolvedLanguage}>
      <StatusBar style="light" />
      <AppContext.Provider value={liveChat}>
        <GestureHandlerRootView>
          {isReady ? (
            <KeyboardProvider>
              <RootNavigator />
            </KeyboardProvider>
          ) : (
            <SafeAreaProvider>
              <PureLoading containerStyle={{ backgroundColor: '#000000' }} />
            </SafeAreaProvider>
          )}
          {BuildConfig.BUILD_ENV === 'DEV' && <DevModalContainer />}
        </GestureHandlerRootView>
      </AppContext.Provider>
    </QueryClientProvider>
  );
}
