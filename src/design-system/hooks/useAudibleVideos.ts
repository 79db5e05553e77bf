import { useEffect } from 'react';
import { create } from 'zustand';

/** How many videos are to be heard on the page in front. */
const useAudibleVideos = create(() => ({ count: 0 }));

const change = (by: number) => useAudibleVideos.setState(({ count }) => ({ count: count + by }));

/** For each player of a video: a broadcast on a page below has to be silent meanwhile. */
export function useCountAsAudible(isAudible: boolean): void {
  useEffect(() => {
    if (!isAudible) return;
    change(1);
    return () => change(-1);
  }, [isAudible]);
}

export const useIsVideoAudible = () => useAudibleVideos(({ count }) => count > 0);
