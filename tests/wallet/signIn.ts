import { control, server } from '../harness/sandbox';
import { tokenContainer } from '@/core/tokens';
import { login } from '@/platform/login';

/** Gives the app a fresh token of the server for a seeded person. */
export async function renewToken(email: string): Promise<void> {
  await tokenContainer.saveToken(server.browserStart(email).credentials!.USER_ACCESS_TOKEN!);
}

/** Signs a seeded person in to the server and to the login service, which keeps their wallet. */
export async function signIn(email: string): Promise<void> {
  await login.sendCode(email);
  const [mail] = await control<{ code: string }[]>('GET', `mail?to=${email}`);
  await login.loginWithCode({ email, code: mail!.code });
  await renewToken(email);
}
