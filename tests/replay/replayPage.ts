import type { Page } from 'playwright-core';
import { expect } from '../harness';

export const replay = (id: number) => ({
  as: 'fan@tavio.test',
  link: `tavio://live/video-viewer?liveVideoId=${id}`,
});

export const filmOf = (page: Page) =>
  page.locator('video').evaluate(({ currentTime, paused }: HTMLVideoElement) => ({
    second: Math.floor(currentTime),
    isPaused: paused,
  }));
export const isPaused = async (page: Page) => (await filmOf(page)).isPaused;
export const secondOf = async (page: Page) => (await filmOf(page)).second;

export const isPlaying = async (page: Page) => {
  const before = await secondOf(page);
  await expect.poll(() => secondOf(page)).toBeGreaterThan(before);
};

/** A tap shows the controls, unless they are just coming or going. */
export async function showControls(page: Page) {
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
export async function leave(page: Page) {
  await page.evaluate(() => window.phone.back());
  await page.locator('video').waitFor({ state: 'detached' });
}
