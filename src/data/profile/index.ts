export { useDeleteProfileImage } from './useDeleteProfileImage';
export { useGetConnectedChannelsByUserId } from './useGetConnectedChannelsByUserId';
export { profileVisibilityQuery, useGetProfileVisibility } from './useGetProfileVisibility';
export { useGetUserFavoriteVossel } from './useGetUserFavoriteVossel';
export { useGetUserProfile, userProfileQuery } from './useGetUserProfile';
export { useGetUserStatsDaily } from './useGetUserStatsDaily';
export { usePostStatusMessage } from './usePostStatusMessage';
