import type {
  Poll as PollRecord,
  PollDetail,
  SolvaneDto,
  SolvanesRes,
  SolvaneStatus,
  VoteResult,
} from '@/domain/votes';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor, type LocalText } from '../http/language';
import type { ApiRequest } from '../http/router';
import { requireArtist } from '../world/artists';
import type { FanVote, Poll } from '../world/votes';

const SOLVANES = '/bff/v3/solvanes';
const iso = (time: number) => new Date(time).toISOString();

/** What fans decide with their tokens. */
const votes: Feature = ({ world, routes, url }) => {
  const { votes, people, chain } = world;

  const resultsOf = (poll: Poll, say: (text: LocalText) => string): VoteResult[] => {
    const standings = votes.standings(poll);
    return standings.map(({ rank, choice, vuno }) =>
      choice.slots
        ? {
            rank,
            votedSlots: choice.slots.map((slot) => ({
              slotName: say(slot.name),
              slotChoiceName: slot.choice,
              slotChoiceCardImageUrl: url + slot.image,
              vunoUsed: vuno,
            })),
          }
        : {
            rank,
            votedChoice: {
              choiceName: say(choice.title),
              choiceImageUrl: url + choice.image,
              vunoUsed: vuno,
            },
          },
    );
  };

  const toRecord = (vote: FanVote, request: ApiRequest): SolvaneDto => {
    const say = (text: LocalText) => textFor(request, text);
    const hasResult = (poll: Poll) => votes.isRevealed(poll) && !vote.isCalledOff;
    const decisive = vote.polls.at(-1);
    const winner =
      decisive && vote.polls.every(hasResult) ? votes.standings(decisive)[0]?.choice : undefined;
    return {
      id: vote.id,
      title: say(vote.title),
      description: say(vote.description),
      type: vote.type,
      pollType: vote.pollType,
      bannerImageUrl: url + vote.banner,
      entireStartDate: iso(vote.startAt),
      entireEndDate: iso(vote.endAt),
      body: vote.body(say, url),
      polls: vote.polls.map((poll, index): PollRecord => ({
        id: poll.id,
        title: say(poll.title),
        imageUrl: url + poll.image,
        type: vote.pollType,
        startDate: iso(poll.startAt),
        endDate: iso(poll.endAt),
        revealDate: iso(poll.revealAt),
        indexInSolvane: index + 1,
        result: hasResult(poll) ? { voteResults: resultsOf(poll, say) } : undefined,
      })),
      result: winner && {
        totalVunoUsed: votes.spentOn(vote),
        resultImageUrl: url + winner.image,
        resultTitle: say(winner.title),
      },
      leaderboard: {
        userRanking: votes.contributors(vote).flatMap(({ address, rank, vuno }) => {
          // Who has deleted their account is no longer named.
          const user = people.byAddress(address);
          if (!user) return [];
          const { nickname, id: userId } = user;
          return { rank, totalVunoUsed: vuno, user: { nickname, userId } };
        }),
      },
    };
  };

  routes.get(SOLVANES, async (request): Promise<SolvanesRes> => {
    await votes.count();
    const artist = requireArtist(request.query.get('artistId'));
    const own = votes.all.filter(({ artistId }) => artistId === artist.id);
    const at = (stage: ReturnType<typeof votes.stageOf>) =>
      own.filter((vote) => votes.stageOf(vote) === stage).map((vote) => toRecord(vote, request));
    return { upcoming: at('upcoming'), ongoing: at('ongoing'), past: at('past') };
  });

  routes.get(`${SOLVANES}/:id`, async (request): Promise<{ solvane: SolvaneDto }> => {
    await votes.count();
    return { solvane: toRecord(votes.byId(request.params.id), request) };
  });

  routes.get(`${SOLVANES}/:id/status`, (request): { status: SolvaneStatus } => {
    const vote = votes.byId(request.params.id);
    const { address } = request.person;
    const own = votes.contributors(vote).find((one) => one.address === address);
    return {
      status: {
        rank: own?.rank ?? 0,
        totalVunoUsed: own?.vuno ?? 0,
        voteStatuses: vote.polls.map((poll) => ({
          pollId: poll.id,
          votes: votes
            .cast(poll)
            .filter(({ voter }) => voter === address)
            .map(({ candidate, amount, at }) => {
              const choice = poll.choices[candidate]!;
              return {
                choiceId: choice.id,
                voteTo: textFor(request, choice.title),
                voteImageUrl: url + choice.image,
                vunoUsed: amount,
                at: iso(at),
              };
            }),
        })),
      },
    };
  });

  routes.get('/bff/v3/polls/:id', (request): { pollDetail: PollDetail } => {
    const say = (text: LocalText) => textFor(request, text);
    const poll = votes.pollById(request.params.id);
    const vote = votes.all.find(({ polls }) => polls.includes(poll))!;
    return {
      pollDetail: {
        id: poll.id,
        pollIdOnChain: poll.onChain,
        title: say(poll.title),
        endDate: iso(poll.endAt),
        indexInSolvane: vote.polls.indexOf(poll) + 1,
        choices: poll.choices.map(({ id, image, title, description }) => ({
          id,
          txImageUrl: url + image,
          title: say(title),
          description: say(description),
        })),
        pollViewMetadata: {
          defaultContent: {
            title: say(poll.title),
            imageUrl: url + poll.image,
            description: say(vote.description),
          },
          selectedContent: poll.choices.map(({ title, image, story }) => ({
            content: { title: say(title), imageUrl: url + image, description: say(story) },
          })),
        },
      },
    };
  });

  /** What the server adds to a vote before the voter's wallet sends it. */
  routes.post('/bff/v3/solvane-poll/:id/fabricate-vote', async ({ params, body, person }) => {
    const poll = votes.pollById(params.id);
    const candidate = poll.choices.findIndex(({ id }) => id === body.choiceId);
    const amount = Number(body.vunoAmount);
    if (!votes.isOpen(poll) || candidate === -1 || !Number.isSafeInteger(amount) || amount < 1) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    const { vunoTokenId, onChain: pollId } = poll;
    const ballot = { vunoTokenId, pollId, voter: person.address, candidate, amount };
    return { voteData: await chain.fabricateVote(ballot) };
  });
};
export default votes;
