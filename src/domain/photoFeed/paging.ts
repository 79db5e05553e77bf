import type { ValueOf } from '@/utils/constantRecord';
import type { MimorasParams } from './getMimora';

export const MAX_ITEM_LENGTH_PER_FETCH = 30;

/** The order of the posts of today. */
export const FilterType = { NEW: 'NEWEST', OLD: 'OLDEST', LIKE: 'LIKES' } as const;
export type FilterType = ValueOf<typeof FilterType>;

/** Which side of the post that it begins at a page lies on. */
export type SeekDirection = 'past' | 'future';

export const seekDirectionOf = (direction: SeekDirection): MimorasParams['seekDirection'] =>
  direction === 'future' ? 'after_than' : 'before_than';

/** Where a list in this order goes on. The pages before its first one lie the other way. */
export const directionOf = (filter: FilterType): SeekDirection =>
  filter === FilterType.OLD ? 'future' : 'past';

/** How the server is asked for this order. */
export const orderOf = (filter: FilterType): Pick<MimorasParams, 'sort' | 'sortBy'> => ({
  sort: filter === FilterType.OLD ? 'asc' : 'desc',
  sortBy: filter === FilterType.LIKE ? 'like' : 'id',
});
