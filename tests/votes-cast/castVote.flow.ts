/*
 * Casts votes with tokens in a poll and checks the outcome in three places: on the screen, in the
 * server's record of votes and in the token balance on the sandbox's chain. start brings the app
 * to the poll and returns a reader for the record, and tokensLeft asks the contract directly. The
 * fan begins with 1200 tokens, and the expected balances follow from that. The tests cover a
 * normal vote, an answer lost on its way, refused votes and a poll that closes midway. openPoll
 * and chooseAmount repeat the steps up to the amount.
 */
import type { Page } from 'playwright-core';
import { createPublicClient, http } from 'viem';
import type { SolvaneStatus } from '@/domain/votes';
import { IVuno__factory } from '@/wallet/contracts';
import { walletOf } from '../../sandbox/chain/accounts';
import { contracts } from '../../sandbox/chain/contracts/addresses';
import { expect, test, type OpenOptions, type TestSandbox } from '../harness';

const FAN = 'fan@tavio.test';
const DAY = 24 * 60 * 60 * 1000;
const POLL = { solvaneId: 501, pollId: 7001 };
const RELAY = '**/bff/v3/json-rpc/abstract';
const VOTE_DATA = '/bff/v3/solvane-poll';
const THANKS = 'Thanks for joining\nThe first voice of the night!';

const amount = (page: Page) => page.getByRole('textbox');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const choice = (page: Page, name: string) => page.getByRole('button', { name });
const shows = (page: Page, text: string) => page.getByText(text).waitFor();
const back = (page: Page) => page.evaluate(() => window.phone.back());

/** What the token contract says that the fan owns. */
async function tokensLeft({ url }: TestSandbox) {
  const client = createPublicClient({ transport: http(`${url}/chain/rpc`) });
  // Reads the chain without going through the app, so a balance that is only shown wrongly can't
  // hide a wrong payment. The contract answers with a bigint, which Number makes comparable to
  // plain numbers.
  const vuno = IVuno__factory.connect(contracts.VunoV1, client);
  return Number(await vuno.read.balanceOf([walletOf(FAN).address, 1n]));
}

async function openPoll(page: Page) {
  await page.evaluate((poll) => window.phone.open('SolvanePollChooseOptionSingle', poll), POLL);
  await choice(page, 'Mireth').waitFor();
}

/** Starts the app at a poll, and gives a way to read the server's record of the fan's votes in it. */
async function start(page: Page, open: (options: OpenOptions) => Promise<void>, url: string) {
  await open({ as: FAN, link: 'tavio://vellora/collect' });
  await shows(page, '43 types');
  // The wait begins before the poll is opened so that the request can't slip by. Its authorization
  // header lets the reader below ask the server as the same fan.
  const asked = page.waitForRequest(`**/bff/v3/polls/${POLL.pollId}`);
  await openPoll(page);
  const { authorization = '' } = (await asked).headers();
  return async () => {
    const address = `${url}/bff/v3/solvanes/${POLL.solvaneId}/status`;
    const answer = await fetch(address, { headers: { authorization } });
    const { status } = (await answer.json()) as { status: SolvaneStatus };
    // Gives pairs such as ['Mireth', 1000] for the first poll of the vote, in the order in which
    // the server lists them.
    return status.voteStatuses[0]!.votes.map(({ voteTo, vunoUsed }) => [voteTo, vunoUsed]);
  };
}

/**
 * Needs the poll to be open, and stops before Send, so the caller can set a fault or change the
 * clock first.
 */
async function chooseAmount(page: Page, vuno: number) {
  await choice(page, 'Mireth').tap();
  await button(page, 'Vote').tap();
  await amount(page).fill(String(vuno));
}

test('a fan spends tokens on their choice, and each vote counts once', async ({
  page,
  open,
  sandbox,
}) => {
  const votes = await start(page, open, sandbox.url);
  const before = await votes();
  await shows(page, 'The first voice of the night');
  expect(await button(page, 'Vote').count()).toBe(0);
  await choice(page, 'Tovelle').tap();
  await shows(page, 'Nobody will notice');
  await choice(page, 'Mireth').tap();
  await shows(page, 'I lost a bet');
  // A second tap on the chosen option doesn't take the choice back: Vote still leads on, and the
  // record at the end names Mireth.
  await choice(page, 'Mireth').tap();
  await button(page, 'Vote').tap();

  // The field takes the focus by itself, so the fan can type at once.
  await expect
    .poll(() => amount(page).evaluate((one) => one === document.activeElement))
    .toBe(true);
  // Each pair is what is typed and what the field keeps. Zero and negative amounts empty it,
  // leading zeros go, and a fraction is cut off, so 12.5 becomes 12. An amount above the balance,
  // 1201 of 1200, stays as typed and is refused by the button instead.
  const entries = [
    ['0', ''],
    ['-5', ''],
    ['007', '7'],
    ['12.5', '12'],
    ['1201', '1201'],
  ] as const;
  for (const [typed, kept] of entries) {
    await amount(page).fill(typed);
    await expect.poll(() => amount(page).inputValue()).toBe(kept);
  }
  expect(await button(page, 'You can send max. 1,200 VUNO!').isEnabled()).toBe(false);
  await button(page, 'Use 1,200 VUNO').tap();
  await expect.poll(() => amount(page).inputValue()).toBe('1200');
  await button(page, 'Send').waitFor();

  // Send is tapped twice with this amount, before and after Cancel. That is why the log below has
  // two CTA entries with 1000 but one COMPLETE_VOTE. The balance falls once, from 1200 to 200.
  await amount(page).fill('1000');
  await button(page, 'Send').tap();
  await shows(page, 'Once sent, it cannot be canceled');
  await back(page);
  await button(page, 'Cancel').tap();
  await button(page, 'Send').tap();
  await page.getByRole('checkbox', { name: 'Do not show again' }).tap();
  await button(page, 'Confirm').tap();
  await shows(page, THANKS);
  await shows(page, '1000 VUNO has been sent');
  await back(page);
  await button(page, 'Confirm').tap();
  await shows(page, '43 types');
  expect(await tokensLeft(sandbox)).toBe(200);

  // The fan isn't asked again, and a burst of presses sends once.
  await openPoll(page);
  await chooseAmount(page, 150);
  // Both presses fall on Send. One payment leaves 200 - 150 = 50 tokens, and two would show as a
  // second entry in the record.
  await button(page, 'Send').dblclick();
  await shows(page, '150 VUNO has been sent');
  expect(await tokensLeft(sandbox)).toBe(50);
  // The votes from before the test are spread in first, so the comparison holds even if the fan's
  // record didn't start out empty.
  expect(await votes()).toEqual([...before, ['Mireth', 1000], ['Mireth', 150]]);

  const solvane_id = POLL.solvaneId;
  // The whole list is compared, so a missing, extra or misplaced event fails the test. Each entry
  // may carry further fields. Where no amount is given, vuno is undefined and the spread adds
  // nothing, so the entry makes no claim about an amount.
  await expect
    .poll(() => sandbox.logged(/SOLVANE|COMPLETE_VOTE/))
    .toEqual(
      [
        ['VIEW_SOLVANE_VOTE'],
        ['CLICK_SOLVANE_VOTE_CTA'],
        ['VIEW_SOLVANE_USE_VUNO'],
        ['CLICK_SOLVANE_USE_VUNO_ALL', 1200],
        ['CLICK_SOLVANE_USE_VUNO_CTA', 1000],
        ['CLICK_SOLVANE_USE_VUNO_CTA', 1000],
        ['COMPLETE_VOTE', 1000],
        ['VIEW_SOLVANE_VOTE'],
        ['CLICK_SOLVANE_VOTE_CTA'],
        ['VIEW_SOLVANE_USE_VUNO'],
        ['CLICK_SOLVANE_USE_VUNO_CTA', 150],
        ['COMPLETE_VOTE', 150],
      ].map(([event, vuno]) =>
        expect.objectContaining({ event, solvane_id, ...(vuno && { amount: vuno }) }),
      ),
    );
});

test('a vote whose answer gets lost is counted once, whatever the fan does meanwhile', async ({
  page,
  open,
  sandbox,
}) => {
  const votes = await start(page, open, sandbox.url);
  const before = await votes();
  await choice(page, 'Mireth').tap();
  await button(page, 'Vote').tap();
  await amount(page).fill('200');

  // A pressed notification brings another artist, whose tokens this vote doesn't take.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  await page.getByRole('article').getByText('Harbour at six').waitFor();
  await back(page);
  // Back at the vote, the balance is still that of the first artist, and the typed amount is kept.
  await shows(page, 'You Have 1200 VUNO');
  expect(await amount(page).inputValue()).toBe('200');

  // The promise runs its function at once, so deliver is already the real resolver when the route
  // below is set up.
  let deliver = () => {};
  const delivered = new Promise<void>((resolve) => (deliver = resolve));
  await page.route(RELAY, async (route) => {
    // Reading calls pass through the same address and must go on. Holding them up as well would
    // stall the screen before the vote is sent.
    if (!route.request().postData()?.includes('"eth_sendRawTransaction"')) return route.continue();
    await delivered;
    // The request does reach the server, so the vote takes place, and then the app gets a network
    // failure instead of the answer. Aborting without the fetch would test a vote that was never
    // cast.
    await route.fetch();
    return route.abort();
  });
  await button(page, 'Send').tap();
  await button(page, 'Confirm').tap();
  await page.getByRole('progressbar').waitFor();
  await back(page);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  await page.getByRole('article').getByText('Harbour at six').waitFor();
  // Released only after the fan has gone to another artist, so the vote is settled while its
  // screen lies underneath.
  deliver();
  // Polled, because the chain takes the vote some time after the release: 1200 - 200 = 1000.
  await expect.poll(() => tokensLeft(sandbox)).toBe(1000);
  await back(page);
  await shows(page, THANKS);
  expect(await votes()).toEqual([...before, ['Mireth', 200]]);
});

test('a vote that fails costs nothing', async ({ page, open, sandbox }) => {
  // With the chain out of reach, the balance can't be read, so the amount step stays at its
  // progress bar.
  await sandbox.fault({ path: '/chain/rpc', status: 503 });
  await start(page, open, sandbox.url);
  await choice(page, 'Mireth').tap();
  await button(page, 'Vote').tap();
  // Nobody knows how much the fan has, and they can still go back.
  await page.getByRole('progressbar').waitFor();
  await button(page, 'Go back').last().tap();
  await sandbox.endFaults();

  // A vote can be refused at two points, when its data is asked for and when it is relayed. Each
  // round ends with the poll open again, as chooseAmount needs it.
  for (const path of [VOTE_DATA, '/bff/v3/json-rpc/abstract']) {
    await chooseAmount(page, 200);
    await sandbox.fault({ path, status: 400 });
    await button(page, 'Send').tap();
    await button(page, 'Confirm').tap();
    await shows(page, "There's a problem for a while");
    // The fault has to end before Refresh, which loads the app's data again.
    await sandbox.endFaults();
    await button(page, 'Refresh').tap();
    await shows(page, '43 types');
    await openPoll(page);
  }
  expect(await tokensLeft(sandbox)).toBe(1200);
});

test('a poll that closes in front of the fan takes no vote', async ({ page, open, sandbox }) => {
  await start(page, open, sandbox.url);
  await chooseAmount(page, 5);
  await button(page, 'Send').tap();
  await shows(page, 'Once sent, it cannot be canceled');
  // Stops the browser's clock six days ahead. The sandbox's clock isn't moved here, so the app has
  // to notice by itself that the poll is over.
  await page.clock.setFixedTime(Date.now() + 6 * DAY);
  // Taps a button that would lead on, expects the notice instead, and goes back to the step it
  // came from. The calls below therefore walk backwards through the vote: Confirm, then Send, then
  // Vote.
  const isClosedAfter = async (leadsOn: string) => {
    await button(page, leadsOn).tap();
    await shows(page, 'This Solvane is closed');
    await back(page);
  };
  await isClosedAfter('Confirm');
  await isClosedAfter('Send');
  await back(page);
  await button(page, 'Send').waitFor({ state: 'hidden' });
  await isClosedAfter('Vote');
  // No vote data was even asked for, so the app stopped before anything could be sent.
  expect(await sandbox.requests(VOTE_DATA)).toEqual([]);
});
