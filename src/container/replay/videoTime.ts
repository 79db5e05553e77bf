import { createContext, use, useSyncExternalStore } from 'react';

/** Where a video stands. Kept outside the page's state, which would draw the page anew at each report. */
export class VideoTime {
  private seconds = 0;
  private readonly listeners = new Set<() => void>();

  /** In seconds, with their fraction. */
  get = () => this.seconds;

  set(seconds: number): void {
    this.seconds = seconds;
    this.listeners.forEach((listener) => listener());
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

export const VideoTimeContext = createContext(new VideoTime());

/** The second that is playing. */
export function useVideoSecond(): number {
  const { get, subscribe } = use(VideoTimeContext);
  return useSyncExternalStore(subscribe, () => Math.floor(get()));
}

/** Reads the exact time, for what happens at a press. */
export const useReadVideoTime = (): (() => number) => use(VideoTimeContext).get;
