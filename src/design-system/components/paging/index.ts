export { UprightPager } from './UprightPager';
export { usePaging } from './usePaging';
