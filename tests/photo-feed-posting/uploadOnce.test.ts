/*
 * Checks that an upload whose outcome is unclear leads to neither a lost nor a doubled post. Each
 * test makes its own uploader, breaks the request or its answer with a fault, and compares the
 * fan's posts and the number of requests with those noted beforehand. An uploader remembers an
 * unsettled attempt, so retries have to go through the same one.
 */
import { countRequests, endFaults, fault } from '../harness/sandbox';
import { readFileSync } from 'node:fs';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { uploadOnce } from '@/data/photoFeed/uploadOnce';
import { getMimora } from '@/domain/photoFeed';
import { renewToken } from '../wallet/signIn';

const OWNED = '/bff/v3/mimoras/owned';
const POST = '/bff/v3/mimoras/post';
const photo = readFileSync('sandbox/assets/pictures/library/portrait.jpg');
const mimora = {
  file: new File([photo], 'photo.jpg', { type: 'image/jpeg' }),
  artistId: 'vellora',
  artistMemberIds: [12],
  tagId: 11,
};

async function ownIds() {
  const { data } = await getMimora().mimoraControllerGetOwnedMimoras({
    artistId: 'vellora',
    limit: 100,
    seekDirection: 'before_than',
    sort: 'desc',
    includeFromPost: false,
  });
  return data.map(({ id }) => id);
}

let before: number[];
let sent: number;
beforeAll(() => renewToken('fan@tavio.test'));
beforeEach(async () => {
  // Has to come first: a fault left over from the previous test could also hit the reading of the
  // list below.
  await endFaults();
  before = await ownIds();
  // Requests add up over the whole run, so tests compare with this number instead of expecting
  // one.
  sent = await countRequests(POST);
});
/**
 * The new post stands in front of the unchanged older ones; a duplicate would make the list
 * longer.
 */
const expectPostedOnce = async ({ id }: { id: number }) =>
  expect(await ownIds()).toEqual([id, ...before]);

test('a photo whose answer got lost counts as posted, and the next one is another post', async () => {
  const upload = uploadOnce();
  // Stays on for both uploads. Each photo arrives without an answer, and the second must not be
  // taken for the first although the two are identical.
  await fault({ path: POST, lose: true });
  const first = await upload(mimora);
  const second = await upload(mimora);
  expect(await ownIds()).toEqual([second.id, first.id, ...before]);
});

test('a photo is not sent again when it turns out to have arrived', async () => {
  const upload = uploadOnce();
  await fault({ path: POST, lose: true, delayMs: 300, times: 1 });
  const first = upload(mimora);
  // The list may only be cut off once the photo is on its way. The delay of 300 ms leaves room for
  // that before the upload starts looking for its post.
  await vi.waitFor(async () => expect(await countRequests(POST)).toBe(sent + 1));
  await fault({ path: OWNED, drop: true });
  await expect(first).rejects.toThrow();

  // Without knowing, nothing is sent.
  await expect(upload(mimora)).rejects.toThrow();
  await endFaults();
  await expectPostedOnce(await upload(mimora));
  // The retry found the earlier post and returned it, so the count is still one above the start.
  expect(await countRequests(POST)).toBe(sent + 1);
});

// A cut connection, a passing failure and a refusal all have to leave the uploader ready to send
// again.
test.each([{ drop: true }, { status: 503 }, { status: 400 }])(
  'a photo that did not arrive (%o) can be sent again',
  async (failure) => {
    const upload = uploadOnce();
    await fault({ path: POST, times: 1, ...failure });
    await expect(upload(mimora)).rejects.toThrow();
    expect(await ownIds()).toEqual(before);
    await expectPostedOnce(await upload(mimora));
  },
);
