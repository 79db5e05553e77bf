const STEP = 0.05;

/** Passes on how far a download is, once for each step of it. */
export function inSteps(report: (part: number) => void = () => {}) {
  let last = 0;
  return (bytes: number, length: number) => {
    if (!(length > 0)) return;
    const part = Math.min(1, bytes / length);
    if (part < last + STEP && (part < 1 || last === 1)) return;
    last = part;
    report(part);
  };
}
