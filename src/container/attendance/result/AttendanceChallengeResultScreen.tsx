/*
 * Shows how a day of the attendance went, with its card and a feature to try next. With an
 * animation requested, the pack film covers the page first, and its end sets the one flag that
 * mounts the result and starts the fades. Without one, the flag is true from the first render and
 * the film is never mounted. The fades come from shared values, while the button at the bottom is
 * mounted separately once its own delay is over.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TavioArtistCategory } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetVosselOwnedByMeByTokenId } from '@/data/cards';
import { LottieAnim } from '@/design-system/animations';
import { ANIM_ATTENDANCE_ONBOARDING_ARROW } from '@/design-system/assets/animations';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { PackFilm } from '@/design-system/components/fullScreen';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistStore } from '@/stores';
import { AttendanceOnboardingLayout } from './AttendanceOnboardingLayout';
import { AttendanceResultLayout } from './AttendanceResultLayout';
import { introductionOf } from './introductions';
import { useOpenFeatureOfDay } from './useOpenFeatureOfDay';
import { useResultFades } from './useResultFades';

/** What a day of the daily attendance has given, and a feature of the app to try with it. */
export default withSuspenseFallback(AttendanceChallengeResultScreen);

/**
 * Has to stay a function declaration: it is hoisted, which lets the export above wrap it before
 * this line is reached.
 */
function AttendanceChallengeResultScreen({
  navigation,
  route: { params },
}: MainScreenProps<'AttendanceChallengeResultScreen'>) {
  const { t } = useTranslation();
  const { attendanceNo, tokenId, isSuccess, needAnimation } = params;
  // The empty object keeps the destructuring from failing when no artist is selected; the defaults
  // then give the film, the pictures and the card query something to work with.
  const { id: artist = 'vellora', category = TavioArtistCategory.A } =
    useArtistStore(({ currentArtistInfo }) => currentArtistInfo) ?? {};
  // The token id is undefined for a missed day. The hook is called all the same, since hooks must
  // run in the same order on each render.
  const { vosselData } = useGetVosselOwnedByMeByTokenId(tokenId);
  // Goes from false to true once and never back, so the film can't return while the screen stays
  // mounted.
  const [showContent, setShowContent] = useState(!needAnimation);
  // Counted from the moment showContent is true, the title starts to fade in after 500 ms, the
  // subtitle after 1000, the arrow after 2000, the introduction after 2500 and the button after
  // 3000.
  const { isButtonThere, ...fades } = useResultFades(showContent);
  // The day counts from 0. With attendanceNo 1 this is the GRID entry, whose picture carries the
  // number 2; from 6 on there is no entry, and the introduction is left out below.
  const introduction = introductionOf(attendanceNo, category);
  const openFeature = useOpenFeatureOfDay({ introduction, tokenId, artist });

  // An effect event reads the current params without being a dependency, so the effect below can
  // keep its empty list and a change of params doesn't log a second view.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ATTENDANCE_REWARD, {
      attendance_today: params.curr_attendanceName,
      attendance_type: params.attendance_type,
      success: isSuccess,
      from: params.from,
    }),
  );
  // Runs on mount, so the view is logged while the film may still be playing.
  useEffect(() => logView(), []);

  // The order of the children is the order of the layers: the footer lies over the scrolling page,
  // and the film, being last, over both. The arrow and the introduction are laid out from the
  // start and merely have no opacity until their turn.
  return (
    <View style={SCREEN_STYLE.container}>
      <SafeAreaView edges={['top']} style={styles.page}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={() => navigation.goBack()} />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {showContent && (
            <AttendanceResultLayout
              isSuccess={isSuccess}
              vossel={vosselData}
              category={category}
              titleFadeAnim={fades.titleFadeAnim}
              subtitleFadeAnim={fades.subtitleFadeAnim}
            />
          )}
          <Animated.View style={[styles.arrow, { opacity: fades.arrowFadeAnim }]}>
            <LottieAnim
              source={ANIM_ATTENDANCE_ONBOARDING_ARROW}
              containerStyle={styles.arrowPicture}
            />
          </Animated.View>
          <Animated.View style={{ opacity: fades.onboardingAnim }}>
            {introduction && <AttendanceOnboardingLayout {...introduction} />}
          </Animated.View>
        </ScrollView>
      </SafeAreaView>
      {isButtonThere && (
        <Animated.View style={[styles.footer, { opacity: fades.CTAFadeAnim }]}>
          <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,1)']} style={styles.shade}>
            <SafeAreaView edges={['bottom']} style={styles.button}>
              <SolidButton size="H44" text={t('ATTENDANCE_RESULT_CTA')} onPress={openFeature} />
            </SafeAreaView>
          </LinearGradient>
        </Animated.View>
      )}
      {!showContent && <PackFilm artist={artist} onEnd={() => setShowContent(true)} />}
    </View>
  );
}

/**
 * The footer is positioned absolutely and takes no room in the scroll view. The bottom padding of
 * 124 lets the end of the content scroll clear of the button.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 124 },
  arrow: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 84,
  },
  arrowPicture: { width: 44, height: 44 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  shade: { paddingTop: 40, paddingHorizontal: 16, paddingBottom: 16 },
  button: { flexDirection: 'row' },
});
