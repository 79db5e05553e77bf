import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { FullScreenVideoProps } from './fullScreenVideoProps';

/** A browser tells the position only four times a second, too late for what follows a film's beat. */
const PROGRESS_MS = 100;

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

  const tell = useEffectEvent((currentTime: number) => onProgress?.({ currentTime }));
  useEffect(() => {
    if (paused) return;
    let told = 0;
    const timer = setInterval(() => {
      const { currentTime = 0 } = video.current ?? {};
      if (currentTime !== told) tell((told = currentTime));
    }, PROGRESS_MS);
    return () => clearInterval(timer);
  }, [paused, sourceUri]);

  return (
    <video
      ref={video}
      playsInline
      onLoadedData={({ currentTarget: { duration } }) => onVideoLoad?.({ duration })}
      onEnded={() => onEnd?.()}
      onError={({ currentTarget }) => onError?.(currentTarget.error ?? undefined)}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
