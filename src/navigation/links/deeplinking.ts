import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { TWITTER_CALLBACK_URL } from '@/container/externalAccount';
import { onAppsFlyerDeepLink } from '@/core/analytics';
import { links } from '@/platform/links';
import { config } from './config';
import { deeplinkParser } from './deeplinkParser';
import { TAVIO_URI_SCHEME } from './vocabulary';

/** The system names the start link for as long as the app lives; a second look must not follow it again. */
let isStartLinkTaken = false;

async function getInitialURL(): Promise<string | null> {
  if (isStartLinkTaken) return null;
  isStartLinkTaken = true;
  const link = await links.getInitial().catch(() => null);
  void deeplinkParser(link);
  return link;
}

function subscribe(): () => void {
  const removals = [
    links.onLink((link) => {
      const isForApp = link.startsWith(TAVIO_URI_SCHEME) || link.includes(TWITTER_CALLBACK_URL);
      if (isForApp) void deeplinkParser(link);
    }),
    onAppsFlyerDeepLink((link) => void deeplinkParser(link)),
  ];
  return () => removals.forEach((remove) => remove());
}

/**
 * For the navigation container. The container only learns which path leads where: links go through
 * the parser, and the container's filter keeps it from following them by itself.
 */
export const deeplinking = {
  prefixes: [TAVIO_URI_SCHEME],
  config,
  filter: () => false,
  getInitialURL,
  subscribe,
  // In a browser the container would follow the address bar instead.
  enabled: Platform.OS !== 'web',
} satisfies LinkingOptions<ParamListBase>;

/** Listens to links in a browser, where the container does not ask for them. For the root. */
export function useBrowserLinks() {
  useEffect(() => {
    if (deeplinking.enabled) return;
    void getInitialURL();
    return subscribe();
  }, []);
}
