export { AuthErrorType } from './AuthErrorType';
export { useAuth } from './useAuth';
export { userApi } from './userApi';
export { getDeviceProfile, usePutUserProfile } from './usePutUserProfile';
