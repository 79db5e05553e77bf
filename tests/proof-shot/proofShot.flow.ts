/*
 * Takes proof shots with the simulated phone and follows them to the clipboard, the download, the
 * log and the mission. Pictures are compared as pixels at several points: what was framed, what
 * the result page shows, what was saved and what the camera page shows afterwards. The tests wait
 * for buttons to be enabled and for the frame to stand still, since the camera, the capture and
 * the card's picture are each ready in their own time. The later tests cover dragging, a late
 * picture, a refused camera and a failed save.
 */
import { buffer } from 'node:stream/consumers';
import type { Page } from 'playwright-core';
import { fingersOn } from '../design-system/fingers';
import { expect, test, type TestSandbox } from '../harness';
import { beginMissions } from '../harness/missions';
import { differenceOf } from './pictures';

const FAN = { as: 'fan@tavio.test' };

/** As the selection of cards hands it over. */
const cardOf = ({ url }: TestSandbox) => ({
  collectionId: '7',
  collectionNo: '101D',
  member: 'Ilvane',
  season: 'Aurora01',
  class: 'First',
  thumbnailImage: `${url}/assets/cards/vellora-aurora01-ilvane-101d-small.webp`,
});

const openCamera = (page: Page, params: object = {}) =>
  page.evaluate((given) => window.phone.open('EtiquetteCameraScreen', given), params);

/** At first it tells how cards are moved. */
async function closeTooltip(page: Page) {
  await page.getByText('Drag the Vossel to move it').waitFor();
  await page.mouse.click(20, 100);
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * A button can be on the page before it may be pressed; this locator finds nothing until it is
 * enabled, so waitFor waits for both.
 */
const enabled = (page: Page, name: string) => button(page, name).and(page.locator(':enabled'));
/** What the frame of the page in front shows, once the page stands still. */
async function picture(page: Page) {
  const look = () => page.locator('[style*="aspect-ratio"]').last().screenshot();
  let seen = await look();
  await expect
    .poll(async () => {
      // Compares each picture with the one before: for A, B, B the first comparison fails, the
      // second holds, and B is returned.
      const before = seen;
      seen = await look();
      return seen.equals(before);
    })
    .toBe(true);
  return seen;
}

test('a saved proof shot equals what the fan framed', async ({ page, open, sandbox }) => {
  await open(FAN);
  await openCamera(page, { vosselToOverlay: cardOf(sandbox) });
  await closeTooltip(page);
  // Pressing the button named 1:1 leads to a frame of 3:4, as the log below tells; the mission
  // test leaves it alone and logs 1:1.
  await button(page, '1:1').click();
  await button(page, 'Switch camera').click();
  await enabled(page, 'Switch camera').waitFor();

  const hand = await fingersOn(page);
  // The fingers go from about 104 to 178 apart, a spread of 1.7; the line between them turns by
  // about 21 degrees, and their middle moves 130 to the left and 60 down. One gesture thus holds a
  // zoom, a turn and a drag, which the log reports as three flags.
  await hand.put({ x: 300, y: 380 }, { x: 330, y: 480 });
  await hand.move(200, { x: 130, y: 420 }, { x: 240, y: 560 });
  await hand.lift();
  await hand.put({ x: 60, y: 200 }, { x: 120, y: 200 });
  await hand.move(200, { x: 20, y: 200 }, { x: 200, y: 200 });
  await hand.lift();
  const framed = await picture(page);

  await button(page, 'Take Photo').click();
  await enabled(page, 'Save').waitFor();
  const shown = await picture(page);
  // The photo has been pressed into a file in between.
  expect((await differenceOf(page, framed, shown)).mean).toBeLessThan(1);

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'Share').click();
  const copied = () =>
    page.evaluate(async () => (await navigator.clipboard.read()).map(({ types }) => types));
  await expect.poll(copied).toEqual([['image/png']]);

  // The wait starts before the press and is not awaited yet, otherwise a quick download could come
  // before anybody listens.
  const download = page.waitForEvent('download');
  await enabled(page, 'Save').click();
  const saved = await buffer(await (await download).createReadStream());
  // A low mean with a looser greatest lets single pixels differ more than the picture as a whole
  // may.
  const { mean, greatest } = await differenceOf(page, shown, saved);
  expect(mean).toBeLessThan(0.5);
  expect(greatest).toBeLessThan(40);

  // Back at the camera, everything is as it was.
  const toast = page.getByText('Saved the Proof Shots to your gallery!');
  await toast.waitFor();
  // The toast could lie over the frame, and the comparison after it allows no difference at all.
  await toast.waitFor({ state: 'hidden' });
  expect(await differenceOf(page, framed, await picture(page))).toEqual({ mean: 0, greatest: 0 });
  const shot = {
    vossel_member: 'Ilvane',
    vossel_collectionNo: '101D',
    vossel_class: 'First',
    vossel_season: 'Aurora01',
    camera_mode: 'front',
    camera_size: '3:4',
    vossel_rotate: true,
    vossel_zoom: true,
    vossel_drag: true,
  };
  // An array has to match in length too, so this fixes the order of the events and rules out a
  // further one with PROOFSHOTS in its name.
  await expect
    .poll(() => sandbox.logged(/PROOFSHOTS/))
    .toMatchObject([
      { event: 'VIEW_PROOFSHOTS' },
      { event: 'CLICK_PROOFSHOTS_SHOOT', ...shot },
      { event: 'VIEW_PROOFSHOTS_RESULT', ...shot },
      { event: 'CLICK_PROOFSHOTS_SHARE', ...shot },
      { event: 'CLICK_PROOFSHOTS_SAVE', ...shot },
      { event: 'PROOFSHOTS_SAVE', ...shot },
    ]);
});

test('a press on the card opens the choice of cards, and a quick drag only moves it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await openCamera(page);
  await closeTooltip(page);
  await button(page, 'Take Photo').click();
  await page.getByText('Please select the Vossel first!').waitFor();

  const placeholder = page.getByText('Select Vossel');
  const before = (await placeholder.boundingBox())!;
  await page.mouse.move(300, 420);
  await page.mouse.down();
  await page.mouse.move(180, 360, { steps: 5 });
  await page.mouse.up();
  const after = (await placeholder.boundingBox())!;
  // The mouse goes 120 to the left; asking for more than 90 leaves some room for the start of the
  // drag.
  expect(after.x - before.x).toBeLessThan(-90);
  expect(await sandbox.logged('CLICK_PROOFSHOTS_SLEEVE')).toEqual([]);

  await placeholder.click();
  await expect.poll(() => sandbox.logged('CLICK_PROOFSHOTS_SLEEVE')).toHaveLength(1);
  await page.keyboard.press('Escape');

  // The phone's back key is no press on the page's button.
  await placeholder.waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openCamera(page);
  await button(page, 'Go back').click();
  // The camera has been left twice, by key and by button, and the single event means that the key
  // logged none.
  await expect.poll(() => sandbox.logged('CLICK_PROOFSHOTS_BACK')).toHaveLength(1);
});

test('a card whose picture comes late can still be kept', async ({ page, open, sandbox }) => {
  const card = cardOf(sandbox);
  await page.route(card.thumbnailImage, (route) => route.abort());
  await open(FAN);
  await openCamera(page, { vosselToOverlay: card });
  await closeTooltip(page);
  await enabled(page, 'Take Photo').click();
  await button(page, 'Save').waitFor();
  // From here on the picture can load, and as nothing is pressed, the page has to get it by itself
  // before Save is enabled.
  await page.unroute(card.thumbnailImage);
  await enabled(page, 'Save').waitFor();
});

test('without the camera only the settings or the way back lead on', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await page.evaluate(() => window.phone.permission('camera', 'denied'));
  await openCamera(page, { vosselToOverlay: cardOf(sandbox) });
  const question = page.getByText('Camera access required');
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor();

  // Playwright dismisses a dialog that has no listener, so this one has to be in place before the
  // press.
  page.once('dialog', (settings) => void settings.accept());
  await button(page, 'Allow').click();
  await closeTooltip(page);
  await enabled(page, 'Take Photo').click();
  await enabled(page, 'Share').waitFor();
});

test('a mission is done once its proof shot is saved, and not before', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  const challengeId = await beginMissions(sandbox);
  const mission = { challengeId, stageName: 'Photo', isShowCoachMarks: true };
  await openCamera(page, { vosselToOverlay: cardOf(sandbox), ...mission });
  await closeTooltip(page);
  await enabled(page, 'Take Photo').click();
  await enabled(page, 'Save').waitFor();

  // A picture that can't be read back can't be saved.
  await page.evaluate(() => {
    // The replacement puts the real method back before it throws, so exactly one call fails and
    // the second press on Save can succeed.
    const { toDataURL } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.toDataURL = () => {
      HTMLCanvasElement.prototype.toDataURL = toDataURL;
      throw new Error('no memory');
    };
  });
  await button(page, 'Save').click();
  await page.getByText('Failed to save').waitFor();
  expect(await sandbox.requests('/bff/v3/attendances')).toEqual([]);

  await enabled(page, 'Save').click();
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  expect(await sandbox.requests('/bff/v3/attendances')).toMatchObject([
    { path: `/bff/v3/attendances/${challengeId}/complete`, query: { stageName: 'Photo' } },
  ]);
  await expect
    .poll(() => sandbox.logged('PROOFSHOTS_SAVE'))
    .toMatchObject([{ type: 'start', camera_size: '1:1' }]);
});
