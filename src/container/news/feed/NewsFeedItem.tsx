import { Image } from 'expo-image';
import {
  Image as Icon,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { assets } from '@/design-system/assets';
import { Age } from '@/design-system/components/texts';
import { TALLER_TOUCH_AREA } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { IFeedItem } from '@/domain/news';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { FeedImages } from './FeedImages';
import { useNewsFeedItemViewModel } from './useNewsFeedItemViewModel';

interface NewsFeedItemProps {
  navigation: MainScreenProps<'NewsFeedListScreen'>['navigation'];
  content: IFeedItem;
  onLiked: () => void;
}

/** One post of an artist. */
export function NewsFeedItem({ navigation, content, onLiked }: NewsFeedItemProps) {
  const { data, artist, images } = content;
  const { fontScale } = useWindowDimensions();
  const post = useNewsFeedItemViewModel({ navigation, feedItem: content, onLiked });

  return (
    <View role="article">
      <View style={styles.author}>
        <Image source={artist?.logoImageUrl} accessibilityLabel="" style={styles.logo} />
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
        <Pressable
          role="button"
          aria-pressed={post.localIsLiked}
          hitSlop={TALLER_TOUCH_AREA}
          onPress={() => void post.onPressLikeButton(data.id)}
          style={styles.like}
        >
          <Icon
            source={post.localIsLiked ? assets.ICON_FAVORITE_RED500 : assets.ICON_FAVORITE_OUTLINE}
            tintColor={post.localIsLiked ? tavioColors.Red500 : tavioColors.Mono500}
            alt=""
            style={styles.icon}
          />
          <Text style={styles.likes}>{formatBigNumbersWithDecimal(post.isLikedLocalCount)}</Text>
        </Pressable>
        {data.url ? (
          <Pressable role="link" hitSlop={12} onPress={() => void post.onPressLink()}>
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
  like: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  likes: { ...tavioTypography.BodyM14, color: tavioColors.Mono400 },
});
