import { useEffect } from 'react';
import { create } from 'zustand';

/** How many videos are to be heard on the page in front. A show below it has to be silent. */
export const useStartedFilms = create(() => ({ count: 0 }));

const change = (by: number) => useStartedFilms.setState(({ count }) => ({ count: count + by }));

export function useCountAsStarted(isStarted: boolean): void {
  useEffect(() => {
    if (!isStarted) return;
    change(1);
    return () => change(-1);
  }, [isStarted]);
}
