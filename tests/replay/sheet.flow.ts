/*
 * Tries the sheet that lies over a replay with its comments and its live chat: writing, liking,
 * deleting, reporting, dragging it shut, and what a ban changes. The helpers on top find rows and
 * buttons and carry out the moves that need patience, such as opening the sheet from controls that
 * fade. Faults are set in the sandbox before the step that is to meet them. Afterwards its list of
 * requests and its log tell what the app has sent, which the screen alone wouldn't show. The sheet
 * is closed before the replay is left, since both answer to the same way back.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';
import { isPlaying, leave, replay, secondOf, showControls } from './replayPage';

const COMMENTS = '/bff/v3/live-clips/301/comments';

/**
 * Without exact, a name also matches as part of a longer one.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const field = (page: Page) => page.getByPlaceholder('Leave a fun moment');
/** Ends once it has left: a message that follows sooner has only the time that is left to this one. */
async function toast(page: Page, text: string) {
  const message = page.getByText(text, { exact: true });
  await message.waitFor();
  await message.waitFor({ state: 'detached' });
}
/**
 * The divs around a row contain its text and its button too. They come earlier in the document
 * than what they enclose, so the last match is the innermost, which is the row itself.
 */
const rowOf = (page: Page, text: string) =>
  page
    .locator('div')
    .filter({ hasText: text })
    .filter({ has: button(page, 'Show More') })
    .last();

/** The button for it leaves by itself, and may do so under the mouse. */
async function openSheet(page: Page) {
  await expect
    .poll(async () => {
      await showControls(page);
      // A press that finds no button in time becomes false instead of an error, so the poll calls
      // the controls up again and tries once more.
      const press = page.getByText('View comments · live chat').click({ timeout: 1000 * SLOWNESS });
      return press.then(
        () => true,
        () => false,
      );
    })
    .toBe(true);
  await tab(page, 'Comment').waitFor();
}

async function closeSheet(page: Page) {
  await page.evaluate(() => window.phone.back());
  await tab(page, 'Comment').waitFor({ state: 'detached' });
}

/**
 * Presses `above` pixels over the top of the tabs and pulls down to 150 below it, so 160 pixels by
 * default. `restMs` is how long the finger rests before it lets go: with 0 the pull ends as a
 * flick, which closes the sheet, while after a rest the sheet stays.
 */
async function dragHandle(page: Page, { restMs, above = 10 }: { restMs: number; above?: number }) {
  const { y } = (await tab(page, 'Comment').boundingBox())!;
  await page.mouse.move(195, y - above);
  await page.mouse.down();
  await page.mouse.move(195, y + 150, { steps: 8 });
  await page.waitForTimeout(restMs);
  await page.mouse.up();
}

test('a comment keeps its moment and its text until the server has it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(replay(301));
  await isPlaying(page);
  await openSheet(page);
  await page.getByText('다음 방송도 꼭 올게요!').waitFor();

  await field(page).click();
  // The comment belongs to the second at which its field was pressed, so that second is noted now,
  // before the film runs on.
  const began = await secondOf(page);
  // Enter in an empty field must send nothing. The count of requests further down would show it.
  await field(page).press('Enter');
  await field(page).fill('What a smile');
  // Each call waits for the second to grow, so at least two seconds pass. A moment taken only on
  // sending would then be too far from the one noted.
  await isPlaying(page);
  await isPlaying(page);
  await sandbox.fault({ path: COMMENTS, method: 'POST', status: 400, times: 1 });
  await field(page).press('Enter');
  await toast(page, 'Please try again.');
  // Polled, as the text may be back in its field only after the message.
  await expect.poll(() => field(page).inputValue()).toBe('What a smile');

  await field(page).click();
  await button(page, 'Send').click();
  await page.getByText('What a smile').waitFor();
  expect(await field(page).inputValue()).toBe('');
  // The list is read from the same path, so only what was posted counts.
  const sent = (await sandbox.requests(COMMENTS)).filter(({ method }) => method === 'POST');
  expect(sent.map(({ status }) => status)).toEqual([400, 200]);
  // The second request is the one that was accepted. Had the retry taken a new moment, it would
  // differ from the noted one by more than the second allowed.
  const { timeMarker } = sent[1]!.body as { timeMarker: number };
  expect(Math.abs(timeMarker - began)).toBeLessThanOrEqual(1);

  // A press on a comment's time leads there.
  await page.getByRole('link', { name: '1:03:10' }).click();
  // 1:03:10 is 3600 + 180 + 10 = 3790 seconds.
  await expect.poll(() => secondOf(page)).toBeGreaterThanOrEqual(3790);
  await closeSheet(page);
  await leave(page);
});

test('fans like, delete and report comments, and hear why it failed', async ({
  page,
  open,
  sandbox,
}) => {
  await open(replay(301));
  await isPlaying(page);
  await openSheet(page);
  const smile = rowOf(page, 'That smile');
  await smile.getByRole('button', { name: '20' }).click();
  // The number is part of the button's name, so this press waits until the like has counted, from
  // 20 to 21. The next line waits for it to fall back.
  await smile.getByRole('button', { name: '21', pressed: true }).click();
  await smile.getByRole('button', { name: '20', pressed: false }).waitFor();

  // The choice and its confirmation have the same name. Waiting for the question in between keeps
  // the second press from landing on the first button again.
  const choose = async (text: string, choice: 'Delete' | 'Report') => {
    await rowOf(page, text).getByRole('button', { name: 'Show More' }).click();
    await button(page, choice).click();
    await page.getByText(/^(Do you want|Would you like) to/).waitFor();
    await button(page, choice).click();
  };
  const own = '끝내기 싫은 거 다 티 나요';
  const comments = { path: '/bff/v3/live-clips/comments', status: 404 };
  // Somebody else has answered in the server's place, both times.
  await sandbox.fault({ ...comments, gateway: true, times: 2 });
  await choose(own, 'Delete');
  await toast(page, 'Failed to delete the comment');
  // The same status, but this time from the server itself, so the fan hears that the comment is
  // gone and not that deleting has failed.
  await sandbox.fault({ ...comments, times: 1 });
  await choose(own, 'Delete');
  await toast(page, 'This comment has already been removed');
  // The row has outlived both failures, and with no fault left the comment is really deleted.
  await choose(own, 'Delete');
  await toast(page, 'The comment has been deleted!');
  await page.getByText(own).waitFor({ state: 'detached' });
  await choose('Five more minutes', 'Report');
  await toast(page, 'This comment has already been reported');

  // Taking the like back adds no event here. Delete is pressed three times but completes once, and
  // the refused report has no completion either.
  await expect
    .poll(() => sandbox.logged(/_COMMENT(_|$)/))
    .toMatchObject([
      { event: 'CLICK_LIKE_COMMENT', member: 'Ilvane', comment_id: 7063, kind: 'video' },
      { event: 'CLICK_COMMENT_DELETE_CTA', comment_id: 7062 },
      { event: 'CLICK_COMMENT_DELETE_CTA' },
      { event: 'CLICK_COMMENT_DELETE_CTA' },
      { event: 'COMPLETE_COMMENT_DELETE' },
      { event: 'CLICK_COMMENT_REPORT_CTA', comment_id: 7061 },
    ]);
  await closeSheet(page);
  await leave(page);
});

test('the sheet follows the finger, and keeps its tab', async ({ page, open, sandbox }) => {
  // Has to be set before the replay opens, so that the chat's first token is refused and its tab
  // offers Refresh.
  await sandbox.fault({ path: '/bff/v3/live-sessions/601/user-token', status: 400, times: 1 });
  await open(replay(301));
  await isPlaying(page);
  await openSheet(page);
  await tab(page, 'Live Chat').click();
  // The replay goes on without its chat.
  await button(page, 'Refresh').click();
  await page.getByRole('link', { name: 'paperwhale' }).first().waitFor();
  await isPlaying(page);

  // Its edge is where the slider lies, which a finger on its way down doesn't mean.
  await showControls(page);
  const before = await secondOf(page);
  // Starts 20 pixels above the tabs instead of 10. If the slider took this drag, the film would
  // jump far from where it was, while playing on takes it only a few seconds further.
  await dragHandle(page, { restMs: 400, above: 20 });
  expect(await secondOf(page)).toBeLessThan(before + 60);

  // After a rest the sheet has to stay. The next drag measures its tab and would find none if it
  // had closed.
  await dragHandle(page, { restMs: 400 });
  await page.waitForTimeout(700);
  // On a busy machine the mouse may seem to rest before it lets go.
  await expect
    .poll(async () => {
      await dragHandle(page, { restMs: 0 });
      // Gives the sheet time to leave or to settle before its tab is counted, and before another
      // try measures where it lies.
      await page.waitForTimeout(700);
      return tab(page, 'Comment').count();
    })
    .toBe(0);

  await openSheet(page);
  expect(await tab(page, 'Live Chat').getAttribute('aria-selected')).toBe('true');
  await closeSheet(page);
  // The first opening shows the comments and then the chat, the second the chat at once, as the
  // tab was kept. The drags that left the sheet open add no cancel.
  await expect
    .poll(() => sandbox.logged(/REPLAY_CHATTING/))
    .toMatchObject([
      { event: 'CLICK_LIVE_VIDEO_REPLAY_CHATTING' },
      { event: 'VIEW_LIVE_VIDEO_REPLAY_CHATTING', kind: 'comment', video_id: 301 },
      { event: 'VIEW_LIVE_VIDEO_REPLAY_CHATTING', kind: 'chat' },
      { event: 'CLICK_LIVE_VIDEO_REPLAY_CHATTING_CANCEL' },
      { event: 'CLICK_LIVE_VIDEO_REPLAY_CHATTING' },
      { event: 'VIEW_LIVE_VIDEO_REPLAY_CHATTING', kind: 'chat' },
      { event: 'CLICK_LIVE_VIDEO_REPLAY_CHATTING_CANCEL' },
    ]);
  await leave(page);
});

test('a banned fan’s comment is taken, but doesn’t lead to those of others', async ({
  page,
  open,
  sandbox,
}) => {
  await open(replay(301));
  await isPlaying(page);
  // The ban comes while the replay is already open, so it is met only on sending.
  await sandbox.control('POST', 'ban', { to: 'fan@tavio.test', hours: 1 });
  await field(page).fill('From outside');
  await field(page).press('Enter');
  await page.getByText(/^Access is restricted\. Restriction lifted: \d{4}/).waitFor();
  // The server answers 200, so the restriction on screen doesn't come from a failed request.
  const sent = (await sandbox.requests(COMMENTS)).filter(({ method }) => method === 'POST');
  expect(sent).toMatchObject([{ status: 200, body: { comment: 'From outside' } }]);
  expect(await tab(page, 'Comment').count()).toBe(0);
  await expect
    .poll(() => sandbox.logged('BAN_LIVE_CHAT'))
    .toMatchObject([{ member: 'Ilvane', video_id: 301, type: 'video' }]);
  await leave(page);
});
