/*
 * Describes the picture of each vote as a shot, made of a place and, where wanted, light, guests
 * and something painted in front, and has takePhoto turn it into a square. `gather` places and
 * dresses the guests, `holding` and `showing` put things into their hands, and `alone` joins these
 * for a single member. The table of shots is put together once, when the module loads; places and
 * foregrounds are functions that paint only when a picture is drawn. drawVotePicture looks a shot
 * up by name and gives larger groups a dark foreground.
 */
import type { VotePicture } from '../votePictures';
import { plainHand } from '../marks';
import { alpha, glow, linear, mix, scoped, soft, type Pen } from './brush';
import { wear } from './cast';
import { confetti, stageIn } from './concert';
import { letter, lightStick, microphone } from './handheld';
import type { Held } from './hands';
import type { Mood } from './moods';
import type { Outfit } from './outfits';
import { drawPhoto, lit, takePhoto, type Guest, type Shot } from './photos';
import { gestures, ways } from './poses';
import { drawWord, star } from './scenes';
import {
  backdrop,
  cafe,
  lights,
  quay,
  rooftop,
  snowfall,
  type Setting,
  type View,
} from './settings';
import { cake, cakeSlice, coffeeJelly } from './stills';

// The squares of the votes. The app writes the title over the lower fifth, so faces stay above it.

const SIDE = 1080;
const silver = '#dfe8ff';
const gold = '#f0c86a';

/**
 * Settings paint one after another on the same view, so a later one lies over the earlier ones,
 * and all of them take their random numbers from the same `next`.
 */
const both =
  (...settings: readonly Setting[]): Setting =>
  (view) =>
    settings.forEach((setting) => setting(view));

/** Where people stand, those behind first: the point between the eyes, and the width of the face. */
const rows = {
  1: [[540, 470, 330]],
  2: [
    [730, 420, 262],
    [350, 490, 280],
  ],
  3: [
    [235, 400, 240],
    [845, 400, 240],
    [540, 520, 262],
  ],
  4: [
    [375, 290, 200],
    [705, 290, 200],
    [190, 520, 214],
    [880, 520, 214],
  ],
  5: [
    [345, 285, 184],
    [735, 285, 184],
    [150, 530, 190],
    [930, 530, 190],
    [540, 555, 194],
  ],
} as const;

/** Members in the places for as many, each in their own way, in the clothes given by turns. */
function gather(
  names: readonly string[],
  clothes: readonly Outfit[],
  changes: Readonly<Record<string, Partial<Guest>>> = {},
): Guest[] {
  // There are places for one to five people. The cast hides other counts from the compiler, and an
  // empty list gives no guests, but six names would fail at the first place looked up.
  const places = rows[names.length as keyof typeof rows];
  return names.map((name, index) => {
    const [x, y, size] = places[index]!;
    // Keyed by the name in small letters; a name without an entry throws here. `arms` is taken out
    // so that it is passed on only when there is a value.
    const { arms, ...way } = ways[name.toLowerCase()]!;
    // Later spreads win: a member's own way replaces the defaults, and `changes` replaces both,
    // even place and size. `arms: []` there takes a usual gesture away. Clothes repeat in order,
    // so three outfits on five people give the fourth the first one again. The breeze is 0 in the
    // middle and grows outward, about -25 at x = 235.
    return {
      name,
      at: [x, y],
      size,
      outfit: clothes[index % clothes.length]!,
      breeze: (x - SIDE / 2) / 12,
      ...way,
      ...(arms && { arms }),
      ...changes[name],
    };
  });
}

/**
 * Without a mood the key is left out altogether, so the member's usual one stays. `side` picks the
 * hand, 1 or -1.
 */
const holding = (thing: Held, side: -1 | 1 = 1, mood?: Mood): Partial<Guest> => ({
  arms: [gestures.hold(side, thing)],
  ...(mood && { mood }),
});

/** Large things are held beside the face. */
const showing = (thing: Held, side: -1 | 1 = 1, mood?: Mood): Partial<Guest> => ({
  arms: [{ ...gestures.hold(side, thing), wrist: [side * 112, 256] }],
  ...(mood && { mood }),
});

/** One member who has something in the hand. */
const alone = (
  name: string,
  place: Setting,
  light: Shot['light'],
  outfit: Outfit,
  thing: Held,
  mood: Mood = 'happy',
  hold = holding,
): Shot => ({
  place,
  ...(light && { light }),
  guests: gather([name], [outfit], { [name]: hold(thing, 1, mood) }),
});

const icy = lit(['#a9c8ff', '#ffffff'], '#d8e8ff', '#1c2a78', 0.75);
const rosy = lit(['#ff9ad8', '#ffd08a'], '#ffd0f0', '#5a1a78', 0.75);
const amber = lit(['#ffd08a', '#ff8a6a'], '#ffe0b0', '#5a1f38', 0.75);
const dusk = lit(['#b48cff', '#ffd09a'], '#ffb0a0', '#5a2f7a', 0.75);
const lamps = lit(['#ffd0a0', '#ffe8c0'], '#ffe0b8', '#8a4a3a', 0.55);
const moon = lit(['#c8d4ff', '#fff4d0'], '#d0d8ff', '#241a5c', 0.7);
const night = lit(['#8fb0ff', '#c9a0ff'], '#a9b0ff', '#140a3c', 0.8);

/**
 * The snow is named second so that it falls in front of the stage and is not covered by it.
 */
const winterStage = both(stageIn(['#0c1238', '#7fa8ff', '#d8e8ff']), snowfall);
const springStage = stageIn(['#7a1f6a', '#ff9cc8', '#ffe0a8']);
const autumnStage = stageIn(['#3a1230', '#ff8a4a', '#ffd27a']);
/**
 * As in winter, the loose pieces come after the stage that would otherwise hide them.
 */
const tourStage = both(
  stageIn(['#2a1258', '#d65ab0', '#ffb86a']),
  confetti(['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff']),
);
const darkHall = stageIn(['#0a0724', '#4a3ab8', '#8a5ae8']);

/** A full moon of paper over the roofs. */
const moonlight: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#131040'],
    [0.6, '#4a3a9a'],
    [1, '#b07ac0'],
  ]);
  // Stars fill the upper four fifths without regard to the moon, whose solid disc is painted later
  // and covers those behind it.
  for (let at = 0; at < 60; at += 1)
    star(pen, next() * width, next() * height * 0.8, 2 + next() * 9, '#fff4d8', 0.9);
  // On a square of 1080 the moon's middle is at about (562, 346) and its radius is 292. The glow
  // reaches 648 and is screened, so it can only brighten the sky.
  glow(pen, [width * 0.52, height * 0.32], width * 0.6, '#ffe9b0', 0.75, 'screen');
  pen.beginPath();
  pen.arc(width * 0.52, height * 0.32, width * 0.27, 0, Math.PI * 2);
  pen.fillStyle = linear(
    pen,
    [width * 0.3, 0],
    [width * 0.7, height * 0.6],
    [
      [0, '#fffdf0'],
      [1, '#ffd98a'],
    ],
  );
  pen.fill();
};

/** A greenhouse at night. */
const glasshouse: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#0c3a4a'],
    [0.6, '#2a8a7a'],
    [1, '#a8e0a0'],
  ]);
  soft(pen, 7, () => {
    for (let leaf = 0; leaf < 70; leaf += 1) {
      // Odd leaves go into the left 36 percent and even ones into the right, which keeps the
      // middle clear for the singer.
      const side = leaf % 2 ? next() * 0.36 : 1 - next() * 0.36;
      pen.beginPath();
      // 6.3 is about a full turn in radians, so a leaf may point in any direction.
      pen.ellipse(side * width, next() * height, 24, 92, next() * 6.3, 0, Math.PI * 2);
      pen.fillStyle = mix('#0f5a48', '#7ae0a0', next());
      pen.fill();
    }
  });
  pen.strokeStyle = alpha('#e8fff4', 0.5);
  pen.lineWidth = 7;
  // Seven bars spread from one point above the picture and turn upright at half its height. Their
  // feet are 0.3 of the width apart, from -0.4 to 1.4, so the outer ones show only part of their
  // slope; those at 0.2, 0.5 and 0.8 stand inside the picture.
  for (let bar = 0; bar <= 6; bar += 1) {
    pen.beginPath();
    pen.moveTo(width / 2, -height * 0.2);
    pen.lineTo((bar / 6) * width * 1.8 - width * 0.4, height * 0.5);
    pen.lineTo((bar / 6) * width * 1.8 - width * 0.4, height);
    pen.stroke();
  }
  lights(view, 24, ['#ffe9a8', '#b8ffe0'], [0, 0.9], [6, 22]);
};

/** A meadow in the rain. */
const rainyMeadow: Setting = (view) => {
  const { pen, width, height, next } = view;
  // The close stops at 0.5 and 0.56 make the horizon: sky turns into grass within some 65 of 1080
  // points.
  backdrop(view, [
    [0, '#7a8fc0'],
    [0.5, '#c4d4e8'],
    [0.56, '#8ac08a'],
    [1, '#4a9a6a'],
  ]);
  soft(pen, 9, () => {
    // Dividing by 8 spreads nine trees from one edge to the other. They are 90 to 150 in radius
    // with their middles a little above the horizon.
    for (let tree = 0; tree < 9; tree += 1) {
      pen.beginPath();
      pen.arc((tree / 8) * width, height * (0.46 - next() * 0.1), 90 + next() * 60, 0, Math.PI * 2);
      pen.fillStyle = mix('#3f8a6a', '#8ac890', next());
      pen.fill();
    }
  });
  pen.lineWidth = 3;
  for (let drop = 0; drop < 170; drop += 1) {
    // Read from left to right, so a drop takes its random numbers in the order x, y, length. It
    // slants left by a fifth of its length: 50 down goes with 10 to the side.
    const [x, y, long] = [next() * width, next() * height, 26 + next() * 50];
    pen.strokeStyle = alpha('#ffffff', 0.25 + next() * 0.4);
    pen.beginPath();
    pen.moveTo(x, y);
    pen.lineTo(x - long * 0.2, y + long);
    pen.stroke();
  }
};

/** Question marks in the air. */
const questions: Setting = (view) => {
  const { pen, width, height } = view;
  backdrop(view, [
    [0, '#ff9cc8'],
    [0.5, '#a884ff'],
    [1, '#4b20bf'],
  ]);
  // Centres the marks sideways only. Text stands on its baseline, so `size * 0.36` below lowers it
  // until its middle is near the point it turns around: 83 for the mark of 230.
  pen.textAlign = 'center';
  for (const [x, y, size, turn, colour] of [
    [0.5, 0.13, 230, 0.05, '#ffffff'],
    [0.11, 0.1, 150, -0.3, '#ffe173'],
    [0.89, 0.1, 160, 0.3, '#aef4e5'],
    [0.31, 0.06, 90, -0.15, '#ffc0dc'],
    [0.7, 0.06, 90, 0.2, '#ffe173'],
  ] as const)
    scoped(pen, () => {
      pen.translate(x * width, y * height);
      pen.rotate(turn);
      // Unbounded has to be loaded by the time this runs. A canvas does not wait for a font and
      // would set the marks in another one.
      pen.font = `800 ${size}px Unbounded`;
      pen.fillStyle = alpha(colour, 0.85);
      pen.fillText('?', 0, size * 0.36);
    });
};

/** Three photos on a desk, of which one becomes the cover. */
const prints =
  (names: readonly [string, string, string]): Setting =>
  (view) => {
    const { pen, width, height } = view;
    backdrop(view, [
      [0, '#cdbcff'],
      [1, '#6a3ad8'],
    ]);
    // The places are left, right and middle, matching the order of `names`; the third photo lies
    // on top of the others.
    for (const [index, [x, y, turn]] of [
      [0.25, 0.4, -0.16],
      [0.77, 0.4, 0.15],
      [0.5, 0.44, -0.02],
    ].entries())
      scoped(pen, () => {
        pen.translate(x! * width, y! * height);
        pen.rotate(turn!);
        // Enlarges everything below, so the paper of 450 by 600 covers 612 by 816.
        pen.scale(1.36, 1.36);
        pen.shadowColor = 'rgba(30,8,80,0.6)';
        pen.shadowBlur = 60;
        pen.fillStyle = '#ffffff';
        pen.fillRect(-225, -300, 450, 600);
        // Only the paper casts a shadow. Left on, the photo would darken the white border around
        // it.
        pen.shadowBlur = 0;
        // Made in the proportion of 3 to 4 and larger than it is shown. At 410 by 547 it leaves a
        // border of 20 at the top and sides and 33 at the bottom.
        const photo = drawPhoto(names[index]!, 810, 1080, 810).canvas;
        pen.drawImage(photo, -205, -280, 410, 547);
      });
  };

/** A song's name on its cover, over the singer's head. */
const named =
  (song: string, height = 74): NonNullable<Shot['before']> =>
  ({ pen, width }) =>
    scoped(pen, () => {
      // White with a dark shadow, so the name can be read on bright skies too. Height has to fall
      // as a name gets longer to keep it within the picture: five letters are set at 104, LAST
      // TRAIN HOME at 64.
      pen.fillStyle = '#ffffff';
      pen.shadowColor = 'rgba(10,0,40,0.8)';
      pen.shadowBlur = 40;
      drawWord(pen, song, plainHand, [width / 2, SIDE * 0.06], height, 'middle');
    });

/** What was baked stands on the table in front. */
const served =
  (draw: (pen: Pen) => void): NonNullable<Shot['before']> =>
  ({ pen, width, height }: View) => {
    // The table fills everything from 0.82 of the height, 886 of 1080, down to the edge.
    pen.fillStyle = linear(
      pen,
      [0, height * 0.82],
      [0, height],
      [
        [0, '#e8b088'],
        [1, '#8a4a34'],
      ],
    );
    pen.fillRect(0, height * 0.82, width, height * 0.2);
    scoped(pen, () => {
      // To the right, at about (756, 929). The dessert picture moves its guest to 420 so that the
      // two stand side by side.
      pen.translate(width * 0.7, height * 0.86);
      pen.scale(0.86, 0.86);
      draw(pen);
    });
  };

/**
 * The order decides who stands where in groups of five: the first two are in the back row, and
 * Ilvane, the last, is in front in the middle.
 */
const vellora = ['Tovelle', 'Mireth', 'Yorune', 'Senoa', 'Ilvane'];
/**
 * These outfits are shared by many shots, so a changed colour shows in all of them.
 */
const white = wear('stage', '#f4eefc', '#ffffff', gold);
const ice = wear('sequin', '#8fa6ff', '#ffffff', '#d9e6ff');
const navy = wear('stage', '#2d3a86', '#ffffff', silver);
const rose = wear('silk', '#ff9cbc', '#ffffff', gold);
const peach = wear('sequin', '#ffb0a0', '#ffffff', gold);
const plum = wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0');
const rust = wear('blazer', '#b8502e', '#fff2e4', gold);
const wool = wear('turtleneck', '#fff2e4', '#ffffff', gold);
const black = wear('leather', '#1d2230', '#eef3fa', silver);
const sailor = wear('stage', '#16305e', '#ffffff', silver);

/** The dark before a stage, out of which a whole row of people rises. */
const footlights: NonNullable<Shot['before']> = ({ pen, width, height }) => {
  // Begins fully clear at 745 of 1080, so no edge can be seen, and is 86 percent dark by about
  // 879. The lowest eyes in `rows` are at 555, well above it.
  pen.fillStyle = linear(
    pen,
    [0, height * 0.69],
    [0, height],
    [
      [0, alpha('#12082e', 0)],
      [0.4, alpha('#12082e', 0.86)],
      [1, '#12082e'],
    ],
  );
  pen.fillRect(0, height * 0.69, width, height);
};

/** The colours that they wish for. */
const wished = { Yorune: '#2ee0a8', Tovelle: '#8fdcff', Mireth: '#ff6f9f' };
/**
 * Accepts only names that have a colour in `wished`. The group picture takes its sticks from there
 * too, so a member holds the same colour in both.
 */
const stickOf = (name: keyof typeof wished): Shot =>
  alone(name, darkHall, night, black, lightStick(wished[name]), 'happy', showing);

/**
 * The type demands a shot for every VotePicture, so a missing one does not compile. The names in
 * the changes given to `gather` are plain strings: one that matches no guest is ignored without a
 * word.
 */
export const voteShots: Readonly<Record<VotePicture, Shot>> = {
  'winter-concert': {
    place: winterStage,
    light: icy,
    guests: gather(['Tovelle', 'Mireth', 'Ilvane', 'Yorune'], [ice, navy, white, ice], {
      Ilvane: holding(microphone('#8756ff')),
    }),
  },
  'winter-concert-ilvane': alone('Ilvane', winterStage, icy, white, microphone('#8756ff'), 'smile'),
  'winter-concert-tovelle': alone('Tovelle', winterStage, icy, ice, microphone('#3a9fd8')),
  'winter-concert-mireth': alone('Mireth', winterStage, icy, navy, microphone('#ff5f86'), 'laugh'),
  'winter-concert-yorune': alone('Yorune', winterStage, icy, ice, microphone('#35a884'), 'dreamy'),

  'spring-duos': { place: springStage, light: rosy, guests: gather(vellora, [rose, peach, white]) },
  'duo-night-ferry': {
    place: quay,
    light: dusk,
    guests: gather(['Mireth', 'Ilvane'], [navy, white]),
  },
  'duo-paper-moon': {
    place: moonlight,
    light: moon,
    guests: gather(['Tovelle', 'Yorune'], [plum, white]),
  },
  'duo-half-past-gold': {
    place: autumnStage,
    light: amber,
    guests: gather(['Ilvane', 'Senoa'], [white, peach]),
  },

  'photo-book': { place: prints(['vellora-05', 'vellora-02', 'vellora-01']) },
  'next-question': {
    place: questions,
    guests: gather(['Mireth', 'Senoa', 'Yorune'], [wool, navy, rose], {
      Mireth: { mood: 'surprised', arms: [] },
      Senoa: { mood: 'pout', arms: [] },
      Yorune: { mood: 'happy', gaze: [0.3, -0.8], arms: [gestures.cheek(1)] },
    }),
  },

  dessert: {
    place: cafe,
    light: lamps,
    guests: gather(['Tovelle'], [wool], {
      Tovelle: { at: [420, 430], size: 300, arms: [gestures.peace(-1)] },
    }),
    before: served(cakeSlice),
  },
  'dessert-strawberry-cake': { place: cake },
  'dessert-coffee-jelly': { place: coffeeJelly },

  'last-song': { place: tourStage, light: rosy, guests: gather(vellora, [plum, white]) },
  'song-tide': {
    place: quay,
    light: dusk,
    guests: gather(['Ilvane'], [white], { Ilvane: { mood: 'dreamy', arms: [] } }),
    before: named('TIDE', 104),
  },
  'song-ember': {
    place: autumnStage,
    light: amber,
    guests: gather(['Senoa'], [plum], { Senoa: { mood: 'cool' } }),
    before: named('EMBER', 104),
  },
  'song-glass-garden': {
    place: glasshouse,
    light: moon,
    guests: gather(['Yorune'], [white], { Yorune: { mood: 'calm', arms: [] } }),
    before: named('GLASS GARDEN'),
  },
  'song-last-train-home': {
    place: rooftop,
    light: dusk,
    guests: gather(['Tovelle'], [navy], { Tovelle: { mood: 'shy', arms: [] } }),
    before: named('LAST TRAIN HOME', 64),
  },

  'autumn-duos': {
    place: autumnStage,
    light: amber,
    guests: gather(['Mireth', 'Tovelle', 'Ilvane', 'Yorune'], [rust, wool]),
  },
  picnic: {
    place: rainyMeadow,
    guests: gather(['Yorune', 'Mireth'], [rose, wool], {
      Yorune: { mood: 'pout', arms: [] },
      Mireth: { mood: 'surprised' },
    }),
  },

  letter: {
    place: cafe,
    light: lamps,
    guests: gather(['Ilvane', 'Senoa'], [wool, rust], {
      Ilvane: showing(letter('#b49dff'), 1, 'smile'),
      Senoa: showing(letter('#5a8aff'), -1, 'happy'),
    }),
  },
  'letter-senoa': alone('Senoa', cafe, lamps, rust, letter('#5a8aff'), 'happy', showing),
  'letter-ilvane': alone('Ilvane', cafe, lamps, wool, letter('#b49dff'), 'wink', showing),

  'light-stick': {
    place: darkHall,
    light: night,
    guests: gather(['Tovelle', 'Mireth', 'Yorune'], [black], {
      Tovelle: showing(lightStick(wished.Tovelle), -1),
      Mireth: showing(lightStick(wished.Mireth)),
      Yorune: showing(lightStick(wished.Yorune)),
    }),
  },
  'light-stick-yorune': stickOf('Yorune'),
  'light-stick-tovelle': stickOf('Tovelle'),
  'light-stick-mireth': stickOf('Mireth'),

  'train-picture': {
    place: rooftop,
    light: dusk,
    guests: gather(['Senoa', 'Yorune', 'Ilvane'], [rust, wool, navy]),
  },
  'first-song': {
    place: stageIn(['#0d1238', '#58c4d8', '#b08cff']),
    light: icy,
    guests: gather(['Senoa', 'Tovelle', 'Mireth'], [navy, ice, white], {
      Mireth: holding(microphone('#ff5f86'), 1, 'laugh'),
    }),
  },

  'harbour-show': {
    place: quay,
    light: dusk,
    guests: gather(['Caswen', 'Rhovan', 'Tevrin'], [sailor, black, sailor], {
      Tevrin: { arms: [gestures.heart(1)] },
    }),
  },
  'harbour-show-caswen': alone('Caswen', quay, dusk, sailor, microphone('#3a8ae0'), 'smile'),
  'harbour-show-tevrin': alone('Tevrin', quay, dusk, black, microphone('#f0703a'), 'laugh'),
  'harbour-show-rhovan': alone('Rhovan', quay, dusk, sailor, microphone('#a9a4da'), 'dreamy'),
};

export function drawVotePicture(name: VotePicture, width: number): Pen {
  const shot = voteShots[name];
  // Shots without guests, such as the cakes, count as 0. Pairs are left as they are; the
  // foreground starts with three people.
  const isCrowd = (shot.guests?.length ?? 0) > 2;
  // The foreground is spread last and would replace a shot's own `before`; no shot with more than
  // two guests has one. Places are laid out on a square of 1080 whatever `width` is, and the name
  // is part of the seed, so pictures with the same place can still differ in their random details.
  return takePhoto(
    { ...shot, ...(isCrowd && { before: footlights }) },
    `vote ${name}`,
    SIDE,
    SIDE,
    width,
  );
}
