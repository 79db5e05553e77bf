/** A photo that a member has posted. */
export interface Photo {
  artist: string;
  /** The original, sharp when zoomed in, and its thumbnail. */
  image: string;
  thumbnail: string;
  width: number;
  height: number;
  /** What it shows, for the text beside it. */
  subject: string;
}

type Shape = readonly [width: number, height: number];

const UPRIGHT: Shape = [810, 1080];
const WIDE: Shape = [1080, 720];

const album = (artist: string, shots: readonly (readonly [Shape, string])[]): Photo[] =>
  shots.map(([[width, height], subject], index) => {
    const name = `/assets/photos/${artist}-${String(index + 1).padStart(2, '0')}`;
    return {
      artist,
      image: `${name}.webp`,
      thumbnail: `${name}-small.webp`,
      width,
      height,
      subject,
    };
  });

export const photos: readonly Photo[] = [
  ...album('vellora', [
    [UPRIGHT, 'Ilvane and Tovelle on the roof at dusk'],
    [UPRIGHT, 'Yorune in the snow'],
    [WIDE, 'Senoa and Mireth backstage'],
    [WIDE, 'a note to the fans'],
    [UPRIGHT, 'Mireth in a café'],
    [UPRIGHT, "Ilvane's cat"],
    [WIDE, 'Tovelle, Senoa and Yorune after practice'],
    [WIDE, 'the audience, seen from the stage'],
    [UPRIGHT, 'Ilvane at the airport'],
    [UPRIGHT, 'strawberry cake'],
    [WIDE, 'the whole group after the last song'],
  ]),
  ...album('ondrel', [
    [WIDE, 'Caswen and Kestan by the harbour at dusk'],
    [UPRIGHT, 'Tevrin and Oskell in the practice room'],
    [WIDE, 'noodles at midnight'],
    [UPRIGHT, 'Rhovan on stage'],
    [UPRIGHT, "Kestan's dog"],
  ]),
  ...album('pyxane', [
    [UPRIGHT, 'Zelmy in the snow'],
    [WIDE, 'Fenniko and Korva backstage'],
    [WIDE, 'a note to the fans'],
    [UPRIGHT, 'Orsabel with a light stick'],
  ]),
];
