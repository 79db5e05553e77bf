/*
 * Holds codes up to the scanner and checks where each one leads: to the question whether to
 * register a card, to an alert, to an album's page, or to the collection. A code comes into sight
 * through `show` or the phone's own buttons and stays there until it is replaced or taken away, so
 * several tests also make sure that it isn't acted on twice. Where the page's timers matter, a
 * test installs Playwright's clock and moves it with `pass`. Other tests disturb the claim
 * requests, or refuse the camera.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const onCards = { as: 'fan@tavio.test', link: 'tavio://vellora/collect' };
const CLAIM = '/bff/v3/vossel-claim/';
const ALBUM = '/bff/v3/vossel-music-album-qr-codes/album';
const cardCode = (serial: string) => `https://tavio.test/mint?n=${serial}`;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const question = (page: Page) => page.getByRole('dialog', { name: 'Confirm Vossel Registration' });
/**
 * A card that is taken says so inside the question's dialog; an album that is taken says it in an
 * alert.
 */
const alreadyScanned = (page: Page) => question(page).getByText('QR code already scanned');
/**
 * Null takes the code out of sight.
 */
const show = (page: Page, code: string | null) =>
  page.evaluate((text) => window.phone.showCode(text), code);
/**
 * The guide's text begins with the same words, `Scan the QR code on`, and would match too if this
 * weren't exact.
 */
const scanner = (page: Page) => page.getByText('Scan the QR code', { exact: true });
const openScanner = async (page: Page) => {
  await page.evaluate(() => window.phone.open('MintMain', { from: 'Vossel' }));
  await scanner(page).waitFor();
};
/** The fan's cards are in front, with this one among them. */
const seeInCollection = async (page: Page, name: RegExp) => {
  await scanner(page).waitFor({ state: 'detached' });
  await page.getByRole('button', { name }).first().waitFor();
};
/** Lets the page's time pass in steps as short as between two looks of the camera. */
async function pass(page: Page, ms: number) {
  // Time is rounded up to whole steps: 2,600 ms makes 13 of them, while 500 ms would run for 600.
  for (let passed = 0; passed < ms; passed += 200) await page.clock.runFor(200);
}
/** As long as a code in sight would take to be read again, and its answer to come. */
async function holdStill(page: Page) {
  await pass(page, 2_600);
  // This half second is real time, as the sandbox's answer isn't hurried by the page's clock.
  await page.waitForTimeout(500);
}

test('a fan finds the scanner, and makes a printed card their own', async ({
  page,
  open,
  sandbox,
}) => {
  // Installed before the app loads, so that the app's timers are made on this clock.
  await page.clock.install();
  await open(onCards);
  await button(page, 'QR').click();
  await page.getByText('Scan the QR code on').waitFor();
  await button(page, 'Scan').click();

  await button(page, 'Yorune 104P').click();
  await question(page).getByText('tidelantern Register the Vossel').waitFor();
  await button(page, 'Cancel').click();
  // The cancelled card is still in sight, and mustn't bring the question back.
  await holdStill(page);
  expect(await question(page).count()).toBe(0);

  // The button's name has changed while its card is held up, and this click takes the card away.
  // After a while out of sight, the same card counts as a new scan.
  await button(page, 'Yorune 104P (held up)').click();
  await holdStill(page);
  await button(page, 'Yorune 104P').click();
  await button(page, 'Confirm').click();
  await page.getByText('1 Vossel and 3 Vuno are here!').waitFor();
  await holdStill(page);
  expect(await question(page).count()).toBe(0);
  await button(page, 'Confirm').click();

  await seeInCollection(page, /Yorune.*104P/);
  await page.getByRole('tab', { name: 'Collect' }).waitFor();
  const card = {
    vossel_artist: 'vellora',
    vossel_season: 'Mirage01',
    vossel_member: 'Yorune',
    vossel_collectionNo: '104P',
  };
  // The cancelled try leaves no event of its own, so the list has a single `VIEW_QRSCAN_COMPLETE`.
  await expect
    .poll(() => sandbox.logged(/QRSCAN/))
    .toMatchObject([
      { event: 'CLICK_QRSCAN', from: 'vossel' },
      { event: 'VIEW_QRSCAN_ONBOARDING' },
      { event: 'CLICK_QRSCAN_ONBOARDING_CTA' },
      { event: 'VIEW_QRSCAN', from: 'vossel' },
      { event: 'VIEW_QRSCAN_COMPLETE', ...card },
      { event: 'CLICK_QRSCAN_COMPLETE_CTA', ...card },
    ]);

  // The guide has done its work.
  await button(page, 'QR').click();
  await page.getByText('Vossel, Vossel Music Album').waitFor();
});

test('a wrong code is checked once, and no secret leaves the phone', async ({
  page,
  open,
  sandbox,
}) => {
  await page.clock.install();
  await open(onCards);
  await openScanner(page);
  const alert = page.getByRole('alert');

  await show(page, 'WIFI:T:WPA;S:Home;P:secret;;');
  await alert.getByText('This is not a valid QR code').waitFor();
  await pass(page, 2_000);
  // The old alert has to leave first, or the next wait for an alert would be met by it.
  await alert.waitFor({ state: 'detached' });
  expect(await sandbox.requests(ALBUM)).toEqual([]);

  // Put into the path as it is, this serial would turn `/bff/v3/vossel-claim/` into
  // `/bff/users/me`. The 404 recorded under the claim path shows that it was sent as a serial, and
  // its being the only one shows that the code wasn't checked again.
  await show(page, cardCode('../../users/me'));
  await alert.waitFor();
  await pass(page, 2_000);
  await alert.waitFor({ state: 'detached' });
  await holdStill(page);
  expect((await sandbox.requests(CLAIM)).map(({ status }) => status)).toEqual([404]);

  // An album's code is also understood without a link around it.
  await show(page, 'MLDX-MIRAGE-0004');
  await alert.getByText('QR code already scanned').waitFor();
  await show(page, cardCode('VSSL-TOVELLE-0001'));
  await alreadyScanned(page).waitFor();
  await button(page, 'Confirm').click();
  await question(page).waitFor({ state: 'detached' });

  await sandbox.fault({ path: CLAIM, status: 429 });
  await show(page, cardCode('VSSL-SENOA-0001'));
  await alert.getByText('The number of QR scan errors').waitFor();
});

test('an album opens its registration, and not again on the way back', async ({
  page,
  open,
  sandbox,
}) => {
  await page.clock.install();
  await open(onCards);
  await openScanner(page);
  await show(page, 'https://tavio.test/melodex?n=MLDX-MIRAGE-0002');
  await page.getByText('Register the Melodex to your account.').waitFor();
  await pass(page, 2_000);
  await page.keyboard.press('Escape');
  await scanner(page).waitFor();
  await holdStill(page);
  // The album's code was in sight all along, so a second reading after the way back would show up
  // as a second request.
  expect(await sandbox.requests(ALBUM)).toHaveLength(1);
});

test('a claim without an answer still ends at the card', async ({ page, open, sandbox }) => {
  await open(onCards);
  await openScanner(page);
  // The claim reaches the server and only its answer is lost, so the app has to find out by itself
  // that the card is now the fan's.
  await sandbox.fault({ path: CLAIM, method: 'POST', lose: true, times: 1 });
  await show(page, cardCode('VSSL-SENOA-0001'));
  await button(page, 'Confirm').click();
  await seeInCollection(page, /Senoa.*104P/);

  // Nor can the check be answered at first.
  await show(page, null);
  await openScanner(page);
  await show(page, cardCode('VSSL-YORUNE-0001'));
  await question(page).waitFor();
  await sandbox.fault({ path: CLAIM, method: 'POST', lose: true, times: 1 });
  // Set only after the question is there, because reading the code also asks with a GET and would
  // use up the single fault.
  await sandbox.fault({ path: CLAIM, method: 'GET', status: 503, times: 1 });
  await button(page, 'Confirm').click();
  await page.getByText('Please scan your QRcode again.').waitFor();

  // The fan has had enough, and tries again later.
  await page.reload();
  await page.getByRole('tab', { name: 'Collect' }).waitFor();
  await openScanner(page);
  await show(page, cardCode('VSSL-YORUNE-0001'));
  // The lost claim had gone through, so the same code now leads straight to the card without a
  // question.
  await seeInCollection(page, /Yorune.*104P/);
  expect(await question(page).count()).toBe(0);
});

test('late and missing answers leave the scanner ready, and other pages alone', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCards);
  await openScanner(page);
  const checks = `**${CLAIM}*`;
  // Aborted in the browser, the check never reaches the sandbox and looks to the app like a
  // missing network.
  await page.route(checks, (route) => route.abort());
  await show(page, cardCode('VSSL-SENOA-0001'));
  const offline = page.getByText('Please check your network');
  await offline.waitFor();
  // A message that followed this one sooner would leave together with it.
  await show(page, null);
  await offline.waitFor({ state: 'detached' });
  await page.unroute(checks);
  // A plain 404 means an unknown card. This one counts as trouble on the way, so the message is a
  // general one and the code gets another reading.
  await sandbox.fault({ path: CLAIM, status: 404, gateway: true, times: 1 });
  await show(page, cardCode('VSSL-SENOA-0001'));
  await page.getByText('Something went wrong').waitFor();
  // The card is still there, and read again.
  await question(page).waitFor();
  await button(page, 'Cancel').click();

  await sandbox.fault({ path: CLAIM, delayMs: 3_000 });
  await show(page, cardCode('VSSL-YORUNE-0001'));
  await question(page).waitFor();
  await button(page, 'Cancel').click();
  await show(page, cardCode('VSSL-KORVA-0001'));
  // The check has to be under way before the fan leaves, or there would be no late answer to test.
  await expect.poll(() => sandbox.requests(CLAIM + 'VSSL-KORVA')).toHaveLength(1);
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Collect' }).waitFor();
  // Outlasts the delay of 3,000 ms, so the answer has come by the time the question is looked for.
  await page.waitForTimeout(3_500);
  expect(await question(page).count()).toBe(0);
});

test('without the camera only the settings or the way back lead on', async ({ page, open }) => {
  await open(onCards);
  await page.evaluate(() => window.phone.permission('camera', 'denied'));
  await page.evaluate(() => window.phone.open('MintMain', { from: 'Melodex' }));
  await page.getByText('Camera access required').waitFor();
  await button(page, 'Don’t allow').click();
  await page.getByRole('tab', { name: 'Collect' }).waitFor();

  await page.evaluate(() => window.phone.open('MintMain', { from: 'Melodex' }));
  // Listens before the click, since Playwright dismisses a dialog that nobody listens for.
  // Accepting it gives the camera back, as the scan below shows.
  page.once('dialog', (settings) => void settings.accept());
  await button(page, 'Allow').click();
  await button(page, 'Senoa 104P').click();
  await question(page).waitFor();
});
