import { use, type ReactNode } from 'react';
import { tokenContainer } from '@/core/tokens';
import { TextButton } from '@/design-system/components/buttons';
import { login } from '@/platform/login';
import { addressWith } from './address';

const FAN = 'fan@tavio.test';

/** The login service starts when somebody first asks for it, and the wallet signs for its user. */
const loginIsReady = new Promise<void>((resolve) => {
  const look = () => login.state.getState().isReady && resolve();
  login.state.subscribe(look);
  look();
});

/** The app reads the stored token when it signs somebody in; nobody does that here. */
const signedIn = tokenContainer.loadToken().then(async (token) => {
  await loginIsReady;
  if (token) await tokenContainer.setToken(token);
  return Boolean(token);
});

/** For what only a signed-in fan sees; offers others to sign in. */
export function AsFan({ children }: { children: ReactNode }) {
  if (use(signedIn)) return children;
  return (
    <TextButton
      text="Sign in as a fan"
      onPress={() => location.assign(addressWith('as', FAN))}
      containerStyle={{ alignSelf: 'flex-start' }}
    />
  );
}
