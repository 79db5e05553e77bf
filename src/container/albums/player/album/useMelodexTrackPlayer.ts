/*
 * Sets up the audio player when the album's page opens, and gives the page a function that plays
 * one of its tracks. The album comes from the route, so the hook belongs on MelodexDetailScreen
 * alone.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import type { AlbumTrackRes } from '@/domain/albums';
import type { MainStackParamList } from '@/navigation/main/params';
import { audioPlayer } from '@/platform/audioPlayer';
import { playMelodexTrack } from '../playMelodexTrack';

/** Plays the album that the page has been opened with. */
export function useMelodexTrackPlayer() {
  const { melodex, trackList } =
    useRoute<RouteProp<MainStackParamList, 'MelodexDetailScreen'>>().params;
  const [isLoading, setIsLoading] = useState(true);

  // Loading ends after a failed setup too, so the page still shows its tracks.
  useEffect(() => {
    audioPlayer
      .setup()
      .catch((error: unknown) =>
        AppLogger.error('initializePlayer error in MelodexDetailScreen:', error),
      )
      .finally(() => setIsLoading(false));
  }, []);

  // Failures are logged here, so callers may drop the promise.
  const playTrack = (track: AlbumTrackRes) =>
    playMelodexTrack({ melodex, trackList, track }).catch((error: unknown) =>
      AppLogger.error('The track did not play', error),
    );

  return { isLoading, playTrack };
}
