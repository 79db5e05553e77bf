/*
 * Drives signing up and signing in through the real pages, with the sandbox supplying the mailed
 * codes and the failures. The helpers are steps that rely on the page the step before them leaves
 * behind: enterEmail starts at the "Start Tavio" button and ends when the mail is announced, and
 * typeCode then reads that mail from the sandbox. Faults and routes are set just before the step
 * that should meet them. The tests then look for the tabs, or count the recorded requests to see
 * that nothing was sent twice.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const tabs = (page: Page) => page.getByRole('tab', { name: 'Home' });
const next = (page: Page) => page.getByRole('button', { name: 'Next' });

/**
 * Waiting for the "sent to" notice matters: typeCode asks the sandbox for the mail just once,
 * without polling.
 */
async function enterEmail(page: Page, email: string) {
  await page.getByRole('button', { name: 'Start Tavio' }).click();
  await page.getByPlaceholder('Enter Email').fill(email);
  await next(page).click();
  await page.getByText(`sent to ${email}`).waitFor();
}

/**
 * Takes the first mail listed for the address and throws if there is none. The code is typed by
 * keyboard after a click into the first box, so moving on from box to box is left to the page. The
 * code is returned for a test that needs its digits again.
 */
async function typeCode(page: Page, { control }: TestSandbox, email: string): Promise<string> {
  const [mail] = await control<{ code: string }[]>('GET', `mail?to=${email}`);
  await page.getByRole('textbox').first().click();
  await page.keyboard.type(mail!.code);
  return mail!.code;
}

async function logIn(page: Page, sandbox: TestSandbox, email: string) {
  await enterEmail(page, email);
  await typeCode(page, sandbox, email);
}

/**
 * Clicks the year only and types on, so '040506' puts 04 into YY and counts on the page to move
 * the focus for 05 and 06.
 */
async function typeBirth(page: Page, digits: string) {
  await page.getByPlaceholder('YY').click();
  await page.keyboard.type(digits);
}

async function enterNickname(page: Page, nickname: string) {
  await page.getByPlaceholder('Enter Nickname').fill(nickname);
  await next(page).click();
}

/** Waits until the app has told its server of a failure. */
async function isReported(sandbox: TestSandbox, type: string) {
  // Polled, because the app sends its report in its own time. Only the type has to match; other
  // fields of the body are ignored.
  const reports = async () =>
    (await sandbox.requests('/bff/v3/client-error-track')).map(({ body }) => body);
  await expect.poll(reports).toContainEqual(expect.objectContaining({ type }));
}

test('a new fan gets from the first slide to the tabs', async ({ page, open, sandbox }) => {
  await open();
  await page.getByText('Collect your favorite Vossels').waitFor();
  await enterEmail(page, 'mistyped@fan.test');
  // The first Escape leads from the code back to the email, the second leaves the email too,
  // because logIn begins with "Start Tavio" again.
  await page.keyboard.press('Escape');
  await page.getByPlaceholder('Enter Email').waitFor();
  await page.keyboard.press('Escape');
  await logIn(page, sandbox, 'new@fan.test');

  await page.getByRole('link', { name: 'I agree to the Terms of Service' }).click();
  await page.frameLocator('iframe').getByText('Who may use Tavio').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox', { name: 'I agree to all' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();

  await typeBirth(page, '040506');
  await next(page).click();
  await enterNickname(page, 'cardfox');
  await page.getByText('This nickname already exists.').waitFor();
  // The account is opened, but the app does not learn of it, and then cannot read its user.
  await page.route('**/register-by-privy', async (route) => {
    // The fetch has to finish before the abort: it carries the registration to the server, while
    // the abort shows the app a broken connection.
    await route.fetch();
    await route.abort();
  });
  await sandbox.fault({ path: '/bff/v3/artists', status: 404, times: 1 });
  await enterNickname(page, 'moonlight');
  await isReported(sandbox, 'SIGN_UP_FAILED');
  await page.keyboard.press('Escape');
  await next(page).click();
  await enterNickname(page, 'moonlight');
  await expect.poll(async () => (await sandbox.requests('/bff/v3/artists')).length).toBe(1);
  await next(page).click();

  await page.getByText('Follow', { exact: true }).first().click();
  // The route set above still passes registrations on to the server, so a second one for the
  // repeated "moonlight" would be counted here.
  expect(await sandbox.requests('/bff/v3/users/register-by-privy')).toHaveLength(1);
  await page.getByRole('button', { name: 'Get Welcome Vossel' }).click();
  await page.getByRole('dialog').getByRole('button').click();
  // The question whether news may be sent.
  await page.getByText('Close', { exact: true }).click();
  await tabs(page).waitFor();
});

test('a returning fan is back in the tabs, after a start without a server too', async ({
  page,
  open,
  sandbox,
}) => {
  await open();
  await logIn(page, sandbox, 'fan@tavio.test');
  await tabs(page).waitFor();

  // Without a number of times the fault holds until endFaults, so the whole start after the reload
  // meets it.
  await sandbox.fault({ path: '/bff/', status: 503 });
  await page.reload();
  await page.getByRole('button', { name: 'Start Tavio' }).waitFor();
  await sandbox.endFaults();
  // There is no reload here: coming back to the foreground has to be enough for the app to try its
  // session again.
  await page.evaluate(() => {
    window.phone.appState('background');
    window.phone.appState('active');
  });
  await tabs(page).waitFor();

  // A hotel's network answers everything with its own page.
  await page.route('**/bff/**', (route) => route.fulfill({ contentType: 'text/html', body: 'Hi' }));
  await page.reload();
  await page.getByRole('button', { name: 'Start Tavio' }).waitFor();
  await page.unroute('**/bff/**');
  await page.reload();
  await tabs(page).waitFor();

  // Who waits until a busy server has time again is let in as well.
  await sandbox.fault({ path: '/bff/', status: 429 });
  await page.reload();
  await page.getByRole('button', { name: 'Start Tavio' }).waitFor();
  // Nothing nudges the app after this, neither a reload nor a change of its state, so it has to
  // ask again by itself.
  await sandbox.endFaults();
  await tabs(page).waitFor();
});

test('a code that is typed without a network goes out once there is one', async ({
  page,
  open,
  sandbox,
}) => {
  await open();
  await enterEmail(page, 'fan@tavio.test');
  await page.evaluate(() => window.phone.online(false));
  const code = await typeCode(page, sandbox, 'fan@tavio.test');
  await page.getByText('Check your internet connection').waitFor();
  // The network comes, goes and comes again within one call, so the waiting code gets two
  // occasions to be sent. The count at the end allows one.
  const reconnect = () =>
    page.evaluate(() => {
      window.phone.online(true);
      window.phone.online(false);
      window.phone.online(true);
    });
  // The login service takes the code, and then the network is gone again.
  const exchange = '/bff/v3/users/login-by-privy';
  await sandbox.fault({ path: exchange, drop: true });
  await reconnect();
  await isReported(sandbox, 'SIGN_IN_FAILED');
  // Not before: the browser itself sends a request again whose connection broke.
  await sandbox.endFaults();
  // The code is spent by now, but nobody calls it wrong.
  await page.getByRole('textbox').last().press('Backspace');
  // Typing the same last digit again completes the code a second time. That must repeat the
  // exchange with the app's server, but not the login with the code.
  await page.keyboard.type(code.at(-1)!);
  await tabs(page).waitFor();
  expect(await sandbox.requests('/services/login/login-with-code')).toHaveLength(1);
});

test('whoever never gave a nickname and a birth date is asked for them alone', async ({
  page,
  open,
  sandbox,
}) => {
  await open();
  await logIn(page, sandbox, 'unfinished@tavio.test');
  // The birth date follows the code directly, with no terms to agree to in between. After the
  // refusal just the year is replaced: 20 becomes 04, and 05 and 06 stay.
  await typeBirth(page, '200506');
  await page.getByText('You must be at least 14 years old').waitFor();
  await page.getByPlaceholder('YY').fill('04');
  await next(page).click();
  await enterNickname(page, 'officialfan');
  await page.getByText('This nickname cannot be used.').waitFor();
  await enterNickname(page, 'latecomer');
  await page.getByText('Vellora').waitFor();
});

test('the outside wallet provider lets a fan in', async ({ page, open }) => {
  await open();
  await page.getByRole('button', { name: 'Start Tavio' }).click();
  // Listening for the popup has to begin before the click is awaited, or a window that opens
  // quickly would be missed. Each call opens a window of its own, so the refused attempt and the
  // allowed one don't share any.
  const openProvider = async () => {
    const [provider] = await Promise.all([
      page.waitForEvent('popup'),
      page.getByRole('button', { name: 'Abstract' }).click(),
    ]);
    return provider;
  };
  await (await openProvider()).getByRole('button', { name: 'Cancel' }).click();
  await page.getByText('An unknown error happened.').waitFor();
  await (await openProvider()).getByRole('button', { name: 'Allow' }).click();
  await tabs(page).waitFor();
});
