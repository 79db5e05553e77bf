import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { playAloud } from '@/platform/callVideo/playAloud';
import type { FullScreenVideoProps } from './fullScreenVideoProps';

/** A browser tells the position only four times a second, too late for what follows a film's beat. */
const PROGRESS_MS = 100;

/** A browser that is sent from place to place shows none of them, but it may also never arrive at one. */
const LONGEST_SEEK_MS = 300;
/** Sent on as soon as it has arrived, it may give up the whole film. */
const REST_MS = 50;

/** The end of the piece that is playing: a browser keeps some of those before it. */
function bufferedUntil({ buffered, currentTime }: HTMLVideoElement): number {
  for (let index = 0; index < buffered.length; index++) {
    if (buffered.start(index) <= currentTime && currentTime <= buffered.end(index)) {
      return buffered.end(index);
    }
  }
  return currentTime;
}

/** Plays a video once over all of its parent. */
export function FullScreenVideo({
  sourceUri,
  fit = 'cover',
  paused = false,
  onVideoLoad,
  onProgress,
  onPlayingChange,
  onEnd,
  onError,
  videoRef,
}: FullScreenVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  /** Where to go once the browser can be sent on, and what waits for that. */
  const next = useRef<number>(undefined);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hasLoaded = useRef(false);
  /** It has been sent somewhere since it was loaded. */
  const hasJumped = useRef(false);

  const seek = () => {
    waiting.current = undefined;
    if (next.current === undefined || !video.current) return;
    video.current.currentTime = next.current;
    next.current = undefined;
    hasJumped.current = true;
    seekAfter(LONGEST_SEEK_MS);
  };
  const seekAfter = (ms: number) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(seek, ms);
  };
  useImperativeHandle(videoRef, () => ({
    seekTo: (seconds) => {
      next.current = seconds;
      if (waiting.current === undefined) seek();
    },
    getPosition: () => next.current ?? video.current?.currentTime ?? 0,
  }));

  /** A busy browser may give up a film that it is sent about in, and plays it when it's loaded once more. */
  const recover = (element: HTMLVideoElement) => {
    if (!element.error || !hasJumped.current) return onError?.(element.error ?? undefined);
    hasJumped.current = false;
    const { currentTime } = element;
    element.load();
    element.currentTime = currentTime;
    if (!paused) playAloud(element);
  };

  // Given while drawing, the address would be loaded before the screen shows, and a video that is
  // quickly ready, or quickly found missing, would tell nobody.
  useEffect(() => {
    if (video.current) video.current.src = sourceUri;
  }, [sourceUri]);

  useEffect(() => {
    if (!video.current) return;
    if (paused) return video.current.pause();
    video.current.muted = false;
    return playAloud(video.current);
  }, [paused, sourceUri]);

  const tell = useEffectEvent((playing: HTMLVideoElement) => {
    const currentTime = next.current ?? playing.currentTime;
    onProgress?.({ currentTime, bufferedUntil: bufferedUntil(playing) });
  });
  useEffect(() => {
    if (paused) return;
    let told = 0;
    const timer = setInterval(() => {
      const { currentTime = 0 } = video.current ?? {};
      if (currentTime === told || !video.current) return;
      told = currentTime;
      tell(video.current);
    }, PROGRESS_MS);
    return () => clearInterval(timer);
  }, [paused, sourceUri]);

  return (
    <video
      ref={video}
      playsInline
      onLoadedData={({ currentTarget: { duration } }) => {
        if (!hasLoaded.current) onVideoLoad?.({ duration });
        hasLoaded.current = true;
      }}
      onSeeked={() => seekAfter(REST_MS)}
      onPlay={() => paused && onPlayingChange?.(true)}
      onPause={({ currentTarget: { ended } }) => !paused && !ended && onPlayingChange?.(false)}
      onEnded={() => onEnd?.()}
      onError={({ currentTarget }) => recover(currentTarget)}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
