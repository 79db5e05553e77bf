/*
 * Shows a post and its comments in one list, with a field for writing fixed below it. The post and
 * the comment filter are the list's header, so they scroll with the comments. The view model holds
 * the data and the actions; the screen passes them to the parts and drops the promises they
 * return. Each post gets its own mounted instance, keyed by its id.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoComments } from '@/container/comments';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { CoachMarks } from '@/design-system/components/coachMarks';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LongList } from '@/design-system/components/longList';
import { ChatOnIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { KeyboardStickyView } from '@/platform/keyboard';
import { CommentTextInput } from './comments/CommentTextInput';
import { RoomComment } from './comments/RoomComment';
import { RoomCommentSection } from './comments/RoomCommentSection';
import { PostDetailContentSection } from './PostDetailContentSection';
import { useRoomPostDetailViewModel } from './useRoomPostDetailViewModel';

type Props = MainScreenProps<'RoomPostDetailScreen'>;

function RoomPost(props: Props) {
  const { t } = useTranslation();
  // The safe area view already pads the bottom by this inset. With the keyboard open the bar moves
  // down by the same amount, say 34, to rest on the keyboard without a gap.
  const { bottom } = useSafeAreaInsets();
  const page = useRoomPostDetailViewModel(props);
  const { postItem, isConnected, refresh } = page;

  // While a change is under way the comments stay in place and are dimmed to 0.4. Taps that a
  // child handles work with the keyboard open, so a button in a comment needs no first tap to
  // close it. The submit callback hands on the function that empties the field, so the view model
  // settles when the draft goes. The blocking overlay comes last and lies above the rest.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={props.navigation.goBack} />
      <LongList
        data={page.commentList}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => (
          <View style={page.isChanging && styles.changing}>
            <RoomComment
              postId={postItem.id}
              isConnectedChannel={isConnected}
              comment={item}
              onPressProfileImage={page.openProfile}
              onPressActionButton={page.askAbout}
            />
          </View>
        )}
        ListHeaderComponent={
          <>
            <PostDetailContentSection
              postItem={postItem}
              isConnected={isConnected}
              isMuted={page.isMuted}
              setIsMuted={page.setIsMuted}
              logParams={page.mediaLogParams}
              onPressArtistInfo={page.openMember}
            />
            <RoomCommentSection
              chosen={page.chosen}
              onChoose={(change) => void page.choose(change)}
              handleLogEvent={page.handleLogEvent}
            />
          </>
        }
        ListEmptyComponent={NoComments}
        onEndReached={() => void page.fetchNextPage()}
        endWithin={0.5}
        refreshing={refresh.isRefreshing}
        onRefresh={() => void refresh.handleRefresh()}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <KeyboardStickyView offset={{ closed: 0, opened: bottom }}>
        <View style={styles.bar}>
          <CommentTextInput
            postId={postItem.id}
            isSending={page.isSending}
            onSubmit={(text, empty) => void page.send(text, empty)}
          />
        </View>
        {props.route.params.isShowCoachMarks && (
          <CoachMarks
            icon={<ChatOnIcon width={20} color={tavioColors.Violet700} />}
            text={t('ATTENDANCE_GRID_ONBOARDING_MISSION_3_COACH_MARK_1')}
            bubblePosition="top"
            tailPosition="center"
            style={styles.coachMark}
          />
        )}
      </KeyboardStickyView>
      {page.isBlocked && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}

/**
 * Wrapped once at module level. Doing it during render would create a new component type each time
 * and throw the page's state away.
 */
const LoadedRoomPost = withSuspenseFallback(RoomPost);

/** One post with its comments. A link may put another one in its place. */
export default function RoomPostDetailScreen(props: Props) {
  // A new id changes the key, so the page mounts afresh and no state of the previous post carries
  // over. Number makes "12" and 12 the same key, so the same post is not mounted twice over a
  // difference in type.
  return <LoadedRoomPost key={Number(props.route.params.postId)} {...props} />;
}

const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  changing: { opacity: 0.4 },
  bar: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono900,
  },
  coachMark: { alignSelf: 'center', top: -7 },
});
