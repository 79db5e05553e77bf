import type { Feature } from '../feature';
import { ApiError } from '../http/errors';

/** What the server adds to a vote before the voter's wallet sends it. */
const votes: Feature = ({ world, routes }) => {
  routes.post('/bff/v3/solvane-poll/:pollId/fabricate-vote', async ({ params, body, person }) => {
    const poll = world.chain.polls.find(({ pollId }) => pollId === Number(params.pollId));
    if (!poll) throw new ApiError(404, 'POLL_NOT_FOUND');
    const candidate = Number(body.choiceId);
    const amount = Number(body.vunoAmount);
    if (!poll.candidates[candidate] || !Number.isSafeInteger(amount) || amount < 1) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    const { vunoTokenId, pollId } = poll;
    const voter = person.address;
    return {
      voteData: await world.chain.fabricateVote({ vunoTokenId, pollId, voter, candidate, amount }),
    };
  });
};
export default votes;
