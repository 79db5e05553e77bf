/*
 * Pins down which tag ids a choice of groups yields and how a group is switched on and off. Three
 * small groups with the ids 1 to 5 are shared by the cases, so each id in a result points back to
 * one tag.
 */
import { expect, test } from 'vitest';
import type { MimoraTagFilter } from '@/domain/photoFeed';
import { chosenTagIds, toggleGroup } from './mimoraTags';

const group = (content: string, own: number[], others: number[]): MimoraTagFilter => ({
  content,
  filterGroup: content,
  tags: [
    ...own.map((id) => ({ id, isCreatedByMySelf: true })),
    ...others.map((id) => ({ id, isCreatedByMySelf: false })),
  ],
});
const stage = group('stage', [1], [2]);
const official = group('official', [], [3]);
const art = group('art', [4], [5]);
const groups = [stage, official, art];

test.each([
  ['nothing chosen', [], false, undefined],
  ['groups, in the order of choosing', [art, stage], false, [4, 5, 1, 2]],
  ['self-made ones of all groups', [], true, [1, 4]],
  ['self-made ones of a group', [art], true, [4]],
  ['self-made ones of a group without any', [official], true, []],
])('%s', (_, selected, isSelfMade, ids) => {
  // toEqual tells undefined from an empty list, so the first and last cases can't be mixed up: no
  // narrowing against nothing left.
  expect(chosenTagIds({ groups, selected, isSelfMade })).toEqual(ids);
});

test('a group is known by its name, also after the groups have been read again', () => {
  expect(toggleGroup([stage, art], { ...stage })).toEqual([art]);
  expect(toggleGroup([art], stage)).toEqual([art, stage]);
});
