import { useEffect, useEffectEvent } from 'react';
import { optInType } from '@/container/marketingConsent';
import { onSignOut } from '@/core/session';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { useGetMe } from '@/data';
import type { Me } from '@/domain/user';
import { SharedUIStore, useSharedUIStore } from '@/stores';
import { deeplinkParser } from '../links';
import type { MainScreenProps } from '../main/mainRoutes';

async function followParkedLink() {
  const { pendingDeeplink, setPendingDeeplink } = SharedUIStore.getState();
  if (!pendingDeeplink) return;
  setPendingDeeplink(undefined);
  await deeplinkParser(pendingDeeplink);
}

async function needsMarketingConsent({ marketingConsentDate }: Me) {
  const key = ASYNC_STORAGE_KEY.UserMarketingConsentOptinSeen;
  const seen = await getLocalAsyncStorageData(key);
  if (seen === null) void setLocalAsyncStorageData(key, ASYNC_STORAGE_BOOLEAN.FALSE);
  return seen !== ASYNC_STORAGE_BOOLEAN.TRUE && marketingConsentDate === undefined;
}

/** Whom the question has been put to. The tabs are built anew after a mission, and don't repeat it. */
let asked: number | undefined;
onSignOut(() => (asked = undefined));

/**
 * Once the user is known, the link that brought them here opens, and then the question for marketing
 * consent comes up, at every start until it is answered. A link that arrives while the user is being
 * read again waits here too.
 */
export function useParkedLinkAndConsent(
  navigation: MainScreenProps<'BottomTabNavigator'>['navigation'],
) {
  const { meData } = useGetMe();
  const hasParkedLink = useSharedUIStore(({ pendingDeeplink }) => pendingDeeplink !== undefined);

  const begin = useEffectEvent(async (me: Me) => {
    await followParkedLink();
    if (asked === me.id) return;
    asked = me.id;
    if (await needsMarketingConsent(me)) {
      navigation.navigate('MarketingConsentOptIn', { from: optInType.SIGNUP });
    }
  });

  useEffect(() => {
    if (meData) void begin(meData);
  }, [meData, hasParkedLink]);
}
