import { alpha, chance, layer, radial, scoped, soft, type Chance, type Pen } from '../brush';
import type { CardSubject } from '../cardStock';
import { drawCardFront } from '../cardFront';
import { takePhoto, type Shot } from '../photos';
import type { View } from '../settings';

// What fans photograph, and what their phones make of it.

/** It always fills its canvas. */
export interface Scene extends View {
  /** Canvas pixels for one of the scene's units. */
  unit: number;
  /** The face of a card, by the id of its design. */
  card: (id: string) => Pen;
}

export type Take = (scene: Scene) => void;

export interface Lens {
  /** Degrees, clockwise: nobody holds a phone level. */
  tilt?: number;
  /** A hand that moved, in the scene's units. */
  shake?: number;
  /** Noise of a small sensor in the dark: 0 to 1. */
  grain?: number;
  /** What the light, or a filter, lays over everything. */
  tint?: string;
  /** Blacks that are only grey, as on film: 0 to 1. */
  fade?: number;
}

export interface FanShot extends Lens {
  take: Take;
}

function noise(next: Chance): Pen {
  const side = 220;
  const tile = layer(side, side);
  const dots = tile.createImageData(side, side);
  for (let at = 0; at < dots.data.length; at += 4) {
    const value = next() * 255;
    dots.data.set([value, value, value, 255], at);
  }
  tile.putImageData(dots, 0, 0);
  return tile;
}

function develop(scene: Scene, { tilt = 0, shake = 0, grain = 0, tint, fade = 0 }: Lens): Pen {
  const { width, height, unit, next } = scene;
  const print = layer(scene.pen.canvas.width, scene.pen.canvas.height);
  print.scale(unit, unit);
  print.imageSmoothingQuality = 'high';
  scoped(print, () => {
    const turn = (tilt * Math.PI) / 180;
    // Large enough that the corners stay covered.
    const grow =
      Math.cos(turn) + Math.abs(Math.sin(turn)) * Math.max(height / width, width / height);
    print.translate(width / 2, height / 2);
    print.rotate(turn);
    print.scale(grow, grow);
    const copy = () => print.drawImage(scene.pen.canvas, -width / 2, -height / 2, width, height);
    copy();
    if (shake)
      soft(print, shake * 0.4, () => {
        print.globalAlpha = 0.45;
        print.translate(shake, shake * 0.4);
        copy();
      });
  });
  const wash = (mode: GlobalCompositeOperation, fill: string | CanvasGradient) =>
    scoped(print, () => {
      print.globalCompositeOperation = mode;
      print.fillStyle = fill;
      print.fillRect(0, 0, width, height);
    });
  if (tint) wash('soft-light', alpha(tint, 0.4));
  wash(
    'multiply',
    radial(print, [width / 2, height * 0.46], Math.hypot(width, height) * 0.58, [
      [0.6, '#ffffff'],
      [1, '#c4b8cc'],
    ]),
  );
  if (fade) wash('lighten', alpha('#4a3f5a', fade));
  if (grain) {
    const tile = noise(next).canvas;
    scoped(print, () => {
      print.globalCompositeOperation = 'overlay';
      print.globalAlpha = grain * 0.3;
      for (let x = 0; x < width; x += 660)
        for (let y = 0; y < height; y += 660) print.drawImage(tile, x, y, 660, 660);
    });
  }
  return print;
}

/** The same `name` always gives the same photo. */
export function photograph(
  { take, ...lens }: FanShot,
  name: string,
  [width, height]: readonly [number, number],
  sheetWidth: number,
  cards: Readonly<Record<string, CardSubject>>,
): Pen {
  const unit = sheetWidth / width;
  const pen = layer(sheetWidth, height * unit);
  pen.scale(unit, unit);
  pen.imageSmoothingQuality = 'high';
  const scene: Scene = {
    pen,
    width,
    height,
    unit,
    next: chance(name),
    card: (id) => drawCardFront(Math.min(1100, Math.round(620 * unit)), cards[id]!),
  };
  take(scene);
  return develop(scene, lens);
}

/** A picture within the picture: on a screen, a poster, a card. */
export const inset = ({ unit }: Scene, shot: Shot, seed: string, width: number, height: number) =>
  takePhoto(shot, seed, width, height, Math.round(width * unit));

/** One after the other, those behind first. */
export const all =
  (...steps: readonly Take[]): Take =>
  (scene) =>
    steps.forEach((step) => step(scene));
