import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GalleryPage } from './GalleryPage';

const Stack = createNativeStackNavigator();

/** The design system's components on one page of the browser build, outside the app and its menus. */
export function GalleryScreen() {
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
          </PortalProvider>
        </NavigationContainer>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
