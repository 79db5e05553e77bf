import type { AttendanceStage } from '@/domain/attendance';

/** The slots of the Start challenge have the numbers 101 to 108. */
const SLOTS_START_AT = 101;

const readable = (stageName = '') => stageName.trim().toLowerCase();

/** To which slot a mission's reward flies, and its picture as soon as the fan has the card. */
export function findFlightTarget(stages: readonly AttendanceStage[], stageName?: string) {
  if (!readable(stageName)) return undefined;
  const position = stages.findIndex(({ name }) => readable(name) === readable(stageName));
  const stage = stages[position];
  if (!stage) return undefined;

  // The card's number begins with its slot's.
  const printed = Number(stage.reward.collections[0]?.collectionNo?.slice(0, 3));
  const isSlot = stages.some(({ number }) => number - 1 + SLOTS_START_AT === printed);
  return {
    slotNumber: isSlot ? printed : position + SLOTS_START_AT,
    thumbnail: stage.claimedVossel?.collectionThumbnail,
  };
}
