import type { Page } from 'playwright-core';
import type { AvailableAttendancesRes } from '@/domain/attendance';
import type { Payment } from '../../sandbox/world/store';
import { expect, test, type TestSandbox } from '../harness';
import { beginMissions, openMission } from '../harness/missions';

const FAN = 'missions@tavio.test';
const onShop = { as: FAN, link: 'tavio://vellora/shop' };
const PACK = 'Mirage01 First';
const PRE = '/bff/v3/purchase/pre';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const purchase = (page: Page) => button(page, /^Purchase/);
const cards = (page: Page) => page.getByRole('dialog', { name: 'Loaded into Tavio!' });

async function openPack(page: Page, name = PACK) {
  await button(page, new RegExp(`^${name}`)).dblclick();
  await purchase(page).waitFor();
}

const paidPacks = async ({ control }: TestSandbox) =>
  (await control<Payment[]>('GET', 'billing'))
    .filter(({ productId }) => productId.includes('vossel'))
    .map(({ productId, state }) => [productId, state]);

test('a fan chooses among the packs, buys one, and follows its cards into the grid', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  await page.getByText('23개').waitFor();
  await button(page, 'Member packs').click();
  await page.getByText('10개').waitFor();
  await button(page, 'All').click();
  await page.getByText('23개').waitFor();

  await openPack(page);
  await page.getByRole('radio', { name: '4ea 3% OFF ₩17,000 ₩17,600' }).click();
  await button(page, 'Purchase 4 items').click();
  await cards(page).getByText('4 Vossel and 4 VUNO are here!').waitFor();
  expect(await paidPacks(sandbox)).toEqual([['com.welmora.vossel.bundle4.2025', 'used up']]);
  await button(page, 'Check My Grid Progress').click();
  await page.getByText('Collect Vossels and earn a special reward').waitFor();
  await page.keyboard.press('Escape');
  // The offer for a first purchase is still theirs.
  await page.getByText('23개').waitFor();
  await page.getByText('50% Off Membership').waitFor();

  const about = { artist: 'vellora', season: 'Mirage01', class: 'First', productId: '302' };
  const option = { option: 1, quantity: 4, isfirstpurchase: false };
  await expect
    .poll(() => sandbox.logged(/SHOP|PURCHASE/))
    .toEqual([
      { event: 'VIEW_SHOP', artist: 'vellora' },
      { event: 'CLICK_SHOP_CATEGORY_FILTER', artist: 'vellora', type: 'Member packs' },
      { event: 'CLICK_SHOP_CATEGORY_FILTER', artist: 'vellora', type: 'All' },
      { event: 'CLICK_SHOP_DETAIL', ...about, isfirstpurchase: false },
      { event: 'VIEW_SHOP_DETAIL', ...about, isfirstpurchase: false },
      { event: 'CLICK_SHOP_PURCHASE', ...about, ...option },
      { event: 'COMPLETE_PURCHASE', ...about, ...option, price: 17_000 },
      { event: 'VIEW_SHOP_RECEIVE', ...about, ...option },
      { event: 'CLICK_SHOP_RECEIVE_CTA', ...about, ...option },
    ]);
});

const refusal = { status: 400, code: 'REFUSED' };
const NO_NETWORK = 'Please check your network connection.';

test.for<[string, (sandbox: TestSandbox) => Promise<unknown>, string | undefined]>([
  [
    'the server can’t be reached',
    ({ fault }) => fault({ path: '/bff/v3/server-time', drop: true }),
    NO_NETWORK,
  ],
  ['the server is down', ({ fault }) => fault({ path: PRE, status: 503 }), NO_NETWORK],
  [
    'the cards can’t be given out',
    ({ fault }) => fault({ path: '/bff/v3/purchase/vossel', ...refusal }),
    'The order is automatically refunded',
  ],
  [
    'the fan cancels',
    ({ control }) => control('POST', 'billing', { refuse: 'E_USER_CANCELLED' }),
    undefined,
  ],
])('when %s, the fan can try again', async ([, disturb, message], { page, open, sandbox }) => {
  await open(onShop);
  await openPack(page);
  await disturb(sandbox);
  await purchase(page).click();
  if (message) await page.getByText(message).waitFor();
  else await expect.poll(() => sandbox.requests(PRE)).toHaveLength(1);
  await sandbox.endFaults();
  await purchase(page).click();
  await cards(page).waitFor();
});

test('who buys another pack of the same price after a failure gets both, each under its own name', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  await openPack(page);
  await sandbox.fault({ path: '/bff/v3/purchase/vossel', status: 503 });
  await purchase(page).click();
  await page.getByText(NO_NETWORK).waitFor();
  await sandbox.endFaults();
  await page.keyboard.press('Escape');

  await openPack(page, 'My first pack');
  await purchase(page).click();
  await cards(page).waitFor();
  const pack = ['com.welmora.vossel.bundle1.2025', 'used up'];
  await expect.poll(() => paidPacks(sandbox)).toEqual([pack, pack]);
  await expect
    .poll(() => sandbox.logged('COMPLETE_PURCHASE'))
    .toMatchObject([{ productId: '301', isfirstpurchase: true }]);
});

test('what is not on sale can’t be bought, also when the sale ends in front of the fan', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  const ended = page.getByRole('dialog').filter({ hasText: 'Sales ended' });
  const confirm = ended.getByRole('button', { name: 'Confirm' });
  await button(page, /^Mirage01 Premier/).click();
  await ended.waitFor();
  await page.keyboard.press('Escape');
  await confirm.click();
  await ended.waitFor({ state: 'detached' });

  await openPack(page);
  await sandbox.fault({ path: PRE, ...refusal });
  await purchase(page).click();
  await confirm.click();
  await page.getByText('23개').waitFor();
  expect(await paidPacks(sandbox)).toEqual([]);
  await expect
    .poll(() => sandbox.logged('VIEW_SHOP_SALES_END'))
    .toMatchObject([
      { productId: '303', from: 'main' },
      { productId: '302', from: 'detail' },
    ]);
});

test('while the fan pays, neither presses nor the back key disturb it; the cards wait for them', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  await openPack(page);
  await sandbox.control('POST', 'billing', { hold: true });
  await purchase(page).dblclick();
  await expect.poll(() => paidPacks(sandbox)).toHaveLength(1);
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
  await purchase(page).click({ force: true });
  await page.keyboard.press('Escape');
  expect(await sandbox.requests(PRE)).toHaveLength(1);

  // A notification leads them away, and nothing of the shop may cover that page.
  await page.evaluate(() => window.phone.open('ChallengeDetail', {}));
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor({ state: 'detached' });
  await sandbox.control('POST', 'billing', { pay: true });
  await expect
    .poll(() => paidPacks(sandbox))
    .toEqual([['com.welmora.vossel.bundle1.2025', 'used up']]);
  expect(await cards(page).count()).toBe(0);
  await page.keyboard.press('Escape');
  await cards(page).getByRole('button', { name: 'Close' }).click();
  await page.getByText('23개').waitFor();
});

test('who follows a link away from a purchase hears of their cards all the same', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  await openPack(page);
  await sandbox.control('POST', 'billing', { hold: true });
  await purchase(page).click();
  await expect.poll(() => paidPacks(sandbox)).toHaveLength(1);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await page.getByText('7개').waitFor();
  await sandbox.control('POST', 'billing', { pay: true });
  await page.getByText('Loaded into Tavio!').waitFor();
  await expect
    .poll(() => sandbox.logged('COMPLETE_PURCHASE'))
    .toMatchObject([{ artist: 'vellora', productId: '302' }]);
});

test('a first purchase is advertised with its offer, and leads on to it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  await page.getByText('50% Off Membership').waitFor();
  await openPack(page, 'My first pack');
  await button(page, 'Upon purchasing this item').click();
  const sheet = page.getByRole('dialog', { name: '1 Member Pass 50% Off' });
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await sheet.waitFor({ state: 'detached' });
  await purchase(page).click();
  await cards(page).getByRole('button', { name: 'Confirm' }).click();
  await purchase(page).waitFor({ state: 'detached' });
  expect(await page.getByText('22개').isVisible()).toBe(false);
  await expect
    .poll(() => sandbox.logged(/FIRST_SUB|RECEIVE_CTA/))
    .toMatchObject([
      { event: 'CLICK_FIRST_SUB_INFO', productId: '301' },
      { event: 'CLICK_SHOP_RECEIVE_CTA', productId: '301', isfirstpurchase: true },
    ]);
});

test('a first purchase leads on to its offer, also when the server is slow to tell of it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onShop);
  await openPack(page, 'My first pack');
  await sandbox.fault({ path: '/bff/v3/subscription/promotion-status', delayMs: 9000 });
  await purchase(page).click();
  await cards(page).getByRole('button', { name: 'Confirm' }).click();
  await button(page, 'Subscribe').waitFor();
});

test('a link opens its product once, and not before the shop is open', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'remote-config', { shop_maintenance_state: true });
  await open({ as: FAN, link: 'tavio://vellora/shop?productId=305' });
  const closed = page.getByText('The system is under maintenance.');
  await closed.waitFor();
  await button(page, 'Try again').click();
  await closed.waitFor();
  expect(await sandbox.requests('/bff/v3/products/')).toEqual([]);
  await sandbox.control('POST', 'remote-config', { shop_maintenance_state: false });
  await page.getByRole('heading', { name: 'Mirage01 Motion' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('23개').waitFor();
  await sandbox.control('POST', 'remote-config', { shop_maintenance_state: true });
  await closed.waitFor();
  expect(await sandbox.requests('/bff/v3/products/')).toHaveLength(1);
});

test('the last mission buys the missing card, which flies into its slot', async ({
  page,
  open,
  sandbox,
}) => {
  await beginMissions(sandbox, { to: FAN, artistId: 'ondrel', done: 7 });
  await open({ as: FAN, link: 'tavio://ondrel/start' });
  await openMission(page, '108 Shop');
  await page.getByRole('tooltip', { name: 'Purchase' }).waitFor();
  await purchase(page).click();
  await button(page, 'Claim reward').waitFor();
  expect(await button(page, '108 Shop Start').count()).toBe(0);
  await expect
    .poll(() => sandbox.logged('COMPLETE_PURCHASE'))
    .toMatchObject([{ artist: 'ondrel', type: 'start' }]);
});

test('until the server has counted a pack, its mission is not offered again', async ({
  page,
  open,
  sandbox,
}) => {
  let isCounted = false;
  let reads = 0;
  await page.route('**/bff/v4/attendances?*', async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as AvailableAttendancesRes;
    const last = answer.challenge?.stages[7];
    if (last && !isCounted) Object.assign(last, { completed: false, claimedVossel: undefined });
    reads += 1;
    await route.fulfill({ response, json: answer });
  });
  await beginMissions(sandbox, { to: FAN, artistId: 'vellora', done: 7 });
  await beginMissions(sandbox, { to: FAN, artistId: 'ondrel', done: 7 });
  await open({ as: FAN, link: 'tavio://ondrel/start' });
  await openMission(page, '108 Shop');
  await purchase(page).click();
  await page.getByText('Time remaining').waitFor();
  const staysClosed = async () => {
    reads = 0;
    await expect.poll(() => reads).toBeGreaterThan(2);
    expect(await button(page, '108 Shop Start').count()).toBe(0);
  };
  await staysClosed();
  // Nor after another pack, which counts for no mission.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await openPack(page, 'Harbor02 Basic');
  await purchase(page).click();
  await cards(page).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/start'));
  await page.getByText('Time remaining').waitFor();
  await staysClosed();
  // Nor after the app has been closed.
  await open({ as: FAN, link: 'tavio://ondrel/start' });
  await page.getByText('Time remaining').waitFor();
  await staysClosed();
  // Another artist's is.
  await page.evaluate(() => window.phone.openLink('tavio://vellora/start'));
  await button(page, '108 Shop Start').waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/start'));
  isCounted = true;
  await button(page, 'Claim reward').waitFor();
});

test('the last mission takes no second payment when the first is approved meanwhile', async ({
  page,
  open,
  sandbox,
}) => {
  await beginMissions(sandbox, { to: FAN, artistId: 'ondrel', done: 7 });
  await open({ as: FAN, link: 'tavio://ondrel/start' });
  await openMission(page, '108 Shop');
  await sandbox.control('POST', 'billing', { defer: true });
  await purchase(page).click();
  await page.getByText('Payment approval is pending').waitFor();
  await sandbox.control('POST', 'billing', { pay: true });
  await expect.poll(() => paidPacks(sandbox)).toMatchObject([[expect.anything(), 'used up']]);
  await purchase(page).click();
  await button(page, 'Claim reward').waitFor();
  expect(await paidPacks(sandbox)).toHaveLength(1);
});
