import { create, type StoreApi } from 'zustand';
import type { ValueOf } from '@/utils/constantRecord';

/** Where the user stands in the sign-in flow. The order counts: 1 to 4 are the sign-in screens. */
export const UserAuthState = {
  USER_DATA_LOADING: 0,
  USER_NO_DATA: 1,
  USER_TOKEN_EXPIRED: 2,
  USER_NEED_UPDATE_NICKNAME_BIRTH: 3,
  USER_NEED_SIGNUP: 4,
  USER_NEED_ONBOARDING: 5,
  USER_ONBOARDED: 6,
} as const;
export type UserAuthState = ValueOf<typeof UserAuthState>;

interface AuthState {
  userState: UserAuthState;
  /** The access token in memory. Only the token holder reads and writes it. */
  tavioToken: string | null;
  /** A sign-in is under way. It decides about the state, whatever happens to a session meanwhile. */
  isSigningIn: boolean;
  /** The session has ended because the account was deleted, perhaps on another phone. */
  isAccountGone: boolean;
  setUserState(userState: UserAuthState): void;
  resetAuth(): void;
}

/** The session. It lives here and not among the other stores because the HTTP client ends it. */
export const useAuthStore = create<AuthState>()((set) => ({
  userState: UserAuthState.USER_DATA_LOADING,
  tavioToken: null,
  isSigningIn: false,
  isAccountGone: false,
  setUserState: (userState) => set({ userState }),
  resetAuth: () =>
    set({ userState: UserAuthState.USER_NO_DATA, tavioToken: null, isAccountGone: false }),
}));
export const AuthStore: StoreApi<AuthState> = useAuthStore;
