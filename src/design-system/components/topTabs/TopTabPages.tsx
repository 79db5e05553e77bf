import {
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabScreenProps,
} from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { TabPage } from './TabPage';
import { TopTabBar } from './TopTabBar';

const Tabs = createBottomTabNavigator();

interface TopTabPagesProps<Pages extends ParamListBase> {
  /** The pages by route name, in the order of the bar. */
  pages: { [Name in keyof Pages]: ComponentType<BottomTabScreenProps<Pages, Name>> };
  initialRouteName?: keyof Pages & string;
  /** Told when the fan has chosen another tab. */
  onSwitch?: (name: string) => void;
  /** Draws the bar, where it has more to do than to show the pages' names. */
  tabBar?: (props: BottomTabBarProps) => ReactNode;
}

/** Pages side by side under one bar. Each is built on its first visit and stays. */
export function TopTabPages<Pages extends ParamListBase>({
  pages,
  initialRouteName,
  onSwitch,
  tabBar = (props) => <TopTabBar {...props} onSwitch={onSwitch} />,
}: TopTabPagesProps<Pages>) {
  return (
    <Tabs.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={tabBar}
    >
      {Object.entries(pages).map(([name, page]) => (
        <Tabs.Screen key={name} name={name} component={page as ComponentType<object>} />
      ))}
    </Tabs.Navigator>
  );
}
