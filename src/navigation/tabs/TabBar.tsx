import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { size } from '@/design-system/theme';
import { face, fonts, tavioColors, typography } from '@/design-system/tokens';
import { SharedUIStore } from '@/stores';
import { OnAirBadge } from './OnAirBadge';
import { BottomTab, tabRoutes, type TabName } from './tabRoutes';
import { useGetLiveSessionOnAir } from './useGetLiveSessionOnAir';

/** The tab that is left, for the events. Home has screens of its own, which say where the user is. */
const originOf = (leftTab: string) =>
  leftTab === BottomTab.HOME ? (SharedUIStore.getState().screenName ?? '') : leftTab.toLowerCase();

/** The Room tab is known as "live" to those who read the events. */
const loggedNameOf = (tab: string) => (tab === BottomTab.ROOM ? 'live' : tab.toLowerCase());

export function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const isOnAir = useGetLiveSessionOnAir().data?.isOnAir ?? false;

  const press = ({ key, name }: (typeof state.routes)[number], isFocused: boolean) => {
    const from = originOf(state.routes[state.index]?.name ?? '');
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    }
    logEvent(ANALYTICS_EVENT_KEY.CLICK_TAB, { tab_name: loggedNameOf(name), from });
  };

  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom }]}>
      <View role="tablist" style={styles.tabs}>
        {state.routes.map((route, index) => {
          const isFocused = index === state.index;
          const { tabBarLabel, title } = descriptors[route.key]!.options;
          return (
            <Pressable
              key={route.key}
              role="tab"
              aria-selected={isFocused}
              onPress={() => press(route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={styles.tab}
            >
              <TabBarIcon name={route.name as TabName} isFocused={isFocused} />
              <Text numberOfLines={1} style={[styles.label, isFocused && styles.focusedLabel]}>
                {typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name)}
              </Text>
              {route.name === BottomTab.ROOM && isOnAir && <OnAirBadge />}
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

export function TabBarIcon({ name, isFocused }: { name: TabName; isFocused: boolean }) {
  const Icon = tabRoutes[name].icon;
  return <Icon color={isFocused ? tavioColors.Mono0 : tavioColors.Mono500} />;
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH,
    borderTopWidth: 1,
    borderTopColor: tavioColors.Mono700,
    backgroundColor: tavioColors.Mono800,
  },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    width: '100%',
    maxWidth: 450,
  },
  tab: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: {
    ...typography.caption_1,
    lineHeight: 12,
    ...face(fonts.pretenRegular400),
    color: tavioColors.Mono500,
  },
  focusedLabel: { ...face(fonts.pretenSemiBold600), color: tavioColors.Mono100 },
});
