/** Asks for cards that can go to another fan. */
export const SENDABLE = { transferable: true, showOnlyMinted: true } as const;
