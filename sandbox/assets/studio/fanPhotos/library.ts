/*
 * Holds a fixed set of named shots and renders one of them on request. drawLibraryPhoto looks the
 * name up, hands the shot to photograph and, for one name, turns the result on its side. The takes
 * written out here paint back to front on one scene, stage first and the crowd or the hand last.
 */
import { glow, layer, type Pen } from '../brush';
import { wear } from '../cast';
import type { CardSubject } from '../cardStock';
import { stageIn } from '../concert';
import { microphone } from '../handheld';
import { drawGuest, type Guest } from '../photos';
import { gestures, ways } from '../poses';
import { barrier, icy, rosy, violet } from './concerts';
import { fans, sea } from './crowd';
import { cardInHand, globeStick, grasp } from './holding';
import { autumn } from './places';
import { all, photograph, type FanShot } from './scene';

// What lies on the fan's own phone, not posted yet.

const gold = '#f0c86a';
const violets = ['#a86aff', '#c9a0ff', '#ff8fd0'];

/** Seen from the last row of a wide hall, in one sweep. */
const sweep: FanShot['take'] = (scene) => {
  const { pen, width, height } = scene;
  stageIn(['#120a34', '#8a5af0', '#ff8fd0'])(scene);
  const members = ['Yorune', 'Tovelle', 'Ilvane', 'Mireth', 'Senoa'];
  // index - 2 centres the row: five members 190 apart stand from 380 left of the middle to 380
  // right of it. The entry from ways is spread before at, size and outfit, so these win, and its
  // key must be the lower-case name.
  members.forEach((name, index) =>
    drawGuest(
      scene,
      {
        name,
        ...ways[name.toLowerCase()]!,
        at: [width / 2 + (index - 2) * 190, height * 0.4],
        size: 110,
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
      } satisfies Guest,
      rosy,
      'sweep',
    ),
  );
  glow(pen, [width / 2, height * 0.55], 900, '#ffd0f0', 0.5, 'screen', 0.5);
  sea(0.6, 1, violets, 3)(scene);
  fans({
    at: height * 0.98,
    size: 1.1,
    raised: ['stick', null, 'stick', 'phone', null],
    colours: violets,
    rim: '#c9a0ff',
  })(scene);
};

/** The light stick blinks as it does when it is searching for the hall. */
const blinking = (colour: string, lean: number): FanShot => ({
  // Stage, place and width stay fixed, so the four moving shots differ just in colour and turn:
  // -7, 0, 7, 0.
  take: (scene) => {
    stageIn(['#160b3e', '#5a3ad0', '#b48cff'])(scene);
    grasp({ at: [540, 900], width: 420, turn: lean, sleeve: '#f4f0ea' }, ({ pen }) =>
      globeStick(pen, colour),
    )(scene);
  },
});

/**
 * satisfies checks each shot but keeps the literal keys, from which LibraryPhoto is derived. An
 * annotation as Record<string, FanShot> would widen that type to string.
 */
const shots = {
  portrait: {
    take: barrier(
      [
        {
          name: 'Ilvane',
          at: [540, 720],
          size: 420,
          mood: 'wink',
          head: [-8, 0, 9],
          outfit: wear('sequin', '#cdbcff', '#ffffff', '#dfe8ff'),
          breeze: 50,
          arms: [gestures.heart(1)],
        },
      ],
      ['#160b3e', '#8a5af0', '#ff9ad8'],
      violet,
      ['stick', null, 'phone', null],
      violets,
    ),
    tilt: -3,
  },
  landscape: {
    take: barrier(
      [
        {
          name: 'Senoa',
          at: [960, 420],
          size: 280,
          mood: 'laugh',
          head: [-9, 0, -9],
          outfit: wear('stage', '#2d3a86', '#ffffff', gold),
        },
        {
          name: 'Mireth',
          at: [500, 460],
          size: 290,
          mood: 'happy',
          head: [9, 0, 8],
          outfit: wear('stage', '#2d3a86', '#ffffff', gold),
          arms: [gestures.hold(-1, microphone('#ff5f86'))],
        },
      ],
      ['#06143a', '#3a8ae0', '#c9a0ff'],
      icy,
      [null],
      violets,
    ),
    tilt: 2,
  },
  panorama: { take: sweep },
  upright: {
    take: all(
      autumn,
      cardInHand(
        { at: [540, 560], width: 480, turn: -5, sleeve: '#4a5a8a', nails: '#ffd27a' },
        'vellora-mirage01-yorune-202d',
        'hearts',
        '#8ff0c8',
      ),
    ),
  },
  moving1: blinking('#a86aff', -7),
  moving2: blinking('#ff8fd0', 0),
  moving3: blinking('#7fd6ff', 7),
  moving4: blinking('#ffd27a', 0),
} satisfies Record<string, FanShot>;

export type LibraryPhoto = keyof typeof shots;

/** As the phone's sensor had it when the phone was held upright: lying on its left side. */
function onItsSide({ canvas }: Pen): Pen {
  const sheet = layer(canvas.height, canvas.width);
  // The turn sends a point (x, y) to (y, -x), which is above the sheet; moving down by the old
  // width brings it back. For 300 by 400, the upper right corner (300, 0) lands on (0, 0), so the
  // picture's top edge lies along the left side.
  sheet.translate(0, canvas.width);
  sheet.rotate(-Math.PI / 2);
  sheet.drawImage(canvas, 0, 0);
  return sheet;
}

export function drawLibraryPhoto(
  name: LibraryPhoto,
  size: readonly [number, number],
  sheetWidth: number,
  cards: Readonly<Record<string, CardSubject>>,
): Pen {
  const photo = photograph(shots[name], name, size, sheetWidth, cards);
  // For 'upright' the returned canvas has width and height swapped compared with what photograph
  // made.
  return name === 'upright' ? onItsSide(photo) : photo;
}
