/** On a phone the list scrolls in the library's own view. */
export const ListScrollView = undefined;
