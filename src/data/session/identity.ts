import {
  ChannelManager,
  MixpanelManager,
  NotiflyManager,
  setAppsFlyerUser,
} from '@/core/analytics';
import { crashlytics } from '@/core/crashReporting';
import { AppLogger } from '@/core/logger';
import { pushAudience } from '@/core/push';
import type { Me } from '@/domain/user';
import { getCachedMe } from '../user/getCachedMe';
import { loadArtistList } from './currentUser';

const logFailure = (failure: unknown) =>
  AppLogger.error('A service did not take the user', failure);

const tag = (name: string, isTrue: boolean) => void pushAudience.addTag(name, String(isTrue));

/** Pushes for this user, and for those who agreed to marketing, find this phone by it. */
export function tellPushAudience({ id, marketingConsentDate }: Me): void {
  // An answer may come when the user has signed out.
  if (getCachedMe()?.id !== id) return;
  void pushAudience.setExternalId(String(id));
  tag('isMarketingConsented', marketingConsentDate !== undefined);
}

/** Undoes what `setAnalyticsIdentity` has told the services that a sign-out has to reach. */
export function forgetAnalyticsIdentity(): void {
  const crashReporting = crashlytics();
  crashReporting.setUserId('');
  for (const name of ['email', 'address', 'nickname']) crashReporting.setAttribute(name, '');
  NotiflyManager.getInstance().forgetUser();
  ChannelManager.getInstance().forgetUser();
}

/** Tells the services around the app who the user is. Only the artists can make it fail. */
export async function setAnalyticsIdentity(me: Me): Promise<void> {
  const id = String(me.id);
  const crashReporting = crashlytics();
  crashReporting.setUserId(id);
  if (me.email) crashReporting.setAttribute('email', me.email);
  crashReporting.setAttribute('address', me.address);
  crashReporting.setAttribute('nickname', me.nickname);
  MixpanelManager.getInstance().setMixpanelIdentify(me).catch(logFailure);
  NotiflyManager.getInstance().setNotiflyUser(me).catch(logFailure);
  ChannelManager.getInstance().setUserInfo(me).catch(logFailure);
  setAppsFlyerUser(id);
  tellPushAudience(me);
  const followed = new Set(me.followingArtists.map(({ name }) => name));
  for (const artist of await loadArtistList()) tag(artist.id, followed.has(artist.id));
}
