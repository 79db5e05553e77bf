import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const fan = 'fan@tavio.test';
const FAILURE = "There's a problem for a while";
const ISSUE_CODE = '/bff/v3/users/login-by-qr/issue-otp';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
const shows = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();
const setOnline = (page: Page, isOnline: boolean) =>
  page.evaluate((value) => window.phone.online(value), isOnline);

/** The web shop on another device, with the link that it shows for the phone. */
async function openShop(page: Page, { url }: TestSandbox) {
  const shop = await page.context().newPage();
  await shop.goto(`${url}/web-shop/login`);
  const link = (await shop.getByRole('link').textContent())!;
  // Browsers draw pages in the background only now and then.
  await page.bringToFront();
  return { shop, link };
}

/** What the screen has reported about itself, oldest first. */
const reported = async (sandbox: TestSandbox) =>
  (await sandbox.logged(/_LOGIN_/)).map(({ event }) => event);

test('another device logs in with the code that the phone shows for its ticket', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: fan, link: (await openShop(page, sandbox)).link });
  await page.getByText('tidelantern').waitFor();
  await press(page, 'Continue');
  await page.getByText(/^\d{6}$/).waitFor();

  // The shop's page was loaded again, so its ticket is another one.
  const { shop, link } = await openShop(page, sandbox);
  await page.evaluate((next) => window.phone.openLink(next), link);
  await press(page, 'Continue');
  const code = await page.getByText(/^\d{6}$/).textContent();
  await shop.getByLabel('The code on your phone').fill(code!);
  await shop.getByRole('button').tap();
  await shows(shop, 'Logged in as tidelantern');

  await press(page, 'Confirm');
  await page.getByRole('tablist').waitFor();
  const codeShown = ['VIEW_LOGIN_REMOTE', 'CLICK_LOGIN_REMOTE_CTA', 'VIEW_LOGIN_AUTH'];
  await expect
    .poll(() => reported(sandbox))
    .toEqual([...codeShown, ...codeShown, 'CLICK_LOGIN_AUTH_CTA']);
});

test('offline nothing is sent; back online, trying again gets a code', async ({
  page,
  open,
  sandbox,
}) => {
  const { link } = await openShop(page, sandbox);
  const countRequests = async () => (await sandbox.requests(ISSUE_CODE)).length;
  await open({ as: fan, link });
  await page.getByText('tidelantern').waitFor();
  await setOnline(page, false);
  await shows(page, FAILURE);
  await press(page, 'Try again');
  await setOnline(page, true);
  await shows(page, FAILURE);
  expect(await countRequests()).toBe(0);

  await press(page, 'Try again');
  await shows(page, 'Enter the verification code.');
  await setOnline(page, false);
  await shows(page, FAILURE);
  await setOnline(page, true);
  await press(page, 'Try again');
  await shows(page, 'Enter the verification code.');
  expect(await countRequests()).toBe(2);

  await press(page, 'Close');
  await page.getByRole('tablist').waitFor();
  await expect.poll(async () => (await reported(sandbox)).at(-1)).toBe('CLICK_LOGIN_AUTH_CANCEL');
});

test('a refused ticket and an answer without a code are failures; a number is a code', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: fan, link: 'tavio://ticket-login' });
  await press(page, 'Continue');
  await shows(page, FAILURE);
  expect(await sandbox.requests(ISSUE_CODE)).toMatchObject([
    { status: 404, body: { ticket: '-1' } },
  ]);

  const answers = [{}, { otp: 42001 }];
  await page.route(`**${ISSUE_CODE}`, (route) => route.fulfill({ json: answers.shift() }));
  await press(page, 'Try again');
  await expect.poll(() => answers.length).toBe(1);
  await shows(page, FAILURE);
  await page.evaluate(() => window.phone.back());
  await page.getByRole('tablist').waitFor();
  await expect.poll(async () => (await reported(sandbox)).at(-1)).toBe('CLICK_LOGIN_REMOTE_CANCEL');

  await page.evaluate(() => window.phone.openLink('tavio://ticket-login?t=next'));
  await press(page, 'Continue');
  await shows(page, '42001');
});
