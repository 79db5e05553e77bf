/*
 * Shows notices as swipeable one-row banners with a row of dots beneath. The pager reports the
 * page it has come to rest on, that index is kept as state, and the dots are drawn from it. Each
 * banner opens its notice's detail screen by itself, so the pager knows nothing of navigation.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { NoticeIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Notice } from '@/domain/notices';
import type { MainStackParamList } from '@/navigation/main/params';
import { formatStringDate } from '@/utils/time';
import { LoopingPages } from './LoopingPages';
import { useCarouselWidth } from './useCarouselWidth';

/**
 * The pages get a fixed height, which the banner fills. Its vertical padding of 12 on both sides
 * leaves 44 for the title and the date line, so larger text needs a larger value here.
 */
const HEIGHT = 68;

/** The notices of the moment, one line each. */
export function NoticeBanners({ data }: { data: Notice[] }) {
  const width = useCarouselWidth();
  // Set only from the pager's snap callback, so the dot changes once a page has settled and not
  // during the swipe.
  const [active, setActive] = useState(0);
  // A single notice neither loops nor gets dots, as there is nothing to swipe to.
  const hasSeveral = data.length > 1;
  return (
    <View style={styles.block}>
      <LoopingPages
        data={data}
        keyOf={({ id }) => String(id)}
        renderPage={(notice) => <NoticeBanner notice={notice} />}
        width={width}
        height={HEIGHT}
        isLooping={hasSeveral}
        onSnapToItem={setActive}
      />
      {hasSeveral && (
        <View style={styles.dots}>
          {data.map(({ id }, index) => (
            <View key={id} style={[styles.dot, index === active && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Title and date line are held to one line each, since the page can't grow with them.
 */
function NoticeBanner({ notice: { id, title, category, activeAt } }: { notice: Notice }) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();

  // The id and the origin "main" go to the detail screen as well as to the log, so both can tell
  // that the notice was opened from here.
  const open = () => {
    navigation.navigate('NoticeDetailScreen', { id, logParams: { from: 'main' } });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_NOTICE_BANNER, { notice_id: id, from: 'main' });
  };

  return (
    <Pressable role="button" onPress={open} style={styles.banner}>
      <NoticeIcon color={tavioColors.Mono400} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={tavioTypography.BodyM14}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.date}>
          <Text style={styles.category}>{category}</Text> · {formatStringDate(activeAt, true)}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The dots' row is as high as the active dot, 6, so a dot that grows from 4 to 6 doesn't move what
 * lies below.
 */
const styles = StyleSheet.create({
  block: { marginTop: 24 },
  banner: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono750,
  },
  texts: { flex: 1 },
  date: { ...tavioTypography.CaptionR12, color: tavioColors.Mono400 },
  category: { color: tavioColors.Violet300 },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 6,
    marginTop: 8,
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: tavioColors.Mono650 },
  activeDot: { width: 6, height: 6, borderRadius: 3, backgroundColor: tavioColors.Mono100 },
});
