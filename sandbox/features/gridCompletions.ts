/*
 * Trades a person's cards for a completed grid, then hands out the reward on a separate claim.
 * Completing binds the cards and records a completion, whose id the other routes use to find it
 * again for that person. Both changes are made in memory before the chain is awaited, so a
 * repeated request sees them at once.
 */
import type {
  CollectionForGridDto,
  GridClaimReward,
  GridCompleteSlot,
  GridStatusResultDto,
} from '@/domain/grids';
import { assetAt } from '../assets';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { cardRecord, picturesOf } from '../world/cardRecord';
import type { CardCollection } from '../world/cards';
import { giveCard } from '../world/giveCard';
import { gridById, isCompletedBy } from '../world/gridPlans';
import { requireOwnCard } from '../world/ownedCards';

/** Where filled grids take their cards and give their rewards. */
const gridCompletions: Feature = ({ world, routes, url }) => {
  routes.post('/bff/v4/grids/:id/complete', async ({ person, params, body }) => {
    const grid = gridById(params.id);
    // A card that is not the person's own stops the request here, before anything has changed.
    const placed = (body.slots as GridCompleteSlot[]).map(({ no, tokenIdToUse }) => ({
      no,
      card: requireOwnCard(world, person, tokenIdToUse),
    }));
    // The same card objects are bound, recorded and compared below, so identity is enough to
    // recognise them.
    const used = placed.map(({ card }) => card);
    // Whoever missed the answer asks again, with the same cards.
    const before = world.grids
      .of(person)
      .find((one) => one.grid === grid && used.every((card) => one.used.includes(card)));
    if (before) return { gridStatusId: before.id };

    if (!isCompletedBy(grid, placed)) throw new ApiError(400, 'VALIDATION_ERROR');
    for (const card of used) card.boundBy = 'used-for-grid';
    // Recorded before the first await: a repeat that arrives while the chain is still at work is
    // answered from the lookup above.
    const { id } = world.grids.add(person, grid, used);
    // One token at a time, and the answer waits until the last is locked.
    for (const { tokenId } of used) await world.chain.setTransferable(tokenId, false);
    return { gridStatusId: id };
  });

  routes.post('/bff/v4/grids/claim-reward', async ({ person, query }): Promise<GridClaimReward> => {
    // Looked up by person as well as by id, so the claim concerns the person's own completion.
    const completion = world.grids.byId(person, query.get('gridStatusId'));
    if (completion.isClaimed) throw new ApiError(400, 'BAD_REQUEST');
    // Before the chain answers, so that a second request at the same time gets no second card.
    completion.isClaimed = true;
    const { collectionId } = completion.reward;
    // The new card is bound from the start, with a reason that tells it from the cards used up for
    // a grid.
    const card = await giveCard(world, person, collectionId, { boundBy: 'challenge-reward' });
    return { vossel: { ...cardRecord(card, url), tokenId: String(card.tokenId) } };
  });

  const toRecord = (card: CardCollection): CollectionForGridDto => {
    // Takes artists and issued out of the design, so they are not sent; the first artist and the
    // collection id return under other names.
    const { collectionId, artists, issued, ...design } = card;
    return { ...design, ...picturesOf(card, url), id: collectionId, artistId: artists[0]! };
  };

  routes.get('/bff/v4/grids/status/:id/result', (request): GridStatusResultDto => {
    // The cards come from the completion itself, so the result does not depend on what the person
    // owns now.
    const { grid, used, place, completedAt, reward } = world.grids.byId(
      request.person,
      request.params.id,
    );
    return {
      rewardCollection: toRecord(reward),
      usedCollections: used.map(({ collection }) => toRecord(collection)),
      score: place,
      gridTitle: textFor(request, grid.edition.title),
      gridColor: grid.member?.colour ?? grid.season.primaryColor,
      completedAt,
    };
  });

  routes.get('/bff/v4/grids/status/:id/result/image', ({ person, params }) => {
    const { edition } = world.grids.byId(person, params.id).grid;
    // The picture is chosen by artist, so all grids of an artist share one.
    const picture = assetAt(`/assets/grid-share-${edition.artistId}.png`);
    if (!picture) throw new ApiError(404, 'NOT_FOUND');
    const text = Buffer.from(picture.body).toString('base64');
    // Sent inline as a data URL, which spares the phone a second request.
    return { image: `data:${picture.type};base64,${text}` };
  });
};
export default gridCompletions;
