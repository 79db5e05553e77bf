type Key = readonly unknown[];

/** The elements that all keys of a function have, by which they are found whatever the parameters. */
interface Fixed {
  fixed: readonly string[];
}

/** A key function: it appends the named parameters to the fixed elements. */
function key(elements: readonly string[]): (() => Key) & Fixed;
function key<Name extends string>(
  elements: readonly string[],
  ...names: Name[]
): ((parameters: Readonly<Record<Name, unknown>>) => Key) & Fixed;
function key(elements: readonly string[], ...names: string[]) {
  const withParameters = (parameters: Record<string, unknown> = {}) => [
    ...elements,
    ...names.map((name) => parameters[name]),
  ];
  return Object.assign(withParameters, { fixed: elements });
}

/** A key function whose whole parameter record is one element. */
const keyWithRecord = (...elements: string[]) =>
  Object.assign((parameters: object): Key => [...elements, parameters], { fixed: elements });

export const QUERY_NAME = { SPECIAL_GRID_LIST: 'special-grid-list' } as const;

/** In front of all live data, so that it can be refreshed together. */
const LIVE = 'live-refresh-group';

/**
 * The keys of all server data. Whoever changes data finds the queries that show it by the elements
 * that their keys begin with or, for the nested groups, contain.
 */
export const QUERY_KEYS = {
  spin: {
    all: ['spin'],
    tickets: key(['spin', 'status'], 'artistId'),
    statistic: key(['spin', 'statistic'], 'artistId'),
    rate: key(['spin', 'rate'], 'artistId'),
  },
  point: {
    all: ['point'],
    get: key(['point', 'get'], 'artistId'),
    getPrice: key(['point', 'getPrice'], 'kind'),
    getPointSkus: key(['point', 'getPointSkus'], 'kind'),
    getPointTransactions: key(['point', 'getPointTransactions'], 'artistId'),
    getPointRewardChallenges: key(['point', 'getPointRewardChallenges'], 'artistId'),
  },
  badge: {
    all: ['badge'],
    lists: key(['badge', 'list']),
    list: key(['badge', 'list'], 'artistId', 'badgeCategory', 'badgeSubCategory'),
    detail: key(['badge', 'detail'], 'badgeId'),
    filters: key(['badge', 'filters']),
    pinned: key(['badge', 'pinned'], 'artistId', 'userId'),
  },
  seasonInfo: { all: ['seasonInfo'], list: key(['seasonInfo', 'list'], 'artistId') },
  vossel: {
    all: ['vossel'],
    filters: (parameters: object): Key => ['vossel', 'filters', ...Object.values(parameters)],
    ownedByMe: {
      all: ['owned-by-me'],
      list: keyWithRecord('vossel', 'owned-by-me', 'list'),
      detail: key(['vossel', 'owned-by-me', 'detail'], 'tokenId'),
    },
    vosselSummaries: {
      all: ['vossel-summaries'],
      list: keyWithRecord('vossel', 'vossel-summaries', 'list'),
    },
  },
  abstract: { all: ['abstract'], gasStation: key(['abstract', 'gasStation']) },
  users: { all: ['users'], me: key(['users', 'me']), search: key(['users', 'search'], 'query') },
  liveRefreshGroup: [LIVE],
  liveChannels: {
    all: ['channels'],
    list: key([LIVE, 'channels', 'list'], 'artistId'),
    connectedChannelsByUserId: key(
      [LIVE, 'channels', 'connected-channels-by-user-id'],
      'artistId',
      'userId',
    ),
  },
  liveSessions: {
    all: ['live-sessions'],
    list: key([LIVE, 'live-sessions', 'list'], 'artistId', 'channelId'),
    detail: key([LIVE, 'live-sessions', 'detail'], 'liveSessionId'),
    userToken: key([LIVE, 'live-sessions', 'user-token'], 'liveSessionId'),
    onAir: key([LIVE, 'live-sessions', 'on-air'], 'artistId'),
    // Not refreshed with the live data.
    momentsCount: key(['live-sessions', 'moments-count'], 'liveSessionId'),
  },
  liveClips: {
    all: ['live-clips'],
    list: key([LIVE, 'live-clips', 'list'], 'artistId', 'channelIds'),
    detail: key([LIVE, 'live-clips', 'detail'], 'liveClipId'),
    commentList: key([LIVE, 'live-clips', 'comment-list'], 'liveClipId', 'order'),
  },
  subscription: {
    all: ['subscription'],
    mySubscription: key([LIVE, 'subscription', 'list'], 'artistId'),
    products: key([LIVE, 'subscription', 'products'], 'artistId'),
    promotionStatus: key([LIVE, 'subscription', 'promotion-status'], 'artistId', 'promotion'),
    product: key([LIVE, 'subscription', 'product'], 'artistId'),
    purchaseHistory: key([LIVE, 'subscription', 'purchase-history'], 'artistId'),
  },
  news: {
    all: ['news'],
    forMain: key(['news', 'for-main'], 'artistId'),
    feed: {
      all: ['feed'],
      list: key(['news', 'feed', 'list'], 'artistId'),
      detail: key(['news', 'feed', 'detail'], 'id'),
    },
    exclusive: { all: ['exclusive'], list: key(['news', 'exclusive', 'list'], 'artistId') },
  },
  roomPosts: {
    all: ['room-posts'],
    list: keyWithRecord('room-posts', 'list'),
    detail: key(['room-posts', 'detail'], 'postId'),
    comments: key(['room-posts', 'comments'], 'postId', 'order', 'filter'),
  },
  eventRewards: {
    all: ['event-rewards'],
    check: key(['event-rewards', 'check'], 'artistId'),
    list: key(['event-rewards', 'list'], 'artistId'),
  },
  editions: { all: ['editions'], list: key(['editions', 'list'], 'artistId') },
  grids: {
    all: ['grids'],
    unitGridList: key(['grids', 'unit-grid-list'], 'editionId'),
    specialGridList: key(['grids', QUERY_NAME.SPECIAL_GRID_LIST], 'editionId'),
    statusResult: key(['grids', 'status-result'], 'gridStatusId'),
    status: key(['grids', 'status'], 'artistId'),
    statusCount: key(['grids', 'status-count'], 'tokenId'),
    gridProgressByTokenIds: key(
      ['grids', 'grid-progress-by-token-ids'],
      'artistId',
      'tokenIds',
      'sortBy',
    ),
  },
  seasons: { all: ['seasons'], listV4: key(['seasons', 'listV4'], 'artistId') },
  attendance: {
    all: ['attendance'],
    activated: key(['attendance', 'activated'], 'artistId'),
    gridableArtistMembers: key(['attendance', 'gridable-artist-members'], 'artistId'),
    available: key(['attendance', 'available'], 'artistId'),
    purchaseProduct: key(['attendance', 'purchase-product'], 'artistId'),
  },
  solvanes: {
    all: ['solvanes'],
    list: key(['solvanes', 'list'], 'artistId'),
    detail: key(['solvanes', 'detail'], 'solvaneId'),
    status: key(['solvanes', 'status'], 'solvaneId'),
  },
  polls: { all: ['polls'], detail: key(['polls', 'detail'], 'pollId') },
  product: {
    all: ['product'],
    list: keyWithRecord('product', 'list'),
    categories: key(['product', 'categories'], 'artistId'),
  },
  iapProduct: ['iap-product'],
  iapSubscriptions: key(['iap-subscriptions'], 'productIds'),
  mimoras: {
    all: ['mimoras'],
    archived: key(['mimoras', 'archived'], 'artistId', 'fromArchiveNo'),
    list: key(['mimoras', 'list'], 'artistId', 'fromPostId'),
    tagsFilter: key(['mimoras', 'tags-filter']),
    top: key(['mimoras', 'top'], 'artistId'),
    tags: key(['mimoras', 'tags']),
    owned: key(['mimoras', 'owned'], 'artistId'),
    detail: key(['mimoras', 'detail'], 'postId'),
  },
  artist: {
    all: ['artist'],
    list: key(['artist', 'list']),
    detail: key(['artist', 'detail'], 'artistId'),
  },
  albums: {
    all: ['albums'],
    serverList: key(['albums', 'server-list'], 'artistId'),
    localList: key(['albums', 'local-list'], 'artistId'),
    tracks: key(['albums', 'tracks'], 'albumHid'),
  },
  vuno: key(['vuno'], 'address', 'vunoTokenId'),
  challenge: { all: ['challenge'], list: key(['challenge', 'list'], 'artistId') },
  integration: { all: ['integration'], connected: key(['integration', 'connected'], 'platform') },
  activity: {
    all: ['activity'],
    userProfile: key(['activity', 'user-profile'], 'artistId', 'userId'),
    history: key(
      ['activity', 'history'],
      'artistId',
      'userId',
      'historyType',
      'fromTimestamp',
      'toTimestamp',
    ),
    latestHistory: key(['activity', 'latest-history'], 'artistId'),
    followDayByArtist: key(['activity', 'follow-day-by-artist'], 'artistId'),
    lastRank: key(['activity', 'last-rank'], 'artistId', 'memberId'),
    nearRank: key(['activity', 'near-rank'], 'artistId', 'size', 'userId', 'memberId', 'kind'),
    topRank: key(['activity', 'top-rank'], 'artistId', 'memberId', 'kind', 'size'),
    isNewRank: key(['activity', 'is-new-rank'], 'artistId'),
    myVossels: key(['activity', 'my-vossels'], 'artistId', 'kind', 'userId'),
    userFavoriteVossel: key(['activity', 'user-favorite-vossel'], 'artistId', 'userId'),
    userStatsDaily: key(['activity', 'user-stats-daily'], 'artistId', 'userId'),
    userProfileVisibility: key(['activity', 'user-profile-visibility'], 'artistId', 'userId'),
  },
  formEvent: {
    all: ['form-event'],
    list: key(['form-event', 'list'], 'artistId'),
    detail: key(['form-event', 'detail'], 'formId'),
    result: key(['form-event', 'result'], 'formId'),
  },
  notice: {
    all: ['notice'],
    list: key(['notice', 'list'], 'artistId'),
    detail: key(['notice', 'detail'], 'noticeId'),
    mainBanner: key(['notice', 'main-banner'], 'artistId'),
  },
} as const;
