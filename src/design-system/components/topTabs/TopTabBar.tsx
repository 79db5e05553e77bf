import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '../../tokens';

export interface TopTabBarProps extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  /** Told when the fan has chosen another tab. */
  onSwitch?: (name: string) => void;
  /** What the tabs are called, where it isn't their route's own name. */
  labels?: Readonly<Record<string, string>>;
  /** Tabs that keep their page and have no place in the bar. */
  hidden?: readonly string[];
}

/** The bar above pages that lie side by side. */
export function TopTabBar({
  state,
  navigation,
  onSwitch,
  labels = {},
  hidden = [],
}: TopTabBarProps) {
  const press = ({ key, name }: (typeof state.routes)[number], isFocused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (isFocused || event.defaultPrevented) return;
    const toTab = CommonActions.navigate({ name, params: undefined, merge: true });
    navigation.dispatch({ ...toTab, target: state.key });
    onSwitch?.(name);
  };
  return (
    <View style={styles.bar}>
      {state.routes.map((route, index) => {
        const isFocused = index === state.index;
        if (hidden.includes(route.name)) return null;
        return (
          <Pressable
            key={route.key}
            role="button"
            aria-selected={isFocused}
            onPress={() => press(route, isFocused)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            style={[styles.tab, isFocused && styles.focusedTab]}
          >
            <Text style={[styles.label, isFocused && styles.focusedLabel]}>
              {labels[route.name] ?? route.name}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 45,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.mono800,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  /** Its line lies on the bar's own. */
  focusedTab: { marginBottom: -1, borderBottomWidth: 2, borderBottomColor: colors.mono100 },
  label: { ...typography.title_3, color: colors.mono500 },
  focusedLabel: { color: colors.mono100 },
});
