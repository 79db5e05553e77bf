/*
 * Plays albums in the browser, first on the full player and then on the small one that stays while
 * the fan moves about. Both tests begin with playSecondFloor, which goes from the list of albums
 * to a track that is running. The slider's value tells where the music is, and the logged events
 * confirm which track each press belonged to.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const onAlbums = { as: 'fan@tavio.test', link: 'tavio://vellora/collect/melodex' };
const MIRAGE = 'vellora-mirage';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** Where the music is, in whole seconds. */
const position = async (page: Page) =>
  Number(await page.getByRole('slider').getAttribute('aria-valuenow'));

async function playSecondFloor(page: Page) {
  await button(page, /^Mirage/).click();
  await button(page, /Second Floor/).click();
  await heading(page, 'Second Floor').waitFor();
  // A position above 0 shows that sound is really moving on, not just that the screen has opened.
  await expect.poll(() => position(page)).toBeGreaterThan(0);
}

test('a fan plays an album, moves within it, and pauses it', async ({ page, open, sandbox }) => {
  await open(onAlbums);
  await playSecondFloor(page);
  await button(page, 'Next track').click();
  await heading(page, 'Sugar on the Moon').waitFor();

  const slider = (await page.getByRole('slider').boundingBox())!;
  const middle = slider.y + slider.height / 2;
  // Takes fractions of the slider's width, from 0 to 1. The move is split into eight steps so that
  // the slider receives a drag and not a single jump.
  const drag = async (from: number, to: number) => {
    await page.mouse.move(slider.x + from * slider.width, middle);
    await page.mouse.down();
    await page.mouse.move(slider.x + to * slider.width, middle, { steps: 8 });
    await page.mouse.up();
  };
  await drag(0.02, 0.5);
  await expect.poll(() => position(page)).toBeGreaterThan(30);
  expect(await position(page)).toBeLessThan(45);
  // A mere click must not move the music. If the middle lies a little over 30 seconds, this spot
  // would be near 54, beyond the limit of 45 that is checked after the pause.
  await page.mouse.click(slider.x + 0.9 * slider.width, middle);

  await button(page, 'Pause').click();
  await button(page, 'Play').waitFor();
  expect(await position(page)).toBeLessThan(45);
  // The track has begun long ago, so it begins anew; then it is at its start.
  await button(page, 'Previous track').click();
  // The track must be back at its start before the second press, since a press later in the track
  // would only begin it anew once more.
  await expect.poll(() => position(page)).toBeLessThan(5);
  await heading(page, 'Sugar on the Moon').waitFor();
  await button(page, 'Previous track').click();
  await heading(page, 'Second Floor').waitFor();

  // Each change of track logs a view, but beginning the same track anew does not: the first BACK
  // has no view after it, and the second is followed by mirage-106.
  await expect
    .poll(() => sandbox.logged(/MELODEX_(ALBUM_)?SONG/))
    .toMatchObject(
      [
        ['CLICK_MELODEX_ALBUM_SONG', 'mirage-106'],
        ['VIEW_MELODEX_SONG_PLAYMODE', 'mirage-106'],
        ['CLICK_MELODEX_SONG_FRONT', 'mirage-106'],
        ['VIEW_MELODEX_SONG_PLAYMODE', 'mirage-107'],
        ['CLICK_MELODEX_SONG_PAUSEBUTTON', 'mirage-107'],
        ['CLICK_MELODEX_SONG_BACK', 'mirage-107'],
        ['CLICK_MELODEX_SONG_BACK', 'mirage-107'],
        ['VIEW_MELODEX_SONG_PLAYMODE', 'mirage-106'],
      ].map(([event, track_id]) => ({ event, album_id: MIRAGE, track_id })),
    );
  await page.keyboard.press('Escape');
  await button(page, /Off-Key/).waitFor();
});

test('the small player goes with the fan, until they close it or watch a video', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onAlbums);
  await playSecondFloor(page);
  // Leaves the full player for the album, where the small player takes over. Its buttons are the
  // ones pressed next.
  await page.keyboard.press('Escape');
  await button(page, 'Pause').click();
  await button(page, 'Play').click();
  await button(page, 'Pause').waitFor();
  await page.keyboard.press('Escape');
  await button(page, /^Aurora/).waitFor();
  // Pressing the title on the small player leads back to the full one. The name is anchored at its
  // start, and the list of albums is showing by now.
  await button(page, /^Second Floor/).click();
  await heading(page, 'Second Floor').waitFor();

  await page.keyboard.press('Escape');
  await button(page, 'Close').click();
  await button(page, /^Second Floor/).waitFor({ state: 'detached' });
  await expect
    .poll(() => sandbox.logged(/IN_APP_PLAYER/))
    .toMatchObject(
      ['_PAUSEBUTTON', '_PLAYBUTTON', '', '_CANCEL'].map((press) => ({
        event: `CLICK_MELODEX_IN_APP_PLAYER${press}`,
        album_id: MIRAGE,
        track_id: 'mirage-106',
      })),
    );

  // The small player was closed, so the music has to be started afresh before a video can end it.
  await playSecondFloor(page);
  const video = { url: `${sandbox.url}/assets/clip-vellora.mp4`, exclusive_id: 1 };
  await page.evaluate((params) => window.phone.open('NativeVideoPlayer', params), video);
  await page.locator('video').waitFor();
  await page.keyboard.press('Escape');
  // One Escape closes the video, and the full player has to be gone without a further press.
  await heading(page, 'Second Floor').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await button(page, /Second Floor/).waitFor();
  // The album still lists the song, so the missing Close button is what proves that no small
  // player is left.
  await button(page, 'Close').waitFor({ state: 'detached' });
});
