/*
 * Checks the list of exclusive contents: what a press on one opens, and how the list loads further
 * and changes with the artist. Presses are judged by the video element, by the addresses in
 * window.phone.opened and by the logged events, scrolling by the startAfter of the requests.
 */
import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';

const EXCLUSIVE = '/bff/v3/news/exclusive';
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/news/exclusive' };

test('exclusive contents play in the app or open their page', async ({ page, open, sandbox }) => {
  await open(asFan);
  const content = (title: string) => page.getByRole('button', { name: title });
  const video = page.locator('video');

  // It has a page as well.
  await content('Five minutes to the show').click();
  // A time above 0 means that the film is running, not just that its element exists.
  await expect
    .poll(() => video.evaluate((film: HTMLVideoElement) => film.currentTime))
    .toBeGreaterThan(0);
  expect(await video.getAttribute('src')).toBe(`${sandbox.url}/assets/exclusive-backstage.mp4`);
  const isPaused = () => video.evaluate((film: HTMLVideoElement) => film.paused);
  // A page on top pauses the film, and going back resumes it.
  await page.evaluate(() => window.phone.open('MyPage', {}));
  await expect.poll(isPaused).toBe(true);
  await page.evaluate(() => window.phone.back());
  await expect.poll(isPaused).toBe(false);
  await page.getByRole('button', { name: 'Back' }).click();
  await video.waitFor({ state: 'detached' });

  // This one opens nothing: the letter's address is the single one opened afterwards.
  await content('Coming soon').click();
  await content('The letter we read').click();
  await expect
    .poll(() => page.evaluate(() => window.phone.opened))
    .toEqual(['https://example.com/vellora/letter']);
  expect(await video.count()).toBe(0);

  // The last two clicks are "Coming soon" and the letter. They are logged without a VIEW, which
  // the film alone gets.
  await expect
    .poll(() => sandbox.logged(/EXCLUSIVE/))
    .toMatchObject([
      { event: 'VIEW_EXCLUSIVE' },
      { event: 'CLICK_EXCLUSIVE_CONTENT', from: 'exclusive' },
      { event: 'VIEW_EXCLUSIVE_CONTENT' },
      { event: 'CLICK_EXCLUSIVE_CONTENT' },
      { event: 'CLICK_EXCLUSIVE_CONTENT' },
    ]);
});

test('the list is read on to its end, and follows the artist', async ({ page, open, sandbox }) => {
  await open(asFan);
  await page.getByRole('button', { name: 'One song on the roof' }).waitFor();

  // The wheel acts on what lies under the mouse, so it has to be over the list first.
  await page.mouse.move(195, 500);
  const last = page.getByText('Practice diary 1', { exact: true });
  await expect
    .poll(
      async () => {
        // The turn is part of the poll because the last entry does not exist until the list has
        // come near it.
        await page.mouse.wheel(0, 3000);
        return last.count();
      },
      { timeout: 30_000 * SLOWNESS },
    )
    .toBe(1);
  // One more turn at the end must ask for nothing: two reads, from 0 and from 30, are all.
  await page.mouse.wheel(0, 3000);
  const asked = (await sandbox.requests(EXCLUSIVE)).map(({ query }) => query.startAfter);
  expect(asked).toEqual(['0', '30']);

  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/exclusive'));
  await page.getByRole('button', { name: 'Harbour notes' }).waitFor();
});
