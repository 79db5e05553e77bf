/*
 * Checks the page of a single post, reached from the list, by a link or through window.phone.open.
 * Its heading gives the place of the picture, such as 2/3, and the tests wait for it to know that
 * the post is there. Likes are followed between this page and the list beneath, with requests and
 * logged events showing what was really sent. The last tests cover saving pictures, losing the
 * network and a post that cannot be loaded.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const FEED = '/bff/v3/news/feed';
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/news/feeds' };
/**
 * The query comes with its question mark. An empty one makes a link that names no post.
 */
const toPost = (query: string) => ({
  as: 'fan@tavio.test',
  link: `tavio://vellora/news/feeds/detail${query}`,
});

/**
 * exact matters here, since 1/3 is also part of 11/3.
 */
const heading = (page: Page, text: string) =>
  page.getByRole('heading', { name: text, exact: true }).waitFor();
/**
 * The list may lie hidden beneath with like buttons of its own, which :visible leaves out.
 */
const liked = (page: Page) => page.locator('[aria-pressed=true]:visible');
const notLiked = (page: Page) => page.locator('[aria-pressed=false]:visible');

test('a post opens on the picture that was pressed, and a double tap on it likes the post', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  // Found by its words and not by its number of likes, because that number is what changes.
  const post = page.getByRole('article').filter({ hasText: '오늘도 와 줘서' });
  await post.getByText('8,819').waitFor();
  await post.getByRole('button', { name: '2 / 3' }).click();
  await heading(page, '2/3');

  // A drag of 240 pixels to the left turns to the next picture. The eight steps make it a
  // movement; without them the mouse would jump there in one event.
  await page.mouse.move(300, 400);
  await page.mouse.down();
  await page.mouse.move(60, 400, { steps: 8 });
  await page.mouse.up();
  await heading(page, '3/3');

  await page.mouse.dblclick(195, 400);
  await liked(page).waitFor();
  await page.keyboard.press('Escape');
  await post.getByText('8,820').waitFor();
  const likes = (await sandbox.requests(FEED)).filter(({ method }) => method === 'POST');
  // Two taps make one like, so one request and 8,820 after 8,819.
  expect(likes.map(({ body }) => body)).toEqual([{ isLike: true }]);
  // The list below has been read again, and the post itself was there already.
  const reads = (await sandbox.requests(FEED)).filter(({ method }) => method === 'GET');
  expect(reads.map(({ path }) => path)).toEqual([FEED, FEED]);
});

test('a like stays with its post when a link has selected another artist before', async ({
  page,
  open,
}) => {
  await open(asFan);
  const post = page.getByRole('article').filter({ hasText: '오늘도 와 줘서' });
  await post.getByText('8,819').waitFor();
  await post.getByRole('button', { name: '2 / 3' }).click();
  await heading(page, '2/3');
  // The link selects the other artist while the post stays open beneath, and Escape uncovers it.
  // The like given then must still reach the first artist's post.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await heading(page, 'Shop');
  await page.keyboard.press('Escape');
  await notLiked(page).click();
  await liked(page).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  await post.getByText('8,820').waitFor();
});

test('a post that a link opens keeps its like, its page and its last picture', async ({
  page,
  open,
  sandbox,
}) => {
  // The post has one picture, so the index 99 falls back to the last there is, 1/1.
  await open(toPost('?feedId=304&imageIndex=99'));
  await heading(page, '1/1');
  await notLiked(page).click();
  await liked(page).waitFor();
  await page.getByRole('link').click();
  await expect
    .poll(() => page.evaluate(() => window.phone.opened))
    .toEqual(['https://example.com/vellora/tide']);

  await page.keyboard.press('Escape');
  // Opened a second time, the post must still be liked. The log has one like for two views.
  await page.evaluate(() => window.phone.open('NewsFeedDetailScreen', { feedId: '304' }));
  await liked(page).waitFor();
  await expect
    .poll(() => sandbox.logged(/FEED/))
    .toMatchObject([
      { event: 'VIEW_FEED_CONTENT', feed_id: 304 },
      { event: 'CLICK_FEED_LIKE', feed_id: '304', from: 'detail', like: true },
      { event: 'CLICK_FEED_LINK', feed_id: '304', from: 'detail' },
      { event: 'VIEW_FEED_CONTENT', feed_id: 304 },
    ]);
});

test('one picture is saved at once, of several those that the fan chooses', async ({
  page,
  open,
  sandbox,
}) => {
  // The list is not emptied between the steps, so the numbers add up: 1, then 1 + 3 = 4, and still
  // 4 after the failure.
  const saved: string[] = [];
  page.on('download', (file) => saved.push(file.suggestedFilename()));
  const save = page.getByRole('button', { name: 'Save', exact: true });

  await open(toPost('?feedId=301'));
  await save.click();
  await hear(page, 'Successfully saved the image');
  await expect.poll(() => saved).toHaveLength(1);

  await page.evaluate(() => window.phone.open('NewsFeedDetailScreen', { feedId: 302 }));
  await heading(page, '1/3');
  await save.click();
  await page.getByRole('button', { name: 'Save All Files' }).click();
  await hear(page, 'Successfully saved the image');
  await expect.poll(() => saved).toHaveLength(4);

  // From here on no photo can be fetched, so the save has to fail and say so.
  await page.route('**/assets/photos/**', (route) => route.abort());
  await save.click();
  await page.getByRole('button', { name: 'Save This File Only' }).click();
  await page.getByText('Failed to save the image').waitFor();
  expect(saved).toHaveLength(4);
  // Three saves were tried and two succeeded, which matches the two entries.
  await expect.poll(() => sandbox.logged('FEED_CONTENT_SAVE')).toHaveLength(2);
});

test('a moment without a network costs no post, whether it came from the list or a link', async ({
  page,
  open,
  sandbox,
}) => {
  // The network has to be back before the retry is pressed, or that would fail as well.
  const goOffAndOn = async () => {
    await page.evaluate(() => window.phone.online(false));
    const retry = page.getByRole('button', { name: 'Refresh' });
    await retry.waitFor();
    await page.evaluate(() => window.phone.online(true));
    await retry.click();
  };
  await open(asFan);
  await page.getByRole('button', { name: '1 / 3' }).first().click();
  await heading(page, '1/3');
  await goOffAndOn();
  await heading(page, '1/3');

  await page.evaluate(() => window.phone.open('NewsFeedDetailScreen', { feedId: 303 }));
  await heading(page, '1/5');
  await goOffAndOn();
  await heading(page, '1/5');
  // One read for the opening and one for the retry.
  expect(await sandbox.requests(`${FEED}/303`)).toHaveLength(2);
});

test('a post that is not there can be left', async ({ page, open }) => {
  // Without an id there is nothing to load, but the page still offers a way back.
  await open(toPost(''));
  await page.getByText('Failed to load the page.').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Failed to load the page.').waitFor({ state: 'hidden' });
});
