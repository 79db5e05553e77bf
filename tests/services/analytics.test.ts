import { control, countCalls, endFaults, fault, received } from '../harness/sandbox';
import i18next from 'i18next';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  ANALYTICS_EVENT_KEY,
  ChannelManager,
  initializeAppsFlyer,
  logAppsFlyerEvent,
  logEvent,
  MixpanelManager,
  NotiflyManager,
  onAppsFlyerDeepLink,
  setAppsFlyerUser,
  setMarketingConsentIdentify,
  setPushNotificationIdentify,
} from '@/core/analytics';
import { BuildConfig } from '@/core/config';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { ArtistStore } from '@/stores';

const me = {
  id: 7,
  nickname: 'moon',
  address: '0x7',
  birth: '2003-04-18',
  createdAt: new Date('2026-01-02T03:04:05Z'),
  followingArtists: [
    { name: 'vellora', assetBalance: { totalVossel: 12 } },
    { name: 'pyxane', assetBalance: { totalVossel: 0 } },
  ],
};

let seen = 0;
/** What a service received during this test, once it has received that many calls. */
async function calls(service: string, count: number) {
  await vi.waitFor(async () => expect((await since(service)).length).toBeGreaterThanOrEqual(count));
  return since(service);
}
const since = async (service: string) => received(service, seen);

beforeEach(async () => {
  seen = await countCalls();
});
afterEach(async () => {
  ArtistStore.setState({ currentArtistInfo: undefined });
  await endFaults();
});

test('every event name is its own value', () => {
  const entries = Object.entries(ANALYTICS_EVENT_KEY);
  expect(entries).toHaveLength(504);
  expect(entries.filter(([name, value]) => name !== value)).toEqual([]);
});

test('an event goes to both services with the selected artist, and is echoed', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  logEvent('NO_ARTIST_YET');
  ArtistStore.setState({ currentArtistInfo: { id: 'vellora' } as never });
  logEvent(ANALYTICS_EVENT_KEY.APP_OPEN);
  logEvent('CALLER_KNOWS_BETTER', { artist: 'pyxane', from: 'shop' });

  const sent = [
    { name: 'NO_ARTIST_YET', properties: {} },
    { name: 'APP_OPEN', properties: { artist: 'vellora' } },
    { name: 'CALLER_KNOWS_BETTER', properties: { artist: 'pyxane', from: 'shop' } },
  ];
  for (const service of ['product-analytics', 'marketing-messaging']) {
    const tracked = (await calls(service, 4)).filter(({ operation }) => operation === 'track');
    expect(tracked.map(({ body }) => body)).toMatchObject(sent);
  }
  await vi.waitFor(() => expect(log.mock.calls.length).toBeGreaterThanOrEqual(6));
  const lines = log.mock.calls
    .map(([line]) => String(line))
    .filter((line) => /APP_OPEN/.test(line));
  expect(lines).toEqual([
    expect.stringMatching(/MIXPANEL logEvent : APP_OPEN \{"artist":"vellora"\}$/),
    expect.stringMatching(/NOTIFLY logEvent : APP_OPEN \{"artist":"vellora"\}$/),
  ]);
  log.mockRestore();
});

test.each([
  ['denied', 'Off', 'fr', 'fr'],
  ['granted', 'On', 'zh_tw', 'zh-tw'],
] as const)('a signed-in user with notifications %s', async (answer, push, requested, language) => {
  simulatedPhone.permission('notification', answer);
  i18next.language = requested;
  await MixpanelManager.getInstance().setMixpanelIdentify(me);
  await NotiflyManager.getInstance().setNotiflyUser({ ...me, marketingConsentDate: new Date() });

  const [identified, ...properties] = await calls('product-analytics', 13);
  expect(identified).toEqual({ operation: 'identify', body: { distinctId: '7' } });
  expect(
    Object.fromEntries(properties.map(({ body }) => [(body as Named).name, (body as Named).value])),
  ).toEqual({
    'User id': 7,
    'Wallet id': '0x7',
    Age: expect.any(Number),
    Nickname: 'moon',
    push_notification: push,
    marketing_consent: 'Off',
    vellora_totalVosselCount: 12,
    pyxane_totalVosselCount: 0,
    following_artists: ['vellora', 'pyxane'],
    signup_date: '2026-01-02T03:04:05.000Z',
    locale: 'en',
    country: 'us',
  });

  const [user, ...records] = await calls('marketing-messaging', 4);
  expect(user).toEqual({ operation: 'set-user-id', body: { id: '7' } });
  expect(records.map(({ body }) => (body as { properties: object }).properties)).toEqual([
    {
      'User id': 7,
      'Wallet id': '0x7',
      Age: expect.any(Number),
      Nickname: 'moon',
      marketing_consent: 'On',
      push_notification: push,
      'ATT allowed': 'false',
      following_artists: ['vellora', 'pyxane'],
      signup_date: '2026-01-02T03:04:05.000Z',
      language,
      platform: 'android',
    },
    { vellora_totalVosselCount: 12 },
    { pyxane_totalVosselCount: 0 },
  ]);
});
interface Named {
  name: string;
  value: unknown;
}

test('later answers of the user change the property in both services', async () => {
  setPushNotificationIdentify('blocked');
  setPushNotificationIdentify('granted');
  setMarketingConsentIdentify(new Date());
  setMarketingConsentIdentify();
  const values = ['Off', 'On', 'On', 'Off'];
  const analytics = (await calls('product-analytics', 4)).map(({ body }) => (body as Named).value);
  expect(analytics).toEqual(values);
  const messaging = await calls('marketing-messaging', 4);
  expect(
    messaging.flatMap(({ body }) => Object.values((body as { properties: object }).properties)),
  ).toEqual(values);
});

test('after a reset, events belong to nobody known', async () => {
  const analytics = MixpanelManager.getInstance();
  await analytics.setMixpanelIdentify(me);
  expect(await analytics.getDistinctId()).toBe('7');
  analytics.reset();
  logEvent('LATER');
  const id = await analytics.getDistinctId();
  expect(id).not.toBe('7');
  await vi.waitFor(async () =>
    expect((await since('product-analytics')).at(-1)?.body).toMatchObject({ distinctId: id }),
  );
});

test('the password of marketing messaging shows nowhere in the sandbox', async () => {
  const { marketingMessaging } = await import('@/platform/marketingMessaging');
  marketingMessaging.init({ projectId: 'p', userName: 'u', password: 'open-sesame' });
  await calls('marketing-messaging', 1);
  const shown = JSON.stringify([await control('GET', 'events'), await control('GET', 'requests')]);
  expect(shown).toContain('marketing-messaging');
  expect(shown).not.toContain('open-sesame');
});

test('attribution sends nothing before it is set up and knows the user', async () => {
  logAppsFlyerEvent('af_app_opened');
  setAppsFlyerUser('device-1');
  initializeAppsFlyer();
  const [init, ...early] = await calls('attribution', 3);
  expect(init).toMatchObject({
    operation: 'init',
    body: { appId: BuildConfig.APPSFLYER_APP_ID, isDebug: true, manualStart: true },
  });
  expect(early).toMatchObject([
    { operation: 'start', body: { customerUserId: 'device-1' } },
    { operation: 'log-event', body: { name: 'af_app_opened', values: {} } },
  ]);
  setAppsFlyerUser('7');
  logAppsFlyerEvent('af_purchase', { quantity: 2 });
  expect((await calls('attribution', 5)).slice(3)).toMatchObject([
    { operation: 'start', body: { customerUserId: '7' } },
    { operation: 'log-event', body: { name: 'af_purchase', values: { quantity: 2 } } },
  ]);
});

test('the links of campaigns arrive, those that were not found do not', async () => {
  const handler = vi.fn();
  const stop = onAppsFlyerDeepLink(handler);
  const tell = (link: object) => control('POST', 'campaign-link', link);
  await vi.waitFor(async () => {
    await tell({ status: 'ERROR' });
    expect(handler).toHaveBeenCalledWith(undefined);
  });
  handler.mockClear();
  await tell({ status: 'NOT_FOUND', data: { deep_link_value: 'tavio://lost' } });
  await tell({ status: 'FOUND', data: { deep_link_value: 'tavio://shop' } });
  await vi.waitFor(() => expect(handler).toHaveBeenCalledWith('tavio://shop'));
  expect(handler).not.toHaveBeenCalledWith('tavio://lost');
  stop();
});

test('the support conversation is the user’s, and never that of who was here before', async () => {
  const messenger = ChannelManager.getInstance();
  const opened = async () => {
    messenger.openMessenger();
    return (await fetch(simulatedPhone.opened.at(-1)!)).text();
  };
  vi.spyOn(window, 'open').mockReturnValue(null);
  i18next.language = 'ko';
  await messenger.setUserInfo(me);
  expect((await calls('support-messenger', 2))[0]?.body).toMatchObject({
    memberId: '7',
    profile: { name: 'moon', email: '' },
    appearance: 'dark',
  });
  expect(await opened()).toContain('안녕하세요 moon');

  await fault({ path: '/services/support-messenger/boot', status: 503 });
  await expect(messenger.setUserInfo({ ...me, id: 8, nickname: 'sun' })).rejects.toThrow();
  expect(await opened()).not.toContain('moon');
});
