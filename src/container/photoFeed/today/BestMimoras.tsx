/*
 * Shows the best posts as a heading with a row that scrolls sideways. The posts keep the order in
 * which they were passed in. A tap logs the post and opens the feed with the whole list, starting
 * at the tapped one.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { tavioTypography } from '@/design-system/tokens';
import { FeedFrom, type BestMimora, type FilterType } from '@/domain/photoFeed';
import type { MainStackParamList } from '@/navigation/main/params';
import { MimoraBestItem } from './MimoraBestItem';
import { PAGE_SIDE } from './mimoraSizes';

interface BestMimorasProps {
  bestPost: BestMimora[];
  /** The order of the posts below. */
  filter: FilterType;
}

/** The posts that fans like most, the first one first. */
export function BestMimoras({ bestPost, filter }: BestMimorasProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();

  // The rank comes with the post and is only logged, while the index is the post's place in the
  // list and tells the feed where to start. Tapping the third item passes an initialIndex of 2.
  const open = ({ id, rank }: BestMimora, initialIndex: number) => {
    const properties = { mimora_id: id, from: FeedFrom.BEST, rank };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_POST, properties);
    const feedFrom = FeedFrom.BEST;
    // The feed gets all of the best posts, not just the tapped one, since initialIndex counts
    // within this list.
    navigation.navigate('MimoraFeedScreen', { post: bestPost, feedFrom, initialIndex, filter });
  };

  return (
    <View style={styles.best}>
      <View style={styles.heading}>
        <Image source={assets.ICON_BEST_MIMORA} alt="" style={styles.icon} />
        <Text role="heading" style={tavioTypography.TitleSB20}>
          {t('MIMORA_MAIN_BEST_RECORD_TITLE')}
        </Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {bestPost.map((post, index) => (
          <MimoraBestItem key={post.id} data={post} onPress={() => open(post, index)} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding is on the row's content and not on the ScrollView. The first post lines up with
 * the heading, yet posts can scroll right to the edge of the screen.
 */
const styles = StyleSheet.create({
  best: { gap: 12, paddingTop: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4, marginHorizontal: PAGE_SIDE },
  icon: { width: 24, height: 24 },
  row: { gap: 8, paddingHorizontal: PAGE_SIDE },
});
