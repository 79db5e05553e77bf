export { useGetBadgeDetailByBadgeId } from './useGetBadgeDetailByBadgeId';
export { useGetBadgeFilterList } from './useGetBadgeFilterList';
export { useGetBadgeImage } from './useGetBadgeImage';
export { useGetBadgeList } from './useGetBadgeList';
export { useGetPinnedBadge } from './useGetPinnedBadge';
export { useGetPinnedBadgeCount } from './useGetPinnedBadgeCount';
export { usePostPinBadge } from './usePostPinBadge';
