/** A photo that a member has posted. */
export interface Photo {
  artist: string;
  /** The original, sharp when zoomed in, and its thumbnail. */
  image: string;
  thumbnail: string;
  /** The part that stands for a film or a page. */
  still: string;
  /** Where that part begins, from the photo's top: 0 to 1. */
  stillTop: number;
  width: number;
  height: number;
  /** What it shows, for the text beside it. */
  subject: string;
}

type Shape = readonly [width: number, height: number];

const UPRIGHT: Shape = [810, 1080];
const WIDE: Shape = [1080, 720];

/** Height for a width of 1. */
export const STILL_SHAPE = 193 / 343;

type Entry = readonly [shape: Shape, subject: string, stillTop?: number];

const album = (artist: string, entries: readonly Entry[]): Photo[] =>
  entries.map(([[width, height], subject, stillTop = 0], index) => {
    const name = `/assets/photos/${artist}-${String(index + 1).padStart(2, '0')}`;
    return {
      artist,
      image: `${name}.webp`,
      thumbnail: `${name}-small.webp`,
      still: `${name}-still.webp`,
      stillTop,
      width,
      height,
      subject,
    };
  });

export const photos: readonly Photo[] = [
  ...album('vellora', [
    [UPRIGHT, 'Ilvane and Tovelle on the roof at dusk', 0.2],
    [UPRIGHT, 'Yorune in the snow', 0.18],
    [WIDE, 'Senoa and Mireth backstage'],
    [WIDE, 'a note to the fans'],
    [UPRIGHT, 'Mireth in a café', 0.18],
    [UPRIGHT, "Ilvane's cat", 0.13],
    [WIDE, 'Tovelle, Senoa and Yorune after practice'],
    [WIDE, 'the audience, seen from the stage'],
    [UPRIGHT, 'Ilvane at the airport', 0.17],
    [UPRIGHT, 'strawberry cake', 0.38],
    [WIDE, 'the whole group after the last song'],
  ]),
  ...album('ondrel', [
    [WIDE, 'Caswen and Kestan by the harbour at dusk'],
    [UPRIGHT, 'Tevrin and Oskell in the practice room', 0.2],
    [WIDE, 'noodles at midnight'],
    [UPRIGHT, 'Rhovan on stage', 0.15],
    [UPRIGHT, "Kestan's dog", 0.18],
  ]),
  ...album('pyxane', [
    [UPRIGHT, 'Zelmy in the snow', 0.17],
    [WIDE, 'Fenniko and Korva backstage'],
    [WIDE, 'a note to the fans'],
    [UPRIGHT, 'Orsabel with a light stick', 0.2],
  ]),
];
