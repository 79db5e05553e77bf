/*
 * Completes grids against the sandbox server through the app's own hooks, and checks that spent
 * cards bring exactly one reward wherever the exchange breaks off. Completing a grid keeps a note
 * in `unclaimedRewards` before the server answers; the answer adds `gridStatusId`, and a claim
 * made from another artist's grid sets `isClaimed` until the result has been shown. Whichever grid
 * page opens next picks up such a note through `useClaimLeftReward`. What became of the cards is
 * read back from the server by `bonds`, not from the app's state.
 */
import { control, countRequests, endFaults, fault, server } from '../harness/sandbox';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { unclaimedRewards } from '@/container/grids/completion/unclaimedRewards';
import { useClaimLeftReward } from '@/container/grids/completion/useClaimLeftReward';
import { usePostGridClaimReward } from '@/container/grids/completion/usePostGridClaimReward';
import { usePostGridComplete } from '@/container/grids/completion/usePostGridComplete';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { tokenContainer } from '@/core/tokens';
import { getQueryClient } from '@/data';
import { ErrorBoundary } from '@/design-system/components/failure';
import type { Artist } from '@/domain/artist';
import { getVossel } from '@/domain/cards';
import { getGrid, type GridCompleteSlot } from '@/domain/grids';
import { keyValue } from '@/platform/keyValue';
import { ArtistStore } from '@/stores';
import { signIn } from '../wallet/signIn';

const GRIDS = '/bff/v4/grids';
const CLAIM = `${GRIDS}/claim-reward`;
/** The first grid of Vellora's present season that the fan can complete. */
const ILVANE = { gridId: 1111, editionId: 11, artistMemberId: 11 };
const { gridId, editionId } = ILVANE;

/**
 * An error thrown while rendering ends at the boundary, which shows nothing in its place.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <ErrorBoundary fallback={() => null}>{children}</ErrorBoundary>
  </QueryClientProvider>
);
/**
 * `result.current` is read once, so a test keeps the functions of that render even when the
 * session changes later.
 */
const hooks = () =>
  renderHook(
    () => ({
      ...usePostGridComplete({ artistId: 'vellora', resultPage: 'BasicGridComplete' }),
      ...usePostGridClaimReward({ isQuiet: true }),
    }),
    { wrapper },
  ).result.current;

/**
 * Takes for each slot the card that the server prefers, which for this grid gives 101D, 102D, 103D
 * and 104P. A slot without such a card would get NaN as its token.
 */
async function proposedSlots(): Promise<GridCompleteSlot[]> {
  const { data } = await getGrid().gridControllerGetGridStatus(gridId, ILVANE);
  return data.ongoing.slotStatuses.map(({ no, preferredVossel }) => ({
    no,
    tokenIdToUse: Number(preferredVossel?.tokenId),
  }));
}

/** The fan's cards of the member, with what binds them. */
async function bonds() {
  // Reads a single page of up to 100 cards. An entry looks like "101D used-for-grid", or "201D
  // free" when nothing binds the card.
  const params = { member: 'Ilvane', season: 'Mirage01', start_after: '0', limit: 100 };
  const { vossels } = (await getVossel().vosselControllerGetMyVossels(params)).data;
  return vossels.map((card) => `${card.collectionNo} ${card.nonTransferableReason ?? 'free'}`);
}

beforeEach(async () => {
  // Mutations that are tried again wait 1 ms, so lost answers cost the tests hardly any time.
  getQueryClient().setDefaultOptions({ mutations: { retryDelay: 1 } });
  await control('POST', 'reset');
  // The reset reaches only the server. The notes are removed by name because they outlive
  // `keyValue.clear()`, on which the sign-out test relies.
  await keyValue.remove(ASYNC_STORAGE_KEY.UnclaimedGridRewards);
  await signIn('fan@tavio.test');
});
// A fault without `times` lasts until it is ended, and would otherwise reach into the next test.
afterEach(endFaults);

test('cards are spent once and rewarded once, although each first answer gets lost', async () => {
  const { postGridComplete, postGridClaimReward } = hooks();
  // The server spends the cards, but the first answer is lost, so a `gridStatusId` can only come
  // from asking again.
  await fault({ path: GRIDS, method: 'POST', lose: true, times: 1 });
  const slots = await proposedSlots();
  const gridStatusId = await act(() => postGridComplete({ gridId, editionId, slots }));
  // 101D was placed and is bound; 201D belongs to no slot of this grid and stays free.
  expect(await bonds()).toEqual(expect.arrayContaining(['101D used-for-grid', '201D free']));

  await fault({ path: CLAIM, lose: true, times: 1 });
  expect(await act(() => postGridClaimReward(gridStatusId))).toBeUndefined();
  // The first claim has already counted at the server, so asking again must not bring a second
  // card.
  expect((await bonds()).filter((card) => card.endsWith('challenge-reward'))).toHaveLength(1);
  const { data } = await getGrid().gridControllerGetGridStatusResult(gridStatusId);
  expect(data.usedCollections.map(({ collectionNo }) => collectionNo)).toEqual([
    '101D',
    '102D',
    '103D',
    '104P',
  ]);
});

/** Opens a page of an artist's grid, which may make room for the result of an earlier one. */
function openGrid(artistId = 'vellora') {
  ArtistStore.setState({
    selectedArtistName: artistId,
    currentArtistInfo: { id: artistId } as Artist,
  });
  const Stack = createNativeStackNavigator<Record<'Grid' | 'BasicGridComplete', object>>();
  // Runs only the hook that picks up rewards, without the rest of a grid page.
  const GridPage = () => {
    useClaimLeftReward();
    return 'Grid';
  };
  // The result page prints its params as JSON, by which a test knows that the app has moved there.
  // Tests that look for the whole text depend on the order of the keys, `gridStatusId` before
  // `editionId`.
  return render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Grid" component={GridPage} />
        <Stack.Screen name="BasicGridComplete">
          {({ route }) => JSON.stringify(route.params)}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
}

test('a reward that could not be claimed outlives a sign-out, and the next grid brings it', async () => {
  const { postGridComplete, postGridClaimReward } = hooks();
  const slots = await proposedSlots();
  const gridStatusId = await act(() => postGridComplete({ gridId, editionId, slots }));
  // With no `times`, this fails each attempt until `endFaults`, so trying again can't rescue the
  // claim.
  await fault({ path: CLAIM, status: 500 });
  await expect(act(() => postGridClaimReward(gridStatusId))).rejects.toThrow('500');
  await endFaults();
  // Empties the storage as a sign-out does, and the note has to survive it.
  await keyValue.clear();

  openGrid();
  await screen.findByText(JSON.stringify({ gridStatusId, editionId }));
  expect((await bonds()).filter((card) => card.endsWith('challenge-reward'))).toHaveLength(1);
});

test('a reward arrives at any artist’s grid, and shows at one of its own artist', async () => {
  const { postGridComplete } = hooks();
  const slots = await proposedSlots();
  const gridStatusId = await act(() => postGridComplete({ gridId, editionId, slots }));

  const other = openGrid('ondrel');
  const isClaimed = async () => (await unclaimedRewards.first('vellora'))?.isClaimed;
  // The other artist's grid claims the reward but does not show it, so the note stays, marked as
  // claimed.
  await waitFor(async () => expect(await isClaimed()).toBe(true));
  expect((await bonds()).filter((card) => card.endsWith('challenge-reward'))).toHaveLength(1);
  // Leaves only one page in the document, so the result found below must come from the second one.
  other.unmount();

  openGrid();
  await screen.findByText(JSON.stringify({ gridStatusId, editionId }));
  // Still the claim made from the other grid: showing the result has not claimed again.
  expect(await countRequests(CLAIM)).toBe(1);
  // The note goes only once its result has been shown, and may do so a moment later.
  await waitFor(async () => expect(await unclaimedRewards.first('vellora')).toBeUndefined());
});

test('a page that opens meanwhile leaves the reward to the one that completes its grid', async () => {
  const { postGridComplete } = hooks();
  const slots = await proposedSlots();
  // Holds back the answer for a second, during which the note exists without a `gridStatusId`.
  await fault({ path: GRIDS, method: 'POST', delayMs: 1000, times: 1 });
  // Not awaited yet, because the other page must open while the request is under way.
  const completing = act(() => postGridComplete({ gridId, editionId, slots }));
  await waitFor(async () => expect(await unclaimedRewards.first('vellora')).toBeDefined());
  openGrid();
  await completing;
  expect(await unclaimedRewards.first('vellora')).toMatchObject({
    gridStatusId: expect.anything(),
  });
  // The open page saw the note but made no claim, which is left to the caller of
  // `postGridComplete`.
  expect(await countRequests(CLAIM)).toBe(0);
});

/**
 * Starts a session under the given email through `tokenContainer`, so that one test can pass from
 * one fan to another.
 */
async function startSession(email: string) {
  const { USER_ACCESS_TOKEN, USER_REFRESH_TOKEN } = server.browserStart(email).credentials!;
  const pair = { accessToken: USER_ACCESS_TOKEN!, refreshToken: USER_REFRESH_TOKEN! };
  await tokenContainer.startSession(pair, email, () => true);
}

test('a reward stays its owner’s when somebody else signs in before it is claimed', async () => {
  await startSession('fan@tavio.test');
  const { postGridComplete, postGridClaimReward } = hooks();
  const slots = await proposedSlots();
  const gridStatusId = await act(() => postGridComplete({ gridId, editionId, slots }));
  await startSession('linked@tavio.test');
  // The claim is made under the second fan's session. It does not reject, and the first fan's note
  // must come through it unchanged.
  await act(() => postGridClaimReward(gridStatusId));
  // `first` answers for whoever is signed in, so the second fan sees no note, and the first finds
  // it again below.
  expect(await unclaimedRewards.first('vellora')).toBeUndefined();
  await startSession('fan@tavio.test');
  expect(await unclaimedRewards.first('vellora')).toMatchObject({ gridStatusId });
});

// Each text is valid JSON but no proper list of notes: an object, null, and a list with unusable
// entries. A new note must still be kept and found.
test.each(['{}', 'null', '[null, {}]'])(
  'damaged notes of rewards, %s, stop nobody',
  async (text) => {
    await keyValue.set(ASYNC_STORAGE_KEY.UnclaimedGridRewards, text);
    const { postGridComplete } = hooks();
    const slots = await proposedSlots();
    const gridStatusId = await act(() => postGridComplete({ gridId, editionId, slots }));
    expect(await unclaimedRewards.first('vellora')).toMatchObject({ gridStatusId });
  },
);

// With `lose` the server does the work and only its answer is missing; with `drop` the request
// never gets there. The app sees a failure both times, and can tell them apart only by looking at
// the cards later.
test.each([
  { what: 'has taken the cards', disturbance: { lose: true }, minutes: 0, rewards: 1 },
  { what: 'never heard of them', disturbance: { drop: true }, minutes: 10, rewards: 0 },
])('when nobody answers, the next grid finds that the server $what', async (one) => {
  // The failure comes up in the page too, as React tells at length.
  vi.spyOn(console, 'error').mockReturnValue();
  const { postGridComplete } = hooks();
  const slots = await proposedSlots();
  await fault({ path: GRIDS, method: 'POST', ...one.disturbance });
  await expect(act(() => postGridComplete({ gridId, editionId, slots }))).rejects.toThrow();
  await endFaults();
  const left = (await unclaimedRewards.first('vellora'))!;
  // Makes the note look older: 10 minutes move `askedAt` back by 600,000 ms. A fresh note whose
  // cards are still free is kept, as the next test shows, so without this the dropped request
  // would not be given up yet.
  await unclaimedRewards.keep({ ...left, askedAt: left.askedAt! - one.minutes * 60_000 });

  openGrid();
  if (one.rewards) await screen.findByText(/"gridStatusId":/);
  // The note goes in both cases, either because its reward was shown or because nothing was spent.
  await waitFor(async () => expect(await unclaimedRewards.first('vellora')).toBeUndefined());
  const bound = await bonds();
  expect(bound.filter((card) => card.endsWith('challenge-reward'))).toHaveLength(one.rewards);
  expect(bound.includes('101D free')).toBe(one.rewards === 0);
});

test('cards that a slow server takes only after a grid was opened still bring their reward', async () => {
  const slots = await proposedSlots();
  const place = { artistId: 'vellora', resultPage: 'BasicGridComplete' } as const;
  // The app was closed before the server answered.
  await unclaimedRewards.keep({ gridId, editionId, slots, ...place, askedAt: Date.now() });
  const early = openGrid();
  const card = `/bff/v3/owned-by/me/${slots[0]!.tokenIdToUse}`;
  // The request for the first card shows that the page has checked whether it was spent. It was
  // not, and the page must keep the note all the same.
  await waitFor(async () => expect(await countRequests(card)).toBe(1));
  early.unmount();

  // Completes the grid past the app's hooks, as the slow server would, so the note never learns
  // the `gridStatusId` from an answer.
  await getGrid().gridControllerCompleteGrid(gridId, { editionId, slots });
  openGrid();
  await screen.findByText(/"gridStatusId":/);
  expect((await bonds()).filter((card) => card.endsWith('challenge-reward'))).toHaveLength(1);
});

// Each row gives a name, the grid, the cards as pairs of slot number and card, and whether the
// server takes them. For the unit grid 1300, both rows fill slots 201 and 202 twice; only the one
// with a full pair from each of two members passes.
test.each<[string, number, [no: number, id: string][], boolean]>([
  [
    'two cards in one slot',
    1111,
    [
      [101, 'ilvane-101d'],
      [101, 'ilvane-101d'],
      [102, 'ilvane-102d'],
      [103, 'ilvane-103d'],
    ],
    false,
  ],
  [
    'an empty slot',
    1111,
    [
      [101, 'ilvane-101d'],
      [102, 'ilvane-102d'],
      [103, 'ilvane-103d'],
    ],
    false,
  ],
  [
    'a card of another member',
    1111,
    [
      [101, 'mireth-101d'],
      [102, 'ilvane-102d'],
      [103, 'ilvane-103d'],
      [104, 'ilvane-104p'],
    ],
    false,
  ],
  [
    'cards of three members for a unit',
    1300,
    [
      [201, 'mireth-201d'],
      [202, 'mireth-202d'],
      [202, 'tovelle-202d'],
      [201, 'ilvane-201d'],
    ],
    false,
  ],
  [
    'two pairs for a unit',
    1300,
    [
      [201, 'mireth-201d'],
      [202, 'mireth-202d'],
      [201, 'tovelle-201d'],
      [202, 'tovelle-202d'],
    ],
    true,
  ],
])('the sandbox judges %s', async (_, id, placed, isTaken) => {
  const { data } = await getVossel().vosselControllerGetMyVossels({
    season: 'Mirage01',
    gridable: true,
    start_after: '0',
    limit: 100,
  });
  // Finds the token by collection, so "ilvane-101d" is looked up as
  // "vellora-mirage01-ilvane-101d". A card that the fan lacks would give NaN.
  const slots = placed.map(([no, card]) => ({
    no,
    tokenIdToUse: Number(
      data.vossels.find(({ collectionId }) => collectionId === `vellora-mirage01-${card}`)?.tokenId,
    ),
  }));
  // The edition is the grid's number without its last two digits: 1111 gives 11, and 1300 gives
  // 13.
  const answer = getGrid().gridControllerCompleteGrid(id, {
    editionId: Math.floor(id / 100),
    slots,
  });
  // The client rejects on a 400, so both outcomes are brought down to a status before they are
  // compared.
  expect(
    await answer.then(
      ({ status }) => status,
      (failure) => failure.response.status,
    ),
  ).toBe(isTaken ? 200 : 400);
});
