import { useEffect, useImperativeHandle, useRef } from 'react';
import type { FullScreenVideoProps } from './fullScreenVideoProps';

async function play(video: HTMLVideoElement) {
  try {
    await video.play();
  } catch (refusal) {
    // Before the first touch on a page browsers play only what makes no sound.
    if ((refusal as Error).name !== 'NotAllowedError') return;
    video.muted = true;
    await video.play().catch(() => undefined);
  }
}

/** Plays a video once over all of its parent. */
export function FullScreenVideo({
  sourceUri,
  paused = false,
  onVideoLoad,
  onProgress,
  onEnd,
  onError,
  videoRef,
}: FullScreenVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(videoRef, () => video.current, []);

  // Given while drawing, the address would be loaded before the screen shows, and a video that is
  // quickly ready, or quickly found missing, would tell nobody.
  useEffect(() => {
    if (video.current) video.current.src = sourceUri;
  }, [sourceUri]);

  useEffect(() => {
    if (paused) video.current?.pause();
    else if (video.current) void play(video.current);
  }, [paused, sourceUri]);

  return (
    <video
      ref={video}
      playsInline
      onLoadedData={({ currentTarget: { duration } }) => onVideoLoad?.({ duration })}
      onTimeUpdate={({ currentTarget: { currentTime } }) => onProgress?.({ currentTime })}
      onEnded={() => onEnd?.()}
      onError={({ currentTarget }) => onError?.(currentTarget.error ?? undefined)}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
