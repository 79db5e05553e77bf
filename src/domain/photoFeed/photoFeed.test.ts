import { expect, test } from 'vitest';
import {
  createMimoraResToPost,
  getFeedType,
  getTopMimorasResToBestMimora,
  mimoraDetailWithArchiveNoDtoToPost,
  subjectOf,
  type PostRecord,
} from '.';

const artist = { title: 'Vellora', profileImage: 'group' };
const senoa = { name: 'Senoa', profileImage: 'senoa' };
const mireth = { name: 'Mireth', profileImage: 'mireth' };
const record = {
  id: 7,
  image: { thumbnail: 'small', large: 'large' },
  artist,
  artistMembers: [senoa],
  owner: { id: 1, nickname: 'Fan' },
  totalLikeCount: 3,
} as PostRecord;

test('a post carries its members’ titles, its archive number or its rank', () => {
  const artistMembers = [{ ...senoa, title: 'Senoa' }];
  expect(mimoraDetailWithArchiveNoDtoToPost([{ archiveNo: 21, post: record }])).toEqual([
    { ...record, artistMembers, archiveNo: 21 },
  ]);
  expect(getTopMimorasResToBestMimora([{ rank: 3, post: record }])).toEqual([
    { ...record, artistMembers, rank: 3 },
  ]);
});

test.each([
  ['one member', [senoa], 'Senoa'],
  ['several members', [senoa, mireth], 'Vellora'],
  ['no members', [], 'Vellora'],
  ['no list of members, just after it was posted', undefined, 'Vellora'],
])('whom a post with %s shows', (_, artistMembers, name) => {
  const subject = subjectOf(createMimoraResToPost({ ...record, artistMembers }));
  expect(subject.title).toBe(name);
});

test.each([
  ['main_carousel', 'main'],
  ['vertical_list', 'main'],
  ['post', 'main'],
  ['best_carousel', 'best'],
  ['archive', 'archive'],
  ['my', 'my'],
  ['live', 'my'],
  ['deeplink', undefined],
  ['constructor', undefined],
])('a feed opened from %s is of the type %s', (from, type) => {
  expect(getFeedType(from)).toBe(type);
});
