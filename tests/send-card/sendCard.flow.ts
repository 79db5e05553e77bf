import type { Page } from 'playwright-core';
import { createPublicClient, http } from 'viem';
import { VosselV1__factory } from '@/wallet/contracts';
import { walletOf } from '../../sandbox/chain/accounts';
import { contracts } from '../../sandbox/chain/contracts/addresses';
import { expect, test, type TestSandbox } from '../harness';

const FAN = 'fan@tavio.test';
const RELAY = '**/bff/v3/json-rpc/abstract';
const SENDS = '"eth_sendRawTransaction"';

/** A new card of the fan, as the page that sends it gets it. */
async function newCard({ control, url }: TestSandbox) {
  const { tokenIds } = await control<{ tokenIds: number[] }>('POST', 'cards', { to: FAN });
  return {
    tokenId: tokenIds[0]!,
    member: 'Ilvane',
    collectionNo: '101D',
    class: 'First',
    season: 'Mirage01',
    thumbnailImage: `${url}/assets/cards/vellora-mirage01-ilvane-101d-small.webp`,
  };
}
type Card = Awaited<ReturnType<typeof newCard>>;

/** Who owns the card, by the contract's own word. */
async function ownerOf({ url }: TestSandbox, { tokenId }: Card) {
  const client = createPublicClient({ transport: http(`${url}/chain/rpc`) });
  const contract = VosselV1__factory.connect(contracts.VosselV1, client);
  return (await contract.read.ownerOf([BigInt(tokenId)])).toLowerCase();
}
const isOf = (name: string) => walletOf(`${name}@tavio.test`).address.toLowerCase();

const openPage = (page: Page, route: string, params: object) =>
  page.evaluate(([name, given]) => window.phone.open(name, given), [route, params] as const);
const back = (page: Page) => page.evaluate(() => window.phone.back());
const field = (page: Page) => page.getByRole('textbox');
const person = (page: Page, name: string) => page.getByRole('checkbox', { name });
const checked = (page: Page) => page.getByRole('button', { name: 'I checked the recipient!' });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
const shows = (page: Page, text: string) => page.getByText(text).waitFor();

async function choose(page: Page, vossel: Card, name: string) {
  await openPage(page, 'SendVossel', { vossel });
  await field(page).fill(name);
  await person(page, name).tap();
}

test('a card goes to the fan who was chosen', async ({ page, open, sandbox }) => {
  const vossel = await newCard(sandbox);
  await open({ as: FAN });
  await openPage(page, 'SendVossel', { vossel });
  await expect.poll(() => field(page).evaluate((one) => one === document.activeElement)).toBe(true);

  await field(page).pressSequentially('ti d!');
  await page.waitForTimeout(700);
  await field(page).pressSequentially('e');
  await person(page, 'tidepool77').tap();
  expect(await field(page).inputValue()).toBe('tide');
  const searches = await sandbox.requests('/bff/v3/users/search');
  expect(searches.map(({ query }) => query.nickname)).toEqual(['tide']);

  // Whoever types on has nobody chosen, and what the next search finds is chosen anew.
  await field(page).fill('tidek');
  expect(await checked(page).isEnabled()).toBe(false);
  await person(page, 'tidepool77').tap();
  await person(page, 'tidepool77').waitFor({ state: 'hidden' });
  expect(await checked(page).isEnabled()).toBe(false);

  await person(page, 'tidekeeper').tap();
  await checked(page).tap();
  await shows(page, 'Once sent, it cannot be canceled');
  await back(page);
  await press(page, 'Cancel');
  await checked(page).tap();
  await page.getByRole('checkbox', { name: 'Do not show again' }).tap();
  await press(page, 'Confirm');
  await shows(page, 'Vossel has been sent\nto tidekeeper');
  await shows(page, 'Ilvane 101D has been sent');
  expect(await ownerOf(sandbox, vossel)).toBe(isOf('tidekeeper'));

  await back(page);
  await press(page, 'Confirm');
  await page.getByRole('tab', { name: 'Collect' }).waitFor();

  // The fan isn't asked again, and a burst of presses sends once.
  const next = await newCard(sandbox);
  await choose(page, next, 'mosslamp');
  await checked(page).dblclick();
  await shows(page, 'Vossel has been sent\nto mosslamp');
  expect(await ownerOf(sandbox, next)).toBe(isOf('mosslamp'));
  const card = {
    vossel_member: 'Ilvane',
    vossel_collectionNo: '101D',
    vossel_class: 'First',
    vossel_season: 'Mirage01',
  };
  await expect
    .poll(() => sandbox.logged(/RECIPIENT|SEND_COMPLETE/))
    .toMatchObject(
      [
        'VIEW_RECIPIENT',
        'CLICK_RECIPIENT_CTA',
        'CLICK_RECIPIENT_CTA',
        'VIEW_SEND_COMPLETE',
        'VIEW_RECIPIENT',
        'CLICK_RECIPIENT_CTA',
        'VIEW_SEND_COMPLETE',
      ].map((event) => ({ event, ...card })),
    );
});

test('a card whose way can’t be seen is neither left alone nor reported over another page', async ({
  page,
  open,
  sandbox,
}) => {
  const vossel = await newCard(sandbox);
  await open({ as: FAN });
  await choose(page, vossel, 'mosslamp');

  let deliver = () => {};
  const delivered = new Promise<void>((resolve) => (deliver = resolve));
  await page.route(RELAY, async (route) => {
    if (!route.request().postData()?.includes(SENDS)) return route.continue();
    await delivered;
    // The relay sends the card on, and its answer gets lost.
    await route.fetch();
    return route.abort();
  });
  await checked(page).tap();
  await press(page, 'Confirm');
  await page.getByRole('progressbar').getByText('mosslamp').waitFor();
  await back(page);

  // A pressed notification leads elsewhere meanwhile.
  await openPage(page, 'NewsFeedListScreen', {});
  await shows(page, 'Soundcheck is done');
  expect(await page.getByRole('progressbar').isVisible()).toBe(false);
  deliver();
  await expect.poll(() => ownerOf(sandbox, vossel)).toBe(isOf('mosslamp'));
  await page.waitForTimeout(3000);
  expect(await page.getByText('Vossel has been sent').count()).toBe(0);
  await back(page);
  await shows(page, 'Vossel has been sent\nto mosslamp');
});

test('a failed search leaves the typed name, and the next key searches again', async ({
  page,
  open,
  sandbox,
}) => {
  const vossel = await newCard(sandbox);
  await open({ as: FAN });
  await openPage(page, 'SendVossel', { vossel });
  await sandbox.fault({ path: '/bff/v3/users/search', status: 400, times: 1 });
  await field(page).pressSequentially('moss');
  await expect.poll(async () => (await sandbox.requests('/bff/v3/users/search')).length).toBe(1);
  await page.waitForTimeout(300);
  await page.keyboard.press('Backspace');
  await page.keyboard.press('s');
  await person(page, 'mosslamp').waitFor();

  await field(page).fill('nobodyatall');
  await shows(page, 'No results found');
});
