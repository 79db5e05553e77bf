import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { tokenContainer } from '@/core/tokens';
import { leaveDeletedAccount } from '@/data/session';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { audioPlayer } from '@/platform/audioPlayer';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { wait } from '@/utils/wait';
import { useDeleteMe } from './useDeleteMe';

/** A player that is broken must not keep anybody's account. */
const PLAYER_LIMIT_MS = 2000;

async function stopMusic() {
  const stopped = audioPlayer
    .reset()
    .catch((failure: unknown) => AppLogger.error('The audio player did not stop', failure));
  await Promise.race([stopped, wait(PLAYER_LIMIT_MS)]);
}

/** Deletes the account of a fan who has agreed to it, and whatever the phone keeps of them. */
export function useAccountDeletion(from: string) {
  const { t } = useTranslation();
  const { deleteMe } = useDeleteMe();
  const showToast = useToastStore((state) => state.showToast);
  const [dialog, setDialog] = useState({ isVisible: false, isAgreed: false });
  // Presses act late: by then the fan may have cancelled, or taken the tick away.
  const latest = useRef(dialog);
  const change = (changes: Partial<typeof dialog>) => {
    latest.current = { ...latest.current, ...changes };
    setDialog(latest.current);
  };

  const [isDeleting, onPressDeleteAccountModalConfirmButton] = useOneAtATime(async () => {
    const isWanted = () => latest.current.isVisible && latest.current.isAgreed;
    if (!isWanted()) return;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_DELETE_ACCOUNT_CTA, { from });
    await stopMusic();
    // A quick press on "Cancel" still counts.
    if (!isWanted()) return;
    change({ isVisible: false });
    try {
      // Before the end of the session, which forgets it.
      const owner = await tokenContainer.loadOwner();
      await deleteMe();
      await leaveDeletedAccount(owner);
    } catch (failure) {
      AppLogger.error('The account could not be deleted', failure);
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
    }
  });
  useNoBackWhile(isDeleting);

  return {
    isDeleting,
    isDeleteAccountModalVisible: dialog.isVisible,
    isDeleteAccountAgreed: dialog.isAgreed,
    setIsDeleteAccountAgreed: (isAgreed: boolean) => change({ isAgreed }),
    onPressDeleteAccountButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_DELETE_ACCOUNT, { from });
      // Whoever has tried in vain agrees anew: "Delete account" lies where they press now.
      change({ isVisible: true, isAgreed: false });
    },
    onViewDeleteAccountModal: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_DELETE_ACCOUNT, { from }),
    onPressDeleteAccountModalConfirmButton,
    onPressDeleteAccountModalCancelButton: () => change({ isVisible: false, isAgreed: false }),
  };
}
