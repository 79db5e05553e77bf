/*
 * Gathers the groups of fan photos into one table and hands the named shot to `photograph`. Should
 * two groups share a key, the one spread later wins.
 */
import type { Pen } from '../brush';
import type { CardSubject } from '../cardStock';
import { cardTrips } from './cardTrips';
import { companions } from './companions';
import { concerts } from './concerts';
import { crafts } from './crafts';
import { keepsakes } from './keepsakes';
import { outings } from './outings';
import { pastimes } from './pastimes';
import { posters } from './posters';
import { photograph, type FanShot } from './scene';
import { selfies } from './selfies';
import { tables } from './tables';
import { together } from './together';

const shots: Readonly<Record<string, FanShot>> = {
  ...companions,
  ...concerts,
  ...cardTrips,
  ...crafts,
  ...keepsakes,
  ...outings,
  ...pastimes,
  ...posters,
  ...selfies,
  ...tables,
  ...together,
};

/**
 * `name` must be a key of that table; the `!` only satisfies the type checker and tests nothing at
 * run time.
 */
export const drawFanPhoto = (
  name: string,
  width: number,
  height: number,
  sheetWidth: number,
  cards: Readonly<Record<string, CardSubject>>,
): Pen => photograph(shots[name]!, name, [width, height], sheetWidth, cards);
