export { AuthErrorType } from './AuthErrorType';
export { tellPushAudience } from './identity';
export { leaveDeletedAccount } from './leaveDeletedAccount';
export { useAuth } from './useAuth';
export { userApi } from './userApi';
export { getDeviceProfile, usePutUserProfile } from './usePutUserProfile';
