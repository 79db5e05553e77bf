import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Dialog, useDialogStore } from '@/design-system/overlays/dialog';
import { launchScreen } from '@/platform/launchScreen';
import { GalleryPage } from './GalleryPage';

const Stack = createNativeStackNavigator();

/** The design system's components on one page of the browser build, outside the app and its menus. */
export function GalleryScreen() {
  const dialog = useDialogStore();
  useEffect(() => launchScreen.hide(), []);

  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.root}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <PortalProvider>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Gallery" component={GalleryPage} />
            </Stack.Navigator>
            <PortalHost name="BottomSheet" />
            <PortalHost name="Loading" />
            {dialog.isVisible && <Dialog {...dialog.dialogProps} />}
          </PortalProvider>
        </NavigationContainer>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
