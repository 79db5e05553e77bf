/*
 * Shows an album's head and its tracks, and starts the track that is pressed. Album and tracks
 * arrive whole in the route's parameters, so nothing is fetched here. A press logs the choice,
 * hands the track to the player hook and opens the player's page, while the small player lies over
 * the list for as long as a track is active.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { FadeHeaderScrollView } from '@/design-system/components/fadeHeader';
import { LinearLoading } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { AlbumTrackRes } from '@/domain/albums';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { InAppPlayer } from '../InAppPlayer';
import { useActiveTrack } from '../usePlayback';
import { MelodexAlbumInfo } from './MelodexAlbumInfo';
import { MelodexTrackListItem } from './MelodexTrackListItem';
import { useMelodexTrackPlayer } from './useMelodexTrackPlayer';

/** An album of which this device holds all tracks. */
export default function MelodexDetailScreen({
  navigation,
  route,
}: MainScreenProps<'MelodexDetailScreen'>) {
  const { melodex, trackList } = route.params;
  const { isLoading, playTrack } = useMelodexTrackPlayer();
  // The small player covers the end of the list, so the list gets more room below it. The bar's
  // strip takes 24 + 56 + 12 = 92 while its texts are no taller than the artwork, and a padding of
  // 104 leaves 12 to spare.
  const hasActiveTrack = useActiveTrack() !== undefined;

  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MELODEX_ALBUM, { album_id: melodex.albumId }),
  );
  // Logs on mount, even while the player is still being set up.
  useEffect(() => logView(), []);

  const openTrack = (track: AlbumTrackRes) => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MELODEX_ALBUM_SONG, {
      album_id: melodex.albumId,
      track_id: track.hid,
    });
    // Not awaited, so the player's page opens at once and may briefly show the track before. The
    // hook catches failures itself.
    void playTrack(track);
    navigation.navigate('MelodexTrackScreen');
  };

  // Until the setup has ended there are no rows, so no track can be pressed too early.
  if (isLoading) return <LinearLoading />;
  return (
    <SafeAreaView edges={['bottom']} style={SCREEN_STYLE.container}>
      <FadeHeaderScrollView contentContainerStyle={{ paddingBottom: hasActiveTrack ? 104 : 40 }}>
        <MelodexAlbumInfo
          albumThumbnail={melodex.image.albumThumbnail}
          title={melodex.title}
          releasedAt={melodex.releasedAt}
        />
        <View style={styles.tracks}>
          {trackList.map((track) => (
            <MelodexTrackListItem key={track.hid} track={track} onPress={openTrack} />
          ))}
        </View>
      </FadeHeaderScrollView>
      <InAppPlayer />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  tracks: { alignSelf: 'stretch', marginTop: 20 },
});
