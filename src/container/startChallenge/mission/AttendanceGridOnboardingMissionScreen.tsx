/*
 * Presents a mission by number and title over a slowly turning picture, and ends in the button
 * that opens the place where it is done. The stage number picks the title and the button's target,
 * and the other route parameters travel on with the button. The picture fades in first and the
 * title follows.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assets } from '@/design-system/assets';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { SCREEN_STYLE, size } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MissionCTAButton } from './MissionCTAButton';
import { useLogMissionPage } from './useLogMissionPage';

/** Names a mission, and leads to where it is done. */
function AttendanceGridOnboardingMissionScreen({
  navigation,
  route,
}: MainScreenProps<'AttendanceGridOnboardingMissionScreen'>) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { stageNumber, ...mission } = route.params;
  // The picture is half as wide again as the page, up to 525. A width of 320 gives 480, while 390
  // would give 585 and is held at 525.
  const side = Math.min(1.5 * Math.min(width, size.TAVIO_MAX_WIDTH), 525);
  useLogMissionPage(mission.stageName, 'INFO_GIFT', mission.rewardMember);

  // The number shown is 100 higher than the stage: stage 3 reads 103. Fading and turning sit on
  // two nested views, since each style here names a single animation.
  return (
    <SafeAreaView style={[SCREEN_STYLE.container, styles.page]}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <View style={styles.gift}>
        <View style={styles.burst}>
          <Animated.View style={[styles.fadingBurst, { width: side, height: side }]}>
            <Animated.Image
              source={assets.IMAGE_ATTENDANCE_GRID_ONBOARDING}
              alt=""
              style={styles.turning}
            />
          </Animated.View>
        </View>
        <Animated.View style={styles.mission}>
          <Text style={styles.number}>
            {stageNumber + 100} {t('ATTENDANCE_GRID_ONBOARDING_MISSION')}
          </Text>
          <Text role="heading" style={styles.title}>
            {t(`ATTENDANCE_GRID_ONBOARDING_MISSION_TITLE_${stageNumber}`)}
          </Text>
        </Animated.View>
      </View>
      <View style={styles.footer}>
        <MissionCTAButton navigation={navigation} stageNumber={stageNumber} mission={mission} />
      </View>
    </SafeAreaView>
  );
}

export default withSuspenseFallback(AttendanceGridOnboardingMissionScreen);

/**
 * Filling 'both' ways applies the clear first frame during the delay too. Without it the view
 * would show at once, vanish and then fade in.
 */
const fadeIn = (delay: number) =>
  ({
    animationName: { from: { opacity: 0 } },
    animationDelay: delay,
    animationDuration: 300,
    animationFillMode: 'both',
  }) as const;

/**
 * The picture fades from 100 to 400 ms and the mission from 300 to 600 ms. The page hides what the
 * large picture draws beyond its edges. Linear timing keeps the turn from slowing down at the end
 * of a round.
 */
const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  gift: { flex: 1, justifyContent: 'center' },
  burst: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  fadingBurst: fadeIn(100),
  turning: {
    width: '100%',
    height: '100%',
    animationName: { to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 10_000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
  mission: { gap: 12, paddingHorizontal: 40, paddingBottom: 32, ...fadeIn(300) },
  number: { ...tavioTypography.BodyR14, color: tavioColors.Mono300, textAlign: 'center' },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
