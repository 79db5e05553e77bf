/*
 * Prepares what the mission grid shows and what its presses do. The first stage that isn't
 * completed is the current mission. A visit is logged on arrival, and the parameter that
 * celebrates a mission is then cleared. A press on a mission or on the final button is logged
 * first, and then either ends a challenge whose time is up or goes on to the guide page or the
 * claim.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useEndStartChallenge } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { AttendanceChallenge, AttendanceStage } from '@/domain/attendance';
import type { MainStackParamList } from '@/navigation/main/params';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { useClaimSpecialVossel } from './useClaimSpecialVossel';

interface MissionGridOptions {
  challenge: AttendanceChallenge;
  /** The mission that has just been done. */
  rewardAnimationStageName?: string;
}

/** How events name a mission. */
const typeOf = (stageName = '') => stageName.replace(/\s+/g, '').toLowerCase();

export function useMissionGridViewModel({
  challenge,
  rewardAnimationStageName,
}: MissionGridOptions) {
  const navigation = useNavigation<NavigationProp<MainStackParamList & HomeTabParamList>>();
  const endStartChallenge = useEndStartChallenge();
  const { id, rewardMember = '', stages, claimedVossel } = challenge;
  const currentStage = stages.find(({ completed }) => !completed);
  // Remembers which collection the banner was closed for, not just that it was closed, so a card
  // from another collection brings the banner back.
  const [bannerClosedFor, setBannerClosedFor] = useState<string>();
  const closeBanner = () => setBannerClosedFor(claimedVossel?.collectionId);

  // The order decides: a claimed card outranks a mission just done, which outranks a plain visit.
  const logVisit = useEffectEvent(() => {
    const member = rewardMember;
    if (claimedVossel) {
      logEvent(ANALYTICS_EVENT_KEY.VIEW_START_GRID_COMPLETE, { member });
    } else if (rewardAnimationStageName) {
      const type = typeOf(rewardAnimationStageName);
      logEvent(ANALYTICS_EVENT_KEY.COMPLETE_START_VOSSEL, { member, type });
    } else {
      const type = typeOf(currentStage?.name);
      logEvent(ANALYTICS_EVENT_KEY.VIEW_START_VOSSEL_MAIN, { member, type });
    }
  });
  // The empty list logs once per mount, so clearing the parameter below doesn't log a second
  // visit.
  useEffect(() => logVisit(), []);
  // A mission is celebrated once, and not again in another artist's challenge.
  useEffect(() => navigation.setParams({ rewardAnimationStageName: undefined }), [navigation]);

  const end = (type: string) => endStartChallenge({ path: 'click_vossel', type });
  const { isClaiming, claim } = useClaimSpecialVossel(id, () => end('reward'));

  /** Goes on with what a press asks for, unless the challenge has ended. */
  const press = (type: string, goOn: () => void) => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_START_VOSSEL, { member: rewardMember, type });
    // Checked at the press, since the grid may stay open past the end. The very millisecond of
    // endAt already counts as ended.
    if (Date.parse(challenge.endAt) <= Date.now()) end(type);
    else goOn();
  };

  return {
    currentStage,
    isClaiming,
    isBannerVisible: claimedVossel !== undefined && claimedVossel.collectionId !== bannerClosedFor,
    closeBanner,
    onBannerPress: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_MODAL, { member: rewardMember, type: 'start' });
      navigation.navigate('Grid');
      closeBanner();
    },
    onGridSlotItemPressed: ({ name, number }: AttendanceStage) =>
      press(typeOf(name), () =>
        navigation.navigate('AttendanceGridOnboardingGuideScreen', {
          challengeId: id,
          stageName: name,
          stageNumber: number,
          rewardMember,
        }),
      ),
    onGridCompleteCTAPressed: () => press('reward', claim),
  };
}
