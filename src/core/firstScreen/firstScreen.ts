import { useEffect, useState } from 'react';
import { whenIdle } from '@/utils/whenIdle';

let waiting: (() => void)[] | undefined = [];

/** Puts off whatever the first screen can do without until that screen stands. */
export function afterFirstScreen(work: () => void): void {
  if (waiting) waiting.push(work);
  else whenIdle(work);
}

/** Told by the root once it shows more than a loading view. */
export function firstScreenStands(): void {
  waiting?.forEach(whenIdle);
  waiting = undefined;
}

export function useIsFirstScreenThere(): boolean {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => afterFirstScreen(() => setIsThere(true)), []);
  return isThere;
}
