/*
 * Flattens the choices of all tabs into one list for the footer and passes a removed item's id
 * back as the value of the choice.
 */
import { SelectedItemsFooter } from '@/design-system/components/memberPicker';
import {
  choicesOf,
  type CollectFilterKey,
  type SelectedCollectFilters,
} from './selectedCollectFilter';

interface CollectFilterBottomSheetSelectedFilterProps {
  selectedCollectFilters: SelectedCollectFilters;
  handleRemoveCollectFilter: (value: string) => void;
}

/**
 * toggleChoice puts the tab changed last at the end of the filters, so the order is fixed here and
 * choices don't jump about.
 */
const ORDER: CollectFilterKey[] = ['artist', 'season', 'class', 'on_offline', 'etc'];

/** All choices of all tabs in the tabs' order; a press takes one back. */
export function CollectFilterBottomSheetSelectedFilter({
  selectedCollectFilters,
  handleRemoveCollectFilter,
}: CollectFilterBottomSheetSelectedFilterProps) {
  const choices = ORDER.flatMap((key) => choicesOf(selectedCollectFilters, key));
  return (
    <SelectedItemsFooter
      isSorted
      items={choices.map(({ value, title }) => ({ id: value, name: title }))}
      onRemove={(value) => handleRemoveCollectFilter(String(value))}
    />
  );
}
