/*
 * Checks `slotStateOf` against a table of states. Each row is run twice: once loaded, where its
 * own state must come out, and once loading, where the same input must give `NOT_SET`.
 */
import { expect, it } from 'vitest';
import type { MySubscription } from '../memberships/records';
import type { Channel } from './Channel';
import { slotStateOf, type MembershipSlotState } from './slotState';

/**
 * Empty objects are enough, because only the length of the list matters to the result.
 */
const joined = (count: number) => Array.from({ length: count }, () => ({}) as Channel);
const plan = (status: MySubscription['status'], quantity: number) => ({ status, quantity });

// The first two rows mark the limit: 2 joined of 2 is full, 1 of 2 leaves room. The expired row
// has 3 slots for 2 channels, which shows that membership is tested before room.
it.each<[MembershipSlotState, Channel[] | undefined, MySubscription]>([
  ['SLOT_NOT_ENOUGH', joined(2), plan('ACTIVE', 2)],
  ['SLOT_ENOUGH', joined(1), plan('ACTIVE', 2)],
  ['SLOT_ENOUGH', joined(1), plan('PAUSED', 2)],
  ['SLOT_ENOUGH', joined(1), plan('DOWNGRADING', 2)],
  ['SUBSCRIPTION_EXPIRED', joined(2), plan('EXPIRED', 3)],
  ['SUBSCRIPTION_EXPIRED', [], {}],
  ['CHANNEL_LIST_NOT_FOUND', undefined, {}],
])('says %s', (state, connected, subscription) => {
  expect(slotStateOf({ isLoading: false, connected, subscription })).toBe(state);
  expect(slotStateOf({ isLoading: true, connected, subscription })).toBe('NOT_SET');
});
