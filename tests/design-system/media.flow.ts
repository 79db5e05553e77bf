import type { Locator } from 'playwright-core';
import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';
import { fingersOn } from './fingers';
import { example } from './hand';

const PAGE = { path: '/gallery', c: 'Media' };

const middleOf = async (place: Locator) => {
  const box = (await place.boundingBox())!;
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
};
const video = (region: Locator) =>
  region.locator('video').evaluate(({ paused, muted }: HTMLVideoElement) => ({ paused, muted }));
const opacity = (control: Locator) =>
  control.evaluate((button) => Number(getComputedStyle(button.parentElement!).opacity));

test('a video plays while its page is in view, and a picture beside it zooms', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const region = example(page, 'Pictures and a video');
  const picture = region.getByRole('img');
  const middle = await middleOf(picture);
  const hand = await fingersOn(page);

  await hand.tap(middle);
  await hand.tap(middle);
  await page.waitForTimeout(400);
  await hand.swipe(middle, -150);
  await page.waitForTimeout(400);
  await region.getByText('Pages in view: 1', { exact: true }).waitFor();
  await hand.tap(middle);
  await hand.tap(middle);
  await page.waitForTimeout(400);

  await hand.swipe(middle, -150);
  await region.getByText('Pages in view: 1, 2', { exact: true }).waitFor();
  await expect.poll(() => video(region)).toEqual({ paused: false, muted: false });
  await hand.swipe(middle, -150);
  await region.getByText('Pages in view: 1, 2, 3', { exact: true }).waitFor();
  await expect.poll(() => video(region)).toMatchObject({ paused: true });
  await hand.swipe(middle, 150);
  await expect.poll(() => video(region)).toMatchObject({ paused: false });
});

test('the first tap only shows the controls of a video, which leave by themselves', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const region = example(page, 'Opened past its end');
  await region.getByText('Pages in view: 2', { exact: true }).waitFor();
  await region.scrollIntoViewIfNeeded();
  const pause = region.getByRole('button', { name: 'Pause' });
  const mute = region.getByRole('button', { name: 'Mute' });
  await pause.waitFor();
  expect(await opacity(mute)).toBe(0);

  await mute.tap();
  await expect.poll(() => opacity(mute)).toBe(1);
  expect(await video(region)).toEqual({ paused: false, muted: false });
  await mute.tap();
  await pause.tap();
  await expect.poll(() => video(region)).toEqual({ paused: true, muted: true });
  const play = region.getByRole('button', { name: 'Play' });
  await expect.poll(() => opacity(play), { timeout: 5000 * SLOWNESS }).toBe(0);

  const { x, y } = await middleOf(play);
  await page.touchscreen.tap(x, y + 80);
  await expect.poll(() => opacity(play)).toBe(1);
  await page.touchscreen.tap(x, y + 80);
  await expect.poll(() => opacity(play), { timeout: 1500 * SLOWNESS }).toBe(0);
  expect(await video(region)).toMatchObject({ paused: true });
});

test('a video that covers its parent plays once and says how it went', async ({ page, open }) => {
  await open(PAGE);
  const region = example(page, 'Video played once');
  await region.getByText('0 s, loaded 4 s', { exact: true }).waitFor();
  expect(await video(region)).toMatchObject({ paused: true });
  await region.getByRole('button', { name: 'Start' }).tap();
  await region.getByText('2 s, loaded 4 s', { exact: true }).waitFor();
  await region.getByText('loaded 4 s ended').waitFor();
  await page.waitForTimeout(500);
  await region.getByText('4 s, loaded 4 s ended', { exact: true }).waitFor();

  await example(page, 'Video that is missing').getByText('failed').waitFor();
});

test('an animation over a button lets touches through and ends', async ({ page, open }) => {
  await open(PAGE);
  const region = example(page, 'Animation played once');
  const heart = region.locator('[aria-hidden=true] svg');
  await region.getByRole('button').tap();
  await heart.waitFor();
  const since = Date.now();
  await region.getByRole('button').tap();
  await region.getByText('Likes: 2').waitFor();
  await heart.waitFor({ state: 'detached' });
  expect(Date.now() - since).toBeLessThan(2500 * SLOWNESS);
});
