import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { lazyScreens } from '../lazyScreens';
import { mainRoutes } from './mainRoutes';

const Stack = createNativeStackNavigator();

/** The pages of a signed-in user: the bottom tabs, and everything that opens above them. */
export function MainStack() {
  return (
    <Stack.Navigator initialRouteName="BottomTabNavigator" {...lazyScreens}>
      {Object.entries(mainRoutes).map(([name, { screen, options, initialParams }]) => (
        <Stack.Screen
          key={name}
          name={name}
          // The table has checked each screen against the parameters of its own route.
          component={screen as ComponentType<object>}
          options={options}
          initialParams={initialParams}
        />
      ))}
    </Stack.Navigator>
  );
}
