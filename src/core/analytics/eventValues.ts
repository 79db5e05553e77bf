/** The screens by the names that events give them, as the place that an action came from. */
export const SCREEN_NAME = {
  NEWS_TAB_SCREEN: 'main',
  NEWS_FEED_LIST_SCREEN: 'feed',
  NEWS_EXCLUSIVE_LIST_SCREEN: 'exclusive',
  GRID_SCREEN: 'grid',
  GRID_DETAIL_SCREEN: 'grid_detail',
  SOLVANE_SCREEN: 'solvane',
  SOLVANE_DETAIL_SCREEN: 'solvane_detail',
  SHOP_SCREEN: 'shop',
  MIMORA_SCREEN: 'mimora',
  ACTIVITY_SCREEN: 'activity',
  COLLECT_SCREEN: 'collect',
} as const;

/** Which sheet of the home screen an event is about. */
export const MAIN_BOTTOMSHEET_CONTENT = {
  UPDATE: 'update',
  ATTENDANCE: 'attendance',
  LENTICULAR: 'lenticular',
  PROOFSHOTS: 'proofshots',
  MIMORA: 'mimora',
  TOPLOADER: 'toploaderdeco',
  FRIST_PURCHASE: 'firstpurchase',
} as const;
