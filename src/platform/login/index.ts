import { randomUUID } from 'expo-crypto';
import { createStore } from 'zustand';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { wait } from '@/utils/wait';
import { credentials } from '../credentials';
import {
  callService,
  HostedServiceError,
  isRefusal,
  serviceAddress,
} from '../hosted/hostedService';
import { links } from '../links';
import { settings } from '../settings';
import type { LoginRecord, LoginService, LoginState, LoginUser, WalletRequest } from './contract';

const SERVICE = 'login';
const STORED_UNDER = 'LOGIN_SERVICE_RECORD';
const OUTSIDE_LOGIN_MS = 10 * 60 * 1000;
const RETRY_AFTER_MS = 1000;
/** By then the fan has seen that nothing comes, and presses again. */
const SENDING_LIMIT_MS = 15_000;

const state = createStore<LoginState>(() => ({ isReady: false, user: null, wallets: [] }));
let record: LoginRecord | null = null;
/** Counts logins and logouts. The answer to a login is dropped when another one has begun since. */
let round = 0;

const app = () => ({
  appId: settings.get('PRIVY_APP_ID'),
  clientId: settings.get('PRIVY_CLIENT_ID'),
});

function hold(next: LoginRecord | null) {
  record = next;
  state.setState({
    isReady: true,
    user: next?.user ?? null,
    wallets: (next?.walletAddresses ?? []).map((address) => ({
      address,
      getProvider: async () => ({ request: askWallet }),
    })),
  });
}

/** A record that can't be read counts as none, so that its owner can sign in again. */
async function readStored(): Promise<LoginRecord | null> {
  try {
    return JSON.parse((await credentials.get(STORED_UNDER)) ?? 'null') as LoginRecord | null;
  } catch {
    return null;
  }
}

async function restore() {
  const stored = await readStored();
  if (round === 0) hold(stored);
}
const restored = restore();

function requireLatest(begunIn: number): void {
  if (begunIn !== round) throw new Error('Another login has taken the place of this one');
}

async function keep(login: LoginRecord, begunIn: number): Promise<LoginUser> {
  requireLatest(begunIn);
  hold(login);
  await credentials.set(STORED_UNDER, JSON.stringify(login));
  return login.user;
}

async function forget() {
  hold(null);
  await credentials.remove(STORED_UNDER);
}

/** Asks for something that only the signed-in user may have. */
async function askAsUser<Answer>(
  operation: string,
  body?: Record<string, unknown>,
  timeout?: number,
) {
  await restored;
  const login = record;
  if (!login) throw new Error('Nobody is signed in to the login service');
  try {
    return await callService<Answer>(SERVICE, operation, body, { bearer: login.token, timeout });
  } catch (failure) {
    if (isRefusal(failure) && record === login) await forget();
    throw failure;
  }
}

async function askWallet({ method, params }: WalletRequest): Promise<unknown> {
  const { result, error } = await askAsUser<{
    result?: unknown;
    error?: { code: number; message: string };
  }>('wallet', { method, params });
  if (error) throw Object.assign(new Error(error.message), error);
  return result;
}

const toHex = (text: string) =>
  `0x${Array.from(new TextEncoder().encode(text), (byte) => byte.toString(16).padStart(2, '0')).join('')}`;

export const login: LoginService = {
  state,

  sendCode: (email) =>
    callService(SERVICE, 'send-code', { ...app(), email }, { timeout: SENDING_LIMIT_MS }),

  async loginWithCode({ email, code }) {
    const begunIn = ++round;
    return keep(await callService(SERVICE, 'login-with-code', { ...app(), email, code }), begunIn);
  },

  async crossAppLogin(provider) {
    const begunIn = ++round;
    const request = randomUUID();
    const query = new URLSearchParams({ request, provider, ...app() });
    await links.open(`${serviceAddress(SERVICE, 'cross-app')}?${query}`);
    for (const until = Date.now() + OUTSIDE_LOGIN_MS; Date.now() < until;) {
      const answer = await callService<{ isOpen: boolean; login?: LoginRecord }>(
        SERVICE,
        'cross-app-answer',
        { request },
      ).catch((failure: unknown) => {
        // The phone may cut connections while the provider's page stands in front of the app.
        if (failure instanceof HostedServiceError) throw failure;
        return undefined;
      });
      requireLatest(begunIn);
      if (answer?.login) return keep(answer.login, begunIn);
      if (answer && !answer.isOpen) return null;
      if (!answer) await wait(RETRY_AFTER_MS);
    }
    return null;
  },

  async getAccessToken() {
    await restored;
    if (!record) return null;
    try {
      const asked = askAsUser<{ accessToken: string }>('access-token', {}, TIME_LIMIT.reading);
      return (await asked).accessToken;
    } catch (failure) {
      if (!record) return null;
      throw failure;
    }
  },

  async logout() {
    const bearer = record?.token;
    round += 1;
    await forget();
    // Only this login ends there, however late the request arrives.
    if (bearer) await callService(SERVICE, 'logout', {}, { bearer }).catch(() => undefined);
  },

  crossApp: {
    signMessage: async (message, address) =>
      (await askWallet({ method: 'personal_sign', params: [toHex(message), address] })) as string,
    signTypedData: async (data, address) => ({
      signature: (await askWallet({
        method: 'eth_signTypedData_v4',
        params: [address, JSON.stringify(data)],
      })) as string,
    }),
  },
};
