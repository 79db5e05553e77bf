/** A browser's window has whatever shape its owner gives it. */
export const orientation = {
  lockPortrait: (): Promise<void> => Promise.resolve(),
};
