import type { Ref } from 'react';

export interface VideoHandle {
  /** In seconds. */
  seekTo(seconds: number): void;
  getPosition(): number;
}

export interface FullScreenVideoProps {
  sourceUri: string;
  /** For a playlist, which phones don't always know by its address. */
  contentType?: 'hls';
  /** How the picture lies in its parent; default cover. */
  fit?: 'cover' | 'contain';
  /** Other apps fall silent, as for what people watch for long. */
  silencesOthers?: boolean;
  paused?: boolean;
  /** Called once, when the video can play. */
  onVideoLoad?: (report: { duration: number }) => void;
  /** Told several times a second where the video is, and up to where it could play without a network. */
  onProgress?: (report: { currentTime: number; bufferedUntil: number }) => void;
  /** Told when it stops or goes on against `paused`: for a call, or by the keys of headphones. */
  onPlayingChange?: (isPlaying: boolean) => void;
  onEnd?: () => void;
  onError?: (error?: { message: string }) => void;
  videoRef?: Ref<VideoHandle>;
}
