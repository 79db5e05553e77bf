import { PortalProvider } from '@gorhom/portal';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { PermissionRequestOverlay } from './PermissionRequestOverlay';

const navigation = createNavigationContainerRef<{ Gallery: undefined; Shop: undefined }>();
const Stack = createNativeStackNavigator();
const nothing = () => {};

const Gallery = () => (
  <PermissionRequestOverlay type="GALLERY" onAllowClick={nothing} onCloseClick={nothing} />
);
const Shop = () => null;

test('the question for a permission leaves the page alone that a link opens meanwhile', () => {
  render(
    <PortalProvider>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Gallery" component={Gallery} />
          <Stack.Screen name="Shop" component={Shop} />
        </Stack.Navigator>
      </NavigationContainer>
    </PortalProvider>,
  );
  const isShown = () => screen.queryByRole('dialog') !== null;
  expect(isShown()).toBe(true);
  act(() => navigation.navigate('Shop'));
  expect(isShown()).toBe(false);
  act(() => navigation.goBack());
  expect(isShown()).toBe(true);
});
