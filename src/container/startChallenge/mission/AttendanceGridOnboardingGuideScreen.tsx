/*
 * Explains the feature behind a mission with a heading, a picture and short lines with icons. The
 * mission's number, which comes with the route, picks the texts, the picture and the icons. The
 * button hands the same parameters on to the mission page, which needs them to name the mission
 * and to open the place where it is done.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { RichText } from '@/design-system/components/richText';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistCategory } from '@/stores';
import { GuidePicture } from '../GuidePicture';
import { guideIcons } from './guideIcons';
import { useLogMissionPage } from './useLogMissionPage';

/** What the feature is about that a mission teaches. */
function AttendanceGridOnboardingGuideScreen({
  navigation,
  route: { params },
}: MainScreenProps<'AttendanceGridOnboardingGuideScreen'>) {
  const { t } = useTranslation();
  const category = useArtistCategory();
  const { stageNumber, stageName, rewardMember } = params;
  // Mission 3 reads the keys that begin with ATTENDANCE_GRID_ONBOARDING_GUIDE_3. The picture also
  // depends on the category, so each mission needs one picture per category.
  const texts = `ATTENDANCE_GRID_ONBOARDING_GUIDE_${stageNumber}`;
  const picture = `attendance_grid_onboarding_guide_${stageNumber}_${category}.png`;
  useLogMissionPage(stageName, 'INFO', rewardMember);

  // Positions count from 0 and text keys from 1. The first line of mission 8 has a text per
  // category: position 0 gives ..._GUIDE_8_DESC_1_ and the category, while position 1 gives plain
  // ..._GUIDE_8_DESC_2.
  const getLine = (position: number) => {
    const differs = stageNumber === 8 && position === 0;
    return t(`${texts}_DESC_${position + 1}${differs ? `_${category}` : ''}`);
  };

  // The icons decide how many lines there are. A number without icons shows none, and the rest of
  // the page still stands. The position can serve as key because the icons of a mission have a
  // fixed order.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <LinearGradient
        colors={[`${tavioColors.Violet800}4D`, `${tavioColors.Violet800}00`]}
        style={styles.light}
      />
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.heading}>
          <Text style={styles.caption}>{t(`${texts}_CAPTION`)}</Text>
          <RichText role="heading" i18nKey={`${texts}_TITLE`} style={tavioTypography.TitleSB20} />
        </View>
        <GuidePicture file={picture} aspectRatio={1.25} restHeight={400} />
        <View style={styles.lines}>
          {guideIcons[stageNumber]?.map((Icon, position) => (
            <View key={position} style={styles.line}>
              <View style={styles.disc}>
                <Icon width={12} color={tavioColors.Mono200} />
              </View>
              <Text style={styles.text}>{getLine(position)}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <SolidButton
          text={t('START')}
          onPress={() => navigation.navigate('AttendanceGridOnboardingMissionScreen', params)}
        />
      </View>
    </SafeAreaView>
  );
}

export default withSuspenseFallback(AttendanceGridOnboardingGuideScreen);

/**
 * On a tall screen the spare height goes between heading, picture and lines. On a short one the
 * gap of 20 remains and the page scrolls. The flex on the text makes a long line wrap beside its
 * disc.
 */
const styles = StyleSheet.create({
  light: { position: 'absolute', top: 0, left: 0, right: 0, height: 200 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 20, paddingVertical: 16 },
  heading: { gap: 8, paddingHorizontal: 16 },
  caption: { ...tavioTypography.BodyR14, color: tavioColors.Mono300 },
  lines: { gap: 8, paddingHorizontal: 16 },
  line: { flexDirection: 'row', gap: 8 },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: tavioColors.Violet900,
  },
  text: { ...tavioTypography.BodyR14, flex: 1, color: tavioColors.Mono400 },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
