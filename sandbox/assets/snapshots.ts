/** What members post in their rooms, taken with their own phones. */
export interface Snapshot {
  name: string;
  width: number;
  height: number;
}

const shaped =
  (width: number, height: number) =>
  (name: string): Snapshot => ({ name, width, height });

export const snapshots: readonly Snapshot[] = [
  ...[
    'ilvane-mirror',
    'ilvane-cat',
    'tovelle-beach',
    'tovelle-guitar',
    'senoa-umbrella',
    'yorune-morning',
    'mireth-hat',
    'caswen-quay',
  ].map(shaped(1080, 1440)),
  ...[
    'mireth-cake',
    'mireth-cake-done',
    'yorune-noodles',
    'senoa-plant',
    'ilvane-instants',
    'yorune-dog',
    'tovelle-shoes',
    'oskell-dog',
  ].map(shaped(1080, 1080)),
  ...[
    'all-van',
    'senoa-sunrise',
    'tovelle-mireth-backstage',
    'yorune-arena',
    'ilvane-lyrics',
    'tevrin-car',
  ].map(shaped(1440, 1080)),
];

/** Squares that announce a show: from which film they are, and after how many seconds. */
export const showThumbnails = {
  ilvane: ['replay-ilvane', 19.9],
  mireth: ['replay-mireth', 1],
  senoa: ['replay-senoa', 9.5],
  yorune: ['replay-yorune', 8.3],
  caswen: ['live-caswen', 1.5],
  tevrin: ['live-tevrin', 7.2],
} as const;

/** A picture for each replay, from its film. */
export const replayStills = {
  ilvane: 1.6,
  mireth: 4.6,
  senoa: 1,
  yorune: 3.3,
  rehearsal: 1.4,
} as const;
