/*
 * Drives the replay player through its buttons, its slider, the phone's other pages and a video
 * that comes late or not at all. A test opens a replay by its link, acts on the page, then polls
 * the video element or the sandbox's log, since both may change some time after a press. Playing
 * is judged by the film's second growing, so a film that merely claims to run doesn't pass. The
 * player's controls fade, which is why they are called up before they are pressed. Leaving comes
 * last and waits until the video element is gone.
 */
import { expect, test } from '../harness';
import { filmOf, isPaused, isPlaying, leave, replay, secondOf, showControls } from './replayPage';

test('a replay follows its buttons', async ({ page, open, sandbox }) => {
  await open(replay(304));
  await isPlaying(page);

  await showControls(page);
  // The film is only just under way, so ten seconds back would lie before its start: it has to
  // stop at 0. The pause that follows holds it there while the poll looks.
  await page.getByRole('button', { name: 'Back 10 seconds' }).click();
  await page.getByRole('button', { name: 'Pause' }).click();
  await expect.poll(() => filmOf(page)).toEqual({ second: 0, isPaused: true });
  // The film is paused at 0, so only the presses can move it: 0 + 10 + 10 = 20. If one of two
  // quick presses got lost, it would stay at 10.
  await page.getByRole('button', { name: 'Forward 10 seconds' }).click();
  await page.getByRole('button', { name: 'Forward 10 seconds' }).click();
  await expect.poll(() => secondOf(page)).toBeGreaterThanOrEqual(20);

  // The list has to match in length and order, while further fields of an event are ignored. The
  // pattern is closed at both ends, so longer names that begin with VIEW_LIVE stay out.
  await expect
    .poll(() => sandbox.logged(/^(VIEW_LIVE|CLICK_RECORDING_\w+)$/))
    .toMatchObject([
      { event: 'VIEW_LIVE', member: 'Yorune', type: 'video' },
      { type: 'back', from: 'video' },
      { type: 'pause' },
      { type: 'front' },
      { type: 'front' },
    ]);
  await leave(page);
});

test('a replay follows the slider, and nobody can press what has faded', async ({
  page,
  open,
  sandbox,
}) => {
  await open(replay(301));
  await isPlaying(page);
  const dragToMiddle = async () => {
    await showControls(page);
    // The slider is found by the label with the time: its line lies 18 pixels below the label's
    // lower edge.
    const time = (await page.getByText('/ 1:03:36').boundingBox())!;
    const line = time.y + time.height + 18;
    // The finger lands 8 pixels below the line and ends on it, so the drag is slightly slanted and
    // begins beside the track.
    await page.mouse.move(60, line + 8);
    await page.mouse.down();
    await page.mouse.move(195, line, { steps: 8 });
    await page.mouse.up();
    return secondOf(page);
  };
  // The controls may leave under the mouse.
  await expect.poll(dragToMiddle).toBeGreaterThan(1800);
  // 1:03:36 is 3816 seconds, with its middle at 1908. The bounds leave room for an inexact drag
  // and for the seconds played since.
  expect(await secondOf(page)).toBeLessThan(2000);
  // The drag may have taken several tries, so only the first event is looked at.
  const [scroll] = await sandbox.logged('CLICK_RECORDING_SCROLL');
  expect(scroll).toMatchObject({ member: 'Ilvane', video_id: '301' });

  // The film may break while a finger holds the slider. Its controls come again with it.
  await showControls(page);
  const end = (await page.getByText('/ 1:03:36').boundingBox())!;
  await page.mouse.move(195, end.y + end.height + 18);
  await page.mouse.down();
  await page.mouse.move(230, end.y + end.height + 18, { steps: 4 });
  // The event is made up and the film itself is unharmed, so Refresh can bring it back.
  await page.locator('video').evaluate((film) => film.dispatchEvent(new Event('error')));
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  // The finger lets go only after Refresh has appeared, so the release comes when the drag has
  // already been cut short.
  await page.mouse.up();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await isPlaying(page);
  await showControls(page);

  // Once they have left, the comment field can be pressed again.
  await page.getByPlaceholder('Leave a fun moment').click({ trial: true });
  // A press in the upper left corner, while the controls are gone, must neither close nor pause
  // the film.
  await page.mouse.click(24, 26);
  await isPlaying(page);
  await leave(page);
});

test('a replay rests behind other pages and in the background', async ({ page, open }) => {
  await open(replay(304));
  await isPlaying(page);
  // The covered player stays in the document, so its video can still be asked whether it rests.
  // Going back has to start it again without a press.
  await page.evaluate(() => window.phone.open('MyPage', {}));
  await expect.poll(() => isPaused(page)).toBe(true);
  await page.evaluate(() => window.phone.back());
  await isPlaying(page);
  await page.evaluate(() => window.phone.appState('background'));
  await expect.poll(() => isPaused(page)).toBe(true);
  await page.evaluate(() => window.phone.appState('active'));
  await isPlaying(page);
  await leave(page);
});

test('a fan who joins the channel goes on to its replay', async ({ page, open, sandbox }) => {
  await open(replay(303));
  await page.getByText('Membership Exclusive Content').waitFor();
  // Set before the press that it slows down. Without the delay the progress bar could be gone
  // before anybody looks for it.
  await sandbox.fault({ path: '/bff/v3/channels/connect', delayMs: 1500 });
  await page.getByRole('button', { name: 'Join Senoa Channel' }).click();
  await page.getByRole('progressbar').waitFor();
  await page.getByText('Joined Senoa Channel!').waitFor();
  await isPlaying(page);
  await expect
    .poll(() => sandbox.logged(/LIVE_VIDEO_MEMBERSHIP|CHANNEL_SUBSCRIBE/))
    .toMatchObject([
      { event: 'VIEW_LIVE_VIDEO_MEMBERSHIP_MEMBER_REGISTER', type: 'subscribe', video_id: 303 },
      { event: 'CLICK_LIVE_VIDEO_MEMBERSHIP_MEMBER_REGISTER', type: 'subscribe' },
      { event: 'COMPLETE_LIVE_CHANNEL_SUBSCRIBE', from: 'video' },
    ]);
  await leave(page);
});

test('a video that is late or missing leaves the fan a way out', async ({ page, open }) => {
  // A handler that neither answers nor continues leaves the request open, so the playlist stays on
  // its way for good.
  await page.route('**/*.m3u8', () => undefined);
  await open(replay(304));
  await page.getByRole('progressbar').last().waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.locator('video').waitFor({ state: 'detached' });
  // The first player has to be gone before playlists are let through again, or its film could
  // still start.
  await page.unroute('**/*.m3u8');

  await page.evaluate(() => window.phone.open('LiveVideoScreen', { videoId: 306 }));
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  // A link to another replay takes the place of this one.
  await page.evaluate(() => window.phone.openLink('tavio://live/video-viewer?liveVideoId=305'));
  // The film is looked up by a locator that accepts a single match, so a second video element left
  // by the earlier replay would fail here.
  await isPlaying(page);
  await leave(page);
});
