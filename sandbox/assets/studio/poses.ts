import type { Arm } from './arms';
import type { Mood } from './moods';

/** How somebody shows themselves. */
export interface Bearing {
  mood: Mood;
  /** Turn, nod and lean of the head, in degrees. */
  head?: readonly [yaw: number, pitch: number, roll: number];
  /** Where the eyes turn: right and down, -1 to 1. */
  gaze?: readonly [number, number];
  arms?: readonly Arm[];
}

const arm = (
  side: -1 | 1,
  gesture: Arm['gesture'],
  x: number,
  y: number,
  more: Partial<Arm> = {},
): Arm => ({
  side,
  gesture,
  wrist: [side * x, y],
  ...more,
});

/** Gestures that work for everybody; `side` is the picture's left or right. */
export const gestures = {
  peace: (side: -1 | 1) => arm(side, 'peace', 150, 118),
  /** Above the heads of those in front. */
  highPeace: (side: -1 | 1) => arm(side, 'peace', 156, 24, { turn: side * 8 }),
  heart: (side: -1 | 1) => arm(side, 'heart', 112, 176),
  wave: (side: -1 | 1) => arm(side, 'open', 168, 96, { turn: side * 10 }),
  cheek: (side: -1 | 1) => arm(side, 'point', 118, 176, { turn: side * -16 }),
  fist: (side: -1 | 1) => arm(side, 'fist', 100, 190, { turn: side * -20 }),
  hold: (side: -1 | 1, holds: Arm['holds']) => arm(side, 'hold', 96, 214, { holds }),
};

/** The members' own ways, for pictures of the whole group. */
export const ways: Readonly<Record<string, Bearing>> = {
  ilvane: { mood: 'smile', head: [8, 0, 6], arms: [gestures.heart(1)] },
  tovelle: { mood: 'wink', head: [6, 0, -7], arms: [gestures.highPeace(1)] },
  mireth: { mood: 'happy', head: [-6, 0, 7], arms: [gestures.fist(-1), gestures.fist(1)] },
  senoa: { mood: 'cool', head: [-9, 0, -5] },
  yorune: { mood: 'laugh', head: [-7, 0, -8], arms: [gestures.peace(-1)] },

  caswen: { mood: 'cool', head: [8, 0, 4] },
  tevrin: { mood: 'laugh', head: [6, 0, -6], arms: [gestures.highPeace(1)] },
  oskell: { mood: 'happy', head: [-5, 0, 5], arms: [gestures.heart(1)] },
  rhovan: { mood: 'smile', head: [-8, 0, -5] },
  kestan: { mood: 'wink', head: [-9, 0, -7], arms: [gestures.peace(-1)] },

  zelmy: { mood: 'wink', head: [8, 0, 8], arms: [gestures.peace(1)] },
  korva: { mood: 'cool', head: [7, 0, -4] },
  fenniko: { mood: 'laugh', head: [-7, 0, 6], arms: [gestures.heart(1)] },
  orsabel: { mood: 'smile', head: [-9, 0, -7], arms: [gestures.wave(-1)] },
};
