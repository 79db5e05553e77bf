/*
 * Shows the fan's posts three to a row, loads more at the end of the list and reads them again on
 * a pull or after an edit. Posts come as one flat list from useGetMyMimorasInfinite and are cut
 * into rows here, as each list item is a row. A press opens the feed screen with that single post.
 * Whatever draws this has to provide the suspense boundary for the first load.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useRefreshControl } from '@/data';
import { LongList } from '@/design-system/components/longList';
import { size } from '@/design-system/theme';
import { FeedFrom, type Post } from '@/domain/photoFeed';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { chunkWithPad } from '@/utils/chunkWithPad';
import { useAfterEdit } from '../useAfterEdit';
import { MyMimoraEmptyPlaceholder } from './MyMimoraEmptyPlaceholder';
import { MyMimoraItem } from './MyMimoraItem';
import { useGetMyMimorasInfinite } from './useGetMyMimorasInfinite';

const MY_MIMORA_LIST_NUM_COLUMNS = 3;
/** Pictures cost more than words, and a fast fling outruns the list's own number of rows. */
const ROWS_READY_WITHIN = 2000;

/** Everything that the fan has posted, in a grid. */
export function MyMimoras() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { bottom } = useSafeAreaInsets();
  const { myMimoras, refetchMyMimoras, ...list } = useGetMyMimorasInfinite();
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [refetchMyMimoras],
  });
  // Stands above the early return, as hooks must run in the same order on each render, so it is in
  // place on the empty page too.
  useAfterEdit('my', () => void refetchMyMimoras());

  const open = (post: Post) => {
    navigation.navigate('MimoraFeedScreen', {
      post: [post],
      feedFrom: FeedFrom.MY,
      // Runs outside any render of this component, so it takes the store by getState instead of
      // calling the hook.
      onDeleteSuccess: () =>
        useToastStore.getState().showToast({
          type: ToastStatus.SUCCESS,
          message: t('MIMORA_TOAST_DELETE_SUCCESS'),
        }),
    });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_POST, { mimora_id: post.id, from: FeedFrom.MY });
  };

  // The query suspends until its first page is there, so an empty list means no posts, not that
  // they are still loading.
  if (myMimoras.length === 0) return <MyMimoraEmptyPlaceholder />;
  // Seven posts make three rows, the last one holding a post and two nulls. The cells of the nulls
  // are still drawn, and their flex keeps the lone picture a third wide.
  return (
    <LongList
      data={chunkWithPad(myMimoras, MY_MIMORA_LIST_NUM_COLUMNS, null)}
      hasStatelessRows
      drawDistance={ROWS_READY_WITHIN}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: row }) => (
        <View style={styles.row}>
          {row.map((post, column) => (
            <View key={column} style={styles.cell}>
              {post && <MyMimoraItem data={post} onPress={() => open(post)} />}
            </View>
          ))}
        </View>
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ ...styles.content, paddingBottom: bottom + PADDING_HORIZONTAL }}
      refreshing={isRefreshing}
      onRefresh={() => void handleRefresh()}
      onEndReached={list.fetchNextMyMimoras}
      isLoadingMore={list.isLoadingMore}
    />
  );
}

const { HORIZONTAL_GAP_BETWEEN_VOSSELS, VERTICAL_GAP_BETWEEN_VOSSELS, PADDING_HORIZONTAL } =
  size.vosselList;

const styles = StyleSheet.create({
  content: { paddingHorizontal: PADDING_HORIZONTAL },
  row: {
    flexDirection: 'row',
    gap: HORIZONTAL_GAP_BETWEEN_VOSSELS,
    paddingTop: VERTICAL_GAP_BETWEEN_VOSSELS,
  },
  cell: { flex: 1 },
});
