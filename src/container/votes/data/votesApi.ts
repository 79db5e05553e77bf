import { tavioHttpClient, type getLanguageHeader } from '@/core/api';
import type { PollDetail, SolvaneDto, SolvanesRes, SolvaneStatus } from '@/domain/votes';

type Id = number | string;
type LanguageHeader = ReturnType<typeof getLanguageHeader>;

const SOLVANES = '/bff/v3/solvanes';

/** Ids come from links too, and must not lead to another address. */
const inPath = (id: Id) => encodeURIComponent(id);

/** The server's operations on an artist's votes. */
export const getSolvane = () => ({
  solvaneControllerGetSolvanes: (params: { artistId?: string }, headers: LanguageHeader) =>
    tavioHttpClient<SolvanesRes>({ method: 'GET', url: SOLVANES, params, headers }),
  solvaneControllerGetSolvane: (solvaneId: Id, headers: LanguageHeader) =>
    tavioHttpClient<{ solvane: SolvaneDto }>({
      method: 'GET',
      url: `${SOLVANES}/${inPath(solvaneId)}`,
      headers,
    }),
  solvaneControllerGetSolvaneVoteStatus: (solvaneId: Id) =>
    tavioHttpClient<{ status: SolvaneStatus }>({
      method: 'GET',
      url: `${SOLVANES}/${inPath(solvaneId)}/status`,
    }),
  /** Makes what the voter's wallet has to send along with the tokens. */
  solvaneControllerFabricateVote: (pollId: Id, body: { choiceId: Id; vunoAmount: number }) =>
    tavioHttpClient<{ voteData: string }>({
      method: 'POST',
      url: `/bff/v3/solvane-poll/${inPath(pollId)}/fabricate-vote`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
    }),
});

/** The server's operations on the polls of a vote. */
export const getPoll = () => ({
  pollControllerGetPollDetails: (pollId: Id, headers: LanguageHeader) =>
    tavioHttpClient<{ pollDetail: PollDetail }>({
      method: 'GET',
      url: `/bff/v3/polls/${inPath(pollId)}`,
      headers,
    }),
});
