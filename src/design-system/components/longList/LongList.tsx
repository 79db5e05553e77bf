import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

/** Four times the library's own, which a fast fling outruns. */
const ROWS_READY_WITHIN = 1000;

type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> };

/** A list of any length: only the rows near the screen exist, and they are used again and again. */
export function LongList<Item>(props: LongListProps<Item>) {
  return <FlashList drawDistance={ROWS_READY_WITHIN} {...props} />;
}
