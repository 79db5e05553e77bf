/*
 * Draws an album's cover, as a square or as the higher front of a sleeve. The table holds scene,
 * light, guests and lettering together; drawAlbumCover splits off the lettering, has takePhoto
 * draw the rest, then darkens the foot and sets the words on the pen it gets back. Positions are
 * in units of a sheet 1080 wide, and the wanted width goes to takePhoto alone.
 */
import type { AlbumCover } from '../albumCovers';
import { hands } from '../marks';
import { linear, type Pen } from './brush';
import { wear } from './cast';
import { stageIn } from './concert';
import { lit, takePhoto, type Guest, type Shot } from './photos';
import { ways } from './poses';
import { drawWord } from './scenes';
import { quay, rooftop, snow } from './settings';

const SIDE = 1080;
/** A sleeve is 35 by 54. */
const SLEEVE_HEIGHT = Math.round((SIDE * 54) / 35);

const silver = '#dfe8ff';
const gold = '#f0c86a';

interface Cover extends Shot {
  artist: string;
  title: string;
}

/**
 * The order of the spreads decides: a pose can replace the place and size above it, its arms give
 * way to an empty list, and `more` wins over all of them.
 */
const alone = (name: string, outfit: Guest['outfit'], more: Partial<Guest> = {}): Guest => ({
  name,
  at: [540, 430],
  size: 300,
  ...ways[name.toLowerCase()]!,
  arms: [],
  outfit,
  ...more,
});

const covers: Readonly<Record<AlbumCover, Cover>> = {
  mirage: {
    artist: 'vellora',
    title: 'MIRAGE',
    place: stageIn(['#1a0f4a', '#8a5ae8', '#ff8fd0']),
    light: lit(['#ff9ad8', '#ffd08a'], '#ffd0f0', '#5a1a78', 0.75),
    guests: [
      alone('Tovelle', wear('sequin', '#8fa6ff', '#ffffff', silver), { at: [790, 400], size: 236 }),
      alone('Ilvane', wear('sequin', '#b06ae8', '#ffffff', gold), { at: [350, 440], size: 262 }),
    ],
  },
  aurora: {
    artist: 'vellora',
    title: 'AURORA',
    place: snow,
    light: lit(['#d8e8ff', '#fff0d0'], '#e8f0ff', '#8fa8e0'),
    guests: [alone('Senoa', wear('turtleneck', '#eef3fa', '#ffffff', silver))],
  },
  'first-light': {
    artist: 'vellora',
    title: 'FIRST LIGHT',
    place: rooftop,
    light: lit(['#b48cff', '#ffd09a'], '#ffb0a0', '#5a2f7a', 0.75),
    guests: [alone('Mireth', wear('silk', '#ff9cbc', '#ffffff', gold))],
  },
  harbour: {
    artist: 'ondrel',
    title: 'HARBOUR',
    place: quay,
    light: lit(['#8fb0ff', '#ffd09a'], '#a9b0ff', '#140a3c', 0.8),
    guests: [alone('Rhovan', wear('leather', '#1d2230', '#eef3fa', silver))],
  },
};

export function drawAlbumCover(name: AlbumCover, width: number, isSleeve = false): Pen {
  const { artist, title, ...shot } = covers[name];
  // 1080 * 54 / 35 makes a sleeve 1666 high. Senoa, at [540, 430] with size 300, then stands at
  // [540, 720] with size 450.
  const height = isSleeve ? SLEEVE_HEIGHT : SIDE;
  // On the higher sheet they stand nearer, so that it is filled to its foot.
  const guests = isSleeve
    ? shot.guests?.map(({ at: [x, y], size, ...guest }) => ({
        ...guest,
        at: [x, y + 290] as const,
        size: size * 1.5,
      }))
    : shot.guests;
  const pen = takePhoto({ ...shot, guests }, `album ${name}`, SIDE, height, width);
  // Both stops have the same colour and differ in opacity. On a square the dark begins at 648, and
  // the fill leaves what is above as it was.
  pen.fillStyle = linear(
    pen,
    [0, height * 0.6],
    [0, height],
    [
      [0, '#0a072400'],
      [1, '#0a0724cc'],
    ],
  );
  pen.fillRect(0, 0, SIDE, height);
  pen.fillStyle = '#ffffff';
  // Measured from the foot, so the words keep their distance to it at both heights: 890 on a
  // square, 1476 on a sleeve.
  drawWord(pen, title, hands[artist]!, [SIDE / 2, height - 190], 96, 'middle');
  drawWord(pen, artist.toUpperCase(), hands[artist]!, [SIDE / 2, height - 68], 24, 'middle');
  return pen;
}
