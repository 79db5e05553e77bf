/*
 * Joins the push, marketing and deletion hooks into the one object that the account page reads,
 * and logs the visit on mount.
 */
import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { useAccountDeletion } from './useAccountDeletion';
import { useMarketingSwitch } from './useMarketingSwitch';
import { usePushSwitch } from './usePushSwitch';

export function useMyPageAccountViewModel() {
  const { meData } = useGetMe();
  // Reads 'email' as long as meData is undefined.
  const from = meData?.wasAbsLinked ? 'abstract' : 'email';
  const isPushOn = usePushSwitch(from);
  const marketing = useMarketingSwitch(from);
  const deletion = useAccountDeletion(from);

  const logView = useEffectEvent(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MYPAGE_ACCOUNT, { from }));
  useEffect(() => logView(), []);

  // The spreads share one level: of two equal names, the later one wins.
  return { meData, isPushOn, ...marketing, ...deletion };
}
