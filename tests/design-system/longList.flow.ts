import { measureFling } from '../../scripts/bench/measureFling';
import { expect, test } from '../harness';

test('a long list keeps its rows on screen while it is flung', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'LongList' });
  const { frames, blankFrames } = await measureFling(page, '[role=listitem]');
  // A busy machine may miss some, and `npm run bench` none.
  expect(blankFrames / frames).toBeLessThan(0.2);
});
