// The light that plays on cards: over a slot that waits to be pressed, and when a reward is revealed.
import { compress } from './compress.mjs';
import {
  animation,
  circle,
  drawnUpTo,
  embeddedImage,
  group,
  imageLayer,
  moving,
  roundedBox,
  shapeLayer,
  steady,
  stroke,
  thrown,
} from './lottie.mjs';
import { flyingStars, twinkle } from './sparks.mjs';

const svg = (width, height, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

/** Soft pictures are kept small and drawn larger. */
async function softImage(board, id, width, height, body) {
  return embeddedImage(id, width, height, compress(await board.draw(svg(width, height, body), 1)));
}

/** A band of light that leans to the right. `colours` run across it. */
function sheen(board, colours) {
  const stops = colours
    .map(([colour, opacity], index) => {
      const at = (index + 1) / (colours.length + 1);
      return `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
    })
    .join('');
  const edge = (at, [colour]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="0"/>`;
  return softImage(
    board,
    'sheen',
    100,
    100,
    `<defs><linearGradient id="band">${edge(0, colours[0])}${stops}${edge(1, colours.at(-1))}</linearGradient></defs>` +
      '<rect x="50" width="50" height="100" transform="skewX(-26.6)" fill="url(#band)"/>',
  );
}

/** Lets the band cross a card of this size between two frames. */
const crossing = (width, height, from, to) => {
  const high = (height / 100) * 1.02;
  return {
    anchor: [50, 50, 0],
    scale: [high * 100, high * 100, 100],
    position: moving(
      [from, [Math.round(-50 * high), height / 2, 0]],
      [to, [Math.round(width + 50 * high), height / 2, 0]],
    ),
  };
};

/** A light that runs once around the edge of a slot in `frames`, with its tail behind it. */
const running = (width, height, frames, colour, start) => {
  const light = (length, opacity) => {
    const tail = start - length * 3.6;
    return group('light', [
      roundedBox(width - 8, height - 8, 26),
      drawnUpTo(length, steady([0, tail], [frames, tail + 360])),
      stroke(colour, 7, opacity),
    ]);
  };
  return shapeLayer(
    'running light',
    { position: [width / 2, height / 2, 0] },
    [2, 4, 6, 9, 12, 15, 18, 21, 24, 27].map((length) => light(length, 20)),
  );
};

const WAITING = 101;

/** Plays over a waiting slot without end: the band, lights around the edge, and stars. */
async function waiting(board, { name, width, height, band, edge, stars }) {
  return animation({
    name,
    width,
    height,
    frameRate: 50,
    frames: WAITING,
    assets: [await sheen(board, band)],
    layers: [
      ...stars.map(([x, y, size, colour, from]) =>
        twinkle([x * width, y * height].map(Math.round), { size, colour, from, frames: 44 }),
      ),
      ...edge.map((colour, index) =>
        running(width, height, WAITING, colour, (index * 360) / edge.length),
      ),
      imageLayer('sheen', 'sheen', crossing(width, height, 8, 78)),
    ],
  });
}

const SPARKS = ['#FBFBFB', '#DEFD6A', '#E59DFF', '#B49DFF', '#FFD740'];
const FOIL = [
  ['#FFB3E0', 0.3],
  ['#C9D4FF', 0.55],
  ['#FFFFFF', 0.85],
  ['#B8FFF0', 0.55],
  ['#FDFFC4', 0.3],
];

const gridCta = (board) =>
  waiting(board, {
    name: 'waiting slot',
    width: 279,
    height: 432,
    band: [
      ['#B49DFF', 0.2],
      ['#FFFFFF', 0.4],
      ['#B49DFF', 0.2],
    ],
    edge: ['#FBFBFB', '#DEFD6A'],
    stars: [
      [0.16, 0.14, 260, '#FBFBFB', 0],
      [0.86, 0.26, 200, '#DEFD6A', 22],
      [0.12, 0.72, 180, '#E59DFF', 40],
      [0.84, 0.86, 260, '#FBFBFB', 55],
    ],
  });

const startReward = (board) =>
  waiting(board, {
    name: 'reward of the start',
    width: 273,
    height: 423,
    band: FOIL,
    edge: ['#E59DFF'],
    stars: [
      [0.82, 0.12, 280, '#FBFBFB', 4],
      [0.14, 0.36, 190, '#FFD740', 26],
      [0.88, 0.6, 220, '#FBFBFB', 44],
      [0.2, 0.86, 260, '#FBFBFB', 56],
    ],
  });

const gridReward = (board) =>
  waiting(board, {
    name: 'reward of a grid',
    width: 279,
    height: 432,
    band: FOIL,
    edge: ['#FFFFFF', '#B49DFF'],
    stars: [
      [0.84, 0.14, 280, '#FBFBFB', 10],
      [0.14, 0.46, 220, '#DEFD6A', 0],
      [0.86, 0.78, 240, '#FBFBFB', 50],
      [0.3, 0.9, 180, '#E59DFF', 36],
    ],
  });

/** Light breaks out behind the card that two pairs of cards turn into. */
async function unitGridResult(board) {
  const [width, height] = [750, 960];
  const centre = [width / 2, height / 2];
  const middle = { position: [...centre, 0], anchor: [100, 100, 0] };
  const grow = (...steps) =>
    thrown(...steps.map(([frame, percent]) => [frame, [percent, percent, 100]]));
  const round = (id, stops) => {
    const colours = stops.map(
      ([at, colour, opacity]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    );
    return `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="100" cy="100" r="100">${colours.join('')}</radialGradient>`;
  };
  const light = (id, stops, body) =>
    softImage(board, id, 200, 200, `<defs>${round('light', stops)}</defs>${body}`);
  const disc = '<circle cx="100" cy="100" r="100" fill="url(#light)"/>';
  const ray = (index) => {
    const half = [9, 3, 6, 4][index % 4];
    return `<path d="M100 100L${100 - half} 0H${100 + half}Z" transform="rotate(${index * 15} 100 100)" fill="url(#light)"/>`;
  };
  const ring = (colour, from, line) =>
    shapeLayer(
      'ring',
      { position: [...centre, 0], opacity: steady([from - 1, 0], [from, 100], [from + 20, 0]) },
      [
        group('ring', [
          circle(thrown([from, [60, 60]], [from + 20, [740, 740]])),
          stroke(colour, thrown([from, line], [from + 20, 1])),
        ]),
      ],
    );
  return animation({
    name: 'unit grid result',
    width,
    height,
    frameRate: 29,
    frames: 35,
    assets: [
      await light(
        'core',
        [
          [0, '#FFFFFF', 1],
          [0.3, '#F3EFFF', 0.9],
          [1, '#B49DFF', 0],
        ],
        disc,
      ),
      await light(
        'halo',
        [
          [0, '#8756FF', 0.9],
          [0.45, '#6F2CFF', 0.5],
          [1, '#6F2CFF', 0],
        ],
        disc,
      ),
      await light(
        'rays',
        [
          [0.1, '#E4DEFF', 0.9],
          [0.5, '#B49DFF', 0.5],
          [1, '#8756FF', 0],
        ],
        Array.from({ length: 24 }, (_, index) => ray(index)).join(''),
      ),
    ],
    layers: [
      ...flyingStars(26, {
        centre,
        near: [60, 80],
        far: [360, 460],
        size: [120, 380],
        from: 7,
        frames: 27,
        colours: SPARKS,
        seed: 11,
      }),
      ring('#FBFBFB', 6, 26),
      ring('#DEFD6A', 10, 12),
      imageLayer('core', 'core', {
        ...middle,
        scale: grow([0, 15], [6, 60], [10, 300], [20, 340]),
        opacity: moving([0, 0], [5, 100], [10, 100], [20, 0]),
      }),
      imageLayer('rays', 'rays', {
        ...middle,
        rotation: steady([0, -20], [34, 25]),
        scale: grow([2, 40], [10, 330], [34, 370]),
        opacity: moving([2, 0], [8, 100], [18, 80], [34, 0]),
      }),
      imageLayer('halo', 'halo', {
        ...middle,
        scale: grow([0, 40], [10, 350], [34, 370]),
        opacity: moving([0, 0], [8, 100], [16, 100], [34, 0]),
      }),
    ],
  });
}

/** How each is drawn, by file name. */
export const cardLights = {
  grid_cta_effect: gridCta,
  start_reward_effect: startReward,
  grid_reward_effect: gridReward,
  unit_grid_result: unitGridResult,
};
