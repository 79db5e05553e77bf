/** A browser keeps every site's cookies from the others. */
export const webCookies = {
  clear: (): Promise<void> => Promise.resolve(),
};
