import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

export interface LongListProps<Item> extends Omit<
  FlashListProps<Item>,
  'refreshControl' | 'keyExtractor' | 'ListFooterComponent'
> {
  /** Names an item among all others. Rows are used again for other items, and their state is not. */
  keyExtractor: (item: Item, index: number) => string;
  /** Called near the end of the list, and again while the fan goes on scrolling there. */
  onEndReached?: () => void;
  /** The next page is on its way. */
  isLoadingMore?: boolean;
  ref?: Ref<FlashListRef<Item>>;
}
