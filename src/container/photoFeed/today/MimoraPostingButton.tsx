/*
 * Places a round picture button over the lower right of the page and, when the route asks for it,
 * a hint bubble above it. A press opens the posting screen with the mission's details, then logs
 * the click.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { BUBBLE_GEOMETRY, CoachMarks } from '@/design-system/components/coachMarks';
import { MimoraIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { MainStackParamList } from '@/navigation/main/params';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';

/** Floats above the posts and leads to a new one. */
export function MimoraPostingButton({ isShowCoachMarks, ...mission }: AttendanceMissionParams) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // The hint flag is taken out above and only these three go on to the posting screen. Without a
  // mission they are undefined, and the same press simply starts an ordinary post.
  const { challengeId, stageName, rewardMember } = mission;
  const post = () => {
    navigation.navigate('MimoraPostingScreen', { challengeId, stageName, rewardMember });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD);
  };

  return (
    <>
      {isShowCoachMarks && (
        <CoachMarks
          icon={<MimoraIcon width={20} color={tavioColors.Violet700} />}
          text={t('ATTENDANCE_GRID_ONBOARDING_MISSION_7_COACH_MARK')}
          bubblePosition="top"
          tailPosition="right"
          style={styles.coachMark}
        />
      )}
      <Pressable role="button" aria-label={t('UPLOAD_MIMORA')} onPress={post} style={styles.button}>
        {({ pressed }) => (
          <Image
            source={
              pressed ? assets.IMAGE_MIMORA_POSTING_FAB_PRESSED : assets.IMAGE_MIMORA_POSTING_FAB
            }
            alt=""
            style={styles.picture}
          />
        )}
      </Pressable>
    </>
  );
}

/**
 * These numbers depend on each other: the button starts 20 from the foot and is 56 high, so 84
 * leaves a gap of 8 below the bubble. Change them together. The bubble's tail offset is added to
 * the same 20 on the right.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', right: 20, bottom: 20 },
  picture: { width: 56, height: 56 },
  coachMark: { right: 20 + BUBBLE_GEOMETRY.TAIL_RIGHT_OFFSET, bottom: 84 },
});
