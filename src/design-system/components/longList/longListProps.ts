import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';

export interface LongListProps<Item> extends Omit<
  FlashListProps<Item>,
  | 'refreshControl'
  | 'keyExtractor'
  | 'ListFooterComponent'
  | 'stickyHeaderIndices'
  | 'renderScrollComponent'
> {
  /** Names an item among all others. Rows are used again for other items, and their state is not. */
  keyExtractor: (item: Item, index: number) => string;
  /** No row holds state, so its views may go on with another item. That is much quicker. */
  hasStatelessRows?: boolean;
  /**
   * Stands below the header and stays at the top of the screen: it leaves while the fan scrolls down and
   * returns as soon as they scroll up.
   */
  stickyRow?: ReactElement;
  /** Called near the end of the list, and again while the fan goes on scrolling there. */
  onEndReached?: () => void;
  /** How near that is, in screens, for a next page that the fan has to wait for; by default quite early. */
  endWithin?: number;
  /** The next page is on its way. */
  isLoadingMore?: boolean;
  ref?: Ref<FlashListRef<Item>>;
}
