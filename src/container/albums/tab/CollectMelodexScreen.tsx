import { ScrollView, StyleSheet, View } from 'react-native';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LongList } from '@/design-system/components/longList';
import { PullToRefresh } from '@/design-system/components/refresh';
import { chunkWithPad } from '@/utils/chunkWithPad';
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
    const openMelodex = useOpenMelodex();

    if (melodexList.length === 0) {
      return (
        <ScrollView
          showsVerticalScrollIndicator={false}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
          contentContainerStyle={[styles.page, styles.empty]}
        >
          <MelodexBanner {...banner} />
          <MelodexEmpty />
        </ScrollView>
      );
    }
    return (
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
        contentContainerStyle={styles.page}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
      />
    );
  },
  CollectMelodexSkeleton,
  { isTabScreen: true },
);

const styles = StyleSheet.create({
  page: {
    paddingTop: 16,
    paddingBottom: 40,
    paddingHorizontal: MELODEX_SIZE.FLATLIST_PADDING_HORIZONTAL,
  },
  empty: { flexGrow: 1 },
  row: {
    flexDirection: 'row',
    gap: MELODEX_SIZE.FLATLIST_GAP,
    paddingBottom: MELODEX_SIZE.FLATLIST_GAP,
  },
  half: { flex: 1 },
});
