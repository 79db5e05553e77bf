import { control } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { useGetPollDetail } from '@/container/votes/data/useGetPollDetail';
import { useGetSolvaneById } from '@/container/votes/data/useGetSolvaneById';
import { useGetSolvaneList } from '@/container/votes/data/useGetSolvaneList';
import { useGetSolvaneStatus } from '@/container/votes/data/useGetSolvaneStatus';
import { getSolvane } from '@/container/votes/data/votesApi';
import { getLanguageHeader } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { ArtistStore } from '@/stores';
import { voteSolvane } from '@/wallet/onchain/voteSolvane';
import { readVunoBalance } from '@/wallet/readVunoBalance';
import { walletOf } from '../../sandbox/chain/accounts';
import { gasStation } from '../../sandbox/chain/sponsorship';
import { renewToken, signIn } from '../wallet/signIn';

const DAY = 24 * 60 * 60 * 1000;
const fan = walletOf('fan@tavio.test').address;
const wallet = { isWalletLinked: false, getGasData: async () => gasStation };

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense fallback={null}>{children}</Suspense>
  </QueryClientProvider>
);

/** What a page reads through one of its hooks, once it is there. */
async function read<Model>(hook: () => Model): Promise<Model> {
  const { result, unmount } = renderHook(hook, { wrapper });
  await waitFor(() => expect(result.current).not.toBeNull());
  unmount();
  return result.current;
}

async function cast(pollId: number, choiceId: number | string, vunoAmount: number) {
  const request = getSolvane().solvaneControllerFabricateVote(pollId, { choiceId, vunoAmount });
  const { voteData } = (await request).data;
  return voteSolvane({ vunoTokenId: 1, vunoAmountToSpend: vunoAmount, voteData }, wallet);
}

const clock = Date.now;
/** For the app and for the server, which runs beside it. */
function setClock(time: number) {
  const shift = time - clock();
  vi.spyOn(Date, 'now').mockImplementation(() => clock() + shift);
}

afterEach(() => vi.restoreAllMocks());

beforeAll(async () => {
  await initI18n();
  await signIn('fan@tavio.test');
  ArtistStore.setState({ currentArtistInfo: { id: 'vellora', vunoTokenId: 1 } as never });
});

test.each([
  ['no choice', null, 5],
  ['an empty one', '', 5],
  ['true for one', true, 5],
  ['the place of one', 0, 5],
  ['no tokens', 70_011, 0],
  ['half a token', 70_011, 0.5],
])('the server makes no vote for %s', async (_, choiceId, vunoAmount) => {
  const vote = { choiceId: choiceId as never, vunoAmount };
  await expect(getSolvane().solvaneControllerFabricateVote(7001, vote)).rejects.toThrow('400');
});

test('a vote closes on the pages that are open', async () => {
  const { ongoingSolvanes } = (await read(useGetSolvaneList)).solvaneList;
  const { solvaneId, entireEndDate } = ongoingSolvanes[0]!;
  const moveBeforeEnd = (ms: number) => setClock(Date.parse(entireEndDate) - ms);
  // The server counts what has ended until then, which takes it a while.
  moveBeforeEnd(60_000);
  await renewToken('fan@tavio.test');
  getQueryClient().clear();
  await read(useGetSolvaneList);
  getQueryClient().clear();

  moveBeforeEnd(1000);
  const list = renderHook(useGetSolvaneList, { wrapper });
  const page = renderHook(() => useGetSolvaneById({ solvaneId }), { wrapper });
  const isOpen = () => [
    list.result.current?.solvaneList.ongoingSolvanes[0]!.isActive,
    page.result.current?.solvaneInfo.isActive,
  ];
  await waitFor(() => expect(isOpen()).toEqual([true, true]));
  await waitFor(() => expect(isOpen()).toEqual([false, false]));
  list.unmount();
  page.unmount();
  getQueryClient().clear();
});

test('a vote that was looked at shortly before its reveal tells its result afterwards', async () => {
  const solvaneId = 503;
  const useVote = () => useGetSolvaneById({ solvaneId });
  const request = getSolvane().solvaneControllerGetSolvane(solvaneId, getLanguageHeader());
  const revealAt = Date.parse((await request).data.solvane.polls[0]!.revealDate!);

  setClock(revealAt - 60_000);
  await renewToken('fan@tavio.test');
  expect((await read(useVote)).solvaneInfo.totalVunoUsed).toBe(0);
  setClock(revealAt + 1000);
  const page = renderHook(useVote, { wrapper });
  await waitFor(() => expect(page.result.current.solvaneInfo.totalVunoUsed).toBeGreaterThan(0));
  page.unmount();
  getQueryClient().clear();
});

test('after a vote of more than the fan still has, the balance is read anew', async () => {
  const balance = QUERY_KEYS.vuno({ address: fan, vunoTokenId: 1 });
  getQueryClient().setQueryData(balance, 5000);
  await expect(cast(7001, 70_011, 5000)).rejects.toThrow('safeTransferFrom');
  expect(getQueryClient().getQueryState(balance)?.isInvalidated).toBe(true);
});

test('votes that the wallet has cast decide the result, the leaderboard and the voter’s record', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const { solvaneList } = await read(useGetSolvaneList);
  const { solvaneId } = solvaneList.ongoingSolvanes[0]!;
  const page = () => read(() => useGetSolvaneById({ solvaneId }));
  const record = () => read(() => useGetSolvaneStatus({ solvaneId }));

  const { solvaneInfo } = await page();
  expect(solvaneInfo).toMatchObject({ state: 'ongoing', isActive: true, totalVunoUsed: 0 });
  const pollId = solvaneInfo.ongoingPollId;
  const { pollChoices, pollInfo } = await read(() => useGetPollDetail({ pollId }));
  expect(pollInfo.pollIdOnChain).not.toBe(pollId);
  const before = (await record()).myVoteStatus;
  const chosen = pollChoices[2]!;

  expect(await cast(pollId, chosen.id, 300)).toBe(true);
  expect(await cast(pollId, chosen.id, 50)).toBe(true);
  expect(await readVunoBalance(fan, 1)).toBe(850);
  await waitFor(async () =>
    expect((await record()).myVoteStatus.totalVunoUsed).toBe(before.totalVunoUsed + 350),
  );
  const { rank, totalVunoUsed, voteStatuses } = (await record()).myVoteStatus;
  expect(rank).toBeLessThan(before.rank);
  expect(voteStatuses[0]!.votes.slice(-2)).toMatchObject([
    { choiceId: chosen.id, voteTo: chosen.title, vunoUsed: 300 },
    { choiceId: chosen.id, voteTo: chosen.title, vunoUsed: 50 },
  ]);

  await control('POST', 'clock', { advanceMs: 7 * DAY });
  await renewToken('fan@tavio.test');
  await expect(cast(pollId, chosen.id, 5)).rejects.toThrow('400');
  getQueryClient().clear();
  // Both ask for the count.
  const [{ solvaneInfo: ended }, { solvaneList: later }] = await Promise.all([
    page(),
    read(useGetSolvaneList),
  ]);
  const results = ended.polls[0]!.result.voteResults;
  const spent = results.reduce((sum, { votedChoice }) => sum + votedChoice!.vunoUsed, 0);
  expect(ended).toMatchObject({
    totalVunoUsed: spent,
    resultTitle: results[0]!.votedChoice!.choiceName,
  });
  expect(ended.leaderboard.reduce((sum, one) => sum + one.totalVunoUsed, 0)).toBe(spent);
  expect(ended.leaderboard).toContainEqual(
    expect.objectContaining({ nickname: 'tidelantern', rank, totalVunoUsed }),
  );
  expect(later.pastSolvanes).toContainEqual(
    expect.objectContaining({ solvaneId, solvaneUsedVuno: spent }),
  );
});
