/*
 * Paints what a fan sees at a concert, either from far off, with the singer on a big screen, or
 * from the first row. The steps build up from the back: the stage, then screens and performers,
 * steam over their lower parts, and after them the crowd, nearer rows larger than farther ones.
 * `bigScreen` and `barrier` turn a few choices into such a take, and the shot of the whole stage
 * lays the same parts by itself. A set of three colours runs through stage, steam and the rims of
 * the crowd, which ties each picture together.
 */
import { alpha, glow, linear, mix, scoped, type Pen } from '../brush';
import { wear } from '../cast';
import { confetti, stageIn } from '../concert';
import { microphone } from '../handheld';
import { drawGuest, lit, type Guest, type Shot } from '../photos';
import { gestures, ways } from '../poses';
import { fans, sea } from './crowd';
import { all, inset, type FanShot, type Scene, type Take } from './scene';

const silver = '#dfe8ff';
const gold = '#f0c86a';

export const rosy = lit(['#ff9ad8', '#ffd08a'], '#ffd0f0', '#5a1a78', 0.8);
/**
 * Also the light that `closeUp` and `bigScreen` fall back on when none is given.
 */
export const violet = lit(['#c9a0ff', '#8fd0ff'], '#d8c8ff', '#2a1266', 0.85);
export const amber = lit(['#ffd08a', '#ff8a6a'], '#ffe0b0', '#5a1f38', 0.8);
export const icy = lit(['#a9d8ff', '#ffffff'], '#d8e8ff', '#1c2a78', 0.8);

/**
 * The order counts: the first is the dark ground, the second the main colour, the third the bright
 * one that also tints the screen and the steam.
 */
type Colours = readonly [string, string, string];
const lilacs: Colours = ['#160b3e', '#8a5af0', '#d88aff'];
const pinks: Colours = ['#2a0c44', '#ff6ab0', '#ffb88a'];
const blues: Colours = ['#06143a', '#3a8ae0', '#a8e0ff'];
const golds: Colours = ['#2a0f2e', '#ff8a4a', '#ffd27a'];

/** Somebody close up, as the cameras in the hall show them. */
const closeUp = (guest: Omit<Guest, 'at' | 'size'>, colours: Colours, light = violet): Shot => ({
  place: stageIn([mix(colours[0], colours[1], 0.25), colours[1], colours[2]]),
  light,
  guests: [{ ...guest, at: [450, 330], size: 300 }],
});

/**
 * Shows a finished picture as a lit panel: a glow around it, a dark frame 12 units wide, the
 * picture, then a tint and lines over it. The picture is stretched to the given size, so its own
 * proportions should match.
 */
function screen(
  { pen }: Scene,
  picture: Pen,
  x: number,
  y: number,
  width: number,
  height: number,
  tint: string,
) {
  glow(pen, [x + width / 2, y + height / 2], width * 0.95, tint, 0.55, 'screen');
  pen.fillStyle = '#07040f';
  pen.fillRect(x - 12, y - 12, width + 24, height + 24);
  pen.drawImage(picture.canvas, x, y, width, height);
  // The scope returns the pen to normal blending; in screen mode the dark lines below would not
  // darken the picture.
  scoped(pen, () => {
    pen.globalCompositeOperation = 'screen';
    pen.fillStyle = alpha(tint, 0.07);
    pen.fillRect(x, y, width, height);
  });
  // It is built of panels, and each of those of lines.
  pen.fillStyle = 'rgba(8,4,20,0.1)';
  for (let line = 0; line < height; line += 7) pen.fillRect(x, y + line, width, 2.4);
  pen.fillStyle = 'rgba(8,4,20,0.28)';
  // Three seams part four panels; at width 350 they fall at 87.5, 175 and 262.5.
  for (let panel = 1; panel < 4; panel += 1) pen.fillRect(x + (width * panel) / 4, y, 2, height);
}

/** The stage's edge with lamps, from which the performers rise. */
function boards({ pen, width }: Scene, y: number, colours: Colours) {
  pen.fillStyle = linear(
    pen,
    [0, y],
    [0, y + 90],
    [
      [0, mix(colours[2], '#ffffff', 0.4)],
      [0.12, colours[1]],
      [1, colours[0]],
    ],
  );
  // The gradient ends after 90 units and its last colour fills the other 70. The strip covers what
  // was painted there earlier, so performers have to come before it.
  pen.fillRect(0, y, width, 160);
  for (let x = 30; x < width; x += 76) glow(pen, [x, y + 10], 50, '#ffffff', 0.8, 'screen');
}

const steam =
  (y: number, colour: string): Take =>
  ({ pen, width, next }) => {
    // Each cloud takes two numbers from `next`, so another count of clouds changes what later
    // steps of the scene draw by chance.
    for (let cloud = 0; cloud < 9; cloud += 1)
      glow(pen, [next() * width, y + next() * 60], 260, colour, 0.3, 'screen', 0.4);
  };

/** The big screen over the stage, and everybody in front of it. */
const bigScreen =
  (
    guest: Omit<Guest, 'at' | 'size'>,
    colours: Colours,
    sticks: readonly string[],
    light = violet,
  ): Take =>
  (scene) => {
    const { width, height } = scene;
    stageIn(colours)(scene);
    // The screen's size follows the width alone. 0.82 by 0.9 has almost exactly the shape of the
    // 900 by 988 picture made for it, so the face is not distorted.
    const [x, y, wide, tall] = [width * 0.09, height * 0.13, width * 0.82, width * 0.9];
    // `closeUp` puts the face at x 450, the middle of these 900 units, so the two numbers belong
    // together.
    const picture = inset(scene, closeUp(guest, colours, light), `screen ${guest.name}`, 900, 988);
    screen(scene, picture, x, y, wide, tall, colours[2]);
    // The same person, as small as they really are from here.
    drawGuest(
      scene,
      { ...guest, at: [width * 0.5, height * 0.6], size: 46 },
      light,
      `stage ${guest.name}`,
    );
    // The small figure is placed at 0.6 of the height, and the edge covers it from 0.652 down.
    boards(scene, height * 0.652, colours);
    glow(scene.pen, [width * 0.5, height * 0.6], 190, '#ffffff', 0.4, 'screen');
    steam(height * 0.66, colours[2])(scene);
    sea(0.69, 0.9, sticks)(scene);
    // Two rows of fans, the farther first. The nearer one is about twice the size, and its blur
    // puts it out of focus.
    fans({
      at: height * 0.86,
      size: 1.05,
      raised: ['stick', null, 'stick', 'phone', 'stick', null],
      colours: sticks,
      rim: colours[2],
    })(scene);
    fans({
      at: height * 1.0,
      size: 2,
      raised: [null, 'stick', null, null],
      colours: sticks,
      rim: colours[1],
      blur: 5,
      reach: 150,
    })(scene);
  };

/** From the first row: the singer as large as life, and the hands of those around. */
export const barrier =
  (
    guests: readonly Guest[],
    colours: Colours,
    light: Shot['light'],
    raised: Parameters<typeof fans>[0]['raised'],
    sticks: readonly string[],
  ): Take =>
  (scene) => {
    stageIn(colours)(scene);
    // Painted in list order, so in the duo Ilvane comes in front of Tovelle. The `!` tests
    // nothing, so callers must pass a real light.
    for (const guest of guests) drawGuest(scene, guest, light!, 'barrier');
    steam(scene.height * 0.86, colours[2])(scene);
    // Painted last and strongly blurred, so the raised hands cross in front of the singer; the
    // steam before it veils the lower part of the figure.
    fans({
      at: scene.height * 1.01,
      size: 1.9,
      raised,
      colours: sticks,
      rim: colours[2],
      blur: 9,
      reach: 165,
    })(scene);
  };

const violets = ['#a86aff', '#c9a0ff', '#a86aff', '#ff8fd0'];
const waters = ['#3a8aff', '#8fd0ff', '#3a8aff'];

/**
 * Guests for `bigScreen` have no place or size, as both are set there, while those for `barrier`
 * must bring their own.
 */
export const concerts: Readonly<Record<string, FanShot>> = {
  'vellora-row-12': {
    take: bigScreen(
      {
        name: 'Ilvane',
        mood: 'happy',
        head: [8, 0, 6],
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        breeze: 40,
        arms: [gestures.hold(-1, microphone('#8756ff'))],
      },
      lilacs,
      violets,
    ),
    tilt: -2.5,
    grain: 0.3,
  },
  'vellora-encore': {
    take: all(
      bigScreen(
        {
          name: 'Mireth',
          mood: 'laugh',
          head: [-7, 0, -7],
          outfit: wear('sequin', '#ff9cbc', '#ffffff', gold),
          arms: [gestures.wave(1)],
        },
        pinks,
        ['#ff8fd0', '#a86aff', '#ffd98a'],
        rosy,
      ),
      confetti(['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff']),
    ),
    tilt: 3,
  },
  'vellora-far-left': {
    take: bigScreen(
      {
        name: 'Tovelle',
        mood: 'wink',
        head: [-7, 0, 8],
        outfit: wear('sequin', '#8fa6ff', '#ffffff', silver),
        breeze: 40,
        arms: [gestures.heart(1)],
      },
      ['#0a1a4a', '#4a8af0', '#c9a0ff'],
      ['#a86aff', '#8fb4ff', '#c9a0ff'],
      icy,
    ),
    tilt: 6,
    shake: 2,
    grain: 0.3,
  },
  'ondrel-row-20': {
    take: bigScreen(
      {
        name: 'Caswen',
        mood: 'smile',
        head: [8, 0, 5],
        outfit: wear('stage', '#16305e', '#ffffff', silver),
        arms: [gestures.hold(-1, microphone('#3a8ae0'))],
      },
      blues,
      waters,
      icy,
    ),
    tilt: 2,
    grain: 0.3,
  },
  'vellora-barrier': {
    take: barrier(
      [
        {
          name: 'Tovelle',
          at: [560, 610],
          size: 380,
          mood: 'wink',
          head: [-8, 0, -9],
          outfit: wear('sequin', '#8fa6ff', '#ffffff', silver),
          breeze: 60,
          arms: [gestures.peace(1)],
        },
      ],
      blues,
      icy,
      [null, 'phone', null, 'stick'],
      violets,
    ),
    tilt: 4,
  },
  'vellora-last-song': {
    take: all(
      barrier(
        [
          {
            name: 'Senoa',
            at: [520, 590],
            size: 370,
            mood: 'dreamy',
            head: [10, 0, 9],
            outfit: wear('silk', '#b8482e', '#ffffff', gold),
            breeze: -50,
            headset: true,
            arms: [gestures.hold(1, microphone('#ffb04a'))],
          },
        ],
        golds,
        amber,
        ['stick', null, null],
        ['#ffd27a', '#a86aff'],
      ),
      confetti(['#ffd98a', '#ffffff', '#ffb46a']),
    ),
    tilt: -3,
    grain: 0.4,
  },
  'vellora-opening': {
    take: barrier(
      [
        {
          name: 'Yorune',
          at: [520, 620],
          size: 380,
          mood: 'cool',
          head: [9, 0, -6],
          outfit: wear('leather', '#14302c', '#f4fff8', gold),
          breeze: -60,
          headset: true,
        },
      ],
      ['#06281e', '#2ac48a', '#e0ff9a'],
      lit(['#8ff0c8', '#f4ffb0'], '#d8ffe8', '#0c3a2c', 0.85),
      ['stick', null, 'phone'],
      violets,
    ),
    tilt: -5,
    grain: 0.3,
  },
  'vellora-heart': {
    take: barrier(
      [
        {
          name: 'Mireth',
          at: [540, 610],
          size: 384,
          mood: 'happy',
          head: [-6, 0, 8],
          outfit: wear('stage', '#fff0f6', '#ffffff', '#ff8fb4'),
          arms: [gestures.heart(1)],
        },
      ],
      pinks,
      rosy,
      ['heart', null, 'phone', null],
      violets,
    ),
    tilt: -2,
  },
  'vellora-duo': {
    take: barrier(
      [
        {
          name: 'Tovelle',
          at: [770, 560],
          size: 330,
          mood: 'happy',
          head: [-10, 0, -10],
          outfit: wear('stage', '#2d3a86', '#ffffff', silver),
          breeze: 30,
        },
        {
          name: 'Ilvane',
          at: [350, 650],
          size: 345,
          mood: 'laugh',
          head: [11, 0, 8],
          outfit: wear('stage', '#2d3a86', '#ffffff', silver),
          breeze: 30,
          arms: [gestures.hold(1, microphone('#8756ff'))],
        },
      ],
      lilacs,
      violet,
      ['stick', null, 'stick', null, null],
      violets,
    ),
    tilt: 2.5,
    grain: 0.3,
  },
  'ondrel-barrier': {
    take: barrier(
      [
        {
          name: 'Tevrin',
          at: [530, 610],
          size: 380,
          mood: 'laugh',
          head: [8, 0, -7],
          outfit: wear('leather', '#3a1a1e', '#fff2e6', gold),
          arms: [gestures.highPeace(1)],
        },
      ],
      golds,
      amber,
      [null, 'phone', null],
      waters,
    ),
    tilt: -4,
  },
  'vellora-whole-stage': {
    take: (scene) => {
      const { width, height } = scene;
      stageIn(pinks)(scene);
      for (const [name, x] of [
        ['Yorune', 40],
        ['Senoa', 1050],
      ] as const) {
        // Takes the arms out of the pose, since the rest is spread into the close-up: the side
        // screens show these two without a gesture, while on stage they keep whatever the pose
        // gives.
        const { arms: _, ...way } = ways[name.toLowerCase()]!;
        const outfit = wear('stage', '#f4eefc', '#ffffff', gold);
        const shot = closeUp({ name, ...way, outfit }, pinks, rosy);
        // 900 by 1000 goes into 350 by 390, nearly the same shape. The places are fixed units, so
        // the gap between the screens runs from x 390 to 1050 whatever the width.
        screen(scene, inset(scene, shot, `side ${name}`, 900, 1000), x, 90, 350, 390, pinks[2]);
      }
      // The index spreads the five evenly from 0.31 to 0.69 of the width, the middle one at 0.5,
      // and sets the ends 0.016 of the height lower, which bends the row. `at`, `size` and
      // `outfit` come after the spread so that they win over the pose.
      ['Yorune', 'Tovelle', 'Ilvane', 'Mireth', 'Senoa'].forEach((name, index) =>
        drawGuest(
          scene,
          {
            name,
            ...ways[name.toLowerCase()]!,
            at: [width * (0.31 + index * 0.095), height * (0.455 + Math.abs(index - 2) * 0.008)],
            size: 82,
            outfit: wear(index % 2 ? 'sequin' : 'stage', '#f4eefc', '#ffffff', gold),
          },
          rosy,
          'whole stage',
        ),
      );
      boards(scene, height * 0.6, pinks);
      steam(height * 0.62, pinks[2])(scene);
      sea(0.66, 0.95, violets, 3)(scene);
      fans({
        at: height * 0.98,
        size: 1.1,
        raised: ['stick', null, 'stick', 'stick', null],
        colours: violets,
        rim: pinks[2],
        reach: 190,
      })(scene);
      // Last, so that it falls before the crowd as well as the stage.
      confetti(['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff'])(scene);
    },
    tilt: -1.5,
  },
};
