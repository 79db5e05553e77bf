/*
 * Takes one fan through handing in links to posts: before an account is linked, after a failure,
 * twice in a row, and with posts that do not qualify. The steps build on one another, as the first
 * link stays in the field until its post is verified. The log read at the end sums up which
 * attempts counted as completed or failed.
 */
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const VERIFY = '/bff/v3/integration/twitter/verify-post';
const post = (id: number, account = 'tidelantern') => `https://x.com/${account}/status/${id}`;

test('a fan links their account, and gets points for each post that qualifies once', async ({
  page,
  open,
  sandbox,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const field = page.getByRole('textbox');
  const handIn = async (link: string) => {
    await field.fill(link);
    await button('Verify').click();
  };
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/my/twitter-hot-post' });
  await page.getByText('Only posts with 50+ retweets', { exact: false }).waitFor();
  await page.getByText('You can earn 100 Point per post.').waitFor();
  expect(await button('Verify').isDisabled()).toBe(true);

  // With no account linked, Verify leads to a dialog, and cancelling that keeps the link in the
  // field.
  await handIn(post(101));
  await button('Cancel').click();
  expect(await field.inputValue()).toBe(post(101));
  await button('Verify').click();
  await button('Link Account').click();
  const [x] = await Promise.all([page.waitForEvent('popup'), button('Connect').click()]);
  await x.getByRole('button', { name: /tidelantern/ }).click();
  await hear(page, 'Account linked successfully!');
  await button('Connected').waitFor();
  await page.evaluate(() => window.phone.back());

  // The link outlives a failure.
  await sandbox.fault({ path: VERIFY, status: 500, times: 1 });
  await button('Verify').click();
  await hear(page, 'Please try again');
  expect(await field.inputValue()).toBe(post(101));

  // The delay keeps the first request under way while the second click arrives.
  await sandbox.fault({ path: VERIFY, delayMs: 400, times: 1 });
  await button('Verify').dblclick();
  await page.getByText('Post verified, and 100 Point have been credited.').waitFor();
  // One request failed and one succeeded, so the double click sent a single one, and the attempts
  // without an account sent none.
  expect(await sandbox.requests(VERIFY)).toHaveLength(2);
  await button('Confirm').click();
  expect(await field.inputValue()).toBe('');

  await handIn(post(101));
  await hear(page, 'This post has already been verified.');
  // A repeated post leaves the link in place, while the dialogs below empty the field on Confirm.
  expect(await field.inputValue()).toBe(post(101));

  // The second link has the id that was just verified, but under another account, and is turned
  // down as not qualifying rather than as a repeat.
  for (const link of [post(103), post(101, 'secondrow')]) {
    await handIn(link);
    await page.getByText('Does not meet verification requirements.').waitFor();
    await button('Confirm').click();
    expect(await field.inputValue()).toBe('');
  }

  // A single space is enough to enable Verify, which an empty field is not.
  await handIn(' ');
  await page.getByText('Please try again').waitFor();
  // The view, one completion and two failures make four. The server error, the repeat and the
  // blank link log nothing here.
  await expect.poll(() => sandbox.logged(/SNS_CONTENT_AUTH$/)).toHaveLength(4);
  expect(await sandbox.logged(/SNS_CONTENT_AUTH$/)).toMatchObject([
    { event: 'VIEW_SNS_CONTENT_AUTH' },
    { event: 'COMPLETE_SNS_CONTENT_AUTH', kind: 'x', link: post(101) },
    { event: 'FAIL_SNS_CONTENT_AUTH', link: post(103) },
    { event: 'FAIL_SNS_CONTENT_AUTH', link: post(101, 'secondrow') },
  ]);
});
