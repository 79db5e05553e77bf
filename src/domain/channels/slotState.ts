import type { ValueOf } from '@/utils/constantRecord';
import type { MySubscription } from '../memberships/records';
import { isMember } from '../memberships/subscriptionList';
import type { Channel } from './Channel';

/** Whether the user can join one more channel, and if not, why. */
export const MembershipSlotState = {
  /** Not known yet. */
  NOT_SET: 'NOT_SET',
  CHANNEL_LIST_NOT_FOUND: 'CHANNEL_LIST_NOT_FOUND',
  /** They are no member. */
  SUBSCRIPTION_EXPIRED: 'SUBSCRIPTION_EXPIRED',
  /** Their membership has no room left. */
  SLOT_NOT_ENOUGH: 'SLOT_NOT_ENOUGH',
  SLOT_ENOUGH: 'SLOT_ENOUGH',
} as const;
export type MembershipSlotState = ValueOf<typeof MembershipSlotState>;

interface SlotReads {
  isLoading: boolean;
  /** The channels that the user has joined, unless they could not be read. */
  connected: readonly Channel[] | undefined;
  subscription: MySubscription | undefined;
}

export function slotStateOf({
  isLoading,
  connected,
  subscription = {},
}: SlotReads): MembershipSlotState {
  if (isLoading) return MembershipSlotState.NOT_SET;
  if (!connected) return MembershipSlotState.CHANNEL_LIST_NOT_FOUND;
  if (!isMember(subscription)) return MembershipSlotState.SUBSCRIPTION_EXPIRED;
  return (subscription.quantity ?? 0) <= connected.length
    ? MembershipSlotState.SLOT_NOT_ENOUGH
    : MembershipSlotState.SLOT_ENOUGH;
}
