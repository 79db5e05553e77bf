import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { LongList, type LongListProps } from '@/design-system/components/longList';
import { FeedFrom, type BestMimora, type Post } from '@/domain/photoFeed';
import type { MainStackParamList } from '@/navigation/main/params';
import { chunkWithPad } from '@/utils/chunkWithPad';
import { BestMimoras } from './BestMimoras';
import { MimoraAllItem } from './MimoraAllItem';
import { MimoraMainFilters } from './MimoraMainFilters';
import { GAP, getAllMimoraSize, PAGE_SIDE, widthInUse } from './mimoraSizes';
import type { TodayFilters } from './useTodayFilters';

interface MimoraGridProps extends Pick<
  LongListProps<unknown>,
  'refreshing' | 'onRefresh' | 'onEndReached' | 'ListEmptyComponent'
> {
  posts: readonly Post[];
  bestPost: BestMimora[];
  filters: TodayFilters;
  /** The posts belong to an earlier choice. */
  isChanging?: boolean;
}

/** Room for the button that floats above the last row. */
const FOOT = 96;
/** Pictures cost more than words, and a fast fling outruns the list's own number of rows. */
const ROWS_READY_WITHIN = 2000;

/** The posts of today, below the best ones and the filters. */
export function MimoraGrid({
  posts,
  bestPost,
  filters,
  isChanging = false,
  ...list
}: MimoraGridProps) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { columns, width } = getAllMimoraSize(widthInUse(useWindowDimensions().width));
  const { filter, artistMemberIds, inTagIds: filterTagIds } = filters.choice;

  const open = (post: Post) => {
    const feedFrom = FeedFrom.ALL;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_POST, { mimora_id: post.id, from: feedFrom });
    const choice = { filter, artistMemberIds, filterTagIds };
    navigation.navigate('MimoraFeedScreen', { post, feedFrom, ...choice });
  };

  return (
    <LongList
      {...list}
      key={columns}
      data={chunkWithPad(posts, columns, null)}
      hasStatelessRows
      drawDistance={ROWS_READY_WITHIN}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: row }) => (
        <View style={[styles.row, isChanging && styles.changing]}>
          {row.map(
            (post) =>
              post && (
                <MimoraAllItem key={post.id} size={width} data={post} onPress={() => open(post)} />
              ),
          )}
        </View>
      )}
      ListHeaderComponent={
        <>
          {bestPost.length > 0 && <BestMimoras bestPost={bestPost} filter={filter} />}
          <MimoraMainFilters filters={filters} />
        </>
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: FOOT },
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: PAGE_SIDE, paddingBottom: GAP },
  /** A press would open a post that the new choice may not have. */
  changing: { opacity: 0.5, pointerEvents: 'none' },
});
