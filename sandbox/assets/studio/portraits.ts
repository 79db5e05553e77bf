import { alpha, layer, linear, mix, scoped, type Pen, type Point } from './brush';
import { members, stages, type Stage } from './cast';
import { drawFigure, type Sitting } from './figure';
import { moods } from './moods';
import { ways } from './poses';
import { drawScene } from './scenes';

/** A member in clothes of the season, sitting still; what differs is given. */
export function portrait(
  width: number,
  height: number,
  name: string,
  stage: Stage,
  changes: Partial<Sitting> & Pick<Sitting, 'centre' | 'scale'>,
  show = false,
): Pen {
  const person = members[name.toLowerCase()]!;
  const order = Object.keys(members).indexOf(name.toLowerCase());
  const wardrobe = show ? stage.show : stage.day;
  return drawFigure(width, height, person, {
    pose: { yaw: order % 2 ? 8 : -8, pitch: 0, roll: order % 2 ? -4 : 4 },
    mood: { smile: 0.55, parted: 0, eyes: 'open', gaze: [0, 0] },
    outfit: wardrobe[order % wardrobe.length]!,
    light: { ...stage.light, from: order % 2 ? 1 : -1 },
    seed: name,
    breeze: order % 2 ? 14 : -14,
    ...changes,
  });
}

/** A member close up, for round frames. */
export function drawAvatar(size: number, name: string, series: string): Pen {
  const pen = layer(size, size);
  const stage = stages[series]!;
  scoped(pen, () => {
    pen.scale(size / 300, size / 300);
    pen.translate(0, -60);
    drawScene(pen, stage.scene, stage.colours, `${name} close`);
  });
  const figure = portrait(size, size, name, stage, {
    centre: [size * 0.5, size * 0.52],
    scale: size / 262,
  });
  pen.drawImage(figure.canvas, 0, 0);
  return pen;
}

/** A round window from which the member looks out. */
export function drawBubble(pen: Pen, name: string, series: string, at: Point, radius: number) {
  const stage = stages[series]!;
  const size = radius * 3;
  const [left, top] = [at[0] - size / 2, at[1] - size / 2];
  scoped(pen, () => {
    pen.shadowColor = alpha(stage.colours.accent, 0.7);
    pen.shadowBlur = radius * 0.4;
    pen.beginPath();
    pen.arc(at[0], at[1], radius, 0, Math.PI * 2);
    pen.fillStyle = stage.colours.deep;
    pen.fill();
  });
  scoped(pen, () => {
    pen.beginPath();
    pen.arc(at[0], at[1], radius, 0, Math.PI * 2);
    pen.clip();
    pen.translate(at[0] - radius, at[1] - radius * 1.25);
    pen.scale((radius * 2) / 300, (radius * 2) / 300);
    drawScene(pen, stage.scene, stage.colours, `${name} bubble`);
  });
  const figure = portrait(
    size,
    size,
    name,
    stage,
    { centre: [size / 2, size * 0.47], scale: radius / 148 },
    true,
  );
  scoped(pen, () => {
    // The crown of the head may leave the circle, the shoulders may not.
    pen.beginPath();
    pen.rect(left, top, size, size / 2);
    pen.arc(at[0], at[1], radius, 0, Math.PI);
    pen.clip();
    pen.drawImage(figure.canvas, left, top);
  });
  pen.beginPath();
  pen.arc(at[0], at[1], radius, Math.PI * 0.02, Math.PI * 0.98);
  pen.lineWidth = radius * 0.05;
  pen.strokeStyle = linear(
    pen,
    [at[0] - radius, at[1]],
    [at[0] + radius, at[1]],
    [
      [0, stage.light.rims[0]],
      [1, stage.light.rims[1]],
    ],
  );
  pen.stroke();
}

/** Where each one stands: from the middle, as a part of the width, and whether in the second row. */
const formations: Readonly<Record<number, readonly (readonly [x: number, behind: boolean])[]>> = {
  4: [
    [-0.35, false],
    [-0.125, true],
    [0.125, false],
    [0.35, true],
  ],
  5: [
    [-0.375, false],
    [-0.195, true],
    [0, false],
    [0.195, true],
    [0.375, false],
  ],
};

interface Lineup {
  /** Height of the front row's eyes. */
  eyes: number;
  /** How much higher the second row stands. */
  step: number;
  scale: number;
  /** Less than 1 draws the group together, which leaves no room for hands. */
  spread?: number;
}

/** The whole group in two rows, all faces free, everybody in their own way. */
export function drawLineup(
  width: number,
  height: number,
  names: readonly string[],
  series: string,
  { eyes, step, scale, spread = 1 }: Lineup,
): Pen {
  const stage = stages[series]!;
  const pen = layer(width, height);
  const places = names.map((name, index) => ({ name, place: formations[names.length]![index]! }));
  // Second row first; in a row the outer ones first.
  places.sort(
    (a, b) =>
      Number(b.place[1]) - Number(a.place[1]) || Math.abs(b.place[0]) - Math.abs(a.place[0]),
  );
  for (const {
    name,
    place: [x, behind],
  } of places) {
    const { mood, head, arms } = ways[name.toLowerCase()]!;
    const [yaw, pitch, roll] = head ?? [0, 0, 0];
    const figure = portrait(
      width,
      height,
      name,
      stage,
      {
        centre: [width * (0.5 + x * spread), eyes - (behind ? step : 0)],
        scale,
        pose: { yaw, pitch, roll },
        mood: { ...moods[mood], gaze: [0, 0] },
        light: { ...stage.light, from: x > 0 ? -1 : 1 },
        breeze: x * 40,
        arms: spread < 1 ? [] : arms,
      },
      true,
    );
    scoped(pen, () => {
      pen.shadowColor = alpha(mix(stage.colours.deep, '#000000', 0.3), 0.6);
      pen.shadowBlur = 26 * scale;
      pen.drawImage(figure.canvas, 0, 0);
    });
  }
  return pen;
}
