/*
 * Checks the page with the fan's QR code and the event stream that brings rewards while it is
 * open. booth plays the device that reads the code: through the sandbox it hands out rewards or
 * ends the stream, and it tells how many phones heard. Rewards are sent after untilHeard, because
 * a stream that is not yet connected would miss them. The methods that asked returns tell the
 * stream's story in order, GET for opening and DELETE for closing.
 */
import type { Page, Response } from 'playwright-core';
import { renderSVG } from 'uqr';
import { expect, test, type TestSandbox } from '../harness';

const FAN = 'fan@tavio.test';
const STREAM = '/bff/v3/event-stream';
const asFan = { as: FAN, link: 'tavio://vellora/collect' };

const openCode = (page: Page) =>
  page.evaluate(() => window.phone.open('MyQRCodeScreen', undefined));
const code = (page: Page) => page.getByRole('img', { name: 'My QR Code' });
const countSummaries = async (sandbox: TestSandbox) =>
  (await sandbox.requests('/bff/v3/vossel-summaries')).length;
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** What a booth does with the code that it has read. Gives how many phones have heard of it. */
const booth = async (sandbox: TestSandbox, visit: object) =>
  (await sandbox.control<{ phones: number }>('POST', 'booth', { to: FAN, ...visit })).phones;
/**
 * A visit without rewards just asks for the number of listeners. It has to be exactly 1, so a
 * second stream left open would fail as well as none.
 */
const untilHeard = (sandbox: TestSandbox) => expect.poll(() => booth(sandbox, {})).toBe(1);
const asked = async (sandbox: TestSandbox) =>
  (await sandbox.requests(STREAM)).map(({ method }) => method);

test('rewards show one after the other, whatever becomes of the stream', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await expect.poll(() => countSummaries(sandbox)).toBeGreaterThan(0);
  await openCode(page);
  await untilHeard(sandbox);
  const before = await countSummaries(sandbox);

  // Both visits go into one queue: the reward of the second shows after the poster of the first.
  // No dialog is awaited for the hologram. The button reads Next while more are waiting, and Close
  // on the last.
  await booth(sandbox, {
    rewards: [
      { kind: 'vossel' },
      { kind: 'hologram', title: 'Of tomorrow' },
      { title: 'A poster' },
    ],
  });
  await booth(sandbox, { rewards: [{ kind: 'badge' }] });
  await page.getByRole('dialog', { name: '101D' }).waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Next').click();
  await page.getByRole('dialog', { name: 'A poster' }).waitFor();
  await button(page, 'Next').click();
  await page.getByRole('dialog', { name: 'Fan Meeting' }).waitFor();
  await button(page, 'Close').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The rewards have made the app read the summaries again.
  await expect.poll(() => countSummaries(sandbox)).toBeGreaterThan(before);

  // The server ends the stream, and then cannot be reached.
  await sandbox.fault({ path: STREAM, method: 'GET', drop: true, times: 2 });
  // Two attempts to connect are dropped, so the app has to keep trying until a later one holds.
  await booth(sandbox, { end: true });
  await untilHeard(sandbox);
  // The new connection must not show the earlier rewards again.
  expect(await page.getByRole('dialog').count()).toBe(0);
  await booth(sandbox, { rewards: [{ title: 'A towel' }] });
  await page.getByRole('dialog', { name: 'A towel' }).waitFor();
  await button(page, 'Close').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  // Closing the channel would end the next stream too, if that began before.
  await sandbox.fault({ path: STREAM, method: 'DELETE', delayMs: 1_000 });
  await page.keyboard.press('Escape');
  await code(page).waitFor({ state: 'detached' });
  await openCode(page);
  // Just the last two are compared, as the first connection and the later ones have left GETs
  // before them.
  await expect.poll(async () => (await asked(sandbox)).slice(-2)).toEqual(['DELETE', 'GET']);
});

test('the code is the bare guid, and needs no network', async ({ page, open, sandbox }) => {
  await open(asFan);
  const isMe = (answer: Response) => answer.url().endsWith('/bff/v3/users/me') && answer.ok();
  // The wait starts together with the opening, since the answer could otherwise arrive before
  // anybody listens for it.
  const [me] = await Promise.all([page.waitForResponse(isMe), openCode(page)]);
  const { profile } = (await me.json()) as { profile: { guid: string } };
  await code(page).waitFor();
  const drawn = await code(page).locator('path').getAttribute('d');
  // The guid is drawn again here and must give the same path, so anything added to it in the code
  // would show. The border is 0 because a margin would shift the coordinates.
  expect(renderSVG(profile.guid, { border: 0 })).toContain(`d="${drawn}"`);

  await untilHeard(sandbox);
  await page.evaluate(() => window.phone.online(false));
  // Losing the network closes the stream, while the code stays on the screen.
  await expect.poll(() => asked(sandbox)).toEqual(['GET', 'DELETE']);
  await code(page).waitFor();
  await page.keyboard.press('Escape');
  await code(page).waitFor({ state: 'detached' });
  await openCode(page);
  await code(page).waitFor();
  // Opened again without a network, the code is drawn but no connection is tried.
  expect(await asked(sandbox)).toEqual(['GET', 'DELETE']);
  await page.evaluate(() => window.phone.online(true));
  await untilHeard(sandbox);

  // Meanwhile the connection may have broken without a word.
  await page.evaluate(() => window.phone.appState('background'));
  await page.evaluate(() => window.phone.appState('active'));
  // The third entry came with the network, the fourth with the return to the foreground. No DELETE
  // lies between them, yet one listener must remain.
  await expect.poll(() => asked(sandbox)).toEqual(['GET', 'DELETE', 'GET', 'GET']);
  await untilHeard(sandbox);

  // Nor does anybody tell what a booth gave then. The cards are read anew on the way to them.
  const before = await countSummaries(sandbox);
  await page.keyboard.press('Escape');
  await expect.poll(() => countSummaries(sandbox)).toBeGreaterThan(before);
});

test('who could not be read can be tried again', async ({ page, open, sandbox }) => {
  await open(asFan);
  await page.getByRole('tab', { name: 'Collect' }).waitFor();
  await sandbox.fault({ path: '/bff/v3/users/me', exact: true, status: 400 });
  // The notices fail as well, so that their page offers Refresh.
  await sandbox.fault({ path: '/bff/v3/notices', status: 400 });
  await page.evaluate(() => window.phone.open('NoticeListScreen', undefined));
  // This forgets the user too.
  await button(page, 'Refresh').click();
  const refused = async () =>
    (await sandbox.requests('/bff/v3/users/me')).filter(
      ({ method, status }) => method === 'GET' && status === 400,
    ).length;
  // The user must have been asked for and refused before the code opens, or it could still be
  // drawn.
  await expect.poll(refused).toBeGreaterThan(0);
  await openCode(page);
  await button(page, 'Try again').waitFor();
  await sandbox.endFaults();
  await button(page, 'Try again').click();
  await code(page).waitFor();
  await untilHeard(sandbox);
});
