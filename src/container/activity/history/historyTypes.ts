/*
 * Turns a choice on the history screen into one history type. TABS gives a type for a whole tab,
 * FILTER may narrow it by chip, and getHistoryType joins the two, so screens need not know the
 * server's values.
 */
import { ActivityControllerHistoryHistoryType as types } from '@/constants/serverEnumerations';

interface Choice {
  type: types;
  label: string;
}

/** Their labels are the same in every language. */
export const TABS = {
  all: { label: 'All', type: types.all },
  vossel: { label: 'Vossel', type: types.vossel_all },
  grid: { label: 'Grid', type: types.grid_complete },
  solvane: { label: 'Solvane', type: types.solvane_vote },
} as const satisfies Record<string, Choice>;

export type TabId = keyof typeof TABS;

/**
 * Keys come out as written in TABS, so the order there is the order here: all, vossel, grid,
 * solvane.
 */
export const TAB_LIST = (Object.keys(TABS) as TabId[]).map((id) => ({ id, ...TABS[id] }));

/** A tab's chips, with the keys of their labels. */
export const FILTER: { readonly [Id in TabId]?: readonly (Choice & { id: string })[] } = {
  vossel: [
    {
      id: 'vossel-all',
      label: 'ACTIVITY_HISTORY_SCREEN_FILTER_CHIP_VOSSEL_ALL',
      type: types.vossel_all,
    },
    {
      id: 'vossel-purchase',
      label: 'ACTIVITY_HISTORY_SCREEN_FILTER_CHIP_VOSSEL_PURCHASE',
      type: types.vossel_purchase,
    },
    {
      id: 'vossel-receive',
      label: 'ACTIVITY_HISTORY_SCREEN_FILTER_CHIP_VOSSEL_RECEIVE',
      type: types.vossel_receive,
    },
    {
      id: 'vossel-send',
      label: 'ACTIVITY_HISTORY_SCREEN_FILTER_CHIP_VOSSEL_SEND',
      type: types.vossel_send,
    },
  ],
};

/**
 * Looks only among the tab's own chips. A missing, unknown or foreign id falls back to the tab's
 * type: 'vossel' with 'vossel-send' gives vossel_send, 'grid' with the same chip gives
 * grid_complete.
 */
export const getHistoryType = (tab: TabId, chip?: string): types =>
  FILTER[tab]?.find(({ id }) => id === chip)?.type ?? TABS[tab].type;
