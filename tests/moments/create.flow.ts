/*
 * Creates moments in the browser, from the picture of a broadcast to the saved card, and checks
 * that the fan sees what they paid for even if they leave midway. Most tests skip the camera and
 * open the decoration page directly with a blank picture, then confirm the purchase in its dialog.
 * Delays on the upload open a gap between its arrival and its answer, in which the app is closed
 * or led elsewhere. The uploads that the sandbox counted then show that nothing was bought twice.
 */
import type { Page } from 'playwright-core';
import { expect, test, type OpenOptions, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';

const MOMENTS = '/bff/v3/live-sessions/501/moments';
const upload = { path: MOMENTS, exact: true, method: 'POST' };
const SAVED = 'Your Moment has been saved to the gallery!';

/**
 * Pages lie above each other, and a lower one may have a button of the same name. The last in the
 * document belongs to the upper one.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const dialog = (page: Page, name = 'Create Moment') => page.getByRole('dialog', { name });
/**
 * Other requests to this path are left out, so that the length is the number of tries to buy.
 */
const uploads = async (sandbox: TestSandbox) =>
  (await sandbox.requests(MOMENTS)).filter(({ method }) => method === 'POST');

/** Opens the page on which a picture of Caswen's broadcast is decorated, above the tabs. */
async function openDecoration(page: Page) {
  // The tabs show that the app has started. The page can be opened from outside only after that.
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1083, 1673];
    window.phone.open('LiveVosselDecoScreen', {
      artistInfo: { liveSessionId: 501, artistId: 'ondrel', memberName: 'Caswen', memberId: 21 },
      imageUri: canvas.toDataURL(),
      logParams: { live_id: 501 },
    });
  });
}

async function start(page: Page, open: (options: OpenOptions) => Promise<void>, as: string) {
  await open({ as });
  await openDecoration(page);
}

async function create(page: Page) {
  await button(page, /^Create Moment/).click();
  // Pressed twice on purpose: tests that expect one upload also prove that the second press does
  // nothing.
  await dialog(page).getByRole('button', { name: 'Confirm' }).dblclick();
}

test('a picture of a broadcast becomes a card, above the broadcast it was taken of', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ path: '/gallery', c: 'Moments', as: 'fan@tavio.test' });
  // The playing time is above zero only once the video runs, so there is a frame to take a picture
  // of.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  await button(page, 'Take a picture').click();
  await page.getByText('Pictures: 1').waitFor();
  await button(page, 'Make a Moment').click();
  await button(page, /^20\d\d-/).click();
  await button(page, 'Next').click();

  await button(page, /^Create Moment/).click();
  const tick = dialog(page).getByRole('checkbox');
  await tick.click();
  await dialog(page).getByRole('button', { name: 'Cancel' }).click();
  await button(page, /^Create Moment/).click();
  // The dialog forgets the tick when it is cancelled, so the fan has to agree anew each time.
  expect(await tick.isChecked()).toBe(false);
  await tick.click();

  // Chromium may send a request again by itself when its answer gets lost. The server refuses that one.
  await sandbox.fault({ ...upload, delayMs: 1500, lose: true });
  await dialog(page).getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('progressbar').waitFor();
  // There is no way back from what is being bought.
  await page.keyboard.press('Escape');
  await page.getByText(SAVED).waitFor();
  await expect
    .poll(() => sandbox.logged(/LIVE_VOSSEL_(MAKE|GALLERY)|SAVE_LIVE_VOSSEL/))
    .toMatchObject([{ nickname: true }, { nickname: true }, { nickname: true, timestamp: false }]);

  // Now that the moment is saved, Escape works again and leads back to the broadcast, which still
  // has its picture.
  await page.keyboard.press('Escape');
  await page.getByText('Pictures: 1').waitFor();
  await button(page, 'Make a Moment').click();
  await button(page, /^20\d\d-/).click();
  await button(page, 'Next').click();
  expect(await button(page, 'You’ve already created one').isDisabled()).toBe(true);
  // What is left of the fan's 500 points after 200 were taken, once in spite of the lost answer.
  await button(page, /300 points/).waitFor();
});

test('a fan with too few points buys some in the web shop and goes on', async ({
  page,
  open,
  sandbox,
}) => {
  await start(page, open, 'mate@tavio.test');
  await create(page);
  // The wait has to begin before the click, or the shop's page could open unnoticed. It is awaited
  // only afterwards.
  const shopOpens = page.context().waitForEvent('page');
  await dialog(page, 'Charge Points').getByRole('button', { name: 'Charge Now' }).click();
  const shop = await shopOpens;
  await shop.getByRole('button', { name: /Ondrel/i }).click();
  await shop.getByText('600').waitFor();
  // The missing points were noticed before anything was sent.
  expect(await uploads(sandbox)).toEqual([]);

  // Even before the app hears that it is in front again.
  await create(page);
  await page.getByText(SAVED).waitFor();
});

test('points that were bought elsewhere show on return', async ({ page, open, sandbox }) => {
  await start(page, open, 'fan@tavio.test');
  await button(page, /500 points/).waitFor();
  await page.evaluate(() => window.phone.appState('background'));
  // Counted while the app is in the background. Any request beyond this number comes from the
  // return.
  const asked = (await sandbox.requests('/bff/v3/point')).length;
  await page.evaluate(() => window.phone.appState('active'));
  await expect
    .poll(async () => (await sandbox.requests('/bff/v3/point')).length)
    .toBeGreaterThan(asked);
});

/** Where fans choose a picture of a later broadcast. */
async function openGallery(page: Page) {
  await page.getByRole('tab').first().waitFor();
  // This gallery belongs to broadcast 502, while the moment was made in 501. It has to turn up
  // here all the same.
  await page.evaluate(() =>
    window.phone.open('LiveVosselGalleryScreen', {
      artistInfo: { liveSessionId: 502, artistId: 'ondrel', memberName: 'Tevrin', memberId: 22 },
      from: 'live',
    }),
  );
}

test.for([
  ['on the page where it was made', openDecoration],
  ['in the gallery of a later broadcast', openGallery],
] as const)(
  'a moment that was paid for when the app closed shows %s',
  async ([, openPage], { page, open, sandbox }) => {
    await start(page, open, 'fan@tavio.test');
    // The answer takes 2000 ms. The page is left about 700 ms after the upload is seen, well
    // before the app can hear of its success.
    await sandbox.fault({ ...upload, delayMs: 2000 });
    await create(page);
    await expect.poll(() => uploads(sandbox)).toHaveLength(1);
    // The picture has arrived by then, and the answer hasn't.
    await page.waitForTimeout(700);
    await page.goto('about:blank');
    // The server finishes the upload although nobody is listening any more.
    await expect.poll(() => uploads(sandbox)).toMatchObject([{ status: 200 }]);

    // Broadcast 501 is over before the app opens again, which must not cost the fan their moment.
    await sandbox.control('POST', 'lives', { end: 501 });
    await page.goto(sandbox.url);
    await openPage(page);
    await page.getByText(SAVED).waitFor();
    await button(page, 'Upload Mimora').waitFor();
    // Still one upload, so the moment was found again and not bought anew.
    expect(await uploads(sandbox)).toHaveLength(1);
  },
);

test('a fan whom a link leads away sees the moment when they come back', async ({
  page,
  open,
  sandbox,
}) => {
  await start(page, open, 'fan@tavio.test');
  await sandbox.fault({ ...upload, delayMs: 1500 });
  await create(page);
  await expect.poll(() => uploads(sandbox)).toHaveLength(1);
  await page.evaluate(() => window.phone.openLink('tavio://shop'));
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await expect.poll(() => uploads(sandbox)).toMatchObject([{ status: 200 }]);
  // The purchase ended while the shop was on top. Its result must not push itself over that page.
  expect(await page.getByText(SAVED).count()).toBe(0);
  // Going back from the shop uncovers the page with the purchase, and only there does the result
  // show.
  await page.keyboard.press('Escape');
  await page.getByText(SAVED).waitFor();

  // The page that led to it is gone.
  await page.keyboard.press('Escape');
  await page.getByRole('tab').first().waitFor();
});

test('a refused moment can be tried again, and one that the phone can’t save is still there', async ({
  page,
  open,
  sandbox,
}) => {
  await start(page, open, 'fan@tavio.test');
  await sandbox.fault({ ...upload, status: 400, times: 1 });
  await create(page);
  await hear(page, 'Something went wrong. Please try again.');

  // Replaced only after the refused try, as the second upload succeeds and it is the saving that
  // should fail this time.
  await page.evaluate(() => {
    URL.createObjectURL = () => {
      throw new Error('No space left');
    };
  });
  await create(page);
  await page.getByText('Failed to save').waitFor();
  // The moment is paid for, so a failed save must still leave a way to post it.
  await button(page, 'Upload Mimora').waitFor();
});
