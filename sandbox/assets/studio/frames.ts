import { chance, clamp, layer, linear, scoped, type Pen, type Point } from './brush';
import { LILAC } from './props';
import { drawScene, star } from './scenes';
import { stages } from './cast';
import type { CardOf } from './slides';

// What the short films share: their frames, and light that moves.

export interface Frame {
  pen: Pen;
  width: number;
  height: number;
  /** Seconds since the film began. */
  time: number;
  card: (id: string) => Pen;
  cardOf: CardOf;
}

export type Reel = (frame: Frame) => void;

/** The app's ground, into which a film passes over at its edges. */
export const GROUND = '#08090a';

/** What part of a stretch of time has passed, easing in and out. */
export const during = (time: number, from: number, to: number) => {
  const part = clamp((time - from) / (to - from));
  return part * part * (3 - 2 * part);
};

export const fill = ({ pen, width, height }: Frame, colour: string) => {
  pen.fillStyle = colour;
  pen.fillRect(0, 0, width, height);
};

/** Cards of one size are drawn once for the whole film. */
const kept = new Map<string, Pen>();
export function keep(name: string, draw: () => Pen): Pen {
  const known = kept.get(name) ?? draw();
  kept.set(name, known);
  return known;
}

export function rays({ pen }: Frame, centre: Point, reach: number, turn: number, opacity: number) {
  scoped(pen, () => {
    pen.translate(...centre);
    pen.rotate(turn);
    pen.globalCompositeOperation = 'screen';
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [0, -reach],
      [
        [0, `rgba(255,240,255,${0.85 * opacity})`],
        [1, 'rgba(180,157,255,0)'],
      ],
    );
    for (let ray = 0; ray < 20; ray += 1) {
      pen.rotate(Math.PI / 10);
      const half = reach * (ray % 2 ? 0.04 : 0.075);
      pen.beginPath();
      pen.moveTo(0, 0);
      pen.lineTo(half, -reach);
      pen.lineTo(-half, -reach);
      pen.fill();
    }
  });
}

/** Stars that fly out from a point; `part` of their way is done. */
export function scatter(
  { pen }: Frame,
  seed: string,
  centre: Point,
  reach: number,
  part: number,
  count = 34,
) {
  if (part <= 0 || part >= 1) return;
  const next = chance(seed);
  for (let at = 0; at < count; at += 1) {
    const angle = next() * Math.PI * 2;
    const away = reach * (0.25 + 0.75 * next()) * (1 - (1 - part) ** 2.4);
    const size = reach * (0.015 + 0.05 * next()) * Math.sin(Math.PI * part ** 0.7);
    star(
      pen,
      centre[0] + Math.cos(angle) * away,
      centre[1] + Math.sin(angle) * away,
      size,
      ['#ffffff', LILAC, '#defd6a', '#ffd740'][at % 4]!,
      0.95,
    );
  }
}

/** The stage of a series, upright, as a film's ground. */
export const stageOf = ({ width, height }: Frame, series: string): Pen =>
  keep('stage', () => {
    const { scene, colours } = stages[series]!;
    const sheet = layer(width, height);
    sheet.scale(height / 464, height / 464);
    sheet.translate((width / height) * 232 - 150, 0);
    drawScene(sheet, scene, colours, `${series} film`);
    return sheet;
  });
