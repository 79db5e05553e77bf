import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { VideoHandle } from '@/design-system/components/fullScreen';
import { useCountAsAudible } from '@/design-system/hooks/useAudibleVideos';
import { shell } from '@/platform/shell';
import { VideoTime } from '../videoTime';

export type ReplayVideo = ReturnType<typeof useReplayVideo>;

/** Sent to the very end, a browser may never arrive. From here it gets there by itself. */
const BEFORE_END = 0.2;

const isAppInFront = () => shell.appState() !== 'background';

/** The video of a replay: where it is, what the fan wants of it, and what its player needs. */
export function useReplayVideo() {
  const player = useRef<VideoHandle>(null);
  const [time] = useState(() => new VideoTime());
  const bufferedTime = useSharedValue(0);
  const [duration, setDuration] = useState(0);
  const [hasPicture, setHasPicture] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // What the fan wants. A player that waits for the network doesn't play either, and is not to be paused for it.
  const [isPlaying, setIsPlaying] = useState(true);
  const hasEnded = useRef(false);

  const isFocused = useIsFocused();
  useCountAsAudible(isFocused);
  const isInFront = useSyncExternalStore(shell.onAppState, isAppInFront);
  const playOnReturn = useEffectEvent(() => {
    if (!hasEnded.current) setIsPlaying(true);
  });
  useEffect(() => {
    if (isFocused) playOnReturn();
  }, [isFocused]);

  const seekTo = (seconds: number) => {
    // Phones have stood still for good at a time below zero.
    const place = Math.max(0, Math.min(seconds, duration - BEFORE_END));
    hasEnded.current = false;
    time.set(place);
    player.current?.seekTo(place);
  };

  return {
    time,
    bufferedTime,
    duration,
    isPlaying,
    hasPicture,
    hasFailed,
    seekTo,
    skip: (seconds: number) => seekTo((player.current?.getPosition() ?? 0) + seconds),
    pause: () => setIsPlaying(false),
    resume: () => {
      if (hasEnded.current) seekTo(0);
      setIsPlaying(true);
    },
    /** Goes on where the video broke off. */
    retry: () => setHasFailed(false),
    playerProps: {
      videoRef: player,
      paused: !isPlaying || !isFocused || !isInFront,
      onVideoLoad: (report: { duration: number }) => {
        setDuration(report.duration);
        if (time.get() > 0) player.current?.seekTo(time.get());
      },
      onProgress: (report: { currentTime: number; bufferedUntil: number }) => {
        setHasPicture(true);
        time.set(report.currentTime);
        bufferedTime.set(report.bufferedUntil);
      },
      onPlayingChange: setIsPlaying,
      // Paused there, or phones would play on by themselves when the fan goes back.
      onEnd: () => {
        hasEnded.current = true;
        setIsPlaying(false);
      },
      onError: () => setHasFailed(true),
    },
  };
}
