/*
 * Tries the page of a single post: its comments, their filter, deleting and reporting, saving its
 * pictures and videos, and a mission that leads here. Most of the care goes to comments on a bad
 * network, where the text must neither vanish nor be written twice. Faults hold back, refuse or
 * cut the answers to one method at a time, so that sending and loading can overtake each other.
 * The screen shows what the fan is left with, and the recorded requests show how often something
 * was really sent.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';
import { beginMissions, openMission } from '../harness/missions';

const POST = '/bff/v3/room-posts/8001';
const COMMENTS = `${POST}/comments`;
const FAN = { as: 'fan@tavio.test', link: 'tavio://live/post-detail?postId=8001' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder('Leave a comment');
const toast = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();

async function scroll(page: Page, distance: number) {
  // The wheel turns whatever lies under the mouse, so the mouse is put over the list first. A
  // negative distance scrolls up.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, distance);
}

test('a comment is sent once, and neither paging nor a broken network loses it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await field(page).fill('First in line');
  await sandbox.fault({ path: COMMENTS, method: 'POST', status: 400, times: 1 });
  await button(page, 'Send').click();
  await toast(page, 'Please try again');
  expect(await field(page).inputValue()).toBe('First in line');

  // The next page is on its way while the comment is sent, and more is typed.
  await sandbox.fault({ path: COMMENTS, method: 'GET', delayMs: 1500, times: 1 });
  // Far enough to ask for the next page, whose answer is held back for 1500 ms. The comment's own
  // takes 700, so it arrives while that page is still loading.
  await scroll(page, 5000);
  await sandbox.fault({ path: COMMENTS, method: 'POST', delayMs: 700, times: 1 });
  await field(page).press('Enter');
  // The second Enter comes while the first is still being sent, and must not send again.
  await field(page).press('Enter');
  // Typed before the answer is there. A field that is emptied on success would lose it, which is
  // checked further down.
  await field(page).fill('And second');
  await expect
    .poll(async () => {
      // Scrolls on each try, as the list can grow longer when the page arrives.
      await scroll(page, 800);
      return page.getByText('Screenshot. Lock screen. Done.').isVisible();
    })
    .toBe(true);
  await expect
    .poll(async () => {
      await scroll(page, -800);
      return page.getByText('First in line').isVisible();
    })
    .toBe(true);
  expect(await field(page).inputValue()).toBe('And second');
  const sent = (await sandbox.requests(COMMENTS)).filter(({ method }) => method === 'POST');
  // The refused comment and its retry. The second Enter would be a third request.
  expect(sent.map(({ status }) => status)).toEqual([400, 200]);
  // Two events for three presses: the button, and the first Enter.
  expect(await sandbox.logged('CLICK_LIVE_CHAT_SEND')).toMatchObject([
    { member: 'Ilvane', room_feed_id: 8001 },
    { member: 'Ilvane', room_feed_id: 8001 },
  ]);
});

test('a comment whose answer gets lost waits in its field, and is written once', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  // Cuts the answer, not the request, so the comment is written though the app isn't told. It can
  // still learn of it from the list, and then the field empties.
  await sandbox.fault({ path: COMMENTS, method: 'POST', cutAfter: 1 });
  await field(page).fill('Found at once');
  await field(page).press('Enter');
  await expect.poll(() => field(page).inputValue()).toBe('');

  // Now the list fails as well, so nothing tells whether the comment was written. The text has to
  // stay with the fan.
  await sandbox.fault({ path: COMMENTS, method: 'GET', status: 400 });
  await field(page).fill('Found later');
  await field(page).press('Enter');
  await toast(page, 'Please try again');
  await sandbox.endFaults();
  await button(page, 'Go back').click();
  await field(page).waitFor({ state: 'detached' });
  // The page was really left, so the text has been kept outside of it.
  await page.evaluate((link) => window.phone.openLink(link), FAN.link);
  expect(await field(page).inputValue()).toBe('Found later');
  // The comment is there already from the lost attempt. The field empties because it is found,
  // without another request, as the count at the end shows.
  await field(page).press('Enter');
  await expect.poll(() => field(page).inputValue()).toBe('');

  // A list that was on its way already knows nothing of what is written now.
  await sandbox.fault({ path: COMMENTS, method: 'GET', bytesPerSecond: 1000, times: 1 });
  // Starts the slow list. The next comment is written while it is still coming in.
  await button(page, 'My Comments').click();
  await field(page).fill('Written meanwhile');
  await field(page).press('Enter');
  await scroll(page, 500);
  // The comment of somebody else is still there, so the chosen list hasn't arrived yet.
  await page.getByText('So who takes their shift tomorrow?').waitFor();
  const written = page.getByRole('article').filter({ hasText: /Found|Written/ });
  await page.getByText('So who takes their shift tomorrow?').waitFor({ state: 'detached' });
  // Both found comments and the one written meanwhile, each of them once, though the slow list may
  // lack the last.
  await expect.poll(() => written.count()).toBe(3);
  const sent = (await sandbox.requests(COMMENTS)).filter(({ method }) => method === 'POST');
  // Three texts and three requests, so none was sent twice.
  expect(sent).toHaveLength(3);
});

test('the comments on screen stay until the chosen ones are there', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await field(page).fill('Half a thought');
  // Without a number of times, the fault lasts until the faults are ended.
  await sandbox.fault({ path: COMMENTS, status: 400 });
  await button(page, 'My Comments').click();
  await toast(page, 'Failed to load. Please try again.');
  await sandbox.endFaults();
  const chip = button(page, 'My Comments');
  // The chip goes back to unpressed after the failure, so that it fits the comments still shown.
  await expect.poll(() => chip.getAttribute('aria-pressed')).toBe('false');
  await scroll(page, 500);
  await page.getByText('So who takes their shift tomorrow?').waitFor();

  await chip.click();
  await page.getByText('So who takes their shift tomorrow?').waitFor({ state: 'detached' });
  // Neither the failed change nor the successful one may touch what is being written.
  expect(await field(page).inputValue()).toBe('Half a thought');
  await chip.click();
  await page.getByText('So who takes their shift tomorrow?').waitFor();
  // The press that failed is logged like the others, which is why "myself" comes twice.
  await expect
    .poll(() => sandbox.logged('CLICK_COMMENT_FILTER'))
    .toMatchObject([{ kind: 'myself' }, { kind: 'myself' }, { kind: 'total' }]);
});

test('fans delete their own comments and report others', async ({ page, open, sandbox }) => {
  await open(FAN);
  await button(page, 'My Comments').click();
  await scroll(page, 500);
  const comment = (text: string) => page.getByRole('article').filter({ hasText: text });
  // The menu and the question both have a button of this name. Taking the dialog with a heading
  // makes the second press land on the question.
  const act = async (name: string, text: string) => {
    await comment(text).getByRole('button', { name: 'Show More' }).click();
    await button(page, name).click();
    const dialog = page.getByRole('dialog').filter({ has: page.getByRole('heading') });
    await dialog.getByRole('button', { name }).click();
  };
  const alone = 'I am at the station and everybody looks at me smiling.';
  // The answer gets lost, and then the comment is gone.
  await sandbox.fault({ path: COMMENTS, method: 'DELETE', cutAfter: 1, times: 1 });
  await act('Delete', alone);
  await hear(page, 'The comment has been deleted!');
  await comment(alone).waitFor({ state: 'detached' });
  // The artist has answered to this one.
  await act('Delete', 'My legs resigned too, and I only watched.');
  // A comment with an answer isn't removed but keeps its place without its text, or the artist's
  // answer would have nothing to stand under.
  await comment('This comment has been deleted.').getByText('Ilvane').waitFor();
  await hear(page, 'The comment has been deleted!');

  // Turns the filter off again, as the comment to report is somebody else's.
  await button(page, 'My Comments').click();
  await act('Report', 'So who takes their shift tomorrow?');
  await hear(page, 'The comment has been reported!');
  // The second report is refused, so only one completion is logged for two tries.
  await act('Report', 'So who takes their shift tomorrow?');
  await toast(page, 'This comment has already been reported');
  await expect
    .poll(() => sandbox.logged(/COMPLETE_COMMENT/))
    .toMatchObject([
      { event: 'COMPLETE_COMMENT_DELETE', kind: 'room_feed', room_feed_id: 8001 },
      { event: 'COMPLETE_COMMENT_DELETE' },
      { event: 'COMPLETE_COMMENT_REPORT', kind: 'room_feed', member: 'Ilvane' },
    ]);
});

test('a post’s pictures and videos are looked at closely, and saved as what they are', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ ...FAN, link: 'tavio://live/post-detail?postId=8033' });
  await button(page, '1 / 3').click();
  await page.getByRole('heading', { name: '1/3' }).waitFor();
  const names: string[] = [];
  // Has to listen before the first save, or that file's name would be missed.
  page.on('download', (download) => names.push(download.suggestedFilename()));
  await button(page, 'Save').click();
  await button(page, 'Save This File Only').click();
  await toast(page, 'Saved successfully!');
  await button(page, 'Save').click();
  await button(page, 'Save All Files').click();
  // The digits in front differ from run to run and are cut off. One file comes from the first save
  // and three from the second, where pictures and videos are counted apart: _0.png and _1.png,
  // then _0.mp4.
  await expect
    .poll(() => names.map((name) => name.replace(/^\d+/, '')))
    .toEqual(['_0.png', '_0.png', '_1.png', '_0.mp4']);
  // One event for each choice to save, not for each file: two events for four files.
  await expect
    .poll(() => sandbox.logged(/ROOM_FEED_CONTENT/))
    .toMatchObject([
      { event: 'VIEW_ROOM_FEED_CONTENT_DETAIL', room_feed_id: 8033 },
      { event: 'SAVE_ROOM_FEED_CONTENT', room_feed_id: 8033 },
      { event: 'SAVE_ROOM_FEED_CONTENT', room_feed_id: 8033 },
    ]);
});

test('the mission that asks for a comment leads to the newest post, and ends with one', async ({
  page,
  open,
  sandbox,
}) => {
  // The missions have to stand at this point before the app opens.
  const challengeId = await beginMissions(sandbox, { done: 2 });
  await open({ ...FAN, link: 'tavio://start' });
  await openMission(page, '103 Room');
  await page.getByRole('tooltip').getByText('Write Comment').waitFor();
  await field(page).fill('Go, Vellora!');
  await field(page).press('Enter');
  // The next mission appears only once the comment has ended this one, so the request can be
  // counted after it.
  await page.getByRole('button', { name: '104 Pin Start' }).waitFor();
  expect(await sandbox.requests(`/bff/v3/attendances/${challengeId}/complete`)).toHaveLength(1);
  // The start link names no post, so the id in the log shows which one the mission has led to.
  await expect
    .poll(() => sandbox.logged('CLICK_LIVE_CHAT_SEND'))
    .toMatchObject([{ room_feed_id: 8001, type: 'start' }]);
});
