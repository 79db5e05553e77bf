/*
 * Merges the two tables of snapshots into one lookup and paints the one asked for; `name` must be
 * a key there.
 */
import type { Pen } from '../brush';
import { photograph, type FanShot } from '../fanPhotos/scene';
import { selfies } from './selfies';
import { things } from './things';

const shots: Readonly<Record<string, FanShot>> = { ...selfies, ...things };

export const drawSnapshot = (
  name: string,
  width: number,
  height: number,
  sheetWidth: number,
): Pen => photograph(shots[name]!, name, [width, height], sheetWidth, {});
