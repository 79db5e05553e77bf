import { type Chance, type Pen, type Point } from './brush';
import { drawFan, drawLock, mirrored, type At, type HairTone, type Spine } from './hair';

export interface Cut {
  tone: HairTone;
  /** Where the ends hang: 60 by the jaw, 130 at the shoulder, 330 long. */
  length: number;
  /** Where the parting sits, from the middle of the head. */
  part: number;
  fringe: 'curtain' | 'blunt' | 'wispy' | 'swept' | 'comma' | 'curls' | 'quiff';
  sides: 'long' | 'cropped' | 'tied';
  wave?: number;
  /** Ends that turn out (positive) or in. */
  flip?: number;
  volume?: number;
  up?: 'ponytail' | 'buns' | 'tails';
}

const spine = (...n: number[]): Spine =>
  n.flatMap((value, at): Point[] => (at % 2 === 0 ? [[value, n[at + 1] ?? 0]] : []));

/** Over the round of the skull, close to the neck, then down to (x, y). */
function fall(part: number, top: number, wide: number, x: number, y: number): Spine {
  const dome = [part, top, part + (wide - part) * 0.58, top, wide, top + 62, wide, -34];
  if (y < 190) return spine(...dome, wide, 20, x, y - 50, x, y);
  const nape = wide - 15;
  return spine(...dome, wide, 30, nape + 6, 60, nape, 110, nape - 8, 165, x + 14, y - 120, x, y);
}

/** What hangs behind neck and shoulders. */
export function drawBackHair(pen: Pen, at: At, cut: Cut, next: Chance) {
  const { tone, length, wave = 4, volume = 0 } = cut;
  if (cut.up === 'ponytail') {
    drawFan(
      pen,
      at,
      spine(20, -150, 190, -250, 196, -60, 150, 300),
      spine(20, -130, 120, -190, 130, -40, 96, 290),
      tone,
      { count: 6, width: 46, wave: 14, depth: 0.2, shine: 0.25, jitter: 14 },
      next,
    );
  }
  if (cut.up === 'tails') {
    for (const side of [-1, 1])
      drawFan(
        pen,
        at,
        mirrored(spine(96, -110, 220, -190, 236, 40, 176, 280), side),
        mirrored(spine(96, -90, 150, -110, 160, 60, 124, 270), side),
        tone,
        { count: 5, width: 46, wave: 16, depth: 0.1, shine: 0.24, jitter: 16 },
        next,
      );
  }
  if (cut.up === 'buns') {
    for (const side of [-1, 1]) {
      for (let turn = 0; turn < 9; turn += 1) {
        const a = (turn / 9) * Math.PI * 2;
        const r = 30;
        const [x, y] = [88, -168];
        const p = (d: number, k: number): [number, number] => [
          x + Math.cos(a + d) * r * k,
          y + Math.sin(a + d) * r * k,
        ];
        drawLock(
          pen,
          at,
          mirrored([p(0, 0.25), p(0.5, 1.1), p(1.2, 1.35), p(2, 0.95)], side),
          tone,
          { width: 22, depth: 0.12, shine: 0.45 },
          next,
        );
      }
    }
  }
  if (cut.sides === 'cropped') {
    for (const side of [-1, 1])
      drawFan(
        pen,
        at,
        mirrored(spine(0, -150, 110, -160, 116, -40, 84, length * 0.9), side),
        mirrored(spine(0, -120, 60, -120, 60, 0, 30, length), side),
        tone,
        { count: 7, width: 34, depth: 0.6, wave: 2 },
        next,
      );
    return;
  }
  const low = cut.sides === 'tied' ? 70 : length;
  const wide = 102 + volume;
  for (const side of [-1, 1])
    drawFan(
      pen,
      at,
      mirrored(fall(-34, -147, wide + 4, wide + 16, low), side),
      mirrored(fall(0, -120, 46, 30, low + 8), side),
      tone,
      { count: 6, width: 58, depth: 0.6, wave, shine: 0.3, jitter: 12 },
      next,
    );
}

/** The dome over the skull and what frames the face. */
export function drawFrontHair(pen: Pen, side: At, front: At, cut: Cut, next: Chance) {
  const { tone, part, length, wave = 4, flip = 0, volume = 0 } = cut;
  const wide = 95 + volume;

  if (cut.sides === 'cropped') {
    for (const s of [-1, 1])
      drawFan(
        pen,
        side,
        mirrored(spine(40, -150, 112, -140, 116, -60, 101, 26), s),
        mirrored(spine(60, -120, 92, -100, 96, -50, 93, 16), s),
        tone,
        { count: 8, width: 17, depth: 0.35, wave: 0, shine: 0.4, jitter: 3 },
        next,
      );
  } else if (cut.sides === 'tied' || cut.up === 'tails') {
    for (const s of [-1, 1]) {
      drawFan(
        pen,
        side,
        mirrored(spine(part * s - 9, -161, wide * 0.9, -166, wide + 12, -60, 94, -20), s),
        mirrored(spine(part * s, -124, 40, -110, 78, -70, 96, 0), s),
        tone,
        { count: 6, width: 34, shine: 0.42, jitter: 3, blunt: 3 },
        next,
      );
      drawFan(
        pen,
        front,
        mirrored(spine(74, -92, 98, -50, 102, 20, 88, 120), s),
        mirrored(spine(72, -86, 88, -40, 92, 20, 82, 90), s),
        tone,
        { count: 3, width: 9, wave: 4, shine: 0.3 },
        next,
      );
    }
  } else {
    for (const s of [-1, 1]) {
      const p = part * s;
      const end = wide + flip * 0.7;
      drawFan(
        pen,
        side,
        mirrored(fall(p - 9, -161, wide + 7, end + 22, length), s),
        mirrored(fall(p - 3, -140, wide + 3, end - 14, length + 6), s),
        tone,
        { count: 6, width: 31, shine: length > 200 ? 0.2 : 0.3, wave, jitter: 9 },
        next,
      );
    }
  }
  drawFringe(pen, side, front, cut, next);
}

function drawFringe(pen: Pen, side: At, front: At, cut: Cut, next: Chance) {
  const { tone, part, volume = 0 } = cut;
  const fan = (a: Spine, b: Spine, count: number, width: number, extra = {}) =>
    drawFan(pen, front, a, b, tone, { count, width, shine: 0.42, jitter: 4, ...extra }, next);
  const crown = -160 - volume * 0.4;
  switch (cut.fringe) {
    case 'curtain':
      for (const s of [-1, 1]) {
        const p = part * s;
        fan(
          mirrored(spine(p - 8, crown + 3, 62, -160, 102, -80, 108, 74), s),
          mirrored(spine(p, -132, 26, -114, 74, -74, 104, 18), s),
          4,
          27,
          { shine: 0.36 },
        );
      }
      break;
    case 'blunt':
      fan(
        spine(-30, crown, -96, -146, -98, -90, -90, -24),
        spine(0, crown, 0, -150, 0, -100, 0, -29),
        5,
        36,
        { blunt: 4, jitter: 4 },
      );
      fan(
        spine(30, crown, 96, -146, 98, -90, 90, -24),
        spine(0, crown, 2, -150, 4, -100, 4, -29),
        5,
        36,
        { blunt: 4, jitter: 4 },
      );
      break;
    case 'wispy':
      for (const s of [-1, 1])
        fan(
          mirrored(spine(part * s - 9, crown, 84, -156, 102, -80, 103, 44), s),
          mirrored(spine(part * s, -146, 50, -136, 80, -84, 92, -22), s),
          4,
          25,
        );
      fan(
        spine(-10, -158, -56, -130, -66, -80, -62, -30),
        spine(14, -158, 44, -130, 58, -80, 54, -34),
        7,
        19,
        { blunt: 1.6, jitter: 9 },
      );
      break;
    case 'swept':
      fan(
        spine(part, crown, part - 110, -186, -126, -90, -102, 14),
        spine(part, -140, part - 60, -120, -84, -80, -92, -14),
        5,
        38,
      );
      fan(
        spine(part, crown, part + 60, -178, 124, -110, 104, 30),
        spine(part, -146, part + 20, -120, 70, -80, 99, 0),
        4,
        32,
      );
      break;
    case 'comma':
      fan(
        spine(part, crown - 4, part + 70, -186, 128, -110, 102, -10),
        spine(part, -150, part + 30, -140, 80, -90, 92, -24),
        4,
        34,
      );
      fan(
        spine(part - 6, crown - 6, -130, -190, -124, -70, -92, -18),
        spine(part, -152, -40, -160, -66, -70, -22, -36),
        6,
        38,
        { jitter: 8 },
      );
      break;
    case 'curls':
      for (const s of [-1, 1])
        fan(
          mirrored(spine(0, crown - 8, 112, -182, 116, -90, 100, 6), s),
          mirrored(spine(0, -140, 60, -140, 84, -80, 88, -20), s),
          6,
          36,
          { wave: 9, waves: 1.7, jitter: 14 },
        );
      fan(
        spine(-26, crown - 4, -96, -150, -84, -80, -60, -24),
        spine(20, crown - 4, 70, -146, 70, -80, 44, -28),
        8,
        30,
        { wave: 10, waves: 1.6, jitter: 14 },
      );
      break;
    case 'quiff':
      fan(
        spine(84, -84, 108, -120, 104, -170, 60, -172),
        spine(56, -96, 76, -150, 70, -180, 20, -170),
        4,
        34,
      );
      fan(
        spine(-84, -84, -112, -120, -96, -190, -20, -188),
        spine(52, -96, 40, -150, 60, -204, 96, -160),
        8,
        38,
        { jitter: 9, shine: 0.5 },
      );
      break;
  }
}
