import {
  alpha,
  between,
  glow,
  lerp,
  linear,
  mix,
  scoped,
  soft,
  type Chance,
  type Pen,
  type Point,
} from './brush';
import type { Skin } from './face';

// Shoulders, and what clothes are made of. Drawn in units of the face, the neck ending some 200 below
// the eyes.

export interface Build {
  /** Half the width of neck and shoulders. */
  neck: number;
  shoulder: number;
}

/** A closed path of points and curves, mirrored when `side` is -1. */
export function shape(steps: readonly (readonly number[])[], side = 1): Path2D {
  const path = new Path2D();
  steps.forEach((n, index) => {
    const x = (at: number) => (n[at] ?? 0) * side;
    const y = (at: number) => n[at + 1] ?? 0;
    if (index === 0) path.moveTo(x(0), y(0));
    else if (n.length === 2) path.lineTo(x(0), y(0));
    else if (n.length === 4) path.quadraticCurveTo(x(0), y(0), x(2), y(2));
    else path.bezierCurveTo(x(0), y(0), x(2), y(2), x(4), y(4));
  });
  path.closePath();
  return path;
}

/** Fills a shape as cloth: light across it, folds in it. */
export function cloth(
  pen: Pen,
  path: Path2D,
  colour: string,
  next: Chance,
  { gloss = 0.25, folds = 9, lit = -1 } = {},
) {
  pen.fillStyle = linear(
    pen,
    [lit * 220, 180],
    [-lit * 220, 520],
    [
      [0, mix(colour, '#ffffff', 0.16 + gloss * 0.2)],
      [0.45, colour],
      [1, mix(colour, '#07040c', 0.5)],
    ],
  );
  pen.fill(path);
  scoped(pen, () => {
    pen.clip(path);
    for (let fold = 0; fold < folds; fold += 1) {
      const side = fold % 2 ? 1 : -1;
      const x = side * between(next, 50, 210);
      const y = between(next, 220, 330);
      const dark = next() > 0.42;
      soft(pen, between(next, 2, 6), () => {
        pen.beginPath();
        pen.moveTo(x, y);
        pen.bezierCurveTo(
          x - side * 20,
          y + 60,
          x + side * between(next, -50, 10),
          y + 110,
          x - side * between(next, 0, 60),
          y + 220,
        );
        pen.lineWidth = between(next, 4, 13);
        pen.strokeStyle = dark
          ? alpha(mix(colour, '#05030a', 0.75), 0.42)
          : alpha(mix(colour, '#ffffff', 0.6), 0.16 + gloss * 0.5);
        pen.stroke();
      });
    }
  });
}

export function torso(build: Build, top = 198): Path2D {
  const { neck, shoulder: s } = build;
  return shape([
    [-neck - 10, top],
    [-neck - 34, top + 30, -s + 10, top + 30, -s - 4, top + 66],
    [-s - 34, top + 100, -s - 42, top + 240, -s - 52, 620],
    [s + 52, 620],
    [s + 42, top + 240, s + 34, top + 100, s + 4, top + 66],
    [s - 10, top + 30, neck + 34, top + 30, neck + 10, top],
  ]);
}

export function drawSkinBody(pen: Pen, skin: Skin, build: Build, light: number) {
  const { neck } = build;
  pen.fillStyle = linear(
    pen,
    [light * 160, 200],
    [-light * 160, 260],
    [
      [0, skin.light],
      [0.4, skin.base],
      [1, mix(skin.base, skin.shade, 0.75)],
    ],
  );
  pen.fill(torso(build));
  pen.fill(
    shape([
      [-neck, 60],
      [-neck + 1, 130, -neck - 2, 170, -neck - 16, 206],
      [0, 250, neck + 16, 206],
      [neck + 2, 170, neck - 1, 130, neck, 60],
    ]),
  );
  scoped(pen, () => {
    pen.clip(torso(build, 120));
    for (const side of [-1, 1]) {
      soft(pen, 1.4, () => {
        pen.fillStyle = alpha(skin.deep, 0.36);
        pen.fill(
          shape(
            [
              [8, 250],
              [40, 238, 84, 240, 118, 232],
              [84, 247, 44, 248, 8, 257],
            ],
            side,
          ),
        );
      });
      soft(pen, 2.4, () => {
        pen.beginPath();
        pen.moveTo(side * (neck - 6), 130);
        pen.quadraticCurveTo(side * 24, 200, side * 8, 244);
        pen.lineWidth = 4;
        pen.strokeStyle = alpha(skin.shade, side === light ? 0.4 : 0.8);
        pen.stroke();
      });
    }
    glow(pen, [light * 80, 238], 42, '#ffffff', 0.28, 'source-over', 0.35);
  });
}

export function chain(pen: Pen, metal: string, depth: number, width: number, pendant = true) {
  const at = (t: number): Point => [lerp(-width, width, t), 200 + Math.sin(t * Math.PI) * depth];
  for (let link = 0; link <= 46; link += 1) {
    const [x, y] = at(link / 46);
    pen.beginPath();
    pen.ellipse(x, y, 2.3, 1.6, link % 2 ? 0.7 : -0.7, 0, Math.PI * 2);
    pen.fillStyle =
      link % 3 === 0
        ? mix(metal, '#ffffff', 0.75)
        : link % 3 === 1
          ? metal
          : mix(metal, '#1a0f08', 0.4);
    pen.fill();
  }
  if (!pendant) return;
  const [x, y] = at(0.5);
  pen.fillStyle = linear(
    pen,
    [x - 6, y],
    [x + 6, y + 16],
    [
      [0, '#ffffff'],
      [0.4, metal],
      [1, mix(metal, '#120a06', 0.5)],
    ],
  );
  pen.fill(
    shape([
      [x, y],
      [x + 6, y + 8],
      [x, y + 19],
      [x - 6, y + 8],
    ]),
  );
  glow(pen, [x - 1, y + 6], 12, '#ffffff', 0.7, 'screen');
}

export function button(pen: Pen, x: number, y: number, r: number, metal: string) {
  pen.beginPath();
  pen.arc(x, y, r, 0, Math.PI * 2);
  pen.fillStyle = linear(
    pen,
    [x - r, y - r],
    [x + r, y + r],
    [
      [0, '#ffffff'],
      [0.35, metal],
      [1, mix(metal, '#1a0d06', 0.6)],
    ],
  );
  pen.fill();
  pen.beginPath();
  pen.arc(x, y, r * 0.58, 0, Math.PI * 2);
  pen.strokeStyle = alpha(mix(metal, '#1a0d06', 0.7), 0.6);
  pen.lineWidth = r * 0.2;
  pen.stroke();
}

export function edge(pen: Pen, path: Path2D, colour: string, width: number, opacity = 1) {
  pen.strokeStyle = alpha(colour, opacity);
  pen.lineWidth = width;
  pen.stroke(path);
}
