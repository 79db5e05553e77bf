/*
 * Describes each news card as a photo: a setting, a light, two or three guests and sometimes
 * confetti in front. The exported function looks a card up by name and hands it to the photo code
 * with its size. Guests are put together in layers, from their place in the row through their
 * usual ways to what the card says, and the later layer wins.
 */
import { FIRST_ORDER, type NewsPicture } from '../newsPictures';
import { glow, type Pen } from './brush';
import { wear } from './cast';
import { confetti, stageIn } from './concert';
import { drawWrapped, paperOf } from './gifts';
import { letter, lightStick, microphone } from './handheld';
import type { Held } from './hands';
import { lit, takePhoto, type Guest, type Shot } from './photos';
import { gestures, ways } from './poses';
import { airport, backdrop, backstage, lights, quay, type Setting } from './settings';

// The cards of the Main tab. The app writes over the lower half, so faces stay above it.

const WIDTH = 1080;
const BANNER_HEIGHT = 743;
/**
 * Only the first-order card has this height; the others use the banner's.
 */
const OFFER_HEIGHT = 726;

const silver = '#dfe8ff';
const gold = '#f0c86a';
const dusk = lit(['#b48cff', '#ffd09a'], '#ffb0a0', '#5a2f7a', 0.75);
const bulbs = lit(['#ffb8c8', '#ffe8c0'], '#fff0dc', '#8a3a5a');
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);
const rosy = lit(['#ff9ad8', '#ffd08a'], '#ffd0f0', '#5a1a78', 0.75);
const night = lit(['#8fb0ff', '#c9a0ff'], '#a9b0ff', '#140a3c', 0.8);

/**
 * In the units of the card, which is 1080 wide, so an x of 540 is the middle.
 */
type Place = Pick<Guest, 'at' | 'size'>;

/** Side by side, those behind first. */
const rows: Readonly<Record<number, readonly Place[]>> = {
  2: [
    { at: [770, 250], size: 200 },
    { at: [330, 262], size: 208 },
  ],
  3: [
    { at: [200, 240], size: 192 },
    { at: [880, 240], size: 192 },
    { at: [540, 268], size: 200 },
  ],
};

/** Members in their own ways, and what they do otherwise. */
const gather = (
  guests: readonly (Pick<Guest, 'name' | 'outfit'> & Partial<Guest>)[],
): readonly Guest[] =>
  guests.map((guest, index) => ({
    ...rows[guests.length]![index]!,
    ...ways[guest.name.toLowerCase()]!,
    ...guest,
  }));

/**
 * Gives a whole list of arms, which replaces the guest's usual one instead of adding to it.
 */
const holds = (thing: Held, side: -1 | 1 = 1) => [gestures.hold(side, thing)];

/** Held up beside the face. */
const shows = (thing: Held, side: -1 | 1 = 1) => [
  { ...gestures.hold(side, thing), wrist: [side * 132, 226] as const },
];

/**
 * Drawn at 420 and shown at 210 wide, with the height following the canvas's own proportions.
 * Starting at -105 centres it on the hand, and most of it stands above.
 */
const gift: Held = (pen) => {
  const wrapped = drawWrapped(420, paperOf.A).canvas;
  pen.drawImage(wrapped, -105, -210, 210, (210 * wrapped.height) / wrapped.width);
};

/** Bright, because it lies on a white sheet. */
const studio: Setting = (view) => {
  const { pen, width, height } = view;
  backdrop(view, [
    [0, '#efe6ff'],
    [1, '#b49dff'],
  ]);
  // Has to follow the backdrop, which would otherwise paint over it.
  glow(pen, [width / 2, height * 0.3], width * 0.5, '#ffffff', 0.8);
  lights(view, 26, ['#ffffff', '#efe6ff'], [0, 1], [8, 34]);
};

/**
 * Made once and shared by the two cards that celebrate something.
 */
const festive = confetti(['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff']);

/**
 * The record type demands an entry for every picture name. Order matters within a card: the first
 * guest gets the first place in the row and stands further back. Only rows of two and three exist,
 * and each name in lower case must be a key of the usual ways. In the fan meeting Ilvane comes
 * second, so she stands at 330, 262 with size 208, and her own mood and arms override her usual
 * ones.
 */
const newsShots: Readonly<Record<NewsPicture, Shot>> = {
  'fan-meeting': {
    place: backstage,
    light: bulbs,
    guests: gather([
      { name: 'Yorune', outfit: wear('turtleneck', '#ffd27a', '#ffffff', gold) },
      {
        name: 'Ilvane',
        outfit: wear('blazer', '#cdbcff', '#ffffff', silver),
        mood: 'happy',
        arms: shows(letter('#8756ff')),
      },
    ]),
  },
  'new-single': {
    place: stageIn(['#1a0f4a', '#a86aff', '#ff8fd0']),
    light: rosy,
    guests: gather([
      { name: 'Tovelle', outfit: wear('sequin', '#8fa6ff', '#ffffff', silver) },
      { name: 'Senoa', outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0') },
      {
        name: 'Mireth',
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        arms: holds(microphone('#ff5f86')),
      },
    ]),
    before: festive,
  },
  'light-sticks': {
    place: stageIn(['#0a0724', '#4a3ab8', '#8a5ae8']),
    light: night,
    guests: gather([
      {
        name: 'Tovelle',
        outfit: wear('leather', '#1d2230', '#eef3fa', silver),
        mood: 'laugh',
        arms: shows(lightStick('#8fdcff')),
      },
      {
        name: 'Mireth',
        outfit: wear('leather', '#1d2230', '#eef3fa', silver),
        arms: shows(lightStick('#ff6f9f')),
      },
    ]),
  },
  tour: {
    place: airport,
    light: day,
    guests: gather([
      { name: 'Senoa', outfit: wear('turtleneck', '#3a3a5e', '#ffffff', silver) },
      { name: 'Yorune', outfit: wear('racing', '#8ff0c8', '#ffffff', '#2a6a5a'), arms: [] },
      {
        name: 'Ilvane',
        outfit: wear('blazer', '#d8c8b4', '#ffffff', '#8f7ae0'),
        // Clear of her neighbour's face.
        arms: [{ ...gestures.wave(1), wrist: [138, 140], turn: 6 }],
      },
    ]),
  },
  'harbour-session': {
    place: quay,
    light: dusk,
    guests: gather([
      { name: 'Rhovan', outfit: wear('leather', '#1d2230', '#eef3fa', silver) },
      { name: 'Kestan', outfit: wear('turtleneck', '#efe6d8', '#ffffff', silver) },
      {
        name: 'Caswen',
        outfit: wear('stage', '#16305e', '#ffffff', silver),
        arms: holds(microphone('#3a8ae0')),
      },
    ]),
  },
  'first-order': {
    place: studio,
    light: day,
    guests: gather([
      { name: 'Yorune', outfit: wear('silk', '#ffd27a', '#ffffff', gold) },
      {
        name: 'Mireth',
        outfit: wear('silk', '#ff9cbc', '#ffffff', gold),
        arms: shows(gift),
      },
    ]),
    before: festive,
  },
};

/**
 * The card is laid out at its fixed width and height, while the width passed in is the one wanted
 * for the result. The label contains the name, so it differs from card to card.
 */
export const drawNewsPicture = (name: NewsPicture, width: number): Pen =>
  takePhoto(
    newsShots[name],
    `news ${name}`,
    WIDTH,
    name === FIRST_ORDER ? OFFER_HEIGHT : BANNER_HEIGHT,
    width,
  );
