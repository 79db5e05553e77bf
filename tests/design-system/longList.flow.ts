import { measureFling } from '../../scripts/bench/measureFling';
import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';

test('a long list keeps its rows on screen while it scrolls', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'LongList' });
  // Slow enough for any machine: what a list can do at its best, `npm run bench` tells.
  const scroll = { speed: 1500, distance: 4500, slowness: SLOWNESS };
  const { frames, blankFrames } = await measureFling(page, '[role=listitem]', scroll);
  expect(blankFrames / frames).toBeLessThan(0.5);
});
