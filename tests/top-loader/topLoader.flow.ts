/*
 * Plays a fan at the top-loader, an editor that the app shows in an iframe: dressing a card up,
 * saving the picture, leaving and coming back. Steps inside the editor go through decorator, while
 * the app bar, the notices and the tabs are looked up on the outer page. After the screen is
 * opened, untilReady has to pass before the first click in the editor. A fault is set before the
 * step that is to meet it, and the sandbox's log and request list show what reached the server.
 */
import { buffer } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const PAGE = '/web/vossel/toploader';
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/collect' };

const openTopLoader = (page: Page) =>
  page.evaluate(() => window.phone.open('TopLoaderScreen', { tokenId: 10003 }));
const decorator = (page: Page) => page.frameLocator('iframe');
/** A covered button can't be clicked, so the skeleton has gone by then. */
const untilReady = (page: Page) =>
  decorator(page).getByRole('button', { name: 'Done' }).click({ trial: true });

test('a fan dresses a card up, keeps it after a failed save, and finds it in the gallery', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await openTopLoader(page);
  await untilReady(page);
  await decorator(page).getByRole('button', { name: 'Frames 3' }).click();
  await decorator(page).getByRole('tab', { name: 'Ornaments' }).click();
  await decorator(page).getByRole('button', { name: 'Ornaments 1', exact: true }).click();
  await decorator(page).getByRole('button', { name: 'Done' }).click();

  const save = decorator(page).getByRole('button', { name: 'Save', exact: true });
  // This runs in the app's document, not in the iframe. The replacement puts the real function
  // back before it throws, so one save fails and the next one works without a reload.
  await page.evaluate(() => {
    const { createObjectURL } = URL;
    URL.createObjectURL = () => {
      URL.createObjectURL = createObjectURL;
      throw new Error('The memory is full');
    };
  });
  await save.click();
  await page.getByText('Failed to save the image.').waitFor();

  // The waits are set up before the click; a download that starts at once would otherwise be
  // missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByText('Successfully saved the image').waitFor(),
    save.click(),
  ]);
  const picture = await buffer(await download.createReadStream());
  // A PNG holds its width at byte 16 and its height at byte 20, both big-endian, so this reads the
  // size without decoding the picture.
  expect([picture.readUInt32BE(16), picture.readUInt32BE(20)]).toEqual([1080, 1440]);
  await page.getByRole('tab', { name: 'Collect', selected: true }).waitFor();
  const event = { event: 'TOPLOADERDECO_SAVE', frame: 'hearts', ornaments: ['heart'] };
  await expect.poll(() => sandbox.logged('TOPLOADERDECO_SAVE')).toMatchObject([event]);
});

test('while the page is away, only the button in the app bar leads out', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: PAGE, exact: true, status: 503 });
  await open(asFan);
  await openTopLoader(page);
  // A page locator doesn't look into iframes, so this button stands in the app's own document.
  await page.getByRole('button', { name: 'Done' }).waitFor();
  await page.keyboard.press('Escape');
  // Nothing visible tells that a key was ignored. The pause gives a wrong exit time to happen, and
  // then the button in the app bar must still be there to click.
  await page.waitForTimeout(500);
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('tab', { name: 'Collect', selected: true }).waitFor();

  await sandbox.endFaults();
  await openTopLoader(page);
  await untilReady(page);
  await decorator(page).getByRole('tab', { name: 'Ornaments' }).click();
  // The key also works while the page has the focus.
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Collect', selected: true }).waitFor();
});

test('another artist brings its own frames', async ({ page, open, sandbox }) => {
  await open(asFan);
  await openTopLoader(page);
  await untilReady(page);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  const frames = '/bff/v3/artists/ondrel/top-loader-frames';
  await expect.poll(() => sandbox.requests(frames)).toHaveLength(1);
  await page.getByRole('article').getByText('Harbour at six').waitFor();
  // The news lies over the top-loader, so Escape uncovers the editor, which has to become usable
  // again.
  await page.keyboard.press('Escape');
  await untilReady(page);
});
