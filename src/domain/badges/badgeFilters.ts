/*
 * Completes the badge filters for display: the adapter accepts an absent or partial answer and
 * always returns both lists, with the "All" choices added.
 */
import { sameNames, type ValueOf } from '@/utils/constantRecord';
import { mapWhole } from '../wholeRecords';
import type { BadgeFilters, BadgeSubCategory } from './records';

export const BadgeType = sameNames('Ranking', 'Essential', 'Event');
export type BadgeType = ValueOf<typeof BadgeType>;

/**
 * Stands first even when no data has come, so the category list is never empty.
 */
export const ALL_CATEGORY: BadgeFilters['category'][number] = { name: 'All', subCategory: [] };
/**
 * Added only where a category has two or more subcategories: two become three choices, while a
 * single one stays alone.
 */
export const ALL_SUB_CATEGORY: BadgeSubCategory = { key: 'All', value: 'All' };

/** Puts "All" in front of whatever has something to choose from. */
export const myBadgeFilterAdapter = ({ data }: { data?: Partial<BadgeFilters> }): BadgeFilters => ({
  category: [
    ALL_CATEGORY,
    ...mapWhole(data?.category, ({ name, subCategory }) => ({
      name,
      subCategory: subCategory.length > 1 ? [ALL_SUB_CATEGORY, ...subCategory] : subCategory,
    })),
  ],
  type: data?.type ?? [],
});
