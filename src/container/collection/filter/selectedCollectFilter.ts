import type { VosselFilterValue } from '@/domain/cards';

/** The tabs of the filter sheet: "artist" holds the members, "etc" the switches. */
export type CollectFilterKey = 'artist' | 'season' | 'class' | 'on_offline' | 'etc';

export type CollectFilterChoice = Pick<VosselFilterValue, 'value' | 'title'>;

/** What is chosen in one tab. A list has one entry for each tab in which something is. */
export interface SelectedCollectFilter {
  key: CollectFilterKey;
  values: readonly CollectFilterChoice[];
}

export type SelectedCollectFilters = readonly SelectedCollectFilter[];

export const choicesOf = (filters: SelectedCollectFilters = [], key: CollectFilterKey) =>
  filters.find((filter) => filter.key === key)?.values ?? [];

/** Adds a choice or takes it back. Of the seasons only one can be chosen. */
export function toggleChoice(
  filters: SelectedCollectFilters = [],
  key: CollectFilterKey,
  choice: CollectFilterChoice,
): SelectedCollectFilters {
  const chosen = choicesOf(filters, key);
  const others = chosen.filter(({ value }) => value !== choice.value);
  const isChosen = others.length < chosen.length;
  const kept = key === 'season' ? [] : others;
  const values = isChosen ? kept : [...kept, choice];
  const otherFilters = filters.filter((filter) => filter.key !== key);
  return values.length > 0 ? [...otherFilters, { key, values }] : otherFilters;
}

export const withoutChoice = (
  filters: SelectedCollectFilters = [],
  value: string,
): SelectedCollectFilters =>
  filters
    .map((filter) => ({
      ...filter,
      values: filter.values.filter((choice) => choice.value !== value),
    }))
    .filter(({ values }) => values.length > 0);
