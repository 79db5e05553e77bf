import { AxiosError, AxiosHeaders, CanceledError } from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { crashReporting } from '@/platform/crashReporting';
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

test.each([
  ['a missing record', answered(404), true, false],
  ['a conflict', answered(409, refusal), true, true],
  [
    'a locked record',
    answered(409, { code: 'CONCURRENT_REQUEST_LOCKED', traceId: 't' }),
    false,
    false,
  ],
  ['a login that is over', answered(401, refusal), false, false],
  ['too many requests', answered(429), false, false],
  ['a broken server', answered(503), false, false],
  ['no answer', noAnswer('ERR_NETWORK'), false, false],
])('%s tells whether asking again is of use', (_, failure, isForGood, wasBefore) => {
  expect([isRefusedForGood(failure), wasDoneBefore(failure)]).toEqual([isForGood, wasBefore]);
});
