export interface DropDownItem {
  /** Identifies the entry and decides which one is selected. */
  key: string;
  /** The text shown. */
  value: string;
  /** Address of a small picture. */
  thumbnail?: string;
}

export type DropDownAlign = 'left' | 'right';
