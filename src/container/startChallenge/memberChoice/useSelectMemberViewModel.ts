/*
 * Holds the choice of a member and sends it to the server. After an answer other than 'ended', the
 * challenge is read again, and the missions open once the choice is known to be made. That is
 * known from a successful answer or from stages in the challenge.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { outcomeOf, useEndStartChallenge } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  artistQuery,
  invalidateArtistQueries,
  QUERY_KEYS,
  useCurrentArtistId,
  useReadTogether,
} from '@/data';
import { MISSION_TYPE, startChallengeQuery, useGetAttendanceV4 } from '@/data/attendance';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useOneAtATime } from '@/utils/useOneAtATime';
import {
  gridableMembersQuery,
  useGetAttendanceGridableMembers,
  type AttendanceGridableMember,
} from './useGetAttendanceGridableMembers';
import { usePostPickAttendanceRewardMember } from './usePostPickAttendanceRewardMember';

type Navigation = MainScreenProps<'AttendanceGridOnboardingSelectMemberScreen'>['navigation'];

export function useSelectMemberViewModel(navigation: Navigation) {
  const artistId = useCurrentArtistId();
  // Both queries are started here, because the first suspense read below would otherwise hold back
  // the second until its own data had come.
  useReadTogether(
    artistQuery(startChallengeQuery, artistId),
    artistQuery(gridableMembersQuery, artistId),
  );
  const { attendanceList: challenge } = useGetAttendanceV4(MISSION_TYPE);
  const { gridableMembers, refetchGridableMembers } = useGetAttendanceGridableMembers();
  const { postPickAttendanceRewardMember } = usePostPickAttendanceRewardMember();
  const endStartChallenge = useEndStartChallenge();
  const ifStillHere = useIfStillHere();
  const [selectedMember, setSelectedMember] = useState<AttendanceGridableMember>();

  useFocusEffect(() => void refetchGridableMembers());

  const openMissions = () =>
    ifStillHere(() =>
      navigation.popTo('BottomTabNavigator', { screen: 'Home', params: { screen: 'Start' } }),
    );

  // A member is chosen for good, also when the answer to the choice got lost.
  const isChosen = Boolean(challenge?.stages?.length);
  const leave = useEffectEvent(openMissions);
  // Covers a choice whose answer failed though the server had stored it: the challenge read again
  // has stages, and the page leaves.
  useEffect(() => {
    if (isChosen) leave();
  }, [isChosen]);

  // It goes on until the page has gone: a second member can't be picked.
  const [isPicking, pick] = useOneAtATime(async () => {
    if (!selectedMember || !challenge) return;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_START_CHALLENGE_CTA, { member: selectedMember.name });
    const picked = { challengeId: challenge.id, artistMemberId: selectedMember.id };
    // A failure becomes an outcome instead of being thrown, so the steps below run for it too.
    const outcome = await postPickAttendanceRewardMember(picked).then(() => 'done', outcomeOf);
    // Returns before the reading, as an ended challenge has no missions to open.
    if (outcome === 'ended') return endStartChallenge({ path: 'member_select' });
    await invalidateArtistQueries({
      queryKeys: QUERY_KEYS.attendance.available,
      refetchType: 'all',
    });
    if (outcome === 'done') openMissions();
  });
  useNoBackWhile(isPicking);

  return {
    gridableMembers,
    selectedMember,
    isPicking,
    onSelectMember: (member: AttendanceGridableMember) => {
      // A second press on the chosen member clears the choice. While one is being sent, presses
      // are ignored, so the member shown stays the one sent.
      if (!isPicking) setSelectedMember(member.id === selectedMember?.id ? undefined : member);
    },
    onPick: () => void pick(),
  };
}
