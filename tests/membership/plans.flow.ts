/*
 * Buys and changes membership plans in the app against a sandbox store, and checks that each fan
 * pays at most once. A test opens the plans of an artist by link, picks a plan, and steers the
 * store through the billing control (hold, defer, pay, refuse) or the server through faults. What
 * the app tells the fan is compared with the store's own list of payments, which paid reads as
 * product and state. That list tells a payment that is waiting, paid, acknowledged or replaced.
 */
import type { Page } from 'playwright-core';
import type { Payment } from '../../sandbox/world/store';
import { expect, test, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';

const FAN = 'fan@tavio.test';
/** The fan is a member of Vellora, with the plan for three, and of nobody else. */
const PLANS = 'tavio://live/membership';
const PLANS_OF_ONDREL = 'tavio://ondrel/live/membership';

const plan = (page: Page, count: number) => page.getByRole('radio', { name: `${count} Member` });
/**
 * The name must match exactly, as Playwright otherwise also takes buttons that merely contain it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** What this fan, or whoever pays for them, has asked the store for, oldest first. */
async function paid({ control }: TestSandbox, account = FAN) {
  // The store lists the payments of every account, so the others are filtered out. For the fan at
  // the start this leaves a single entry, vellora.monthly.3 acknowledged.
  const payments = await control<Payment[]>('GET', 'billing');
  return payments
    .filter((payment) => payment.account === account)
    .map(({ productId, state }) => `${productId} ${state}`);
}
/**
 * The fan's payment from before the test. It leads the expected lists until a larger plan replaces
 * it.
 */
const MEMBER_OF_VELLORA = 'vellora.monthly.3 acknowledged';

test('a fan chooses a plan and becomes a member, once, however often they press', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: PLANS_OF_ONDREL });
  const subscribe = button(page, 'Subscribe');
  await plan(page, 3).tap();
  expect(await subscribe.isEnabled()).toBe(true);
  // A second tap on the chosen plan takes the choice back, which leaves nothing to subscribe to.
  await plan(page, 3).tap();
  expect(await subscribe.isEnabled()).toBe(false);

  await plan(page, 1).tap();
  // The second press falls into the purchase that the first one started. The list below would hold
  // two ondrel entries if it bought again.
  await subscribe.dblclick();
  await page.getByText('Membership subscription complete!').waitFor();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await expect
    .poll(() => paid(sandbox))
    .toEqual([MEMBER_OF_VELLORA, 'ondrel.monthly.1 acknowledged']);
  await expect
    .poll(() => sandbox.logged('COMPLETE_LIVE_MEMBERSHIP_PURCHASE'))
    .toMatchObject([{ from: 'etc', type: 'first', price: 4900, quantity: 1, artist: 'ondrel' }]);

  await page.evaluate(() => window.phone.open('LiveMembershipScreen', {}));
  await page.getByText('Currently Plan').waitFor();
  expect(await page.getByRole('radio').count()).toBe(2);
});

test('a larger plan takes the place of the old one, after a question', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: PLANS });
  await plan(page, 5).tap();
  await button(page, 'Change').tap();
  await page.getByText('3 Member Pass -> 5 Member Pass').waitFor();
  await button(page, 'Cancel').tap();
  // The payments are read only once the question is gone, so that they show what Cancel led to.
  await expect.poll(() => page.getByRole('dialog').count()).toBe(0);
  expect(await paid(sandbox)).toEqual([MEMBER_OF_VELLORA]);

  await button(page, 'Change').tap();
  await button(page, 'Confirm').tap();
  await page.getByText('Membership subscription complete!').waitFor();
  // The old payment stays in the list as replaced, and only the new one is acknowledged.
  await expect
    .poll(() => paid(sandbox))
    .toEqual(['vellora.monthly.3 replaced', 'vellora.monthly.5 acknowledged']);
});

test('while the fan pays, the back key does nothing; another page that opens meanwhile stays', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: PLANS_OF_ONDREL });
  await plan(page, 1).tap();
  // With hold, the payment stays waiting until the pay control below. That gives the test time to
  // press Escape and to open another page in between.
  await sandbox.control('POST', 'billing', { hold: true });
  await button(page, 'Subscribe').tap();
  await page.getByRole('progressbar').waitFor();
  await page.keyboard.press('Escape');
  await expect.poll(() => paid(sandbox)).toContain('ondrel.monthly.1 waiting');
  // The plan is still on screen, so Escape didn't close the page during the payment.
  expect(await plan(page, 1).isVisible()).toBe(true);

  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  const news = page.getByRole('article').getByText('Soundcheck is done');
  await news.waitFor();
  await expect.poll(() => page.getByRole('progressbar').count()).toBe(0);
  await sandbox.control('POST', 'billing', { pay: true });
  await page.getByText('Membership subscription complete!').waitFor();
  await expect.poll(() => paid(sandbox)).toContain('ondrel.monthly.1 acknowledged');
  // The purchase ends while the news is open. Its message shows there, but the fan isn't taken
  // away from what they read.
  expect(await news.isVisible()).toBe(true);
});

test('what was paid for while the server was down is not paid for again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: PLANS_OF_ONDREL });
  await plan(page, 1).tap();
  await sandbox.fault({ path: '/bff/v3/subscription', exact: true, method: 'POST', status: 503 });
  await button(page, 'Subscribe').tap();
  await hear(page, 'Please check your network connection');
  // The store has the money (paid), but the server couldn't record the subscription, so the
  // payment isn't acknowledged.
  expect(await paid(sandbox)).toEqual([MEMBER_OF_VELLORA, 'ondrel.monthly.1 paid']);

  await sandbox.endFaults();
  await button(page, 'Subscribe').tap();
  await page.getByText('Membership subscription complete!').waitFor();
  // The same payment went from paid to acknowledged. A second purchase would have added a third
  // entry.
  await expect
    .poll(() => paid(sandbox))
    .toEqual([MEMBER_OF_VELLORA, 'ondrel.monthly.1 acknowledged']);
});

test('while a plan waits for approval, no second one is sold; the fan sees when it is theirs', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: PLANS_OF_ONDREL });
  await sandbox.control('POST', 'billing', { defer: true });
  const pending = page.getByText('Payment approval is pending');
  // The first round leaves a payment waiting. The second, with another plan, has to meet the same
  // message and add nothing to the store.
  for (const count of [1, 3]) {
    await plan(page, count).tap();
    await button(page, 'Subscribe').tap();
    await pending.waitFor();
    // The message has to be gone before the next round, which would otherwise find the old one and
    // pass without a new one.
    await pending.waitFor({ state: 'detached' });
  }
  expect(await paid(sandbox)).toEqual([MEMBER_OF_VELLORA, 'ondrel.monthly.1 waiting']);

  // Nothing is tapped after this: the open page learns of the approval by itself.
  await sandbox.control('POST', 'billing', { pay: true });
  await page.getByText('Membership subscription complete!').waitFor();
  await page.getByText('Currently Plan').waitFor();
  await expect
    .poll(() => paid(sandbox))
    .toEqual([MEMBER_OF_VELLORA, 'ondrel.monthly.1 acknowledged']);
});

test('plans without a price of the store are not sold until it answers again', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: '/services/billing/fetch-subscriptions', status: 500 });
  await open({ as: FAN, link: PLANS_OF_ONDREL });
  await page.getByText('₩12,900 / month').waitFor();
  await plan(page, 3).tap();
  // The store answers again from here on, but the page still holds plans without its prices. The
  // first Subscribe therefore ends in an error and no payment, and only the second one buys.
  await sandbox.endFaults();
  await button(page, 'Subscribe').tap();
  await hear(page, 'A temporary error occurred');
  await page.getByText('12%').waitFor();
  expect(await paid(sandbox)).toEqual([MEMBER_OF_VELLORA]);
  await button(page, 'Subscribe').tap();
  await page.getByText('Membership subscription complete!').waitFor();
});

test('a plan that the server won’t reserve is not paid for, and the page can be read anew', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: PLANS_OF_ONDREL });
  await plan(page, 1).tap();
  await sandbox.fault({ path: '/bff/v3/purchase/pre', status: 404 });
  await button(page, 'Subscribe').tap();
  await button(page, 'Refresh').tap();
  await plan(page, 1).waitFor();
  // The reservation comes before the payment, so a refusal there leaves the store untouched.
  expect(await paid(sandbox)).toEqual([MEMBER_OF_VELLORA]);
});

/**
 * Each row names the reason for the title, the fan, the page they open, what is posted to the
 * store's billing control, and a part of the message that they should see.
 */
const refusals: [why: string, as: string, link: string, store: object, told: string][] = [
  ['cancels', FAN, PLANS_OF_ONDREL, { refuse: 'E_USER_CANCELLED' }, 'Subscription cancelled.'],
  ['waits for approval', FAN, PLANS_OF_ONDREL, { defer: true }, 'Payment approval is pending'],
  ['meets an unknown failure', FAN, PLANS_OF_ONDREL, { refuse: 'E_NEW' }, 'A temporary error'],
  [
    'pays for the old plan with another account',
    FAN,
    PLANS,
    { account: 'somebody' },
    'different market or account',
  ],
  [
    'shares the account with another member',
    FAN,
    PLANS_OF_ONDREL,
    { account: 'top@tavio.test' },
    'another Tavio account',
  ],
  ['is a member elsewhere', 'elsewhere@tavio.test', PLANS, {}, 'different market or account'],
];
test.for(refusals)(
  'who %s is told so and pays nothing',
  async ([, as, link, store, told], { page, open, sandbox }) => {
    // A payment that waits for approval has cost nothing yet, so it is left out. Otherwise the row
    // with defer would seem to have paid.
    const settled = async () =>
      (await sandbox.control<Payment[]>('GET', 'billing')).filter(
        ({ state }) => state !== 'waiting',
      );
    await open({ as, link });
    await plan(page, 5).tap();
    // Compared with a snapshot, as the fans of the table start out with different payments.
    const before = await settled();
    await sandbox.control('POST', 'billing', store);
    await button(page, link === PLANS ? 'Change' : 'Subscribe').tap();
    // Only a change by the usual fan gets as far as the question. The member from elsewhere
    // presses Change too, but is told right away.
    if (as === FAN && link === PLANS) await button(page, 'Confirm').tap();
    await page.getByText(told).waitFor();
    expect(await settled()).toEqual(before);
    // They can try again with what they chose.
    expect(await plan(page, 5).getAttribute('aria-checked')).toBe('true');
  },
);
