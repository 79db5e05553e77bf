/*
 * Likes, deletes and reports posts in the open feed, with answers that are late, refused or
 * missing. Each test first reads the posts from the sandbox to know which photo should be in view
 * and which comes next. It then acts on the page and compares the screen, the requests and the
 * logged events. Since refused requests are counted too, the expected numbers include the failed
 * tries.
 */
import type { Page } from 'playwright-core';
import type { GetMimorasRes } from '@/domain/photoFeed/records';
import { expect, test } from '../harness';
import { buttonIn } from '../harness/dialogs';
import { hear } from '../harness/hear';
import { ask, FAN, FEED, photoInView, swipe, today } from './posts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const confirmDeletion = (page: Page) =>
  buttonIn(page, 'Do you want to delete the Mimora?', 'Delete');
/**
 * Photos are compared by path alone, so the host in an address doesn't matter.
 */
const pathOf = (address: string) => new URL(address).pathname;

test('a double tap likes a post, which keeps its heart', async ({ page, open, sandbox }) => {
  const posts = await today(sandbox);
  // A post the fan already likes would turn the first press into taking the like back.
  const post = posts.find(({ isLikedPost }) => !isLikedPost)!;
  const likes = async () => (await sandbox.requests(`${FEED}/${post.id}/like`)).length;
  await open({ as: FAN, link: `tavio://mimora/feed?id=${post.id}` });
  await expect.poll(() => photoInView(page)).toBe(pathOf(post.image.large));

  await sandbox.fault({ path: `${FEED}/${post.id}/like`, status: 404, times: 1 });
  await button(page, 'Like').click();
  await page.getByText('The Mimora has expired').waitFor();
  // The heart has to fall back when the server refuses the like.
  expect(await button(page, 'Like').getAttribute('aria-pressed')).toBe('false');

  // While one request is under way, no other is sent.
  await sandbox.fault({ path: `${FEED}/${post.id}/like`, delayMs: 600, times: 1 });
  // Three quick clicks hold more than one double tap, and all of them fall within the 600 ms of
  // the first request.
  await page.mouse.click(195, 400, { clickCount: 3 });
  const liked = page.getByRole('button', { name: 'Like', pressed: true });
  await liked.getByText(String(post.totalLikeCount + 1)).waitFor();
  // One request was refused and one went through; the surplus clicks sent nothing.
  expect(await likes()).toBe(2);

  // Four posts on and four back, far enough to show that the heart survives while its post is out
  // of view.
  for (const distance of [-300, -300, -300, -300, 300, 300, 300, 300]) {
    await swipe(page, distance);
    await page.waitForTimeout(400);
  }
  await expect.poll(() => photoInView(page)).toBe(pathOf(post.image.large));
  await liked.waitFor();
  await expect
    .poll(async () => (await sandbox.logged('CLICK_MIMORA_POST_LIKE')).map(({ like }) => like))
    .toEqual([false, true]);
});

test('a like stays when its post is opened again before the list has been read anew', async ({
  page,
  open,
  sandbox,
}) => {
  const posts = await today(sandbox);
  const post = posts.find(({ isLikedPost }) => !isLikedPost)!;
  // The card is found by its place in the list, which holds as long as the feed shows the posts in
  // the order they were read here.
  const openPost = () =>
    page.getByRole('article').nth(posts.indexOf(post)).getByRole('button').first().click();
  const like = (pressed: boolean) => page.getByRole('button', { name: 'Like', pressed });
  await open({ as: FAN, link: 'tavio://mimora' });
  await openPost();
  await like(false).click();
  await like(true).waitFor();

  // The list gets no answer from here on, so it can't bring the new like by itself. The exact path
  // matters, as the requests for likes begin with the same one.
  await sandbox.fault({ path: FEED, exact: true, hang: true });
  await page.keyboard.press('Escape');
  await openPost();
  // The raised count shows that the like was remembered. The click then takes it back, which works
  // only if the app knows the post is liked: otherwise a second POST would follow.
  await like(true)
    .getByText(String(post.totalLikeCount + 1))
    .click();
  await like(false).getByText(String(post.totalLikeCount)).waitFor();
  const asked = await sandbox.requests(`${FEED}/${post.id}/like`);
  expect(asked.map(({ method }) => method)).toEqual(['POST', 'DELETE']);
});

test('a fan deletes a post once, and sees the next one', async ({ page, open, sandbox }) => {
  const posts = await today(sandbox);
  const [own] = await ask<GetMimorasRes>(sandbox, '/owned?artistId=vellora&limit=1&sort=desc');
  // The place of the fan's own post tells which photo has to come up after the deletion.
  const place = posts.findIndex(({ id }) => id === own!.id);
  const deletions = async () =>
    (await sandbox.requests(`${FEED}/${own!.id}`)).filter(({ method }) => method === 'DELETE');
  await open({ as: FAN, link: 'tavio://mimora' });
  await page.getByRole('article').first().waitFor();
  await page.evaluate((link) => window.phone.openLink(link), `tavio://mimora/feed?id=${own!.id}`);
  await expect.poll(() => photoInView(page)).toBe(pathOf(own!.image.large));

  await sandbox.fault({ path: `${FEED}/${own!.id}`, method: 'DELETE', status: 400, times: 1 });
  await button(page, 'Show More').click();
  await button(page, 'Delete').click();
  await confirmDeletion(page).click();
  await hear(page, 'Failed to delete the Mimora');

  await sandbox.fault({ path: `${FEED}/${own!.id}`, method: 'DELETE', delayMs: 900, times: 1 });
  // Show More isn't pressed again, because the failed try leaves the sheet open.
  await button(page, 'Delete').click();
  // The place is noted before the click, as the button may be gone or locked afterwards.
  const { x, y } = (await confirmDeletion(page).boundingBox())!;
  await confirmDeletion(page).click();
  await page.waitForTimeout(400);
  // A click on bare coordinates doesn't wait for a button to be ready, so it lands while the
  // deletion is still under way: after 400 of its 900 ms.
  await page.mouse.click(x + 9, y + 9);
  await page.getByText('Your Mimora has been deleted!').waitFor();
  await expect.poll(() => photoInView(page)).toBe(pathOf(posts[place + 1]!.image.large));
  // The failed try and the one that worked. The extra click added none.
  expect(await deletions()).toHaveLength(2);
  await expect
    .poll(() => sandbox.logged('COMPLETE_MIMORA_DELETE'))
    .toMatchObject([{ deleted_mimora_id: own!.id, from: 'deeplink' }]);
});

test('with its only post a feed closes, and tells the page that had opened it', async ({
  page,
  open,
  sandbox,
}) => {
  const [own] = await ask<GetMimorasRes>(sandbox, '/owned?artistId=vellora&limit=1&sort=desc');
  await open({ as: FAN, link: 'tavio://mimora' });
  await page.getByRole('article').first().waitFor();
  // The callback is made inside the page because a function can't be handed over from the test.
  // The title serves as a signal that the test can read.
  await page.evaluate((post) => {
    const onDeleteSuccess = () => (document.title = 'Deleted');
    window.phone.open('MimoraFeedScreen', { post: [post], feedFrom: 'my', onDeleteSuccess });
  }, own!);
  await expect.poll(() => photoInView(page)).toBe(pathOf(own!.image.large));
  // There is no other post to turn to, so the swipe has to end on the same photo.
  await swipe(page, -300);
  expect(await photoInView(page)).toBe(pathOf(own!.image.large));

  // An earlier try had gone through, but its answer got lost.
  await sandbox.fault({ path: `${FEED}/${own!.id}`, method: 'DELETE', status: 404 });
  await button(page, 'Show More').click();
  await button(page, 'Delete').click();
  await confirmDeletion(page).click();
  await expect.poll(() => page.title()).toBe('Deleted');
  await button(page, 'Upload Mimora').waitFor();
  // A post that was already gone closes the feed and calls back like a deleted one, but without
  // the message of success.
  expect(await page.getByText('Your Mimora has been deleted!').count()).toBe(0);
});

test('a report names its cause in the words of the staff, and the post goes', async ({
  page,
  open,
  sandbox,
}) => {
  const posts = await today(sandbox);
  const [post, next] = posts;
  const report = { path: `${FEED}/${post!.id}/report` };
  await open({ as: FAN, link: `tavio://mimora/feed?id=${post!.id}` });
  await expect.poll(() => photoInView(page)).toBe(pathOf(post!.image.large));
  await button(page, 'Show More').click();
  await button(page, 'Report').click();

  await button(page, 'Copyright Infringement').click();
  // Spaces alone are no reason, so the report can't be sent yet.
  await page.getByRole('textbox').fill('   ');
  expect(await button(page, 'Report').isDisabled()).toBe(true);
  // One space and 120 letters make 121 characters; the field keeps 100, which leaves the space and
  // 99 letters. The leading space is sent along.
  await page.getByRole('textbox').fill(` ${'x'.repeat(120)}`);
  const length = page.getByText('100/100');
  await length.waitFor();
  // A link leads away from the sheet, which waits with what the fan has written.
  await page.evaluate(() => window.phone.openLink('tavio://shop'));
  await length.waitFor({ state: 'hidden' });
  await page.keyboard.press('Escape');
  await length.waitFor();
  // Refused once, so the report further down goes through.
  await sandbox.fault({ ...report, status: 429, times: 1 });
  await button(page, 'Report').click();
  await button(page, 'Confirm').click();
  const refusal = page.getByText('Please try again later');
  await refusal.waitFor();
  expect(await photoInView(page)).toBeUndefined();

  await page.keyboard.press('Escape');
  // Another message in its place would leave with it.
  await refusal.waitFor({ state: 'detached' });
  await button(page, 'Show More').click();
  await button(page, 'Report').click();
  await button(page, 'Obscene').click();
  await button(page, 'Confirm').click();
  await page.getByText('Your report has been submitted!').waitFor();
  await expect.poll(() => photoInView(page)).toBe(pathOf(next!.image.large));
  // A cause from the list is sent in Korean although the fan sees an English label. The length of
  // this list also shows that each confirmation sent one report.
  expect((await sandbox.requests(report.path)).map(({ body }) => body)).toMatchObject([
    { reportTypeId: 3, reason: ` ${'x'.repeat(99)}` },
    { reportTypeId: 1, reason: '음란물' },
  ]);
});
