import i18next from 'i18next';
import { useEffect, useState } from 'react';
import { BuildConfig, HostConfig } from '@/core/config';
import { crashlytics } from '@/core/crashReporting';
import { AppLogger } from '@/core/logger';
import { remoteConfig } from '@/core/remoteConfig';
import { audioPlayer } from '@/platform/audioPlayer';
import { device } from '@/platform/device';
import { launchScreen } from '@/platform/launchScreen';
import { links } from '@/platform/links';
import { shell } from '@/platform/shell';
import { isHigherVersion } from '@/utils/version';

const CACHE_SECONDS = BuildConfig.BUILD_ENV === 'PROD' ? 300 : 0;

export const configureRemoteConfig = () => remoteConfig().fetch(CACHE_SECONDS);

/** Only the store has the version that the servers still answer. */
function askForUpdate() {
  shell.alert({
    title: i18next.t('UPDATE_REQUIRED_TITLE'),
    message: i18next.t('UPDATE_REQUIRED_MESSAGE'),
    onPress: () =>
      links
        .open(HostConfig.STORE_PAGE_URL)
        .catch((error: unknown) => AppLogger.error('The store page did not open', error)),
  });
}

/** Nobody waits for it, and albums on the device play without a network too. */
function startAudioPlayer() {
  audioPlayer
    .setup()
    .catch((error: unknown) => AppLogger.error('The audio player did not start', error));
}

async function isTooOld(): Promise<boolean> {
  await remoteConfig().fetchAndActivate();
  const minimum = remoteConfig().getValue('minimum_version_android').asString() ?? '';
  const tooOld = isHigherVersion(minimum, device.appVersion);
  AppLogger.debug(
    'Configs were retrieved from the backend and activated.',
    minimum,
    device.appVersion,
    tooOld,
  );
  return tooOld;
}

/**
 * Fetches the remote configuration and says when the app may show itself: as soon as the fetch has
 * settled, failed or not. A build below the minimum version loses that permission for good.
 */
export function useRemoteConfiguration(): boolean {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    let isMounted = true;
    const settle = (ready: boolean) => isMounted && setReady(ready);

    async function start() {
      const isFetched = await configureRemoteConfig().then(
        () => true,
        () => false,
      );
      if (!isFetched) crashlytics().log('remoteConfig fetch error');
      startAudioPlayer();
      settle(true);
      if (!isFetched) return;
      try {
        if (!(await isTooOld()) || !isMounted) return;
        askForUpdate();
        settle(false);
        launchScreen.hide();
      } catch {
        crashlytics().log('remoteConfig fetchAndActivate error');
      }
    }
    void start();
    return () => {
      isMounted = false;
    };
  }, []);

  return isReady;
}
