/*
 * Offers the choices of the artist filter in a list where several can be picked, and translates
 * between filter values and list items.
 */
import { SelectableListView } from '@/design-system/components/memberPicker';
import type { FilterContentProps } from './filterContentProps';

export function ArtistFilterContent({
  item,
  selected,
  handleSelectCollectFilter,
}: FilterContentProps) {
  // The id doubles as the filter value, so it has to be the same string when a choice is stored
  // and when it is looked up. An `id` of 5 becomes '5'; without one, `value` serves.
  const members = item.values.map(({ id, value, title, image }) => ({
    id: String(id ?? value),
    name: title,
    profileImageUrl: image ?? '',
  }));
  return (
    <SelectableListView
      mode="multi"
      items={members}
      selected={members.filter(({ id }) => selected.some(({ value }) => value === id))}
      onItemPressed={({ id, name }) =>
        handleSelectCollectFilter('artist', { value: id, title: name })
      }
    />
  );
}
