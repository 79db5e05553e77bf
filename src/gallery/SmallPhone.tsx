import {
  NavigationContainer,
  NavigationIndependentTree,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavioColors } from '@/design-system/tokens';

const Stack = createNativeStackNavigator<ParamListBase>();

interface SmallPhoneProps {
  /** The screens by route name, the first one showing. */
  screens: Record<string, ComponentType>;
  height: number;
}

/** A stack of screens of its own, for components that move between screens. */
export function SmallPhone({ screens, height }: SmallPhoneProps) {
  return (
    <View style={[styles.phone, { height }]}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: styles.screen }}>
            {Object.entries(screens).map(([name, Screen]) => (
              <Stack.Screen key={name} name={name} component={Screen} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  );
}

const styles = StyleSheet.create({
  phone: { marginHorizontal: -16, overflow: 'hidden' },
  screen: { backgroundColor: tavioColors.Mono900 },
});
