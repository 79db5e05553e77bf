import { control, server } from '../harness/sandbox';
import { tavioHttpClient } from '@/core/api';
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

/** What a vote of the signed-in person with that many tokens carries. */
export async function fabricateVote(vunoAmount: number) {
  const { data } = await tavioHttpClient<{ voteData: string }>({
    url: '/bff/v3/solvane-poll/1/fabricate-vote',
    method: 'POST',
    data: { choiceId: 0, vunoAmount },
  });
  return { vunoTokenId: 1, vunoAmountToSpend: vunoAmount, ...data };
}
