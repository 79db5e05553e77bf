import { initializeAppsFlyer, MixpanelManager, setAppsFlyerUser } from '@/core/analytics';
import { pushAudience } from '@/core/push';

/**
 * Tells attribution who this is, as far as anybody knows before a sign-in. The session service gives
 * it the user's id later, which a slow answer here must not replace.
 */
export async function startServices(): Promise<void> {
  setAppsFlyerUser(await MixpanelManager.getInstance().getDistinctId());
  initializeAppsFlyer();
  pushAudience.initialize();
}
