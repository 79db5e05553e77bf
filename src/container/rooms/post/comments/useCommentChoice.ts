import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getQueryClient } from '@/data';
import { RoomCommentOrderType } from '@/domain/rooms';
import { ToastStatus, useToastStore } from '@/stores';
import { keyOfComments, type CommentChoice } from './commentList';
import { roomPostCommentsQuery } from './useGetRoomPostComments';

export const FIRST_CHOICE: CommentChoice = { order: RoomCommentOrderType.NEWEST };

/**
 * Which comments the fan has chosen to see, and which are on screen: the old ones stay until the new ones
 * have been read, and for good when that fails.
 */
export function useCommentChoice(postId: number) {
  const { t } = useTranslation();
  const [shown, setShown] = useState(FIRST_CHOICE);
  const [awaited, setAwaited] = useState<CommentChoice>();
  const latest = useRef<CommentChoice>(undefined);
  const chosen = awaited ?? shown;

  const choose = async (change: Partial<CommentChoice>) => {
    const next = { ...chosen, ...change };
    const list = { postId, ...next };
    latest.current = next;
    setAwaited(next);
    try {
      const isKnown = getQueryClient().getQueryData(keyOfComments(list)) !== undefined;
      if (!isKnown) await getQueryClient().fetchInfiniteQuery(roomPostCommentsQuery(list));
      if (latest.current === next) setShown(next);
    } catch {
      if (latest.current !== next) return;
      useToastStore
        .getState()
        .showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_CALLFAIL') });
    }
    if (latest.current === next) setAwaited(undefined);
  };

  return { shown, chosen, choose };
}
