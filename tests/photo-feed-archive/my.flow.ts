/*
 * Walks through the fan's own photos in their different states, then deletes one and expects the
 * list to shrink from six to five. The states are told apart by the text on each photo's button.
 */
import { expect, test } from '../harness';
import { buttonIn } from '../harness/dialogs';

test('a fan sees what has become of each photo, and deletes one', async ({
  page,
  open,
  sandbox,
}) => {
  const photos = page.getByRole('button', { name: /\d\d\.\d\d\.\d\d$/ });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await open({ as: 'fan@tavio.test', link: 'tavio://mimora/my' });
  await photos.first().waitFor();
  expect(await photos.count()).toBe(6);
  expect(await photos.filter({ hasText: 'Archive' }).count()).toBe(2);

  const expired = photos.filter({ hasText: 'Expired' });
  expect(await expired.count()).toBe(2);
  // The click is forced because Playwright would otherwise wait for the button to become ready for
  // one.
  await expired.first().click({ force: true });
  const hidden = photos.filter({ hasText: 'Hidden' });
  expect(await hidden.locator('img[style*="blur("]').count()).toBe(1);
  await hidden.click();
  await page.getByText('The Mimora has been hidden').waitFor();
  await press('Confirm');
  await press('Go back');

  await photos.first().click();
  await press('Show More');
  await press('Delete');
  await buttonIn(page, 'Do you want to delete the Mimora?', 'Delete').click();
  await page.getByText('Your Mimora has been deleted!').waitFor();
  await expect.poll(() => photos.count()).toBe(5);
  // Three photos were tapped but only two events are expected: the expired one opens nothing and
  // logs nothing.
  await expect
    .poll(() => sandbox.logged('CLICK_MIMORA_POST'))
    .toMatchObject([{ from: 'my' }, { from: 'my' }]);
});
