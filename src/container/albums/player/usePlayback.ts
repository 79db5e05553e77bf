import { useState } from 'react';
import { useStore } from 'zustand';
import { audioPlayer } from '@/platform/audioPlayer';

export const useActiveTrack = () => useStore(audioPlayer.playback, ({ track }) => track);

/** Whether a button shows "pause". The short wait for data changes nothing about that. */
export function useIsPlaying(): boolean {
  const state = useStore(audioPlayer.playback, (playback) => playback.state);
  const [before, setBefore] = useState(false);
  const isPlaying = state === 'buffering' ? before : state === 'playing';
  if (isPlaying !== before) setBefore(isPlaying);
  return isPlaying;
}
