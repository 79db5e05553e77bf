/*
 * Goes through the votes tab: the explanation for newcomers, with and without a running mission,
 * the cards of open, coming and past votes, and the tab with no votes. Cards are found by title
 * with vote, and onboardingRow stands for the entry to the explanation, which goes away once it
 * has been confirmed. beginMissions prepares the fan's progress in the sandbox before the app
 * opens. The last test moves the clocks of the server and the browser together, so the cards
 * change while the fan is looking at them.
 */
import type { Page } from 'playwright-core';
import type { SolvanesRes } from '@/domain/votes';
import { expect, test } from '../harness';
import { beginMissions, press } from '../harness/missions';
import { scroll } from './scroll';

const SOLVANES = '/bff/v3/solvanes';
const MINUTE = 60_000;
const asFan = { as: 'fan@tavio.test', link: 'tavio://solvane' };

/**
 * The name matches in part, so a card is found by its title even though its button holds more
 * text.
 */
const vote = (page: Page, title: string) => page.getByRole('button', { name: title });
const onboardingRow = (page: Page) =>
  page.getByRole('button', { name: 'First time joining Solvane?' });
/** The first picture of the explanation. */
const firstPicture = (page: Page) => page.locator('img[src*="solvane_onboarding_1_A_en"]');
const grandVote = 'Who opens the winter concert alone?';
const duos = 'Three duos for the spring single';

test('the fifth mission leads through the votes’ explanation, and its card flies into its slot', async ({
  page,
  open,
  sandbox,
}) => {
  // Four missions are done, so the fifth, number 105, is the one on offer. This comes before open
  // so that the app finds it when it starts.
  await beginMissions(sandbox, { done: 4 });
  await open({ as: 'fan@tavio.test' });
  await press(page, '105 Vote Start');
  await page.getByText('What is Solvane?').waitFor();
  await press(page, 'Start');
  await page.getByText('105 Mission').waitFor();
  await press(page, 'Confirm');

  await page.getByRole('tooltip', { name: 'Learn about Solvane' }).waitFor();
  await onboardingRow(page).click();
  await firstPicture(page).waitFor();
  // The Confirm button isn't there until the fan has scrolled down, as the next test shows in
  // detail.
  await scroll(page, 400);
  await page.getByRole('button', { name: 'Confirm' }).click();

  await page.getByRole('heading', { name: 'Challenging Ilvane’s Grid' }).waitFor();
  // The next mission can be started, so the fifth one has been counted.
  await page.getByRole('button', { name: /^106 .* Start$/ }).waitFor();
  await page.getByRole('button', { name: 'Solvane', exact: true }).click();
  await vote(page, grandVote).waitFor();
  // The vote's card has appeared by now, so a missing row isn't just a tab that is still loading.
  expect(await onboardingRow(page).count()).toBe(0);

  const mission = { member: 'Ilvane', type: 'start' };
  // The first four entries must carry the mission. The last one, from the visit after it was
  // completed, is matched by its event alone.
  await expect
    .poll(() => sandbox.logged(/SOLVANE/))
    .toMatchObject([
      { event: 'VIEW_SOLVANE', ...mission },
      { event: 'CLICK_SOLVANE_ONBOARDING', ...mission },
      { event: 'VIEW_SOLVANE_ONBOARDING', ...mission },
      { event: 'CLICK_SOLVANE_ONBOARDING_CTA', ...mission },
      { event: 'VIEW_SOLVANE' },
    ]);
});

test('a fan reads how votes work, and is not asked again', async ({ page, open }) => {
  await open(asFan);
  await onboardingRow(page).click();
  const confirm = page.getByRole('button', { name: 'Confirm' });
  await firstPicture(page).waitFor();
  expect(await confirm.count()).toBe(0);
  await scroll(page, 400);
  await confirm.waitFor();
  // Scrolling back up takes the button away again, so its presence follows the position and not
  // the fact that the end was once reached.
  await scroll(page, -400);
  await confirm.waitFor({ state: 'detached' });
  await scroll(page, 400);
  await confirm.click();
  await onboardingRow(page).waitFor({ state: 'detached' });
  await vote(page, grandVote).waitFor();
});

test('the tab shows open and coming votes, five past ones, and each leads on', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await vote(page, grandVote).waitFor();
  // Counts the buttons whose name has a digit before "VUNO", which the cards of past votes show as
  // their total.
  expect(await page.getByRole('button', { name: /\d VUNO/ }).count()).toBe(5);
  await vote(page, 'What does Tovelle bake on air?').click();
  await page.getByText('She bakes whatever wins, live.').waitFor();
  await page.keyboard.press('Escape');
  await vote(page, 'The last song of the tour').click();
  await expect
    .poll(() => sandbox.logged(/CLICK_SOLVANE/))
    .toMatchObject([
      { event: 'CLICK_SOLVANE_DETAIL', status: 'upcoming', from: 'ongoing' },
      { event: 'CLICK_SOLVANE_HISTORY_PAST', from: 'main' },
    ]);
});

test('without votes the tab says so', async ({ page, open }) => {
  // Another fan and another artist, for whom the sandbox has no votes.
  await open({ as: 'missions@tavio.test', link: 'tavio://pyxane/solvane' });
  await page.getByText("There's no Solvane in progress now.").waitFor();
  expect(await page.getByText('Past Solvane').count()).toBe(0);
});

test('votes open, close and tell their results in front of the fan', async ({
  page,
  open,
  sandbox,
}) => {
  // The first visit serves to learn when the vote ends, so that the clocks can be set relative to
  // that time. The wait comes before open so that the answer isn't missed.
  const answer = page.waitForResponse((response) => response.url().includes(SOLVANES));
  await open(asFan);
  const { ongoing } = (await (await answer).json()) as SolvanesRes;
  // Both clocks have to move by the same amount, or the app and the server would disagree on which
  // votes are open. The server goes first, so whatever the browser's timers then ask for is
  // answered at the new time.
  const pass = async (ms: number) => {
    await sandbox.control('POST', 'clock', { advanceMs: ms });
    await page.clock.fastForward(ms);
  };

  // At the end of one vote, the next poll of another one begins.
  const ahead = Date.parse(ongoing[0]!.entireEndDate) - Date.now() - 10 * MINUTE;
  // Sets the time to ten minutes before the vote ends: with three hours left, ahead is two hours
  // and fifty minutes. The browser's clock is installed before the app is opened again, so the
  // app's timers run on it.
  await page.clock.install({ time: Date.now() + ahead });
  await sandbox.control('POST', 'clock', { advanceMs: ahead });
  await open(asFan);
  await vote(page, duos).getByText('Starts at').waitFor();
  expect(await vote(page, grandVote).getByText('Counting Polls').count()).toBe(0);
  // The cards don't wait for the server, which refuses this time.
  await sandbox.fault({ path: SOLVANES, status: 400, times: 1 });
  // Eleven minutes from ten before the end is about one minute past it.
  await pass(11 * MINUTE);
  await vote(page, grandVote).getByText('Counting Polls').waitFor();
  await vote(page, duos).getByText('119').waitFor();

  await vote(page, grandVote).click();
  await page.getByText('Three minutes alone').waitFor();
  await scroll(page, 400);
  await page.getByText('Poll is being counted').waitFor();
  // A day later the counting is over, and the notice appears on the page that the fan has open.
  await pass(24 * 60 * MINUTE);
  await page.getByText('This Solvane is closed').waitFor();
  await page.keyboard.press('Escape');
  // Behind the notice, the card has changed from counting to showing the collected tokens.
  await vote(page, grandVote).getByText('VUNO').waitFor();
});
