/*
 * Names ready-made faces, each built by a helper whose defaults are a closed mouth, open eyes and
 * level brows.
 */
import type { Expression } from './face';

/**
 * Gaze is left out, so whoever uses a mood must add it.
 */
const mood = (
  smile: number,
  parted = 0,
  eyes: Expression['eyes'] = 'open',
  brows = 0,
): Omit<Expression, 'gaze'> => ({ smile, parted, eyes, brows });

/** What a face can say. */
export const moods = {
  calm: mood(0.2),
  smile: mood(0.7),
  happy: mood(1, 0.7, 'open', 0.4),
  laugh: mood(1, 1, 'closed', 0.5),
  wink: mood(0.8, 0.5, 'wink', 0.3),
  dreamy: mood(0.5, 0, 'closed'),
  shy: mood(0.45, 0, 'lowered', 0.3),
  surprised: mood(0.1, 0.9, 'open', 1),
  pout: mood(-0.7, 0, 'open', -0.6),
  cool: mood(0.1, 0, 'open', -0.4),
};
export type Mood = keyof typeof moods;
