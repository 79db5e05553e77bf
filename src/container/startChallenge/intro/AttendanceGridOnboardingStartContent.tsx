/*
 * Shows the page that invites a fan to the Start challenge, with a greeting, a looping film, and
 * how many fans have received cards. Its texts and film scroll, while the button stays below them.
 * The button logs the press and compares the end date with the clock: a challenge that is over is
 * ended, and a running one leads to the choice of a member.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useEndStartChallenge } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { staticAsset } from '@/core/config';
import { useGetMe } from '@/data';
import { SolidButton } from '@/design-system/components/buttons';
import LoopingFilm from '@/design-system/components/fullScreen/LoopingFilm';
import { RichText } from '@/design-system/components/richText';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import { useArtistCategory } from '@/stores';
import { PictureFrame } from '../PictureFrame';

interface StartContentProps {
  endDate: Date;
  /** How many fans have received how many cards. */
  rewardUserCount: number;
  rewardVosselCount: number;
}

/** Invites a new fan to the Start challenge. */
export function AttendanceGridOnboardingStartContent({
  endDate,
  rewardUserCount,
  rewardVosselCount,
}: StartContentProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const category = useArtistCategory();
  // The page doesn't wait for the nickname: without one, the title is filled with an empty text.
  const { meData } = useGetMe();
  const endStartChallenge = useEndStartChallenge();
  // The category is part of the file name, so a new category needs a film of its own among the
  // static assets.
  const film = `attendance_grid_onboarding_start_${category}.mp4`;

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_START), []);

  const begin = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_CHALLENGE_START);
    // The clock is read at the press, not at render, because the page may have been open since
    // before the end. An end date equal to now counts as over.
    if (endDate.getTime() <= Date.now()) endStartChallenge({ path: 'member_select' });
    else navigation.navigate('AttendanceGridOnboardingSelectMemberScreen');
  };

  // The light comes first, so that the texts and the button are drawn over it. The two digits
  // added to its colour are the alpha: 00 is clear, and 4D is 77 of 255, about 30 %.
  return (
    <View style={styles.page}>
      <LinearGradient
        colors={[`${tavioColors.Violet800}00`, `${tavioColors.Violet800}4D`]}
        style={styles.light}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.texts}>
          <RichText
            role="heading"
            i18nKey="ATTENDANCE_GRID_ONBOARDING_START_TITLE"
            values={{ userID: meData?.nickname ?? '' }}
            style={styles.title}
          />
          <Text style={styles.description}>{t('ATTENDANCE_GRID_ONBOARDING_START_DESC')}</Text>
        </View>
        <PictureFrame aspectRatio={1.5625} maxWidth={400} restHeight={485}>
          <LoopingFilm source={staticAsset(film)} />
        </PictureFrame>
        <RichText
          i18nKey="ATTENDANCE_GRID_ONBOARDING_START_REWARD_CAPTION"
          values={{ userCount: rewardUserCount, vosselCount: rewardVosselCount }}
          style={styles.caption}
        />
      </ScrollView>
      <View style={styles.footer}>
        <SolidButton text={t('ATTENDANCE_GRID_ONBOARDING_START_CTA')} onPress={begin} />
      </View>
    </View>
  );
}

/**
 * With flexGrow the content fills at least the page, and the auto margins above the texts and
 * below the caption share the height left over.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  light: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 140 },
  content: { flexGrow: 1, gap: 24, paddingVertical: 40 },
  // Centred by its container, a page that is too long would begin above the top edge.
  texts: { gap: 8, marginTop: 'auto', paddingHorizontal: 16 },
  title: { ...tavioTypography.LargetitleB24, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono300, textAlign: 'center' },
  caption: { ...tavioTypography.BodyR14, marginBottom: 'auto', textAlign: 'center' },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
