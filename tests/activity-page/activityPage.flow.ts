import { buffer } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const PAGE = '/web/activity';
const link = 'tavio://vellora/activity/detail?pathname=fan-night';
const asFan = { as: 'fan@tavio.test', link };

const event = (page: Page) => page.frameLocator('iframe');
/** A covered button can't be clicked, so the page is seen by then. */
const untilReady = (page: Page) =>
  event(page).getByRole('button', { name: 'Close' }).click({ trial: true });
const home = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true });

test('an event page knows the fan and the artist, and leads them into the app and back', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('button', { name: 'vellora' }).waitFor();
  // A page can't renew the token that it is handed, and by now nobody else asks with it.
  await page.waitForTimeout(1000);
  await sandbox.control('POST', 'tokens/expire', {});
  await page.evaluate((event) => window.phone.openLink(event), link);
  await untilReady(page);
  await event(page).getByText('tidelantern · 46 Vossel').waitFor();

  const [download] = await Promise.all([
    page.waitForEvent('download'),
    event(page).getByRole('button', { name: 'Save' }).click(),
  ]);
  const picture = await buffer(await download.createReadStream());
  expect([picture.readUInt32BE(16), picture.readUInt32BE(20)]).toEqual([1080, 1560]);
  await page.getByText('Successfully saved the image').waitFor();
  await expect.poll(() => sandbox.logged('ACTIVITY_PASS')).toMatchObject([{ page: 'fan-night' }]);

  // The page stays as it is under the shop, which opens once for two presses.
  await event(page).getByRole('button', { name: 'Get a light stick' }).dblclick();
  await page.locator('iframe').waitFor({ state: 'hidden' });
  await page.keyboard.press('Escape');
  await event(page).getByRole('link', { name: 'House rules' }).click();
  await event(page).getByRole('heading', { name: 'House rules' }).waitFor();

  // Unlike Escape, this needs no page that has loaded to its end.
  await page.evaluate(() => window.phone.back());
  await event(page).getByRole('heading', { name: 'Lorelight Night' }).waitFor();
  await untilReady(page);
  await event(page).getByRole('button', { name: 'Close' }).click();
  await home(page).waitFor();
});

test('another artist brings their own event, also when the fan has left for another site', async ({
  page,
  open,
}) => {
  await open(asFan);
  await untilReady(page);
  await event(page).getByRole('link', { name: 'Terms of the hall' }).click();
  await event(page).getByText('Terms of Service').waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  await page.getByRole('article').getByText('Harbour at six').waitFor();
  await page.keyboard.press('Escape');
  await event(page).getByRole('heading', { name: 'Undertow Night' }).waitFor();
});

test('a page that is away or gives up can be tried again, and the back key leaves it', async ({
  page,
  open,
  sandbox,
}) => {
  const failure = page.getByText('A temporary problem');
  const tryAgain = page.getByRole('button', { name: 'Try again' });

  // This link names no page.
  await open({ ...asFan, link: 'tavio://vellora/activity/detail' });
  await failure.waitFor();
  await sandbox.fault({ path: PAGE, status: 503 });
  await page.evaluate((event) => window.phone.openLink(event), link);
  await expect.poll(() => sandbox.requests(PAGE)).toHaveLength(1);
  await failure.waitFor();
  await sandbox.endFaults();
  await tryAgain.click();
  await untilReady(page);

  await sandbox.fault({ path: '/bff/v3/users/me', status: 400 });
  await event(page)
    .locator('body')
    .evaluate(() => location.reload());
  await failure.waitFor();
  await sandbox.endFaults();
  await tryAgain.click();
  await untilReady(page);

  // The page that is lost here had another one before it.
  await event(page).getByRole('link', { name: 'House rules' }).click();
  await event(page).getByRole('heading', { name: 'House rules' }).waitFor();
  await page.evaluate(() => window.phone.online(false));
  await failure.waitFor();
  await tryAgain.click();
  await page.keyboard.press('Escape');
  await home(page).waitFor();
});
