import { initializeAppsFlyer, MixpanelManager, setAppsFlyerUser } from '@/core/analytics';
import { pushAudience } from '@/core/push';
import { getCachedMe } from '@/data';

/**
 * Tells attribution who this is, as far as anybody knows before a sign-in. The session service gives
 * it the user's id later, which a slow answer here must not replace.
 */
export async function startServices(): Promise<void> {
  const distinctId = await MixpanelManager.getInstance().getDistinctId();
  if (!getCachedMe()) setAppsFlyerUser(distinctId);
  initializeAppsFlyer();
  void pushAudience.initialize();
}
