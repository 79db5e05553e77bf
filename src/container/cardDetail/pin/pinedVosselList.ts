/** A collection that was pinned on this device. */
export interface PinedVosselEntry {
  /** Older entries hold a number. */
  collectionId: string | number;
  frontImage: string;
}

/** The list with the entry at its end, if it was not there before, or without it. */
export function withPin(
  list: PinedVosselEntry[],
  entry: PinedVosselEntry,
  isPinned: boolean,
): PinedVosselEntry[] {
  const isOther = ({ collectionId }: PinedVosselEntry) =>
    String(collectionId) !== String(entry.collectionId);
  if (!isPinned) return list.filter(isOther);
  return list.every(isOther) ? [...list, entry] : list;
}
