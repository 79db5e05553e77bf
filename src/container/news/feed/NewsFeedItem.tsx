/*
 * Draws one post of the feed: who posted it and when, its text, its pictures, and a row with the
 * like button and a link. The view model holds the likes and the handlers, and this component only
 * turns them into views. The text and the link are left out when the post has none, while the
 * margin above the pictures stays even without pictures.
 */
import {
  Image as Icon,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { assets } from '@/design-system/assets';
import { LikeButton } from '@/design-system/components/buttons';
import { Picture } from '@/design-system/components/images';
import { Age } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { IFeedItem } from '@/domain/news';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { FeedImages } from './FeedImages';
import { useNewsFeedItemViewModel } from './useNewsFeedItemViewModel';

interface NewsFeedItemProps {
  navigation: MainScreenProps<'NewsFeedListScreen'>['navigation'];
  content: IFeedItem;
  /**
   * The list answers with a full-screen animation, which has to be drawn outside the row.
   */
  onLiked: () => void;
}

/** One post of an artist. */
export function NewsFeedItem({ navigation, content, onLiked }: NewsFeedItemProps) {
  // The artist may be missing. The logo then has no source, but the name still shows, because it
  // comes from the post's own data.
  const { data, artist, images } = content;
  // Scales the least height of the body, which is 33 at a font scale of 1.5. A body of blanks
  // alone is left out together with that height, and any other is drawn untrimmed.
  const { fontScale } = useWindowDimensions();
  // The likes on the button come from here and not from content, because the hook keeps a local
  // copy that changes when the server accepts a press.
  const post = useNewsFeedItemViewModel({ navigation, feedItem: content, onLiked });

  return (
    <View role="article">
      <View style={styles.author}>
        <Picture source={artist?.logoImageUrl} accessibilityLabel="" style={styles.logo} />
        <View>
          <Text style={tavioTypography.SubtitleSB14}>{data.artist}</Text>
          <Age since={data.createdAt} style={styles.age} />
        </View>
      </View>
      {data.body?.trim() ? (
        <Text style={[styles.body, { minHeight: 22 * fontScale }]}>{data.body}</Text>
      ) : null}
      <View style={styles.images}>
        <FeedImages images={images} onPressImage={post.onPressImage} />
      </View>
      <View style={styles.actions}>
        <LikeButton
          isLiked={post.localIsLiked}
          count={post.isLikedLocalCount}
          heartColor="Mono500"
          countColor="Mono400"
          onPress={() => void post.onPressLikeButton()}
        />
        {data.url ? (
          <Pressable role="link" hitSlop={12} onPress={post.onPressLink}>
            <Icon
              source={assets.ICON_EXTERNAL_LINK}
              tintColor={tavioColors.Mono500}
              alt=""
              style={styles.icon}
            />
          </Pressable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: tavioColors.Mono700,
  },
  age: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
  body: { ...tavioTypography.BodyR14, marginTop: 12, color: tavioColors.Mono200 },
  images: { marginTop: 16 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: tavioColors.Mono800,
  },
  icon: { width: 20, height: 20 },
});
