import type { PictureCopies } from './contract';

/** Browsers look after theirs. */
export const pictureCopies: PictureCopies = { delete: async () => undefined };
