import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useArtistStore } from '@/stores';
import { usePostActivityLogs } from './usePostActivityLogs';

const HOLD_MS = 1500;
const FADE_MS = 500;
const FADED = { toValue: 0, duration: FADE_MS, useNativeDriver: Platform.OS !== 'web' };

/**
 * Covers the app with the new artist's picture whenever the user goes from one artist to another.
 * The first artist after a start just appears.
 */
export function useArtistSwitchScreenTransition() {
  const selectedArtistName = useArtistStore((artists) => artists.selectedArtistName);
  const previousArtist = useRef(selectedArtistName);
  const [isSwitchScreenVisible, setSwitchScreenVisible] = useState(false);
  const [fadeAnim] = useState(() => new Animated.Value(1));
  const { postActivityLogs } = usePostActivityLogs();

  // Before the frame is drawn, so that the new artist's screens don't show ahead of the picture.
  useLayoutEffect(() => {
    if (!selectedArtistName.trim() || selectedArtistName === previousArtist.current) return;
    const isFirst = !previousArtist.current.trim();
    previousArtist.current = selectedArtistName;
    if (isFirst) return;

    setSwitchScreenVisible(true);
    fadeAnim.setValue(1);
    // Left running when another artist follows: each change ends on its own time.
    setTimeout(() => Animated.timing(fadeAnim, FADED).start(), HOLD_MS);
    setTimeout(() => setSwitchScreenVisible(false), HOLD_MS + FADE_MS);
  }, [selectedArtistName, fadeAnim]);

  useEffect(() => {
    if (selectedArtistName) postActivityLogs({ artistId: selectedArtistName });
  }, [selectedArtistName, postActivityLogs]);

  return { isSwitchScreenVisible, fadeAnim, selectedArtistName };
}
