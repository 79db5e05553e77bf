import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { pull } from '../harness/pull';

const FEED = '/bff/v3/news/feed';
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/news/feeds' };
const NEWEST = 'Soundcheck is done';

const posts = (page: Page) => page.getByRole('article');
/** The Main tab behind the list shows its newest post too. */
const post = (page: Page, text: string) => posts(page).getByText(text);

/** A list keeps rows ready above and below the screen, which a browser calls visible as well. */
const isOnScreen = (page: Page, text: string) =>
  post(page, text).evaluateAll((found) =>
    found.some((element) => {
      const { top, bottom } = element.getBoundingClientRect();
      return top >= 0 && top < bottom && bottom <= window.innerHeight;
    }),
  );

/** Turns the mouse's wheel over the list until this text is on the screen, and once more. */
async function scrollTo(page: Page, text: string, by: number) {
  await page.mouse.move(195, 500);
  while (!(await isOnScreen(page, text))) {
    await page.mouse.wheel(0, by);
    await page.waitForTimeout(100);
  }
  await page.mouse.wheel(0, by);
}

test('a fan reads on to the last post, finds the place again, and pulls for news', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await post(page, NEWEST).waitFor();
  const last = 'Our first post here';
  await scrollTo(page, last, 3000);
  const asked = async () => (await sandbox.requests(FEED)).map(({ query }) => query.page);
  expect(await asked()).toEqual(['1', '2']);

  // Only what is near the screen exists, also after another page has covered the list.
  await page.getByRole('button', { name: 'Shop' }).click();
  await post(page, last).waitFor({ state: 'hidden' });
  await page.keyboard.press('Escape');
  await expect.poll(() => isOnScreen(page, last)).toBe(true);
  expect(await posts(page).count()).toBeLessThan(15);

  await scrollTo(page, NEWEST, -3000);
  await pull(page);
  await expect.poll(asked).toEqual(['1', '2', '1', '2']);

  // It belongs to the artist of the moment.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  await post(page, 'Harbour at six').waitFor();
});

test('a like counts once the server has taken it, and once for two presses', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  const like = page.locator('[aria-pressed=false]').first();
  const unlike = page.locator('[aria-pressed=true]').first();
  await expect.poll(() => like.textContent()).toBe('900');

  await sandbox.fault({ path: FEED, method: 'POST', status: 400, times: 1 });
  await like.click();
  await page.getByText('Please try again.').waitFor();
  expect(await like.textContent()).toBe('900');

  await sandbox.fault({ path: FEED, method: 'POST', delayMs: 300 });
  await like.dblclick();
  await expect.poll(() => unlike.textContent()).toBe('901');
  await unlike.click();
  await expect.poll(() => like.textContent()).toBe('900');
  const sent = (await sandbox.requests(FEED)).filter(({ method }) => method === 'POST');
  expect(sent.map(({ body }) => body)).toEqual([
    { isLike: true },
    { isLike: true },
    { isLike: false },
  ]);
});
