import { countRequests, fault } from '../harness/sandbox';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import WebLogin from '@/container/webLogin/WebLogin';
import { initI18n } from '@/core/i18n';
import { getQueryClient } from '@/data';
import { OverlayLayers } from '@/design-system/overlays/OverlayLayers';
import type { MainStackParamList } from '@/navigation/main/params';
import { signIn } from '../wallet/signIn';

const Stack = createNativeStackNavigator<MainStackParamList>();

test('a linked account gets no code, not even before it is known to be one; Home lies beneath', async () => {
  await initI18n();
  await signIn('linked@tavio.test');
  await fault({ path: '/bff/v3/users/me', delayMs: 700 });
  render(
    <QueryClientProvider client={getQueryClient()}>
      <NavigationContainer>
        <OverlayLayers>
          <Stack.Navigator initialRouteName="WebLogin">
            <Stack.Screen name="WebLogin" component={WebLogin} initialParams={{ t: 'ticket' }} />
            <Stack.Screen name="BottomTabNavigator">{() => <Text>The tabs</Text>}</Stack.Screen>
          </Stack.Navigator>
        </OverlayLayers>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  fireEvent.click(await screen.findByRole('button', { name: 'Continue' }));
  await screen.findByText('Cannot log in with the Tavio app.');
  expect(await countRequests('/bff/v3/users/login-by-qr/issue-otp')).toBe(0);

  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  await screen.findByText('The tabs');
  expect(screen.queryByText('Cannot log in with the Tavio app.')).toBeNull();
});
