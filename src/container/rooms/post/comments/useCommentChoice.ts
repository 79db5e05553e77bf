import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getQueryClient } from '@/data';
import { RoomCommentOrderType } from '@/domain/rooms';
import { ToastStatus, useToastStore } from '@/stores';
import { keyOfComments, type CommentChoice, type CommentListId } from './commentList';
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
    latest.current = next;
    setAwaited(next);
    const isRead = await prepare({ postId, ...next });
    // They have chosen something else since.
    if (latest.current !== next) return;
    setAwaited(undefined);
    if (isRead) return setShown(next);
    const { showToast } = useToastStore.getState();
    showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_CALLFAIL') });
  };

  return { shown, chosen, isChanging: awaited !== undefined, choose };
}

/** Whether the list can be shown. One that is known is shown at once, and read anew meanwhile. */
async function prepare(list: CommentListId): Promise<boolean> {
  const cache = getQueryClient();
  const queryKey = keyOfComments(list);
  if (cache.getQueryData(queryKey)) {
    await cache.invalidateQueries({ queryKey, exact: true, refetchType: 'none' });
    return true;
  }
  return cache.fetchInfiniteQuery(roomPostCommentsQuery(list)).then(
    () => true,
    () => false,
  );
}
