import { expect, test } from '../harness';

test('at a desk the slides follow the mouse', async ({ page, open }) => {
  await open();
  const left = async (text: string) => (await page.getByText(text).boundingBox())?.x ?? NaN;
  const secondSlide = 'Discover hidden Vossels';
  expect(await left(secondSlide)).toBeGreaterThan(390);

  await page.mouse.move(300, 400);
  await page.mouse.down();
  await page.mouse.move(60, 400, { steps: 8 });
  await page.mouse.up();
  await expect.poll(() => left(secondSlide)).toBeLessThan(100);
  expect(await left(secondSlide)).toBeGreaterThan(0);
});
