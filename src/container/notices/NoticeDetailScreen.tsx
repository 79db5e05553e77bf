/*
 * Shows one notice with its text and pictures, and opens the pictures in a screen of their own.
 * The notice comes from a suspending query, so the body can use it without a check. Each picture
 * reports its proportions once loaded; they are kept here by address, both to lay out the page and
 * to hand them on to the picture screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CategoryAndDate } from './CategoryAndDate';
import { LinkedText } from './LinkedText';
import { NoticeImage } from './NoticeImage';
import { useGetNoticeById } from './useGetNoticeById';

function NoticeDetailScreen({ navigation, route }: MainScreenProps<'NoticeDetailScreen'>) {
  const { logParams } = route.params;
  // The id may come as text, so "12" and 12 lead to the same query key and the same logged number.
  const id = Number(route.params.id);
  const { noticeData: notice } = useGetNoticeById(id);
  /** By address. */
  const [aspectRatios, setAspectRatios] = useState<Readonly<Record<string, number>>>({});

  // Where the route brings no logParams, the spread adds nothing and only the id is logged.
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_NOTICE_DETAIL, { notice_id: id, ...logParams }),
  );
  // Effects wait until the component has been drawn, so a view is logged once, after the notice
  // has loaded.
  useEffect(() => onView(), []);

  // The order of imageUrlList is kept, so the index of the pressed picture is also its page. One
  // that hasn't been measured yet goes along as a square.
  const openImage = (initialPage: number) =>
    navigation.navigate('NoticeMediaDetailScreen', {
      mediaList: notice.imageUrlList.map((url) => ({
        type: 'image',
        url,
        aspectRatio: aspectRatios[url] ?? 1,
      })),
      initialPage,
    });

  // In onMeasured the known ratios are spread last, so the first one for an address stays: with
  // 1.5 known, a later 1.4 changes nothing. The updater form keeps pictures that load together
  // from losing each other's ratios.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={tavioTypography.LargetitleSB24}>
          {notice.title}
        </Text>
        <CategoryAndDate category={notice.category} date={notice.activeAt} style={styles.line} />
        <LinkedText text={notice.content} style={styles.text} />
        <View style={styles.images}>
          {notice.imageUrlList.map((url, index) => (
            <NoticeImage
              key={index}
              url={url}
              label={`${index + 1}/${notice.imageUrlList.length}`}
              aspectRatio={aspectRatios[url]}
              onMeasured={(ratio) => setAspectRatios((known) => ({ [url]: ratio, ...known }))}
              onPress={() => openImage(index)}
            />
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The query suspends while it loads, so the screen needs this wrapper around it, with LoadingPage
 * to show meanwhile.
 */
export default withSuspenseFallback(NoticeDetailScreen, LoadingPage);

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 40 },
  line: { ...tavioTypography.BodyR14, marginTop: 8, color: tavioColors.Mono500 },
  text: { ...tavioTypography.BodyR14, marginTop: 24, color: tavioColors.Mono300 },
  images: { marginTop: 40, gap: 16 },
});
