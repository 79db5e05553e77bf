import { staticAsset } from '@/core/config';
import type { TavioArtistCategory } from '@/constants/enumerations';
import { sameNames, type ValueOf } from '@/utils/constantRecord';
import type { ActivatedAttendanceRes, AttendanceDay, ClaimedVossel } from './records';

export const AttendanceStatus = sameNames('BEFORE_START', 'IN_PROGRESS', 'COMPLETED', 'FAILED');
export type AttendanceStatus = ValueOf<typeof AttendanceStatus>;

/** One day of the daily attendance. */
export interface AttendanceInfo {
  status: AttendanceStatus;
  /** Also names the day to the server. */
  title: string;
  /** The card of a day that is done; until then a card that is still closed. */
  imageUrl: string;
  claimedVossel?: Pick<ClaimedVossel, 'tokenId' | 'vosselNo' | 'collectionId'> & {
    thumbnailImage?: string;
  };
}

/** A card for each day on which the fan looks in. */
export interface AttendanceList {
  id: string;
  /** -1 when all days are over. */
  nowStageIndex: number;
  /** Empty when no day is current. */
  nowStageEndAt: string;
  nowStage?: AttendanceInfo;
  artist: { id: string; category: TavioArtistCategory };
  stages: AttendanceInfo[];
}

export const closedCardImage = (category: TavioArtistCategory): string =>
  staticAsset(`attendance_challenge_card_not_opened_${category}.png`);

export function getAttendanceStatus({ stage }: { stage: AttendanceDay }): AttendanceStatus {
  if (stage.completed) return AttendanceStatus.COMPLETED;
  if (stage.isActive) return AttendanceStatus.IN_PROGRESS;
  const isAhead = Date.parse(stage.startAt ?? '') > Date.now();
  return isAhead ? AttendanceStatus.BEFORE_START : AttendanceStatus.FAILED;
}

export function challengeStageDtoToAttendanceInfo({
  stage,
  artistCategory,
}: {
  stage: AttendanceDay;
  artistCategory: TavioArtistCategory;
}): AttendanceInfo {
  const status = getAttendanceStatus({ stage });
  const { name: title, claimedVossel } = stage;
  const isDone = status === AttendanceStatus.COMPLETED;
  return {
    status,
    title,
    imageUrl: isDone ? (claimedVossel?.collectionThumbnail ?? '') : closedCardImage(artistCategory),
    claimedVossel: claimedVossel && {
      tokenId: claimedVossel.tokenId,
      vosselNo: claimedVossel.vosselNo,
      collectionId: claimedVossel.collectionId,
      thumbnailImage: claimedVossel.collectionThumbnail,
    },
  };
}

/** Nothing when the artist has no daily attendance for this fan. */
export function getActivatedAttendanceResToAttendanceList({
  challenge,
}: ActivatedAttendanceRes): AttendanceList | undefined {
  if (!challenge?.stages) return undefined;
  const { id, nowStageIndex, artist } = challenge;
  const stages = challenge.stages.map((stage) =>
    challengeStageDtoToAttendanceInfo({ stage, artistCategory: artist.category }),
  );
  return {
    id,
    nowStageIndex,
    nowStageEndAt: challenge.stages[nowStageIndex]?.endAt ?? '',
    nowStage: stages[nowStageIndex],
    artist,
    stages,
  };
}
