import { ScrollView, StyleSheet, View } from 'react-native';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LongList } from '@/design-system/components/longList';
import { PullToRefresh } from '@/design-system/components/refresh';
import { PureLoading } from '@/design-system/overlays/loading';
import { chunkWithPad } from '@/utils/chunkWithPad';
import { InAppPlayer } from '../player/InAppPlayer';
import { useActiveTrack } from '../player/usePlayback';
import { CollectMelodexSkeleton } from './CollectMelodexSkeleton';
import { MelodexBanner } from './MelodexBanner';
import { MelodexEmpty } from './MelodexEmpty';
import { MelodexItem } from './MelodexItem';
import { MELODEX_SIZE } from './melodexSize';
import { useCollectMelodexViewModel } from './useCollectMelodexViewModel';
import { useOpenMelodex } from './useOpenMelodex';

/** The albums of the selected artist that the fan has registered on this device. */
export const CollectMelodexScreen = withSuspenseFallback(
  () => {
    const { melodexList, isRefreshing, onRefresh, banner } = useCollectMelodexViewModel();
    const { isOpening, openMelodex } = useOpenMelodex();
    // The last albums can be scrolled clear of what plays.
    const page = [styles.page, { paddingBottom: useActiveTrack() ? 120 : 40 }];

    return (
      <View style={styles.tab}>
        {melodexList.length === 0 ? (
          <ScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
            contentContainerStyle={[page, styles.empty]}
          >
            <MelodexBanner {...banner} />
            <MelodexEmpty />
          </ScrollView>
        ) : (
          <LongList
            data={chunkWithPad(melodexList, MELODEX_SIZE.NUM_COLUMNS, null)}
            keyExtractor={([first]) => first?.albumId ?? ''}
            renderItem={({ item: row }) => (
              <View style={styles.row}>
                {row.map((album, column) => (
                  <View key={column} style={styles.half}>
                    {album && (
                      <MelodexItem
                        item={album}
                        handleMelodexItemPress={(pressed) => void openMelodex(pressed)}
                      />
                    )}
                  </View>
                ))}
              </View>
            )}
            hasStatelessRows
            ListHeaderComponent={<MelodexBanner {...banner} />}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={page}
            refreshing={isRefreshing}
            onRefresh={onRefresh}
          />
        )}
        <InAppPlayer />
        {isOpening && <PureLoading />}
      </View>
    );
  },
  CollectMelodexSkeleton,
  { isTabScreen: true },
);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  page: { paddingTop: 16, paddingHorizontal: MELODEX_SIZE.FLATLIST_PADDING_HORIZONTAL },
  empty: { flexGrow: 1 },
  row: {
    flexDirection: 'row',
    gap: MELODEX_SIZE.FLATLIST_GAP,
    paddingBottom: MELODEX_SIZE.FLATLIST_GAP,
  },
  half: { flex: 1 },
});
