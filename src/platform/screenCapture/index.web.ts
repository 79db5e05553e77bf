/** No page can keep a browser from taking pictures of it. */
export const blockScreenCapture =
  (_key: string): (() => void) =>
  () =>
    undefined;
