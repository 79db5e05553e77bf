import type { ValueOf } from '@/utils/constantRecord';

/** What every link into the app begins with. */
export const TAVIO_URI_SCHEME = 'tavio://';

export const DeeplinkHostNames = {
  NEWS: 'news',
  GRID: 'grid',
  START: 'start',
  COLLECT: 'collect',
  SOLVANE: 'solvane',
  SHOP: 'shop',
  WEBVIEW: 'webview',
  QUEST: 'quest',
  PROOFSHOTS: 'proofshots',
  MIMORA: 'mimora',
  PROFILE: 'activity',
  MY: 'my',
  WEB_LOGIN: 'ticket-login',
  ROOM: 'live',
} as const;

/** Names of the path parts under a host. A new link needs only its whole path in `ScreenPaths`. */
export const DeeplinkPathNames = {
  GRID_DETAIL: 'detail',
  COLLECT_DETAIL: 'detail',
  CHALLENGE_SNS_FOLLOW: 'sns-follow',
  PROOFSHOTS_CAMERA: 'camera',
  NEWS_TAVIO_EXCLUSIVE: 'exclusive',
  NEWS_FEED: 'feeds',
  NEWS_FEED_DETAIL: 'feeds/detail',
  MIMORA_TODAY: 'today',
  MIMORA_ARCHIVE: 'archive',
  MIMORA_MY: 'my',
  MIMORA_FEED: 'feed',
  ACTIVITY_DETAIL: 'detail',
  SOLVANE_DETAIL: 'detail',
  WEB_LOGIN: 'ticket-login',
  COLLECT_VOSSEL: 'vossel',
  COLLECT_MELODEX: 'melodex',
  ACTIVITY_MY_BADGE: 'badge',
  ACTIVITY_MY_BADGE_DETAIL: 'badge/detail',
  COLLECT_VOSSEL_SPIN: 'vossel/spin',
  LIVE_MEMBERSHIP_SCREEN: 'membership',
  LIVE_MEMBERSHIP_PROMOTION_SCREEN: 'membership/promotion',
  LIVE_SESSION_SCREEN: 'live-viewer',
  LIVE_VIDEO_SCREEN: 'video-viewer',
  ROOM_ARTIST_SCREEN: 'artist-channel',
  ROOM_POST_DETAIL_SCREEN: 'post-detail',
  TWITTER_HOT_POST: 'twitter-hot-post',
  OFFLINE_EVENT_LIST: 'offline-event-list',
  NOTICE: 'notice',
} as const;

/** Hosts that start an action instead of opening a screen. */
export const CustomActionHostNames = {
  QUEST: 'quest',
  WEBVIEW: 'webview',
} as const;

/** The link paths that lead to screens. Links built inside the app are the scheme and one of these. */
export const ScreenPaths = {
  NEWS: 'news',
  GRID: 'grid',
  START: 'start',
  GRID_DETAIL: 'grid/detail',
  SOLVANE: 'solvane',
  SOLVANE_DETAIL: 'solvane/detail',
  MIMORA: 'mimora',
  MIMORA_TODAY: 'mimora/today',
  MIMORA_ARCHIVE: 'mimora/archive',
  COLLECT: 'collect',
  COLLECT_VOSSEL: 'collect/vossel',
  COLLECT_MELODEX: 'collect/melodex',
  VOSSEL_DETAIL: 'collect/detail',
  SHOP: 'shop',
  SNS_FOLLOW: 'quest/sns-follow',
  PROOFSHOTS: 'proofshots/camera',
  NEWS_TAVIO_EXCLUSIVE: 'news/exclusive',
  NEWS_FEED: 'news/feeds',
  NEWS_FEED_DETAIL: 'news/feeds/detail',
  MIMORA_FEED: 'mimora/feed',
  MIMORA_MY: 'mimora/my',
  ACTIVITY: 'activity',
  ACTIVITY_DETAIL: 'activity/detail',
  MY: 'my',
  ACTIVITY_MY_BADGE: 'activity/badge',
  ACTIVITY_MY_BADGE_DETAIL: 'activity/badge/detail',
  COLLECT_VOSSEL_SPIN: 'collect/vossel/spin',
  WEB_LOGIN: 'ticket-login',
  LIVE: 'live',
  LIVE_MEMBERSHIP: 'live/membership',
  LIVE_MEMBERSHIP_PROMOTION: 'live/membership/promotion',
  LIVE_SESSION: 'live/live-viewer',
  LIVE_VIDEO: 'live/video-viewer',
  ROOM_ARTIST: 'live/artist-channel',
  ROOM_POST_DETAIL: 'live/post-detail',
  TWITTER_HOT_POST: 'my/twitter-hot-post',
  OFFLINE_EVENT_LIST: 'offline-event-list',
  NOTICE: 'notice',
} as const;

export type ScreenPath = ValueOf<typeof ScreenPaths>;

/** Where the links of an artist lead who has not been released yet, by link path. None at present. */
export const RedirectBeforeRelease: ReadonlyMap<string, { redirect: ScreenPath }> = new Map();
