import { originOf } from './isOwnAddress';

/** Runs in whatever page shows by then, so it looks where it is before it tells anything. */
export const answerScript = (text: string, base: string) => `
  if (location.origin === ${JSON.stringify(originOf(base))}) {
    document.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));
  }
  true;`;
