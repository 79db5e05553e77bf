export { AuthErrorType } from './AuthErrorType';
export { tellPushAudience } from './identity';
export { useAuth } from './useAuth';
export { userApi } from './userApi';
export { getDeviceProfile, usePutUserProfile } from './usePutUserProfile';
