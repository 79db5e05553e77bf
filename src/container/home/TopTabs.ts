/** The pages of Home, by the names of their routes. */
export const TopTabs = {
  TAB_START: 'Start',
  TAB_MAIN: 'Main',
  TAB_GRID: 'Grid',
  TAB_SOLVANE: 'Solvane',
} as const;
