import type { ValueOf } from '@/utils/constantRecord';

/** Card faces and several screens differ by it. */
export const TavioArtistCategory = { A: 'A', B: 'B' } as const;
export type TavioArtistCategory = ValueOf<typeof TavioArtistCategory>;

/** The collection id of the cell that stands among the cards for event rewards still to be claimed. */
export const EventRewardItemCollection = { ID: 'event-reward-item' } as const;
export type EventRewardItemCollection = ValueOf<typeof EventRewardItemCollection>;

export const ChallengeType = {
  SNS_FOLLOW: 'sns-follow',
  ATTENDANCE_CHECK_NEW_USER: 'attendance-check-new-user',
} as const;
export type ChallengeType = ValueOf<typeof ChallengeType>;

export const ChallengeCondition = { COMPLETE_MANUALLY: 'complete-manually' } as const;
export type ChallengeCondition = ValueOf<typeof ChallengeCondition>;

/** The `method` of the messages exchanged with the activity and news pages. */
export const NewsWebViewMethod = {
  GET_USER_INFO: 'getUserInfo',
  GET_CURRENT_ARTIST: 'getCurrentArtist',
  GET_CURRENT_ARTIST_V2: 'getCurrentArtistV2',
  CALL_LOAD_COMPLETE: 'onLoadComplete',
  ON_ERROR: 'onError',
  CALL_NATIVE_VIDEO_PLAYER: 'callNativeVideoPlayer',
  CALL_NATIVE_NAVIGATOR: 'callNativeNavigator',
  SHOW_ATTENDANCE_BOTTOM_SHEET: 'showAttendanceBottomSheet',
  STOP_NESTED_SCROLL: 'stopNestedScroll',
  ON_BACK_PRESSED: 'onBackPressed',
  SHARE_IMAGE: 'shareImage',
  SAVE_IMAGE: 'saveImage',
} as const;
export type NewsWebViewMethod = ValueOf<typeof NewsWebViewMethod>;

/** The `method` of the messages exchanged with the top-loader decoration page. */
export const TopLoaderViewViewMethod = {
  GET_USER_INFO: 'getUserInfo',
  GO_BACK: 'backToToploaderSelectPage',
  SAVE_IMAGE: 'saveToploaderImage',
  CALL_LOAD_COMPLETE: 'onLoadComplete',
  GET_CURRENT_ARTIST: 'getCurrentArtist',
  GET_CURRENT_ARTIST_V2: 'getCurrentArtistV2',
} as const;
export type TopLoaderViewViewMethod = ValueOf<typeof TopLoaderViewViewMethod>;

/** Why a user reports a photo-feed post. */
export const ReportType = {
  OBSCENITY: 1,
  AD_OR_SPAM: 2,
  PIRACY: 3,
  OTHERS: 4,
  UNRELATED_TO_THE_ARTIST: 5,
} as const;
export type ReportType = ValueOf<typeof ReportType>;

/** What the bottom sheet of the photo-feed posting form offers to choose. */
export const PostingContent = { ARTIST: 0, SOURCE: 1, TYPE: 2 } as const;
export type PostingContent = ValueOf<typeof PostingContent>;

/** The outcome of registering a music album's QR code: the status of the server's answer. */
export const MELODEX_QR_STATUS = {
  FIRST_REGISTERED: 200,
  DUPLICATED_REGISTERED: 202,
  ALREADY_SCANNED: 403,
  INVALID_QR: 404,
  TOO_MANY_REQUEST: 429,
} as const;
export type MELODEX_QR_STATUS = ValueOf<typeof MELODEX_QR_STATUS>;

/** The steps of the album download dialog. */
export const DownloadStep = {
  DOWNLOAD_CONFIRM: 0,
  DOWNLOAD_DUPLICATED: 1,
  DOWNLOAD_PROGRESS: 2,
  DOWNLOAD_COMPLETE: 3,
} as const;
export type DownloadStep = ValueOf<typeof DownloadStep>;
