/*
 * Runs the purchase desk against the sandbox's server and store, and disturbs purchases while they
 * are paid, verified, refunded or finished. A case's play function causes the trouble and returns
 * what the buying page hears; the test around it then checks the store's states and counts the
 * cards. Starting and closing the app means making and closing a desk, while the sign-in and the
 * sandbox's payments live on. Whoever is signed in decides whose cards and payments are seen, so
 * the order of signIn, startApp and the checks matters.
 */
import { control, countRequests, endFaults, fault } from '../harness/sandbox';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getQueryClient } from '@/data';
import { createPurchaseDesk } from '@/data/purchases/purchaseDesk';
import { meQuery } from '@/data/user/useGetMe';
import { getVossel } from '@/domain/cards';
import { subscriptionApi } from '@/domain/memberships';
import { getShop } from '@/domain/shop';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { useToastStore } from '@/stores';
import type { Payment } from '../../sandbox/world/store';
import { signIn, store } from './harness';

// Pauses between tries are a tenth as long.
vi.mock('@/utils/wait', () => ({
  wait: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 10)),
}));

const FAN = 'new@tavio.test';
const OTHER = 'collector@tavio.test';
const PACK = { skuId: '302-4', productId: 'com.welmora.vossel.bundle4.2025' };
/** Ondrel's, at the same price: the store sees no difference. */
const PACK_OF_ONDREL = { ...PACK, skuId: '324-4' };
const PLAN = { skuId: 'vellora-pass-3', productId: 'vellora.monthly.3' };
const VERIFY = '/bff/v3/purchase/vossel';
const REFUSAL = { status: 400, code: 'INVALID_PURCHASE' };

let desk: ReturnType<typeof createPurchaseDesk>;

/** The app starts, with whoever is signed in. */
function startApp() {
  desk = createPurchaseDesk();
  desk.open();
}
const closeApp = () => desk.close();

const payments = () => control<Payment[]>('GET', 'billing');
/**
 * The billing lists the payments of all buyers; those of whoever is signed in now are kept. After
 * a sign-in as somebody else it no longer tells of the fan's, so tests sign the fan in again
 * before they check.
 */
const states = async () =>
  (await payments()).filter(({ buyerId }) => buyerId === me()).map(({ state }) => state);
const me = () => getQueryClient().getQueryData(meQuery.queryKey)?.data.profile.guid;

async function countCards() {
  const { data } = await getVossel().vosselControllerGetMyVossels({ start_after: '' });
  return data.vossels.length;
}

const reserve = async ({ skuId: productSkuId }: typeof PACK) =>
  (await getShop().shopControllerPrePurchase({ productSkuId })).data.id;

/** Ends with the cards' artists, or with what went wrong. */
async function buy(pack: typeof PACK): Promise<string[] | string> {
  const purchaseId = await reserve(pack);
  const { skuId: optionId, productId } = pack;
  // The second argument of then turns a failed purchase into its code. A failed reservation, being
  // awaited before, still throws and fails the test.
  return desk.buyPack({ productId, purchaseId, optionId }).then(
    (cards) => cards.flatMap(({ artists }) => artists),
    ({ code }: { code: string }) => code,
  );
}

/** Ends with the number of cards, or with what went wrong. */
async function buyPack(): Promise<number | string> {
  const bought = await buy(PACK);
  return typeof bought === 'string' ? bought : bought.length;
}

async function buyPlan(): Promise<string> {
  const purchaseId = await reserve(PLAN);
  const offerToken = `${PLAN.productId}/monthly`;
  return desk.buyMembership({ productId: PLAN.productId, offerToken, purchaseId }).then(
    () => 'member',
    ({ code }: { code: string }) => code,
  );
}

/** The payment sheet is up, and nobody has paid yet. */
async function beginToPay(buy: () => Promise<unknown>) {
  await store({ hold: true });
  // Not awaited, because with the payment held back the purchase would not end; the wait below
  // tells when the store has the payment.
  void buy();
  await vi.waitFor(async () => expect(await states()).toContain('waiting'));
}

const eventually = (check: () => Promise<void>) =>
  vi.waitFor(check, { timeout: 15_000, interval: 100 });

beforeEach(async () => {
  await control('POST', 'reset');
  await signIn(FAN);
  startApp();
});
afterEach(async () => {
  closeApp();
  await endFaults();
});

/**
 * A case without hears is one whose play returns nothing: the test then compares with undefined
 * and doesn't skip the comparison.
 */
interface Case {
  name: string;
  play: () => Promise<unknown>;
  /** What the page that bought hears. */
  hears?: unknown;
  ends: 'cards' | 'money' | 'nothing paid';
}

const cases: Case[] = [
  { name: 'all goes well', play: buyPack, hears: 4, ends: 'cards' },
  {
    name: 'the app closes while the fan pays',
    play: async () => {
      await beginToPay(buyPack);
      closeApp();
      await store({ pay: true });
      startApp();
    },
    ends: 'cards',
  },
  {
    name: 'the payment is approved later, the app still being open',
    play: async () => {
      // Once deferred, the purchase fails for the page although it may still be paid; the open
      // desk has to take up the later payment without that page.
      await store({ defer: true });
      const heard = await buyPack();
      await store({ pay: true });
      return heard;
    },
    hears: 'E_DEFERRED_PAYMENT',
    ends: 'cards',
  },
  {
    name: 'the payment is approved a day later, while the app is closed',
    play: async () => {
      await store({ defer: true });
      const heard = await buyPack();
      closeApp();
      await control('POST', 'clock', { advanceMs: 24 * 60 * 60 * 1000 });
      await store({ pay: true });
      await signIn(FAN);
      startApp();
      return heard;
    },
    hears: 'E_DEFERRED_PAYMENT',
    ends: 'cards',
  },
  {
    name: 'the answer gets lost after the server has given out the cards',
    play: async () => {
      // The first answer is lost although the cards have been given out, so the second
      // verification must yield the same four and not four more.
      await fault({ path: VERIFY, lose: true, times: 1 });
      return buyPack();
    },
    hears: 4,
    ends: 'cards',
  },
  {
    name: 'the server is down, and comes back',
    play: async () => {
      await fault({ path: VERIFY, status: 503 });
      const heard = await buyPack();
      await endFaults();
      // There is no restart here: the app's return to the foreground is the occasion for the desk
      // to try the open payment again.
      simulatedPhone.appState('background');
      simulatedPhone.appState('active');
      return heard;
    },
    hears: 'E_NETWORK_ERROR',
    ends: 'cards',
  },
  {
    name: 'the server is down, and refuses once it is back',
    play: async () => {
      await fault({ path: '/bff/v3/purchase', status: 503 });
      // An id that was never reserved makes the server refuse by itself once it answers, so the
      // restart needs no fault to be turned down.
      const unknown = { purchaseId: 'never reserved', optionId: PACK.skuId };
      void desk.buyPack({ productId: PACK.productId, ...unknown }).catch(() => 0);
      await eventually(async () => expect(await states()).toEqual(['paid']));
      closeApp();
      await endFaults();
      startApp();
    },
    ends: 'money',
  },
  {
    name: 'the server refuses',
    play: async () => {
      await fault({ path: VERIFY, ...REFUSAL });
      return buyPack();
    },
    hears: 'E_REFUNDED',
    ends: 'money',
  },
  {
    name: 'the server refuses, and can’t pay back',
    play: async () => {
      await fault({ path: VERIFY, ...REFUSAL });
      // With the refund failing too, the payment stays open and the page hears E_NOT_ENDED; the
      // money comes back only when the store's days have run out.
      await fault({ path: '/bff/v3/purchase/refund', status: 500 });
      return buyPack();
    },
    hears: 'E_NOT_ENDED',
    ends: 'money',
  },
  {
    name: 'the answer gets lost, and the server doesn’t answer the same twice',
    play: async () => {
      // Two faults on one path are used up in turn: the first try gets no answer, the second a
      // refusal. After a lost answer the cards may exist already, so the refusal must not lead to
      // a refund; the next start verifies again, and the purchase ends with the cards.
      await fault({ path: VERIFY, lose: true, times: 1 });
      await fault({ path: VERIFY, ...REFUSAL, times: 1 });
      const heard = await buyPack();
      closeApp();
      startApp();
      return heard;
    },
    hears: 'E_RECEIPT_FAILED',
    ends: 'cards',
  },
  {
    name: 'the store doesn’t hear that the cards are there',
    play: async () => {
      // The cards are delivered and only the word to the store is lost. It has to be repeated, or
      // the store would pay the money back after some days.
      await fault({ path: '/services/billing/finish-transaction', drop: true, times: 1 });
      return buyPack();
    },
    hears: 4,
    ends: 'cards',
  },
  {
    name: 'somebody else signs in before the payment is done',
    play: async () => {
      await beginToPay(buyPack);
      closeApp();
      await store({ pay: true });
      // The payment belongs to the fan. A desk that starts for somebody else must leave it alone,
      // which the unchanged number of that person's cards shows.
      await signIn(OTHER);
      const before = await countCards();
      startApp();
      // The same pack, which the store has sold to this phone already.
      expect(await buyPack()).toBe('E_ALREADY_OWNED');
      expect(await countCards()).toBe(before);
      // Lets the fan's payment be delivered, and makes the checks that follow count the fan's
      // cards and not the other person's.
      await signIn(FAN);
    },
    ends: 'cards',
  },
  {
    name: 'a second purchase begins meanwhile',
    play: async () => {
      await beginToPay(buyPack);
      const second = await buyPlan();
      await store({ pay: true });
      return second;
    },
    hears: 'E_PURCHASE_RUNNING',
    ends: 'cards',
  },
  {
    name: 'the fan cancels',
    play: async () => {
      await store({ refuse: 'E_USER_CANCELLED' });
      return buyPack();
    },
    hears: 'E_USER_CANCELLED',
    ends: 'nothing paid',
  },
];

test.each(cases)('a pack: $name, ends with $ends', async ({ play, hears, ends }) => {
  const before = await countCards();
  expect(await play()).toEqual(hears);
  // The cards must be there before the clock moves on by four days, since a payment still open by
  // then is paid back.
  if (ends === 'cards') await eventually(async () => expect(await states()).toEqual(['used up']));

  // Whatever nobody has finished by now is paid back.
  await control('POST', 'clock', { advanceMs: 4 * 24 * 60 * 60 * 1000 });
  await signIn(FAN);
  const end = { cards: ['used up'], money: ['paid back'], 'nothing paid': [] }[ends];
  expect(await states()).toEqual(end);
  expect((await countCards()) - before).toBe(ends === 'cards' ? 4 : 0);
});

test('cards that came while the app was closed are news at one start, not until the store hears of them', async () => {
  const tell = vi.spyOn(useToastStore.getState(), 'showToast');
  await fault({ path: '/services/billing/finish-transaction', status: 503 });
  await beginToPay(buyPack);
  closeApp();
  await store({ pay: true });
  startApp();
  await eventually(async () => expect(tell).toHaveBeenCalledOnce());
  closeApp();
  startApp();
  // A second verification shows that the new start has dealt with the payment again, so the toast
  // had its chance to come twice.
  await eventually(async () => expect(await countRequests(VERIFY)).toBe(2));
  await endFaults();
  await eventually(async () => expect(await states()).toEqual(['used up']));
  expect(tell).toHaveBeenCalledOnce();
});

const four = (artist: string) => Array<string>(4).fill(artist);

test.each([
  {
    name: 'another pack of the same price: the fan gets both, each as what it is',
    next: PACK_OF_ONDREL,
    gets: four('ondrel'),
    payments: ['used up', 'used up'],
  },
  {
    name: 'the same pack again: the fan gets what they have paid for, and pays once',
    next: PACK,
    gets: four('vellora'),
    payments: ['used up'],
  },
])('a pack can’t be delivered, and then comes $name', async ({ next, gets, payments }) => {
  const before = await countCards();
  await fault({ path: VERIFY, status: 503 });
  expect(await buy(PACK)).toBe('E_NETWORK_ERROR');
  await endFaults();
  expect(await buy(next)).toEqual(gets);
  await eventually(async () => expect(await states()).toEqual(payments));
  // Another pack makes two payments and 4 × 2 = 8 cards; the same pack again makes one payment and
  // 4 × 1 = 4 cards.
  expect((await countCards()) - before).toBe(4 * payments.length);
});

test('a refused pack that could not be paid back is paid back before the next one is sold', async () => {
  await fault({ path: VERIFY, ...REFUSAL, times: 1 });
  // The first refund fails and leaves the pack paid. Buying the next one has to settle it first,
  // which gives 'paid back' ahead of 'used up'.
  await fault({ path: '/bff/v3/purchase/refund', status: 500 });
  expect(await buy(PACK)).toBe('E_NOT_ENDED');
  await endFaults();
  expect(await buy(PACK_OF_ONDREL)).toEqual(four('ondrel'));
  await eventually(async () => expect(await states()).toEqual(['paid back', 'used up']));
});

test('while only the store can pay back a pack, the next one is not sold, and the fan hears why', async () => {
  // The lost answer leaves it open whether cards were given out, so the later refusals can't be
  // followed by a refund from the app.
  await fault({ path: VERIFY, lose: true, times: 1 });
  await fault({ path: VERIFY, ...REFUSAL });
  expect(await buy(PACK)).toBe('E_RECEIPT_FAILED');
  expect(await buy(PACK_OF_ONDREL)).toBe('E_EARLIER_REFUSED');
  expect(await states()).toEqual(['paid']);

  await endFaults();
  // After three days the store has paid the pack back by itself, and the next one can be sold.
  await control('POST', 'clock', { advanceMs: 3 * 24 * 60 * 60 * 1000 });
  await signIn(FAN);
  expect(await buy(PACK_OF_ONDREL)).toEqual(four('ondrel'));
});

const membership = async () => (await subscriptionApi.getSubscription('vellora')).data;

test.each<Omit<Case, 'ends'>>([
  { name: 'all goes well', play: buyPlan, hears: 'member' },
  {
    name: 'the app closes while the fan pays',
    play: async () => {
      await beginToPay(buyPlan);
      closeApp();
      await store({ pay: true });
      startApp();
    },
  },
  {
    name: 'the server is down, and comes back',
    play: async () => {
      // The method and exact narrow the fault to the POST on this very path, so that other
      // requests, such as the reservation, still get through.
      await fault({ path: '/bff/v3/subscription', method: 'POST', exact: true, status: 503 });
      const heard = await buyPlan();
      await endFaults();
      // The store tells of the old purchase in place of selling a second one.
      return [heard, await buyPlan()];
    },
    hears: ['E_NETWORK_ERROR', 'member'],
  },
])('a membership: $name, ends with the membership', async ({ play, hears }) => {
  expect(await play()).toEqual(hears);
  // A pack ends as used up and can be bought again; a membership ends as acknowledged and stays in
  // force.
  await eventually(async () => expect(await states()).toEqual(['acknowledged']));
  expect(await membership()).toMatchObject({ status: 'ACTIVE', quantity: 3 });
});

test('a larger plan that is approved later, while the app is closed, takes the old one’s place', async () => {
  await buyPlan();
  const [former] = (await payments()).filter(({ buyerId }) => buyerId === me());
  const productId = 'vellora.monthly.5';
  const purchaseId = await reserve({ skuId: 'vellora-pass-5', productId });
  await store({ defer: true });
  const replaces = { ...former!, isFinished: true };
  const request = { productId, purchaseId, offerToken: `${productId}/monthly`, replaces };
  await expect(desk.buyMembership(request)).rejects.toMatchObject({ code: 'E_DEFERRED_PAYMENT' });
  closeApp();
  await store({ pay: true });
  startApp();
  // The old payment keeps its place in the list and turns to replaced, so the quantity goes from 3
  // to 5 and not to 8.
  await eventually(async () => expect(await states()).toEqual(['replaced', 'acknowledged']));
  expect(await membership()).toMatchObject({ status: 'ACTIVE', quantity: 5 });
});

test('a membership that the phone pays for somebody else is not taken over', async () => {
  await buyPlan();
  await signIn(OTHER);
  // The store says that this phone owns the plan already, but the membership itself must stay with
  // the fan who bought it.
  expect(await buyPlan()).toBe('E_ALREADY_OWNED');
  expect(await membership()).toEqual({});
});
