/** By then a connection is dead. The page that shows the download holds the fan until it ends. */
const STANDSTILL_MS = 20_000;

/** Ends a download during which nothing has arrived for a while. */
export function watchForStandstill(path: string) {
  const standstill = new AbortController();
  const end = () => standstill.abort(new Error(`The download of ${path} stands still`));
  let timer = setTimeout(end, STANDSTILL_MS);
  return {
    signal: standstill.signal,
    /** To be called whenever something has arrived. */
    moveOn: () => {
      clearTimeout(timer);
      timer = setTimeout(end, STANDSTILL_MS);
    },
    /** To be called in the end. Whatever is still on its way then is not wanted any more. */
    stop: () => {
      clearTimeout(timer);
      standstill.abort();
    },
  };
}
