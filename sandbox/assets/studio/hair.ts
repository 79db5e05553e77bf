/*
 * Draws hair as separate locks, each a tapering shape around a curved middle line. `drawFan`
 * blends two guiding spines into a row of locks and hands each to `drawLock`, which samples the
 * spine with `bend`, maps the points through `at` and paints fill, shade, light, outline and
 * strands in that order. One random source runs through it all, so an added or removed draw
 * changes every lock after it.
 */
import {
  alpha,
  between,
  clamp,
  deepen,
  lerp,
  linear,
  mix,
  type Chance,
  type Pen,
  type Point,
} from './brush';

export interface HairTone {
  base: string;
  /** Colour that the ends run into. */
  tip?: string;
  /** Colour of the light on it. */
  sheen?: string;
  /** How much the light catches it, 0 to 1. */
  gloss?: number;
}

/** Four points bend once, seven bend twice. */
export type Spine = readonly Point[];
/**
 * Applied to the points of the middle line only. A lock's width is added afterwards, so it is not
 * squeezed or turned by the mapping.
 */
export type At = (x: number, y: number) => Point;

export interface LockStyle {
  width: number;
  /** Part of the length where the light sits. */
  shine?: number;
  /**
   * `wave` is how far the lock sways sideways at its tip, `waves` how many full swings it makes on
   * the way.
   */
  wave?: number;
  waves?: number;
  /** Above 1 keeps the lock broad until close to its tip. */
  blunt?: number;
  /** Darker for what lies beneath. */
  depth?: number;
}

/**
 * Chains cubic Bézier curves that share every third point. With seven points, 0.75 falls halfway
 * along the second curve, points 3 to 6.
 */
const bend = (spine: Spine, along: number): Point => {
  const curves = (spine.length - 1) / 3;
  // Without the limit, `along` = 1 would ask for a curve past the last one; so it becomes the end
  // of the last.
  const curve = Math.min(curves - 1, Math.floor(along * curves));
  const t = along * curves - curve;
  const u = 1 - t;
  const at = (point: number, axis: 0 | 1) => spine[curve * 3 + point]![axis];
  const part = (n: 0 | 1) =>
    u ** 3 * at(0, n) + 3 * u * u * t * at(1, n) + 3 * u * t * t * at(2, n) + t ** 3 * at(3, n);
  return [part(0), part(1)];
};

/** One lock: a tapering leaf of hair with its own strands, light and shade. */
export function drawLock(
  pen: Pen,
  at: At,
  spine: Spine,
  tone: HairTone,
  style: LockStyle,
  next: Chance,
) {
  const { width, shine = 0.3, wave = 0, waves = 2, blunt = 1.6, depth = 0 } = style;
  const steps = spine.length > 4 ? 40 : 26;
  const phase = between(next, -0.5, 0.5);
  const middle: Point[] = [];
  for (let step = 0; step <= steps; step += 1) {
    const t = step / steps;
    const [x, y] = bend(spine, t);
    // The direction comes from a point slightly before and one slightly after. Where they coincide
    // the length is 0, and 1 takes its place to avoid dividing by zero.
    const [nx, ny] = bend(spine, Math.min(1, t + 0.02));
    const [px, py] = bend(spine, Math.max(0, t - 0.02));
    const length = Math.hypot(nx - px, ny - py) || 1;
    // Grows with `t`, so the root stays fixed and the tip swings the most.
    const sway = Math.sin((t * waves + phase) * Math.PI * 2) * wave * t;
    middle.push(at(x - ((ny - py) / length) * sway, y + ((nx - px) / length) * sway));
  }
  // Taken from the mapped points, since `at` may have changed the directions. The two ends have
  // just one neighbour and use themselves as the other.
  const normals = middle.map((_, i): Point => {
    const a = middle[Math.max(0, i - 1)]!;
    const b = middle[Math.min(steps, i + 1)]!;
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return [-(b[1] - a[1]) / length, (b[0] - a[0]) / length];
  });
  // Roots lie close together, so that the crown stays round.
  const half = (t: number) =>
    (width / 2) *
    Math.min(1, 0.25 + t * 9) *
    (0.62 + 0.38 * Math.sin(Math.min(1, t * 1.6) * Math.PI * 0.5)) *
    (1 - t ** (blunt * 2)) ** 0.8;
  // Offset 0 is the middle line, -1 and 1 are the two edges. A lock 60 wide with the usual `blunt`
  // measures about 4.7 from middle to edge at the root and 27 halfway, then closes to 0 at the
  // tip.
  const edge = (i: number, offset: number): Point => {
    const w = half(i / steps) * offset;
    return [middle[i]![0] + normals[i]![0] * w, middle[i]![1] + normals[i]![1] * w];
  };

  const gloss = tone.gloss ?? 0.6;
  const ink = mix(mix(tone.base, '#3a0f3a', 0.35), '#0a0510', 0.66);
  // Greater depth pulls the colour towards its deep shade and then towards ink, so the locks
  // beneath recede.
  const base = mix(
    mix(tone.base, deepen(tone.base), Math.min(1, depth * 1.3 + between(next, 0, 0.16))),
    ink,
    depth * 0.4,
  );
  const shade = mix(mix(base, deepen(base), 0.72), ink, 0.1);
  const tip = mix(tone.tip ?? mix(tone.base, '#ffffff', 0.05), ink, depth * 0.6);
  const [from, to] = [middle[0]!, middle[steps]!];
  // Lays a closed path down one side and back up the other; filling is left to the caller. `one`
  // and `other` receive the part of this stretch, from 0 to 1, not of the whole lock.
  const ribbon = (
    first: number,
    last: number,
    one: (t: number) => number,
    other: (t: number) => number,
  ) => {
    const part = (i: number) => (i - first) / Math.max(1, last - first);
    pen.beginPath();
    pen.moveTo(...edge(first, one(0)));
    for (let i = first + 1; i <= last; i += 1) pen.lineTo(...edge(i, one(part(i))));
    for (let i = last; i >= first; i -= 1) pen.lineTo(...edge(i, other(part(i))));
    pen.closePath();
  };

  ribbon(
    0,
    steps,
    () => 1,
    () => -1,
  );
  pen.fillStyle = linear(pen, from, to, [
    [0, shade],
    [0.2, base],
    [0.55, base],
    [1, tip],
  ]);
  pen.fill();

  // A crisp shade along one edge, then the light that lies across every lock at the same height.
  const turn = next() * 0.5;
  // The inner border swings from -0.1 at both ends to at most -0.6 in the middle, so the shade is
  // narrowest there.
  ribbon(
    0,
    steps,
    (t) => -0.1 - turn * Math.sin(t * Math.PI),
    () => -1,
  );
  pen.fillStyle = linear(pen, from, to, [
    [0, alpha(shade, 0.95)],
    [0.7, alpha(shade, 0.8)],
    [1, alpha(mix(tip, ink, 0.35), 0.75)],
  ]);
  pen.fill();
  // Locks that lie deep get no light at all.
  if (gloss > 0 && depth < 0.5) {
    const streaks = Math.max(1, Math.round(width / 13));
    const light = mix(base, mix(tone.sheen ?? '#ffffff', '#ffffff', 0.45), 0.52);
    for (let streak = 0; streak < streaks; streak += 1) {
      // Spreads the streaks from near one edge to -0.5, away from the shaded side. A width of 60
      // gives five, centred between about 0.69 and -0.37.
      const middleOf = lerp(0.82, -0.5, (streak + 0.5) / streaks);
      const reach = between(next, 0.05, 0.12);
      const slip = between(next, -0.025, 0.025);
      // With a shine of 0.3, a reach of 0.1, no slip and 40 steps, the streak runs from step 8 to
      // 17. The sine below narrows it to a point at both ends.
      const first = Math.round(steps * clamp(shine + slip - reach));
      const last = Math.round(steps * clamp(shine + slip + reach * 1.2));
      const half = between(next, 0.5, 0.95) / streaks;
      ribbon(
        first,
        last,
        (t) => middleOf + half * Math.sin(t * Math.PI),
        (t) => middleOf - half * Math.sin(t * Math.PI),
      );
      pen.fillStyle = alpha(light, gloss * (1.1 - depth));
      pen.fill();
    }
  }
  // Where one lock ends and the next begins.
  pen.beginPath();
  // The line begins a quarter to half of the way down, so the roots melt together. It then rounds
  // the tip and climbs the other edge for the last 18%.
  const root = Math.floor(steps * between(next, 0.25, 0.5));
  pen.moveTo(...edge(root, -1));
  for (let i = root + 1; i <= steps; i += 1) pen.lineTo(...edge(i, -1));
  for (let i = steps; i >= steps * 0.82; i -= 1) pen.lineTo(...edge(i, 1));
  pen.lineWidth = 1.5;
  pen.strokeStyle = alpha(ink, 0.6);
  pen.stroke();
  // Locks narrower than 7 get no strands.
  const strands = Math.round(width / 14);
  for (let strand = 0; strand < strands; strand += 1) {
    const offset = between(next, -0.7, 0.8);
    const start = Math.floor(next() * steps * 0.4);
    const end = Math.min(steps, start + Math.floor(steps * between(next, 0.3, 0.7)));
    pen.beginPath();
    pen.moveTo(...edge(start, offset));
    for (let i = start + 1; i <= end; i += 1) pen.lineTo(...edge(i, offset));
    pen.lineWidth = between(next, 0.8, 1.7);
    pen.strokeStyle = next() > 0.5 ? alpha(ink, 0.3) : alpha(mix(base, '#ffffff', 0.35), 0.45);
    pen.stroke();
  }
}

export interface FanStyle extends LockStyle {
  count: number;
  jitter?: number;
}

/** Locks spread evenly between two guiding ones, drawn from the first to the second. */
export function drawFan(
  pen: Pen,
  at: At,
  first: Spine,
  last: Spine,
  tone: HairTone,
  style: FanStyle,
  next: Chance,
) {
  const { count, jitter = 5, depth = 0 } = style;
  // What shows between the locks.
  pen.beginPath();
  // The ground stops at 20/25 of the length, so between the loose tips one sees through.
  for (let step = 0; step <= 20; step += 1) pen.lineTo(...at(...bend(first, step / 25)));
  for (let step = 20; step >= 0; step -= 1) pen.lineTo(...at(...bend(last, step / 25)));
  pen.fillStyle = mix(deepen(tone.base), '#0a0510', depth * 0.5);
  pen.fill();
  for (let lock = 0; lock < count; lock += 1) {
    // A single lock lies halfway between the guides, which also avoids dividing by zero. Five lie
    // at 0, 0.25, 0.5, 0.75 and 1.
    const part = count === 1 ? 0.5 : lock / (count - 1);
    // Both guides need the same number of points, as they are blended pair by pair.
    const spine = first.map((point, index): Point => {
      const other = last[index]!;
      // Roots stay exactly in place and the tips stray the most: with four points and a jitter of
      // 5, the limits are 0, 1.7, 3.3 and 5.
      const loose = (jitter * index) / (first.length - 1);
      return [
        lerp(point[0], other[0], part) + between(next, -loose, loose),
        lerp(point[1], other[1], part) + between(next, -loose, loose) * 1.4,
      ];
    });
    drawLock(
      pen,
      at,
      spine,
      tone,
      {
        ...style,
        width: style.width * between(next, 0.8, 1.25),
        shine: (style.shine ?? 0.3) + between(next, -0.03, 0.03),
      },
      next,
    );
  }
}

/**
 * A side of -1 flips the spine, 1 leaves it. Only the points are mirrored, not the light: under
 * the same mapping, a lock hanging straight down keeps its shaded edge on the same side of the
 * picture.
 */
export const mirrored = (spine: Spine, side: number) => spine.map(([x, y]): Point => [x * side, y]);
