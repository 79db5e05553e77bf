/*
 * Gives the result page the handler for its button. It goes back to the first page of the stack,
 * except after a card was sent successfully by a fan with no recorded answer, who goes on to the
 * consent page.
 */
import { optInType } from '@/container/marketingConsent';
import { requestNotificationPermission } from '@/core/push';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, useGetAsyncStorageData } from '@/core/storage';
import { useGetMe } from '@/data';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { TransactionResult, TransactionType } from './transactionType';

/** The way on. After their first sent card, fans are asked for marketing consent once. */
export function useLeaveTransactionResult({
  navigation,
  route,
}: MainScreenProps<'TransactionResultScreen'>) {
  const { meData } = useGetMe();
  const { data: seen } = useGetAsyncStorageData(ASYNC_STORAGE_KEY.UserMarketingConsentSedningSeen);

  return () => {
    // Either one is enough: the mark in storage or the consent date in the user's data.
    const hasAnswered = seen === ASYNC_STORAGE_BOOLEAN.TRUE || meData?.marketingConsentDate;
    const { txType, txResult } = route.params;
    const isCardSent = txType === TransactionType.VOSSEL && txResult === TransactionResult.SUCCESS;
    if (!isCardSent || hasAnswered) {
      navigation.popToTop();
      return;
    }
    // Not awaited, so the consent page opens without waiting for the answer about notifications.
    void requestNotificationPermission();
    navigation.navigate('MarketingConsentOptIn', { from: optInType.SEND });
  };
}
