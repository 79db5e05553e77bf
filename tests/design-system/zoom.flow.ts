import type { Locator, Page } from 'playwright-core';
import { expect, test } from '../harness';
import { fingersOn, type Point } from './fingers';
import { example } from './hand';

const FULL_SIZE = { scale: 1, x: 0, y: 0 };
const PAGE = { path: '/gallery', c: 'Zoom' };

/** The pager's middle, and how its picture in view is zoomed. */
async function viewer(page: Page, title: string) {
  const region = example(page, title);
  const picture = region.getByRole('img');
  await picture.waitFor();
  const still = (await picture.boundingBox())!;
  const middle = { x: still.x + still.width / 2, y: still.y + still.height / 2 };
  const zoom = async () => {
    const box = (await picture.boundingBox())!;
    return {
      scale: Number((box.width / still.width).toFixed(2)),
      x: Math.round(box.x + box.width / 2 - middle.x) + 0,
      y: Math.round(box.y + box.height / 2 - middle.y) + 0,
    };
  };
  return { region, middle, zoom };
}

const shown = (region: Locator, note: string) => region.getByText(note).waitFor();
const beside = (point: Point, by: number): Point => ({ x: point.x + by, y: point.y });

test('a finger turns the pages at full size, and moves the picture when it is zoomed', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const { region, middle, zoom } = await viewer(page, 'Pictures');
  const hand = await fingersOn(page);
  await shown(region, '2/4');

  await hand.put(middle);
  await hand.move(100, beside(middle, -60));
  // A little of the way passes before a touch counts as a drag.
  expect((await zoom()).x).toBeLessThan(-30);
  await hand.move(400, beside(middle, -50));
  await hand.lift();
  await expect.poll(zoom).toEqual(FULL_SIZE);
  await hand.swipe(middle, -150);
  await shown(region, '3/4');
  await page.waitForTimeout(400);
  expect(await zoom()).toEqual(FULL_SIZE);

  await hand.put(beside(middle, -40), beside(middle, 40));
  await hand.move(200, beside(middle, -80), beside(middle, 80));
  await hand.lift();
  await page.waitForTimeout(300);
  expect((await zoom()).scale).toBeCloseTo(2, 0);

  const before = await zoom();
  await hand.swipe(middle, -60);
  await expect.poll(async () => (await zoom()).x).toBeLessThan(before.x - 40);
  await shown(region, '3/4');
});

test('a mouse turns the pages too', async ({ page, open }) => {
  await open(PAGE);
  const { region, middle } = await viewer(page, 'Pictures');
  await page.mouse.move(middle.x - 100, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x + 150, middle.y, { steps: 10 });
  await page.mouse.up();
  await shown(region, '1/4');
});

test('a zoomed picture comes to rest within its bounds', async ({ page, open }) => {
  await open(PAGE);
  const { middle, zoom } = await viewer(page, 'Pictures');
  const hand = await fingersOn(page);
  const spread = async (from: number, to: number, drift = 0) => {
    await hand.put(beside(middle, -from), beside(middle, from));
    await hand.move(300, beside(middle, drift - to), beside(middle, drift + to));
    await hand.lift();
    await page.waitForTimeout(300);
  };

  await spread(100, 60, 30);
  expect(await zoom(), 'after a pinch below full size').toEqual(FULL_SIZE);
  await spread(30, 150);
  expect((await zoom()).scale, 'after spreading far').toBe(3);
  await hand.put(middle);
  await hand.move(300, { x: middle.x + 150, y: middle.y + 150 });
  expect((await zoom()).y).toBeGreaterThan(100);
  await hand.lift();
  await page.waitForTimeout(300);
  // The picture is lower than the page even now, so it goes back to the middle.
  expect(await zoom()).toMatchObject({ scale: 3, y: 0 });
});

test('a double tap zooms, and zooms back, unless its owner wants it', async ({ page, open }) => {
  await open(PAGE);
  const hand = await fingersOn(page);
  const doubleTap = async (point: Point, reach = 0) => {
    await hand.tap(point);
    await hand.put(point);
    if (reach) await hand.move(50, beside(point, reach));
    await hand.lift();
    await page.waitForTimeout(400);
  };

  const pictures = await viewer(page, 'Pictures');
  await doubleTap(pictures.middle);
  expect(await pictures.zoom()).toEqual({ scale: 2, x: 0, y: 0 });
  await doubleTap(pictures.middle);
  expect(await pictures.zoom()).toEqual(FULL_SIZE);
  await doubleTap(pictures.middle, 30);
  expect(await pictures.zoom(), 'a tap that slips').toEqual(FULL_SIZE);

  const title = 'Double taps for the owner';
  await example(page, title).getByRole('img').scrollIntoViewIfNeeded();
  const owned = await viewer(page, title);
  await doubleTap(owned.middle);
  await shown(owned.region, 'double taps: 1');
  await hand.swipe(owned.middle, -150);
  await page.waitForTimeout(400);
  expect(await owned.zoom(), 'a pager that does not scroll').toEqual(FULL_SIZE);
});
