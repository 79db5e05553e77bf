import { TWITTER_CALLBACK_URL } from '@/container/externalAccount';
import { APPSFLYER_URL } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { getCachedArtistList, getCachedMe } from '@/data';
import { links } from '@/platform/links';
import { ArtistStore, AuthStore, SharedUIStore, UserAuthState } from '@/stores';
import { handleArtistHostname } from './artistChoice';
import { generateNavigationPath, isValidDeeplink, leadsBesideStart } from './navigationPath';
import { parseLink, type ParsedLink } from './parseLink';
import {
  CustomActionHostNames,
  DeeplinkPathNames,
  ScreenPaths,
  TAVIO_URI_SCHEME,
} from './vocabulary';

/**
 * The one entry for every link that reaches the app. It never navigates: a link of the app's own
 * becomes a path in `SharedUIStore.deeplink`, which the bottom tabs follow.
 */
export async function deeplinkParser(link?: string | null): Promise<void> {
  if (!link || isAttributionLink(link)) return;
  if (link.includes(TWITTER_CALLBACK_URL)) {
    // An answer for the page where accounts are linked.
    SharedUIStore.setState({ twitterCallbackLink: link });
    return;
  }

  const isSupported = await links.canOpen(link).catch(() => false);
  AppLogger.info('input url is', isSupported ? 'supported' : 'not supported');
  if (!isSupported) {
    AppLogger.error('unsupported url scheme', link);
    return;
  }

  if (!link.startsWith(TAVIO_URI_SCHEME)) {
    openOutside(link);
  } else if (isUserKnown()) {
    customUrlHandler(link);
  } else {
    AppLogger.info('userinfo is not set yet, save deeplink');
    SharedUIStore.setState({ pendingDeeplink: link });
  }
}

/** The attribution service resolves its short links and hands over where they lead. */
const isAttributionLink = (link: string) =>
  Boolean(APPSFLYER_URL) && link.startsWith(APPSFLYER_URL);

/**
 * The record alone is not enough: it is cached while the sign-in check or the onboarding still runs.
 * Both end by selecting an artist, over the link's, and only then it is known whom a new user follows.
 */
function isUserKnown(): boolean {
  const { userState } = AuthStore.getState();
  return userState === UserAuthState.USER_ONBOARDED && getCachedMe() !== null;
}

function openOutside(url: string) {
  links.open(url.trim()).catch((error: unknown) => AppLogger.error('cannot open', error));
}

function customUrlHandler(link: string) {
  SharedUIStore.setState({ deeplink: '' });
  AppLogger.info('custom link parser', link);

  const { selectedArtistName, screenPath, isReleasedArtist } = handleArtistHostname(
    link,
    getCachedMe()?.followingArtists ?? [],
    getCachedArtistList() ?? [],
  );
  // The whole record, and at once: the page that the link opens reads for the selected artist.
  const { getCurrentArtist, setSelectedArtistName } = ArtistStore.getState();
  if (selectedArtistName) setSelectedArtistName(selectedArtistName);

  const navigationPath = parseScreenPath(parseLink(screenPath), isReleasedArtist ?? false);
  if (navigationPath) {
    AppLogger.info('custom link linkTo', navigationPath);
    SharedUIStore.setState({ deeplink: navigationPath });
  }
  // The path may also be an action's.
  const isToStay = leadsBesideStart(SharedUIStore.getState().deeplink);
  SharedUIStore.setState({ artistOfLinkedTab: isToStay ? getCurrentArtist() : undefined });
}

/** Gives no path when the link was an action. */
export function parseScreenPath(link: ParsedLink, released: boolean): string | undefined {
  if (handleCustomAction(link)) return undefined;

  const navigationPath = generateNavigationPath(link, released);
  AppLogger.info('navigate to path', navigationPath);
  if (isValidDeeplink(navigationPath).isValid) return navigationPath;

  AppLogger.info('invalid deeplink -> fallback to /');
  return '/';
}

/** Starts the action of a link whose host stands for one, and tells whether it did. */
export function handleCustomAction(link: ParsedLink): boolean {
  switch (link.host) {
    case CustomActionHostNames.WEBVIEW:
      void handleWebviewUrl(link);
      return true;
    case CustomActionHostNames.QUEST:
      handleAttendanceUrl(link);
      return true;
    default:
      return false;
  }
}

async function handleWebviewUrl({ host, path, query }: ParsedLink) {
  AppLogger.info('custom action', host, path);
  const url = (query.get('url') ?? '').trim();
  if (url && (await links.canOpen(url).catch(() => false))) openOutside(url);
}

function handleAttendanceUrl({ host, path }: ParsedLink) {
  AppLogger.info('custom action', host, path);
  const deeplink =
    path === `/${DeeplinkPathNames.CHALLENGE_SNS_FOLLOW}`
      ? `/${ScreenPaths.SNS_FOLLOW}`
      : `/${ScreenPaths.NEWS}?showAttendanceDialog=true`;
  AppLogger.info('navigate to path', deeplink);
  SharedUIStore.setState({ deeplink });
}
