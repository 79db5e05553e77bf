import type { Key } from 'react';

/**
 * Where the items of a pager lie. Each keeps the number of its slot whatever comes in above it, so that
 * nothing moves under the finger.
 */
export interface Slots {
  keys: readonly Key[];
  /** The slot of the first item. */
  first: number;
  /** The slot in view. */
  current: number;
}

/** At first, the item that the pager opens on has slot 0. */
export const slotsFrom = (keys: readonly Key[], initialIndex: number): Slots => ({
  keys,
  first: -Math.min(Math.max(initialIndex, 0), Math.max(keys.length - 1, 0)),
  current: 0,
});

/** The list may have become shorter since the slot was reported. */
export const goTo = (slots: Slots, slot: number): Slots => {
  const last = slots.first + slots.keys.length - 1;
  return { ...slots, current: Math.min(Math.max(slot, slots.first), last) };
};

const isSame = (keys: readonly Key[], others: readonly Key[]) =>
  keys.length === others.length && keys.every((key, index) => key === others[index]);

/**
 * Takes over a changed list. The item in view stays there; if it has gone, the next one that is left
 * takes its slot, or at the end the one before.
 */
export function keepPlace(slots: Slots, keys: readonly Key[]): Slots {
  if (isSame(slots.keys, keys)) return slots;
  const index = slots.current - slots.first;
  const nearest = [...slots.keys.slice(index), ...slots.keys.slice(0, index).reverse()];
  const places = new Map(keys.map((key, place) => [key, place]));
  const kept = nearest.find((key) => places.has(key));
  return { ...slots, keys, first: slots.current - (kept === undefined ? 0 : places.get(kept)!) };
}
