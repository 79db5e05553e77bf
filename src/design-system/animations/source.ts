import { withinTime } from '@/utils/withinTime';

/** A vector animation in the Lottie JSON format. */
export interface AnimationData {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
  /** The same animation as a moving SVG picture, which a browser plays without a player. */
  svg?: string;
}

/** An animation's data, or how to read it when it is needed. */
export type AnimationSource = AnimationData | (() => Promise<{ default: AnimationData }>);

/** Whoever waits for the end of an animation must not wait for a file that never comes. */
const LIMIT_MS = 5000;

export const readAnimation = async (source: AnimationSource): Promise<AnimationData> =>
  typeof source === 'function' ? (await withinTime(source(), LIMIT_MS)).default : source;
