/*
 * Checks which tab of Home is focused: at the start, after links and back, when the artist
 * changes, and when the Start challenge is answered late or not at all. The tests prepare
 * challenges and faults in the sandbox before they open the app, and read the focus through one
 * helper. As the app may turn to Start by itself, checks that it stays elsewhere first wait for
 * the Start button, some of them for half a second more.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { beginMissions, openMission, press } from '../harness/missions';

const START_CHALLENGE = '/bff/v4/attendances';
/** After 10 s the app would ask again. */
const LATE = { path: START_CHALLENGE, delayMs: 7000 };

/**
 * Home's own tabs are buttons with `aria-selected`, unlike the app's main tabs, which have the
 * role "tab". Exactly one may match, or `innerText` throws.
 */
const focusedTab = (page: Page) => page.locator('[aria-selected=true][role=button]').innerText();

test('Home begins with the Start challenge where there is one, and follows the artist', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'missions@tavio.test' });
  await expect.poll(() => focusedTab(page)).toBe('Start');
  await page.getByRole('button', { name: 'Grid' }).click();
  await expect.poll(() => focusedTab(page)).toBe('Grid');
  await page.evaluate(() => window.phone.back());
  await expect.poll(() => focusedTab(page)).toBe('Start');
  // One event in all: the focus that Start got by itself and through back must not be logged as a
  // click.
  await expect.poll(() => sandbox.logged('CLICK_HOME_TAB')).toMatchObject([{ tab_name: 'grid' }]);

  // A link has asked for another tab than Start.
  await page.goto(`${sandbox.url}/?as=missions@tavio.test&link=tavio://grid`);
  await expect.poll(() => focusedTab(page)).toBe('Grid');
});

test('without a Start challenge there is no tab for it, and back leads to the news', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: START_CHALLENGE, status: 500 });
  await open({ as: 'missions@tavio.test' });
  await expect.poll(() => focusedTab(page)).toBe('Main');
  expect(await page.getByRole('button', { name: 'Start' }).count()).toBe(0);
  await page.getByRole('button', { name: 'Solvane' }).click();
  await expect.poll(() => focusedTab(page)).toBe('Solvane');
  // With a challenge, back leads to Start; here it has to fall back to Main.
  await page.evaluate(() => window.phone.back());
  await expect.poll(() => focusedTab(page)).toBe('Main');
});

test('a link to Start leads a fan without a challenge to the news', async ({ page, open }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://start' });
  await expect.poll(() => focusedTab(page)).toBe('Main');
  expect(await page.getByText('The challenge period has ended').count()).toBe(0);
});

test('a link to a challenge that has ended says so', async ({ page, open, sandbox }) => {
  // An end of -1 hours lies an hour in the past, so the link meets a challenge that is over, not a
  // fan without one as in the test before.
  await beginMissions(sandbox, { done: 2, hours: -1 });
  await open({ as: 'fan@tavio.test', link: 'tavio://start' });
  await page.getByText('The challenge period has ended').waitFor();
  await expect.poll(() => focusedTab(page)).toBe('Main');
  await expect
    .poll(() => sandbox.logged('TOAST_START_TIMEOUT'))
    .toMatchObject([{ path: 'start_tab', member: 'Ilvane' }]);
});

test('a link to another artist’s votes shows them, though a Start challenge runs there', async ({
  page,
  open,
}) => {
  const follow = (link: string) => page.evaluate((to) => window.phone.openLink(to), link);
  const start = page.getByRole('button', { name: 'Start', exact: true });
  await open({ as: 'fan@tavio.test' });
  await expect.poll(() => focusedTab(page)).toBe('Main');
  for (const [path, tab] of [
    ['solvane', 'Solvane'],
    ['news', 'Main'],
  ]) {
    await follow(`tavio://ondrel/${path}`);
    await start.waitFor();
    // The Start button shows that the challenge is known. The pause gives an unwanted turn to
    // Start time to happen; a poll would pass at once on the tab that is still right.
    await page.waitForTimeout(500);
    expect(await focusedTab(page)).toBe(tab);
    await follow('tavio://vellora');
    // Vellora has no challenge for this fan. Unless the button is gone first, the next wait for it
    // could pass on the old one.
    await start.waitFor({ state: 'detached' });
  }
  // Another page may lie between.
  await follow('tavio://vellora/shop');
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await follow('tavio://vellora/solvane');
  await expect.poll(() => focusedTab(page)).toBe('Solvane');
  // The same tab is already focused, so only the artist changes, and the link must still count as
  // asking for the votes.
  await follow('tavio://ondrel/solvane');
  await start.waitFor();
  await page.waitForTimeout(500);
  expect(await focusedTab(page)).toBe('Solvane');
  await follow('tavio://vellora');
  await start.waitFor({ state: 'detached' });
  // Whoever names no tab comes to the challenge.
  await follow('tavio://ondrel');
  await expect.poll(() => focusedTab(page)).toBe('Start');
});

test('a mission that leads to the votes keeps nobody there with the next artist', async ({
  page,
  open,
  sandbox,
}) => {
  await beginMissions(sandbox, { artistId: 'ondrel', done: 4 });
  // The next artist needs a challenge too, or there would be no Start tab to turn to at the end.
  await beginMissions(sandbox, { artistId: 'vellora' });
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/start' });
  // With four missions done, the slot to press is "105 Vote"; `openMission` takes its first three
  // characters to wait for "105 Mission".
  await openMission(page, '105 Vote');
  await expect.poll(() => focusedTab(page)).toBe('Solvane');
  await press(page, 'Ondrel, Select');
  await press(page, 'Vellora');
  await expect.poll(() => focusedTab(page)).toBe('Start');
});

test('the news don’t wait for the Start challenge, which takes the fan along when it comes', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault(LATE);
  await open({ as: 'missions@tavio.test' });
  await expect.poll(() => focusedTab(page)).toBe('Main');
  await expect.poll(() => focusedTab(page)).toBe('Start');

  // The fault is still in force, so the challenge comes late again. This time the link has named
  // the news, and the new tab must not take the fan along.
  await page.goto(`${sandbox.url}/?as=missions@tavio.test&link=tavio://news`);
  await expect.poll(() => focusedTab(page)).toBe('Main');
  await page.getByRole('button', { name: 'Start' }).waitFor();
  await page.waitForTimeout(500);
  expect(await focusedTab(page)).toBe('Main');
});

test('Home turns to Start once the check-in is closed that lay above it', async ({
  page,
  open,
  sandbox,
}) => {
  await beginMissions(sandbox);
  await sandbox.control('POST', 'attendance', { to: 'fan@tavio.test', artistId: 'ondrel' });
  await sandbox.fault(LATE);
  const closeCheckIn = async () => {
    const close = page.getByRole('dialog').getByRole('button', { name: 'Close' });
    await close.waitFor();
    // Start is there while the check-in is still open, so the challenge has been answered. The
    // focus has to stay on Main until the dialog is closed.
    await page.getByRole('button', { name: 'Start', exact: true }).waitFor();
    expect(await focusedTab(page)).toBe('Main');
    await close.click();
    await expect.poll(() => focusedTab(page)).toBe('Start');
  };
  await open({ as: 'fan@tavio.test', prompts: ['check-in'] });
  await closeCheckIn();
  // The same has to hold for a change of artist while the app runs, again with a late answer.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel'));
  await closeCheckIn();
});
