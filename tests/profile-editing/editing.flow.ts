/*
 * Follows one fan through the profile editor, first writing a bio and then removing the picture.
 * Both halves disturb the save on purpose: the bio is refused once, and the picture's request is
 * slowed down while a link leads elsewhere. The fan then returns, and the editor must show the new
 * state.
 */
import { expect, test } from '../harness';

const ME = '/bff/v3/users/me';
const IMAGE = `${ME}/profile`;

test('a fan writes a new bio and goes back to the default picture', async ({
  page,
  open,
  sandbox,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('EditUserProfileScreen'));

  await button('Bio').tap();
  const field = page.getByRole('textbox');
  await field.fill('See you\nat the front');
  // The line break is dropped, not replaced by a space, which leaves 7 + 12 = 19 characters for
  // the counter below.
  expect(await field.inputValue()).toBe('See youat the front');
  await page.getByText('19/100').waitFor();

  await sandbox.fault({ path: '/bff/v3/users/me/status-message', status: 400 });
  await button('Save').tap();
  await page.getByText('Something went wrong').waitFor();
  // A refused save keeps what was written, so that Save can be pressed again.
  expect(await field.inputValue()).toBe('See youat the front');
  await sandbox.endFaults();
  await button('Save').dblclick();
  await expect.poll(() => button('Bio').innerText()).toBe('See youat the front');

  await button('Change Image').tap();
  // The delay leaves time to open the link before the answer arrives.
  await sandbox.fault({ path: IMAGE, delayMs: 1500 });
  await button('Set Default Image').tap();
  // A link selects another artist meanwhile.
  await expect.poll(() => sandbox.requests(IMAGE)).toHaveLength(1);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  // Requests under this path include the picture's own. When the last one is for the path itself,
  // the fan's data has been read again after the change.
  await expect.poll(async () => (await sandbox.requests(ME)).at(-1)!.path).toBe(ME);
  await page.keyboard.press('Escape');
  await expect
    .poll(() => sandbox.logged('CLICK_MYPAGE_PROFILE_CONFIG_BOTTOMSHEET_CTA'))
    .toMatchObject([{ status: 'vossel', option: 'default' }]);
  await expect.poll(() => button('Set Default Image').count()).toBe(0);

  // Without a picture there is nothing to go back to.
  await button('Change Image').tap();
  await expect
    .poll(() => sandbox.logged('CLICK_MYPAGE_PROFILE_CONFIG'))
    .toMatchObject([{ status: 'vossel' }, { status: 'default' }]);
  await page.getByRole('button', { name: 'Ilvane 301D' }).waitFor();
});
