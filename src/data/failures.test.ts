import { AxiosError, AxiosHeaders, CanceledError } from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { isOutage } from '@/core/api';
import { crashReporting } from '@/platform/crashReporting';
import { HostedServiceError } from '@/platform/hosted/hostedService';
import {
  getQueryClient,
  handleErrorResponse,
  isRefusedForGood,
  retryNetworkErrorFunction,
  wasDoneBefore,
} from './index';

const headers = new AxiosHeaders({ Authorization: 'Bearer SECRET' });
const config = { url: '/bff/v3/spin', headers, data: '{"token":"SECRET"}' };
const refusal = { code: 'SPIN_NOT_READY', traceId: 't' };

const noAnswer = (code: string) => new AxiosError('no answer', code, config);
const answered = (status: number, error?: object) =>
  new AxiosError('refused', 'ERR_BAD_REQUEST', config, undefined, {
    status,
    statusText: '',
    headers,
    config,
    data: { error },
  });

afterEach(() => vi.restoreAllMocks());

test.each([
  ['no answer', noAnswer('ERR_NETWORK'), 4],
  ['silence', noAnswer('ETIMEDOUT'), 2],
  ['a broken server', answered(503), 4],
  ['a locked record', answered(409, { code: 'CONCURRENT_REQUEST_LOCKED', traceId: 't' }), 4],
  ['another conflict', answered(409, refusal), 1],
  ['a missing record', answered(404), 1],
  ['a cancellation', new CanceledError(), 1],
  ['a failure of our own', new Error('no HTTP'), 1],
])('a query that fails with %s', async (_, failure, tries) => {
  const queryFn = vi.fn().mockRejectedValue(failure);
  const queryKey = [crypto.randomUUID()];
  await expect(getQueryClient().fetchQuery({ queryKey, queryFn, retryDelay: 0 })).rejects.toBe(
    failure,
  );
  expect(queryFn).toHaveBeenCalledTimes(tries);
});

test('only a refusal with code and trace id reaches the caller as the server’s error', () => {
  const sorted = (failure: unknown) => handleErrorResponse(failure, (...found) => found);
  const [ours, broken, partial, refused] = [
    new Error('no HTTP'),
    answered(502, refusal),
    answered(400, { code: 'SPIN_NOT_READY' }),
    answered(400, refusal),
  ];
  expect(sorted(ours)).toEqual([]);
  expect(sorted(broken)).toEqual([broken]);
  expect(sorted(partial)).toEqual([partial]);
  expect(sorted(refused)).toEqual([refused, refusal]);
});

test('a mutation is tried again after a lost connection, and when its handler says so', () => {
  const recordError = vi.spyOn(crashReporting, 'recordError').mockReturnValue();
  const shouldRetry = retryNetworkErrorFunction(
    ({ code }) => code === 'SPIN_NOT_READY' || undefined,
  );
  expect([0, 2, 3].map((count) => shouldRetry(count, noAnswer('ETIMEDOUT')))).toEqual([
    true,
    true,
    false,
  ]);
  expect(shouldRetry(0, answered(500))).toBe(true);
  expect(shouldRetry(9, answered(400, refusal))).toBe(true);
  expect(recordError).not.toHaveBeenCalled();

  expect(shouldRetry(0, answered(400, { code: 'FORBIDDEN', traceId: 't' }))).toBe(false);
  expect(shouldRetry(0, answered(404))).toBe(false);
  const reports = recordError.mock.calls.map(([error, tag]) => [error.message, tag]);
  expect(reports).toEqual([
    ['unhandled tavio error dto "FORBIDDEN" founded at /bff/v3/spin', 'UnhandledTavioErrorDto'],
    ['ERR_BAD_REQUEST 404 /bff/v3/spin', 'HandleNetwork'],
  ]);
});

const renewal = (failure: AxiosError) =>
  Object.assign(failure, { config: { ...config, url: '/bff/v3/users/refresh-access-token' } });
const locked = { code: 'CONCURRENT_REQUEST_LOCKED', traceId: 't' };

test.each([
  ['a missing record', answered(404, refusal), 'for good', 'a refusal'],
  ['a gateway that knows no such page', answered(404), 'may pass', 'an outage'],
  ['a conflict', answered(409, refusal), 'done before', 'a refusal'],
  ['a gateway’s conflict', answered(409), 'may pass', 'an outage'],
  ['a locked record', answered(409, locked), 'may pass', 'a refusal'],
  ['a login that is over', answered(401, refusal), 'may pass', 'a refusal'],
  [
    'a login that nobody could renew',
    Object.assign(answered(401, refusal), { cause: renewal(answered(403)) }),
    'may pass',
    'an outage',
  ],
  ['a renewal that is refused without a reason', renewal(answered(400)), 'for good', 'a refusal'],
  ['too many requests', answered(429, refusal), 'may pass', 'an outage'],
  ['a broken server', answered(503), 'may pass', 'an outage'],
  ['no answer', noAnswer('ERR_NETWORK'), 'may pass', 'an outage'],
  ['an answer that can’t be read', new TypeError('undefined'), 'may pass', 'an outage'],
  ['a wrong login code', new HostedServiceError('login', 400, 'WRONG'), 'may pass', 'a refusal'],
  ['a busy login service', new HostedServiceError('login', 429, 'BUSY'), 'may pass', 'an outage'],
])('%s: whether it lasts, and whether anybody has decided', (_, failure, lasts, verdict) => {
  const before = wasDoneBefore(failure) && 'done before';
  const forGood = isRefusedForGood(failure) && 'for good';
  expect(before || forGood || 'may pass').toBe(lasts);
  expect(isOutage(failure) ? 'an outage' : 'a refusal').toBe(verdict);
});
