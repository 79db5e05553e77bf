import type { ScreenPath } from './vocabulary';

/**
 * From a parameter's value in the link to the name and value that the route receives. Without a
 * value the route does not get the parameter; with one that its screen cannot use, the rule throws.
 */
type ParamRule = (value: string | undefined) => readonly [name: string, value: string | undefined];

export interface QueryParamsEntry {
  /** By their names in the link, in the order in which they are passed on. */
  params: Record<string, ParamRule>;
  /** The navigation path to take when a rule throws. */
  fallback?: string | ((failure: unknown) => string);
}

export class UnusableParam extends Error {
  constructor(
    name: string,
    readonly value: string | undefined,
  ) {
    super(`The link parameter for "${name}" is missing or cannot be used.`);
  }
}

const optional =
  (name: string): ParamRule =>
  (value) => [name, value];

const withDefault =
  (name: string, defaultValue: string): ParamRule =>
  (value) => [name, value || defaultValue];

const required =
  (name: string): ParamRule =>
  (value) => {
    if (!value) throw new UnusableParam(name, value);
    return [name, value];
  };

/** The activity page "badge" has a screen of its own. */
const BADGE_PAGE = 'badge';

const activityPage: ParamRule = (value) => {
  if (value === BADGE_PAGE) throw new UnusableParam('pathname', value);
  return ['pathname', value];
};

const badgesInsteadOfPage = (failure: unknown) =>
  failure instanceof UnusableParam && failure.value === BADGE_PAGE ? '/activity/badge' : '/';

const entries: [ScreenPath, QueryParamsEntry][] = [
  ['news', { params: { showAttendanceDialog: optional('showAttendanceDialog') } }],
  ['start', { params: { type: optional('type') } }],
  ['live/membership/promotion', { params: { type: optional('type') } }],
  [
    'grid/detail',
    {
      params: {
        season: optional('season'),
        editionId: optional('editionId'),
        initialMember: withDefault('initialMember', 'undefined'),
      },
    },
  ],
  [
    'news/feeds/detail',
    {
      params: {
        feedId: withDefault('feedId', 'undefined'),
        imageIndex: withDefault('imageIndex', '0'),
      },
    },
  ],
  [
    'mimora/feed',
    {
      params: {
        id: withDefault('id', '0'),
        from: withDefault('from', 'deeplink'),
        type: optional('type'),
        archiveNo: optional('archiveNo'),
      },
    },
  ],
  ['solvane/detail', { params: { solvaneId: withDefault('solvaneId', '0') } }],
  ['collect/detail', { params: { vosselTokenId: withDefault('tokenId', '0') } }],
  ['shop', { params: { productId: withDefault('productId', '-1') } }],
  ['activity/detail', { params: { pathname: activityPage }, fallback: badgesInsteadOfPage }],
  ['activity/badge/detail', { params: { id: required('id') }, fallback: '/activity/badge' }],
  ['ticket-login', { params: { t: withDefault('t', '-1') } }],
  ['live/live-viewer', { params: { liveSessionId: required('liveSessionId') }, fallback: '/live' }],
  ['live/video-viewer', { params: { liveVideoId: required('videoId') }, fallback: '/live' }],
  ['live/artist-channel', { params: { channelId: required('channelId') }, fallback: '/live' }],
  ['live/post-detail', { params: { postId: required('postId') }, fallback: '/live' }],
  ['notice', { params: { id: required('id') }, fallback: '/my' }],
];

/** The query parameters that reach a screen. A link path that is not listed passes none. */
export const QueryParamsMap: ReadonlyMap<string, QueryParamsEntry> = new Map(entries);
