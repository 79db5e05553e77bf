const drawings = {
  purchase: [
    '#b79cff',
    'M6 8.500H18L19.300 20H4.700ZM8.800 8.500V7.200A3.200 3.200 0 0 1 15.200 7.200V8.5',
  ],
  receive: ['#6fe3d0', 'M12 3.500V14M7.500 9.800L12 14.300L16.500 9.800M4 14.500V20H20V14.5'],
  send: [
    '#ff8fc7',
    'M20.300 3.700L3.800 9.300L10.800 13.200L14.700 20.200ZM10.800 13.200L20.300 3.7',
  ],
  grid: [
    '#ffc94d',
    'M4 4H10.500V10.500H4ZM13.500 4H20V10.500H13.500ZM4 13.500H10.500V20H4ZM13.500 16.800L15.800 19L20 14',
  ],
  vote: [
    '#6fb2ff',
    'M12 3.200L19.700 7.600V16.400L12 20.800L4.300 16.400V7.600ZM8.600 12L11.200 14.600L15.600 9.8',
  ],
} as const;

export type HistoryIcon = keyof typeof drawings;

export const historyIcon = (name: HistoryIcon) => `/assets/history-${name}.svg`;

/** Drawn for the 16 points at which the history shows them. */
export function drawHistoryIcon(path: string): string | undefined {
  const name = (Object.keys(drawings) as HistoryIcon[]).find((one) => historyIcon(one) === path);
  if (!name) return undefined;
  const [colour, line] = drawings[name];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 24 24" fill="none" stroke="${colour}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"><path d="${line}"/></svg>`;
}
