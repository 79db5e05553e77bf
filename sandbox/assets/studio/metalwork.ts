/*
 * Paints the parts of a badge onto a canvas pen: metal plates, enamel, raised signs, silk bands,
 * ribbon tails and laurels. Metal parts look up their tones by name and get depth from layers:
 * something dark and shifted first, then the face, then a bevel clipped to the shape. Ribbon and
 * enamel take a plain colour instead and derive their lighter and darker shades from it. Nearly
 * every size is a fraction of the reach, width or radius passed in, so a part keeps its look at
 * any scale. Later calls paint over earlier ones, so a plate has to come before its enamel and its
 * sign.
 */
import { alpha, deepen, linear, mix, radial, scoped, soft, type Pen, type Point } from './brush';

// Metal, enamel and ribbon, from which badges are made. Shapes lie around the origin, and the light
// falls from the upper left.

export type Metal = 'gold' | 'silver' | 'rose';

/**
 * Ordered from brightest to darkest. The faces use the first four; the deepest is kept for edges,
 * bevels and the shadow under a raised sign.
 */
interface Tones {
  shine: string;
  light: string;
  base: string;
  shade: string;
  deep: string;
}

const tones: Readonly<Record<Metal, Tones>> = {
  gold: {
    shine: '#fffbe6',
    light: '#ffe98f',
    base: '#f7c02f',
    shade: '#b8700c',
    deep: '#5f3204',
  },
  silver: {
    shine: '#ffffff',
    light: '#eaf0f6',
    base: '#b4c0cc',
    shade: '#6b7786',
    deep: '#2e3642',
  },
  rose: {
    shine: '#fff4ee',
    light: '#ffd3c0',
    base: '#f0a08a',
    shade: '#a85548',
    deep: '#54201c',
  },
};

/** Polished metal: bands of light across the shape. */
const polish = (pen: Pen, reach: number, { shine, light, base, shade }: Tones) =>
  linear(
    pen,
    [-reach * 0.75, -reach],
    [reach * 0.75, reach],
    [
      [0, shine],
      [0.2, light],
      [0.42, base],
      [0.52, light],
      [0.6, base],
      [0.86, shade],
      [1, base],
    ],
  );

/** Turned metal: light in four beams around the middle. */
function turned(pen: Pen, { shine, light, base, shade }: Tones) {
  // The sweep starts at minus 135 degrees, which on a canvas is the upper left, so the brightest
  // colour faces the light.
  const sheen = pen.createConicGradient(-Math.PI * 0.75, 0, 0);
  // First and last must be the same colour, since they meet where the circle closes; otherwise a
  // hard seam would show.
  const beams = [shine, base, light, shade, light, base, shade, light, shine];
  // Nine colours leave eight gaps, so the stops fall at 0, 0.125, 0.25 and so on up to exactly 1,
  // the highest a gradient accepts.
  for (const [at, colour] of beams.entries()) sheen.addColorStop(at / (beams.length - 1), colour);
  return sheen;
}

interface Plate {
  metal: Metal;
  /**
   * Distance from the origin to the rim; gradients, bevel and shadow are all measured by it, so it
   * should match the path.
   */
  reach: number;
  /** How far its edge can be seen from below. */
  thick?: number;
  isTurned?: boolean;
}

/** A plate cut from metal, with its edge, its bevel and its shadow. */
export function plate(
  pen: Pen,
  path: Path2D,
  { metal, reach, thick = 4, isTurned = false }: Plate,
) {
  const tone = tones[metal];
  scoped(pen, () => {
    // The same outline is filled lower down first; the face then covers all of it but a strip at
    // the bottom, which reads as the plate's thickness.
    pen.translate(0, thick);
    pen.shadowColor = 'rgba(4,2,16,0.55)';
    // Canvas shadows ignore the pen's transform, so blur and offset are scaled by hand. With a
    // reach of 100 on a pen scaled twofold the blur is 100 * 0.12 * 2 = 24 pixels.
    pen.shadowBlur = reach * 0.12 * pen.getTransform().a;
    pen.shadowOffsetY = reach * 0.05 * pen.getTransform().a;
    pen.fillStyle = linear(
      pen,
      [-reach, 0],
      [reach, 0],
      [
        [0, tone.shade],
        [0.3, tone.base],
        [0.55, tone.shade],
        [1, tone.deep],
      ],
    );
    pen.fill(path);
  });
  pen.fillStyle = isTurned ? turned(pen, tone) : polish(pen, reach, tone);
  pen.fill(path);
  scoped(pen, () => {
    pen.clip(path);
    // A stroke straddles its path and the clip hides the outer half, so only half this width is
    // seen: 4.25 of 8.5 for a reach of 100.
    pen.lineWidth = reach * 0.085;
    pen.strokeStyle = linear(
      pen,
      [-reach * 0.7, -reach * 0.9],
      [reach * 0.7, reach * 0.9],
      [
        [0, tone.shine],
        [0.35, alpha(tone.light, 0.6)],
        [0.65, alpha(tone.shade, 0.6)],
        [1, tone.deep],
      ],
    );
    pen.stroke(path);
  });
}

/** Glass melted into a hollow of the plate. */
export function enamel(pen: Pen, path: Path2D, reach: number, colour: string) {
  // Serves both as the far end of the glass gradient and as the rim's shadow, so the two blend.
  const dark = mix(deepen(colour), '#12042e', 0.45);
  scoped(pen, () => {
    pen.clip(path);
    pen.fillStyle = radial(pen, [-reach * 0.25, -reach * 0.35], reach * 1.7, [
      [0, mix(colour, '#ffffff', 0.3)],
      [0.4, colour],
      [1, dark],
    ]);
    pen.fill(path);
    // The rim throws its shadow onto the glass.
    soft(pen, reach * 0.05, () => {
      pen.lineWidth = reach * 0.14;
      pen.strokeStyle = alpha(dark, 0.85);
      // Moved away from the light, the stroke reaches deeper inside the upper rim than the lower.
      // For a reach of 100 its half width of 7 becomes about 12 at the top and 2 at the bottom.
      pen.translate(reach * 0.03, reach * 0.05);
      pen.stroke(path);
    });
    pen.beginPath();
    // The gloss: a tilted oval mostly above the middle, cut off by the clip. Its lower side ends
    // near the height where the white has almost faded out.
    pen.ellipse(-reach * 0.18, -reach * 0.72, reach * 1.05, reach * 0.62, -0.22, 0, Math.PI * 2);
    pen.fillStyle = linear(
      pen,
      [0, -reach],
      [0, -reach * 0.1],
      [
        [0, 'rgba(255,255,255,0.5)'],
        [1, 'rgba(255,255,255,0.04)'],
      ],
    );
    pen.fill();
  });
}

/** A sign that stands out from the ground in metal. */
export function raised(pen: Pen, path: Path2D, metal: Metal, reach: number) {
  const tone = tones[metal];
  scoped(pen, () => {
    pen.translate(reach * 0.04, reach * 0.08);
    // Drawn before the face, so only the part that sticks out to the lower right remains visible.
    pen.fillStyle = alpha(tone.deep, 0.85);
    pen.fill(path);
  });
  pen.fillStyle = polish(pen, reach, tone);
  pen.fill(path);
  scoped(pen, () => {
    pen.clip(path);
    pen.lineWidth = reach * 0.07;
    // Clear in the middle, so the bevel shows chiefly at the lit upper left and the shaded lower
    // right.
    pen.strokeStyle = linear(
      pen,
      [-reach, -reach],
      [reach, reach],
      [
        [0, tone.shine],
        [0.5, alpha(tone.light, 0)],
        [1, tone.shade],
      ],
    );
    pen.stroke(path);
  });
}

/** A band of silk between two points, with a light stripe along its middle. */
export function band(pen: Pen, from: Point, to: Point, width: number, colour: string) {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const dark = mix(deepen(colour), '#12042e', 0.3);
  scoped(pen, () => {
    pen.translate(...from);
    // From here the x axis runs along the band, so each stripe is an upright rectangle whatever
    // the direction.
    pen.rotate(Math.atan2(to[1] - from[1], to[0] - from[0]));
    const stripe = (half: number, stops: readonly (readonly [number, string])[]) => {
      pen.fillStyle = linear(pen, [0, 0], [length, 0], stops);
      pen.fillRect(0, -half, length, half * 2);
    };
    stripe(width / 2, [
      [0, colour],
      [0.35, mix(colour, '#ffffff', 0.25)],
      [1, dark],
    ]);
    stripe(width * 0.3, [
      [0, '#ffffff'],
      [1, mix(colour, '#ffffff', 0.45)],
    ]);
    stripe(width * 0.18, [
      [0, colour],
      [0.35, mix(colour, '#ffffff', 0.2)],
      [1, dark],
    ]);
  });
}

/** The end of a ribbon, hanging from the origin with a notch cut into it. */
export function tail(pen: Pen, turn: number, width: number, length: number, colour: string) {
  scoped(pen, () => {
    // Degrees; a positive turn swings the hanging end to the left, as the canvas's y axis points
    // down.
    pen.rotate((turn * Math.PI) / 180);
    const half = width / 2;
    pen.beginPath();
    // On an empty path the first lineTo only sets the starting point. The fourth corner is the
    // notch: at width 50 and length 120 it lies at 120 - 21 = 99.
    for (const [x, y] of [
      [-half, 0],
      [half, 0],
      [half, length],
      [0, length - width * 0.42],
      [-half, length],
    ] as const)
      pen.lineTo(x, y);
    pen.closePath();
    pen.shadowColor = 'rgba(4,2,16,0.5)';
    // A mirrored pen has a negative scale, and the canvas ignores a negative blur.
    pen.shadowBlur = width * 0.2 * Math.abs(pen.getTransform().a);
    pen.fillStyle = linear(
      pen,
      [-half, 0],
      [half, length],
      [
        [0, mix(deepen(colour), '#12042e', 0.35)],
        [0.45, colour],
        [0.65, mix(colour, '#ffffff', 0.35)],
        [1, colour],
      ],
    );
    pen.fill();
    // Otherwise the hem lines below would throw shadows of their own onto the silk.
    pen.shadowColor = 'transparent';
    pen.lineWidth = width * 0.05;
    pen.strokeStyle = alpha('#ffffff', 0.55);
    for (const side of [-1, 1]) {
      pen.beginPath();
      pen.moveTo(side * half * 0.74, 0);
      // Stops just short of the slanting cut, which at this distance from the middle lies about
      // 0.11 of the width above the tips.
      pen.lineTo(side * half * 0.74, length - width * 0.14);
      pen.stroke();
    }
  });
}

/** Two branches of leaves, from below up along a circle. */
export function laurel(pen: Pen, radius: number, metal: Metal, leaves = 8) {
  // The stalk is at the origin and the tip points up, so turning the pen turns the leaf about its
  // stalk.
  const leaf = new Path2D('M0 0C8 -6 10 -17 0 -27C-10 -17 -8 -6 0 0Z');
  for (const side of [-1, 1])
    for (let at = 0; at < leaves; at += 1)
      for (const lean of [-1, 1])
        scoped(pen, () => {
          pen.scale(side, 1);
          // Runs from 0.46 to -0.26 of a half turn, from almost straight below to the upper right;
          // the mirrored pen makes the left branch. Needs at least two leaves, as one would divide
          // zero by zero.
          const angle = Math.PI * (0.46 - (at / (leaves - 1)) * 0.72);
          pen.translate(Math.cos(angle) * radius, Math.sin(angle) * radius);
          // Turning by the angle alone lays the leaf along the circle, pointing upwards; the lean
          // spreads each pair by about 35 degrees to either side.
          pen.rotate(angle - (lean * Math.PI) / 5.2);
          // Leaves shrink towards the top: at radius 78 from 1.02 down to 0.775 for the eighth.
          const size = (radius / 78) * (1.02 - at * 0.035);
          pen.scale(size, size);
          raised(pen, leaf, metal, 18);
        });
}
