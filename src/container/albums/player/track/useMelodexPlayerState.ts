/*
 * Follows the audio player by asking it for its progress at an interval, and offers the actions of
 * the controls. Each answer goes two ways: into React state for the times, and into shared values
 * for the slider. During a drag the finger owns the slider's value and the polls leave it alone,
 * until the seek at the end hands it back.
 */
import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { logOfTrack, playNext, playPrevious } from '@/core/playback';
import { audioPlayer } from '@/platform/audioPlayer';
import { useActiveTrack, useIsPlaying } from '../usePlayback';

const POLL_MS = 400;

const logFailure = (error: unknown) => AppLogger.error('The audio player failed', error);

/** Where the active track is, and what the controls below it do. */
export function useMelodexPlayerState() {
  const track = useActiveTrack();
  const isPlay = useIsPlaying();
  const [position, setPosition] = useState(0);
  const [duration, setDuration] = useState(0);
  // A ref, so a running poll sees the change at once and the effect needn't restart.
  const isDragging = useRef(false);
  const progress = useSharedValue(0);
  const min = useSharedValue(0);
  const max = useSharedValue(0);

  // A new track or a pause starts the effect over and reads at once, without waiting out the 400
  // ms.
  useEffect(() => {
    const read = async () => {
      const now = await audioPlayer.getProgress();
      const { track: active, state } = audioPlayer.playback.getState();
      // The player knows the length only once it has read the file.
      const length = now.duration || (active?.duration ?? 0);
      // Set during a drag too, so the time shown stays with the music and not with the finger.
      setPosition(now.position);
      setDuration(length);
      max.set(length);
      if (!isDragging.current && state !== 'buffering') progress.set(now.position);
    };
    const poll = () => void read().catch(logFailure);
    poll();
    const timer = setInterval(poll, POLL_MS);
    return () => clearInterval(timer);
  }, [track, isPlay, progress, max]);

  const togglePlayPause = () => {
    (isPlay ? audioPlayer.pause() : audioPlayer.play()).catch(logFailure);
    logOfTrack(
      isPlay
        ? ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_PAUSEBUTTON
        : ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_PLAYBUTTON,
    );
  };
  const skipToPrevious = () => {
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_BACK);
    playPrevious().catch(logFailure);
  };
  const skipToNext = () => {
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_FRONT);
    playNext().catch(logFailure);
  };

  const handleSlidingStart = () => {
    isDragging.current = true;
  };
  // With a duration of 180, a value of 200 becomes 180 and -3 becomes 0.
  const handleValueChange = (value: number) => progress.set(Math.min(Math.max(value, 0), duration));
  const handleSlidingComplete = async (value: number) => {
    await audioPlayer.seekTo(value).catch(logFailure);
    // Cleared only after the seek, or a poll in between could throw the thumb back. A failed seek
    // is caught, so it gets here as well.
    isDragging.current = false;
  };

  return {
    progress,
    min,
    max,
    duration,
    position,
    isPlay,
    togglePlayPause,
    skipToPrevious,
    skipToNext,
    handleValueChange,
    handleSlidingStart,
    handleSlidingComplete,
  };
}
