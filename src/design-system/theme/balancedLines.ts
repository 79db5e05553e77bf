/** For centred texts: their lines are about as long, so that none ends in a single letter. */
export const balancedLines = { textBreakStrategy: 'balanced' } as const;
