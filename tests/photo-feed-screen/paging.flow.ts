/*
 * Turns through the feed while its pages are still loading, on a slowed phone, and from starting
 * points that the list lacks. The tests read the order of posts from the sandbox first, then open
 * the feed and compare the photo in view with the one expected at that place. Where a brief wrong
 * picture would escape a single look, the frames are recorded and examined afterwards. A swipe of
 * 300 leads to the previous post, one of -300 to the next.
 */
import { fans } from '../../sandbox/world/seed/fans';
import { expect, test } from '../harness';
import { slowDown } from '../harness/slowDown';
import { ask, FAN, FEED, openPost, photoInView, swipe, today, watch } from './posts';

test('pages that come in above and below never move the post in view', async ({
  page,
  open,
  sandbox,
}) => {
  const posts = await today(sandbox);
  const photoOf = (index: number) => new URL(posts[index]!.image.large).pathname;
  // Keeps only requests that continue from a post; the first page of the list and longer paths
  // don't count.
  const asked = async () =>
    (await sandbox.requests(FEED)).filter(({ path, query }) => path === FEED && query.fromPostId);
  await open({ as: FAN, link: 'tavio://mimora' });
  await page.getByRole('article').first().waitFor();

  // Holds the neighbouring pages back until the post is in view, so that their arrival can be
  // watched.
  await sandbox.fault({ path: FEED, exact: true, delayMs: 700 });
  await openPost(page, posts[34]!.id);
  await expect.poll(() => photoInView(page)).toBe(photoOf(34));
  const frames = await watch(page);
  await expect.poll(async () => (await asked()).length).toBe(2);
  // Longer than the delay of 700 ms, so both pages have arrived and been drawn before the frames
  // are compared.
  await page.waitForTimeout(1500);
  // Frames are compared as text. A single distinct value means that the posts shown were the same,
  // in the same place, throughout.
  expect(new Set((await frames()).map(({ posts: shown }) => JSON.stringify(shown))).size).toBe(1);
  // Only one of the two pages includes the post it starts from, or that post would be in the feed
  // twice.
  expect((await asked()).map(({ query }) => [query.seekDirection, query.includeFromPost])).toEqual([
    ['before_than', 'true'],
    ['after_than', 'false'],
  ]);

  await swipe(page, 300);
  await expect.poll(() => photoInView(page)).toBe(photoOf(33));
  await page.mouse.move(195, 400);
  for (const index of [34, 35]) {
    await page.mouse.wheel(0, 120);
    await expect.poll(() => photoInView(page)).toBe(photoOf(index));
    // A short rest between turns, so that the next wheel movement counts as a turn of its own.
    await page.waitForTimeout(150);
  }
  // One view per turn. Posts that load above or below without coming into view must not be logged.
  await expect
    .poll(async () => (await sandbox.logged('VIEW_MIMORA_POST')).map((event) => event.mimora_id))
    .toEqual([34, 33, 34, 35].map((index) => posts[index]!.id));

  // Neither does a look at another page, even at another artist's shop.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await page.keyboard.press('Escape');
  await expect.poll(() => photoInView(page)).toBe(photoOf(35));
  await swipe(page, 300);
  await expect.poll(() => photoInView(page)).toBe(photoOf(34));
});

test('on a slow phone, each quick swipe turns one post and none is empty', async ({
  page,
  open,
  sandbox,
}) => {
  const posts = await today(sandbox);
  const photoOf = (index: number) => new URL(posts[index]!.image.large).pathname;
  // Far enough down to leave room for 32 swipes up: they end at 18, and four back down at 22.
  const start = 50;
  await open({ as: FAN, link: `tavio://mimora/feed?id=${posts[start]!.id}` });
  await expect.poll(() => photoInView(page)).toBe(photoOf(start));
  // The feed settles at normal speed first, so the slowness applies to the swiping and not to the
  // opening.
  await page.waitForTimeout(1000);
  await slowDown(page);
  const frames = await watch(page);

  // Up past the page above the one that the feed began with, and back down.
  const swipes = [...Array<number>(32).fill(300), ...Array<number>(4).fill(-300)];
  for (const distance of swipes) {
    await swipe(page, distance);
    await page.waitForTimeout(150);
  }
  await expect.poll(() => photoInView(page)).toBe(photoOf(start - 32 + 4));
  // Reaching the right post isn't enough, since an empty one may have flashed by on the way.
  expect((await frames()).filter(({ isEmpty }) => isEmpty)).toEqual([]);
});

test('a feed opens on its post even if the list doesn’t have it', async ({
  page,
  open,
  sandbox,
}) => {
  const [newest] = await today(sandbox);
  const expired = page.getByText('The Mimora has expired.');
  // Skips the newest of the fan's own posts and takes the one before it.
  const [own] = await ask<{ id: number; image: { large: string } }[]>(
    sandbox,
    '/owned?artistId=vellora&limit=30&sort=desc&seekDirection=before_than',
  ).then((all) => all.slice(1));
  await open({ as: FAN, link: 'tavio://mimora' });
  await page.getByRole('article').first().waitFor();

  // Its day is over.
  await openPost(page, own!.id);
  await expect.poll(() => photoInView(page)).toBe(new URL(own!.image.large).pathname);
  // A message that should stay away can only be ruled out after it has had time to appear.
  await page.waitForTimeout(1000);
  expect(await expired.count()).toBe(0);
  await page.keyboard.press('Escape');

  // Its owner has deleted it since the fan read the list.
  const owner = fans.find(({ nickname }) => nickname === newest!.owner.nickname)!;
  await ask(sandbox, `/${newest!.id}`, { as: `${owner.name}@tavio.test`, method: 'DELETE' });
  // The list was read before the deletion and still shows the post as its first card.
  await page.getByRole('article').first().getByRole('button').click();
  await expired.waitFor();

  // A link to it can't be tried again either, but another link may follow.
  await page.keyboard.press('Escape');
  // The old message has to be gone, or the next wait would be met by it and prove nothing.
  await expired.waitFor({ state: 'detached' });
  await openPost(page, newest!.id);
  await expired.waitFor();
  await openPost(page, own!.id);
  await expect.poll(() => photoInView(page)).toBe(new URL(own!.image.large).pathname);
});

test('without its list the feed says so, and can be tried again', async ({
  page,
  open,
  sandbox,
}) => {
  const [post] = await today(sandbox);
  // Has no limit on its uses, so repeated tries by the app fail too until the faults are ended.
  await sandbox.fault({ path: FEED, exact: true, status: 400 });
  await open({ as: FAN, link: `tavio://mimora/feed?id=${post!.id}` });
  const retry = page.getByRole('alert').getByRole('button');
  await retry.waitFor();
  await sandbox.endFaults();
  await retry.click();
  await expect.poll(() => photoInView(page)).toBe(new URL(post!.image.large).pathname);
});

test('a link into the archive goes on there', async ({ page, open, sandbox }) => {
  const archive = await ask<
    { archiveNo: number; post: { id: number; image: { large: string } } }[]
  >(sandbox, '/archived?artistId=vellora&limit=9&sort=desc&seekDirection=before_than');
  const photoOf = (index: number) => new URL(archive[index]!.post.image.large).pathname;
  // The middle of the nine, with neighbours on both sides that the feed has to load.
  const { archiveNo, post } = archive[4]!;
  await open({
    as: FAN,
    link: `tavio://mimora/feed?id=${post.id}&type=archive&archiveNo=${archiveNo}`,
  });
  await expect.poll(() => photoInView(page)).toBe(photoOf(4));
  // One of them is the test's own.
  await expect.poll(async () => (await sandbox.requests(`${FEED}/archived`)).length).toBe(3);
  await page.waitForTimeout(500);
  // Going up has to lead to the next newer photo of the archive, not to a post of today's feed.
  await swipe(page, 300);
  await expect.poll(() => photoInView(page)).toBe(photoOf(3));
});
