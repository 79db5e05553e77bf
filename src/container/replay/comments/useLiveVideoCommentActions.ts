/*
 * Provides what the rows of a replay's comments call when they are pressed. Deleting and reporting
 * go through useCommentActions, which is given the request and a function that finds the text for
 * a failure. Likes are sent from here, one at a time, and isBusy covers both ways. The request
 * hooks get the id of the list on screen, since each order of comments is cached separately.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { isAxiosError } from 'axios';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useCommentActions } from '@/container/comments';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { refusalOf, useGetMe } from '@/data';
import type { LiveClipComment } from '@/domain/liveClips';
import type { MainStackParamList } from '@/navigation/main/params';
import { vibrate } from '@/platform/haptics';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { CommentListId } from '../data/commentList';
import { useDeleteLiveClipComment } from '../data/useDeleteLiveClipComment';
import { usePostLikeLiveClipComment } from '../data/usePostLikeLiveClipComment';
import { usePostReportLiveClipComment } from '../data/usePostReportLiveClipComment';

/** What the rows of a replay's comments do. Their list calls it once, since rows come and go. */
export function useLiveVideoCommentActions({
  member,
  ...list
}: CommentListId & { member: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { meData } = useGetMe();
  // After member is taken out, list holds just the liveClipId and the order.
  const { deleteLiveClipComment } = useDeleteLiveClipComment(list);
  const { postReportLiveClipComment } = usePostReportLiveClipComment(list);
  const { postLikeLiveClipComment } = usePostLikeLiveClipComment(list);
  const [isHeartPlaying, setIsHeartPlaying] = useState(false);

  const { isActing, askAbout } = useCommentActions({
    logParams: { member, kind: 'video' },
    deletion: { send: deleteLiveClipComment, whyNot: whyNotDeleted },
    report: { send: postReportLiveClipComment, whyNot: whyNotReported },
  });

  const [isLiking, like] = useOneAtATime(async ({ id, isLikedByMe }: LiveClipComment) => {
    // The row tells the present state, and the request asks for the opposite: a comment with
    // isLikedByMe true is sent with isLike false.
    const isLike = !isLikedByMe;
    if (isLike) {
      // Logged before the request, so a like that fails is counted too; taking one back is not.
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LIKE_COMMENT, { member, comment_id: id, kind: 'video' });
    }
    try {
      await postLikeLiveClipComment({ commentId: id, isLike });
    } catch {
      // Read at the moment of the failure, which spares the hook a subscription to the store.
      const { showToast } = useToastStore.getState();
      return showToast({ type: ToastStatus.INFO, message: t('MIMORA_TOAST_LIKE_FAILED') });
    }
    // Vibration and heart are for a new like that the server has accepted, not for one taken back.
    if (!isLike) return;
    vibrate('impactLight');
    setIsHeartPlaying(true);
  });

  return {
    isBusy: isActing || isLiking,
    isHeartPlaying,
    // The heart counts as playing until the caller reports its end here; nothing else resets it.
    endHeart: () => setIsHeartPlaying(false),
    like: (comment: LiveClipComment) => void like(comment),
    askAbout: ({ id, isAuthor }: LiveClipComment) => askAbout(id, isAuthor),
    openProfile: ({ userId }: LiveClipComment) => {
      // Until the fan's own data is there, nobody can tell whether the profile is their own, so
      // the press does nothing. Their own profile isn't opened from here either.
      if (!meData || userId === meData.id) return;
      navigation.navigate('OtherUserProfileScreen', { userId });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'live_clip' });
    },
  };
}

/**
 * Gives the key of a text, or undefined for a failure that didn't come from axios.
 */
function whyNotDeleted(failure: unknown): string | undefined {
  if (!isAxiosError(failure)) return undefined;
  return refusalOf(failure) === 404 ? 'COMMENT_ALREADY_DELETED' : 'COMMENT_DELETE_FAIL_TOAST';
}

function whyNotReported(failure: unknown): string | undefined {
  if (!isAxiosError<{ message?: unknown } | undefined>(failure)) return undefined;
  const status = refusalOf(failure);
  if (status === 404) return 'COMMENT_ALREADY_DELETED';
  // The status 400 alone doesn't tell a repeated report, so the server's wording decides. String
  // turns a missing message into "undefined", which doesn't match and leads to the general text.
  const isRepeated =
    status === 400 && String(failure.response?.data?.message).includes('Already reported');
  return isRepeated ? 'COMMENT_ALREADY_REPORTED' : 'COMMENT_REPORT_FAIL_TOAST';
}
