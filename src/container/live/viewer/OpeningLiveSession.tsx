/*
 * Fills the screen while a broadcast is being opened, with its thumbnail if the cached list has
 * one, and with a close button in any case. The route gives the id, the query cache gives the
 * picture, and nothing is fetched here.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useCurrentArtistId } from '@/data';
import { liveSessionsQuery } from '@/data/liveSessions';
import { LinearLoading } from '@/design-system/components/loading';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { VideoThumbnailPlaceholder } from '../player/VideoThumbnailPlaceholder';
import { LivestreamActionButtonRow } from './LivestreamActionButtonRow';

type Route = MainScreenProps<'LiveSessionScreen'>['route'];

/** Whoever comes from a list has its picture already. */
function useListedThumbnail(): string | undefined {
  const { liveSessionId } = useRoute<Route>().params;
  const { queryKey } = liveSessionsQuery(useCurrentArtistId());
  // Reads the cache without fetching or subscribing. If the list was never loaded this is
  // undefined, and the lookup below gives undefined too.
  const listed = useQueryClient().getQueryData(queryKey);
  // List ids are compared as numbers, so a route parameter of '42' has to become 42 before it can
  // match.
  return listed?.find(({ id }) => id === Number(liveSessionId))?.thumbnailImage;
}

/** The picture and the way out stand where they will be. */
export function OpeningLiveSession() {
  const navigation = useNavigation();
  const thumbnailImage = useListedThumbnail();
  return (
    <LinearLoading>
      {thumbnailImage && (
        <View style={styles.show}>
          <View style={styles.box}>
            <VideoThumbnailPlaceholder thumbnailImage={thumbnailImage} />
          </View>
        </View>
      )}
      <LivestreamActionButtonRow onClose={navigation.goBack} />
    </LinearLoading>
  );
}

/**
 * The box takes its width from the height: 800 high makes it 450 wide. On a screen of 390, the
 * centred box loses 30 on each side to `overflow`.
 */
const styles = StyleSheet.create({
  show: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
  box: { height: '100%', aspectRatio: 9 / 16 },
});
