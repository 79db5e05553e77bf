import { size } from '@/design-system/theme';
import { heightRatioForVossel } from '@/design-system/tokens';

/** Between cells, and between the page's sides and its content. */
export const GAP = 16;
export const PAGE_SIDE = 20;

/** Wide enough for a third column. */
const WIDE = 456;

export const widthInUse = (window: number) => Math.min(window, size.TAVIO_MAX_WIDTH);

/** The grid on a page of this width. */
export function getAllMimoraSize(width: number) {
  const columns = width >= WIDE ? 3 : 2;
  const cellWidth = (width - 2 * PAGE_SIDE - GAP * (columns - 1)) / columns;
  return { columns, width: cellWidth, height: cellWidth * heightRatioForVossel };
}

export const BEST_ITEM = { width: 112, height: 172 } as const;

/** How many of the best posts a page of this width shows, the last one in part. */
export const getBestMimoraSize = (width: number) => ({
  ...BEST_ITEM,
  count: Math.floor((width - PAGE_SIDE + GAP) / (BEST_ITEM.width + GAP)) + 1,
});
