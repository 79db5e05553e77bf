// What the members say in their films: a language of its own, whose sounds move the lips and are heard.

export const vowels = ['a', 'e', 'i', 'o', 'u'] as const;
export type Vowel = (typeof vowels)[number];

export interface Syllable {
  at: number;
  lasts: number;
  /** What it begins with, or nothing. */
  onset: string;
  vowel: Vowel;
  /** Above the speaker's own pitch, in half tones. */
  rise: number;
  /** How loud it begins and ends: within a word the voice goes on. */
  edges: readonly [number, number];
}

/** A sentence and when it begins. It ends with "." or "," falling, with "?" rising, with "!" high. */
export type Line = readonly [at: number, text: string];

const SYLLABLE = 0.165;

/** Sentences of syllables such as "na-ro mi?"; blanks part words, a vowel twice is a long one. */
export function speak(lines: readonly Line[]): Syllable[] {
  return lines.flatMap(([start, text]) => {
    const sounds = [...text.matchAll(/([^aeiou\s.,?!-]*)([aeiou])(\2?)([\s.,?!]*)/g)];
    let at = start;
    let before = 0;
    return sounds.map(([, onset = '', vowel, long, pause = ''], index): Syllable => {
      const way = index / Math.max(1, sounds.length - 1);
      const isLast = index === sounds.length - 1;
      const ending = isLast ? (pause.includes('?') ? 5 : pause.includes('!') ? 1 : -3) : 0;
      const lift = text.includes('!') ? 3 : 0;
      const lasts = SYLLABLE * (long ? 1.9 : isLast ? 1.5 : 1);
      const syllable = {
        at,
        lasts,
        onset,
        vowel: vowel as Vowel,
        rise: lift + 3 - 4 * way + (index % 3 === 1 ? 2 : 0) + ending,
        edges: [before, isLast || /[.,?!]/.test(pause) ? 0 : 0.5] as const,
      };
      before = syllable.edges[1];
      at += lasts + (/[.,?!]/.test(pause) && !isLast ? 0.22 : pause ? 0.025 : 0);
      return syllable;
    });
  });
}

/** How far each vowel opens the mouth, and how much it draws the lips apart. */
const shapes: Readonly<Record<Vowel, readonly [open: number, wide: number]>> = {
  a: [1, 0],
  e: [0.62, 0.25],
  i: [0.34, 0.4],
  o: [0.78, -0.35],
  u: [0.4, -0.45],
};

/** How loud a syllable is after `part` of its time. */
export const loudness = ([first, last]: Syllable['edges'], part: number) =>
  part < 0 || part > 1 ? 0 : Math.min(1, first + part * 5, last + (1 - part) * 3.4);

export interface Lips {
  open: number;
  wide: number;
}

export function lipsAt(speech: readonly Syllable[], time: number): Lips {
  const now = speech.find(({ at, lasts }) => time >= at && time < at + lasts);
  if (!now) return { open: 0, wide: 0 };
  const [open, wide] = shapes[now.vowel];
  const loud = loudness(now.edges, (time - now.at) / now.lasts);
  return { open: open * loud, wide: wide * loud };
}
