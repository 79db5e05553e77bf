import type { KeepPlaying } from './contract';

/** A page plays on behind others by itself. */
export const keepPlaying: KeepPlaying = () => () => undefined;
