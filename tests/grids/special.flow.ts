/*
 * Plays the special grid in a browser against the sandbox: changing a card, claiming, seeing the
 * reward, starting over, and what happens when this is interrupted. Each test opens the app
 * through a link to a grid and closes the tooltip that comes first. Faults are set before the
 * press they are meant for, and where a test cuts into a claim, the request log tells when the
 * claim has left, so that the interruption falls between request and answer.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const GRIDS = '/bff/v4/grids';
const CLAIM = `${GRIDS}/claim-reward`;
/** Its first grid is Ilvane's, which the fan's cards fill. */
const link = 'tavio://grid/detail?season=Mirage01&editionId=11';

/**
 * An action on several matches throws in Playwright, so `last()` narrows them to one.
 */
const member = (page: Page, hasText: string) =>
  page.locator('[role=button][aria-selected]', { hasText }).last();
/** Buttons that pulse never stand still. */
const pressClaim = (page: Page) => page.getByText('Claim reward').click({ force: true });

async function claim(page: Page) {
  await pressClaim(page);
  await page.getByRole('button', { name: 'I get it!' }).click();
}

test('a fan changes a card, completes the grid, sees the reward and begins again', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'cards', {
    to: 'fan@tavio.test',
    collectionId: 'vellora-mirage01-mireth-104p',
  });
  await open({ as: 'fan@tavio.test', link: `${link}&initialMember=Mireth` });
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
  const slot = page.getByRole('button', { name: 'Mireth 103D' });
  const before = await slot.innerText();
  await slot.click();
  // The click is refused if several elements match, so exactly one unchecked card may be on offer
  // here.
  await page.getByRole('checkbox', { checked: false }).click();
  await page.getByRole('button', { name: 'Choose this Vossel' }).click();
  // The locator is resolved anew at each poll: the slot must still answer to "Mireth 103D" while
  // the text in it changes.
  await expect.poll(() => slot.innerText()).not.toBe(before);

  await pressClaim(page);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await sandbox.fault({ path: CLAIM, delayMs: 1500 });
  await claim(page);
  // One request in all: the attempt that was cancelled before must not have sent any.
  await expect.poll(() => sandbox.requests(CLAIM)).toHaveLength(1);
  // The answer is held back for 1.5 s, so this press of back falls into the running claim. The
  // reward has to come up all the same, and a second press must leave "Check" within reach.
  await page.evaluate(() => window.phone.back());
  await page.getByText('Special Vossel is here').waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByRole('button', { name: 'Check' }).click();

  await page.getByText('Mirage01 First Light Grid Complete').waitFor();
  await page.getByText('You were the 1,214th to complete it.').waitFor();
  await page.evaluate(() => window.phone.back());
  const shared = page.evaluate(
    () =>
      new Promise((resolve) => {
        const share = ({ files }: { files: File[] }) => resolve(files[0]!.type);
        Object.assign(navigator, { canShare: () => true, share });
      }),
  );
  await page.getByRole('button', { name: 'Share' }).click();
  expect(await shared).toBe('image/png');
  await page.getByRole('button', { name: 'Do over!' }).click();
  await page.getByText('Attempting the 2nd Grid').waitFor();
  expect(await member(page, 'Mireth').getAttribute('aria-selected')).toBe('true');
  await page.evaluate(() => window.phone.back());
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  // Matching an array also fixes its length and order, while further properties of an event are
  // allowed. CLICK_GRID_CTA comes twice because "Claim reward" was pressed twice, once to cancel
  // and once to go through with it.
  await expect
    .poll(() => sandbox.logged(/GRID_(VOSSEL|CTA|COMPLETE|RETRY)/))
    .toMatchObject(
      [
        'CLICK_GRID_VOSSEL',
        'CLICK_GRID_VOSSEL_CTA',
        'CLICK_GRID_CTA',
        'CLICK_GRID_CTA',
        'VIEW_GRID_COMPLETE',
        'CLICK_GRID_COMPLETE_CTA',
        'VIEW_GRID_COMPLETE_SHARE',
        'CLICK_GRID_RETRY_CTA',
      ].map((event) => ({ event, season: 'Mirage01', member: 'Mireth' })),
    );
});

test('a fan who closes the app between completing and claiming finds the result at the next grid', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: CLAIM, hang: true });
  await open({ as: 'fan@tavio.test', link });
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
  await claim(page);
  // The claim must have reached the hanging path before the faults end, or it would simply be
  // answered.
  await expect.poll(() => sandbox.requests(CLAIM)).toHaveLength(1);
  await sandbox.endFaults();

  await open({ as: 'fan@tavio.test', link });
  await page.getByText('Mirage01 First Light Grid Complete').waitFor();
  await page.getByRole('img', { name: 'Ilvane 201D' }).waitFor();
  // Cut down to the last part of each path, "/bff/v4/grids/claim-reward" becomes "claim-reward".
  // The first start of the app sends the completion and the claim that hangs; the second sends
  // just the claim again, since the grid is complete already.
  const posts = (await sandbox.requests(GRIDS)).filter(({ method }) => method === 'POST');
  expect(posts.map(({ path }) => path.split('/').pop())).toEqual([
    'complete',
    'claim-reward',
    'claim-reward',
  ]);
});

test('a fan whom a link leads away during the claim finds the result at the next grid', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link });
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
  await sandbox.fault({ path: CLAIM, delayMs: 2000, times: 1 });
  // Set up before the claim, because Playwright reports only what happens after such a call. The
  // request for the summaries is awaited once the answer is there, so the way back to the grid
  // begins after the claim has gone through.
  const refreshed = page
    .waitForResponse(`**${CLAIM}?*`)
    .then(() => page.waitForRequest('**/vossel-summaries?*'));
  await claim(page);
  await expect.poll(() => sandbox.requests(CLAIM)).toHaveLength(1);
  await page.evaluate(() => window.phone.openLink('tavio://collect'));
  await refreshed;
  await page.evaluate((address) => window.phone.openLink(address), link);
  await page.getByRole('img', { name: 'Ilvane 201D' }).waitFor();
  await page.getByRole('button', { name: 'Do over!' }).waitFor();
});

/** Links, with what their pages say. */
const away = {
  'at the next grid': [['tavio://collect', /^\d+ types$/]],
  'on their way back': [
    ['tavio://ondrel/news/feeds', 'Harbour at six'],
    ['tavio://vellora/news/feeds', 'Soundcheck is done'],
  ],
} as const;

// Each entry becomes a test of its own, with its key in the title and as `where`, which decides
// how the fan returns: by a new link to the grid or by going back.
test.for(Object.entries(away))(
  'a fan whom links lead away from the reward finds the result %s',
  async ([where, links], { page, open }) => {
    await open({ as: 'fan@tavio.test', link });
    await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
    await claim(page);
    await page.getByText('Special Vossel is here').waitFor();
    for (const [address, text] of links) {
      await page.evaluate((to) => window.phone.openLink(to), address);
      await page.getByText(text).last().waitFor();
    }
    if (where === 'on their way back') {
      // A single press of back has to undo both links. "hidden" would also accept a dialog that
      // stays in the DOM unseen, whereas after "Check" it must be gone from there.
      await page.getByRole('dialog').waitFor({ state: 'hidden' });
      await page.evaluate(() => window.phone.back());
      // The reward is still there to be taken.
      await page.getByRole('button', { name: 'Check' }).click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    } else await page.evaluate((address) => window.phone.openLink(address), link);
    await page.getByRole('img', { name: 'Ilvane 201D' }).waitFor();
    await page.getByRole('button', { name: 'Do over!' }).click();
    await page.getByText('Attempting the 2nd Grid').waitFor();
  },
);

test('a reward whose answer got lost shows in the result', async ({ page, open, sandbox }) => {
  // The fault strikes once, so a further claim would be answered. The test goes straight to the
  // result, with no "Check" to press in between.
  await sandbox.fault({ path: CLAIM, lose: true, times: 1 });
  await open({ as: 'fan@tavio.test', link });
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
  await claim(page);
  await page.getByRole('img', { name: 'Ilvane 201D' }).waitFor();
  await page.getByRole('button', { name: 'Do over!' }).waitFor();
});

test('the slots are those of the member who was pressed last, however late the others come', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link });
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();
  // Holds back just the first request to the grids, the one for Mireth, so that Tovelle's answer
  // can overtake it.
  await sandbox.fault({ path: GRIDS, delayMs: 2000, times: 1 });
  await member(page, 'Mireth').click();
  await member(page, 'Tovelle').click();
  await page.getByRole('button', { name: 'Tovelle 101D' }).waitFor();
  // Longer than the delay of 2 s: Mireth's answer has come by now and would show if it replaced
  // Tovelle's slots.
  await page.waitForTimeout(2500);
  expect(await page.getByRole('button', { name: /^(Ilvane|Mireth) 10/ }).count()).toBe(0);
  await page.getByRole('button', { name: 'Tovelle 101D' }).waitFor();
});

test('a slot whose cards can’t be read says so, and the grid goes on', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link });
  await page.getByRole('tooltip').getByRole('button', { name: 'Close' }).click();

  // This fault stays until the end. That the claim's dialog still opens and can be cancelled shows
  // that the failed read has not blocked the grid.
  await sandbox.fault({ path: '/bff/v3/owned-by/me', status: 400 });
  await page.getByRole('button', { name: 'Ilvane 101D' }).click();
  await page.getByText('Something went wrong. Please try again.').waitFor();
  await pressClaim(page);
  await page.getByRole('button', { name: 'Cancel' }).click();
});
