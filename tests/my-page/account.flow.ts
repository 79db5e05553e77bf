/*
 * Walks through deleting an account and through the switches for pushes and marketing, in a
 * browser against the sandbox. The tests start with openAccount, which opens the app as the fan
 * and taps on to the account. From there they compare what the page shows with the requests that
 * the sandbox has counted for ME. A fault has to be set before the tap whose request it should
 * hit, and one with times: 1 is used up by that request, so the next try gets through.
 */
import type { Page } from 'playwright-core';
import { expect, test, type OpenOptions, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';
import { logIn } from './logIn';

const ME = '/bff/v3/users/me';
/**
 * exact also makes capitals count. "Delete Account" on the page opens the dialog, "Delete account"
 * in the dialog confirms, and without exact one name would find both.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const landing = (page: Page) => button(page, 'Start Tavio');
/**
 * Counts what the sandbox was asked, whatever it answered: a DELETE refused with 500 counts as
 * well.
 */
const deletions = async (sandbox: TestSandbox) =>
  (await sandbox.requests(ME)).filter(({ method }) => method === 'DELETE').length;

async function openAccount(page: Page, open: (options: OpenOptions) => Promise<void>) {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/my' });
  // Home, which lies beneath, may not have asked yet.
  await page.evaluate(() => window.phone.permission('notification', 'granted'));
  // The date shows that the account has been drawn, so callers can tap straight away.
  await button(page, 'My account').tap();
  await page.getByText('2003.04.18').waitFor();
}

test('an account is deleted by nobody’s slip, and leaves nothing on the phone', async ({
  page,
  open,
  sandbox,
}) => {
  await openAccount(page, open);
  // A locator searches anew at each use. This one is made before there is a dialog, and serves for
  // the second dialog too.
  const confirm = button(page, 'Delete account');
  await button(page, 'Delete Account').tap();
  expect(await confirm.isDisabled()).toBe(true);
  await page.getByRole('checkbox').tap();
  // Both presses reach the dialog, however busy the browser is.
  const slipped = await confirm.elementHandle();
  // The handle stays with the button itself, so the late click goes to it even while its dialog is
  // closing, where a locator would search again. Both clicks run inside the page, which keeps them
  // about 100 ms apart regardless of the test's own round trips.
  await button(page, 'Cancel').evaluate((cancel: HTMLElement, slip) => {
    cancel.click();
    setTimeout(() => (slip as HTMLElement).click(), 100);
  }, slipped);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // A DELETE sent by mistake needs time to arrive, or the count of 0 would pass too early.
  await page.waitForTimeout(600);
  expect(await deletions(sandbox)).toBe(0);

  await button(page, 'Delete Account').tap();
  // The tick from the cancelled dialog must not carry over to this one.
  expect(await confirm.isDisabled()).toBe(true);
  await page.getByRole('checkbox').tap();
  // The delay holds the answer back long enough to see the progress bar and press Escape
  // meanwhile. The deletion goes through all the same, with one request.
  await sandbox.fault({ path: ME, method: 'DELETE', delayMs: 800, times: 1 });
  await confirm.tap();
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
  await page.keyboard.press('Escape');
  await landing(page).waitFor();
  expect(await deletions(sandbox)).toBe(1);
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toMatch(/tidelantern|fan@tavio|1001/);

  // The same address is now asked for its agreements, as at a first sign-in.
  await logIn(page, sandbox, 'fan@tavio.test');
  await page.getByRole('checkbox', { name: 'I agree to all' }).waitFor();
});

test('a deletion whose answer got lost is noticed, and one that failed is told', async ({
  page,
  open,
  sandbox,
}) => {
  await openAccount(page, open);
  // The first DELETE fails on the server, so the message comes and the account is still there.
  await sandbox.fault({ path: ME, method: 'DELETE', status: 500, times: 1 });
  await button(page, 'Delete Account').tap();
  await page.getByRole('checkbox', { name: 'I agree with the above' }).tap();
  await button(page, 'Delete account').tap();
  await page.getByText('Something went wrong. Please try again.').waitFor();
  await page.getByText('2003.04.18').waitFor();

  // Not by a fault of the sandbox, after which browsers ask a second time by themselves.
  await page.route(`**${ME}`, async (route) => {
    // Reads of the same path pass untouched. For the DELETE, fetch lets the server carry it out,
    // and abort then gives the page a network error in place of the answer.
    if (route.request().method() !== 'DELETE') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Delete Account').tap();
  expect(await button(page, 'Delete account').isDisabled()).toBe(true);
  await page.getByRole('checkbox').tap();
  await button(page, 'Delete account').tap();
  await landing(page).waitFor();
  // One was refused with 500, and one was carried out without the page getting its answer.
  expect(await deletions(sandbox)).toBe(2);
});

test('the switches follow the system and the server, who also tells those that send pushes', async ({
  page,
  open,
  sandbox,
}) => {
  // The system's settings ask whether pushes may come.
  page.on('dialog', (question) => void question.accept());
  await openAccount(page, open);
  const push = page.getByRole('switch', { name: 'Push notifications' });
  const marketing = page.getByRole('switch', { name: 'Allow marketing permissions' });
  const isOn = (one: typeof push) => one.getAttribute('aria-checked');
  await expect.poll(() => isOn(push)).toBe('true');
  // The tap by itself turns nothing off: the permission is still granted, so the switch stays on.
  await push.tap();
  expect(await isOn(push)).toBe('true');
  // The same answer comes twice on purpose. The second return to the app changes nothing, and the
  // log below must still hold one entry, since toMatchObject also compares the length of a list.
  for (const answer of ['denied', 'denied'] as const) {
    await page.evaluate((given) => {
      window.phone.appState('background');
      window.phone.permission('notification', given);
      window.phone.appState('active');
    }, answer);
    await expect.poll(() => isOn(push)).toBe('false');
  }
  await expect
    .poll(() => sandbox.logged('CLICK_PUSH_NOTIFICATION'))
    .toMatchObject([{ status: 'off', from: 'email' }]);

  // Gives the value sent last, or undefined as long as none was sent, which lets the polls below
  // go on waiting.
  const consentTag = async () =>
    (await sandbox.events('push-audience'))
      .map(({ body }) => body as { key?: string; value?: string })
      .filter(({ key }) => key === 'isMarketingConsented')
      .at(-1)?.value;
  // The server refuses the first withdrawal, so the switch has to show consent still. The second
  // one gets through.
  await sandbox.fault({ path: ME, method: 'PUT', status: 500, times: 1 });
  await marketing.tap();
  await button(page, 'Yes, I will withdraw').tap();
  await hear(page, 'Something went wrong. Please try again.');
  expect(await isOn(marketing)).toBe('true');

  await marketing.tap();
  await button(page, 'Yes, I will withdraw').tap();
  await page.getByText('You denied the marketing permission').waitFor();
  await expect.poll(() => isOn(marketing)).toBe('false');
  await expect.poll(consentTag).toBe('false');
  // Consenting again asks no question, unlike withdrawing.
  await marketing.tap();
  await expect.poll(() => isOn(marketing)).toBe('true');
  await expect.poll(consentTag).toBe('true');
});
