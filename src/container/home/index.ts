export { TopTabs } from './TopTabs';
