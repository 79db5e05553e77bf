/** How the page of albums is laid out, loading or not. */
export const MELODEX_SIZE = {
  FLATLIST_PADDING_HORIZONTAL: 16,
  FLATLIST_GAP: 16,
  NUM_COLUMNS: 2,
} as const;
