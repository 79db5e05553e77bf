import { control, endFaults, fault, received } from '../harness/sandbox';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthStore, UserAuthState } from '@/core/session';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { tokenContainer } from '@/core/tokens';
import { getCachedMe, getQueryClient } from '@/data';
import { useAuth } from '@/data/session';
import { getUser } from '@/domain/user';
import { credentials } from '@/platform/credentials';
import { keyValue } from '@/platform/keyValue';
import { login } from '@/platform/login';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { ArtistStore, SharedUIStore } from '@/stores';
import { renderHook } from '@testing-library/react';
import type { Fault } from '../../sandbox/http/faults';
import type { LoggedRequest } from '../../sandbox/http/requestLog';

const ME = '/bff/v3/users/me';
const LOGIN = '/bff/v3/users/login-by-privy';
const REFRESH = '/bff/v3/users/refresh-access-token';
const { USER_NO_DATA, USER_NEED_SIGNUP, USER_NEED_UPDATE_NICKNAME_BIRTH } = UserAuthState;
const { USER_DATA_LOADING, USER_NEED_ONBOARDING, USER_ONBOARDED } = UserAuthState;

// jsdom plays nothing, and says so when a player is stopped.
HTMLMediaElement.prototype.pause = () => {};

const auth = renderHook(() => useAuth()).result.current;
const userState = () => AuthStore.getState().userState;

/** The states that followed each other, each with the artist selected at that moment. */
let states: [UserAuthState, string][] = [];
AuthStore.subscribe((state, before) => {
  if (state.userState === before.userState) return;
  states.push([state.userState, ArtistStore.getState().selectedArtistName]);
});

async function logInToService(email: string) {
  await login.sendCode(email);
  const [mail] = await control<{ code: string }[]>('GET', `mail?to=${email}`);
  return login.loginWithCode({ email, code: mail!.code });
}
async function signInAs(email: string) {
  await logInToService(email);
  await auth.signIn();
}
let seen = 0;
let told = 0;
/** What the server was asked during this test. */
async function requests(path: string) {
  const all = await control<LoggedRequest[]>('GET', `requests?since=${seen}`);
  return all.filter((one) => one.path === path);
}
interface Report {
  type: string;
}
/** Nobody waits for a report, so one may overtake another on its way. */
const inOneOrder = (reports: Report[]) =>
  reports.toSorted((one, other) => one.type.localeCompare(other.type));
const reports = async () =>
  (await requests('/bff/v3/client-error-track')).map(({ body }) => body as Report);

/** As if the app had been closed and opened again. */
function restart() {
  AuthStore.setState({ userState: USER_DATA_LOADING, tavioToken: null });
  getQueryClient().clear();
  states = [];
}

afterEach(() => vi.restoreAllMocks());

beforeEach(async () => {
  auth.logout();
  await credentials.clear();
  await endFaults();
  seen = (await control<unknown[]>('GET', 'requests')).length;
  told = (await control<unknown[]>('GET', 'events')).length;
  // The rule which failures are tried again stays as it is.
  const { queries } = getQueryClient().getDefaultOptions();
  getQueryClient().setDefaultOptions({ queries: { ...queries, retryDelay: 1 } });
  ArtistStore.setState({ selectedArtistName: '' });
  restart();
});

test('a new person signs up', async () => {
  await signInAs('new@fan.test');
  expect(userState()).toBe(USER_NEED_SIGNUP);
  const token = (await login.getAccessToken())!;
  const registration = { token, nickname: 'moonlight', birth: '2004-05-06' };
  await expect(auth.signUp({ ...registration, nickname: 'cardfox' })).rejects.toMatchObject({
    response: { status: 409, data: { error: { code: 'USER_NICKNAME_ALREADY_TAKEN' } } },
  });
  await auth.signUp(registration);
  await auth.synchronizeUserProfile();
  expect(userState()).toBe(USER_NEED_ONBOARDING);
  expect(getCachedMe()).toMatchObject({ nickname: 'moonlight', birth: '2004-05-06' });
  expect(ArtistStore.getState().selectedArtistName).toBe('');

  const [put] = (await requests(ME)).filter(({ method }) => method === 'PUT');
  expect(put?.body).toMatchObject({ language: 'en', country: 'US', os: 'android' });
  await vi.waitFor(async () =>
    expect(JSON.stringify(await received('product-analytics'))).toContain('COMPLETE_SIGNUP'),
  );
});

test('a returning fan finds the artist that they left, already when the state changes', async () => {
  await signInAs('Fan@tavio.test');
  expect(states).toEqual([[USER_ONBOARDED, 'vellora']]);
  const [exchange] = await requests(LOGIN);
  expect(exchange).toMatchObject({ encrypted: true, bearer: false });

  await vi.waitFor(async () => {
    const calls = await received('push-audience', told);
    const tags = calls.map(({ body }) => body as { key: string; value: string });
    expect(Object.fromEntries(tags.map(({ key, value }) => [key, value]))).toMatchObject({
      isMarketingConsented: 'true',
      vellora: 'true',
      ondrel: 'true',
      pyxane: 'false',
    });
  });
});

test('at start the session is restored, by the login service when the stored one is over', async () => {
  await signInAs('fan@tavio.test');
  restart();
  await auth.check();
  expect(states).toEqual([[USER_ONBOARDED, 'vellora']]);
  expect(await requests(LOGIN)).toHaveLength(1);

  await control('POST', 'tokens/expire', { refresh: true });
  restart();
  await auth.check();
  // Never signed out on the way: that would show the landing screen, which ends the login.
  expect(states).toEqual([[USER_ONBOARDED, 'vellora']]);
  expect(await requests(LOGIN)).toHaveLength(2);
});

test.each([
  ['the renewal', [{ path: REFRESH, lose: true, times: 1 }]],
  [
    'the renewal and of the login that makes up for it',
    [
      { path: REFRESH, lose: true, times: 1 },
      { path: LOGIN, lose: true, times: 1 },
    ],
  ],
])('nobody is signed out by a lost answer of %s', async (_, disturbances) => {
  vi.spyOn(console, 'error').mockReturnValue();
  await signInAs('fan@tavio.test');
  await control('POST', 'tokens/expire', {});
  await Promise.all(disturbances.map(fault));
  // The second of them goes well in any case.
  await auth.updateProfile().catch(() => undefined);
  await control('POST', 'tokens/expire', {});
  expect((await auth.updateProfile()).profile.nickname).toBe(getCachedMe()?.nickname);
  expect(states).toEqual([[USER_ONBOARDED, 'vellora']]);
});

test('closing the app does not get past the questions for nickname and birth date', async () => {
  await signInAs('unfinished@tavio.test');
  expect(userState()).toBe(USER_NEED_UPDATE_NICKNAME_BIRTH);
  restart();
  await auth.check();
  expect(userState()).toBe(USER_NEED_UPDATE_NICKNAME_BIRTH);
});

test("a session that was left half begun never serves the next person's login", async () => {
  await keyValue.set('A_FLAG_OF_THE_FAN', 'true');
  await fault({ path: ME, status: 503, times: 8 });
  await signInAs('fan@tavio.test');
  expect(userState()).toBe(USER_NO_DATA);
  expect(await tokenContainer.loadToken()).toMatch(/^access_/);

  await endFaults();
  await signInAs('collector@tavio.test');
  expect(getCachedMe()?.nickname).toBe('cardfox');
  expect(await keyValue.get('A_FLAG_OF_THE_FAN')).toBeNull();
});

test.each([
  ['the server is down', [{ path: '/bff/', status: 503 }]],
  ['the server is busy', [{ path: '/bff/', status: 429 }]],
  ['only the artists time out', [{ path: '/bff/v3/artists', status: 408 }]],
  ['somebody answers in the server’s place', [{ path: '/bff/', status: 403, gateway: true }]],
  [
    'there is no network',
    [
      { path: '/bff/', drop: true },
      { path: '/services/', drop: true },
    ],
  ],
])('a start while %s leaves the session for the next one', async (_, disturbances) => {
  vi.spyOn(console, 'error').mockReturnValue();
  await signInAs('fan@tavio.test');
  restart();
  await Promise.all(disturbances.map(fault));
  await auth.check();
  expect(userState()).toBe(USER_NO_DATA);
  expect(auth.mayStillBeSignedIn()).toBe(true);

  await endFaults();
  restart();
  await auth.check();
  expect(userState()).toBe(USER_ONBOARDED);
  expect(auth.mayStillBeSignedIn()).toBe(false);
});

test('a start whose last answer got lost leaves the session, also without the login service', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  await signInAs('fan@tavio.test');
  await login.logout();
  await control('POST', 'tokens/expire', {});
  restart();
  // The first time its token is refused, and from then on nobody answers.
  const lost = { path: ME, drop: true };
  await fault({ path: ME, status: 401, times: 1 });
  await fault(lost);
  await auth.check();
  expect(userState()).toBe(USER_NO_DATA);
  expect(auth.mayStillBeSignedIn()).toBe(true);
});

test('signing out forgets everything, and no answer that arrives later brings it back', async () => {
  await signInAs('fan@tavio.test');
  await keyValue.set('A_FLAG', 'true');
  SharedUIStore.setState({ deeplink: 'collect', pendingDeeplink: 'tavio://shop' });
  restart();
  await tokenContainer.clearTokens();
  await fault({ path: LOGIN, delayMs: 200, times: 1 });
  const signingIn = auth.signIn();
  await vi.waitFor(async () => expect(await requests(LOGIN)).toHaveLength(2));

  auth.logout();
  expect(userState()).toBe(USER_NO_DATA);
  expect(login.state.getState()).toMatchObject({ user: null, wallets: [] });
  expect(SharedUIStore.getState()).toMatchObject({
    deeplink: '',
    pendingDeeplink: 'tavio://shop',
  });
  await signingIn;
  expect(states).toEqual([[USER_NO_DATA, 'vellora']]);
  expect(await credentials.keys()).toEqual([]);
  expect(await keyValue.get('A_FLAG')).toBeNull();
  await vi.waitFor(async () => {
    expect(await received('push-audience', told)).toContainEqual(
      expect.objectContaining({ operation: 'remove-external-id' }),
    );
    expect(await received('cloud-push', told)).toHaveLength(1);
  });
  expect(getQueryClient().getQueryCache().getAll()).toEqual([]);
});

test("a profile that was being read at the sign-out is nobody's any more", async () => {
  await signInAs('fan@tavio.test');
  await fault({ path: ME, delayMs: 200, times: 1 });
  const reading = auth.updateProfile();
  const refusal = expect(reading).rejects.toBeDefined();
  auth.logout();
  await refusal;
});

test('of two sign-ins at once the later one counts', async () => {
  await logInToService('fan@tavio.test');
  await fault({ path: LOGIN, delayMs: 200, times: 1 });
  const first = auth.signIn();
  await vi.waitFor(async () => expect(await requests(LOGIN)).toHaveLength(1));
  await signInAs('collector@tavio.test');
  await first;
  expect(states).toEqual([[USER_ONBOARDED, 'vellora']]);
  expect(getCachedMe()?.nickname).toBe('cardfox');
});

const NO_LOCAL = { type: 'GET_PROFILE_FAILED_FROM_LOCAL_ACCESS_TOKEN', err: 'INVALID_LOCAL_TOKEN' };
const SIGN_IN_FAILED = { type: 'SIGN_IN_FAILED', err: 'SIGN_IN_FAILED' };
test.each([
  ['a banned fan', 'banned@tavio.test', {}, USER_NO_DATA, [NO_LOCAL, SIGN_IN_FAILED]],
  ['a stranger', 'stranger@fan.test', {}, USER_NEED_SIGNUP, [NO_LOCAL]],
  [
    'a deleted account',
    'fan@tavio.test',
    { path: LOGIN, status: 400, code: 'USER_DELETED' },
    USER_NEED_SIGNUP,
    [NO_LOCAL],
  ],
  [
    'an answer that the app does not know',
    'fan@tavio.test',
    { path: LOGIN, status: 400, code: 'BAD_REQUEST' },
    USER_NO_DATA,
    [NO_LOCAL, { type: 'POST_LOGIN_BY_PRIVY_FAILED', errCode: 'BAD_REQUEST' }, SIGN_IN_FAILED],
  ],
  [
    'artists that do not load',
    'fan@tavio.test',
    { path: '/bff/v3/artists', status: 404 },
    USER_NO_DATA,
    [
      NO_LOCAL,
      { type: 'SET_ANALYTICS_IDENTITY_FAILED', errStatus: 404 },
      { type: 'SIGN_IN_FAILED', errStatus: 404 },
    ],
  ],
])('%s: the state and what the server is told', async (_, email, disturbance, state, told) => {
  if ('path' in disturbance) await fault(disturbance as Fault);
  await signInAs(email);
  expect(userState()).toBe(state);
  expect(auth.mayStillBeSignedIn()).toBe(false);
  await vi.waitFor(async () => expect(inOneOrder(await reports())).toMatchObject(inOneOrder(told)));
});

test('a start after the account was deleted ends on the first slide, with nothing left of the fan', async () => {
  await signInAs('missions@tavio.test');
  const wallet = login.state.getState().wallets[0]!.address;
  const anothers = { spinId: 1, tokenId: 2, owner: 'somebody else' };
  const own = { spinId: 3, tokenId: 4, owner: await tokenContainer.loadOwner() };
  await keyValue.set(ASYNC_STORAGE_KEY.OpenSpinRounds, JSON.stringify([anothers, own]));
  // The app ends before the server's answer is there.
  await getUser().userControllerDeleteUser();
  restart();
  await auth.check();
  expect(states).toEqual([[USER_NO_DATA, 'vellora']]);
  expect(auth.mayStillBeSignedIn()).toBe(false);
  await vi.waitFor(async () => expect(await credentials.keys()).toEqual([]));
  expect(await keyValue.get(ASYNC_STORAGE_KEY.OpenSpinRounds)).toBe(JSON.stringify([anothers]));

  // Who comes back begins anew, without the cards of before.
  await signInAs('missions@tavio.test');
  expect(login.state.getState().wallets[0]!.address).not.toBe(wallet);
  expect(userState()).toBe(USER_NEED_SIGNUP);
  restart();
  await auth.check();
  expect(userState()).toBe(USER_NEED_SIGNUP);
});

test('an account that was deleted on another phone leaves nothing here, though the app runs on', async () => {
  await signInAs('fan@tavio.test');
  const own = { spinId: 3, tokenId: 4, owner: await tokenContainer.loadOwner() };
  await keyValue.set(ASYNC_STORAGE_KEY.OpenSpinRounds, JSON.stringify([own]));
  await getUser().userControllerDeleteUser();
  await expect(getUser().userControllerGetMe()).rejects.toThrow();
  expect(userState()).toBe(USER_NO_DATA);
  await auth.leaveEndedSession();
  expect(await keyValue.get(ASYNC_STORAGE_KEY.OpenSpinRounds)).toBe('[]');
  await vi.waitFor(async () => expect(await credentials.keys()).toEqual([]));
});

test('a sign-out without a network ends the pushes once there is one', async () => {
  await signInAs('fan@tavio.test');
  simulatedPhone.online(false);
  auth.logout();
  const removals = async () =>
    (await received('push-audience', told)).filter(
      ({ operation }) => operation === 'remove-external-id',
    ).length;
  await vi.waitFor(async () => expect(await removals()).toBe(1));
  simulatedPhone.online(true);
  await vi.waitFor(async () => expect(await removals()).toBe(2));
});

test('a sign-out reaches the services that know the user by name', async () => {
  await signInAs('fan@tavio.test');
  auth.logout();
  await vi.waitFor(async () => {
    const attributes = new Map<unknown, unknown>();
    for (const { operation, body } of await received('crash-reporting', told)) {
      const { name, value } = body as Record<string, unknown>;
      if (operation === 'set-attribute') attributes.set(name, value);
    }
    expect(Object.fromEntries(attributes)).toEqual({ email: '', address: '', nickname: '' });
    expect((await received('marketing-messaging', told)).at(-1)).toEqual({
      operation: 'set-user-id',
      body: { id: null },
    });
  });
});
