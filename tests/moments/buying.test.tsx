/*
 * Runs the hook that buys a moment against the sandbox server, without a browser, and checks that
 * a fan is charged once whatever happens on the way. Before each test the server is reset, the fan
 * signs in and the time limits are shortened. A test then disturbs the requests, buys through one
 * or more rendered hooks, and asks the server itself for the moments and points. A moment that was
 * paid for but never shown has to be found again, by its owner only.
 */
import { control, countRequests, endFaults, fault, server } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sentMoments } from '@/container/moments/create/sentMoments';
import { useBuyMoment } from '@/container/moments/create/useBuyMoment';
import { tokenContainer } from '@/core/tokens';
import { getQueryClient } from '@/data';
import { getLiveSession } from '@/domain/liveMoments';
import { getPoint, totalOf } from '@/domain/points';
import { keyValue } from '@/platform/keyValue';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { providePrivateFiles } from '../albums/privateFiles';

// Pauses between tries are a tenth as long.
vi.mock('@/utils/wait', () => ({
  wait: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 10)),
}));

const MOMENTS = '/bff/v3/live-sessions/501/moments';
const COUNT = `${MOMENTS}/count`;
const PICTURE =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const order = {
  liveSessionId: 501,
  artistId: 'ondrel',
  memberName: 'Caswen',
  memberId: 21,
  // All that the fan has. The server takes 200 of it.
  price: 500,
  logParams: { color: 'White' },
  capture: async () => PICTURE,
};

/**
 * Signs in with the credentials that the server hands out for this address. A later call replaces
 * the session, which is how a test changes to another fan.
 */
const beUser = (email: string) => {
  const { USER_ACCESS_TOKEN = '', USER_REFRESH_TOKEN = '' } =
    server.browserStart(email).credentials!;
  const pair = { accessToken: USER_ACCESS_TOKEN, refreshToken: USER_REFRESH_TOKEN };
  return tokenContainer.startSession(pair, email, () => true);
};

/**
 * Each call renders a hook of its own, like a page newly opened, but all of them share one query
 * client.
 */
const openPage = () =>
  renderHook(() => useBuyMoment(), {
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={getQueryClient()}>{children}</QueryClientProvider>
    ),
  }).result.current;

/**
 * Turns a rejected purchase into the word failed, so that the tables can compare every end as a
 * string.
 */
const endOf = (purchase: Promise<{ type: string }>) =>
  purchase.then(
    ({ type }) => type,
    () => 'failed',
  );

/** What the fan has of it at the server: moments, and the points that they have spent. */
async function balance() {
  const api = getLiveSession();
  const { data } = await api.liveSessionControllerGetLiveSessionMomentCount(501);
  const points = await getPoint().pointControllerGetPoint({ artistId: 'ondrel' });
  return { moments: data.count, points: totalOf(points.data) };
}

const silence = () =>
  (['log', 'warn', 'error'] as const).forEach((level) =>
    vi.spyOn(console, level).mockReturnValue(),
  );

/**
 * A copy, as the tests write into the shared TIME_LIMIT object itself. A mere reference would
 * change along with it, and nothing could be restored.
 */
const limits = { ...TIME_LIMIT };
beforeAll(providePrivateFiles);
beforeEach(async () => {
  silence();
  localStorage.clear();
  await control('POST', 'reset');
  await beUser('fan@tavio.test');
  // Short enough for an answer that never comes to run out within the test.
  Object.assign(TIME_LIMIT, { uploading: 600, reading: 600 });
});
afterEach(async () => {
  Object.assign(TIME_LIMIT, limits);
  vi.restoreAllMocks();
  await endFaults();
});

/**
 * Limited to the POST of a moment. COUNT lies below the same path and has to stay readable unless
 * a test disturbs it as well.
 */
const atUpload = (disturbance: object) =>
  fault({ path: MOMENTS, exact: true, method: 'POST', ...disturbance });

/** The server takes the moment, and nobody hears of it again. */
async function goSilentOncePaid() {
  await atUpload({ lose: true, delayMs: 300 });
  const isSent = vi.waitFor(async () => expect(await countRequests(MOMENTS)).toBe(1));
  // Not awaited, since the upload starts only after this function returns, and waiting here would
  // block it. Dropping COUNT from the beginning would be another case: the purchase couldn't learn
  // what was there before.
  void isSent.then(() => fault({ path: COUNT, drop: true }));
}

test.each<[what: string, disturb: () => unknown, end: string]>([
  ['nothing', () => undefined, 'bought'],
  ['a lost answer', () => atUpload({ lose: true }), 'bought'],
  ['an answer that never comes', () => atUpload({ hang: true }), 'failed'],
  ['a broken connection', () => atUpload({ drop: true }), 'failed'],
  ['a refusal', () => atUpload({ status: 400 }), 'failed'],
  ['a broken server', () => atUpload({ status: 503 }), 'failed'],
  ['silence from then on', goSilentOncePaid, 'failed'],
  ['no answer about what was before', () => fault({ path: COUNT, drop: true }), 'failed'],
  ['no answer about the points', () => fault({ path: '/bff/v3/point', drop: true }), 'failed'],
])('a purchase that meets %s charges once, and ends with the moment', async (_, disturb, end) => {
  await disturb();
  const page = openPage();
  expect(await endOf(page.buyMoment(order))).toBe(end);
  await endFaults();
  // A failure may hide a moment that the server did take. Trying again has to find that one
  // instead of paying for another.
  if (end === 'failed') expect(await endOf(page.buyMoment(order))).toBe('bought');
  // 500 points less 200 leave 300. A double charge would show as two moments and 100 points.
  expect(await balance()).toEqual({ moments: 1, points: 300 });
});

test('two pages that buy at once share one moment, which one of them shows', async () => {
  const ends = await Promise.all([openPage().buyMoment(order), openPage().buyMoment(order)]);
  expect(await countRequests(MOMENTS)).toBe(1);
  // Both pages get the moment, but take says true only to the first that asks, so it isn't shown
  // twice.
  const shown = ends.map((end) => end.type === 'bought' && sentMoments.take(end.moment));
  expect(await Promise.all(shown)).toEqual([true, false]);
});

test('a moment that was paid for when the app closed waits for its owner', async () => {
  await goSilentOncePaid();
  const lost = openPage().buyMoment(order);
  await expect(lost).rejects.toThrow();
  await endFaults();

  // Drops what the purchase kept in the key-value store, so that the moment has to be found
  // without it.
  await keyValue.clear();
  await beUser('top@tavio.test');
  // Another fan on the same phone must not be given the moment.
  expect(await openPage().findUnseenMoment(501)).toBeUndefined();
  await beUser('fan@tavio.test');
  const moment = await openPage().findUnseenMoment(501);
  expect(moment).toMatchObject({
    uri: `data:image/png;base64,${PICTURE}`,
    logParams: order.logParams,
  });
  // Taking the moment marks it as shown, so it isn't found a second time.
  await sentMoments.take(moment!);
  expect(await openPage().findUnseenMoment(501)).toBeUndefined();
});

// 501 is one point more than the fan has. The other row costs 0, so that missing points can't be
// what stops it.
test.each<[why: string, email: string, price: number, end: string]>([
  ['has too few points', 'fan@tavio.test', 501, 'points missing'],
  ['has made one on another phone', 'top@tavio.test', 0, 'made elsewhere'],
])('nothing is sent for a fan who %s', async (_, email, price, end) => {
  await beUser(email);
  expect(await endOf(openPage().buyMoment({ ...order, price }))).toBe(end);
  expect(await countRequests(MOMENTS)).toBe(0);
});
