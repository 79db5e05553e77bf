import { ChannelListType, slotStateOf, type MembershipSlotState } from '@/domain/channels';
import { useCurrentArtistId } from '../artistQueries';
import { useGetSubscription } from '../memberships';
import { useGetChannelList } from './useGetChannelList';

/** Whether the user can join one more channel of the selected artist. */
export function useCheckMembershipSlot(): MembershipSlotState {
  const artistId = useCurrentArtistId();
  const { data: subscription } = useGetSubscription();
  const { data: connected, isLoading } = useGetChannelList(artistId, ChannelListType.CONNECTED);
  return slotStateOf({ isLoading, connected, subscription });
}
