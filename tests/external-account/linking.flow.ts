/*
 * Drives the linking of an account on X in a browser, where X's page opens as a popup and its
 * answer comes back to the app. Most tests press a button in that popup; `returnLink` instead
 * builds the answering link by hand, so that a test can load the app anew with it, as a phone does
 * that had closed the app. The tests count popups and requests to the callback address, since
 * these show which answers the app passed on to the server.
 */
import type { Page } from 'playwright-core';
import { beginMissions, openMission } from '../harness/missions';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const TWITTER = '/bff/v3/integration/twitter';
const CALLBACK = `${TWITTER}/callback`;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Presses "Connect", and gives the page of X that opens. */
async function goToX(page: Page): Promise<Page> {
  // The wait begins before the click, because a popup that opens during the click would otherwise
  // be missed.
  const [x] = await Promise.all([page.waitForEvent('popup'), button(page, 'Connect').click()]);
  return x;
}

async function openAccounts(page: Page) {
  // The Home tab shows that the app is up, so `window.phone` is used only after it.
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('ExternalAccountConnectScreen'));
}

/** The link by which X's page would send the fan back. */
async function returnLink(x: Page, username = 'tidelantern'): Promise<string> {
  // The popup event can come before X's page has loaded. The button proves that `x.url()` below is
  // its real address, from which both the origin and the state are read.
  await x.getByRole('button', { name: 'Cancel' }).waitFor();
  // Asks for a code directly instead of pressing an account button, so the popup itself sends no
  // answer to the app.
  const answer = await x.request.post(new URL('/x/allow', x.url()).href, { data: { username } });
  const { code } = (await answer.json()) as { code: string };
  // The state must be the one the app sent along: the first test shows that a link with another
  // state is ignored.
  const state = new URL(x.url()).searchParams.get('state') ?? '';
  return `tavio://twitter-auth-callback?code=${code}&state=${encodeURIComponent(state)}`;
}

test('a fan links their account on X, and no stranger can link theirs', async ({
  page,
  open,
  sandbox,
}) => {
  const opened: Page[] = [];
  page.on('popup', (popup) => opened.push(popup));
  await open({ as: 'fan@tavio.test' });
  await openAccounts(page);
  const follow = (link: string) => page.evaluate((url) => window.phone.openLink(url), link);

  // Somebody else's link, before the fan has asked for anything, and then while they are away.
  await page.getByText('Please link your account.').waitFor();
  await follow('tavio://twitter-auth-callback?code=theirs&state=theirs');
  await button(page, 'Connect').dblclick();
  await expect.poll(() => opened).toHaveLength(1);
  // The app now awaits an answer, so only the wrong state tells this link from a real one.
  await follow('tavio://twitter-auth-callback?code=theirs&state=theirs');

  await opened[0]?.getByRole('button', { name: /cardfox/ }).click();
  await hear(page, 'This account is already linked.');
  // Connect can be pressed again after the refusal, and once more after the cancelling.
  const x = await goToX(page);
  await x.getByRole('button', { name: 'Cancel' }).click();

  await (await goToX(page)).getByRole('button', { name: /tidelantern/ }).click();
  await page.getByText('Account linked successfully!').waitFor();
  await page.getByText('Tide Lantern').waitFor();
  expect(await button(page, 'Connected').isDisabled()).toBe(true);
  // One request for cardfox and one for tidelantern. The two links of a stranger and the cancelled
  // visit add none.
  expect(await sandbox.requests(CALLBACK)).toHaveLength(2);
  // One popup for each of the three visits. The poll after the double click stops at its first
  // match, so only this count shows that no second popup came later.
  expect(opened).toHaveLength(3);
  // The list must match in length too, so the refused and the cancelled visit have logged no
  // completion.
  await expect.poll(() => sandbox.logged('COMPLETE_SNS_CONNECT')).toMatchObject([{ kind: 'x' }]);
});

test('an answer from X finds its page when the phone has closed the app', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await openAccounts(page);
  const link = await returnLink(await goToX(page));

  // Loading the page drops what it held in memory, so the app has to recognise the state from what
  // outlasts a restart. `URLSearchParams` escapes the link, whose own `&` would otherwise split
  // the query.
  await page.goto(`${sandbox.url}/?${new URLSearchParams({ link })}`);
  await page.getByText('Account linked successfully!').waitFor();
  await page.getByText('Tide Lantern').waitFor();

  // The phone names the link that started the app for as long as it runs.
  await button(page, 'Go back').click();
  // Without this wait, the next search for the name could find the old screen before it has gone.
  await page.getByText('Tide Lantern').waitFor({ state: 'detached' });
  await openAccounts(page);
  await page.getByText('Tide Lantern').waitFor();
  // Opening the screen again has not handed in the starting link a second time.
  expect(await sandbox.requests(CALLBACK)).toHaveLength(1);
});

test('who can’t be sent to X is told, and its page opens for nobody who has left meanwhile', async ({
  page,
  open,
  sandbox,
}) => {
  const opened: Page[] = [];
  page.on('popup', (popup) => opened.push(popup));
  await open({ as: 'fan@tavio.test' });
  await openAccounts(page);
  await sandbox.fault({ path: `${TWITTER}/connect`, exact: true, status: 500, times: 1 });
  await button(page, 'Connect').click();
  await page.getByText('Something went wrong').waitFor();
  // The delay leaves 1.5 seconds in which the fan can go back, after the request has left and
  // before its answer arrives.
  await sandbox.fault({ path: `${TWITTER}/connect`, delayMs: 1500 });
  const answer = page.waitForResponse(`**${TWITTER}/connect`);
  const asked = page.waitForRequest(`**${TWITTER}/connect`);
  await button(page, 'Connect').click();
  await asked;
  await page.evaluate(() => window.phone.back());
  await answer;
  // A popup that must not open can't be waited for, so the page gets half a second after the
  // answer to open one.
  await page.waitForTimeout(500);
  expect(opened).toHaveLength(0);
});

async function beginMission(page: Page) {
  await openMission(page, '106 Connect');
  await page.getByRole('tooltip').getByText('Connect Account').waitFor();
}

test('a mission ends with the linked account', async ({ page, open, sandbox }) => {
  await beginMissions(sandbox, { done: 5 });
  await open({ as: 'fan@tavio.test' });
  await beginMission(page);

  await (await goToX(page)).getByRole('button', { name: /secondrow/ }).click();
  await page.getByText('Account linked successfully!').waitFor();
  // The next mission being ready to start shows that this one has ended.
  await page.getByRole('button', { name: '107 Mimora Start' }).waitFor();
  await expect
    .poll(() => sandbox.logged('COMPLETE_SNS_CONNECT'))
    .toMatchObject([{ kind: 'x', type: 'start' }]);
});

test('a mission ends also when the phone has closed the app meanwhile', async ({
  page,
  open,
  sandbox,
}) => {
  await beginMissions(sandbox, { done: 5 });
  await open({ as: 'fan@tavio.test' });
  await beginMission(page);
  // The reload below must keep not only the state but also that the linking was begun from a
  // mission.
  const link = await returnLink(await goToX(page), 'secondrow');

  await page.goto(`${sandbox.url}/?${new URLSearchParams({ link })}`);
  await page.getByText('Account linked successfully!').waitFor();
  await page.getByRole('button', { name: '107 Mimora Start' }).waitFor();
});
