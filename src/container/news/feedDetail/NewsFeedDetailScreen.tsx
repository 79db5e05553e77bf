/*
 * Shows one post's pictures in a zoomable carousel, with the bar, the save sheet and the overlays
 * laid around it. The route decides where the post comes from: an id leads through FetchedPost,
 * which reads it first, while a post handed over goes straight to Post. Both ways meet in Post,
 * which calls the view model once and passes the same object to its parts, so that page number,
 * likes and saving share one state. A lost connection replaces the carousel with a retry view.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANIM_HEART } from '@/design-system/assets/animations';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { InlineErrorOccurredView, withSuspenseFallback } from '@/design-system/components/failure';
import { FullScreenLottie } from '@/design-system/components/fullScreen';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { ZoomableCarousel } from '@/design-system/components/zoomableCarousel';
import { TavioLoading } from '@/design-system/overlays/loading';
import { RequestGalleryScreen } from '@/design-system/overlays/permission';
import { DownloadMediaOptionBottomSheet } from '@/design-system/overlays/sheet';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import type { Id } from '@/navigation/main/params/common';
import { FeedDetailBar } from './FeedDetailBar';
import { useGetNewsFeedById } from './useGetNewsFeedById';
import {
  useNewsFeedDetailViewModel,
  type NewsFeedDetailOptions,
} from './useNewsFeedDetailViewModel';
import { SaveType } from './useSaveImages';

type Props = MainScreenProps<'NewsFeedDetailScreen'>;

/** The pictures of one post: handed over by the list, or read by the post's id. */
export default withSuspenseFallback(function NewsFeedDetailScreen({ navigation, route }: Props) {
  const { feed, feedId, imageIndex } = route.params;
  const page = { imageIndex, onBack: navigation.goBack };
  // The id wins when both are given. Comparing with undefined lets an id of 0 count as given.
  if (feedId !== undefined) return <FetchedPost {...page} feedId={feedId} />;
  return feed ? <Post {...page} feed={feed} /> : null;
});

/**
 * onBack stands apart from the view model's options, so Post can take it out and hand on the rest
 * whole.
 */
type PostProps = NewsFeedDetailOptions & { onBack: () => void };

/**
 * A component of its own because a hook can't be called conditionally: a post that was handed over
 * must not start a request. The feedId travels on with the props, so likes and saves use the id
 * that the page was opened with.
 */
function FetchedPost(props: Omit<PostProps, 'feed'> & { feedId: Id }) {
  const { feedItem, refetchNewsFeedDetail } = useGetNewsFeedById({ id: props.feedId });
  // Only this path passes refetch. For a post handed over, the retry button reads nothing and just
  // forgets the loss.
  return <Post {...props} feed={feedItem} refetch={refetchNewsFeedDetail} />;
}

function Post({ onBack, ...options }: PostProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const post = useNewsFeedDetailViewModel(options);

  // The app bar is drawn outside the condition, so the fan can still go back when the pictures are
  // cut off. Its counter adds one to the zero-based index: index 0 of three pictures reads 1/3.
  return (
    <View style={SCREEN_STYLE.container}>
      {post.isCutOff ? (
        <InlineErrorOccurredView
          loadedFailedTitle={t('MIMORA_LOAD_FAILED_TITLE')}
          loadedFailedDescription={t('MIMORA_LOAD_FAILED_SUBTITLE')}
          retryButtonText={t('MIMORA_LOAD_FAILED_CTA')}
          onRefresh={() => void post.handleOnErrorRefreshButton()}
        />
      ) : (
        <>
          <ZoomableCarousel
            imageProps={post.feedImages.map((uri) => ({ source: { uri } }))}
            initialPage={post.initialImageIndex}
            onPageChanged={post.setViewableIndex}
            onDoubleTap={() => void post.onPressLikeButton()}
          />
          <EdgeGradient position="top" height={BAND} color={BAND_COLOR} />
          <EdgeGradient position="bottom" height={BAND} color={BAND_COLOR} />
          <FeedDetailBar post={post} />
          <DownloadMediaOptionBottomSheet
            isVisible={post.showSaveBottomsheet}
            close={() => post.setShowSaveBottomsheet(false)}
            onDownloadCurrent={() => post.handleSaveButton(SaveType.SINGLE_SAVE)}
            onDownloadAll={() => post.handleSaveButton(SaveType.ALL_SAVE)}
          />
        </>
      )}
      <View style={[styles.appBar, { top }]}>
        <AppBar
          variant={AppBarVariant.BACK_TITLE}
          onLeftClick={onBack}
          title={
            !post.isCutOff &&
            post.feedImages.length > 0 && (
              <Text role="heading" style={tavioTypography.SubtitleSB16}>
                <Text style={styles.page}>{post.viewableIndex + 1}</Text>/{post.feedImages.length}
              </Text>
            )
          }
        />
      </View>
      {post.saveLoading && <TavioLoading />}
      {post.isGalleryRefused && <RequestGalleryScreen onPressClose={post.onCloseGalleryRefusal} />}
      {post.playLottie && (
        <FullScreenLottie source={ANIM_HEART} onAnimationFinish={() => post.setPlayLottie(false)} />
      )}
    </View>
  );
}

const BAND = 262;
const BAND_COLOR = '#00000080';

/**
 * With box-none the strip itself lets touches through to the carousel, while the buttons inside it
 * still take theirs.
 */
const styles = StyleSheet.create({
  appBar: { position: 'absolute', width: '100%', pointerEvents: 'box-none' },
  page: { color: tavioColors.Violet300 },
});
