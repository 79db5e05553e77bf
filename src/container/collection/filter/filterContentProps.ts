import type { CollectFilterTab } from './collectFilterTabs';
import type { CollectFilterChoice } from './selectedCollectFilter';
import type { CollectFilterViewModel } from './useCollectFilter';

/** What each tab of the filter sheet is given. */
export interface FilterContentProps extends Pick<
  CollectFilterViewModel,
  'handleSelectCollectFilter'
> {
  item: CollectFilterTab;
  /** What is chosen in this tab. */
  selected: readonly CollectFilterChoice[];
}
