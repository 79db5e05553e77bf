import type { Channel } from '@/domain/channels';
import { isMember, type MySubscription } from '@/domain/memberships';

export type ChannelRowEntry =
  | { kind: 'connected' | 'unconnected'; name: string; channel: Channel }
  /** Leads to a slot of the membership that is still free. */
  | { kind: 'empty'; name: 'empty' }
  | { kind: 'divider'; name: 'divider' };

const freeSlot: ChannelRowEntry = { kind: 'empty', name: 'empty' };
const divider: ChannelRowEntry = { kind: 'divider', name: 'divider' };

const entriesOf = (kind: 'connected' | 'unconnected', channels: readonly Channel[]) =>
  channels.map((channel): ChannelRowEntry => ({ kind, name: channel.name, channel }));

/** The channels that the fan has joined stand first. Without a membership none counts as joined. */
export function channelRowOf(
  channels: readonly Channel[],
  subscription: MySubscription,
): ChannelRowEntry[] {
  if (!isMember(subscription)) return entriesOf('unconnected', channels);

  const joined = channels.filter(({ isConnected }) => isConnected);
  const others = channels.filter(({ isConnected }) => !isConnected);
  const hasFreeSlot = (subscription.quantity ?? 0) > joined.length;
  return [
    ...entriesOf('connected', joined),
    ...(hasFreeSlot ? [freeSlot] : []),
    ...(hasFreeSlot || others.length > 0 ? [divider] : []),
    ...entriesOf('unconnected', others),
  ];
}
