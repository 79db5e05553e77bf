import { alpha, chance, layer, linear, radial, scoped, type Pen, type Point } from './brush';
import { members, wear } from './cast';
import { drawFigure, type Light, type Sitting } from './figure';
import { moods, type Mood } from './moods';
import type { Outfit } from './outfits';
import { backstage, quay, rooftop, snow, snowfall, type Setting, type View } from './settings';

// What the members post: each photo is a place, its light, and who stands in it.

interface Guest extends Partial<Pick<Sitting, 'breeze' | 'lean' | 'headset' | 'glasses'>> {
  name: string;
  /** The point between the eyes. */
  at: Point;
  /** Width of the face. */
  size: number;
  mood: Mood;
  outfit: Outfit;
  /** Turn, nod and lean of the head, in degrees. */
  head?: readonly [yaw: number, pitch: number, roll: number];
  gaze?: Point;
}

interface Shot {
  place: Setting;
  light: Light;
  /** Those in front last. */
  guests: readonly Guest[];
  /** What lies between the people and the lens. */
  before?: (view: View) => void;
}

const dusk: Light = {
  from: 1,
  rims: ['#b48cff', '#ffd09a'],
  above: '#ffb0a0',
  below: '#5a2f7a',
  strength: 0.85,
};
const winter: Light = {
  from: 1,
  rims: ['#d8e8ff', '#fff0d0'],
  above: '#e8f0ff',
  below: '#8fa8e0',
  strength: 0.6,
};
const bulbs: Light = {
  from: 1,
  rims: ['#ffb8c8', '#ffe8c0'],
  above: '#fff0dc',
  below: '#8a3a5a',
  strength: 0.6,
};

const shots: Readonly<Record<string, Shot>> = {
  'vellora-01': {
    place: rooftop,
    light: dusk,
    guests: [
      {
        name: 'Tovelle',
        at: [566, 470],
        size: 232,
        mood: 'happy',
        outfit: wear('blazer', '#2f3f7a', '#f4f0ff', '#ffd27a'),
        head: [-10, 0, -9],
        breeze: 30,
      },
      {
        name: 'Ilvane',
        at: [262, 560],
        size: 252,
        mood: 'wink',
        outfit: wear('turtleneck', '#efe4ff', '#ffffff', '#dfe8ff'),
        head: [9, 0, 8],
        breeze: 36,
      },
    ],
  },
  'vellora-02': {
    place: snow,
    light: winter,
    guests: [
      {
        name: 'Yorune',
        at: [370, 530],
        size: 300,
        mood: 'laugh',
        outfit: wear('turtleneck', '#e8566e', '#ffffff', '#f0c86a'),
        head: [8, -2, -7],
        breeze: 30,
      },
    ],
    before: snowfall,
  },
  'vellora-03': {
    place: backstage,
    light: bulbs,
    guests: [
      {
        name: 'Mireth',
        at: [735, 330],
        size: 220,
        mood: 'surprised',
        outfit: wear('silk', '#ff9cbc', '#ffffff', '#f0c86a'),
        head: [-8, 0, 8],
        headset: true,
      },
      {
        name: 'Senoa',
        at: [400, 340],
        size: 240,
        mood: 'happy',
        outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
        head: [8, 0, 7],
      },
    ],
  },
  'ondrel-01': {
    place: quay,
    light: dusk,
    guests: [
      {
        name: 'Kestan',
        at: [730, 320],
        size: 220,
        mood: 'laugh',
        outfit: wear('turtleneck', '#efe6d8', '#ffffff', '#dfe8ff'),
        head: [-8, 0, -8],
        breeze: 10,
      },
      {
        name: 'Caswen',
        at: [400, 330],
        size: 228,
        mood: 'smile',
        outfit: wear('leather', '#1d2230', '#eef3fa', '#dfe8ff'),
        head: [9, 0, 5],
        breeze: 10,
      },
    ],
  },
  'pyxane-01': {
    place: snow,
    light: winter,
    guests: [
      {
        name: 'Zelmy',
        at: [410, 530],
        size: 320,
        mood: 'wink',
        outfit: wear('turtleneck', '#ffe23d', '#ffffff', '#dfe8ff'),
        head: [-8, 0, 8],
      },
    ],
    before: snowfall,
  },
};

/** The lens: softer light in the corners, a breath of warmth over everything. */
function develop({ pen, width, height }: View) {
  scoped(pen, () => {
    pen.globalCompositeOperation = 'soft-light';
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [width, height],
      [
        [0, alpha('#ffe8d0', 0.35)],
        [1, alpha('#8a7ae0', 0.25)],
      ],
    );
    pen.fillRect(0, 0, width, height);
    pen.globalCompositeOperation = 'multiply';
    pen.fillStyle = radial(pen, [width / 2, height * 0.48], Math.hypot(width, height) * 0.56, [
      [0.62, '#ffffff'],
      [1, '#b9a8c4'],
    ]);
    pen.fillRect(0, 0, width, height);
  });
}

export function drawPhoto(name: string, width: number, height: number, sheetWidth: number): Pen {
  const unit = sheetWidth / width;
  const pen = layer(sheetWidth, height * unit);
  pen.scale(unit, unit);
  const view: View = { pen, width, height, next: chance(name) };
  const { place, light, guests, before } = shots[name]!;
  place(view);
  for (const { name: who, at, size, mood, head, gaze, ...rest } of guests) {
    const [yaw, pitch, roll] = head ?? [0, 0, 0];
    const figure = drawFigure(pen.canvas.width, pen.canvas.height, members[who.toLowerCase()]!, {
      ...rest,
      light,
      seed: `${name} ${who}`,
      pose: { yaw, pitch, roll },
      mood: { ...moods[mood], gaze: gaze ?? [0, 0] },
      centre: [at[0] * unit, at[1] * unit],
      scale: (size / 176) * unit,
    });
    pen.drawImage(figure.canvas, 0, 0, width, height);
  }
  before?.(view);
  develop(view);
  return pen;
}
