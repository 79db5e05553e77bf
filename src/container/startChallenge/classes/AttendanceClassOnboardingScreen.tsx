/*
 * Leads through three guide pages that lie side by side in a row, and completes the mission from
 * the last one. A single index drives the page title, the row's offset, the button and the view
 * event. The pages stay mounted throughout, and a CSS transition slides the row when the index
 * changes. Pictures and texts are chosen by the current artist's category and the page's number.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TavioArtistCategory } from '@/constants/enumerations';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistStore } from '@/stores';
import { GuidePicture } from '../GuidePicture';

/**
 * One event for each page, in page order. The length of this list also sets the number of pages,
 * the total in the title and the last index, so a fourth entry would need its own picture and
 * texts.
 */
const VIEW_EVENTS = [
  ANALYTICS_EVENT_KEY.VIEW_START_CLASS_TYPE,
  ANALYTICS_EVENT_KEY.VIEW_START_CLASS_SEASON,
  ANALYTICS_EVENT_KEY.VIEW_START_CLASS_SERIAL,
];
/**
 * With three events this is 2. The button moves on while the index is below it and completes the
 * mission once it is reached.
 */
const LAST = VIEW_EVENTS.length - 1;

/** The first mission: three pages tell about a card's class, its season and its number. */
function AttendanceClassOnboardingScreen({
  navigation,
  route: { params },
}: MainScreenProps<'AttendanceClassOnboardingScreen'>) {
  const { t } = useTranslation();
  // Counts from 0, while titles, pictures and text keys count from 1. It only grows: the app bar's
  // back button leaves the screen instead of returning to the page before.
  const [index, setIndex] = useState(0);
  const { completeAttendanceMission, isCompleteLoading } = useCompleteAttendanceMission(params);
  const { rewardMember } = params;

  // Runs on mount for the first page and again after each step. The index can't pass LAST, which
  // is what makes the non-null assertion hold.
  useEffect(() => logEvent(VIEW_EVENTS[index]!, { member: rewardMember }), [index, rewardMember]);

  // The row is as wide as the window, so -100% of its own width is one page: index 2 moves it by
  // -200% and shows the third page. The window cuts off the rest.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={`${index + 1}/${VIEW_EVENTS.length}`}
        onLeftClick={navigation.goBack}
      />
      <View style={styles.window}>
        <Animated.View style={[styles.pages, { transform: [{ translateX: `${-100 * index}%` }] }]}>
          {VIEW_EVENTS.map((event, position) => (
            <ClassPage key={event} number={position + 1} isShown={position === index} />
          ))}
        </Animated.View>
      </View>
      <View style={styles.footer}>
        <SolidButton
          text={t(index < LAST ? 'NEXT' : 'ATTENDANCE_GRID_ONBOARDING_CLASS_CTA')}
          onPress={() => (index < LAST ? setIndex(index + 1) : void completeAttendanceMission())}
        />
      </View>
      {isCompleteLoading && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}

/**
 * Pages out of view are still mounted, so aria-hidden keeps screen readers away from them.
 */
function ClassPage({ number, isShown }: { number: number; isShown: boolean }) {
  const { t } = useTranslation();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  const texts = 'ATTENDANCE_GRID_ONBOARDING_CLASS';
  // Only in this category the artists' classes differ.
  const ofArtist =
    artist?.category === TavioArtistCategory.A && number === 1 ? `_${artist.id}` : '';
  // For the first page in category A the artist's id is added at the end, as in guide_1_A_1_
  // followed by the id. The second page has just guide_1_A_2, the same for all artists of the
  // category.
  const picture = `attendance_grid_onboarding_guide_1_${artist?.category}_${number}${ofArtist}.png`;
  // Handed to the description of every page as n. A new artist with another number of classes
  // needs a case here, or the text will say 6.
  const classCount = artist?.id === 'vellora' ? 7 : 6;

  return (
    <ScrollView
      aria-hidden={!isShown}
      showsVerticalScrollIndicator={false}
      bounces={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <GuidePicture file={picture} aspectRatio={1} restHeight={340} />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t(`${texts}_TITLE_${number}_${artist?.category}`)}
        </Text>
        <Text style={styles.description}>
          {t(`${texts}_DESC_${number}_${artist?.category}`, { n: classCount })}
        </Text>
      </View>
    </ScrollView>
  );
}

export default withSuspenseFallback(AttendanceClassOnboardingScreen);

/**
 * Pages neither grow nor shrink from their basis of 100%. If they could shrink, the three would
 * share one window's width and the offsets above would no longer match.
 */
const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  pages: {
    flex: 1,
    flexDirection: 'row',
    transitionProperty: 'transform',
    transitionDuration: 300,
    transitionTimingFunction: 'ease-out',
  },
  page: { flexGrow: 0, flexShrink: 0, flexBasis: '100%' },
  content: { alignItems: 'center', gap: 40, paddingTop: 20, paddingBottom: 40 },
  texts: { gap: 12, paddingHorizontal: 40 },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
