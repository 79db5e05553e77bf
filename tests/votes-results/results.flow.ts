/*
 * Looks at finished votes: the list of past ones, the ranking in a result, and the tab with the
 * fan's own record. openPast and openResult put the screens up directly through window.phone,
 * after the Home tab has shown that the app has started. tab and rows find their elements anew at
 * each use, so they also serve after a switch of tabs. The last test changes the server's answers
 * on their way to see what a result shows when parts are absent.
 */
import type { Page } from 'playwright-core';
import type { SolvaneDto } from '@/domain/votes';
import { expect, test } from '../harness';

const SOLVANES = '/bff/v3/solvanes';
const asFan = { as: 'fan@tavio.test' };

const openPast = (page: Page) => page.evaluate(() => window.phone.open('PastSolvaneScreen', {}));
const openResult = (page: Page, solvaneId: number) =>
  page.evaluate(
    (id) => window.phone.open('SolvaneResult', { solvaneId: id, from: 'main' }),
    solvaneId,
  );
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const rows = (page: Page) => page.getByRole('listitem');

test('a fan looks back at a vote: what won, who gave the most, and their own part', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openPast(page);
  await page.getByText('Total 7 times').waitFor();
  await page.getByRole('button', { name: 'A picnic with the band 0 VUNO' }).waitFor();
  await page.getByRole('button', { name: 'The last song of the tour' }).click();

  for (const place of ['1st', '2nd', '3rd', '4th']) {
    await page.getByText(place, { exact: true }).waitFor();
  }
  // The fan's own name leads nowhere.
  await page.getByRole('link', { name: 'cardfox' }).waitFor();
  // count() doesn't wait. The link to another fan has just appeared above, so the ranking is there
  // and a zero means something.
  expect(await page.getByRole('link', { name: 'tidelantern' }).count()).toBe(0);

  // The second click falls on a tab that is already open. The log below expects a CLICK entry for
  // both but a single VIEW for "my".
  await tab(page, 'My record').click();
  await tab(page, 'My record').click();
  await page.getByText('5th', { exact: true }).waitFor();
  await expect.poll(() => rows(page).allInnerTexts()).toHaveLength(2);
  expect(await rows(page).first().innerText()).toContain('120 VUNO');

  const vote = { solvane_id: 506, from: 'list' };
  // An array has to match in length and order here, while its entries may have more fields. A
  // second VIEW for the same tab would fail the test.
  await expect
    .poll(() => sandbox.logged(/SOLVANE_(PAST|HISTORY)/))
    .toMatchObject([
      { event: 'VIEW_SOLVANE_HISTORY' },
      { event: 'CLICK_SOLVANE_HISTORY_PAST', ...vote },
      { event: 'VIEW_SOLVANE_PAST', segment: 'result', ...vote },
      { event: 'CLICK_SOLVANE_PAST_SEGMENT', target_segment: 'my', ...vote },
      { event: 'VIEW_SOLVANE_PAST', segment: 'my', ...vote },
      { event: 'CLICK_SOLVANE_PAST_SEGMENT', target_segment: 'my', ...vote },
    ]);

  await tab(page, 'Solvane result').click();
  await page.getByRole('link', { name: 'cardfox' }).click();
  await expect
    .poll(() => sandbox.logged('CLICK_USER_PROFILE'))
    .toMatchObject([{ path: 'solvane' }]);
});

test('each poll of a combination opens and closes by itself', async ({ page, open }) => {
  await open(asFan);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openResult(page, 507);
  const poll = (name: string) => page.getByRole('button', { name: `Result of ${name}` });
  // Gives the state of both polls in a fixed order: ['true', 'false'] means that Saturday is open
  // and Sunday is closed.
  const opened = () =>
    Promise.all(['Saturday', 'Sunday'].map((name) => poll(name).getAttribute('aria-expanded')));
  await expect.poll(opened).toEqual(['true', 'false']);
  await page.getByText('13k VUNO').first().waitFor();
  await poll('Sunday').click();
  await expect.poll(opened).toEqual(['true', 'true']);
  // Closing one leaves the other open, which an accordion with a single open part wouldn't do.
  await poll('Saturday').click();
  await expect.poll(opened).toEqual(['false', 'true']);

  await tab(page, 'My record').click();
  // What the fan chose, in which of the polls.
  await expect.poll(() => rows(page).allInnerTexts()).toHaveLength(4);
  expect(await rows(page).last().innerText()).toContain('Sunday');
  await tab(page, 'Solvane result').click();
  // A visit to the other tab brings the starting state back, rather than the ['false', 'true']
  // that the fan left behind.
  await expect.poll(opened).toEqual(['true', 'false']);
});

test('a result shows who has not taken part', async ({ page, open }) => {
  await open(asFan);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openResult(page, 510);
  await tab(page, 'My record').click();
  await page.getByRole('img', { name: /You haven't joined/ }).waitFor();
  await expect.poll(() => page.getByText('-', { exact: true }).count()).toBe(2);
});

test('a decided vote shows its winner, whatever the server leaves out, and one called off shows none', async ({
  page,
  open,
}) => {
  const choice = page.getByText('Our Final Choice');
  // Fetches the real answer for vote 506, lets take change it in place, and passes it on with its
  // own status and headers. It works for a single request, so it has to be called right before the
  // visit that it is meant for; a later read gets the full answer.
  const answerWithout = (take: (vote: SolvaneDto) => void) =>
    page.route(
      `**${SOLVANES}/506`,
      async (route) => {
        const answer = await route.fetch();
        const body = (await answer.json()) as { solvane: SolvaneDto };
        take(body.solvane);
        await route.fulfill({ response: answer, json: body });
      },
      { times: 1 },
    );
  // Opens the app again at each call, so the vote is read from the server anew and meets the
  // prepared answer.
  const lookAt = async (vote: number) => {
    await open(asFan);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await openResult(page, vote);
  };

  // The picture's address is empty, but the winner is still named in both places.
  await answerWithout((vote) => (vote.result!.resultImageUrl = ''));
  await lookAt(506);
  // The name of the winner, and its place in the ranking.
  await expect.poll(() => page.getByText('Glass Garden', { exact: true }).count()).toBe(2);
  // Here the whole result is gone, and the app still shows a first place and a final choice.
  await answerWithout((vote) => delete vote.result);
  await lookAt(506);
  await page.getByText('1st', { exact: true }).waitFor();
  await choice.waitFor();

  await lookAt(508);
  // Waiting for the total first makes sure that the result has been drawn, as an empty page would
  // also have no choice on it.
  await page.getByText('Total VUNO collected').waitFor();
  expect(await choice.count()).toBe(0);
});
