import { tokenContainer } from '@/core/tokens';

/** The app reads the stored token when it signs somebody in; nobody does that here. */
export const signedIn = tokenContainer.loadToken().then(async (token) => {
  if (token) await tokenContainer.setToken(token);
  return Boolean(token);
});
