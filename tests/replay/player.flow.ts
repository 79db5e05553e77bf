import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const replay = (id: number) => ({
  as: 'fan@tavio.test',
  link: `tavio://live/video-viewer?liveVideoId=${id}`,
});

const filmOf = (page: Page) =>
  page.locator('video').evaluate(({ currentTime, paused }: HTMLVideoElement) => ({
    second: Math.floor(currentTime),
    isPaused: paused,
  }));
const isPaused = async (page: Page) => (await filmOf(page)).isPaused;
const secondOf = async (page: Page) => (await filmOf(page)).second;

const isPlaying = async (page: Page) => {
  const before = await secondOf(page);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(before);
};

/** A tap shows the controls, unless they are just coming or going. */
async function showControls(page: Page) {
  const forward = page.getByRole('button', { name: 'Forward 10 seconds' });
  const canPress = () =>
    forward.click({ trial: true, timeout: 1000 }).then(
      () => true,
      () => false,
    );
  await expect
    .poll(async () => {
      if (await canPress()) return true;
      await page.mouse.click(195, 220);
      return canPress();
    })
    .toBe(true);
}

/** Ends a test: the widths of the slider's tracks run in animations, of which the look at phones' sizes can't know. */
async function leave(page: Page) {
  await page.evaluate(() => window.phone.back());
  await page.locator('video').waitFor({ state: 'detached' });
}

test('a replay follows its buttons', async ({ page, open, sandbox }) => {
  await open(replay(304));
  await isPlaying(page);

  await showControls(page);
  await page.getByRole('button', { name: 'Back 10 seconds' }).click();
  await page.getByRole('button', { name: 'Pause' }).click();
  await expect.poll(() => filmOf(page)).toEqual({ second: 0, isPaused: true });
  await page.getByRole('button', { name: 'Forward 10 seconds' }).click();
  await page.getByRole('button', { name: 'Forward 10 seconds' }).click();
  await expect.poll(() => secondOf(page)).toBeGreaterThanOrEqual(20);

  await expect
    .poll(() => sandbox.logged(/^(VIEW_LIVE|CLICK_RECORDING_\w+)$/))
    .toMatchObject([
      { event: 'VIEW_LIVE', member: 'Yorune', type: 'video' },
      { type: 'back', from: 'video' },
      { type: 'pause' },
      { type: 'front' },
      { type: 'front' },
    ]);
  await leave(page);
});

test('a replay rests behind other pages and in the background', async ({ page, open }) => {
  await open(replay(304));
  await isPlaying(page);
  await page.evaluate(() => window.phone.open('MyPage', {}));
  await expect.poll(() => isPaused(page)).toBe(true);
  await page.evaluate(() => window.phone.back());
  await isPlaying(page);
  await page.evaluate(() => window.phone.appState('background'));
  await expect.poll(() => isPaused(page)).toBe(true);
  await page.evaluate(() => window.phone.appState('active'));
  await isPlaying(page);
  await leave(page);
});

test('a fan who joins the channel goes on to its replay', async ({ page, open, sandbox }) => {
  await open(replay(303));
  await page.getByText('Membership Exclusive Content').waitFor();
  await page.getByRole('button', { name: 'Join Senoa Channel' }).click();
  await page.getByText('Joined Senoa Channel!').waitFor();
  await isPlaying(page);
  await expect
    .poll(() => sandbox.logged(/LIVE_VIDEO_MEMBERSHIP|CHANNEL_SUBSCRIBE/))
    .toMatchObject([
      { event: 'VIEW_LIVE_VIDEO_MEMBERSHIP_MEMBER_REGISTER', type: 'subscribe', video_id: 303 },
      { event: 'CLICK_LIVE_VIDEO_MEMBERSHIP_MEMBER_REGISTER', type: 'subscribe' },
      { event: 'COMPLETE_LIVE_CHANNEL_SUBSCRIBE', from: 'video' },
    ]);
  await leave(page);
});

test('a video that is late or missing leaves the fan a way out', async ({ page, open }) => {
  await page.route('**/*.m3u8', () => undefined);
  await open(replay(304));
  await page.getByRole('progressbar').last().waitFor();
  await page.unroute('**/*.m3u8');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.locator('video').waitFor({ state: 'detached' });

  await page.evaluate(() => window.phone.open('LiveVideoScreen', { videoId: 306 }));
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  // A link to another replay takes the place of this one.
  await page.evaluate(() => window.phone.openLink('tavio://live/video-viewer?liveVideoId=305'));
  await isPlaying(page);
  await leave(page);
});
