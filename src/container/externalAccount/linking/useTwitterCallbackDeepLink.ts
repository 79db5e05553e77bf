/*
 * Finishes the linking once X's answer has reached the shared store as a link. The order matters:
 * the link is taken out of the store, its state is checked against what the fan asked for, and
 * then the code goes to the server. A link that fails either check is dropped without a word;
 * after the post the fan gets a toast in every case.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { SharedUIStore, ToastStatus, useSharedUIStore, useToastStore } from '@/stores';
import { acceptReturn } from './awaitedReturn';
import { readReturnLink } from './returnLink';
import { usePostIntegrationTwitterCallback } from './usePostIntegrationTwitterCallback';

/** Of several open pages, the first takes the link. */
function takeReturnLink() {
  // Reading and clearing happen without an await in between, so the effect of a second open page
  // finds nothing and the code is not posted twice.
  const { twitterCallbackLink } = SharedUIStore.getState();
  SharedUIStore.setState({ twitterCallbackLink: undefined });
  return twitterCallbackLink && readReturnLink(twitterCallbackLink);
}

const logFailure = (failure: unknown) => AppLogger.error('X was not linked', failure);

/** Links the account when X sends the fan back, and tells them how it went. */
export function useTwitterCallbackDeepLink({ rewardMember }: { rewardMember?: string }) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const link = useSharedUIStore((ui) => ui.twitterCallbackLink);
  const { postIntegrationTwitterCallback } = usePostIntegrationTwitterCallback();

  // Reads the current translation and rewardMember without making them dependencies, since a
  // change of either must not start the work again.
  const finish = useEffectEvent(async () => {
    const answer = takeReturnLink();
    // Accepting also removes the stored state. It comes before the post, so after a failed post
    // the same link is no longer accepted and the fan has to start anew.
    if (!answer || !(await acceptReturn(answer.state))) return;

    // A mission that ends with this closes the page meanwhile. The fan is told all the same.
    const { success, code } = await postIntegrationTwitterCallback(answer).catch(
      (failure: unknown) => {
        // A failure becomes an outcome without a code, which leads to the general toast below.
        logFailure(failure);
        return { success: false, code: undefined };
      },
    );
    if (success) {
      showToast({
        type: ToastStatus.SUCCESS,
        message: t('EXTERNAL_ACCOUNT_CONNECT_SUCCESS'),
      });
      logEvent(ANALYTICS_EVENT_KEY.COMPLETE_SNS_CONNECT, {
        kind: 'x',
        ...(rewardMember && { type: 'start' }),
      });
      return;
    }
    const isTaken = code === 'ALREADY_CONNECTED_PLATFORM_USER';
    showToast({
      type: ToastStatus.INFO,
      message: t(
        isTaken ? 'EXTERNAL_ACCOUNT_CONNECT_ALREADY_CONNECTED' : 'MIMORA_TOAST_REPORT_LIMIT_FAILED',
      ),
    });
  });

  useEffect(() => {
    // Taking the link sets it to undefined, which runs this effect once more; that run ends here.
    if (!link) return;
    // Failures of the post are handled inside, so this catches what goes wrong around it, such as
    // reading the stored state.
    finish().catch(logFailure);
  }, [link]);
}
