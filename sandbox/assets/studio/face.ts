/*
 * Paints a bare face in layers. The outline is filled with light and inked, then the same path
 * becomes a clip in which cheek shade, blush and nose are laid; eyes, brows, mouth and mole follow
 * in a second scope, free of that clip. Coordinates are face units, with x 0 on the middle line
 * and y growing downwards, and they pass through `place`, which the caller supplies for the way
 * the head is held. The features hold what stays the same about a person, the expression what
 * changes with the mood.
 */
import { alpha, glow, linear, mix, scoped, soft, type Pen, type Point } from './brush';
import { drawBrow, drawEye } from './eyes';
import { trace, type Place } from './head';

export interface Skin {
  base: string;
  light: string;
  shade: string;
  /** Colour of the drawn lines. */
  deep: string;
  blush: string;
}

export interface Features {
  skin: Skin;
  /** 0 a narrow chin, 1 a broad jaw. */
  jaw: number;
  eyes: { colour: string; tilt: number; open: number; size: number };
  /** 0 bare lashes, 1 long ones drawn out. */
  lashes: number;
  /**
   * Strength of the glow on both cheeks; above 0.25 three fine strokes a side are drawn over it.
   */
  blush: number;
  brow: { colour: string; weight: number; arch: number };
  lips: { colour: string; full: number };
  /** Colour of the make-up around the eyes, with its strength. */
  shadow?: { colour: string; strength: number };
  /**
   * In face units, so it moves with the head; the temples lie near x 88 and the chin near y 117.
   */
  mole?: Point;
}

export interface Expression {
  /** -1 sulking, 0 calm, 1 a broad smile. */
  smile: number;
  /** Lips apart, 0 to 1. */
  parted: number;
  eyes: 'open' | 'closed' | 'wink' | 'lowered';
  /** -1 drawn together, 1 raised. */
  brows?: number;
  /** Where the eyes turn: right and down, -1 to 1. */
  gaze: Point;
}

function faceOutline(pen: Pen, place: Place, jaw: number) {
  const j = jaw * 8;
  const c = jaw * 9;
  const d = jaw * 9;
  // Only the lower face swings with a turn; the temples stay where the skull holds them.
  const swing = (x: number, y: number): Point => {
    // The shift is measured on the middle line at this height, and only a share of it is used: 0.1
    // at y 0 and above, 0.41 at y 52.5, 0.72 from y 105 down. The height follows by 0.7
    // throughout.
    const turned = place(0, y);
    const part = 0.1 + 0.62 * Math.min(1, Math.max(0, y / 105));
    return [x + turned[0] * part, y + (turned[1] - y) * 0.7];
  };
  const to = (...n: number[]) => {
    const p = (at: number) => swing(n[at] ?? 0, n[at + 1] ?? 0);
    const [a, b, e] = [p(0), p(2), p(4)];
    pen.bezierCurveTo(a[0], a[1], b[0], b[1], e[0], e[1]);
  };
  pen.beginPath();
  pen.moveTo(...swing(-88, -20));
  // With jaw 1 the corner at y 62 moves from x -74 out to -82, and the chin's end point from [-13,
  // 117] to [-20.2, 126], so a broad jaw is also a longer one. The right half repeats these
  // numbers with x mirrored and must change along with them.
  to(-88, 10, -86, 36, -74 - j, 62);
  to(-64 - j, 84 + d * 0.4, -34 - c, 108 + d, -13 - c * 0.8, 117 + d);
  to(-6, 121 + d, 6, 121 + d, 13 + c * 0.8, 117 + d);
  to(34 + c, 108 + d, 64 + j, 84 + d * 0.4, 74 + j, 62);
  to(86, 36, 88, 10, 88, -20);
  to(90, -96, 56, -130, 0, -130);
  to(-56, -130, -90, -96, -88, -20);
  // The path stays current on the pen: drawFace fills, strokes and clips with it, so no other path
  // may begin before that clip.
  pen.closePath();
}

function nose(pen: Pen, place: Place, skin: Skin, shadeSide: number) {
  trace(
    pen,
    place,
    [
      [0, 47],
      [5, 50, 7, 54, 5, 57],
      [2, 59, -1, 58, -3, 56],
      [0, 54, 1, 50, 0, 47],
    ],
    shadeSide,
    16,
  );
  pen.fillStyle = alpha(skin.shade, 0.95);
  pen.fill();
  pen.strokeStyle = alpha(skin.deep, 0.85);
  pen.lineWidth = 1.7;
  trace(
    pen,
    place,
    [
      [-5, 56.5],
      [-2, 59, 3, 59, 5.5, 56.5],
    ],
    1,
    15,
  );
  pen.stroke();
  glow(pen, place(-shadeSide * 1.5, 45, 20), 4.6, '#ffffff', 1);
}

function mouth(pen: Pen, place: Place, look: Features, mood: Expression) {
  const { skin, lips } = look;
  const { smile, parted } = mood;
  // A sulk lowers the corners but does not narrow the mouth: smile -1 gives corner 86 and wide
  // 14.5, smile 1 gives 76 and 22.5.
  const grin = Math.max(0, smile);
  const wide = 14.5 + grin * 8;
  const corner = 81 - smile * 5;
  // A smile lets the same `parted` open further: 7 units at most when calm, 19 at full smile.
  const open = parted * (7 + grin * 12);
  const line = 82 + grin * 2;
  const ink = mix(lips.colour, '#5a1526', 0.62);
  const full = lips.full;
  // Lips: a tint above the line and a fuller one below.
  trace(
    pen,
    place,
    [
      [-wide, corner],
      [-9, line - 6 - full * 1.4, -4.5, line - 6.5 - full * 1.4, 0, line - 4.4 - full],
      [4.5, line - 6.5 - full * 1.4, 9, line - 6 - full * 1.4, wide, corner],
      [8, line + 0.6, -8, line + 0.6, -wide, corner],
    ],
    1,
    6,
  );
  pen.fillStyle = mix(lips.colour, ink, 0.22);
  soft(pen, 0.5, () => pen.fill());
  trace(
    pen,
    place,
    [
      [-wide * 0.9, corner + 0.8],
      [-9, line + open + 7 + full * 3, 9, line + open + 7 + full * 3, wide * 0.9, corner + 0.8],
      [8, line + open, -8, line + open, -wide * 0.9, corner + 0.8],
    ],
    1,
    6,
  );
  pen.fillStyle = linear(pen, place(0, line + open), place(0, line + open + 8), [
    [0, mix(lips.colour, ink, 0.15)],
    [1, mix(lips.colour, skin.base, 0.35)],
  ]);
  soft(pen, 0.5, () => pen.fill());
  // Up to this gap the mouth is a single closed line. A calm face passes it at parted 0.11 or so,
  // a full smile already at about 0.04.
  if (open > 0.8) {
    trace(
      pen,
      place,
      [
        [-wide + 1, corner],
        [-8, line - 1.5, 8, line - 1.5, wide - 1, corner],
        [11, line + open * 1.22, -11, line + open * 1.22, -wide + 1, corner],
      ],
      1,
      6,
    );
    scoped(pen, () => {
      pen.fillStyle = '#6d1a2c';
      pen.fill();
      // Tongue and teeth reach past the opening and rely on this clip to trim them; the scope ends
      // it before the lip line is inked.
      pen.clip();
      trace(
        pen,
        place,
        [
          [-12, line + open],
          [-6, line + open * 0.55, 6, line + open * 0.55, 12, line + open],
          [6, line + open + 6, -6, line + open + 6, -12, line + open],
        ],
        1,
        6,
      );
      pen.fillStyle = '#e8727e';
      pen.fill();
      trace(
        pen,
        place,
        [
          [-wide, corner - 3],
          [-8, line - 4, 8, line - 4, wide, corner - 3],
          [11, line + open * 0.42, -11, line + open * 0.42, -wide, corner - 3],
        ],
        1,
        6,
      );
      pen.fillStyle = '#ffffff';
      pen.fill();
    });
    pen.strokeStyle = ink;
    pen.lineWidth = 1.4;
    trace(
      pen,
      place,
      [
        [-wide - 0.5, corner],
        [-8, line - 1.5, 8, line - 1.5, wide + 0.5, corner],
      ],
      1,
      6,
    );
    pen.stroke();
  } else {
    pen.strokeStyle = ink;
    pen.lineWidth = 1.9;
    trace(
      pen,
      place,
      [
        [-wide - 0.6, corner - 0.4],
        [-9, line, -4, line + 0.8, 0, line - 0.4],
        [4, line + 0.8, 9, line, wide + 0.6, corner - 0.4],
      ],
      1,
      6,
    );
    pen.stroke();
  }
  const shine = place(-3, line + open + 4.4, 8);
  scoped(pen, () => {
    // Moving first and stretching afterwards keeps the shine in its place and only widens the
    // round glow into a streak.
    pen.translate(shine[0], shine[1]);
    pen.scale(2.2, 1);
    glow(pen, [0, 0], 2.4, '#ffffff', 0.95);
  });
  trace(
    pen,
    place,
    [
      [-5, line + open + 12 + full * 2],
      [
        -2,
        line + open + 13.6 + full * 2,
        2,
        line + open + 13.6 + full * 2,
        5,
        line + open + 12 + full * 2,
      ],
    ],
    1,
    4,
  );
  pen.strokeStyle = alpha(skin.shade, 0.95);
  pen.lineWidth = 2.2;
  pen.stroke();
}

/** The bare face on `pen`, lit from the side `light` (-1 left, 1 right). */
export function drawFace(pen: Pen, place: Place, look: Features, mood: Expression, light: number) {
  const { skin } = look;
  scoped(pen, () => {
    faceOutline(pen, place, look.jaw);
    pen.fillStyle = linear(
      pen,
      [light * 70, -60],
      [-light * 90, 90],
      [
        [0, skin.light],
        [0.5, skin.base],
        [1, mix(skin.base, skin.shade, 0.35)],
      ],
    );
    pen.fill();
    // The edge is inked before the clip, otherwise its outer half would be cut away.
    pen.lineWidth = 3.4;
    pen.strokeStyle = alpha(skin.deep, 0.85);
    pen.stroke();
    pen.clip();
    // The far cheek and the jaw turn away from the light.
    soft(pen, 1.6, () => {
      // The shape is given on the positive side and runs far outside the face, since the clip
      // trims it; -light lays it on the side away from the lamp.
      trace(
        pen,
        place,
        [
          [112, -130],
          [70, -90, 74, -20, 82, 2],
          [82, 26, 70, 42, 62, 62],
          [52, 84, 34, 104, 4, 122],
          [60, 150, 130, 90, 112, -130],
        ],
        -light,
      );
      pen.fillStyle = alpha(skin.shade, 0.72);
      pen.fill();
    });
    for (const side of [-1, 1]) {
      glow(pen, place(side * 54, 42), 27, skin.blush, look.blush, 'multiply', 0.62);
      if (look.blush > 0.25) {
        pen.strokeStyle = alpha(skin.blush, 0.55);
        pen.lineWidth = 1.5;
        for (const x of [48, 55, 62]) {
          trace(
            pen,
            place,
            [
              [x + 2, 38],
              [x, 42, x - 1, 44, x - 2, 46],
            ],
            side,
          );
          pen.stroke();
        }
      }
    }
    nose(pen, place, skin, -light);
  });
  scoped(pen, () => {
    // Both eyes come before the brows, so that a lowered brow lies over the eye and not under it.
    for (const side of [-1, 1]) drawEye(pen, place, side, look, mood);
    for (const side of [-1, 1]) drawBrow(pen, place, side, look, mood);
    mouth(pen, place, look, mood);
    if (look.mole) {
      const at = place(look.mole[0], look.mole[1]);
      pen.beginPath();
      pen.arc(at[0], at[1], 1.8, 0, Math.PI * 2);
      pen.fillStyle = alpha(mix(skin.deep, '#2a0d14', 0.5), 0.95);
      pen.fill();
    }
  });
}
