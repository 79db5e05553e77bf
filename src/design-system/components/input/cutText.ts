const HALF_A_CHARACTER = /[\uD800-\uDBFF]$/;

/** The first `length` units of a text. An emoji that doesn't fit is left out whole. */
export const cutText = (text: string, length: number) =>
  text.length > length ? text.slice(0, length).replace(HALF_A_CHARACTER, '') : text;
