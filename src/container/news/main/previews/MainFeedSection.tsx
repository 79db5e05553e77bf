/*
 * Previews one feed post of the artist with its author line, text and pictures. Presses on the
 * heading's button or on the words lead to the feed list, whereas a press on a picture opens that
 * post's detail screen at that picture. Both ways are logged as coming from the main tab. Without
 * a feed item nothing is drawn.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { Picture } from '@/design-system/components/images';
import { Age } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { isFeedItem, type NewsSection } from '@/domain/newsSections';
import type { MainStackParamList } from '@/navigation/main/params';
import { FeedImages } from '../../feed/FeedImages';
import { MAIN_FEED_THUMBNAIL_ASPECT_RATIO } from '../imageRatios';
import { MainSectionTitle } from './MainSectionTitle';

/** One post of the artist, and the way to all of them. */
export function MainFeedSection({ section }: { section: NewsSection }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // Takes the first feed item in the order of the section's contents. The check below also narrows
  // the type, so the handlers and the markup can use the item freely.
  const item = section.contents.find(isFeedItem);
  if (!item) return null;

  const openList = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_SECTION, { from: 'main' });
    navigation.navigate('NewsFeedListScreen');
  };
  // The index is the picture's position as FeedImages reports it. It is passed on with the post's
  // id, so the detail screen knows which picture was pressed.
  const openImage = (imageIndex: number) => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_FEED_CONTENT, { feed_id: item.id, from: 'main' });
    navigation.navigate('NewsFeedDetailScreen', { feedId: item.id, imageIndex });
  };

  // The pictures lie outside the Pressable, which keeps their presses apart from the one that
  // opens the list. A post without pictures passes an empty array, and each url serves as both
  // thumbnail and original, because the item carries just one address per picture.
  return (
    <View style={styles.section}>
      <MainSectionTitle title={section.title ?? ''} onRightButtonPress={openList} />
      <Pressable role="link" onPress={openList} style={styles.post}>
        <View style={styles.author}>
          <Picture source={item.logoImageUrl} alt="" style={styles.logo} />
          <View style={styles.names}>
            <Text numberOfLines={1} style={tavioTypography.SubtitleSB14}>
              {section.artist}
            </Text>
            <Age since={item.createdAt} style={styles.age} />
          </View>
        </View>
        {item.body ? <Text style={styles.body}>{item.body}</Text> : null}
      </Pressable>
      <View style={styles.images}>
        <FeedImages
          images={(item.imageUrls ?? []).map((url) => ({ thumbnail: url, original: url }))}
          onPressImage={openImage}
          aspectRatio={MAIN_FEED_THUMBNAIL_ASPECT_RATIO}
          keepsShape
          layerColor={tavioColors.Dim70Mono800}
        />
      </View>
    </View>
  );
}

/**
 * The logo's radius of 18 is half its side of 36, which makes it round.
 */
const styles = StyleSheet.create({
  section: { marginTop: 16 },
  post: { gap: 8, marginTop: 8, paddingHorizontal: 16 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: {
    width: 36,
    height: 36,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: tavioColors.Mono600,
  },
  names: { flex: 1 },
  age: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
  body: { ...tavioTypography.BodyR14, color: tavioColors.Mono200 },
  images: { marginTop: 16, paddingHorizontal: 16 },
});
