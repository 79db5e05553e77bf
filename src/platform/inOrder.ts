/**
 * Runs each call when the one before it has settled. Without it, ending an old connection could close
 * the one that was opened right after.
 */
export function inOrder() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const result = last.then(work, work);
    last = result.catch(() => undefined);
    return result;
  };
}
