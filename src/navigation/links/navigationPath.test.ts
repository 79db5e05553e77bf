import type { getStateFromPath } from '@react-navigation/native';
import { describe, expect, it } from 'vitest';
import { generateNavigationPath, isValidDeeplink } from './navigationPath';
import { parseLink } from './parseLink';
import { ScreenPaths } from './vocabulary';

const pathOf = (link: string) => generateNavigationPath(parseLink(link), true);

type State = ReturnType<typeof getStateFromPath>;

/** The routes below the main stack, outermost first, and the parameters of the last one. */
function resolve(path: string) {
  const routes: string[] = [];
  let params: object | undefined;
  for (let state: State = isValidDeeplink(path).state; state;) {
    const route = state.routes[0];
    if (!route) break;
    routes.push(route.name);
    params = route.params;
    state = route.state as State;
  }
  return { route: routes.slice(2).join(' > '), params };
}

describe('the parameters that a link passes on', () => {
  it.each([
    // Declared parameters only, under the route's names, in the declared order.
    ['tavio://collect/detail?vosselTokenId=42&from=push', '/collect/detail?tokenId=42'],
    ['tavio://mimora/feed?archiveNo=3&id=5', '/mimora/feed?id=5&from=deeplink&archiveNo=3'],
    ['tavio://live/live-viewer?liveSessionId=8', '/live/live-viewer?liveSessionId=8'],
    ['tavio://live/video-viewer?liveVideoId=8', '/live/video-viewer?videoId=8'],
    ['tavio://news?showAttendanceDialog=true&x=1', '/news?showAttendanceDialog=true'],
    ['tavio://live/membership/promotion?type=a&from=b', '/live/membership/promotion?type=a'],
    ['tavio://live/membership?from=push', '/live/membership'],
    ['tavio://notice?id=12', '/notice?id=12'],
    // Defaults stand in for absent and for empty values.
    ['tavio://collect/detail', '/collect/detail?tokenId=0'],
    ['tavio://solvane/detail?solvaneId=', '/solvane/detail?solvaneId=0'],
    ['tavio://shop', '/shop?productId=-1'],
    ['tavio://ticket-login', '/ticket-login?t=-1'],
    ['tavio://news/feeds/detail?imageIndex=2', '/news/feeds/detail?feedId=undefined&imageIndex=2'],
    [
      'tavio://grid/detail?season=S1&initialMember=',
      '/grid/detail?season=S1&initialMember=undefined',
    ],
    // Without a default an empty value passes, and an absent one does not.
    ['tavio://start?type=', '/start?type='],
    ['tavio://start', '/start'],
    // Where a screen cannot do without a parameter, another one opens.
    ['tavio://live/live-viewer', '/live'],
    ['tavio://live/video-viewer', '/live'],
    ['tavio://live/artist-channel?channelId', '/live'],
    ['tavio://live/post-detail?postId=', '/live'],
    ['tavio://notice', '/my'],
    ['tavio://activity/badge/detail', '/activity/badge'],
    ['tavio://activity/detail?pathname=badge', '/activity/badge'],
    ['tavio://activity/detail?pathname=event%2F3', '/activity/detail?pathname=event%2F3'],
    ['tavio://activity/detail', '/activity/detail'],
    // "room" is the older name of "live".
    ['tavio://room/artist-channel?channelId=3', '/live/artist-channel?channelId=3'],
    ['tavio://room', '/live'],
    // A slash too many does not cost the screen its parameters.
    ['tavio://live/live-viewer/?liveSessionId=8', '/live/live-viewer?liveSessionId=8'],
    ['tavio://shop/#top', '/shop?productId=-1'],
    // A value that no address can carry.
    ['tavio://shop?productId=\uD800', '/'],
  ])('%s gives %s', (link, path) => {
    expect(pathOf(link)).toBe(path);
  });

  it('reach the screen as the text that the link carried', () => {
    const link = `tavio://activity/detail?pathname=${encodeURIComponent('a b&c=d?#ü%')}&pathname=2`;
    expect(resolve(pathOf(link)).params).toEqual({ pathname: 'a b&c=d?#ü%' });
    expect(resolve(pathOf('tavio://start?%E0%A4=1&type=a+b')).params).toEqual({ type: 'a b' });
  });
});

describe('the route that a path leads to', () => {
  const routes: Record<keyof typeof ScreenPaths, string> = {
    NEWS: 'BottomTabNavigator > Home > Main',
    GRID: 'BottomTabNavigator > Home > Grid',
    START: 'BottomTabNavigator > Home > Start',
    GRID_DETAIL: 'ChallengeGrid',
    SOLVANE: 'BottomTabNavigator > Home > Solvane',
    SOLVANE_DETAIL: 'SolvaneDescription',
    MIMORA: 'BottomTabNavigator > Mimora',
    MIMORA_TODAY: 'BottomTabNavigator > Mimora > today',
    MIMORA_ARCHIVE: 'BottomTabNavigator > Mimora > archive',
    COLLECT: 'BottomTabNavigator > Collect',
    COLLECT_VOSSEL: 'BottomTabNavigator > Collect > Vossel',
    COLLECT_MELODEX: 'BottomTabNavigator > Collect > Melodex',
    VOSSEL_DETAIL: 'Detail',
    SHOP: 'Shop',
    SNS_FOLLOW: 'ChallengeDetail',
    PROOFSHOTS: 'EtiquetteCameraScreen',
    NEWS_TAVIO_EXCLUSIVE: 'NewsTavioExclusiveListScreen',
    NEWS_FEED: 'NewsFeedListScreen',
    NEWS_FEED_DETAIL: 'NewsFeedDetailScreen',
    MIMORA_FEED: 'MimoraFeedScreen',
    MIMORA_MY: 'MimoraMyScreen',
    ACTIVITY: 'BottomTabNavigator > Profile',
    ACTIVITY_DETAIL: 'ActivityFullWebviewScreen',
    MY: 'MyPage',
    ACTIVITY_MY_BADGE: 'MyBadgeScreen',
    ACTIVITY_MY_BADGE_DETAIL: 'MyBadgeDetailScreen',
    COLLECT_VOSSEL_SPIN: 'SpinScreen',
    WEB_LOGIN: 'WebLogin',
    LIVE: 'BottomTabNavigator > Room',
    LIVE_MEMBERSHIP: 'LiveMembershipScreen',
    LIVE_MEMBERSHIP_PROMOTION: 'LiveMembershipPromotionScreen',
    LIVE_SESSION: 'LiveSessionScreen',
    LIVE_VIDEO: 'LiveVideoScreen',
    ROOM_ARTIST: 'RoomArtistScreen',
    ROOM_POST_DETAIL: 'RoomPostDetailScreen',
    TWITTER_HOT_POST: 'TwitterPostVerificationScreen',
    OFFLINE_EVENT_LIST: 'OfflineEventListScreen',
    NOTICE: 'NoticeListScreen',
  };

  it.each(Object.entries(routes))('%s: %s', (name, route) => {
    expect(resolve(`/${ScreenPaths[name as keyof typeof ScreenPaths]}`).route).toBe(route);
  });

  it('is the bottom tabs for the empty path', () => {
    expect(resolve('/').route).toBe('BottomTabNavigator');
  });

  it.each(['/news/unknown', '/quest', '/Shop', '/SendVossel', '/news/%66eeds', '/constructor'])(
    'is none for %s',
    (path) => {
      expect(isValidDeeplink(path).isValid).toBe(false);
    },
  );
});
