import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';
import { drag, example } from './hand';

const PAGE = { path: '/gallery', c: 'Overlays' };

test('the loading layer spares what loads quickly, and later takes every touch', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const layer = page.getByRole('progressbar');
  const inPlace = 1;
  await layer.waitFor();

  await example(page, 'Loading for 400 ms').getByRole('button').click();
  for (let looks = 0; looks < 8; looks += 1) {
    expect(await layer.count()).toBe(inPlace);
    await page.waitForTimeout(100);
  }

  await example(page, 'Loading for 3 seconds').getByRole('button').click();
  await layer.nth(inPlace).waitFor();
  const opener = example(page, 'App-wide sheet').getByRole('button');
  await opener.click({ force: true });
  await layer.nth(inPlace).waitFor({ state: 'detached' });
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('the app-wide sheet follows the finger and leaves only when it is flung down', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const opener = example(page, 'App-wide sheet').getByRole('button');
  const sheet = page.getByRole('dialog');
  const top = async () => (await sheet.boundingBox())?.y ?? 0;
  await opener.click();
  const choice = sheet.getByRole('button', { name: 'Newest first' });
  await page.waitForTimeout(700);
  const rest = await top();

  for (const mouse of [false, true]) {
    const letGo = await drag(page, choice, { by: 150, speed: 1, hold: true, mouse });
    await expect.poll(top).toBeCloseTo(rest + 150, 0);
    await letGo();
    await expect.poll(top).toBe(rest);
  }
  const letGo = await drag(page, choice, { by: -120, speed: 1, hold: true, mouse: true });
  expect(await top()).toBe(rest);
  await letGo();

  // None of these drags was a press on the control under the hand.
  await page.waitForTimeout(300);
  expect(await choice.textContent()).toBe('Newest first');
  await choice.tap();
  await sheet.getByText('Newest first, 1').waitFor();

  await drag(page, choice, { by: 200, speed: 2.5, mouse: true });
  await sheet.waitFor({ state: 'detached' });
  expect(await opener.textContent()).toBe('Closed 1');
});

test('a toast that takes the place of another leaves when the first was to leave', async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open(PAGE);
  const show = (name: string) => example(page, 'Toast').getByRole('button', { name }).click();
  const toast = page.getByRole('status');

  await show('Info');
  await toast.waitFor();
  const since = Date.now();
  await page.waitForTimeout(1300);
  await show('Success');
  await toast.getByText('The card is in your collection').waitFor();
  await toast.waitFor({ state: 'detached' });
  // With three seconds of its own it would stay for another one.
  expect(Date.now() - since).toBeLessThan(4200 * SLOWNESS);

  await show('Persistent');
  await page.clock.runFor(3000);
  expect(await toast.textContent()).toBe('The connection is lost');
  await show('Take it down');
  await toast.waitFor({ state: 'detached' });
});

test('a push in the foreground opens what it is about, or leaves by itself', async ({
  page,
  open,
}) => {
  await page.clock.install();
  await open(PAGE);
  const examples = example(page, 'Push in the foreground');
  const banner = page.getByRole('alert');

  await examples.getByRole('button', { name: 'New vote' }).click();
  await page.clock.runFor(2500);
  await examples.getByRole('button', { name: 'Aria is live' }).click();
  await page.clock.runFor(2500);
  expect(await banner.textContent()).toContain('Aria is live');
  await banner.waitFor({ state: 'detached' });

  await examples.getByRole('button', { name: 'New vote' }).click();
  await banner.getByRole('button').click();
  await examples.getByText('New vote, opened').waitFor();
  expect(await banner.count()).toBe(0);
});
