// The native build embeds the fonts, so there is nothing to register on a phone.
export {};
