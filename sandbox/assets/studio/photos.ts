/*
 * Composes the members' photos from data and paints them in layers. `drawPhoto` looks up a shot by
 * name and passes it to `takePhoto`, which paints the place, the guests, whatever lies before them
 * and finally the tone of the lens. These steps share one `View`, whose units are those of the
 * requested width and height and not the pixels of the sheet. The name of a photo is also its
 * seed, so random details come out the same each time.
 */
import { alpha, chance, layer, linear, radial, scoped, type Pen, type Point } from './brush';
import { members, wear } from './cast';
import { audience, confetti, stageIn } from './concert';
import type { Expression } from './face';
import { drawFigure, type Light, type Person, type Sitting } from './figure';
import { cup, lightStick, microphone, phone } from './handheld';
import { moods } from './moods';
import type { Outfit } from './outfits';
import { pet } from './pets';
import { gestures, type Bearing } from './poses';
import {
  airport,
  backstage,
  cafe,
  practiceRoom,
  quay,
  rooftop,
  snow,
  snowfall,
  type Setting,
  type View,
} from './settings';
import { cake, noodles, note } from './stills';

// What the members post: each photo is a place, its light, and who is in it.

export interface Guest
  extends Bearing, Partial<Pick<Sitting, 'breeze' | 'lean' | 'headset' | 'glasses'>> {
  /**
   * Looked up among the members in lower case, unless `person` is given. It is also part of the
   * figure's seed, so a new name changes the random details even when `person` stays the same.
   */
  name: string;
  /** Somebody who is no member. */
  person?: Person;
  /** The point between the eyes. */
  at: Point;
  /** Width of the face. */
  size: number;
  outfit: Outfit;
  /** What the face does besides its mood. */
  expression?: Partial<Expression>;
  /** The part of the picture that the figure needs: drawing no more than that saves time in films. */
  frame?: readonly [left: number, top: number, width: number, height: number];
}

/**
 * A shot may consist of a place alone, as the notes, pets, cake and noodles do; the rest is
 * optional.
 */
export interface Shot {
  place: Setting;
  /**
   * Falls on the guests only: the place does not receive it and brings its own colours.
   * `takePhoto` uses `day` where it is left out.
   */
  light?: Light;
  /** Those in front last. */
  guests?: readonly Guest[];
  /** What lies between the people and the lens. */
  before?: (view: View) => void;
}

/**
 * Shortens the table of lights below. With the defaults, `winter` and `bulbs` get strength 0.6,
 * while `dusk` asks for 0.75; all the lights here keep `from` at 1.
 */
export const lit = (
  rims: Light['rims'],
  above: string,
  below: string,
  strength = 0.6,
  from: Light['from'] = 1,
): Light => ({ rims, above, below, strength, from });

/**
 * These lights are shared by several shots, so a change to one of them shows in each photo that
 * names it.
 */
const dusk = lit(['#b48cff', '#ffd09a'], '#ffb0a0', '#5a2f7a', 0.75);
const winter = lit(['#d8e8ff', '#fff0d0'], '#e8f0ff', '#8fa8e0');
const bulbs = lit(['#ffb8c8', '#ffe8c0'], '#fff0dc', '#8a3a5a');
/**
 * Weaker than the others, and also the default of `takePhoto`, so it reaches callers that pass a
 * shot without a light.
 */
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);
const lamps = lit(['#ffd0a0', '#ffe8c0'], '#ffe0b8', '#8a4a3a', 0.55);

/**
 * Metal tones passed to `wear` as its last colour, shared so that the same metal looks alike from
 * photo to photo.
 */
const silver = '#dfe8ff';
const gold = '#f0c86a';

/**
 * The key is both the name to ask for and the seed, so renaming a shot redraws its random details.
 * `at` and `size` are fixed numbers in view units, whereas a place may reckon in parts of the
 * width. A shot therefore has to be drawn at the width and height it was laid out for, or its
 * people shift against their surroundings; only the sheet's width may vary freely.
 */
const shots: Readonly<Record<string, Shot>> = {
  'vellora-01': {
    place: rooftop,
    light: dusk,
    guests: [
      {
        name: 'Tovelle',
        at: [560, 476],
        size: 218,
        mood: 'happy',
        head: [-8, 0, -8],
        outfit: wear('blazer', '#2f3f7a', '#f4f0ff', gold),
        breeze: 30,
      },
      {
        name: 'Ilvane',
        at: [266, 580],
        size: 236,
        mood: 'wink',
        head: [8, 0, 8],
        outfit: wear('turtleneck', '#efe4ff', '#ffffff', silver),
        breeze: 36,
        arms: [gestures.peace(-1)],
      },
    ],
  },
  'vellora-02': {
    place: snow,
    light: winter,
    guests: [
      {
        name: 'Yorune',
        at: [370, 500],
        size: 270,
        mood: 'laugh',
        head: [8, -2, -7],
        outfit: wear('turtleneck', '#e8566e', '#ffffff', gold),
        breeze: 30,
        arms: [gestures.fist(-1), gestures.fist(1)],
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
        at: [735, 300],
        size: 196,
        mood: 'surprised',
        head: [-8, 0, 8],
        outfit: wear('silk', '#ff9cbc', '#ffffff', gold),
        headset: true,
      },
      {
        name: 'Senoa',
        at: [400, 320],
        size: 206,
        mood: 'happy',
        head: [8, 0, 7],
        outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
        arms: [gestures.heart(1)],
      },
    ],
  },
  'vellora-04': { place: note(['thank you', 'for today ♡'], '#fffaf2', '#6a4ad0', 'cat') },
  'vellora-05': {
    place: cafe,
    light: lamps,
    guests: [
      {
        name: 'Mireth',
        at: [400, 450],
        size: 262,
        mood: 'smile',
        head: [-8, 0, 7],
        outfit: wear('turtleneck', '#fff2e4', '#ffffff', gold),
        glasses: '#c98a4a',
        arms: [gestures.hold(-1, cup('#ff9cbc'))],
      },
    ],
  },
  'vellora-06': {
    place: pet({ fur: '#f6efe8', patch: '#ffffff', eyes: '#6ab8e8', ears: 'pointed' }),
  },
  'vellora-07': {
    place: practiceRoom,
    light: day,
    guests: [
      {
        name: 'Senoa',
        at: [540, 236],
        size: 176,
        mood: 'dreamy',
        head: [-4, 0, 5],
        outfit: wear('turtleneck', '#3a3a5e', '#ffffff', silver),
      },
      {
        name: 'Tovelle',
        at: [246, 330],
        size: 176,
        mood: 'laugh',
        head: [8, 0, 7],
        outfit: wear('racing', '#8fb4ff', '#ffffff', '#2f3f7a'),
        arms: [gestures.peace(1)],
      },
      {
        name: 'Yorune',
        at: [812, 330],
        size: 176,
        mood: 'pout',
        head: [-8, 0, -7],
        outfit: wear('racing', '#ffd27a', '#ffffff', '#c06a8a'),
        arms: [gestures.cheek(-1)],
      },
    ],
  },
  'vellora-08': {
    place: stageIn(['#1a0f4a', '#a86aff', '#ff8fd0']),
    before: audience(['#a86aff', '#c9a0ff', '#ff8fd0']),
  },
  'vellora-09': {
    place: airport,
    light: day,
    guests: [
      {
        name: 'Ilvane',
        at: [400, 480],
        size: 256,
        mood: 'calm',
        head: [9, 0, 5],
        gaze: [0.7, -0.2],
        outfit: wear('blazer', '#d8c8b4', '#ffffff', '#8f7ae0'),
        arms: [gestures.wave(-1)],
      },
    ],
  },
  'vellora-10': { place: cake },
  'vellora-11': {
    place: stageIn(['#2a1258', '#d65ab0', '#ffb86a']),
    light: lit(['#ff9ad8', '#ffd08a'], '#ffd0f0', '#5a1a78', 0.8),
    guests: [
      {
        name: 'Tovelle',
        at: [336, 270],
        size: 162,
        mood: 'laugh',
        head: [5, 0, 6],
        outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
        arms: [gestures.highPeace(1)],
      },
      {
        name: 'Mireth',
        at: [742, 270],
        size: 162,
        mood: 'dreamy',
        head: [-6, 0, -7],
        outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
      },
      {
        name: 'Yorune',
        at: [140, 396],
        size: 162,
        mood: 'happy',
        head: [6, 0, 5],
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        arms: [gestures.heart(1)],
      },
      {
        name: 'Senoa',
        at: [940, 396],
        size: 162,
        mood: 'wink',
        head: [-6, 0, -5],
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        arms: [gestures.peace(-1)],
      },
      {
        name: 'Ilvane',
        at: [540, 404],
        size: 166,
        mood: 'happy',
        head: [0, 0, -4],
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        arms: [gestures.hold(1, microphone('#8756ff'))],
      },
    ],
    before: confetti(['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff']),
  },

  'ondrel-01': {
    place: quay,
    light: dusk,
    guests: [
      {
        name: 'Kestan',
        at: [730, 300],
        size: 190,
        mood: 'laugh',
        head: [-8, 0, -8],
        outfit: wear('turtleneck', '#efe6d8', '#ffffff', silver),
      },
      {
        name: 'Caswen',
        at: [400, 300],
        size: 196,
        mood: 'smile',
        head: [9, 0, 5],
        outfit: wear('leather', '#1d2230', '#eef3fa', silver),
        arms: [gestures.peace(-1)],
      },
    ],
  },
  'ondrel-02': {
    place: practiceRoom,
    light: day,
    guests: [
      {
        name: 'Oskell',
        at: [570, 470],
        size: 216,
        mood: 'happy',
        head: [-7, 0, -5],
        outfit: wear('racing', '#26406e', '#ffffff', '#7fc8ff'),
      },
      {
        name: 'Tevrin',
        at: [262, 570],
        size: 226,
        mood: 'wink',
        head: [7, 0, 8],
        outfit: wear('racing', '#f4f1ec', '#d83a30', '#2a1a20'),
        arms: [gestures.fist(1)],
      },
    ],
  },
  'ondrel-03': { place: noodles },
  'ondrel-04': {
    place: stageIn(['#081634', '#3a8ae0', '#cfeaff']),
    light: lit(['#8fd0ff', '#ffffff'], '#c8e8ff', '#0c2a66', 0.8),
    guests: [
      {
        name: 'Rhovan',
        at: [420, 440],
        size: 256,
        mood: 'dreamy',
        head: [-9, 0, -8],
        outfit: wear('silk', '#d9e6f4', '#ffffff', silver),
        breeze: -40,
        arms: [gestures.hold(-1, microphone('#3a8ae0'))],
      },
    ],
  },
  'ondrel-05': {
    place: pet({ fur: '#e8b070', patch: '#fff4e4', eyes: '#8a4a2a', ears: 'hanging' }),
  },

  'pyxane-01': {
    place: snow,
    light: winter,
    guests: [
      {
        name: 'Zelmy',
        at: [410, 500],
        size: 268,
        mood: 'wink',
        head: [-8, 0, 8],
        outfit: wear('leather', '#221a24', '#ffe23d', silver),
        arms: [gestures.cheek(1)],
      },
    ],
    before: snowfall,
  },
  'pyxane-02': {
    place: backstage,
    light: bulbs,
    guests: [
      {
        name: 'Korva',
        at: [720, 300],
        size: 198,
        mood: 'cool',
        head: [-8, 0, 5],
        outfit: wear('leather', '#14201c', '#c3ff4a', silver),
        arms: [gestures.hold(1, phone('#c3ff4a'))],
      },
      {
        name: 'Fenniko',
        at: [390, 320],
        size: 204,
        mood: 'laugh',
        head: [8, 0, 8],
        outfit: wear('sequin', '#ff5a94', '#ffffff', '#ffe8a0'),
        arms: [gestures.peace(-1)],
      },
    ],
  },
  'pyxane-03': { place: note(['see you soon', 'love zelmy ♡'], '#fff0f5', '#ff3d7f', 'rabbit') },
  'pyxane-04': {
    place: stageIn(['#0c1210', '#c3ff4a', '#4affd0']),
    light: lit(['#d8ff6a', '#4affe0'], '#d0ffd8', '#0c3a2c', 0.7),
    guests: [
      {
        name: 'Orsabel',
        at: [410, 460],
        size: 258,
        mood: 'happy',
        head: [8, 0, -6],
        outfit: wear('racing', '#1d2523', '#c3ff4a', '#f2fff0'),
        breeze: 30,
        arms: [gestures.hold(1, lightStick('#4affd0'))],
      },
    ],
  },
};

/** The lens: darker corners, a breath of warmth over everything. */
export function develop({ pen, width, height }: View) {
  scoped(pen, () => {
    // Soft light shifts the tones beneath instead of covering them: warm from the top left corner,
    // violet towards the bottom right. It has to come after the rest of the picture, because
    // blending works on what is already there.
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
    // Multiplying by white changes nothing, so the white centre of the next gradient leaves the
    // picture as it is and only the rim darkens.
    pen.globalCompositeOperation = 'multiply';
    // For a view of 800 by 1000 the diagonal is about 1281 and the radius about 717, so the
    // picture stays untouched up to 0.62 × 717 ≈ 445 from the centre. The middle of the left edge,
    // 400 away, keeps its brightness. The lower corners, about 656 away, get nearly the full
    // shade.
    pen.fillStyle = radial(pen, [width / 2, height * 0.48], Math.hypot(width, height) * 0.56, [
      [0.62, '#ffffff'],
      [1, '#b9a8c4'],
    ]);
    pen.fillRect(0, 0, width, height);
  });
}

/** Draws somebody into a view that fills its canvas. */
export function drawGuest(
  { pen, width, height }: View,
  { name: who, person, at, size, mood, head, gaze, expression, frame, ...rest }: Guest,
  light: Light,
  seed: string,
) {
  // Sheet pixels for one view unit, read off the canvas. This holds only while the view spans the
  // canvas's whole width: a view 1080 wide on a canvas of 540 gives 0.5.
  const unit = pen.canvas.width / width;
  const [yaw, pitch, roll] = head ?? [0, 0, 0];
  // Without a frame the figure gets a layer as large as the view. A frame makes that layer
  // smaller, and whatever of the figure reaches beyond it is cut off.
  const [left, top, wide, tall] = frame ?? [0, 0, width, height];
  // The figure is drawn on its own canvas in sheet pixels, so position and scale are converted
  // here. With unit 0.5, `at` [560, 476] and a frame starting at [200, 100], the centre becomes
  // [180, 188]; a `size` of 218 gives the scale 218 / 176 × 0.5 ≈ 0.62. In the mood, `expression`
  // overrides the named mood and `gaze` comes last, so the eyes look straight ahead unless the
  // guest has a `gaze`. A `name` that is no member needs a `person`.
  const figure = drawFigure(wide * unit, tall * unit, person ?? members[who.toLowerCase()]!, {
    ...rest,
    light,
    seed: `${seed} ${who}`,
    pose: { yaw, pitch, roll },
    mood: { ...moods[mood], ...expression, gaze: gaze ?? [0, 0] },
    centre: [(at[0] - left) * unit, (at[1] - top) * unit],
    scale: (size / 176) * unit,
  });
  // Placed in view units again. The pen's own scale turns `wide` back into the pixel width of the
  // figure's canvas, so the figure is not resampled as long as those products are whole numbers.
  pen.drawImage(figure.canvas, left, top, wide, tall);
}

/** The same `seed` always gives the same photo. */
export function takePhoto(
  { place, light = day, guests = [], before }: Shot,
  seed: string,
  width: number,
  height: number,
  sheetWidth: number,
): Pen {
  // The height follows from the width: a view of 1080 by 1350 on a sheet 540 wide has unit 0.5 and
  // becomes 540 by 675 pixels.
  const unit = sheetWidth / width;
  const pen = layer(sheetWidth, height * unit);
  // From here on painters work in view units and need not know the size of the sheet. `drawGuest`
  // works out the same unit again from the canvas.
  pen.scale(unit, unit);
  // Place and foreground share this one random sequence, so an extra draw in the place changes
  // what `before` gets. The guests are seeded by text instead and stay as they are.
  const view: View = { pen, width, height, next: chance(seed) };
  // Painted from back to front, since later layers cover earlier ones. The lens comes last so that
  // people, place and foreground take on the same tone.
  place(view);
  for (const guest of guests) drawGuest(view, guest, light, seed);
  before?.(view);
  develop(view);
  return pen;
}

/**
 * `name` has to be a key of `shots`; an unknown one throws as soon as `takePhoto` takes the shot
 * apart. The same photo drawn for another sheet width keeps its seed and so its layout.
 */
export const drawPhoto = (name: string, width: number, height: number, sheetWidth: number) =>
  takePhoto(shots[name]!, name, width, height, sheetWidth);
