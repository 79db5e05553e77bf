import { alpha, glow, linear, mix, type Pen } from './brush';
import type { Held } from './hands';

// What members hold, around the middle of the grip, the hand being some 60 wide.

const across = (pen: Pen, half: number, colour: string) =>
  linear(
    pen,
    [-half, 0],
    [half, 0],
    [
      [0, mix(colour, '#ffffff', 0.35)],
      [0.4, colour],
      [1, mix(colour, '#12081e', 0.45)],
    ],
  );

function body(pen: Pen, path: Path2D, half: number, colour: string) {
  pen.lineWidth = 3.2;
  pen.strokeStyle = mix(colour, '#12081e', 0.75);
  pen.stroke(path);
  pen.fillStyle = across(pen, half, colour);
  pen.fill(path);
}

function box(x: number, y: number, width: number, height: number, corner: number) {
  const path = new Path2D();
  path.roundRect(x, y, width, height, corner);
  return path;
}

export const microphone =
  (colour: string): Held =>
  (pen) => {
    body(pen, box(-11, -34, 22, 110, 9), 11, colour);
    const head = new Path2D();
    head.arc(0, -52, 23, 0, Math.PI * 2);
    body(pen, head, 23, '#b9bccb');
    pen.strokeStyle = alpha('#3a3a52', 0.45);
    pen.lineWidth = 1.2;
    for (let line = -18; line <= 18; line += 6) {
      const half = Math.sqrt(22 ** 2 - line ** 2);
      pen.beginPath();
      pen.moveTo(line, -52 - half);
      pen.lineTo(line, -52 + half);
      pen.moveTo(-half, -52 + line);
      pen.lineTo(half, -52 + line);
      pen.stroke();
    }
    body(pen, box(-21, -42, 42, 8, 4), 21, mix(colour, '#ffffff', 0.3));
  };

export const cup =
  (colour: string): Held =>
  (pen) => {
    const side = new Path2D('M-33 -58L33 -58L25 62L-25 62Z');
    body(pen, side, 33, '#fff6ea');
    body(pen, new Path2D('M-31 -28L31 -28L27 30L-27 30Z'), 31, colour);
    body(pen, box(-37, -70, 74, 14, 6), 37, '#fdfaf6');
  };

/** Carried to concerts, in the artist's colour. */
export const lightStick =
  (colour: string): Held =>
  (pen) => {
    body(pen, box(-9, -30, 18, 100, 8), 9, '#f4f0ff');
    glow(pen, [0, -66], 110, colour, 0.9, 'screen');
    const globe = new Path2D();
    globe.arc(0, -62, 31, 0, Math.PI * 2);
    body(pen, globe, 31, colour);
    glow(pen, [-6, -68], 26, '#ffffff', 0.95);
  };

export const phone =
  (colour: string): Held =>
  (pen) => {
    body(pen, box(-31, -74, 62, 130, 12), 31, colour);
    body(pen, box(-24, -67, 26, 30, 8), 13, mix(colour, '#12081e', 0.3));
    pen.fillStyle = '#14101e';
    for (const y of [-59, -45]) {
      pen.beginPath();
      pen.arc(-11, y, 5.4, 0, Math.PI * 2);
      pen.fill();
    }
  };

/** A closed envelope with a heart as its seal. */
export const letter =
  (colour: string): Held =>
  (pen) => {
    body(pen, box(-66, -112, 132, 92, 7), 66, mix(colour, '#ffffff', 0.72));
    pen.lineWidth = 3.2;
    pen.strokeStyle = colour;
    pen.stroke(new Path2D('M-62 -106L0 -62L62 -106M-62 -26L-20 -74M62 -26L20 -74'));
    pen.fillStyle = '#ec5a9b';
    pen.fill(new Path2D('M0 -46C-26 -62 -16 -82 0 -71C16 -82 26 -62 0 -46Z'));
  };
