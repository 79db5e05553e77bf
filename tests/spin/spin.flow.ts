/*
 * Plays the spin page as a fan does: choose a card, agree to send it, and be led to the sixteen
 * cards. chooseCard, spin and isLedToPick are the steps that most tests share. Between them the
 * sandbox delays, refuses or hangs either the relay that sends the card or the spin that follows
 * it, and the page is left or loaded anew. The recorded requests then show whether a round was
 * started, repeated or aborted.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const FAN = 'fan@tavio.test';
const SPIN = '/bff/v3/spin';
const RELAY = '/bff/v3/json-rpc';
const link = 'tavio://vellora/collect/vossel/spin';

/**
 * The exact match applies to strings; a regular expression is matched as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const shows = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();
const back = (page: Page) => page.evaluate(() => window.phone.back());
/**
 * The sandbox also returns what lies below the path, so the filter keeps one address: '' stands
 * for the spin itself, '/pre-sign' for the step before it.
 */
const requests = async (sandbox: TestSandbox, path: string) =>
  (await sandbox.requests(SPIN)).filter((one) => one.path === SPIN + path);

/**
 * The fan may own several cards that fit, so the first is taken. The image appears once the choice
 * is on the page, and only then may "Spin" be pressed.
 */
async function chooseCard(page: Page, card: RegExp, select = 'Select an Vossel') {
  await button(page, select).tap();
  await page.getByRole('button', { name: card }).first().tap();
  await page.getByRole('img', { name: card }).waitFor();
}

/** Chooses a card and agrees to send it. */
async function spin(page: Page) {
  await chooseCard(page, /^Ilvane 102D/);
  await button(page, 'Spin').tap();
  await button(page, 'Confirm').tap();
}

/** The page of the sixteen cards covers the spin's own. */
const isLedToPick = (page: Page) => page.getByText('Spin Ticket').waitFor({ state: 'hidden' });

test('a fan gives a card for a ticket, once, and is led to the sixteen cards', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  await shows(page, 'Select an Vossel you want to Spin');
  await chooseCard(page, /^Ilvane 102D/);
  await shows(page, 'Spin with the Mirage01 season Vossel');

  // Whoever changes their mind at the last moment sends nothing.
  await button(page, 'Spin').dblclick();
  await page.getByRole('checkbox').tap();
  await button(page, 'Cancel').tap();
  // This tries to hit "Confirm" while the question is closing. The button may be gone already, so
  // a miss within 100 ms is accepted; what counts is that no pre-sign follows.
  await button(page, 'Confirm')
    .tap({ timeout: 100 })
    .catch(() => undefined);
  await button(page, 'Confirm').waitFor({ state: 'hidden' });
  expect(await requests(sandbox, '/pre-sign')).toEqual([]);

  await button(page, 'Spin').tap();
  // The tick from the cancelled question must not survive, or a fan who said no would have agreed
  // for good.
  expect(await page.getByRole('checkbox').isChecked()).toBe(false);
  // The delay keeps the round at work long enough to see the progress and to press back in the
  // middle of it, which must not stop it.
  await sandbox.fault({ path: SPIN, exact: true, delayMs: 1500 });
  await button(page, 'Confirm').dblclick();
  await page.getByRole('progressbar').waitFor();
  await back(page);
  await isLedToPick(page);
  // Two quick presses on "Confirm" must start one round, as a second could give away another card.
  expect(await requests(sandbox, '/pre-sign')).toHaveLength(1);
  expect(await requests(sandbox, '')).toMatchObject([{ status: 200, encrypted: true }]);

  await expect
    .poll(() => sandbox.logged(/^(VIEW|CLICK)_SPIN_(MAIN|SELECT)/))
    .toMatchObject([
      { event: 'VIEW_SPIN_MAIN', available_tickets: 2 },
      { event: 'CLICK_SPIN_SELECT' },
      { event: 'VIEW_SPIN_SELECT_VOSSEL_CONFIRM', vossel_member: 'Ilvane' },
      { event: 'CLICK_SPIN_SELECT_VOSSEL_CONFIRM_CTA', type: 'free' },
      { event: 'CLICK_SPIN_SELECT_VOSSEL_CONFIRM_CTA' },
    ]);
});

test('no line of the question in Chinese is a single character', async ({ page, open }) => {
  // A narrow screen makes the question wrap, and short last lines come from that.
  await page.setViewportSize({ width: 340, height: 720 });
  await open({ as: FAN, lang: 'zh-TW', link });
  await chooseCard(page, /^Ilvane 102D/, '選擇 Vossel');
  await button(page, 'Spin').tap();
  const question = page
    .getByRole('dialog')
    .getByText(/送出後無法取消/)
    .last();
  await question.waitFor();
  // Lines break elsewhere in a fallback font, so measuring has to wait for the real one.
  await page.evaluate(() => document.fonts.ready);
  // Measures each character by itself and counts those with the same top edge as one line. With 12
  // characters at top 300 and 3 at top 324 the result is [12, 3], and the shortest line is 3. It
  // relies on the text being the element's first child.
  const lengths = await question.evaluate(({ firstChild: text }) => {
    const lines: Record<number, number> = {};
    const letter = document.createRange();
    for (let at = 0; at < text!.textContent!.length; at += 1) {
      letter.setStart(text!, at);
      letter.setEnd(text!, at + 1);
      const { top } = letter.getBoundingClientRect();
      lines[top] = (lines[top] ?? 0) + 1;
    }
    return Object.values(lines);
  });
  // A full stop comes on top.
  expect(Math.min(...lengths)).toBeGreaterThan(2);
});

test('an app that was closed in the middle of a round tells of the pick when it starts again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  await sandbox.fault({ path: SPIN, exact: true, hang: true });
  await spin(page);
  // The request must have arrived before the app is closed, otherwise the round would be cut short
  // at an earlier step.
  await expect.poll(() => requests(sandbox, '')).toHaveLength(1);
  await sandbox.endFaults();

  // The Main tab tells of it, and whoever goes to spin again is led there.
  await page.goto(`${sandbox.url}/?as=${FAN}`);
  await button(page, 'A Spin is in progress!').waitFor();
  // The first entry is the request that hung, whatever became of it. The second was sent by the
  // new start itself, without any press of the fan.
  expect(await requests(sandbox, '')).toMatchObject([{}, { status: 200 }]);
  await page.evaluate((to) => window.phone.openLink(to), link);
  await page.getByRole('radio').first().waitFor();
});

test('a card whose round was cut short before it left can be given again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  await sandbox.fault({ path: RELAY, hang: true });
  await spin(page);
  // Waits until the app has turned to the relay, so the round is cut short at the sending and not
  // before it.
  await expect.poll(() => sandbox.requests(RELAY)).not.toHaveLength(0);
  await sandbox.endFaults();

  await page.goto(`${sandbox.url}/?as=${FAN}&link=${link}`);
  await spin(page);
  await isLedToPick(page);
  // The new round goes through without an abort of the one that was cut short.
  expect(await requests(sandbox, '/abort')).toEqual([]);
});

test('a fan who leaves right after their press gives nothing away', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  await chooseCard(page, /^Ilvane 102D/);
  // With this key set there is no question, so the press on "Spin" alone starts the round and
  // going back has to stop it in time.
  await page.evaluate(() =>
    localStorage.setItem('kv.IS_SPIN_VOSSEL_SEND_DIALOG_DO_NOT_SHOW', 'true'),
  );
  await button(page, 'Spin').tap();
  await back(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // That a request does not come can't be polled for, so half a second is left in which it would
  // have shown up.
  await page.waitForTimeout(500);
  expect(await requests(sandbox, '/pre-sign')).toEqual([]);
});

test('a spin that fails after the card has gone is made up for by "Refresh"', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  // The refusal hits the spin itself, after the relay has taken the card, so "Refresh" has to
  // finish the round instead of offering the card again.
  await sandbox.fault({ path: SPIN, exact: true, status: 400, code: 'BAD_REQUEST' });
  await spin(page);
  await button(page, 'Refresh').waitFor();
  await sandbox.endFaults();
  await button(page, 'Refresh').tap();
  // The spin page has to be there first: waiting for its text to be hidden would pass at once on a
  // page that is still empty.
  await page.getByText('Spin Ticket').waitFor({ state: 'attached' });
  await isLedToPick(page);
});

test('a fan who turns away from such a failure is told of their pick', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  await sandbox.fault({ path: SPIN, exact: true, status: 400, code: 'BAD_REQUEST' });
  await spin(page);
  await button(page, 'Refresh').waitFor();
  await sandbox.endFaults();
  await back(page);
  await button(page, 'A Spin is in progress!').waitFor();
});

test('a card that could not be sent is still there to try again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link });
  // Here the relay refuses, so the card never leaves and the round has to be aborted, once, before
  // another try.
  await sandbox.fault({ path: RELAY, status: 403 });
  await spin(page);
  await shows(page, 'Transactions failed');
  await back(page);
  await button(page, 'Refresh').tap();
  await shows(page, 'Spin with the Mirage01 season Vossel');
  expect(await requests(sandbox, '/abort')).toMatchObject([{ status: 200 }]);

  await sandbox.endFaults();
  // No card is chosen again: the one from the failed round is still selected.
  await button(page, 'Spin').tap();
  await button(page, 'Confirm').tap();
  await isLedToPick(page);
});

test('without a ticket a spin costs points, and some seasons have none', async ({ page, open }) => {
  await open({ as: FAN, link: 'tavio://ondrel/collect/vossel/spin' });
  await chooseCard(page, /^Tevrin 101D/);
  await shows(page, "Harbor02 season's Vossel is not available to Spin.");
  // The price is shown, yet the season rules the card out, so the button has to stay disabled
  // until another card takes its place.
  expect(await button(page, '300 Spin').isDisabled()).toBe(true);
  await button(page, 'Remove Tevrin 101D').tap();
  await chooseCard(page, /^Oskell 101D/);
  await button(page, '300 Spin').tap();
  await button(page, 'Confirm').tap();
  await isLedToPick(page);
});

test('a fan without tickets and points is shown where to get some', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'linked@tavio.test', link });
  await shows(page, 'You have no Spin Tickets left');
  expect(await button(page, 'Select an Vossel').isDisabled()).toBe(true);
  await button(page, 'Go to Recharge Points').waitFor();
  await page.getByRole('tooltip').tap();
  await page.getByRole('tooltip').waitFor({ state: 'hidden' });
  await expect.poll(() => sandbox.logged('CLICK_SPIN_POINT_ICON_WEBSHOP')).toHaveLength(1);

  // Points are hidden while the store has yet to approve this version.
  await sandbox.control('POST', 'remote-config', { deployed_version: '1.0.0' });
  // Loading the page anew lets the app start with the changed configuration.
  await page.goto(`${sandbox.url}/?as=linked@tavio.test&link=${link}`);
  await shows(page, 'You have no Spin Tickets left');
  // Counting doesn't wait, so the text above has to appear first; on an empty page the count would
  // be 0 in any case.
  expect(await button(page, /points/).count()).toBe(0);
  expect(await button(page, 'Go to Recharge Points').count()).toBe(0);
});

test('a ticket that is due arrives, though each answer takes longer than a second', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'spin', { to: FAN, tickets: 2, secondsToNext: 8 });
  await open({ as: FAN, link });
  await shows(page, 'Select an Vossel you want to Spin');
  // Set after the page has loaded, so the slow answers meet the later reads, around the moment
  // when the ticket falls due after 8 seconds.
  await sandbox.fault({ path: `${SPIN}/tickets`, delayMs: 1800 });
  await shows(page, 'Max');
});

test('what can’t be refreshed stays', async ({ page, open, sandbox }) => {
  await open({ as: FAN, link });
  await shows(page, 'Select an Vossel you want to Spin');

  // Without an exact match the fault also covers the tickets below this path, which are read again
  // when the app returns to the foreground.
  await sandbox.fault({ path: SPIN, status: 400 });
  await page.evaluate(() => {
    window.phone.appState('background');
    window.phone.appState('active');
  });
  await expect
    .poll(async () => (await requests(sandbox, '/tickets/vellora')).at(-1)?.status)
    .toBe(400);
  // The text is on the page already, so the check would pass before the failure had any effect.
  // The pause gives the app time to react to it.
  await page.waitForTimeout(500);
  await shows(page, 'Select an Vossel you want to Spin');
});
