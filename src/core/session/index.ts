export { AuthStore, useAuthStore, UserAuthState } from './AuthStore';
export { onSignOut } from './onSignOut';
