/*
 * Plays a viewer of the live chat in a real browser and checks what becomes of their text, against
 * a sandbox that stands in for the server. A test usually sets the chat up through `sandboxChat`,
 * opens it as some user and types into the message field. It then reads the outcome from the page,
 * from the toast or from the events that the sandbox logged. Where the chat is silenced, that
 * happens before the page opens, so that no other lines get in the way. Settings such as slow mode
 * or the flood of lines follow once the field is there.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { slowDown } from '../harness/slowDown';

const VIEWER = 'live@tavio.test';
const chat = { path: '/gallery', c: 'LiveChat' };

const field = (page: Page) => page.getByPlaceholder('Enter chat message');
/**
 * Several status elements may stand on the page at once. Reading the text of a locator that
 * matches more than one is an error, so the last is taken.
 */
const toast = (page: Page) => page.getByRole('status').last();
const sandboxChat = ({ control }: TestSandbox, does: object) => control('POST', 'chat', does);

/** The text of the line that lies so far above the field. */
const lineAbove = (page: Page, distance: number) =>
  field(page).evaluate((element, above) => {
    // This is measured from the viewport, just as `elementFromPoint` is, so the two agree however
    // the page is scrolled. With the field at 700 and a distance of 200, the point is (100, 500).
    const { top } = element.getBoundingClientRect();
    return document.elementFromPoint(100, top - above)?.textContent;
  }, distance);

test('a message that finds no network comes back into the field', async ({
  page,
  sandbox,
  open,
}) => {
  await sandboxChat(sandbox, { silent: true });
  await open({ ...chat, as: VIEWER });
  await field(page).fill('Hello Caswen');
  await field(page).press('Enter');
  // What is typed into the field is its value and not text of the page, so this finds the line in
  // the chat.
  await page.getByText('Hello Caswen').waitFor();
  expect(await field(page).inputValue()).toBe('');
  await sandboxChat(sandbox, { say: 'Hello saltwindow', as: 'haneul@tavio.test' });
  await page.getByText('Hello saltwindow').waitFor();

  await page.context().setOffline(true);
  await field(page).fill('In the tunnel');
  await field(page).press('Enter');
  await expect.poll(() => toast(page).textContent()).toBe('Please check your network connection.');
  expect(await field(page).inputValue()).toBe('In the tunnel');
  expect(await page.getByRole('button', { name: 'Send' }).isDisabled()).toBe(true);

  // Said while the browser is still offline, so it can appear later only if the chat fetches what
  // it missed.
  await sandboxChat(sandbox, { say: 'Are you still there?' });
  await page.context().setOffline(false);
  await page.getByText('Are you still there?').waitFor();
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('In the tunnel').waitFor();
  // Text was sent three times, twice with Enter and once with the button, yet a single event is
  // expected.
  await expect.poll(() => sandbox.logged('CLICK_LIVE_CHAT_SEND')).toHaveLength(1);
});

test('slow mode keeps the text and says how long to wait', async ({ page, sandbox, open }) => {
  await sandboxChat(sandbox, { silent: true });
  await open({ ...chat, as: VIEWER });
  await field(page).waitFor();
  await sandboxChat(sandbox, { slowModeSeconds: 60 });
  await field(page).fill('One');
  await field(page).press('Enter');
  // Without `exact` a part of a word would do, such as the end of "someone".
  await page.getByText('One', { exact: true }).waitFor();

  await field(page).fill('Two');
  await page.getByRole('button', { name: 'Send' }).click();
  // The wait is counted from the first message: after three of the 60 seconds the toast says 57.
  // The pattern takes 50 to 59, which leaves a slow run some room.
  await expect
    .poll(() => toast(page).textContent())
    .toMatch(/^You can send a message in 5\d seconds$/);
  expect(await field(page).inputValue()).toBe('Two');
  await expect.poll(() => sandbox.logged('VIEW_LIVE_CHAT_LOCK')).toHaveLength(1);
});

test('on a slow phone with a hundred lines a second the film goes on, and a fan can read and write', async ({
  page,
  sandbox,
  open,
}) => {
  await open({ ...chat, as: VIEWER });
  await field(page).waitFor();
  await sandboxChat(sandbox, { linesPerSecond: 100 });
  // Starts once the field is there, so that loading is not slowed as well. The returned function
  // ends it at the close of the test.
  const endSlowness = await slowDown(page);
  const played = () => page.locator('video').evaluate((film: HTMLVideoElement) => film.currentTime);
  await expect.poll(played).toBeGreaterThan(0);

  const before = await played();
  // Types key by key, as `fill` would set the whole value at once and hide lost keys. The 18
  // characters take about 0.9 seconds, during which the film has to advance.
  await field(page).pressSequentially('Can you read this?', { delay: 50 });
  expect(await field(page).inputValue()).toBe('Can you read this?');
  await field(page).press('Enter');
  const sent = async () => (await sandbox.events('chat')).at(-1)?.body;
  await expect.poll(sent).toMatchObject({ text: 'Can you read this?' });
  expect(await played()).toBeGreaterThan(before);

  const newest = page.getByRole('button', { name: 'View latest chats' });
  // The wheel turns whatever lies under the pointer, so the pointer goes to the list first.
  await page.mouse.move(195, 620);
  await page.mouse.wheel(0, -400);
  await newest.waitFor();
  // Lets the scrolling come to rest, or the line read next would already be on its way out.
  await page.waitForTimeout(500);
  const line = await lineAbove(page, 200);
  // At 100 lines a second some 200 arrive meanwhile, and none may push away what the fan is
  // reading.
  await page.waitForTimeout(2000);
  expect(await lineAbove(page, 200)).toBe(line);
  await newest.click();
  await newest.waitFor({ state: 'detached' });
  await expect.poll(() => lineAbove(page, 200)).not.toBe(line);

  // Whoever writes wants to see it.
  await page.mouse.wheel(0, -400);
  await newest.waitFor();
  await field(page).fill('Did you see that?');
  await field(page).press('Enter');
  await newest.waitFor({ state: 'detached' });
  await endSlowness();
});

test('a tap lets the chat make room for the film, unless it closes the keyboard', async ({
  page,
  sandbox,
  open,
}) => {
  await sandboxChat(sandbox, { silent: true });
  await open({ ...chat, as: VIEWER });
  await field(page).click();
  const title = page.getByText('Tea before rehearsal');
  // The opacity is read from the parent because it is not inherited: the title's own computed
  // value would stay 1 while its parent fades.
  const opacity = () => title.evaluate((text) => getComputedStyle(text.parentElement!).opacity);
  await page.mouse.click(195, 620);
  await expect.poll(() => field(page).evaluate((it) => it === document.activeElement)).toBe(false);
  // Read once without polling: the tap that took the focus from the field must not have brought
  // the title up.
  expect(await opacity()).toBe('0');

  await page.mouse.click(195, 620);
  await expect.poll(opacity).toBe('1');
  // No further tap comes in between, so the title has to fade by itself.
  await expect.poll(opacity).toBe('0');
  await field(page).click();
  // Goes to whatever has the focus, and so proves that the click gave it to the field, which
  // `fill` would do unasked.
  await page.keyboard.type('Back again');
  expect(await field(page).inputValue()).toBe('Back again');
});

test('a recorded chat opens at the first unread line, and the next time at the newest', async ({
  page,
  sandbox,
  open,
}) => {
  const recorded = page.getByRole('region', { name: 'Recorded' });
  /** The text of the first line, below the name of whoever wrote it. */
  const firstLine = () =>
    recorded.evaluate((region) => {
      // With the region's bottom at 844, the point lies at 844 - 520 + 34 = 358.
      const { bottom } = region.getBoundingClientRect();
      return document.elementFromPoint(100, bottom - 520 + 34)?.textContent;
    });
  await open({ ...chat, as: 'fan@tavio.test' });
  await expect.poll(firstLine).toBe('방금 웃은 거 캡처 완료');
  // A list that has just moved takes no press.
  const writer = recorded.getByRole('link', { name: '달걀말이장인' }).first();
  await writer.scrollIntoViewIfNeeded();
  await writer.click();
  await recorded.getByText('Somebody’s profile').waitFor();
  await expect
    .poll(() => sandbox.logged('CLICK_USER_PROFILE'))
    .toMatchObject([{ path: 'live_session' }]);

  await page.reload();
  await recorded.getByText('Is the picture stuck?').waitFor();
});
