/*
 * Drives the selection with presses written as short strings, then checks what is chosen and which
 * server parameters follow from it. The presses are folded through toggleChoice, starting from
 * undefined as a fresh screen does, and the result is written back as strings for comparison.
 */
import { expect, test } from 'vitest';
import {
  appliedCollectFilterToQueryParams,
  appliedCollectFilterToQueryParamsForUnitGrid,
} from './collectFilterParams';
import {
  toggleChoice,
  withoutChoice,
  type CollectFilterKey,
  type SelectedCollectFilters,
} from './selectedCollectFilter';

type Press = `${CollectFilterKey}:${string}`;

/** What is chosen after these presses, each on a choice such as "class:First". */
const pressed = (...presses: Press[]) =>
  presses.reduce<SelectedCollectFilters | undefined>((filters, press) => {
    // A value can't hold a colon, since only the first two parts are used. A comma is fine, as in
    // "class:First,Basic".
    const [key, value] = press.split(':') as [CollectFilterKey, string];
    // The title differs from the value, so a result shows which of the two was used.
    return toggleChoice(filters, key, { value, title: `<${value}>` });
  }, undefined);

const written = (filters: SelectedCollectFilters = []) =>
  filters.map(({ key, values }) => `${key}:${values.map(({ value }) => value)}`);

// A tab whose last choice is taken back leaves no entry behind, as the third case shows for the
// artist. A second season replaces the first, while members add up.
test.each<[Press[], string[]]>([
  [['artist:11', 'artist:12'], ['artist:11,12']],
  [['artist:11', 'artist:12', 'artist:11'], ['artist:12']],
  [['artist:11', 'class:First', 'artist:11'], ['class:First']],
  [['season:Dawn01', 'season:Dawn02'], ['season:Dawn02']],
  [['season:Dawn01', 'season:Dawn01'], []],
])('after pressing %s, chosen is %s', (presses, chosen) => {
  expect(written(pressed(...presses))).toEqual(chosen);
});

test('a choice is taken back by its value alone', () => {
  const chosen = pressed('artist:11', 'artist:12', 'class:First');
  // The artist entry stays with its other member. In the next check the class entry goes along
  // with its only choice.
  expect(written(withoutChoice(chosen, '12'))).toEqual(['artist:11', 'class:First']);
  expect(written(withoutChoice(chosen, 'First'))).toEqual(['artist:11,12']);
});

// "First,Basic" is one choice that stands for two classes, so two presses ask for three. Both
// places together give "online,offline", whichever was pressed first.
test.each<[Press[], object]>([
  [[], {}],
  [['artist:12', 'season:Dawn01'], { memberIds: [12], season: ['Dawn01'] }],
  [['class:First,Basic', 'class:Motion'], { class: ['First', 'Basic', 'Motion'] }],
  [['on_offline:offline'], { on_offline: 'offline' }],
  [['on_offline:offline', 'on_offline:online'], { on_offline: 'online,offline' }],
  [['etc:gridable'], { gridable: true }],
  [['etc:transferable', 'etc:gridable'], { gridable: true, transferable: true }],
])('%s asks the server for %o', (presses, params) => {
  // Unlike toEqual, this minds keys without a value, which would undo a screen's own parameters.
  expect(appliedCollectFilterToQueryParams(pressed(...presses))).toStrictEqual(params);
});

test('a unit grid asks for members by name', () => {
  // The class is chosen as well, to show that only members reach these parameters.
  const chosen = pressed('artist:11', 'artist:12', 'class:First');
  expect(appliedCollectFilterToQueryParamsForUnitGrid(chosen)).toEqual({ member: '<11>, <12>' });
  expect(appliedCollectFilterToQueryParamsForUnitGrid(pressed('class:First'))).toEqual({});
});
