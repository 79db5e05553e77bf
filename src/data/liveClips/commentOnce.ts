import { isOutage } from '@/core/api';
import { onSignOut } from '@/core/session';
import { getLiveClip, type LiveClipComment, type NewLiveClipComment } from '@/domain/liveClips';

/** What nobody has answered, so that it may be there already. */
let unanswered: (NewLiveClipComment & { liveClipId: number }) | undefined;
onSignOut(() => (unanswered = undefined));

/** The same words of the same fan about the same second. */
async function findSent(liveClipId: number, { comment, timeMarker }: NewLiveClipComment) {
  const newest = { order: 'createdAt', sort: 'desc', skip: 0, take: 30 } as const;
  const { data } = await getLiveClip().liveClipControllerGetLiveClipComments(liveClipId, newest);
  return data.find(
    (one) => one.isAuthor && one.comment === comment && one.timeMarker === timeMarker,
  );
}

/** Sends a comment as often as it takes, and has it written once, also when an answer gets lost. */
export async function commentOnce(
  liveClipId: number,
  written: NewLiveClipComment,
): Promise<LiveClipComment> {
  const isRepeated =
    unanswered?.liveClipId === liveClipId &&
    unanswered.comment === written.comment &&
    unanswered.timeMarker === written.timeMarker;
  const lost = isRepeated ? await findSent(liveClipId, written) : undefined;
  unanswered = undefined;
  if (lost) return lost;

  try {
    return (await getLiveClip().liveClipControllerCreateLiveClipComment(liveClipId, written)).data;
  } catch (failure) {
    if (!isOutage(failure)) throw failure;
    const found = await findSent(liveClipId, written).catch(() => undefined);
    if (found) return found;
    unanswered = { liveClipId, ...written };
    throw failure;
  }
}
