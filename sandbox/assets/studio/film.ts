// Films the sandbox's clips into `../videos`: motion cards, what members send their fans, and what plays
// around grids and rewards.
// Needs ffmpeg:
//
//   npx tsx sandbox/assets/studio/film.ts [part of a file's name …]

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { collections, unitCards } from '../../world/cards';
import type * as Board from './board';
import { CLIP_SECONDS, type ClipName } from './clips';
import { openStudio } from './openStudio';
import type { FrameOrder } from './reels';
import { subjectOf } from './subjectOf';

/**
 * Its `name` is both the file's stem below `../videos` and what the command line's arguments are
 * matched against. Pictures are taken at frame / rate from zero, so the last one lies one frame
 * short of `seconds`.
 */
interface Film {
  name: string;
  seconds: number;
  rate: number;
  width: number;
  /** How far the picture is pressed together, 0 to 63. */
  crf: number;
  /** Bells: when each is struck, and how high it sounds. */
  sound?: readonly (readonly [at: number, hertz: number])[];
  /** When foil is torn, which takes half a second. */
  tear?: number;
  /** The picture after so many seconds. */
  order: (time: number) => Board.Order;
}

/**
 * Keyed by collection id, with unit cards after the others: where two share an id, the unit card
 * stays. The reels get this whole table in each order, whichever cards they show.
 */
const subjects = Object.fromEntries(
  [...collections, ...unitCards].map((card) => [card.collectionId, subjectOf(card)]),
);

const motionCards = collections.flatMap((card): Film[] => {
  if (!card.frontMedia) return [];
  const seconds = 4;
  // The name is cut by length alone, so `frontMedia` has to begin with `/assets/` and end in
  // `.mp4`; `film` puts the ending back.
  return [
    {
      name: card.frontMedia.slice('/assets/'.length, -'.mp4'.length),
      seconds,
      rate: 24,
      width: 528,
      crf: 40,
      // A share of the film instead of seconds. The 96 pictures run from 0 to 95/96, so moment 1
      // is not drawn.
      order: (time) => ({ kind: 'front', card: subjectOf(card), moment: time / seconds }),
    },
  ];
});

const reel = (
  name: FrameOrder['name'],
  shape: number,
  more: Pick<Film, 'seconds' | 'width' | 'sound' | 'tear'>,
): Film => ({
  name,
  rate: 30,
  crf: 44,
  // Here `time` stays in seconds, so a reel's drawing and the times of its bells and its tear
  // share one clock.
  order: (time) => ({ kind: 'frame', name, time, shape, cards: subjects }),
  ...more,
});

/** A member's film: twelve pictures a second, as drawn films have, to a tune of half seconds. */
const clip = (name: ClipName, lowest: number, tune: readonly number[]): Film => ({
  name: `exclusive-${name}`,
  seconds: CLIP_SECONDS,
  rate: 12,
  width: 720,
  crf: 38,
  sound: tune.map((halfTones, at) => [0.2 + at / 2, lowest * 2 ** (halfTones / 12)]),
  order: (time) => ({ kind: 'clip', name, time }),
});

/** A tone for each time, up a scale of five tones. */
const climb = (lowest: number, times: readonly number[]) =>
  times.map((time, step) => {
    // Every fifth step begins the next octave: step 7 is 12 + 4 = 16 half tones above the lowest,
    // about 2.52 times its pitch.
    const halfTones = 12 * Math.floor(step / 5) + [0, 2, 4, 7, 9][step % 5]!;
    return [time, lowest * 2 ** (halfTones / 12)] as const;
  });

const WIDE = 16 / 25;
const UPRIGHT = 13 / 6;

/**
 * Bell times are seconds of the same film, so they have to move with what is drawn. In the
 * purchase films the tear lasts from 1.45 to 1.95, just before the bell at 2. A film without
 * `sound` gets no audio track.
 */
const films: readonly Film[] = [
  ...motionCards,
  ...(['A', 'B'] as const).map((category) =>
    reel(`attendance_grid_onboarding_start_${category}`, WIDE, { seconds: 7, width: 800 }),
  ),
  ...(['vellora', 'ondrel', 'pyxane'] as const).map((artist, index) =>
    reel(`shop-purchase-${artist}`, UPRIGHT, {
      seconds: 4.3,
      width: 480,
      tear: 1.45,
      sound: [1, 1.25, 1.5, 2, 2.5].map((step, note) => [
        [0.1, 0.8, 2, 2.2, 3.5][note]!,
        [440, 392, 523.25][index]! * step,
      ]),
    }),
  ),
  reel('unit-grid-result', UPRIGHT, {
    seconds: 5,
    width: 480,
    sound: [
      [0.15, 329.63],
      [0.3, 392],
      [0.45, 493.88],
      [0.6, 587.33],
      [1.85, 659.25],
      [1.88, 987.77],
    ],
  }),
  reel('spin-head', UPRIGHT, {
    seconds: 4.4,
    width: 720,
    sound: [
      ...climb(220, [0.1, 0.65, 0.95, 1.2, 1.42, 1.62, 1.8, 1.96, 2.1, 2.24, 2.36]),
      ...[220, 523.25, 783.99].map((hertz) => [2.88, hertz] as const),
      ...climb(880, [2.98, 3.06, 3.14, 3.22, 3.3, 3.38]),
    ],
  }),
  reel('spin-tail', UPRIGHT, {
    seconds: 5.3,
    width: 720,
    sound: [
      ...climb(196, [0.1, 0.7, 1.1, 1.4, 1.62, 1.8, 1.94, 2.06, 2.16, 2.25]),
      ...[98, 196, 392, 587.33, 987.77].map((hertz) => [2.4, hertz] as const),
    ],
  }),
  clip('roof', 293.66, [0, 4, 7, 12, 11, 7, 4, 7, 9, 12, 7, 4, 0]),
  clip('encore', 349.23, [7, 7, 9, 12, 12, 14, 12, 9, 7, 4, 7, 12, 12]),
  clip('backstage', 329.63, [0, 7, 4, 7, 2, 7, 5, 4, 0, 7, 4, 2, 0]),
];

/**
 * Builds one ffmpeg expression of the time `t`. The bells are added up, so an earlier one rings on
 * under the next. The list needs at least one bell.
 */
const bells = (sound: NonNullable<Film['sound']>) =>
  sound
    .map(([at, hertz]) => {
      // Each sine counts from its own strike and so starts at zero, without a click. The second
      // tone lies 2.76 times higher: for 440 hertz the factors are 2764.60 and 7630.30.
      const tone = [1, 2.76].map(
        (part) => `sin(${(2 * Math.PI * hertz * part).toFixed(2)}*(t-${at}))`,
      );
      // `gte` keeps the bell silent before its strike, where the exponential would grow instead of
      // fading. One second after it, about 4% is left.
      return `gte(t,${at})*exp(-3.2*(t-${at}))*(${tone[0]}+0.25*${tone[1]})`;
    })
    .join('+');

/** Noise that swells and dies down, rough as crackling foil. */
const tearing = (at: number) =>
  `+1.6*(random(0)-0.5)*between(t,${at},${at + 0.5})*sin(2*PI*(t-${at}))*(0.6+0.4*sin(2*PI*70*t))`;

/**
 * The pictures go to ffmpeg through its standard input, one after the other, so their order there
 * is the film's order. An existing file of that name is overwritten.
 */
async function film(page: Page, { name, seconds, rate, width, crf, sound, tear, order }: Film) {
  const file = fileURLToPath(new URL(`../videos/${name}.mp4`, import.meta.url));
  const input = ['-f', 'image2pipe', '-framerate', `${rate}`, '-c:v', 'png', '-i', '-'];
  const music = sound
    ? [
        '-f',
        'lavfi',
        '-i',
        `aevalsrc='0.09*(${bells(sound)}${tear ? tearing(tear) : ''})':s=48000:d=${seconds}`,
      ]
    : [];
  // These have to follow both inputs, since ffmpeg applies options to the next file named. A
  // bitrate of 0 lets `crf` alone decide the quality.
  const coding = ['-c:v', 'libvpx-vp9', '-b:v', '0', '-crf', `${crf}`, '-pix_fmt', 'yuv420p'];
  const voice = sound ? ['-c:a', 'libopus', '-b:a', '48k', '-strict', '-2'] : [];
  const ffmpeg = spawn(
    'ffmpeg',
    ['-v', 'error', '-y', ...input, ...music, ...coding, ...voice, '-movflags', '+faststart', file],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  // Listening starts before the first picture. If ffmpeg ended early and nobody listened yet, the
  // wait below would never finish.
  const closed = once(ffmpeg, 'close');
  for (let frame = 0; frame < Math.round(seconds * rate); frame += 1) {
    // `order` runs here in Node, and only its plain result crosses into the page. The module's
    // path travels as an argument, so that the import happens in the browser.
    const [picture] = await page.evaluate(
      async ([path, picked, prints]) =>
        ((await import(path)) as typeof Board).print(picked, prints),
      ['/studio/board', order(frame / rate), [{ width, type: 'image/png', quality: 1 }]] as const,
    );
    ffmpeg.stdin.write(Buffer.from(picture!.split(',')[1]!, 'base64'));
  }
  // Ending the input tells ffmpeg that no picture follows; only then can it complete the file and
  // close. Waiting first would hang.
  ffmpeg.stdin.end();
  await closed;
  console.log(file);
}

async function filmAll(wanted: string[]) {
  const open = films.filter(
    ({ name }) => wanted.length === 0 || wanted.some((part) => name.includes(part)),
  );
  const studio = await openStudio();
  // Each film has a board of its own, so they can all be drawn at once. The studio closes after
  // the last one, or as soon as one fails.
  await Promise.all(open.map(async (one) => film(await studio.openBoard(), one))).finally(() =>
    studio.close(),
  );
}

void filmAll(process.argv.slice(2));
