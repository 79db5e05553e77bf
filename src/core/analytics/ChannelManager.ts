import i18next from 'i18next';
import { BuildConfig } from '@/core/config';
import { device } from '@/platform/device';
import { supportMessenger } from '@/platform/supportMessenger';
import type { ServiceUser } from './serviceUser';

/** The support messenger. */
export class ChannelManager {
  private static instance: ChannelManager | undefined;

  static getInstance(): ChannelManager {
    return (ChannelManager.instance ??= new ChannelManager());
  }

  async setUserInfo(me: ServiceUser): Promise<void> {
    // If the boot fails, the messenger must not show the conversation of who was signed in before.
    supportMessenger.shutdown();
    await supportMessenger.boot({
      pluginKey: BuildConfig.CHANNELIO_PLUGIN_KEY,
      memberId: String(me.id),
      profile: { name: me.nickname, address: me.address, email: me.email ?? '', birth: me.birth },
      appVersion: device.appVersion,
      appearance: 'dark',
    });
    supportMessenger.setLanguage(i18next.language === 'ko' ? 'ko' : 'en');
  }

  /** The conversation can't be opened any more. */
  forgetUser(): void {
    supportMessenger.shutdown();
  }

  openMessenger(): void {
    supportMessenger.hideLauncher();
    supportMessenger.open();
  }
}
