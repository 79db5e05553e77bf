/*
 * Plays the Main tab in a browser and checks which prompt comes up over it, when, and that no two
 * are open together. The tests first set the sandbox server's state (attendance day, clock,
 * faults), then move the fan between tabs, links and app states, and read the dialog's heading and
 * the number of dialogs. The small helpers find elements anew at each call, so they stay usable
 * after a reload.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const CONSENT = '/bff/v3/users/abs-migration-consent';
const ALL = ['check-in', 'offer'] as const;

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const dialogs = (page: Page) => page.getByRole('dialog');
const start = (page: Page) => dialogs(page).getByRole('button', { name: 'Start' });

/** Away from the Main tab, and back to it. */
async function lookAway(page: Page) {
  await page.getByRole('tab', { name: 'Collect' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
}

test('consent, check-in and offer come in this order, one at a time and each once', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'attendance', { to: 'consent@tavio.test', day: 3 });
  await open({ as: 'consent@tavio.test', prompts: [...ALL] });

  await heading(page, 'Upgrade Notice').waitFor();
  // Start is disabled until the box is ticked, so this has to be read before the click below.
  expect(await start(page).isDisabled()).toBe(true);
  // The notice can't be dismissed with Escape. If it could, the checkbox would be gone and the
  // next click would time out.
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox').click();
  // The first time the server doesn't take it.
  await sandbox.fault({ path: CONSENT, status: 400, times: 1 });
  await start(page).click();
  await lookAway(page);
  await heading(page, 'Upgrade Notice').waitFor();
  // A consent that the server refused still counts as open, so the notice returns and the check-in
  // doesn't come along with it.
  expect(await dialogs(page).count()).toBe(1);
  await start(page).click();
  // One refused request and one that was taken. The click doesn't wait for the network, hence the
  // poll.
  await expect.poll(async () => (await sandbox.requests(CONSENT)).length).toBe(2);

  await lookAway(page);
  await heading(page, 'Day 3 Check-in Challenge!').waitFor();
  expect(await dialogs(page).count()).toBe(1);
  await dialogs(page).getByRole('button', { name: 'Close' }).click();

  // The offer waits for another day.
  await lookAway(page);
  // Nothing signals that a prompt stays away. Without the pause, zero could just mean that it
  // hadn't come up yet.
  await page.waitForTimeout(500);
  expect(await dialogs(page).count()).toBe(0);
  await page.reload();
  await heading(page, 'First Order Discount Event').waitFor();
  expect(await dialogs(page).count()).toBe(1);

  await page.getByRole('button', { name: 'Get a Discount' }).click();
  await expect
    .poll(() => sandbox.logged(/MAIN_BOTTOMSHEET/))
    .toMatchObject([
      { event: 'VIEW_MAIN_BOTTOMSHEET', content: 'firstpurchase' },
      { event: 'CLICK_MAIN_BOTTOMSHEET_CTA', content: 'firstpurchase' },
    ]);
  await page.goto(`${sandbox.url}/?as=consent@tavio.test`);
  // Either banner proves that the tab has loaded, and only from then on does the pause below tell
  // anything.
  await page.getByText('Get First Purchase Discount').or(page.getByText('Get a Daily')).waitFor();
  await page.waitForTimeout(500);
  expect(await dialogs(page).count()).toBe(0);
});

test('nothing comes up over the page that a fan has gone on to meanwhile', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://collect', prompts: [...ALL] });
  await page.getByRole('tab', { name: 'Collect', selected: true }).waitFor();
  await page.waitForTimeout(1000);
  expect(await dialogs(page).count()).toBe(0);
  // The check-in comes now, so it was only held back on the Collect tab, and not used up there.
  await page.getByRole('tab', { name: 'Home' }).click();
  await heading(page, 'Day 3 Check-in Challenge!').waitFor();
  await dialogs(page).getByRole('button', { name: 'Close' }).click();

  // The offer has to be asked for, and by the time of the answer the fan is elsewhere.
  const FETCH = '/services/remote-config/fetch';
  await sandbox.fault({ path: FETCH, delayMs: 5000 });
  await page.goto(sandbox.url);
  await page.getByRole('tab', { name: 'Collect' }).click();
  // Listening starts only after the tab click. The delay of 5 s keeps the answer from arriving
  // earlier and being missed.
  await page.waitForResponse((answer) => answer.url().endsWith(FETCH));
  await page.waitForTimeout(1000);
  expect(await dialogs(page).count()).toBe(0);
  await sandbox.endFaults();
  await page.getByRole('tab', { name: 'Home' }).click();
  await heading(page, 'First Order Discount Event').waitFor();

  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  await page.getByRole('article').first().waitFor();
  // Nobody closed the offer, so it was open when the link arrived. It has to go with the page that
  // it lay over.
  expect(await dialogs(page).count()).toBe(0);
});

test('a new day brings its check-in, also to a fan who has left the app open', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', prompts: [...ALL] });
  await heading(page, 'Day 3 Check-in Challenge!').waitFor();
  await dialogs(page).getByRole('button', { name: 'Close' }).click();

  await page.evaluate(() => window.phone.appState('background'));
  // The clock moves a whole day, 86,400,000 ms, while the app is in the background. Its return is
  // then the only sign of the new day, as nothing is reloaded, and Day 3 becomes Day 4.
  await sandbox.control('POST', 'clock', { advanceMs: 24 * 60 * 60 * 1000 });
  await page.evaluate(() => window.phone.appState('active'));
  await heading(page, 'Day 4 Check-in Challenge!').waitFor();
  expect(await dialogs(page).count()).toBe(1);
});

test('a check-in that could not be read is asked for again by its banner', async ({
  page,
  open,
  sandbox,
}) => {
  // Without a number of times, the fault holds until endFaults, so the first press of the banner
  // meets it too.
  await sandbox.fault({ path: '/bff/v3/attendances', status: 400 });
  await open({ as: 'fan@tavio.test' });
  const banner = page.getByRole('button', { name: 'Get a Daily Vossel' });
  await banner.click();
  await page.getByText('Something went wrong.').waitFor();
  await sandbox.endFaults();
  await banner.click();
  await heading(page, 'Day 3 Check-in Challenge!').waitFor();
});
