import { tokenContainer } from '@/core/tokens';
import { login } from '@/platform/login';

/** The login service starts when somebody first asks for it, and the wallet signs for its user. */
const loginIsReady = new Promise<void>((resolve) => {
  const look = () => login.state.getState().isReady && resolve();
  login.state.subscribe(look);
  look();
});

/** The app reads the stored token when it signs somebody in; nobody does that here. */
export const signedIn = tokenContainer.loadToken().then(async (token) => {
  await loginIsReady;
  if (token) await tokenContainer.setToken(token);
  return Boolean(token);
});
