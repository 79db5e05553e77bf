/*
 * Keeps the state of the upgrade consent dialog and sends the consent when its button is pressed.
 */
import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { usePostAbstractMigrationConsent } from './usePostAbstractMigrationConsent';

/** The question for consent to the new chain. */
export function useUpgradeConsent() {
  const { meData } = useGetMe();
  const consent = usePostAbstractMigrationConsent();
  const [isUpgradeDialogVisible, setIsVisible] = useState(false);
  const [isUpgradeAgreeChecked, setIsUpgradeAgreeChecked] = useState(false);

  // A successful request counts as agreement even if the fan's loaded record doesn't show it yet.
  return {
    hasAgreed: Boolean(meData?.hasAgreedToAbs) || consent.isSuccess,
    isAnswering: consent.isPending,
    ask: () => setIsVisible(true),
    isUpgradeDialogVisible,
    isUpgradeAgreeChecked,
    setIsUpgradeAgreeChecked,
    // The dialog closes at once, without waiting for the answer; meanwhile isAnswering keeps the
    // tab from prompting again.
    onPressUpgradeAgreeDialogCTA: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_START_ABSTRACT_UPGRADE_CTA);
      setIsVisible(false);
      // Should it fail, the fan is asked again.
      consent.mutate();
    },
  };
}
