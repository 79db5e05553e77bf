/*
 * Gives each fixed set of strings as a constant object and as a type of the same name. Other code
 * can therefore write `groupings.member` for a value and use the same import as the type of a
 * parameter. Each type is derived from its object, so a string added to the object widens the type
 * as well, and a removed one no longer compiles where it is still used. Two of the pairs are
 * aliases of another pair and follow its changes.
 */
import { sameNames, type ValueOf } from '@/utils/constantRecord';

// The values that the server's interface fixes for its request parameters and record fields. A name
// says where they belong: controller, operation and parameter, or record and field.

export const ActivityControllerCountMyVosselsByArtistKind = sameNames(
  'member',
  'season',
  'class',
  'on_offline',
);
/**
 * The union 'member' | 'season' | 'class' | 'on_offline'. TypeScript keeps types and values apart,
 * so both can bear one name and arrive through one import.
 */
export type ActivityControllerCountMyVosselsByArtistKind = ValueOf<
  typeof ActivityControllerCountMyVosselsByArtistKind
>;

export const ActivityControllerHistoryHistoryType = sameNames(
  'all',
  'vossel_all',
  'vossel_purchase',
  'vossel_receive',
  'vossel_send',
  'grid_complete',
  'solvane_vote',
);
export type ActivityControllerHistoryHistoryType = ValueOf<
  typeof ActivityControllerHistoryHistoryType
>;

export const AttendanceControllerGetAttendanceActivePurchaseProductAttendanceMissionType =
  sameNames('grid_onboarding');
export type AttendanceControllerGetAttendanceActivePurchaseProductAttendanceMissionType = ValueOf<
  typeof AttendanceControllerGetAttendanceActivePurchaseProductAttendanceMissionType
>;

/**
 * Holds the same string as the constant before it, but is not tied to it: a value added to one
 * operation does not reach the other.
 */
export const AttendanceControllerGetAvailableAttendancesAttendanceMissionType =
  sameNames('grid_onboarding');
export type AttendanceControllerGetAvailableAttendancesAttendanceMissionType = ValueOf<
  typeof AttendanceControllerGetAvailableAttendancesAttendanceMissionType
>;

/**
 * The last entry is written out because its value ends in a full stop, which its key `etc` leaves
 * off. `as const` keeps 'etc.' a literal, where the type would otherwise widen to any string.
 */
export const BadgeControllerGetBadgesBadgeSubCategory = {
  ...sameNames('Showcase', 'FanMeeting', 'Concert', 'FanSign', 'TradingCafe', 'PublicBroadcast'),
  etc: 'etc.',
} as const;
export type BadgeControllerGetBadgesBadgeSubCategory = ValueOf<
  typeof BadgeControllerGetBadgesBadgeSubCategory
>;

export const GetPointSkusResKind = sameNames(
  'admin',
  'spin_ticket',
  'live_moment',
  'nickname_change',
  'expired',
);
export type GetPointSkusResKind = ValueOf<typeof GetPointSkusResKind>;

/**
 * The very same object as the record's kinds, so a kind added there can be asked for here too.
 */
export const PointControllerGetPointSkusKind = GetPointSkusResKind;
export type PointControllerGetPointSkusKind = GetPointSkusResKind;

export const GridControllerGetEditionSpecialGridsSortBy = sameNames('COMPLETED_SLOT_COUNT');
export type GridControllerGetEditionSpecialGridsSortBy = ValueOf<
  typeof GridControllerGetEditionSpecialGridsSortBy
>;

export const GridControllerGetGridProgressByTokenIdsSortBy = sameNames('COMPLETED_SLOT_COUNT');
export type GridControllerGetGridProgressByTokenIdsSortBy = ValueOf<
  typeof GridControllerGetGridProgressByTokenIdsSortBy
>;

export const RankingControllerGetRankNearPeopleKind = sameNames(
  'hold_vossels_per_season',
  'grid_per_season',
  'solvane_per_vuno_in_season',
);
export type RankingControllerGetRankNearPeopleKind = ValueOf<
  typeof RankingControllerGetRankNearPeopleKind
>;

/**
 * An alias: both ranking operations take the same kinds and change together.
 */
export const RankingControllerGetRankTopKind = RankingControllerGetRankNearPeopleKind;
export type RankingControllerGetRankTopKind = RankingControllerGetRankNearPeopleKind;

export const RankingDtoRelativePosition = sameNames('above', 'current', 'below');
export type RankingDtoRelativePosition = ValueOf<typeof RankingDtoRelativePosition>;

export const RoomPostControllerGetRoomPostCommentsFilter = sameNames(
  'all',
  'artist_comment_only',
  'my_comment_only',
  'connected_user_only',
);
export type RoomPostControllerGetRoomPostCommentsFilter = ValueOf<
  typeof RoomPostControllerGetRoomPostCommentsFilter
>;

/**
 * The hyphen in 'live-clip' rules out dot access, so it is read as
 * `RoomPostItemDtoKind['live-clip']`.
 */
export const RoomPostItemDtoKind = sameNames('post', 'live-clip');
export type RoomPostItemDtoKind = ValueOf<typeof RoomPostItemDtoKind>;

export const RoomPostMediaDtoKind = sameNames('image', 'video', 'live-clip');
export type RoomPostMediaDtoKind = ValueOf<typeof RoomPostMediaDtoKind>;

export const SubscriptionControllerGetFirstPurchasePromotionStatusPromotion =
  sameNames('first_purchase');
export type SubscriptionControllerGetFirstPurchasePromotionStatusPromotion = ValueOf<
  typeof SubscriptionControllerGetFirstPurchasePromotionStatusPromotion
>;

export const SubscriptionControllerGetSubscriptionNewSkuPromotion = sameNames('first_purchase');
export type SubscriptionControllerGetSubscriptionNewSkuPromotion = ValueOf<
  typeof SubscriptionControllerGetSubscriptionNewSkuPromotion
>;
