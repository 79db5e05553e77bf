export { TopTabBar, type TopTabBarProps } from './TopTabBar';
export { TopTabs } from './TopTabs';
