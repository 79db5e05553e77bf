/*
 * Composes a frame of any show for a given second. The constants at the top describe rooms and
 * people, with the times at which somebody waves, glances, laughs or blinks. `drawShow` looks up
 * size and length in the programme, lets the entry in `shows` build a shot for that moment, and
 * hands it to `takePhoto`. An entry mostly combines a place, light, guests from `perform` and
 * things in front. No state passes from one frame to the next here: movement is computed from
 * `time` and `length`, so frames can be asked for in any order.
 */
import { scoped, type Pen } from '../brush';
import { wear } from '../cast';
import { still } from '../clips';
import { during, keep } from '../frames';
import { letter, microphone } from '../handheld';
import { drawPhoto, lit, takePhoto, type Shot } from '../photos';
import { gestures } from '../poses';
import { backstage, practiceRoom, type View } from '../settings';
import { car } from './car';
import { bedroom, kitchen, tableEdge, type Home } from './homes';
import { walkingCat } from '../snapshots/animals';
import { soundCheck } from '../snapshots/arena';
import { flour, mixingBowl, pianoKeys, whisk, whiskHandle } from '../snapshots/props';
import { perform, type Part } from './performer';
import { programmeOf, programmes, type ShowName } from './programme';
import { boomMicrophone, deskAtNight, musicDesk, twinkle } from './sets';

// What members broadcast, and what stays of it: they talk to their phone, and the film begins anew.

const silver = '#dfe8ff';
const gold = '#f0c86a';

/**
 * Used both for Ilvane's replay and for the cat on the keys, so a new colour shows in both.
 */
export const lilacRoom: Home = {
  wall: [
    [0, '#b49ae0'],
    [0.55, '#e0b8e4'],
    [1, '#b088c0'],
  ],
  sky: [
    [0, '#6a78d8'],
    [0.55, '#f4a0b8'],
    [1, '#ffd8a0'],
  ],
  curtain: '#c8b0f0',
  colours: ['#ffe0ec', '#b79cff', '#fff0d0', '#f09cc0', '#8fb4ff'],
  lamp: '#ffdcae',
};

/**
 * `isNight` puts a lit skyline in the window, for which the two dark stops of the sky are the
 * background.
 */
export const mintRoom: Home = {
  wall: [
    [0, '#2f6a74'],
    [0.55, '#4a8f8c'],
    [1, '#2a5560'],
  ],
  sky: [
    [0, '#0e1a4a'],
    [1, '#4a5aa0'],
  ],
  curtain: '#8ad0b8',
  colours: ['#fff0cc', '#8ff0c8', '#ffb8a0', '#f4fff4', '#ffd27a'],
  lamp: '#ffd08a',
  isNight: true,
};

/**
 * Colours for the car, not a `Home`: it has lamps and a seat where a room has curtains and
 * cushions.
 */
export const dusk = {
  sky: [
    [0, '#3a3a90'],
    [0.55, '#e0688a'],
    [1, '#ffb870'],
  ],
  lamps: ['#ffc070', '#ffffff', '#ff6a5a', '#ffd8a0'],
  seat: '#5a4a66',
} as const;

/**
 * Times are seconds of a film of 16. The laugh at 7.9 belongs to the sentence that starts at 8. In
 * a glance the second number points down, and `perform` lowers the lids once it exceeds 0.5 after
 * easing: with 0.8 that is when the glance is a little over 0.6 complete.
 */
const caswen: Part = {
  guest: {
    name: 'Caswen',
    at: [540, 660],
    size: 372,
    mood: 'smile',
    outfit: wear('turtleneck', '#26406e', '#ffffff', silver),
  },
  speech: programmes['live-caswen'].lines.caswen,
  gestures: [{ from: 0.2, until: 2.4, arm: gestures.wave(-1), waves: true }],
  glances: [
    [4.9, 6.1, [-0.5, 0.8]],
    [12.9, 13.8, [0.3, 0.7]],
  ],
  laughs: [[7.9, 8.9]],
  blinks: [3.4, 7.2, 10.6, 12.1, 15.2],
};

/**
 * The glance aside ends at 3.1, just before the laugh and the sentence at 3.2, so the eyes are
 * back at the lens when the joke comes. `head` is a lasting tilt, to which `perform` adds its
 * swaying.
 */
const tevrin: Part = {
  guest: {
    name: 'Tevrin',
    at: [530, 770],
    size: 440,
    mood: 'smile',
    outfit: wear('racing', '#f4f1ec', '#d83a30', '#2a1a20'),
  },
  speech: programmes['live-tevrin'].lines.tevrin,
  gestures: [{ from: 6, until: 8.6, arm: gestures.peace(1) }],
  glances: [
    [2.3, 3.1, [-0.8, -0.1]],
    [8.8, 9.6, [0.2, 0.8]],
  ],
  laughs: [[3.2, 4.5]],
  blinks: [1.2, 5.4, 7.4, 10.9],
  head: [3, 0, 4],
};

/**
 * Shares a film with `caswenRehearses`, and the two are timed to each other. Kestan looks to the
 * right from 5.8, the second at which Caswen begins to speak there.
 */
const kestan: Part = {
  guest: {
    name: 'Kestan',
    at: [640, 400],
    size: 250,
    mood: 'smile',
    outfit: wear('racing', '#26406e', '#ffffff', '#7fc8ff'),
    glasses: '#3a2a20',
  },
  speech: programmes['live-landscape'].lines.kestan,
  gestures: [{ from: 0.3, until: 2.6, arm: gestures.wave(-1), waves: true }],
  glances: [[5.8, 7.6, [0.9, 0]]],
  laughs: [[8.2, 9.2]],
  blinks: [3.2, 4.8, 10.4],
  head: [4, 0, 5],
};

/**
 * A second part for Caswen with another outfit, placed for the landscape picture. His glances have
 * a negative x because Kestan is on his left in the picture, and his laugh at 8.5 joins the one
 * Kestan begins at 8.2.
 */
const caswenRehearses: Part = {
  guest: {
    name: 'Caswen',
    at: [1270, 410],
    size: 252,
    mood: 'smile',
    outfit: wear('racing', '#f4f1ec', '#3a8ae0', '#16305e'),
  },
  speech: programmes['live-landscape'].lines.caswen,
  gestures: [{ from: 9.6, until: 11.6, arm: gestures.peace(1) }],
  glances: [
    [0.8, 2, [-0.9, 0]],
    [8.2, 9.2, [-0.8, 0.1]],
  ],
  laughs: [[8.5, 9.3]],
  blinks: [2.6, 4.2, 7, 10.8],
  head: [-4, 0, -4],
};

/**
 * Gestures of the same arm must not overlap, since `armAt` takes the first that fits and the hand
 * would jump when it ends. The letter starts to rise at 12.9 and is fully up 0.45 seconds later,
 * in time for the sentence at 13.6. The last wave ends at 23.8, so the arm is at rest when the
 * film of 24 seconds starts again.
 */
const ilvane: Part = {
  guest: {
    name: 'Ilvane',
    at: [540, 690],
    size: 380,
    mood: 'smile',
    outfit: wear('turtleneck', '#efe4ff', '#ffffff', silver),
  },
  speech: programmes['replay-ilvane'].lines.ilvane,
  gestures: [
    { from: 0.2, until: 3.2, arm: gestures.wave(-1), waves: true },
    { from: 6, until: 8.4, arm: gestures.cheek(1) },
    { from: 12.9, until: 17.6, arm: gestures.hold(-1, letter('#8756ff')) },
    { from: 18.2, until: 20.6, arm: gestures.heart(1) },
    { from: 20.8, until: 23.8, arm: gestures.wave(-1), waves: true },
  ],
  glances: [
    [5.1, 6, [-0.4, 0.8]],
    [11.9, 12.9, [0.7, -0.4]],
    [16.2, 17.2, [-0.8, 0.4]],
  ],
  laughs: [
    [8.8, 10.6],
    [18.6, 19.6],
  ],
  blinks: [1.9, 4.2, 7.4, 11.2, 14.2, 15.4, 18.1, 20.4, 22.6],
  head: [-2, 0, -3],
};

/**
 * The microphone's gesture runs from -9 to 99, far outside the 12 seconds. Easing in and out
 * therefore falls beyond both ends, and the hand is fully raised in each frame, the first and last
 * included.
 */
const mireth: Part = {
  guest: {
    name: 'Mireth',
    at: [540, 760],
    size: 430,
    mood: 'happy',
    outfit: wear('silk', '#ff9cbc', '#ffffff', gold),
  },
  speech: programmes['replay-mireth'].lines.mireth,
  gestures: [{ from: -9, until: 99, arm: gestures.hold(1, microphone('#ff9ad8')) }],
  laughs: [],
  blinks: [2.9, 5.9, 6.1, 8.9, 11.8],
  head: [-5, -2, 6],
};

/**
 * The heart is up from 8.8 to 11.6, around the sentence at 10 and the laugh at 10.2, and leaves
 * 0.4 seconds of rest before the film repeats.
 */
const senoa: Part = {
  guest: {
    name: 'Senoa',
    at: [560, 690],
    size: 372,
    mood: 'smile',
    outfit: wear('blazer', '#fbe9dc', '#ffffff', '#ffb04a'),
  },
  speech: programmes['replay-senoa'].lines.senoa,
  gestures: [{ from: 8.8, until: 11.6, arm: gestures.heart(-1) }],
  glances: [
    [2.9, 4, [0.2, 0.9]],
    [6, 6.7, [-0.7, 0.2]],
  ],
  laughs: [[10.2, 11.2]],
  blinks: [1.6, 5, 8.2],
  head: [4, 0, -4],
};

/**
 * The downward glance ends at 6.3, where the raised hand begins, and the laugh follows at 6.5.
 * Moving one of them means moving the others.
 */
const yorune: Part = {
  guest: {
    name: 'Yorune',
    at: [520, 700],
    size: 376,
    mood: 'happy',
    outfit: wear('racing', '#ffd27a', '#ffffff', '#35a884'),
  },
  speech: programmes['replay-yorune'].lines.yorune,
  gestures: [{ from: 6.3, until: 8.9, arm: gestures.peace(-1) }],
  glances: [[5.5, 6.3, [0.2, 0.8]]],
  laughs: [[6.5, 8]],
  blinks: [2.4, 4.1, 9, 11],
  head: [3, 0, 5],
};

/**
 * The two gestures use different arms, so the second can start soon after the first without
 * disturbing it.
 */
const tovelle: Part = {
  guest: {
    name: 'Tovelle',
    at: [960, 410],
    size: 262,
    mood: 'happy',
    outfit: wear('racing', '#8fb4ff', '#ffffff', '#2f3f7a'),
  },
  speech: programmes['replay-rehearsal'].lines.tovelle,
  gestures: [
    { from: 0.3, until: 2.6, arm: gestures.wave(1), waves: true },
    { from: 3.4, until: 5.8, arm: gestures.cheek(-1) },
  ],
  glances: [[6.9, 8.2, [-0.9, 0]]],
  laughs: [[10.3, 11.2]],
  blinks: [2.8, 6, 9.2],
  head: [3, 0, -4],
};

/** Photos of a phone's gallery pass by, and one of them is opened. */
function sharedScreen({ pen, width, height }: View, time: number, length: number) {
  pen.fillStyle = '#fbfaff';
  pen.fillRect(0, 0, width, height);
  const names = ['ondrel-01', 'ondrel-02', 'ondrel-03', 'ondrel-04', 'ondrel-05'];
  // Names listed here get a picture of 810 by 1080, the others one of 1080 by 720.
  const upright = new Set(['ondrel-02', 'ondrel-04', 'ondrel-05']);
  const photo = (at: number) => {
    const name = names[at % names.length]!;
    const [wide, tall] = upright.has(name) ? [810, 1080] : [1080, 720];
    // The key holds nothing but the name, so size and contents have to follow from the name alone.
    return keep(`gallery ${name}`, () => drawPhoto(name, wide, tall, 540)).canvas;
  };
  const put = (at: number, [x, y, wide, tall]: readonly [number, number, number, number]) => {
    const picture = photo(at);
    // The larger ratio fills the frame without distortion and cuts off what is too much. A picture
    // of 600 by 800 in a square of 300 gets scale 0.5, so 600 by 600 of it are used. Of the 200
    // left over, 40 go at the top and 160 at the bottom, which favours the upper part.
    const scale = Math.max(wide / picture.width, tall / picture.height);
    const [across, down] = [wide / scale, tall / scale];
    pen.drawImage(
      picture,
      (picture.width - across) / 2,
      (picture.height - down) * 0.2,
      across,
      down,
      x,
      y,
      wide,
      tall,
    );
  };
  const cell = width / 3;
  // Down in two strokes of the thumb, and back up to where it began.
  const down =
    during(time, 0.6, 1.7) + during(time, 2.6, 3.7) - 2 * during(time, length - 2, length - 0.5);
  // `down` climbs to 1, then to 2, and returns to 0 half a second before the end, so the last
  // frame matches the first. A stroke moves the list by 1.6 cells, 576 pixels on a width of 1080.
  // Twelve rows still reach below the picture at the lowest point.
  for (let row = 0; row < 12; row += 1)
    for (let column = 0; column < 3; column += 1) {
      const y = 250 + row * cell - down * cell * 1.6;
      // Rows wholly above or below the picture are skipped.
      if (y > -cell && y < height)
        put(row * 3 + column * 2 + (row % 2), [column * cell + 3, y + 3, cell - 6, cell - 6]);
    }
  // Opens after the second stroke has ended at 3.7 and closes by 9.1, before the list moves back
  // at `length - 2`, which is 10 in a film of 12 seconds.
  const open = during(time, 4.6, 5.1) * (1 - during(time, 8.6, 9.1));
  if (open > 0)
    scoped(pen, () => {
      pen.globalAlpha = open;
      pen.fillStyle = '#0c0a14';
      pen.fillRect(0, 0, width, height);
      // Grows from 0.4 of the width to the whole while it fades in, and shrinks the same way on
      // closing.
      const wide = width * (0.4 + 0.6 * open);
      // Progress of the swipe to the next photo, from 0 to 1. Both photos move by the same amount,
      // so the second follows directly behind the first.
      const next = during(time, 6.6, 7.1);
      for (const [at, x] of [
        [0, -next * width],
        [3, (1 - next) * width],
      ] as const)
        put(at, [x + (width - wide) / 2, height / 2 - wide * 0.5, wide, wide]);
    });
  // The bar at the top comes last, so photos that scroll upwards vanish beneath it. Its colours
  // change over once the opened photo is more than half visible.
  pen.fillStyle = open > 0.5 ? '#0c0a14' : '#fbfaff';
  pen.fillRect(0, 0, width, 170);
  pen.fillStyle = open > 0.5 ? '#ffffff' : '#2a2438';
  pen.font = '600 40px "Pretendard"';
  pen.fillText('9:41', 70, 96);
  pen.fillRect(width - 130, 68, 62, 28);
}

/**
 * Has no gestures, because `stir` provides the arm itself. Both glances point down to the bowl.
 */
const bakes: Part = {
  guest: {
    name: 'Mireth',
    at: [500, 400],
    size: 330,
    mood: 'happy',
    outfit: wear('turtleneck', '#ffd0df', '#ffffff', gold),
  },
  speech: programmes['rooms/mireth-cake'].lines.mireth,
  glances: [
    [0.9, 1.9, [0.3, 0.9]],
    [4, 4.6, [0.3, 0.9]],
  ],
  laughs: [[2.9, 4]],
  blinks: [0.5, 2.4, 5.2],
  head: [4, 0, -4],
};

/**
 * The one angle `turn` drives hand, whisk and bowl, which keeps them together. Twelve whole turns
 * for the film bring it back to the start without a jump.
 */
function stir(time: number, length: number): Shot {
  // Twice round for each second.
  const turn = (time / length) * 12 * Math.PI * 2;
  // Without arms, as the resting or gesturing ones from `perform` would not follow the whisk.
  const guest = perform(bakes, time, length, false);
  // The position after swaying, not the one in `bakes`, so that flour and hand go along with the
  // body.
  const [x, y] = guest.at;
  // A circle seen at a slant: 22 to each side but only 6 up and down.
  const wrist = [30 + 22 * Math.cos(turn), 178 + 6 * Math.sin(turn)] as const;
  return {
    place: still('kitchen', kitchen),
    light: lit(['#ffe0b0', '#ffc8d8'], '#fff4e0', '#a0607a', 0.55, -1),
    guests: [
      {
        ...guest,
        arms: [{ side: 1, gesture: 'hold', wrist, turn: 8, holds: whiskHandle }],
      },
    ],
    before: (view) => {
      // Flour moves with the turn of the head. Counter, bowl and whisk then follow from back to
      // front, each covering part of what came before.
      flour(view.pen, [x + guest.head![0] * 2, y], bakes.guest.size);
      still('counter', tableEdge('#e0b890', 0.86))(view);
      mixingBowl(view.pen, [520, 905], 560, turn);
      const hand = [x + wrist[0] * 1.875 + 12, y + wrist[1] * 1.875 - 22] as const;
      // The whisk's lower end goes round a wider ellipse than the hand but at the same angle.
      whisk(view.pen, hand, [520 + 80 * Math.cos(turn), 912 + 18 * Math.sin(turn)]);
    },
  };
}

/** A cat goes for a walk on the keys. */
function catOnKeys(time: number, length: number): Shot {
  // From -370 to 1430 on a picture 1080 wide, so the walk begins beyond the left side and ends
  // beyond the right one.
  const x = -370 + (1800 * time) / length;
  const step = time * 1.5;
  return {
    place: (view) => {
      still('lilac room', bedroom(lilacRoom))(view);
      const key = view.width / 12;
      // Two paws swing by 60 pixels around their places, half a step apart. After 3 of 6 seconds x
      // is 530 and both swings are at 0: the paws are at 380 and 660, and with keys of 90 pixels
      // they press 4 and 7, counted from 0.
      const pressed = [x - 150, x + 130].map((paw, at) =>
        Math.floor((paw + 60 * Math.sin((step + at / 2) * Math.PI * 2)) / key),
      );
      pianoKeys(view, 1040, 340, pressed);
    },
    before: ({ pen }) => walkingCat(pen, [x, 950], 560, step),
  };
}

/** The picture after `time` seconds of a show that lasts `length`. */
type Show = (time: number, length: number) => Shot;

/**
 * The type demands an entry for each programme. Times reach these functions in seconds, while
 * `twinkle`, `car` and `soundCheck` want a share of the film, hence `time / length`.
 */
const shows: Readonly<Record<ShowName, Show>> = {
  'live-caswen': (time, length) => ({
    // The lamps are drawn on top of the still room because they change with time, which the room
    // doesn't.
    place: (view) => {
      still('desk at night', deskAtNight)(view);
      twinkle(view, [0, 60], [1080, 30], 130, 13, time / length, ['#ffd79a', '#9ad0ff']);
    },
    light: lit(['#ffc890', '#7ab8ff'], '#c8d8ff', '#3a2a60', 0.75, -1),
    guests: [perform(caswen, time, length)],
    // The desk first, then the microphone over it. Its x of 800 is right of the middle, so the arm
    // comes in from the right.
    before: (view) => {
      still('music desk', musicDesk)(view);
      boomMicrophone([800, 1230], 150, '#3a4a86')(view);
    },
  }),
  'live-tevrin': (time, length) => ({
    place: car(dusk, time / length),
    light: lit(['#ffb070', '#ff8fa0'], '#ffd0a8', '#2a1438', 0.8),
    guests: [perform(tevrin, time, length)],
  }),
  'live-landscape': (time, length) => ({
    place: still('practice', practiceRoom),
    guests: [perform(caswenRehearses, time, length), perform(kestan, time, length)],
  }),
  'live-screen': (time, length) => ({ place: (view) => sharedScreen(view, time, length) }),
  'replay-ilvane': (time, length) => ({
    place: (view) => {
      still('lilac room', bedroom(lilacRoom))(view);
      twinkle(view, [0, 40], [1080, 90], 90, 13, time / length, ['#ffe0a8', '#ffc0e0']);
    },
    light: lit(['#ffd8b0', '#c8a8ff'], '#fff0f4', '#6a3a80', 0.6, -1),
    guests: [perform(ilvane, time, length)],
    // The table begins at 0.84 of 1920, about 1613, well below the microphone's centre at 1300.
    before: (view) => {
      still('lilac table', tableEdge('#c89a9a', 0.84))(view);
      boomMicrophone([838, 1300], 132, '#8756ff')(view);
    },
  }),
  'replay-mireth': (time, length) => ({
    place: still('dressing room', backstage),
    light: lit(['#ffb8c8', '#ffe8c0'], '#fff0dc', '#8a3a5a'),
    guests: [perform(mireth, time, length)],
  }),
  'replay-senoa': (time, length) => ({
    place: still('kitchen', kitchen),
    light: lit(['#fff0c0', '#ffb8a0'], '#fff4dc', '#a05a4a', 0.6, -1),
    guests: [perform(senoa, time, length)],
    before: still('counter', tableEdge('#e0b890', 0.84)),
  }),
  'replay-yorune': (time, length) => ({
    place: (view) => {
      still('mint room', bedroom(mintRoom))(view);
      twinkle(view, [0, 60], [1080, 40], 110, 13, time / length, ['#ffe0a8', '#a8ffdc']);
    },
    light: lit(['#ffd8a0', '#8af0d0'], '#d8fff0', '#1a3a50', 0.7, -1),
    guests: [perform(yorune, time, length)],
    before: (view) => {
      still('mint table', tableEdge('#b07a5a', 0.84))(view);
      boomMicrophone([812, 1280], 140, '#35a884')(view);
    },
  }),
  'replay-rehearsal': (time, length) => ({
    place: still('practice', practiceRoom),
    guests: [perform(tovelle, time, length)],
  }),
  'rooms/mireth-cake': stir,
  'rooms/ilvane-cat': catOnKeys,
  'rooms/yorune-arena': (time, length) => ({ place: soundCheck(time / length) }),
};

/**
 * `time` is in seconds, from 0 to the programme's length. `size` is spread into width and height,
 * the space in which the shows place things, and `sheetWidth` is passed on separately.
 */
export function drawShow(name: ShowName, time: number, sheetWidth: number): Pen {
  const { size, seconds } = programmeOf(name);
  return takePhoto(shows[name](time, seconds), name, ...size, sheetWidth);
}
