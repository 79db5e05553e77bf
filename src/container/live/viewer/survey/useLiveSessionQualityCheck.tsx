/*
 * Opens the survey dialog on request and remembers which broadcast was answered last. The stored
 * id is read when the hook runs, checked when the dialog is asked for, and written once an answer
 * is given. The hook also reports when five minutes have passed, but doesn't apply that limit
 * itself: the caller decides whether to ask.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageDataWithSuspense,
  useSetAsyncStorageData,
} from '@/core/storage';
import { useDialogStore } from '@/design-system/overlays/dialog';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import { ToastStatus, useToastStore } from '@/stores';
import { LiveSessionQualityCheckButtonRow } from './LiveSessionQualityCheckButtonRow';
import type { LiveSessionQualityCheckKind, LiveSessionQualityCheckType } from './qualityCheckTypes';

const FIVE_MINUTES_MS = 300_000;
const LAST_ANSWERED = ASYNC_STORAGE_KEY.LastQualityCheckLiveSessionID;

/** Asks a fan how the broadcast was, until they have answered for it. */
export function useLiveSessionQualityCheck({
  liveSessionInfo: { id, channel },
}: {
  liveSessionInfo: LiveSessionInfo;
}) {
  const { t } = useTranslation();
  const { data: lastAnswered } = useGetAsyncStorageDataWithSuspense(LAST_ANSWERED);
  const { mutate: setLastAnswered } = useSetAsyncStorageData(LAST_ANSWERED);

  const [isLiveSeenFiveMinutes, setIsLiveSeenFiveMinutes] = useState(false);
  // Counts from mounting, whether or not the show is playing. The cleanup stops the timer when the
  // page goes away, so leaving after four minutes never sets the flag.
  useEffect(() => {
    const timer = setTimeout(() => setIsLiveSeenFiveMinutes(true), FIVE_MINUTES_MS);
    return () => clearTimeout(timer);
  }, []);

  /** The dialog may outlive the page from which it is asked. */
  const openLiveSessionQualityCheckDialog = (kind: LiveSessionQualityCheckKind) => {
    // Ids are stored as text, so 42 is compared as '42'. Storage holds a single id, and an answer
    // for 43 replaces it.
    if (lastAnswered === String(id)) return;
    // `getState` reads the store at the moment of the call and doesn't subscribe, so the dialog's
    // changes don't render the viewer again.
    const { showDialog, onClose } = useDialogStore.getState();
    // Adds the broadcast and the occasion to both survey events. Extra properties are spread last
    // and would win over a field of the same name.
    const log = (event: string, properties?: EventProperties) =>
      logEvent(event, {
        member: channel.name,
        is_subscribed: channel.isConnected,
        live_id: id,
        kind,
        ...properties,
      });
    const answer = (type: LiveSessionQualityCheckType) => {
      const { showToast } = useToastStore.getState();
      try {
        log(ANALYTICS_EVENT_KEY.CLICK_LIVE_SURVEY_CHOICE, { type });
        setLastAnswered(String(id));
        showToast({
          type: ToastStatus.SUCCESS,
          message: t('LIVE_SESSION_QUALITY_CHECK_TOAST'),
        });
        // Comes last in the block, so if one of the calls before it throws, the dialog stays open
        // and the fan can choose again.
        onClose();
      } catch (error) {
        AppLogger.error('The answer was not taken', error);
        showToast({ type: ToastStatus.INFO, message: t('MIMORA_TOAST_LIKE_FAILED') });
      }
    };
    // `buttonVariant` is 'none' because the answer tiles are the buttons. Closing without an
    // answer stores nothing, so the question can come again for this broadcast.
    showDialog({
      title: t('LIVE_SESSION_QUALITY_CHECK_DIALOG_TITLE'),
      description: t('LIVE_SESSION_QUALITY_CHECK_DIALOG_DESC'),
      buttonVariant: 'none',
      containerMaxWidth: 375,
      children: <LiveSessionQualityCheckButtonRow onPress={answer} />,
      onView: () => log(ANALYTICS_EVENT_KEY.VIEW_LIVE_SURVEY),
      onCloseButtonPress: onClose,
    });
  };

  return { isLiveSeenFiveMinutes, openLiveSessionQualityCheckDialog };
}
