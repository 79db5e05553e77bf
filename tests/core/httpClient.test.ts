import { control, endFaults, fault, server } from '../harness/sandbox';
import { isCancel } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  ENCRYPTED_HEADERS,
  getHttpClient,
  tavioHttpClient,
  type ClientErrorTrack,
} from '@/core/api';
import { BuildConfig } from '@/core/config';
import { LoggerConfig } from '@/core/logger';
import { AuthStore, UserAuthState } from '@/core/session';
import { tokenContainer } from '@/core/tokens';
import type { Fault } from '../../sandbox/http/faults';
import type { LoggedRequest } from '../../sandbox/http/requestLog';

// The app's own client against a server that really decrypts, expires tokens and refuses.

const ME = '/bff/v3/users/me';
const REFRESH = '/bff/v3/users/refresh-access-token';
const REPORT = '/bff/v3/client-error-track';
const LAST_VIEWED = '/bff/v3/users/last-viewed-artist';

let seen = 0;

const expireTokens = () => control('POST', 'tokens/expire', {});

/** What the server was asked during this test. */
async function requests(path: string) {
  const all = await control<LoggedRequest[]>('GET', `requests?since=${seen}`);
  return all.filter((request) => request.path === path);
}

async function signIn(email: string) {
  const { USER_ACCESS_TOKEN, USER_REFRESH_TOKEN } = server.browserStart(email).credentials!;
  await tokenContainer.saveToken(USER_ACCESS_TOKEN!);
  await tokenContainer.saveRefreshToken(USER_REFRESH_TOKEN!);
}

const userState = () => AuthStore.getState().userState;
const refused = (status: number) => ({ response: { status } });

beforeEach(async () => {
  await endFaults();
  seen = (await control<LoggedRequest[]>('GET', 'requests')).length;
  AuthStore.getState().setUserState(UserAuthState.USER_ONBOARDED);
  await signIn('fan@tavio.test');
});

test('requests with an expired token all succeed after one refresh', async () => {
  await expireTokens();
  await fault({ path: '/bff/v3/artists', delayMs: 400, times: 1 });
  const client = getHttpClient();
  const answers = await Promise.all([
    ...Array.from({ length: 8 }, () => client.get(ME)),
    // Refused only after the refresh has ended.
    client.get('/bff/v3/artists'),
    // Goes out twice, each time under one layer of encryption.
    client.post(LAST_VIEWED, { artistId: 'ondrel' }, { headers: ENCRYPTED_HEADERS }),
  ]);
  expect(answers.map((answer) => answer.status)).toEqual(Array(10).fill(200));
  expect(await requests(REFRESH)).toHaveLength(1);
  expect((await client.get(ME)).data.profile.lastViewedArtist).toBe('ondrel');
});

test.each(['', btoa('short')])('with the key %j nothing leaves the phone', async (key) => {
  const config = BuildConfig as { BASE64_ENCRYPTION_KEY: string };
  const rightKey = config.BASE64_ENCRYPTION_KEY;
  config.BASE64_ENCRYPTION_KEY = key;
  const sending = getHttpClient().post(
    LAST_VIEWED,
    { artistId: 'vellora' },
    { headers: ENCRYPTED_HEADERS },
  );
  await expect(sending).rejects.toThrow('BASE64_ENCRYPTION_KEY');
  config.BASE64_ENCRYPTION_KEY = rightKey;
  expect(await requests(LAST_VIEWED)).toEqual([]);
});

test('a refused refresh token ends the session', async () => {
  await control('POST', 'tokens/expire', { refresh: true });
  await expect(getHttpClient().get(ME)).rejects.toMatchObject(refused(401));
  expect(userState()).toBe(UserAuthState.USER_NO_DATA);
  await vi.waitFor(async () => expect(await requests(REPORT)).toHaveLength(1));
});

test('without a refresh token the caller gets the refusal and nothing is sent', async () => {
  await expireTokens();
  await tokenContainer.clearTokens();
  await expect(getHttpClient().get(ME)).rejects.toMatchObject(refused(401));
  expect([...(await requests(REFRESH)), ...(await requests(REPORT))]).toEqual([]);
});

test.each([
  ['renews it', {}],
  ['refuses it', { status: 400, code: 'INVALID_TOKEN' }],
])('a session that began while the server %s stays as it is', async (_, answer) => {
  await expireTokens();
  await fault({ path: REFRESH, delayMs: 300, times: 1, ...answer });
  const asking = expect(getHttpClient().get(ME)).rejects.toMatchObject(refused(401));
  await vi.waitFor(async () => expect(await requests(REFRESH)).toHaveLength(1));
  await signIn('collector@tavio.test');
  await asking;
  expect((await getHttpClient().get(ME)).data.profile.email).toBe('collector@tavio.test');
  expect(userState()).toBe(UserAuthState.USER_ONBOARDED);
});

test("a refusal that arrives late touches nothing of the next fan's", async () => {
  await expireTokens();
  await fault({ path: LAST_VIEWED, delayMs: 300, times: 1 });
  const client = getHttpClient();
  const sending = client.post(LAST_VIEWED, { artistId: 'ondrel' }, { headers: ENCRYPTED_HEADERS });
  const refusal = expect(sending).rejects.toMatchObject(refused(401));
  await vi.waitFor(async () => expect(await requests(LAST_VIEWED)).toHaveLength(1));
  await signIn('collector@tavio.test');
  await refusal;
  expect(await requests(LAST_VIEWED)).toHaveLength(1);
  expect(await requests(REFRESH)).toEqual([]);
});

test('behind an expired token the caller learns what the server really refuses', async () => {
  await expireTokens();
  const renaming = getHttpClient().patch(`${ME}/nickname`, { nickname: 'cardfox' });
  await expect(renaming).rejects.toMatchObject(refused(409));
  const report = { type: 'TOKEN_REFRESH_POST_FAIL', errCode: 'USER_NICKNAME_ALREADY_TAKEN' };
  await vi.waitFor(async () => expect((await requests(REPORT))[0]?.body).toMatchObject(report));
});

test('a request that nobody answers is lost after a while', async () => {
  const client = getHttpClient();
  await fault({ path: ME, hang: true, times: 1 });
  await expect(client.get(ME, { timeout: 100 })).rejects.toMatchObject({ code: 'ETIMEDOUT' });

  const photo = new FormData();
  photo.append('image', new Blob(['photo']));
  const limits = await Promise.all(
    [client.get(ME), client.put(ME, {}), client.post(`${ME}/profile`, photo)].map(
      async (answer) => (await answer.catch((reason) => reason)).config.timeout,
    ),
  );
  expect(limits).toEqual([10_000, 30_000, 60_000]);
});

const REPORTS: [string, Partial<Fault>, Partial<ClientErrorTrack>][] = [
  [
    'refuses the refresh',
    { status: 401, code: 'TOKEN_EXPIRED' },
    {
      type: 'TOKEN_REFRESH_FAIL_EXPIRED_REFRESH_TOKEN',
      errStatus: 401,
      errCode: 'TOKEN_EXPIRED',
    },
  ],
  ['is down', { status: 503 }, { type: 'TOKEN_REFRESH_POST_FAIL', errStatus: 503 }],
  [
    'gives no tokens',
    { status: 200 },
    { type: 'TOKEN_REFRESH_POST_FAIL', err: 'RECEIVED_CREDENTIALS_IS_UNDEFINED' },
  ],
];
test.each(REPORTS)('reports once when the server %s', async (_, answer, report) => {
  await expireTokens();
  await fault({ path: REFRESH, ...answer });
  // The report is refused as well, which must not lead to another one.
  await fault({ path: REPORT, status: 401 });
  const refusal = await getHttpClient()
    .get(ME)
    .catch((failure) => failure);
  expect(refusal).toMatchObject(refused(401));
  await vi.waitFor(async () => expect(await requests(REPORT)).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 100));
  const reports = await requests(REPORT);
  expect(reports).toHaveLength(1);
  expect(reports[0]!.body).toMatchObject({ ...report, tid: refusal.response.headers.tid });
  expect(await requests(REFRESH)).toHaveLength(1);
  expect(userState()).toBe(UserAuthState.USER_ONBOARDED);
});

test('the network log shows what is sent, and no token', async () => {
  const lines: string[] = [];
  const write = vi.spyOn(console, 'log').mockImplementation((line) => void lines.push(line));
  const writeError = vi.spyOn(console, 'error').mockImplementation((line) => void lines.push(line));
  LoggerConfig.toggleExtension('network');
  await expireTokens();
  await getHttpClient().get(ME, { params: { token: 'secret of the caller' } });
  await vi.waitFor(() => expect(lines.join('\n')).toContain('<-- 200 /bff/v3/users/me'));
  LoggerConfig.toggleExtension('network');
  write.mockRestore();
  writeError.mockRestore();

  const log = lines.join('\n');
  expect(log).toContain(`--> 🔑 POST ${REFRESH}\n{"refreshToken":"***"}`);
  expect(log).not.toMatch(/access_|refresh_|secret of/);
});

test('a cancelled request fails as cancelled', async () => {
  await fault({ path: ME, hang: true, times: 1 });
  const answer = tavioHttpClient({ url: ME });
  answer.cancel();
  expect(isCancel(await answer.catch((failure) => failure))).toBe(true);
});

test('writes an array parameter once for each element', () => {
  const address = getHttpClient().getUri({ url: '/list', params: { ids: ['b', 'a'] } });
  expect(decodeURIComponent(address)).toMatch(/\/list\?ids\[\]=b&ids\[\]=a$/);
});
