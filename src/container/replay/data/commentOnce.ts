/*
 * Sends a new comment through writeOnce, and gives it the means to recognise one that has already
 * arrived.
 */
import { writeOnce } from '@/data';
import { getLiveClip, type LiveClipComment, type NewLiveClipComment } from '@/domain/liveClips';

type Sent = NewLiveClipComment & { liveClipId: number };

/**
 * Newest first, because a comment sent a moment ago stands near the top. The search ends with
 * these thirty.
 */
const newest = { order: 'createdAt', sort: 'desc', skip: 0, take: 30 } as const;

const write = writeOnce<Sent, LiveClipComment>({
  isSame: (one, other) =>
    one.liveClipId === other.liveClipId &&
    one.comment === other.comment &&
    one.timeMarker === other.timeMarker,
  /** The same words of the same fan about the same second. */
  find: async ({ liveClipId, comment, timeMarker }) => {
    const { data } = await getLiveClip().liveClipControllerGetLiveClipComments(liveClipId, newest);
    return data.find(
      (one) => one.isAuthor && one.comment === comment && one.timeMarker === timeMarker,
    );
  },
  // The clip's id is an argument of its own, so it is kept out of the body.
  send: async ({ liveClipId, ...written }) =>
    (await getLiveClip().liveClipControllerCreateLiveClipComment(liveClipId, written)).data,
});

export const commentOnce = (liveClipId: number, written: NewLiveClipComment) =>
  write({ liveClipId, ...written });
