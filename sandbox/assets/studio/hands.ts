import { alpha, linear, mix, scoped, type Pen, type Point } from './brush';
import type { Skin } from './face';

// A hand around its wrist, fingers up, thumb to the left. It is as long as the face is wide.

export type Gesture = 'open' | 'peace' | 'heart' | 'point' | 'fist' | 'hold';

/** Draws what a hand holds, around the middle of its grip. */
export type Held = (pen: Pen) => void;

type Line = readonly Point[];

const KNUCKLES: readonly Point[] = [
  [-21, -58],
  [-7, -62],
  [7, -60],
  [20, -54],
];
const LONG = [50, 57, 52, 40];

/** Fingers that are stretched, by their lean in degrees; the others lie in the palm. */
const stretched: Readonly<Record<Gesture, readonly (number | null)[]>> = {
  open: [-14, -4, 6, 18],
  peace: [-15, 13, null, null],
  heart: [null, null, null, null],
  point: [-3, null, null, null],
  fist: [null, null, null, null],
  hold: [null, null, null, null],
};

const thumbs: Readonly<Record<Gesture, Line>> = {
  open: [
    [-20, -20],
    [-40, -42],
    [-52, -64],
  ],
  peace: [
    [-20, -20],
    [-20, -36],
    [6, -44],
  ],
  heart: [
    [-20, -20],
    [-34, -50],
    [-14, -88],
  ],
  point: [
    [-20, -20],
    [-20, -36],
    [2, -42],
  ],
  fist: [
    [-20, -20],
    [-20, -38],
    [8, -40],
  ],
  hold: [
    [-20, -14],
    [-26, -34],
    [-14, -54],
  ],
};

function stroke(pen: Pen, line: Line, width: number, colour: string | CanvasGradient) {
  pen.beginPath();
  pen.moveTo(...line[0]!);
  if (line.length === 3) pen.quadraticCurveTo(...line[1]!, ...line[2]!);
  else pen.lineTo(...line[1]!);
  pen.lineWidth = width;
  pen.strokeStyle = colour;
  pen.stroke();
}

export function drawHand(pen: Pen, skin: Skin, gesture: Gesture, held?: Held) {
  const ink = mix(skin.deep, '#1a0a1a', 0.35);
  const tone = linear(
    pen,
    [-30, -110],
    [30, 0],
    [
      [0, skin.light],
      [0.5, skin.base],
      [1, mix(skin.base, skin.shade, 0.6)],
    ],
  );
  const finger = (line: Line, width: number) => {
    stroke(pen, line, width + 3.4, ink);
    stroke(pen, line, width, tone);
  };
  const palm = new Path2D();
  palm.moveTo(-17, 6);
  palm.bezierCurveTo(-24, -8, -34, -30, -29, -58);
  palm.bezierCurveTo(-14, -70, 16, -70, 28, -54);
  palm.bezierCurveTo(32, -30, 22, -10, 17, 6);

  scoped(pen, () => {
    pen.lineCap = 'round';
    pen.lineJoin = 'round';
    const straight = stretched[gesture].flatMap((lean, at): Line[] => {
      if (lean === null) return [];
      const [x, y] = KNUCKLES[at]!;
      const angle = (lean * Math.PI) / 180;
      return [
        [
          [x, y + 8],
          [x + Math.sin(angle) * LONG[at]!, y - Math.cos(angle) * LONG[at]!],
        ],
      ];
    });
    // One outline around palm and stretched fingers, so that no line parts them.
    for (const line of straight) stroke(pen, line, 18.4, ink);
    pen.lineWidth = 3.4;
    pen.strokeStyle = ink;
    pen.stroke(palm);
    for (const line of straight) stroke(pen, line, 15, tone);
    pen.fillStyle = tone;
    pen.fill(palm);

    if (held) {
      scoped(pen, () => {
        pen.translate(0, -36);
        held(pen);
      });
      // Fingers close around it from the right.
      for (let at = 0; at < 4; at += 1)
        finger(
          [
            [26, -56 + at * 14],
            [4, -60 + at * 14],
            [-12 + at * 2, -54 + at * 14],
          ],
          14,
        );
      return;
    }
    if (gesture === 'open') {
      pen.beginPath();
      pen.moveTo(-8, -14);
      pen.quadraticCurveTo(-12, -36, -24, -42);
      pen.lineWidth = 1.8;
      pen.strokeStyle = alpha(skin.deep, 0.4);
      pen.stroke();
    }
    stretched[gesture].forEach((lean, at) => {
      if (lean !== null) return;
      const [x, y] = KNUCKLES[at]!;
      // For a heart, the first finger crosses the thumb.
      if (gesture === 'heart' && at === 0)
        finger(
          [
            [x + 4, y],
            [x - 2, y - 28],
            [x - 14, y - 34],
          ],
          14,
        );
      else
        finger(
          [
            [x, y + 2],
            [x - 1, y + 24],
          ],
          14,
        );
    });
    const thumb = thumbs[gesture];
    finger(thumb, 16);
    // The thumb grows out of the palm.
    stroke(pen, [thumb[0]!, [-13, -8]], 15, tone);
  });
}
