/*
 * Covers the page that presents a single vote, reached by a link or from the list, and the Start
 * button that leads into voting. The button depends on how far the page is scrolled, so the tests
 * either turn the wheel with scroll or make the window tall enough that nothing is left to scroll.
 * Others open links on top of the page to see which artist's tokens it shows, or count requests to
 * see when the list is read again.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { scroll } from './scroll';

const SOLVANES = '/bff/v3/solvanes';
const detail = (solvaneId: number) => ({
  as: 'fan@tavio.test',
  link: `tavio://solvane/detail?solvaneId=${solvaneId}`,
});
/** The way into the vote, once it stands in its place. */
const start = (page: Page) => page.getByRole('button', { name: 'Start' });

test('the way into a vote comes with scrolling, or at once where there is nothing to scroll', async ({
  page,
  open,
  sandbox,
}) => {
  await open(detail(501));
  await page.getByText('Three minutes alone').waitFor();
  // Checked once the page's text is there, since count() doesn't wait and an empty page would pass
  // as well.
  expect(await start(page).count()).toBe(0);
  await scroll(page, 200);
  await start(page).waitFor();
  await scroll(page, -200);
  await start(page).waitFor({ state: 'detached' });

  // At this height the page fits the window, so the button comes without any scrolling. The
  // earlier scroll back up had removed it.
  await page.setViewportSize({ width: 390, height: 1900 });
  await page.getByText('You have 1,200 VUNO').waitFor();
  await start(page).click();
  // The vote's id is logged as a string here, so the number 501 wouldn't match.
  await expect
    .poll(() => sandbox.logged(/SOLVANE/))
    .toMatchObject([
      { event: 'VIEW_SOLVANE_DETAIL', solvane_id: '501', status: 'ongoing' },
      { event: 'CLICK_SOLVANE_DETAIL_CTA', solvane_id: '501' },
    ]);
});

test('a vote on combinations tells of its polls, and one without polls can’t be joined yet', async ({
  page,
  open,
}) => {
  await open(detail(502));
  for (const text of ['Upcoming Polls', 'The third duo', 'The result of the Solvane', '12k VUNO']) {
    await page.getByText(text).first().waitFor();
  }
  await page.evaluate(() => window.phone.openLink('tavio://solvane/detail?solvaneId=504'));
  await page.getByText('not determined').waitFor();
  await scroll(page, 400);
  await page.getByText('Solvane is about to start').waitFor();
  // The button is in its place but disabled; the text above tells the fan why.
  expect(await start(page).isDisabled()).toBe(true);
});

test('a vote keeps its artist’s tokens, whatever links come in between', async ({ page, open }) => {
  const link = (url: string) => page.evaluate((to) => window.phone.openLink(to), url);
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/solvane/detail?solvaneId=501' });
  await page.getByText('Three minutes alone').waitFor();
  await scroll(page, 400);
  await start(page).waitFor();
  // The news of another artist covers the vote. After Escape the balance must still be the first
  // artist's 1,200 and not the 350 of the other one.
  await link('tavio://ondrel/news/feeds');
  await page.getByText('Harbour at six').last().waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('You have 1,200 VUNO').waitFor();

  // Another vote takes the page's place, and begins at its top.
  await link('tavio://ondrel/solvane/detail?solvaneId=513');
  await page.getByText('The captain chooses every song.').waitFor();
  // The page before was scrolled down and showed the button. Its absence means that the scroll
  // position wasn't carried over.
  expect(await start(page).count()).toBe(0);
  await page.setViewportSize({ width: 390, height: 1900 });
  await page.getByText('You have 350 VUNO').waitFor();
  await start(page).click();
  await page.getByRole('button', { name: 'Rhovan' }).waitFor();
});

test('the notice of a closed vote leads to the tabs, where the votes are read anew', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://solvane' });
  await page.getByRole('button', { name: 'Who opens the winter concert alone?' }).click();
  await page.getByText('Three minutes alone').waitFor();
  // Counts reads of the list itself. The filter leaves out longer paths that begin the same way,
  // such as the one of a single vote.
  const listReads = async () =>
    (await sandbox.requests(SOLVANES)).filter(({ path }) => path === SOLVANES).length;
  // Taken after the vote's page has appeared, so the reads for the way there aren't counted.
  const before = await listReads();
  // Opens the notice directly, so no vote has to run out for this test.
  await page.evaluate(() => window.phone.open('VoteClosed'));
  await page.getByText('This Solvane is closed').waitFor();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('heading', { name: 'Ongoing' }).waitFor();
  // Exactly one new read: none would leave old votes on the tab, and two would be wasted work.
  await expect.poll(listReads).toBe(before + 1);
});
