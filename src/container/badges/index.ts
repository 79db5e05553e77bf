export { ActivityScreenBadge } from './ActivityScreenBadge';
