import { optInType } from '@/container/marketingConsent';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, getLocalAsyncStorageData } from '@/core/storage';
import { useGetMe } from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** The app bar's way back. Once, it leads a fan who has not agreed to news and offers past that question. */
export function useLeaveDetail(navigation: MainScreenProps<'Detail'>['navigation']) {
  const { meData } = useGetMe();
  const ifStillHere = useIfStillHere();
  return async () => {
    const seen = await getLocalAsyncStorageData(ASYNC_STORAGE_KEY.UserMarketingConsentCollectSeen);
    const hasAnswered = seen === ASYNC_STORAGE_BOOLEAN.TRUE || meData?.marketingConsentDate;
    ifStillHere(() => {
      if (hasAnswered) navigation.goBack();
      else navigation.navigate('MarketingConsentOptIn', { from: optInType.COLLECT });
    });
  };
}
