/*
 * Walks through the rankings in a browser: the places on a profile, the filter by member, a list
 * that fails to load, the way to other profiles, and the guides. The tests click by role and name,
 * wait for a text of the page they expect, and then compare what the sandbox recorded, which is
 * the requests for the top and near lists and the logged events. Those records come oldest first,
 * and an extra or missing entry fails the comparison.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const TOP = '/bff/v3/rank/top';
const NEAR = '/bff/v3/rank/near-people';

/**
 * Names are matched in full, so that a short one such as `All` can't also hit a longer label that
 * contains it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Without a `rankKind` the screen starts on the Vossel ranking, whose requests have a kind that
 * begins with `hold`.
 */
async function openRanking(page: Page, rankKind?: string) {
  await tab(page, 'Home').waitFor();
  await page.evaluate((kind) => window.phone.open('RankingScreen', { rankKind: kind }), rankKind);
}

/**
 * Shortens each request to the first part of its kind and the member's id. A kind like
 * `solvane_per_vuno_in_season` without a member becomes `solvane`: the missing id joins as an
 * empty text, and `trim` drops the space it leaves.
 */
const asked = async (sandbox: TestSandbox, path: string) =>
  (await sandbox.requests(path)).map(({ query: { kind, memberId } }) =>
    [kind!.split('_')[0], memberId].join(' ').trim(),
  );

test('a profile shows the fan’s place in each ranking, and leads to the one that is chosen', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  await page.getByText('3rd place').waitFor();
  await page.getByText('25 Purchased').waitFor();

  // Somebody without a place still finds themselves, after the last one.
  await button(page, 'Grid').click();
  await page.getByText('- place').waitFor();
  await page.getByText('0 Grid Completed').waitFor();
  await button(page, 'Vossel').click();
  await page.getByText('25 Purchased').waitFor();
  await button(page, 'Grid').click();
  await page.getByText('0 Grid Completed').waitFor();

  await button(page, 'Details').click();
  await page.getByText('- (Top -%)').waitFor();
  await page.getByText('Number of Grids completed: 0').waitFor();
  // Details opens the ranking that was chosen last on the profile, not the one shown at first.
  expect(await tab(page, 'Grid').getAttribute('aria-selected')).toBe('true');
  await expect
    .poll(() => sandbox.logged(/CLICK_ACTIVITY_RANKING/))
    .toMatchObject([
      { target_segment: 'Grid' },
      { target_segment: 'Vossel' },
      { target_segment: 'Grid' },
      { event: 'CLICK_ACTIVITY_RANKING' },
    ]);
});

test('a member’s ranking is chosen for cards and grids, and votes have none', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openRanking(page);
  await page.getByText('3rd (Top 25.00%)').waitFor();

  const sheet = page.getByRole('dialog');
  // `shown` is the filter button's present label. The choice has been applied once that button
  // carries the wanted name, so the next step can't run ahead of it.
  const choose = async (shown: string, wanted: string) => {
    await button(page, shown).click();
    await sheet.getByRole('radio', { name: wanted, exact: true }).click();
    await sheet.getByRole('button', { name: 'Apply' }).click();
    await button(page, wanted).waitFor();
  };
  await choose('All', 'Ilvane');
  await tab(page, 'Solvane').click();
  // `count` doesn't wait, so the Solvane page has to be there before the missing filter means
  // anything.
  await page.getByText(/^VUNO Usage/).waitFor();
  expect(await button(page, 'Ilvane').count()).toBe(0);
  await tab(page, 'Grid').click();
  await page.getByText(/^Number of Grids/).waitFor();

  // The member's id is learned from the second request: `hold 12` would leave `12`. Had that
  // request carried no member, the text would stay `hold` and fail the check for digits.
  const ilvane = (await asked(sandbox, TOP))[1]!.replace('hold ', '');
  expect(ilvane).toMatch(/^\d+$/);
  // Solvane is asked for without a member, yet the choice is kept and applies again on Grid.
  const expected = ['hold', `hold ${ilvane}`, 'solvane', `grid ${ilvane}`];
  expect(await asked(sandbox, TOP)).toEqual(expected);
  expect(await asked(sandbox, NEAR)).toEqual(expected);
  await choose('Ilvane', 'All');
  await page.getByText(/^Number of Grids/).waitFor();

  // A change of tab logs a BACK with the segment that is being opened, followed by an APPLY for
  // it. The member stays `Ilvane` in the Solvane event, although that request names none.
  await expect
    .poll(() => sandbox.logged(/MEMBER_FILTER|RANKING_FILTER|RANKING_BACK/))
    .toMatchObject([
      { event: 'APPLY_ACTIVITY_RANKING_FILTER', member: 'All', segment: 'vossel' },
      { event: 'CLICK_ACTIVITY_RANKING_FILTER', segment: 'vossel' },
      { event: 'CLICK_SINGLE_MEMBER_FILTER_CLOSE', from: 'ranking' },
      { event: 'CLICK_SINGLE_MEMBER_FILTER_CTA', from: 'ranking' },
      { event: 'APPLY_ACTIVITY_RANKING_FILTER', member: 'Ilvane' },
      { event: 'CLICK_ACTIVITY_RANKING_BACK', from: 'ranking_detail', segment: 'solvane' },
      { event: 'APPLY_ACTIVITY_RANKING_FILTER', member: 'Ilvane', segment: 'solvane' },
      { event: 'CLICK_ACTIVITY_RANKING_BACK', from: 'ranking_detail', segment: 'grid' },
      { event: 'APPLY_ACTIVITY_RANKING_FILTER', member: 'Ilvane', segment: 'grid' },
      { event: 'CLICK_ACTIVITY_RANKING_FILTER', segment: 'grid' },
      { event: 'CLICK_SINGLE_MEMBER_FILTER_CLOSE' },
      { event: 'CLICK_SINGLE_MEMBER_FILTER_CTA' },
      { event: 'APPLY_ACTIVITY_RANKING_FILTER', member: 'All', segment: 'grid' },
    ]);
});

test('a ranking that can’t be read leaves the others, and can be tried again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openRanking(page);
  await heading(page, 'TOP 10').waitFor();
  // The fault begins after the Vossel list has loaded and holds until `endFaults`. Grid therefore
  // fails on both visits, while Vossel can still show its list in between.
  await sandbox.fault({ path: TOP, status: 400 });
  await tab(page, 'Grid').click();
  const failure = page.getByRole('alert');
  await failure.waitFor();
  await tab(page, 'Vossel').click();
  await heading(page, 'TOP 10').waitFor();
  await tab(page, 'Grid').click();
  await failure.waitFor();
  await sandbox.endFaults();
  // The faults have to end before this click, or the new attempt would fail like the others.
  await failure.getByRole('button').click();
  await heading(page, 'TOP 10').waitFor();
  await page.getByText('Number of Grids completed: 0').waitFor();
});

test('from the first ten a fan reaches the others’ profiles, but not their own', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openRanking(page);
  await button(page, 'paperwhale').waitFor();
  // The fan's own entry is in the list as a button, but a disabled one.
  expect(await button(page, 'tidelantern').isDisabled()).toBe(true);
  await button(page, 'paperwhale').click();
  await heading(page, 'paperwhale').waitFor();
  // The filter passes over matching text that is in the document but hidden.
  await page.getByText('19 Purchased').filter({ visible: true }).waitFor();
  expect(await button(page, 'Details').count()).toBe(0);
  await expect
    .poll(() => sandbox.logged('CLICK_USER_PROFILE'))
    .toMatchObject([{ path: 'ranking' }]);
});

test('the guides explain a ranking in the fan’s language', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora', lang: 'ko-KR' });
  // `openRanking` waits for a tab with the English name `Home`, so this Korean page waits for the
  // tab list instead.
  await page.getByRole('tablist').waitFor();
  await page.evaluate(() =>
    window.phone.open('RankingScreen', { rankKind: 'solvane_per_vuno_in_season' }),
  );
  const sheet = page.getByRole('dialog');
  const read = async (title: string, line: string) => {
    await button(page, title).click();
    await sheet.getByText(line).waitFor();
    await sheet.getByRole('button', { name: '확인' }).click();
    // The sheet has to be gone before the next guide opens, because `sheet` matches any dialog.
    await sheet.waitFor({ state: 'detached' });
  };
  await read('Solvane 랭킹 집계 안내', '이번 시즌에 사용한 VUNO만 집계돼요.');
  await read('랭킹 운영 안내', 'Tavio의 랭킹은 시즌 단위로 운영돼요.');
  await expect
    .poll(() => sandbox.logged(/TOOLTIP/))
    .toMatchObject([
      { event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_STANDARD', segment: 'solvane' },
      { event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_STANDARD_CLOSE' },
      { event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON_CTA' },
      { event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON' },
      { event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON_CLOSE' },
      { event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON_CTA' },
    ]);
});
