import type { usePostChallengeClaimReward, usePostCompleteChallenge } from '@/data/challenges';
import { AttendanceStatus, type AttendanceList } from '@/domain/attendance';
import { readAttendance } from '../useGetAttendance';

type Requests = ReturnType<typeof usePostCompleteChallenge> &
  ReturnType<typeof usePostChallengeClaimReward>;

/**
 * Checks in on a day, unless that is done, and fetches its card. Gives the card's token id. Whatever is
 * refused or stays without an answer may have been done all the same, so the server is asked then.
 */
export async function receiveDailyCard(
  { id, artist, stages }: AttendanceList,
  index: number,
  { postCompleteChallenge, postChallengeClaimReward }: Requests,
) {
  const { title: stageName, status } = stages[index]!;
  const request = { id, body: { stageName } };
  const readDay = async () => (await readAttendance(artist.id))?.stages[index];

  if (status !== AttendanceStatus.COMPLETED) {
    try {
      await postCompleteChallenge(request);
    } catch (failure) {
      const day = await readDay();
      if (day?.status !== AttendanceStatus.COMPLETED) throw failure;
      if (day.claimedVossel) return day.claimedVossel.tokenId;
    }
  }

  try {
    return (await postChallengeClaimReward(request)).claimedTokenId;
  } catch (failure) {
    const claimed = (await readDay())?.claimedVossel;
    if (!claimed) throw failure;
    return claimed.tokenId;
  }
}
