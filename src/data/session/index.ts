export { AuthErrorType } from './AuthErrorType';
export { tellPushAudience } from './identity';
export { isOutage } from './isOutage';
export { useAuth } from './useAuth';
export { userApi } from './userApi';
export { getDeviceProfile, usePutUserProfile } from './usePutUserProfile';
