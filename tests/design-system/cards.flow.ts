import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { fingersOn } from './fingers';
import { example } from './hand';

const WIDTH = 300;

/** The gallery's card, in a window that is high enough for all of it. */
async function cardOn(page: Page) {
  await page.setViewportSize({ width: 390, height: 900 });
  const region = example(page, 'Turned by a finger');
  const front = region.getByRole('img', { name: 'Mireth 201D' });
  await front.waitFor();
  const box = (await front.boundingBox())!;
  // Near the upper edge, far from the low frame that the card takes in the layout.
  const point = { x: box.x + WIDTH / 2, y: box.y + 40 };
  const hand = await fingersOn(page);
  return {
    hand,
    point,
    beside: (by: number) => ({ x: point.x + by * WIDTH, y: point.y }),
    turns: () => region.getByRole('status').innerText(),
    /** How wide the front stands on the screen, or nothing while the back is up. */
    front: () =>
      front.evaluate((picture) => {
        let face: Element | null = picture;
        while (face && !getComputedStyle(face).transform.startsWith('matrix'))
          face = face.parentElement;
        return getComputedStyle(face!).opacity === '0' ? 0 : picture.getBoundingClientRect().width;
      }),
  };
}

test('a tap turns a card over and back, and each turn is reported once', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Cards' });
  const { hand, point, turns, front } = await cardOn(page);
  expect(await front()).toBe(WIDTH);

  await hand.tap(point);
  await expect.poll(turns).toBe('Turns: click');
  await page.waitForTimeout(500);
  expect(await front()).toBe(0);

  await hand.put(point);
  await hand.move(20, { x: point.x + 4, y: point.y + 4 });
  await hand.lift();
  await expect.poll(turns).toBe('Turns: click, click');
  await expect.poll(front).toBe(WIDTH);
});

test('a card follows the finger and comes to rest at the nearer face', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Cards' });
  const { hand, point, beside, turns, front } = await cardOn(page);

  await hand.put(point);
  await hand.move(400, beside(0.4));
  await page.waitForTimeout(200);
  expect(await front()).toBeLessThan(WIDTH / 2);
  await hand.lift();
  await expect.poll(front).toBe(WIDTH);
  expect(await turns()).toBe('Turns: none');

  await hand.put(point);
  await hand.move(400, beside(0.6));
  await expect.poll(turns).toBe('Turns: turn');
  await page.waitForTimeout(200);
  await hand.lift();
  await page.waitForTimeout(400);
  expect(await front()).toBe(0);
});

test('a quick flick turns a card from a quarter of its width', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Cards' });
  const { hand, point, turns, front } = await cardOn(page);
  await hand.swipe(point, 0.15 * WIDTH, 50);
  await page.waitForTimeout(500);
  expect(await front()).toBe(WIDTH);
  expect(await turns()).toBe('Turns: none');
  await hand.swipe(point, -0.25 * WIDTH, 50);
  await expect.poll(turns).toBe('Turns: turn');
  await page.waitForTimeout(400);
  expect(await front()).toBe(0);
});

test('a motion card plays its film', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Cards' });
  const film = example(page, 'Motion').locator('video');
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
});
