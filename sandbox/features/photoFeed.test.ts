// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import type {
  GetArchivedMimorasRes,
  GetMimorasRes,
  GetTopMimorasRes,
  PostRecord,
} from '@/domain/photoFeed/records';
import { startSandbox } from '../server';

/**
 * Both tests share this server and its world, so whatever the first one deletes stays deleted for
 * the second.
 */
let server: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  // Port 0 leaves the choice of a free port to the system, which is why requests take their
  // address from server.url.
  server = await startSandbox({ port: 0, webBuild: '' });
});
afterAll(() => server.close());

/**
 * Every request is made as the same fan. No content type is set, because fetch must write the one
 * for a form itself, with its boundary. A refused request throws its status.
 */
async function ask<Answer>(path = '', method = 'GET', body?: FormData): Promise<Answer> {
  const { credentials } = server.browserStart('fan@tavio.test');
  const headers = { authorization: `Bearer ${credentials!.USER_ACCESS_TOKEN}` };
  const url = `${server.url}/bff/v3/mimoras${path}`;
  const answer = await fetch(url, { method, headers, body });
  if (!answer.ok) throw new Error(String(answer.status));
  return (await answer.json()) as Answer;
}

const idsOf = async (query: string) =>
  (await ask<GetMimorasRes>(`?artistId=vellora&${query}`)).map(({ id }) => id);

test('a page lies next to its cursor, even when that post has been deleted', async () => {
  const all = await idsOf('limit=100&sort=desc&seekDirection=before_than');
  // The limit lies above the 70 posts, so this one page is the whole feed and can serve as the
  // yardstick for the pages below.
  expect(all).toHaveLength(70);
  expect(all).toEqual([...all].sort((one, other) => other - one));
  // It must be the fan's own post, since only the owner may delete it.
  const own = (await ask<GetMimorasRes>('/owned?artistId=vellora&limit=1'))[0]!.id;
  // At least three newer posts must lie before this place, or place - 3 turns negative and the
  // slice counts from the end.
  const place = all.indexOf(own);
  const around = (rest: string) => idsOf(`limit=3&fromPostId=${own}&${rest}`);

  expect(await around('sort=desc&seekDirection=before_than&includeFromPost=true')).toEqual(
    all.slice(place, place + 3),
  );
  await ask(`/${own}`, 'DELETE');
  // The expected pages come from the list read before the deletion. If place were 10, the newer
  // ones would be 7 to 9 and the older ones 11 to 13, with the deleted post in neither.
  const newer = all.slice(place - 3, place);
  expect(await around('sort=desc&seekDirection=after_than')).toEqual(newer);
  // The direction picks the side of the cursor and sort only the order: the same three posts come
  // back reversed.
  expect(await around('sort=asc&seekDirection=after_than')).toEqual(newer.toReversed());
  expect(await around('sort=desc&seekDirection=before_than&sortBy=id')).toEqual(
    all.slice(place + 1, place + 4),
  );
});

test('a new post carries every member, and is archived after its day once somebody likes it', async () => {
  const form = new FormData();
  form.append('file', new Blob(['photo'], { type: 'image/jpeg' }), 'photo.jpg');
  form.append('artistId', 'vellora');
  // Appending repeats the field, so the server reads three values under one name.
  for (const id of [11, 13, 15]) form.append('artistMemberIds', String(id));
  form.append('tagId', '13');
  const { id, artistMembers } = await ask<PostRecord>('/post', 'POST', form);
  expect(artistMembers).toHaveLength(3);
  await ask(`/${id}/like`, 'POST');

  const best = await ask<GetTopMimorasRes>('/top?artistId=vellora');
  // A single like leaves the new post far below the two leaders.
  expect(best.slice(0, 2).map(({ post }) => post.totalLikeCount)).toEqual([12_345, 9999]);

  // An hour more than a day, so a post made just now is surely past its day.
  const advanceMs = 25 * 60 * 60 * 1000;
  const [before] = await ask<GetArchivedMimorasRes>('/archived?artistId=vellora&limit=1');
  expect(before!.archiveNo).toBe(1021);
  await fetch(`${server.url}/sandbox/clock`, {
    method: 'POST',
    body: JSON.stringify({ advanceMs }),
  });
  expect(await idsOf('limit=100')).toEqual([]);
  const [after] = await ask<GetArchivedMimorasRes>('/archived?artistId=vellora&limit=1');
  // The liked post now leads the archive, where number 1021 stood before the clock moved.
  expect(after).toMatchObject({ post: { id, isArchived: true, isExpired: true } });
});
