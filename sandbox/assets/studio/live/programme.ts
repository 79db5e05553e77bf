/*
 * Holds the script of each film: its size and length, what is said at which second, and the chords
 * under it. Sentences go through `speak` as the module loads, and the result is shared by whoever
 * moves the lips and whoever needs the sound. The table keeps its exact keys and fields, from
 * which `ShowName` is derived. `programmeOf` gives the same entries under the wider `Programme`
 * type.
 */
import { speak } from './speech';
import type { Recording, Speaker } from './voice';

// What the members say in their shows, and to which music.

export interface Programme {
  /**
   * In pixels. Positions of guests and props in the shows are written for these numbers, so a new
   * size means placing them anew.
   */
  size: readonly [width: number, height: number];
  /**
   * The length after which the film begins again. Speech, gestures and blinks are timed in seconds
   * from its start and have to fit inside.
   */
  seconds: number;
  /** Pictures for a second, and how far they are pressed together. */
  rate?: number;
  crf?: number;
  /**
   * Keyed by the speaker's name as in `speakers`. Films without speech leave it out.
   */
  lines?: Readonly<Record<string, ReturnType<typeof speak>>>;
  chords: Recording['chords'];
}

/**
 * `as const` keeps this a pair. As a plain list of numbers it wouldn't fit `size`.
 */
const UPRIGHT = [1080, 1920] as const;
const LANDSCAPE = [1920, 1080] as const;

/**
 * Each name that occurs under `lines` below has an entry here, so a new speaker needs one as well.
 */
export const speakers: Readonly<Record<string, Speaker>> = {
  caswen: { pitch: 116, bright: 1 },
  tevrin: { pitch: 136, bright: 1.04 },
  kestan: { pitch: 128, bright: 1.02 },
  ilvane: { pitch: 218, bright: 1.16 },
  mireth: { pitch: 246, bright: 1.2 },
  senoa: { pitch: 200, bright: 1.13 },
  yorune: { pitch: 256, bright: 1.2 },
  tovelle: { pitch: 212, bright: 1.15 },
};

/**
 * These three progressions are shared by several films, so changing a note changes the music of
 * each one that names them.
 */
const evening = [
  [45, 57, 60, 64, 71],
  [41, 53, 57, 64, 67],
  [48, 55, 60, 64, 71],
  [43, 55, 59, 62, 69],
];
const bright = [
  [48, 60, 64, 67, 74],
  [45, 57, 60, 64, 72],
  [50, 57, 62, 65, 72],
  [43, 55, 59, 65, 71],
];
const dreamy = [
  [53, 57, 60, 64, 72],
  [52, 55, 59, 62, 71],
  [50, 57, 60, 65, 69],
  [48, 55, 59, 64, 67],
];

/**
 * `satisfies` checks the entries without widening them, so
 * `programmes['live-caswen'].lines.caswen` can be read with no test for a missing field. A
 * sentence is the second it starts at and its text, listed in rising order, as `perform` looks for
 * the last syllable already begun. Where two speak, their starts interleave: in the landscape film
 * Kestan has 0.5, 3 and 8.3, Caswen 5.8 and 10.3.
 */
export const programmes = {
  'live-caswen': {
    size: UPRIGHT,
    seconds: 16,
    rate: 20,
    lines: {
      caswen: speak([
        [0.5, 'oo, anyo! na wa rue.'],
        [2.6, 'onu ri mana ke so, di te naro?'],
        [5.9, 'mm mi ro na.'],
        [8, 'haa ha, sune mi ra do keno!'],
        [11.1, 'nai to wari, mo ne su rima.'],
        [14, 'sorue, ni ka?'],
      ]),
    },
    chords: evening,
  },
  'live-tevrin': {
    size: UPRIGHT,
    seconds: 12,
    rate: 20,
    lines: {
      tevrin: speak([
        [0.4, 'yaa! te ro mi na, so ka?'],
        [3.2, 'haa ha ha! no ri wa ke mo na!'],
        [6.2, 'sa te, ru mi no wa ri, te ne soo.'],
        [9.5, 'maa, ni ro ka te na?'],
      ]),
    },
    chords: bright,
  },
  'live-landscape': {
    size: LANDSCAPE,
    seconds: 12,
    lines: {
      kestan: speak([
        [0.5, 'sore, mi na to wa ri!'],
        [3, 'ano ke ru mo, ne te so na?'],
        [8.3, 'haa ha, ri ka no me!'],
      ]),
      caswen: speak([
        [5.8, 'mm, so ne. wa ri mo tee.'],
        [10.3, 'na ka?'],
      ]),
    },
    chords: evening,
  },
  'live-screen': { size: UPRIGHT, seconds: 12, rate: 20, crf: 47, chords: dreamy },
  'replay-ilvane': {
    size: UPRIGHT,
    seconds: 24,
    lines: {
      ilvane: speak([
        [0.5, 'anyoo! ilu ne mi na.'],
        [3.6, 'ne so, mira no wa te ruu.'],
        [6.2, 'ano ne, si ro ma ke na ri?'],
        [8.8, 'ee! haa ha ha.'],
        [11.3, 'so re wa, ni mo ka ru te na.'],
        [13.6, 'ta daa!'],
        [15, 'kono ru mi, wa te ka ne soo?'],
        [18.4, 'mm, mina, sa ra wee!'],
        [21, 'mata ne, so ri naa.'],
      ]),
    },
    chords: [...dreamy, ...evening.slice(0, 2)],
  },
  'replay-mireth': {
    size: UPRIGHT,
    seconds: 12,
    // She sings: long vowels, one for each beat.
    lines: {
      mireth: speak([
        [0.3, 'laa nuu mii, so ree.'],
        [3.2, 'waa roo tee, ni maa.'],
        [6.2, 'laa nuu mii, ka roo.'],
        [9.2, 'soo ree naa, mi ruu.'],
      ]),
    },
    chords: bright,
  },
  'replay-senoa': {
    size: UPRIGHT,
    seconds: 12,
    lines: {
      senoa: speak([
        [0.5, 'mm, o ha ne. mi so wa ri.'],
        [3.7, 'kore, te mo na ru ke?'],
        [6.6, 'so ne, ru ka mi no wa te naa.'],
        [10, 'oi shi ne!'],
      ]),
    },
    chords: bright,
  },
  'replay-yorune': {
    size: UPRIGHT,
    seconds: 12,
    lines: {
      yorune: speak([
        [0.4, 'ne ne! ki te ru mo na?'],
        [3, 'anoo, si mi ra, wa ko te ne so.'],
        [6.6, 'haa ha ha! no ri ka!'],
        [9.2, 'sore de ne, mi na ruu.'],
      ]),
    },
    chords: dreamy,
  },
  'replay-rehearsal': {
    size: LANDSCAPE,
    seconds: 12,
    lines: {
      tovelle: speak([
        [0.5, 'hai! so re wa, mi ka no te.'],
        [3.6, 'wan, tuu, ri, foo!'],
        [6, 'ne? so ru mi na wa, te ko ri.'],
        [9.6, 'yo si, mo u ka!'],
      ]),
    },
    chords: bright,
  },

  // What they post in their rooms.
  'rooms/mireth-cake': {
    size: [1080, 1080],
    seconds: 6,
    lines: {
      mireth: speak([
        [0.4, 'mm, te ru te ru.'],
        [2.1, 'a, ka o ni? haa ha!'],
        [4.6, 'ma i kaa.'],
      ]),
    },
    chords: bright,
  },
  'rooms/ilvane-cat': {
    size: [1080, 1440],
    seconds: 6,
    // One key after the other, as paws find them.
    chords: [60, 62, 61, 64, 67, 65, 69, 71, 70, 74, 76, 79].map((note) => [note, note + 4]),
  },
  'rooms/yorune-arena': {
    size: [1440, 1080],
    seconds: 8,
    lines: {
      yorune: speak([
        [0.6, 'wan, tuu.'],
        [2.6, 'wan, tuu?'],
        [4.8, 'ki ko e te ruu!'],
      ]),
    },
    chords: dreamy,
  },
} satisfies Record<string, Programme>;

/**
 * Follows the table's keys. A film added there won't compile until `shows` has a drawing for it.
 */
export type ShowName = keyof typeof programmes;
/**
 * The wider return type lets callers read optional fields such as `rate` and `crf` for whichever
 * name they hold.
 */
export const programmeOf = (name: ShowName): Programme => programmes[name];
