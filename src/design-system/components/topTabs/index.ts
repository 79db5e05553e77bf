export { TopTabBar, type TopTabBarProps } from './TopTabBar';
export { TopTabPages } from './TopTabPages';
