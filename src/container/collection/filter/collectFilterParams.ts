import type { VosselSummariesParams } from '@/domain/cards';
import {
  choicesOf,
  type CollectFilterKey,
  type SelectedCollectFilters,
} from './selectedCollectFilter';

type FilterParams = Pick<
  VosselSummariesParams,
  'memberIds' | 'season' | 'class' | 'on_offline' | 'gridable' | 'transferable'
>;

const paramsOf: Record<CollectFilterKey, (values: string[]) => FilterParams> = {
  artist: (ids) => ({ memberIds: ids.map(Number) }),
  season: (season) => ({ season }),
  // One choice may stand for several classes.
  class: (values) => ({ class: values.flatMap((value) => value.split(',')) }),
  on_offline: (places) => ({ on_offline: places.length === 1 ? places[0] : 'online,offline' }),
  etc: (switches) => ({
    ...(switches.includes('gridable') && { gridable: true }),
    ...(switches.includes('transferable') && { transferable: true }),
  }),
};

/** For the list of summaries. What isn't filtered is left out, so that a screen's own parameters hold. */
export const appliedCollectFilterToQueryParams = (
  filters: SelectedCollectFilters = [],
): FilterParams =>
  filters.reduce(
    (params, { key, values }) => ({
      ...params,
      ...paramsOf[key](values.map(({ value }) => value)),
    }),
    {},
  );

/** The list of cards for a unit grid knows members by their names. */
export function appliedCollectFilterToQueryParamsForUnitGrid(filters?: SelectedCollectFilters): {
  member?: string;
} {
  const members = choicesOf(filters, 'artist').map(({ title }) => title);
  return members.length > 0 ? { member: members.join(', ') } : {};
}
