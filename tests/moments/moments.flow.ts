/*
 * Follows a picture from the broadcast through the gallery and the cropping page to a card that
 * can be written on, and then the posting of a finished card. Here the layout itself is measured:
 * helpers fill the browser's private storage with pictures, drag things as a finger would, and
 * read the pixels of the result. Positions are therefore read from the screen between the steps of
 * a drag, and compared in pixels.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

/** As if the fan had taken so many pictures in the first minutes of 2026. */
const fillGallery = (page: Page, count: number) =>
  page.evaluate(async (length) => {
    const canvas = new OffscreenCanvas(9, 16);
    // Chromium refuses to turn an OffscreenCanvas into a blob while it has no context, so one is
    // created though nothing is drawn.
    canvas.getContext('2d');
    const picture = await canvas.convertToBlob();
    // Walks down to documents/tavio/live/ondrel/501 in the origin's private file system, and
    // creates each folder that isn't there yet.
    let folder = await navigator.storage.getDirectory();
    for (const name of ['documents', 'tavio', 'live', 'ondrel', '501'])
      folder = await folder.getDirectoryHandle(name, { create: true });
    for (let index = 0; index < length; index += 1) {
      // The index counts as minutes, so 0 gives 00:00 and 30 gives 00:30 in local time. The file
      // name carries that moment in milliseconds.
      const name = `live_screenshot_${new Date(2026, 0, 1, 0, index).getTime()}.png`;
      const file = await (await folder.getFileHandle(name, { create: true })).createWritable();
      await file.write(picture);
      // What was written reaches the file only when the stream is closed.
      await file.close();
    }
  }, count);

/** Puts a finger on something, which follows it from then on. */
async function grab(page: Page, target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  const [left, top] = [x + width / 2, y + height / 2];
  await page.mouse.move(left, top);
  await page.mouse.down();
  // The first 30 pixels let the app recognise a drag. Measuring should start after this, when the
  // target already follows.
  await page.mouse.move(left, top + 30, { steps: 5 });
  // Offsets count from the point reached above, not from the last move. The button stays down, so
  // the caller has to release the mouse.
  return (right: number, down: number) =>
    page.mouse.move(left + right, top + 30 + down, { steps: 5 });
}

/** A picture's size, and how much of its corner and of its middle can be seen through. */
const look = (picture: Locator) =>
  picture.evaluate(async (element: HTMLImageElement) => {
    // Reads the image file itself, so the size is that of the card and not that at which the page
    // shows it.
    const bitmap = await createImageBitmap(await (await fetch(element.src)).blob());
    const { width, height } = bitmap;
    const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
    canvas.drawImage(bitmap, 0, 0);
    // The fourth value of a pixel is its opacity, from 0 for clear to 255 for solid.
    const alpha = (x: number, y: number) => canvas.getImageData(x, y, 1, 1).data[3];
    return { width, height, corner: alpha(2, 2), middle: alpha(width / 2, height / 2) };
  });

test('a fan turns a picture of a broadcast into a card and writes on it', async ({
  open,
  page,
  sandbox,
}) => {
  await open({ path: '/gallery', c: 'Moments', as: 'fan@tavio.test' });
  await sandbox.control('POST', 'broadcast', { session: 501, show: 'landscape' });
  // The change to landscape takes a while to reach the player. A picture taken earlier could still
  // be upright.
  await expect
    .poll(() =>
      page
        .locator('video')
        .evaluate(
          (video: HTMLVideoElement) =>
            video.currentTime > 0 && video.videoWidth > video.videoHeight,
        ),
    )
    .toBe(true);
  await button(page, 'Take a picture').click();
  await page.getByText('Pictures: 1').waitFor();
  await fillGallery(page, 31);
  await button(page, 'Make a Moment').click();

  // The newest comes first, and the oldest on the second page.
  const pictures = page.getByRole('button', { name: /^20\d\d-/ });
  const newest = await pictures.first().getAttribute('aria-label');
  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await pictures.first().hover();
  await expect
    .poll(async () => {
      // Scrolls again at each try, as the list grows only when its next page has loaded.
      await page.mouse.wheel(0, 3000);
      return button(page, '2026-01-01 00:00:00.000').isVisible();
    })
    .toBe(true);
  await page.mouse.wheel(0, -9000);
  await button(page, newest!).click();

  // A broadcast on its side keeps its shape and covers the card.
  const seen = page.locator('img[src^="blob:"]').last();
  // 16 to 9 is about 1.78, and two digits allow a difference of less than 0.005.
  await expect
    .poll(async () => {
      const { width, height } = (await seen.boundingBox())!;
      return width / height;
    })
    .toBeCloseTo(16 / 9, 2);
  await (
    await grab(page, seen)
  )(60, 0);
  await page.mouse.up();
  await button(page, 'Next').click();

  const card = page.locator('img[src*="#cropped_live_screenshot_"]');
  // The corner is clear and the middle solid, so the picture was cut to the card's shape and
  // covers its centre.
  expect(await look(card)).toEqual({ width: 1083, height: 1673, corner: 0, middle: 255 });
  // The picture was dragged 60 pixels but never scaled, hence a move and no zoom.
  await expect
    .poll(() => sandbox.logged('VIEW_LIVE_VOSSEL_COMPLETE'))
    .toMatchObject([{ live_id: 501, from: 'gallery', vossel_zoom: false, vossel_move: true }]);

  // A text goes where the finger goes, though the card is shown smaller than it is.
  const nickname = page.getByText('tidelantern', { exact: true });
  const topOfNickname = async () => (await nickname.boundingBox())!.y;
  const middle = await topOfNickname();
  const move = await grab(page, nickname);
  // Read after the grab, which has already moved the text. The 100 pixels below count from here.
  const grabbed = await topOfNickname();
  await move(0, 100);
  await expect.poll(topOfNickname).toBeCloseTo(grabbed + 100, 0);
  await page.mouse.up();

  await button(page, 'Timestamp').click();
  await page.getByText(newest!, { exact: true }).waitFor();
  await button(page, 'Nickname').click();
  // Switching the nickname off and on puts it back where it was before the drag, and not where the
  // finger left it.
  await button(page, 'Nickname').click();
  await expect.poll(topOfNickname).toBeCloseTo(middle, 0);
});

test('a moment that could not be posted can be posted again', async ({ open, page, sandbox }) => {
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1083, 1673];
    const imageData = { uri: canvas.toDataURL(), name: 'live_vossel_1.png', type: 'image/png' };
    const artistInfo = {
      liveSessionId: 501,
      artistId: 'ondrel',
      memberName: 'Caswen',
      memberId: 21,
    };
    window.phone.open('LiveVosselResultScreen', { artistInfo, imageData, logParams: {} });
  });
  // The page saves the card as soon as it opens, and the posting starts only after that.
  await hear(page, 'Your Moment has been saved to the gallery!');

  // Refuses only the first post, so the second press of the same button goes through.
  await sandbox.fault({ path: '/bff/v3/mimoras/post', method: 'POST', status: 400, times: 1 });
  await button(page, 'Upload Mimora').click();
  await page.getByText(/upload failed|failed to/i).waitFor();
  await button(page, 'Upload Mimora').click();
  await page.getByText('by tidelantern').waitFor();
  // Two presses leave a single entry in the log.
  await expect.poll(() => sandbox.logged('CLICK_LIVE_VOSSEL_UPLOAD_MIMORA_CTA')).toHaveLength(1);
});
