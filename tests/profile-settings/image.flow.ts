/*
 * Takes a card's picture through the round crop window and on to the server, including refusals, a
 * lost network and a fan who leaves early. Both tests reach the crop through openCrop, which
 * returns once Done can be pressed. The first compares pixels: it photographs the middle of the
 * window before saving, then the same part of the uploaded file at the same size. The second
 * checks that a failure leaves a way to try again.
 */
import type { Page } from 'playwright-core';
import { fingersOn } from '../design-system/fingers';
import { expect, test } from '../harness';
import { differenceOf } from '../proof-shot/pictures';

const IMAGE = '/bff/v3/users/me/profile';
const MIDDLE = { x: 195, y: 422 };
/** The round window's width, and that of a square which lies well within it. */
const [WINDOW, SQUARE] = [350, 220];

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Matches the button just while it is enabled, so waiting for it also waits until the crop can be
 * saved.
 */
const done = (page: Page) => button(page, 'Done').and(page.locator(':enabled'));

/**
 * Around the middle of the screen this cuts from 85 to 305 across and from 312 to 532 down. Half
 * the square's diagonal is about 156, less than the window's radius of 175, so its corners stay
 * inside the circle.
 */
const around = ({ x, y }: typeof MIDDLE) => ({
  clip: { x: x - SQUARE / 2, y: y - SQUARE / 2, width: SQUARE, height: SQUARE },
});

async function openCrop(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('EditUserProfileScreen'));
  await button(page, 'Change Image').click();
  await button(page, 'Select Vossel').click();
  await button(page, 'Ilvane 301D').click();
  await done(page).waitFor();
}

test('what the round window shows becomes the profile picture', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  await openCrop(page);
  const hand = await fingersOn(page);
  const { x, y } = MIDDLE;
  // Two fingers go from 100 to 160 apart, which asks for an enlargement of 1.6.
  await hand.put({ x: x - 50, y }, { x: x + 50, y });
  await hand.move(200, { x: x - 80, y }, { x: x + 80, y });
  await hand.lift();
  // One finger then drags the picture 60 to the right and 90 down, so that a crop which ignored
  // the position would show in the comparison.
  await hand.put(MIDDLE);
  await hand.move(200, { x: x + 60, y: y + 90 });
  await hand.lift();
  // Has to be taken before Done, while the crop is still on the screen.
  const framed = await page.screenshot(around(MIDDLE));

  await done(page).dblclick();
  await button(page, 'Nickname').waitFor();
  const uploads = (await sandbox.requests(IMAGE)).filter(({ method }) => method === 'POST');
  // Exactly one upload, although Done was pressed twice.
  expect(uploads).toMatchObject([{ status: 200, query: { artistId: 'vellora' } }]);

  const viewer = await page.context().newPage();
  // As wide as the round window, so a pixel here matches a pixel there.
  await viewer.setViewportSize({ width: WINDOW, height: WINDOW });
  await viewer.goto(`${sandbox.url}/uploads/1`);
  const middle = { x: WINDOW / 2, y: WINDOW / 2 };
  const uploaded = await viewer.evaluate((width) => {
    const picture = document.images[0]!;
    picture.style.cssText = `position: fixed; inset: 0; width: ${width}px; height: ${width}px`;
    return [picture.naturalWidth, picture.naturalHeight];
  }, WINDOW);
  // The file is 700 by 700, twice the window's width. It is drawn at 350 for the comparison.
  expect(uploaded).toEqual([2 * WINDOW, 2 * WINDOW]);
  const saved = await viewer.screenshot(around(middle));
  await viewer.close();
  // A small mean difference is allowed, as the saved picture has been scaled on its way.
  expect((await differenceOf(page, framed, saved)).mean).toBeLessThan(1);

  // The way back leads to the very tab from which the fan came.
  await button(page, 'Go back').click();
  await button(page, 'Privacy Settings').waitFor();
  await expect
    .poll(() => sandbox.logged(/MYPAGE_PROFILE_CONFIG_VOSSEL|APPLY_PROFILE/))
    .toMatchObject(
      [
        'VIEW_MYPAGE_PROFILE_CONFIG_VOSSEL',
        'CLICK_MYPAGE_PROFILE_CONFIG_VOSSEL_CTA',
        'APPLY_PROFILE_PICTURE',
      ].map((event) => ({ event, option: 'vossel', vossel_collectionNo: '301D' })),
    );
});

test('a refused picture can be sent again, and a lost network takes the card away for a while', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openCrop(page);
  // Limited to POST, so other methods on the same path still get their answer.
  await sandbox.fault({ path: IMAGE, method: 'POST', status: 500 });
  await done(page).click();
  await page.getByText('Failed to update the image.').waitFor();
  await sandbox.endFaults();
  await done(page).waitFor();

  await page.evaluate(() => window.phone.online(false));
  // Pressing Refresh without a network must lead back to the same button, not to a dead end.
  await button(page, 'Refresh').click();
  await button(page, 'Refresh').waitFor();
  await page.evaluate(() => window.phone.online(true));
  await button(page, 'Refresh').click();

  // Whom a link leads away before the picture is there stays where they went, and sees it afterwards.
  await sandbox.fault({ path: IMAGE, method: 'POST', delayMs: 1000 });
  await done(page).click();
  await page.evaluate(() => window.phone.openLink('tavio://shop'));
  await expect.poll(() => sandbox.logged('APPLY_PROFILE_PICTURE')).toHaveLength(1);
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  // The editor may still be in the document beneath the shop, so just a visible button would count
  // as being led back.
  expect(await button(page, 'Nickname').and(page.locator(':visible')).count()).toBe(0);
  await page.keyboard.press('Escape');
  await button(page, 'Nickname').waitFor();
});
