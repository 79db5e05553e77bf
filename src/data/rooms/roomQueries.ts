import { RoomFeedFilterType } from '@/domain/rooms';
import { channelListQuery } from '../channels/channelListQuery';
import { liveSessionsQuery } from '../liveSessions';
import { mySubscriptionQuery } from '../memberships/queries';
import { subscriptionHistoryQuery } from '../memberships/useArtistSubscriptionHistoryStatus';
import { promotionStatusQuery } from '../memberships/useGetSubscriptionFirstPurchasePromotionStatus';
import { roomPostsQuery } from './useGetRoomPosts';

const filter = RoomFeedFilterType.ALL;

/** Everything that the Room tab shows at first, for `useReadTogether`. */
export const roomTabQueries = (artistId: string) => [
  mySubscriptionQuery(artistId),
  promotionStatusQuery(artistId),
  subscriptionHistoryQuery(artistId),
  channelListQuery(artistId),
  liveSessionsQuery(artistId),
  roomPostsQuery(artistId, { filter }),
];

/** Everything that a member's room shows at first, for `useReadTogether`. */
export const memberRoomQueries = (artistId: string, channelId: number) => [
  mySubscriptionQuery(artistId),
  channelListQuery(artistId),
  liveSessionsQuery(artistId, channelId),
  roomPostsQuery(artistId, { filter, artistMemberId: channelId }),
];
