/*
 * Looks up the component for the current tab in a fixed map and hands it that tab's item, the
 * choices made in it and the select handler. It keeps no state, so a press goes up through the
 * handler and comes back as new props.
 */
import { ArtistFilterContent } from './ArtistFilterContent';
import { ClassAndOnOfflineFilterContent } from './ClassAndOnOfflineFilterContent';
import type { CollectFilterTab } from './collectFilterTabs';
import { EtcFilterContent } from './EtcFilterContent';
import type { FilterContentProps } from './filterContentProps';
import { SeasonFilterContent } from './SeasonFilterContent';
import {
  choicesOf,
  type CollectFilterKey,
  type SelectedCollectFilters,
} from './selectedCollectFilter';

interface CollectFilterBottomSheetContentProps extends Pick<
  FilterContentProps,
  'handleSelectCollectFilter'
> {
  items: readonly CollectFilterTab[];
  currentTab: CollectFilterKey;
  selectedCollectFilters: SelectedCollectFilters;
}

/**
 * Every tab key needs an entry, since the component is looked up by currentTab alone. Two keys
 * share one component, and the item passed to it carries the key that tells them apart.
 */
const contents = {
  artist: ArtistFilterContent,
  season: SeasonFilterContent,
  class: ClassAndOnOfflineFilterContent,
  on_offline: ClassAndOnOfflineFilterContent,
  etc: EtcFilterContent,
};

/** The current tab's choices. Another artist's catalogue may lack the tab. */
export function CollectFilterBottomSheetContent({
  items,
  currentTab,
  selectedCollectFilters,
  handleSelectCollectFilter,
}: CollectFilterBottomSheetContentProps) {
  const item = items.find(({ key }) => key === currentTab);
  if (!item) return null;
  const Content = contents[currentTab];
  return (
    <Content
      item={item}
      selected={choicesOf(selectedCollectFilters, currentTab)}
      handleSelectCollectFilter={handleSelectCollectFilter}
    />
  );
}
