/*
 * Previews a single exclusive item of a section under a heading. The heading's button leads to the
 * full list, while the item itself is opened through useOpenExclusive, which decides between a web
 * page and the video player. Without such an item the whole section disappears, heading included.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { Picture } from '@/design-system/components/images';
import { Age } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { isExclusiveItem, type NewsSection } from '@/domain/newsSections';
import type { MainStackParamList } from '@/navigation/main/params';
import { MAIN_EXCLUSIVE_THUMBNAIL_ASPECT_RATIO } from '../imageRatios';
import { MainSectionTitle } from './MainSectionTitle';
import { useOpenExclusive } from './useOpenExclusive';

/** One of the contents that only the artist's fans see here, and the way to all of them. */
export function MainExclusiveSection({ section }: { section: NewsSection }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const openExclusive = useOpenExclusive();
  // The first match in the section's own order is the one shown; further ones are reached through
  // the list. The hooks stand above the early return because React needs them to run in the same
  // order on each render.
  const item = section.contents.find(isExclusiveItem);
  if (!item) return null;

  const openList = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_EXCLUSIVE_SECTION, { from: 'main' });
    navigation.navigate('NewsTavioExclusiveListScreen');
  };

  // Only the list press is logged here, as openExclusive logs the item's click itself. A missing
  // title becomes an empty heading, and a missing body leaves no gap behind.
  return (
    <View style={styles.section}>
      <MainSectionTitle title={section.title ?? ''} onRightButtonPress={openList} />
      <Pressable role="link" onPress={() => openExclusive(item)} style={styles.content}>
        <Picture source={item.thumbnailImageUrl} alt="" transition={150} style={styles.thumbnail} />
        <View>
          <Text style={tavioTypography.SubtitleSB16}>{item.title}</Text>
          {item.body ? <Text style={styles.body}>{item.body}</Text> : null}
          <Age since={item.createdAt} style={styles.age} />
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The thumbnail has no width of its own: it stretches across the padded column, and its height
 * follows from the aspect ratio.
 */
const styles = StyleSheet.create({
  section: { marginTop: 24 },
  content: { gap: 16, marginTop: 8, paddingHorizontal: 16 },
  thumbnail: {
    aspectRatio: MAIN_EXCLUSIVE_THUMBNAIL_ASPECT_RATIO,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    borderRadius: 8,
    backgroundColor: tavioColors.Mono800,
  },
  body: { ...tavioTypography.BodyR14, marginTop: 2, color: tavioColors.Mono300 },
  age: { ...tavioTypography.CaptionR12, marginTop: 4, color: tavioColors.Mono500 },
});
