/*
 * Tries the cards of the rooms in the gallery, where each stands as an example of its own. A press
 * there leads to no real screen: the example writes the screen's name and its parameters into a
 * status, and the tests read them from it. Around this they check the question before a replay for
 * members, the playing and the sound of videos in a post, and where a long text is cut. Going back
 * within the example brings its card up again for the next press.
 */
import type { Locator } from 'playwright-core';
import { fingersOn } from '../design-system/fingers';
import { example } from '../design-system/hand';
import { expect, test } from '../harness';

const CARDS = { path: '/gallery', c: 'Rooms' };
const CONNECT = '/bff/v3/channels/connect';

/** Where a card has led to. */
const place = (region: Locator) => region.getByRole('status').innerText();
const back = (region: Locator) => region.getByRole('button', { name: 'Back' }).tap();

/** Beside what it shows, which lies in its middle. */
const pressReplay = (region: Locator, member: string) =>
  region.getByRole('button', { name: `${member}, ` }).tap({ position: { x: 9, y: 300 } });

test('a replay for members opens once its channel is joined', async ({ page, open, sandbox }) => {
  await open({ ...CARDS, as: 'fan@tavio.test' });
  const region = example(page, 'Replays');
  const question = page.getByRole('dialog', { name: 'Video for Channel Members Only' });

  // These two open at once, with no question in between. The example has to go back each time, or
  // the next card couldn't be pressed.
  for (const [member, id] of [
    ['Yorune', 304],
    ['Ilvane', 301],
  ] as const) {
    await pressReplay(region, member);
    expect(await place(region)).toBe(`LiveVideoScreen {"videoId":${id}}`);
    await back(region);
  }
  // The member's name on the card is a button of its own and leads to the channel, not to the
  // replay.
  await region.getByRole('button', { name: 'Senoa 2d ago' }).tap();
  expect(await place(region)).toBe('RoomArtistScreen {"channelId":14}');
  await back(region);

  await pressReplay(region, 'Senoa');
  await question.getByRole('button', { name: 'Cancel' }).tap();
  await question.waitFor({ state: 'detached' });
  // The question has to come again after it was cancelled.
  await pressReplay(region, 'Senoa');
  await question.getByRole('button', { name: 'Confirm' }).tap();
  await page.getByText('Joined Senoa Channel!').waitFor();
  expect(await place(region)).toBe('LiveVideoScreen {"videoId":303}');
  // One request in all: cancelling hasn't joined anything, and confirming has done so once.
  expect(await sandbox.requests(CONNECT)).toHaveLength(1);
});

test('without a membership a replay for members leads to the plans', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ ...CARDS, as: 'lapsed@tavio.test' });
  const region = example(page, 'Replays');
  // The tab opens only with the channels, and the gallery without them.
  await expect.poll(() => sandbox.requests('/bff/v3/channels')).toMatchObject([{ status: 200 }]);
  // The replay that opened at once for the other account asks first here. Confirming leads to the
  // plans, which are told the video.
  await pressReplay(region, 'Ilvane');
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).tap();
  expect(await place(region)).toBe('LiveMembershipScreen {"from":"video_viewer","videoId":301}');
});

test('the video in view plays, and one switch is for the sound of all', async ({ page, open }) => {
  await open(CARDS);
  const region = example(page, 'A post with pictures and a video');
  const first = region.getByRole('button', { name: '1 / 3' });
  // Boxes are measured against the visible part of the page, and the fingers press at such places,
  // so the post has to be in view first.
  await first.scrollIntoViewIfNeeded();
  // Measured once on the first picture: the size gives the middle for each swipe, and the video is
  // compared with it.
  const { width, height } = (await first.boundingBox())!;
  const hand = await fingersOn(page);
  /** Where it lies by now: a press may have scrolled the page. */
  const swipe = async (picture: Locator, by: number) => {
    const { x, y } = (await picture.boundingBox())!;
    await hand.swipe({ x: x + width / 2, y: y + height / 2 }, by);
  };
  const video = region.locator('video');
  // Doesn't wait for a video but answers with an empty list when there is none, so the list also
  // tells how many there are.
  const state = () =>
    video.evaluateAll((all) =>
      (all as HTMLVideoElement[]).map(({ paused, muted }) => ({ paused, muted })),
    );

  expect(await state()).toEqual([]);
  // The video is the second of three pages. It gets its element only once it is swiped into view,
  // and starts without sound.
  await swipe(first, -200);
  await expect.poll(state).toEqual([{ paused: false, muted: true }]);
  expect(await video.boundingBox(), 'as large as its page').toMatchObject({ width, height });
  await region.getByRole('button', { name: 'Unmute' }).tap();
  await expect.poll(state).toEqual([{ paused: false, muted: false }]);

  await region.getByRole('button', { name: '2 / 3' }).tap();
  expect(await place(region)).toContain('"initialPage":1');
  // While the viewer is open the card keeps no video. The one that comes after going back is
  // unmuted at once, so the choice of sound outlives the element.
  await expect.poll(state).toEqual([]);
  await back(region);
  await expect.poll(state).toEqual([{ paused: false, muted: false }]);
  await swipe(video, -150);
  await expect.poll(state).toEqual([]);
});

test('a long text ends with "More" in its third line, on every phone', async ({ page, open }) => {
  await open(CARDS);
  const english = example(page, 'A long post').getByText(/^Things I learned/);
  const korean = example(page, 'A long Korean post').getByText(/^2절을/);
  // Text that runs over counts in scrollHeight even where it is hidden, so a fourth line would be
  // seen: 72 / 24 = 3, but 96 / 24 = 4. "... More" is 8 characters long.
  const shown = (text: Locator) =>
    text.evaluate((paragraph) => ({
      lines: Math.round(paragraph.scrollHeight / 24),
      end: paragraph.textContent!.slice(-8),
    }));
  for (const width of [320, 347, 360, 375, 390, 412, 430]) {
    // The page isn't opened anew, so the text has to be cut again for each width. The poll gives
    // it time for that.
    await page.setViewportSize({ width, height: 844 });
    for (const text of [english, korean]) {
      await expect
        .poll(() => shown(text), { message: `${width} wide` })
        .toEqual({ lines: 3, end: '... More' });
    }
  }
  await english.tap();
  expect(await place(example(page, 'A long post'))).toBe('RoomPostDetailScreen {"postId":2}');
});
