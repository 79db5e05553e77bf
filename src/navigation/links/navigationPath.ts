import { getStateFromPath } from '@react-navigation/native';
import { AppLogger } from '@/core/logger';
import { config } from './config';
import type { ParsedLink } from './parseLink';
import { QueryParamsMap, type QueryParamsEntry } from './queryParams';
import { DeeplinkHostNames, RedirectBeforeRelease, ScreenPaths } from './vocabulary';

const NO_PARAMS: QueryParamsEntry = { params: {} };

/** Turns a link into the path that the navigation resolves, with the parameters its screen takes. */
export function generateNavigationPath(link: ParsedLink, released: boolean): string {
  const linkPath = linkPathOf(link);
  const { params, fallback } = QueryParamsMap.get(linkPath) ?? NO_PARAMS;

  const redirect = RedirectBeforeRelease.get(linkPath)?.redirect;
  if (redirect && !released) {
    AppLogger.info('not released artist, redirect to', redirect);
    return `/${redirect}`;
  }

  try {
    const query = Object.entries(params)
      .map(([name, rule]) => rule(link.query.get(name)))
      .flatMap(([name, value]) =>
        value === undefined ? [] : [`${name}=${encodeURIComponent(value)}`],
      )
      .join('&');
    return query ? `/${linkPath}?${query}` : `/${linkPath}`;
  } catch (failure) {
    if (typeof fallback === 'function') return fallback(failure);
    if (fallback) return fallback;
    AppLogger.error('link parameters cannot be used', linkPath, failure);
    return '/';
  }
}

const TABS_BESIDE_START = [ScreenPaths.NEWS, ScreenPaths.GRID, ScreenPaths.SOLVANE];

/** Whether the path names a tab of Home that an artist's Start challenge would take the fan away from. */
export function leadsBesideStart(navigationPath: string): boolean {
  const [path] = navigationPath.split('?');
  return TABS_BESIDE_START.some((tab) => path === `/${tab}`);
}

export function isValidDeeplink(navigationPath: string) {
  try {
    const [path = ''] = navigationPath.split('?');
    // The navigation also accepts escaped letters, but the parameters were chosen by the exact path.
    const state = path.includes('%') ? undefined : getStateFromPath(navigationPath, config);
    return state ? { isValid: true, state } : { isValid: false };
  } catch (error) {
    AppLogger.error('invalid deeplink', navigationPath, error);
    return { isValid: false };
  }
}

/**
 * "news/feeds" of tavio://news/feeds. Empty parts are left out as the navigation ignores them too:
 * with a slash at its end a link would otherwise open its screen without the parameters.
 */
function linkPathOf({ host, path }: ParsedLink): string {
  const firstPart = host === 'room' ? DeeplinkHostNames.ROOM : host;
  return `${firstPart}${path}`.split('/').filter(Boolean).join('/');
}
