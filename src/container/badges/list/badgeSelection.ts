import { ALL_CATEGORY, ALL_SUB_CATEGORY, type BadgeFilters } from '@/domain/badges';

/** What the list is filtered by, each as its key and the text shown. */
export interface BadgeSelection {
  category: Choice;
  subCategory: Choice;
}
interface Choice {
  key: string;
  value: string;
}

const named = (name: string): Choice => ({ key: name, value: name });

export const EVERYTHING: BadgeSelection = {
  category: named(ALL_CATEGORY.name),
  subCategory: ALL_SUB_CATEGORY,
};

export const subCategoriesOf = ({ category }: BadgeFilters, selected: BadgeSelection) =>
  category.find(({ name }) => name === selected.category.key)?.subCategory ?? [];

/** Another category begins with all that it holds. */
export function selectCategory(
  filters: BadgeFilters,
  selected: BadgeSelection,
  key: string,
): BadgeSelection {
  if (key === selected.category.key) return selected;
  const found = filters.category.find(({ name }) => name === key) ?? ALL_CATEGORY;
  return { category: named(found.name), subCategory: ALL_SUB_CATEGORY };
}

export function selectSubCategory(
  filters: BadgeFilters,
  selected: BadgeSelection,
  subCategory: Choice,
): BadgeSelection {
  const isKnown = subCategoriesOf(filters, selected).some(({ key }) => key === subCategory.key);
  return isKnown ? { ...selected, subCategory } : selected;
}

const unlessAll = ({ key }: Choice) => (key === ALL_SUB_CATEGORY.key ? undefined : key);

/** What the server is asked with: nothing for "All". */
export const toRequest = ({ category, subCategory }: BadgeSelection) => ({
  badgeCategory: unlessAll(category),
  badgeSubCategory: unlessAll(subCategory),
});
