import { findFocusedRoute } from '@react-navigation/native';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { getQueryClient } from '@/data';
import type { GetArtistListRes } from '@/domain/artist';
import type { UserDetailWithFollowingArtistDto } from '@/domain/user';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { ArtistStore, AuthStore, SharedUIStore, UserAuthState } from '@/stores';
import { deeplinkParser } from './deeplinkParser';
import { isValidDeeplink } from './navigationPath';
import { QueryParamsMap } from './queryParams';
import { ScreenPaths } from './vocabulary';

const artist = (name: string) => ({ id: name, name, wasReleased: true, contracts: {} });

/** A signed-in fan of Vellora and of Nova Ray. The server no longer lists the third artist followed. */
function signIn() {
  const followingArtists = [{ name: 'Vellora' }, { name: 'Nova Ray' }, { name: 'gone' }];
  const me = { profile: { followingArtists } } as UserDetailWithFollowingArtistDto;
  const list = ['oriv', 'Vellora', 'Nova Ray'].map(artist) as GetArtistListRes;
  getQueryClient().setQueryData(['users', 'me'], { data: me });
  getQueryClient().setQueryData(['artist', 'list'], { data: list });
  AuthStore.setState({ userState: UserAuthState.USER_ONBOARDED });
}

const selectedArtist = () => ArtistStore.getState().selectedArtistName;
const waitingPath = () => SharedUIStore.getState().deeplink;
const parkedLink = () => SharedUIStore.getState().pendingDeeplink;

// The settings are read when the modules load.
vi.hoisted(() => {
  const { tavio } = globalThis as unknown as { tavio: { settings: { public: object } } };
  Object.assign(tavio.settings.public, { APPSFLYER_ONELINK_URL: 'https://go.tavio.test' });
});

// The parser logs its steps.
vi.spyOn(console, 'log').mockReturnValue();
vi.spyOn(console, 'error').mockReturnValue();

beforeEach(() => {
  vi.stubGlobal('open', vi.fn());
  simulatedPhone.opened.length = 0;
  getQueryClient().clear();
  AuthStore.setState(AuthStore.getInitialState());
  SharedUIStore.setState(SharedUIStore.getInitialState(), true);
  ArtistStore.setState({ selectedArtistName: 'oriv', currentArtistInfo: undefined });
});

describe('a link of the app', () => {
  it.each([
    ['tavio://shop', 'oriv', '/shop?productId=-1'],
    // An artist whom the user follows comes first, in any letters.
    ['tavio://vellora/live/post-detail?postId=7', 'Vellora', '/live/post-detail?postId=7'],
    ['tavio://VELLORA/shop', 'Vellora', '/shop?productId=-1'],
    ['tavio://Nova Ray/collect/melodex', 'Nova Ray', '/collect/melodex'],
    ['tavio://vellora', 'Vellora', '/'],
    ['tavio://vellora/quest/sns-follow', 'Vellora', '/quest/sns-follow'],
    ['tavio://vellora/grid', 'Vellora', '/grid'],
    ['tavio://vellora/quest', 'Vellora', '/news?showAttendanceDialog=true'],
    ['tavio://solvane', 'oriv', '/solvane'],
    // Any other name is read as the host.
    ['tavio://strangers/shop', 'oriv', '/'],
    // Followed, but no longer listed: the screen opens for the current artist.
    ['tavio://gone/shop', 'oriv', '/shop?productId=-1'],
    ['tavio://quest/sns-follow?id=1', 'oriv', '/quest/sns-follow'],
    ['tavio://quest', 'oriv', '/news?showAttendanceDialog=true'],
    ['tavio://quest/daily', 'oriv', '/news?showAttendanceDialog=true'],
    ['tavio://nosuchhost', 'oriv', '/'],
    ['tavio://SendVossel', 'oriv', '/'],
  ])('%s selects %s and leads to %s', async (link, artistName, path) => {
    signIn();
    await deeplinkParser(link);
    expect([selectedArtist(), waitingPath()]).toEqual([artistName, path]);
  });

  it('waits for the user, the last one only', async () => {
    await deeplinkParser('tavio://shop');
    await deeplinkParser('tavio://vellora/live');
    expect([parkedLink(), waitingPath()]).toEqual(['tavio://vellora/live', '']);
  });

  it.each([
    ['sign-in check', UserAuthState.USER_DATA_LOADING],
    ['onboarding', UserAuthState.USER_NEED_ONBOARDING],
  ])('waits for the %s, which selects an artist too', async (_, userState) => {
    signIn();
    AuthStore.setState({ userState });
    await deeplinkParser('tavio://vellora/shop');
    expect([parkedLink(), selectedArtist()]).toEqual(['tavio://vellora/shop', 'oriv']);
  });
});

describe('any other link', () => {
  it.each([
    undefined,
    '',
    'https://go.tavio.test/x1',
    'tavio://twitter-auth-callback?ok=1',
    'foo://x',
  ])('%s changes nothing', async (link) => {
    signIn();
    SharedUIStore.setState({ deeplink: '/live' });
    await deeplinkParser(link);
    expect(simulatedPhone.opened).toEqual([]);
    expect([waitingPath(), parkedLink()]).toEqual(['/live', undefined]);
  });

  it('opens outside the app', async () => {
    await deeplinkParser('https://example.test/a ');
    signIn();
    SharedUIStore.setState({ deeplink: '/live' });
    await deeplinkParser('tavio://webview/x?url=+https%3A%2F%2Fexample.test%2Fb%3Fc%3Dd&y=1');
    await deeplinkParser('tavio://webview?url=foo%3A%2F%2Fx');
    await deeplinkParser('tavio://webview');
    await vi.waitFor(() => {
      expect(simulatedPhone.opened).toEqual([
        'https://example.test/a',
        'https://example.test/b?c=d',
      ]);
    });
    expect(waitingPath()).toBe('');
  });
});

/** A small seeded generator (mulberry32), so that a failure comes back. */
function randomNumbers(seed: number) {
  return (below: number) => {
    seed = (seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) % below;
  };
}

it('brings every mangled link to a screen that can open', async () => {
  signIn();
  const random = randomNumbers(20_260_101);
  const pick = <Item>(items: readonly Item[]) => items[random(items.length)] as Item;

  const paths = Object.values(ScreenPaths);
  const parts = [...paths.flatMap((path) => path.split('/')), 'gone', 'room', 'quest', '__proto__'];
  const names = [...QueryParamsMap.values()].flatMap(({ params }) => Object.keys(params));
  const noise = [...'//??##&=%+: \\\n."7é한', '\uD800', '%2F', '%6C', '%E0%A4%A', '://'];
  const mangled = () => {
    const path = random(2) ? pick(paths) : `${pick(parts)}/${pick(parts)}`;
    const link = [...`${pick(['', '', 'vellora/'])}${path}?${pick(names)}=${pick(noise)}`];
    for (let edits = random(4); edits > 0; edits--) {
      link.splice(random(link.length), random(3), pick(noise));
    }
    return `tavio://${link.join('')}`;
  };

  const needsId = [
    'LiveSessionScreen',
    'LiveVideoScreen',
    'RoomArtistScreen',
    'RoomPostDetailScreen',
  ];
  for (let run = 0; run < 10_000; run++) {
    const link = mangled();
    await deeplinkParser(link);
    const path = waitingPath();
    const { state } = isValidDeeplink(path);
    const screen = path && state && findFocusedRoute(state);
    if (!screen) throw new Error(`${JSON.stringify(link)} leads to "${path}"`);
    if (needsId.includes(screen.name)) expect(screen.params, link).toBeDefined();
  }
});
