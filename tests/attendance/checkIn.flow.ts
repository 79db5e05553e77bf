import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const DAY = 24 * 60 * 60 * 1000;
const CHALLENGE = '/bff/v3/challenges/attendance-comeback-vellora';

const dialog = (page: Page) => page.getByRole('dialog');
const claim = (page: Page) => dialog(page).getByRole('button', { name: "Claim Today's Vossel" });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const banner = (page: Page) => page.getByRole('button', { name: 'Get a Daily Vossel' });

/** What the app has sent to check in and to fetch cards. */
const sent = async (sandbox: TestSandbox) =>
  (await sandbox.requests(CHALLENGE)).map(({ path }) => path.slice(CHALLENGE.length + 1));

interface Attendance {
  nowStageIndex: number;
  stages: { completed: boolean }[];
}

/** Ends when the app has read an attendance like this. */
const nextRead = (page: Page, isWanted: (attendance: Attendance) => boolean) =>
  page.waitForResponse(
    async (answer) =>
      answer.url().includes('/bff/v3/attendances') &&
      isWanted(((await answer.json()) as { challenge: Attendance }).challenge),
  );

test('a fan checks in on the open day, sees the card come, and finds the day done', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', prompts: ['check-in'] });
  await heading(page, 'Day 3 Check-in Challenge!').waitFor();
  await claim(page).click();

  await page.locator('video').waitFor();
  await heading(page, 'Congratulations!').waitFor();
  await page.getByRole('img', { name: 'Mireth 103D' }).waitFor();
  expect(await sent(sandbox)).toEqual(['complete', 'claim-reward']);

  await page.keyboard.press('Escape');
  await banner(page).click();
  await heading(page, 'Day 3 Check-in Complete!').waitFor();
  await dialog(page).getByRole('button', { name: 'Day 3' }).click();
  await page.getByRole('img', { name: 'Mireth 103D' }).waitFor();
  // Once a day it comes by itself.
  await page.reload();
  await banner(page).waitFor();
  await page.waitForTimeout(1000);
  expect(await dialog(page).count()).toBe(0);
});

test.for([{ lost: 'complete' }, { lost: 'claim-reward' }])(
  'when the answer to $lost gets lost, the card comes all the same',
  async ({ lost }, { page, open, sandbox }) => {
    // Twice, because browsers repeat a request by themselves whose connection was closed.
    await sandbox.fault({ path: `${CHALLENGE}/${lost}`, lose: true, times: 2 });
    await open({ as: 'fan@tavio.test', link: 'tavio://quest' });
    await claim(page).click();
    await page.getByRole('img', { name: 'Mireth 103D' }).waitFor();
  },
);

test('a card that could not be fetched after the check-in comes with the next press', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: `${CHALLENGE}/claim-reward`, status: 500, times: 4 });
  await open({ as: 'fan@tavio.test', link: 'tavio://quest' });
  await claim(page).click();
  await claim(page).and(page.locator('[aria-disabled=true]')).waitFor();
  await page.getByText('Please try again').waitFor();

  // The day is done by now, and the dialog lists it as such when it opens again.
  await dialog(page).getByRole('button', { name: 'Close' }).click();
  await banner(page).click();
  await dialog(page).getByRole('button', { name: 'Day 3' }).click();
  await page.getByRole('img', { name: 'Mireth 103D' }).waitFor();
});

test('who closes the dialog during a check-in stays where they are', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: `${CHALLENGE}/complete`, delayMs: 1500 });
  await open({ as: 'fan@tavio.test', link: 'tavio://quest' });
  await claim(page).click();
  await expect.poll(() => sent(sandbox)).toEqual(['complete']);
  const isDone = nextRead(page, ({ stages }) => stages[2]!.completed);
  await dialog(page).getByRole('button', { name: 'Close' }).click();
  await isDone;
  await expect.poll(() => sent(sandbox)).toEqual(['complete', 'claim-reward']);

  await banner(page).click();
  await heading(page, 'Day 3 Check-in Complete!').waitFor();
});

test('a day that ends in front of the fan is missed, without asking the server', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://quest' });
  await claim(page).waitFor();
  await page.clock.setFixedTime(Date.now() + DAY);
  await dialog(page).getByText('00:00:00').waitFor();
  await claim(page).click();
  await heading(page, 'Sorry, it failed').waitFor();
  expect(await sent(sandbox)).toEqual([]);
});

test('the next day opens in front of the fan', async ({ page, open, sandbox }) => {
  const ending = { to: 'fan@tavio.test', day: 1, hoursLeft: 8 / 3600 };
  await sandbox.control('POST', 'attendance', ending);
  const isDayTwo = nextRead(page, ({ nowStageIndex }) => nowStageIndex === 1);
  await open({ as: 'fan@tavio.test' });
  await isDayTwo;
  await banner(page).click();
  await heading(page, 'Day 2 Check-in Challenge!').waitFor();
});

test('a link leads to the check-in of another artist, whatever tab Home turns to', async ({
  page,
  open,
}) => {
  await open({ as: 'fan@tavio.test' });
  await banner(page).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/quest'));
  await heading(page, 'Attendance Check Ended').waitFor();
  // Ondrel's Start challenge is known by then.
  await page.getByRole('button', { name: 'Start', exact: true }).waitFor();
  await page.waitForTimeout(500);
  await dialog(page).getByRole('button', { name: 'Close' }).click();
  await page.evaluate(() => window.phone.openLink('tavio://vellora/quest'));
  await heading(page, 'Day 3 Check-in Challenge!').waitFor();
});

test('when all days are over, each still leads to its card or to what it introduced', async ({
  page,
  open,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/quest' });
  await heading(page, 'Attendance Check Ended').waitFor();
  await dialog(page).getByRole('button', { name: 'Day 6 Shop Failed' }).click();
  await heading(page, 'Sorry, it failed').waitFor();
  await heading(page, 'Gradually, Collect').waitFor();
  await page.keyboard.press('Escape');

  await page.evaluate(() => window.phone.openLink('tavio://quest'));
  await dialog(page).getByRole('button', { name: 'Day 1 Proof Shot Done!' }).click();
  await page.getByRole('img', { name: 'Oskell 101D' }).waitFor();
  await page.getByRole('button', { name: 'Try Now' }).click();
  await page.getByRole('button', { name: 'Take Photo' }).waitFor();
});
