import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { firstScreenStands } from '@/core/firstScreen';
import { initI18n } from '@/core/i18n';
import { getQueryClient } from '@/data';
import { FloatingNotices } from '@/design-system/overlays/FloatingNotices';
import { OverlayLayers } from '@/design-system/overlays/OverlayLayers';
import { launchScreen } from '@/platform/launchScreen';
import { GalleryPage } from './GalleryPage';

const Stack = createNativeStackNavigator();
const textsAreReady = initI18n();

/** The design system's components on one page of the browser build, outside the app and its menus. */
export function GalleryScreen() {
  use(textsAreReady);
  useEffect(() => {
    launchScreen.hide();
    firstScreenStands();
  }, []);

  return (
    <SafeAreaProvider>
      <QueryClientProvider client={getQueryClient()}>
        <GestureHandlerRootView style={styles.root}>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <OverlayLayers>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Gallery" component={GalleryPage} />
              </Stack.Navigator>
            </OverlayLayers>
          </NavigationContainer>
          <FloatingNotices />
        </GestureHandlerRootView>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
