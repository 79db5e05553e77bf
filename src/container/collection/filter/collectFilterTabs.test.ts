/*
 * Checks which tabs a catalogue yields for each variant, in which order and with which values. The
 * catalogue is out of order and holds a key that no tab uses, so both sorting and leaving out are
 * put to the test.
 */
import { expect, test } from 'vitest';
import type { VosselFilterItem } from '@/domain/cards';
import { toCollectFilterTabs } from './collectFilterTabs';

const item = (key: string, ...values: string[]): VosselFilterItem => ({
  type: 'select',
  key,
  title: `<${key}>`,
  values: values.map((value) => ({ value, title: value })),
});
const items = [
  item('transferable'),
  item('class', 'First'),
  item('colour', 'Red'),
  item('member', 'Ilvane', 'Mireth'),
  item('season', 'Dawn01'),
  item('artist', 'Vellora'),
];

// The artist tab is there even for an empty catalogue, with an empty title and no values, hence ":
// ".
test.each([
  {
    options: { variant: 'default', etcTitle: 'Other' },
    tabs: ['<artist>: Ilvane,Mireth', '<season>: Dawn01', '<class>: First', 'Other: transferable'],
  },
  {
    options: { variant: 'default' },
    tabs: ['<artist>: Ilvane,Mireth', '<season>: Dawn01', '<class>: First'],
  },
  { options: { variant: 'unitGrid' }, tabs: ['<artist>: Ilvane,Mireth'] },
  { catalogue: [], options: { variant: 'default' }, tabs: [': '] },
] as const)('the tabs are $tabs', ({ catalogue = items, options, tabs }) => {
  // An array in a template string is joined by commas, so two members read "Ilvane,Mireth".
  const written = toCollectFilterTabs(catalogue, options).map(
    ({ title, values }) => `${title}: ${values.map(({ value }) => value)}`,
  );
  expect(written).toEqual(tabs);
});
