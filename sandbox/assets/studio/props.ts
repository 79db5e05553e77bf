/*
 * Paints cards, coins, badges, glows and stars onto a pen that the caller provides. The measures
 * of a prop are fractions of one radius, width or size, so its proportions hold at any scale.
 * Cards, coins and badges move the origin to their centre first and draw around it. Their order of
 * strokes and fills matters, because faces cover edges and signs lie on top.
 */
import { TAVIO_MARK } from '../marks';
import {
  alpha,
  between,
  chance,
  linear,
  mix,
  radial,
  scoped,
  type Pen,
  type Point,
  type Stops,
} from './brush';
import { star } from './scenes';

// Things that the slides are built from: cards in the air, tokens, badges.

export const VIOLET = '#8756ff';
export const LILAC = '#b49dff';

const GOLD: Stops = [
  [0, '#fff7d9'],
  [0.3, '#ffe173'],
  [0.65, '#ffc900'],
  [1, '#ff9c09'],
];

/**
 * The colour fades to nothing at the radius, so the square that is filled shows no edge. An
 * opacity of 0.55 has dropped to 0.22 halfway out. The pen keeps this fill style afterwards.
 */
export function halo(pen: Pen, at: Point, radius: number, colour: string, opacity = 0.55) {
  pen.fillStyle = radial(pen, at, radius, [
    [0, alpha(colour, opacity)],
    [0.5, alpha(colour, opacity * 0.4)],
    [1, alpha(colour, 0)],
  ]);
  pen.fillRect(at[0] - radius, at[1] - radius, radius * 2, radius * 2);
}

/**
 * `at` is the centre of the card, and its height follows from `width`.
 */
export interface Held {
  at: Point;
  width: number;
  /** Degrees, clockwise. */
  turn?: number;
  /** Slant of the card's upright edges. */
  slant?: number;
  /**
   * Colour of a glow around the card; without it the card casts a black shadow downwards.
   */
  light?: string;
}

/** A card in the air, with its shadow and a light on its edge. */
export function holdCard(pen: Pen, card: Pen, held: Held) {
  // Cards are 11 to 17, so a width of 220 gives a height of 340. A card canvas of another shape
  // would be stretched to that.
  const height = (held.width * 17) / 11;
  scoped(pen, () => {
    pen.translate(...held.at);
    pen.rotate(((held.turn ?? 0) * Math.PI) / 180);
    // Moves a point down by `slant` times its x and leaves x alone: with 0.1, a point 110 right of
    // the centre sinks by 11. It comes after the turn in code, so it acts along the card's own
    // axes.
    pen.transform(1, held.slant ?? 0, 0, 1, 0, 0);
    pen.imageSmoothingQuality = 'high';
    scoped(pen, () => {
      pen.shadowColor = alpha(held.light ?? '#000000', 0.75);
      pen.shadowBlur = held.width * 0.16;
      // Canvas shadows ignore the pen's transform, so the offset points straight down however the
      // card is turned.
      pen.shadowOffsetY = held.light ? 0 : held.width * 0.08;
      pen.drawImage(card.canvas, -held.width / 2, -height / 2, held.width, height);
    });
    pen.beginPath();
    pen.roundRect(-held.width / 2, -height / 2, held.width, height, held.width * 0.04);
    pen.lineWidth = held.width * 0.008;
    pen.strokeStyle = linear(
      pen,
      [-held.width / 2, -height / 2],
      [held.width / 2, height / 2],
      [
        [0, 'rgba(255,255,255,0.95)'],
        [0.35, 'rgba(255,255,255,0.15)'],
        [0.7, 'rgba(255,255,255,0)'],
        [1, 'rgba(255,255,255,0.6)'],
      ],
    );
    pen.stroke();
  });
}

const vuno = new Path2D(TAVIO_MARK);

/** A Vuno coin. `tilt` 1 faces the viewer, 0 lies flat. */
export function coin(pen: Pen, at: Point, radius: number, tilt = 0.9, turn = 0) {
  // The flatter the coin lies, the more of its edge shows. For radius 100 that is 36 at tilt 0,
  // about 19 at 0.9 and 14.4 at 1, where the cap of 0.96 keeps a rim visible.
  const thick = radius * 0.3 * Math.sqrt(1 - Math.min(0.96, tilt) ** 2) + radius * 0.06;
  const disc = (r: number, from: Point, to: Point, stops: Stops) => {
    pen.beginPath();
    pen.ellipse(0, 0, r, r * tilt, 0, 0, Math.PI * 2);
    pen.fillStyle = linear(pen, from, to, stops);
    pen.fill();
  };
  scoped(pen, () => {
    pen.translate(...at);
    pen.rotate((turn * Math.PI) / 180);
    pen.beginPath();
    pen.ellipse(0, thick, radius, radius * tilt, 0, 0, Math.PI);
    // Runs back along the lower half of the upper ellipse, so the path encloses just the band
    // between the two arcs, which is the coin's edge.
    pen.ellipse(0, 0, radius, radius * tilt, 0, Math.PI, 0, true);
    pen.fillStyle = linear(
      pen,
      [-radius, 0],
      [radius, 0],
      [
        [0, '#ff9c09'],
        [0.35, '#ffd740'],
        [0.6, '#ff8c05'],
        [1, '#a34e00'],
      ],
    );
    pen.fill();
    // Coins in a pile stand out from each other.
    pen.lineWidth = radius * 0.03;
    pen.strokeStyle = alpha('#8a3c00', 0.7);
    pen.stroke();
    disc(radius, [-radius * 0.8, -radius], [radius * 0.8, radius], GOLD);
    // The gradient runs the other way from the outer disc's, light at the bottom right, which
    // makes the inner disc look sunken.
    disc(
      radius * 0.8,
      [radius * 0.8, radius],
      [-radius * 0.8, -radius],
      [
        [0, '#ffe173'],
        [0.5, '#ffb802'],
        [1, '#ff8c05'],
      ],
    );
    // The mark is drawn in its own units, 2.28 pixels each for radius 100, and squashed by `tilt`
    // like the discs. The shift after it brings the mark's middle to the origin.
    pen.scale(radius * 0.0228, radius * 0.0228 * tilt);
    pen.translate(-31.2, -30);
    pen.fillStyle = '#c96500';
    pen.fill(vuno);
    // A second, brighter copy slightly up and to the left leaves a dark rim of the first, so the
    // mark looks raised.
    pen.translate(-1, -1.8);
    pen.fillStyle = linear(pen, [10, 10], [54, 54], GOLD);
    pen.fill(vuno);
  });
}

export function sparkle(pen: Pen, seed: string, count: number, size: number) {
  const next = chance(seed);
  for (let at = 0; at < count; at += 1) {
    const angle = next() * Math.PI * 2;
    // Keeps the stars in a ring: for size 400 they lie 120 to 188 from the centre, which leaves
    // the middle free.
    const away = between(next, 0.3, 0.47) * size;
    star(
      pen,
      size / 2 + Math.cos(angle) * away,
      size / 2 + Math.sin(angle) * away,
      between(next, 0.006, 0.024) * size,
      at % 3 ? '#ffffff' : LILAC,
      0.95,
    );
  }
}

/** White signs on round badges. */
const signs = {
  // Sets no stroke colour and relies on the white that `badge` leaves on the pen, as `clock` does.
  tick(pen: Pen, radius: number) {
    pen.beginPath();
    pen.moveTo(-radius * 0.42, radius * 0.02);
    pen.lineTo(-radius * 0.1, radius * 0.34);
    pen.lineTo(radius * 0.44, -radius * 0.3);
    pen.lineWidth = radius * 0.22;
    pen.stroke();
  },
  heart(pen: Pen, radius: number) {
    const s = radius * 0.52;
    pen.beginPath();
    pen.moveTo(0, s * 0.95);
    pen.bezierCurveTo(-s * 1.5, -s * 0.1, -s * 0.8, -s * 1.2, 0, -s * 0.4);
    pen.bezierCurveTo(s * 0.8, -s * 1.2, s * 1.5, -s * 0.1, 0, s * 0.95);
    pen.fillStyle = '#ffffff';
    pen.fill();
  },
  clock(pen: Pen, radius: number) {
    pen.beginPath();
    pen.arc(0, 0, radius * 0.56, 0, Math.PI * 2);
    // Moving first starts a new line, so nothing joins the dial to the hands.
    pen.moveTo(0, -radius * 0.34);
    pen.lineTo(0, 0);
    pen.lineTo(radius * 0.24, radius * 0.16);
    pen.lineWidth = radius * 0.14;
    pen.stroke();
  },
  pin(pen: Pen, radius: number) {
    pen.save();
    pen.rotate(Math.PI / 5);
    pen.scale(radius * 0.046, radius * 0.046);
    pen.fillStyle = '#ffffff';
    pen.fill(new Path2D('M-6 -13H6V-10H4V-3L8 1V4H1.2V14H-1.2V4H-8V1L-4 -3V-10H-6Z'));
    pen.restore();
  },
};

export function badge(
  pen: Pen,
  at: Point,
  radius: number,
  sign: keyof typeof signs,
  colour = VIOLET,
) {
  scoped(pen, () => {
    pen.translate(...at);
    pen.shadowColor = alpha(colour, 0.8);
    pen.shadowBlur = radius * 0.6;
    pen.beginPath();
    pen.arc(0, 0, radius, 0, Math.PI * 2);
    pen.fillStyle = linear(
      pen,
      [-radius, -radius],
      [radius, radius],
      [
        [0, mix(colour, '#ffffff', 0.35)],
        [1, mix(colour, '#1a0650', 0.25)],
      ],
    );
    pen.fill();
    // The glow belongs to the disc alone; left on, it would also surround the ring and the sign.
    pen.shadowBlur = 0;
    pen.lineWidth = radius * 0.1;
    pen.strokeStyle = alpha('#ffffff', 0.9);
    pen.stroke();
    // Has to come last: the sign counts from the badge's centre and draws with the stroke style of
    // the ring.
    signs[sign](pen, radius);
  });
}
