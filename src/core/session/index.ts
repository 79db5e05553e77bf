export { AuthStore, useAuthStore, UserAuthState } from './AuthStore';
