import type { Ref } from 'react';

export interface FullScreenVideoProps {
  sourceUri: string;
  paused?: boolean;
  /** Called once, when the video can play. */
  onVideoLoad?: (report: { duration: number }) => void;
  /** Told of the position in seconds, several times a second. */
  onProgress?: (report: { currentTime: number }) => void;
  onEnd?: () => void;
  onError?: (error?: { message: string }) => void;
  /** Gets the platform's own player. */
  videoRef?: Ref<unknown>;
}
