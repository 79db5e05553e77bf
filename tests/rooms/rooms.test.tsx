/*
 * Runs the room hooks against a sandbox server whose faults, request counts and event log the
 * tests steer. Before each test the sandbox is reset, the shared query client and the toast are
 * emptied, one artist is selected and the fan's token is renewed; after it, faults are ended. Some
 * tests render hooks alone, others put a hook behind a button inside a small navigator and press
 * it. The query client, the stores and the sandbox are shared, so the tests have to run one after
 * another.
 */
import { control, countCalls, countRequests, endFaults, fault, logged } from '../harness/sandbox';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { useCheckLiveSessionBanStatus, useJoinChannel } from '@/container/rooms';
import { initI18n } from '@/core/i18n';
import { getQueryClient, useReadTogether } from '@/data';
import {
  useCheckConnectedChannel,
  useGetChannelList,
  usePostConnectChannel,
  usePostDisconnectChannel,
} from '@/data/channels';
import { useGetLiveSessions } from '@/data/liveSessions';
import {
  useArtistSubscriptionHistoryStatus,
  useGetSubscription,
  useGetSubscriptionFirstPurchasePromotionStatus,
} from '@/data/memberships';
import { refreshRooms, roomTabQueries, useGetRoomPosts } from '@/data/rooms';
import { ChannelListType } from '@/domain/channels';
import { RoomFeedFilterType } from '@/domain/rooms';
import { ArtistStore, useToastStore } from '@/stores';
import { renewToken } from '../wallet/signIn';

const FEED = '/bff/v3/room-posts';
const CHANNELS = '/bff/v3/channels';
const SENOA = { id: 14, name: 'Senoa' };
const ILVANE = 11;

/**
 * Uses the same client that beforeEach clears, so no answer cached by one test reaches the next.
 * Suspense has no fallback: while a hook suspends, nothing is on screen.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense>{children}</Suspense>
  </QueryClientProvider>
);

beforeAll(() => initI18n());
beforeEach(async () => {
  // The reset comes first, so that the token renewed at the end belongs to the sandbox as the
  // reset leaves it.
  await control('POST', 'reset');
  getQueryClient().clear();
  useToastStore.getState().resetToast();
  ArtistStore.setState({
    selectedArtistName: 'vellora',
    currentArtistInfo: { id: 'vellora' } as never,
  });
  await renewToken('fan@tavio.test');
});
afterEach(endFaults);

test('the Room tab asks for everything at once, and once', async () => {
  function Tab() {
    // This has to precede the other hooks. A component that suspends at one read doesn't get to
    // the next, so without it the requests could go out one after another.
    useReadTogether(...roomTabQueries('vellora'));
    const { data: subscription } = useGetSubscription();
    const { isSubscribed } = useGetSubscriptionFirstPurchasePromotionStatus();
    useArtistSubscriptionHistoryStatus({ disabled: isSubscribed });
    const { data: lives } = useGetLiveSessions();
    const { roomFeedList } = useGetRoomPosts({ filter: RoomFeedFilterType.ALL });
    useGetChannelList('vellora', ChannelListType.ALL);
    return `${subscription.status}, ${lives.length} on air, ${roomFeedList.length} posts`;
  }
  const paths = [
    '/bff/v3/subscription',
    '/bff/v3/subscription/promotion-status',
    '/bff/v3/live-sessions',
    CHANNELS,
    FEED,
  ];
  const counts = () => Promise.all(paths.map(countRequests));
  // Nobody is answered before all have been asked.
  await fault({ path: '/bff/v3', delayMs: 2500 });
  render(<Tab />, { wrapper });
  // The limit of 2400 ms ends before the first answer, which takes 2500 ms. Five counts of 1 by
  // then mean that no request has waited for another's answer.
  await waitFor(async () => expect(await counts()).toEqual(paths.map(() => 1)), { timeout: 2400 });
  expect(screen.queryByText(/posts/)).toBeNull();
  await screen.findByText('ACTIVE, 0 on air, 10 posts');
  // Counted again after the answers: the hooks have to use what the joint read fetched instead of
  // asking a second time.
  expect(await counts()).toEqual(paths.map(() => 1));
});

test('a pull keeps what is on screen, and begins the feed anew', async () => {
  const { result } = renderHook(() => useGetRoomPosts({ filter: RoomFeedFilterType.POST }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.roomFeedList).toHaveLength(10));
  await act(async () => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.roomFeedList).toHaveLength(20));

  await fault({ path: FEED, status: 400 });
  // The server refuses, yet ten of the twenty posts stay. A pull cuts the feed back to its first
  // page and doesn't empty it.
  await act(refreshRooms);
  expect(result.current.roomFeedList).toHaveLength(10);
  await endFaults();
  // Counted just before the pull, so that the difference covers this pull alone. It has to be 1,
  // as only the first page is asked for; reading both earlier pages again would give 2.
  const before = await countRequests(FEED);
  await act(refreshRooms);
  expect((await countRequests(FEED)) - before).toBe(1);
  // As a list does at its end: it asks until there is more.
  await waitFor(() => {
    result.current.fetchNextPage();
    expect(result.current.roomFeedList).toHaveLength(20);
  });
});

/** A page with this button, and the pages that it may lead to. */
function openPage(useButton: () => { title: string; press: () => unknown }) {
  const Stack = createNativeStackNavigator();
  const Page = () => {
    const { title, press } = useButton();
    return <button onClick={() => void press()}>{title}</button>;
  };
  // Both targets print their route as JSON, so a test can find the screen's name and its params as
  // text.
  const other = (name: string) => (
    <Stack.Screen name={name}>{({ route }) => JSON.stringify(route)}</Stack.Screen>
  );
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
        {other('LiveSessionScreen')}
        {other('LiveMembershipScreen')}
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
}
/**
 * The async act lets updates that follow promptly from the click settle before the next step.
 */
const press = (name: string) => act(async () => fireEvent.click(screen.getByText(name)));

test('a channel is joined once, however often one presses, and can’t be left at once', async () => {
  openPage(() => {
    const { slotState, joinChannel } = useJoinChannel();
    const hasJoined = useCheckConnectedChannel()(SENOA.id);
    const { mutateAsync: leave } = usePostDisconnectChannel();
    // The button's title tells the state: the slot state until the channel is connected, then
    // 'Leave'. The second press below looks for the old title, so it has to come while joining is
    // still under way.
    return hasJoined
      ? {
          title: 'Leave',
          // The status of a refused request is put into document.title, which turns the number 400
          // into the string '400' that the test waits for.
          press: () =>
            leave({ channelId: SENOA.id }).catch(
              (failure) => (document.title = failure.response.status),
            ),
        }
      : {
          title: slotState,
          press: () => joinChannel({ channel: SENOA, slotState, from: 'channel' }),
        };
  });
  await screen.findByText('SLOT_ENOUGH');
  await press('SLOT_ENOUGH');
  await press('SLOT_ENOUGH');
  await screen.findByText('Leave');
  expect(useToastStore.getState().message).toBe('Joined Senoa Channel!');
  expect(await countRequests(`${CHANNELS}/connect`)).toBe(1);
  await press('Leave');
  await waitFor(() => expect(document.title).toBe('400'));
});

test('channels are joined and left also when the answer gets lost', async () => {
  await fault({ path: CHANNELS, method: 'POST', lose: true });
  const joining = renderHook(() => usePostConnectChannel(), { wrapper });
  const leaving = renderHook(() => usePostDisconnectChannel(), { wrapper });
  const request = { artistId: 'vellora', channelIds: [SENOA.id] };
  // Joining has to resolve although its answer is lost. Leaving rejects under the same fault, and
  // the same call has to succeed once the faults have ended.
  await act(() => joining.result.current.mutateAsync(request));

  const leave = () => leaving.result.current.mutateAsync({ channelId: ILVANE });
  await act(() => expect(leave()).rejects.toThrow());
  await endFaults();
  await act(leave);
});

test('who is no member is shown the plans', async () => {
  // Replaces the token that beforeEach has taken for the subscribed fan.
  await renewToken('lapsed@tavio.test');
  openPage(() => {
    const { slotState, joinChannel } = useJoinChannel();
    const offer = { channel: SENOA, slotState, from: 'video_viewer', videoId: 303 };
    return { title: slotState, press: () => joinChannel(offer) };
  });
  await screen.findByText('SUBSCRIPTION_EXPIRED');
  await press('SUBSCRIPTION_EXPIRED');
  // Matched against JSON text, so the name, "from" and "videoId" have to come in this order, the
  // last two side by side.
  await screen.findByText(/LiveMembershipScreen.*"from":"video_viewer","videoId":303/);
});

/**
 * The id 501 has to come back twice: as liveSessionId in the route, and as live_id in the logged
 * event.
 */
const live = { id: 501, title: '', thumbnailUrl: '', channel: { id: 21, name: 'Caswen' } };

// The wording of "who" steers the test: 'nobody' brings the dropped request, 'free to watch'
// expects the live screen, and a leading 'banned' expects a log entry. The pattern /^$/ matches
// just the empty message that resetToast has left.
test.each([
  { who: 'banned for a while', ban: { hours: 1 }, told: /lifted: \d{4}\.\d\d\.\d\d \d\d:\d\d$/ },
  { who: 'banned for good', ban: {}, told: /lifted: -$/ },
  { who: 'whose phone reaches nobody', ban: { lift: true }, told: /network/i },
  { who: 'free to watch', ban: { lift: true }, told: /^$/ },
])('of a broadcast, a fan $who learns at the door', async ({ who, ban, told }) => {
  await control('POST', 'ban', { to: 'fan@tavio.test', ...ban });
  if (who.includes('nobody')) await fault({ path: '/bff/v3/users/me/ban-status', drop: true });
  const start = await countCalls();
  openPage(() => {
    const { handleLiveSessionItemPress } = useCheckLiveSessionBanStatus();
    return { title: 'Watch', press: () => handleLiveSessionItemPress(live as never) };
  });
  await press('Watch');
  // The toast is empty from the start, so the check below would pass before the press had any
  // effect. Waiting for the live screen first rules that out.
  if (who === 'free to watch') await screen.findByText(/"liveSessionId":501/);
  await waitFor(() => expect(useToastStore.getState().message).toMatch(told));
  const isBanned = who.startsWith('banned');
  const events = isBanned
    ? [expect.objectContaining({ event: 'BAN_LIVE_CHAT', live_id: 501 })]
    : [];
  await waitFor(async () => expect(await logged(start)).toEqual(events));
});
