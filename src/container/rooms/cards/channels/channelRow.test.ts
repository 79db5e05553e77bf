/*
 * Checks the order of the channel row with short strings for input and result. Each letter becomes
 * a channel, and the entries that come back are written as names, "+" for a free slot and "|" for
 * the divider.
 */
import { expect, it } from 'vitest';
import type { Channel } from '@/domain/channels';
import type { MySubscription } from '@/domain/memberships';
import { channelRowOf } from './channelRow';

/** Names in capitals have been joined. */
const channels = (names: string) =>
  [...names].map((name) => ({ name, isConnected: name !== name.toLowerCase() }) as Channel);
const plan = (quantity: number): MySubscription => ({ status: 'ACTIVE', quantity });

// In the first case B is joined and 1 of 3 slots is taken, so "+" and "|" follow B, then the
// others in their old order.
it.each<[string, string, MySubscription, string]>([
  ['one slot of three taken', 'aBcde', plan(3), 'B + | a c d e'],
  ['every slot taken', 'aBC', plan(2), 'B C | a'],
  ['every channel joined', 'A', plan(1), 'A'],
  ['no channels yet', '', plan(2), '+ |'],
  ['a membership that is over', 'aBc', { status: 'EXPIRED', quantity: 3 }, 'a (B) c'],
  ['never a member', 'ab', {}, 'a b'],
])('%s', (_, names, subscription, row) => {
  // Brackets mark a channel whose own flag says joined while the row lists it as unconnected.
  const shown = channelRowOf(channels(names), subscription).map((entry) => {
    if (entry.kind === 'empty') return '+';
    if (entry.kind === 'divider') return '|';
    return entry.kind === 'unconnected' && entry.channel.isConnected
      ? `(${entry.name})`
      : entry.name;
  });
  expect(shown.join(' ')).toBe(row);
});
