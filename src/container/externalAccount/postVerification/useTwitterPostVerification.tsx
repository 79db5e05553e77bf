/*
 * Sends a post's link to the server and turns the outcome into a dialog or a toast. Final outcomes
 * get a dialog and call onComplete, by which the caller clears its field; the others get a toast
 * and leave the link where it is. The sending and the telling are separate steps, because the fan
 * may have moved to another page when the answer comes.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { assets } from '@/design-system/assets';
import { RichText } from '@/design-system/components/richText';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { ToastStatus, useToastStore } from '@/stores';
import type { IntegrationOutcome } from '../getIntegration';
import { usePostVerifyTwitterPost } from './usePostVerifyTwitterPost';

interface TwitterPostVerificationOptions {
  /** Points for one post. */
  rewardAmount: number;
  /** Called when this link has been dealt with, for better or worse. */
  onComplete: () => void;
}

/** Hands in a post, and tells the fan what became of it. */
export function useTwitterPostVerification({
  rewardAmount,
  onComplete,
}: TwitterPostVerificationOptions) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const { showDialog, onClose } = usePageDialog();
  const { postVerifyTwitterPost } = usePostVerifyTwitterPost();
  const untilHere = useUntilHere();

  const tellOutcome = ({ success, code }: IntegrationOutcome, link: string) => {
    // Returns a function, so the event is logged when the dialog calls onView and not while its
    // options are put together.
    const log = (event: string) => () => logEvent(event, { kind: 'x', link });
    if (success) {
      showDialog({
        buttonVariant: 'single',
        title: t('VERIFY_TWITTER_POST_SUCCESS_DIALOG_TITLE'),
        description: (
          <RichText
            i18nKey="VERIFY_TWITTER_POST_SUCCESS_DIALOG_DESC"
            values={{ n: rewardAmount }}
          />
        ),
        children: <Image source={assets.IMAGE_POINT_COIN} alt="" style={styles.coin} />,
        onPress: onClose,
        onView: log(ANALYTICS_EVENT_KEY.COMPLETE_SNS_CONTENT_AUTH),
      });
      // The dialog stays open; onComplete just lets the caller clear the link behind it.
      return onComplete();
    }
    // Both refusals concern the post itself, so they share one dialog and the link is cleared as
    // after a success.
    if (code === 'INSUFFICIENT_POST_REWARD_CONDITION' || code === 'NOT_POST_OWNER') {
      showDialog({
        buttonVariant: 'single',
        title: t('VERIFY_TWITTER_INSUFFICIENT_CONDITION_DIALOG_TITLE'),
        description: t('VERIFY_TWITTER_INSUFFICIENT_CONDITION_DIALOG_DESC'),
        onPress: onClose,
        onView: log(ANALYTICS_EVENT_KEY.FAIL_SNS_CONTENT_AUTH),
      });
      return onComplete();
    }
    // Covers every other refusal as well as a failed request. For example, ALREADY_REWARDED gets
    // its own text, while an outcome without a code gets the general one. The link stays in the
    // field.
    const isOld = code === 'ALREADY_REWARDED';
    showToast({
      type: ToastStatus.INFO,
      message: t(isOld ? 'VERIFY_TWITTER_POST_ALREADY_REWARDED' : 'MIMORA_TOAST_LIKE_FAILED'),
    });
  };

  return {
    /** Ends with the server's answer. */
    verifyTwitterPost: async (link: string) => {
      // Caught here so that verifyTwitterPost does not reject over a failed request, and the fan
      // is told by the same path as for a refusal.
      const outcome = await postVerifyTwitterPost(link).catch((failure: unknown) => {
        AppLogger.error('A post could not be verified', failure);
        return { success: false };
      });
      // Not awaited on purpose: the caller blocks going back while this function runs, and that
      // must end with the server's answer, not with the fan's return to the page. The link is
      // passed along, so the log names the one that was sent even if the field has changed.
      void untilHere().then(() => tellOutcome(outcome, link));
    },
  };
}

const styles = StyleSheet.create({
  coin: { width: 120, height: 120, margin: 20, alignSelf: 'center' },
});
