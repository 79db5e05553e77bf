import { expect, test } from '../harness';
import { example } from './hand';

test('a film in a page loads at the first tap, and plays only while its page is in front', async ({
  page,
  open,
}) => {
  await open({ path: '/gallery', c: 'VoteBlocks' });
  const region = example(page, 'Films');
  const play = region.getByRole('button', { name: 'Play' });
  const isPaused = () => region.locator('video').evaluate((film: HTMLVideoElement) => film.paused);
  await play.last().waitFor();
  expect(await region.locator('video').count()).toBe(0);

  await play.first().tap();
  await expect.poll(isPaused).toBe(false);
  await region.getByRole('button', { name: 'To another page' }).tap();
  await expect.poll(isPaused).toBe(true);
  await region.getByRole('button', { name: 'Back to the films' }).tap();
  await expect.poll(isPaused).toBe(false);
});
