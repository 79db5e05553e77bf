import {
  ChannelManager,
  MixpanelManager,
  NotiflyManager,
  setAppsFlyerUser,
} from '@/core/analytics';
import { crashlytics } from '@/core/crashReporting';
import { AppLogger } from '@/core/logger';
import type { Me } from '@/domain/user';
import { loadArtistList } from './currentUser';

const logFailure = (failure: unknown) =>
  AppLogger.error('A service did not take the user', failure);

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
  await loadArtistList();
}
