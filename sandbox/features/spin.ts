/*
 * Runs the trade of an owned card for a chance at another, as a round that moves through fixed
 * states. Pre-sign opens it, the spin takes the card and the payment and makes it spun, and
 * complete passes through being picked to picked; an opened round can be aborted instead. Each
 * step checks the state that the one before has left, so the order cannot be changed. Tickets,
 * points and rounds live in the world, and a sandbox route sets the next outcome or hands out
 * tickets.
 */
import type { SpinRate, SpinResult, SpinStatisticItem, SpinTicketStatus } from '@/domain/spin';
import { serverAccounts } from '../chain/accounts';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { cardRecord, readableId } from '../world/cardRecord';
import { giveCard } from '../world/giveCard';
import { requireOwnCard } from '../world/ownedCards';
import type { Person } from '../world/people';
import { ratesOf, type SpinRound } from '../world/spins';

/**
 * In points, charged when no ticket can be taken.
 */
const PRICE = 300;
const TITLE = {
  en: 'Spin',
  ko: '스핀',
  ja: 'スピン',
  'zh-cn': '抽卡',
  'zh-tw': '抽卡',
};
/** What other fans have won today. */
const WON_BY_OTHERS: Readonly<Record<string, number>> = {
  First: 1_284,
  Basic: 1_102,
  Special: 214,
  Motion: 96,
  Premier: 31,
};

interface SpinControl {
  /** Takes the place of luck at the next pick: a card class, or "Fail". */
  outcome?: string;
  /** The e-mail address of whoever gets the tickets. */
  to?: string;
  /**
   * Vellora when left out.
   */
  artistId?: string;
  /** How many free turns they have from now on. */
  tickets?: number;
  /**
   * Passed on together with tickets; without them it has no effect.
   */
  secondsToNext?: number;
}

/** Trading one card for another by luck. */
const spin: Feature = ({ world, routes, url }) => {
  const { spins, spinTickets, points } = world;
  const artistOf = ({ card }: SpinRound) => requireArtist(card.collection.artist.name);

  routes.get('/bff/v3/spin/tickets/:artistId', ({ person, params }): SpinTicketStatus => {
    const { id } = requireArtist(params.artistId);
    const { count, nextAt } = spinTickets.of(person, id);
    return {
      availableTicketsCount: count,
      inProgressSpinId: spins.waiting(person, id)?.id,
      nextReceiveAt: nextAt === undefined ? null : new Date(nextAt).toISOString(),
    };
  });

  routes.get('/bff/v3/spin/statistic/:artistId', ({ params }): { items: SpinStatisticItem[] } => {
    const { id, classes } = requireArtist(params.artistId);
    // Adds the wins in this world to the fixed number: two wins of Special give 214 + 2 = 216. A
    // class without a fixed number starts from 0.
    const countOf = (type: string) => (WON_BY_OTHERS[type] ?? 0) + spins.countWon(id, type);
    return { items: classes.map((type) => ({ type, count: countOf(type) })) };
  });

  routes.get('/bff/v3/spin/rate/:artistId', ({ params }): SpinRate[] =>
    ratesOf(requireArtist(params.artistId)),
  );
  routes.get('/bff/v3/spin/price', () => ({ price: PRICE }));

  const canPay = (person: Person, artistId: string) => {
    const { balance, freeBalance } = points.balance(person, artistId);
    // One ticket is enough, and otherwise both balances count together: 200 and 100 free points
    // just reach the price.
    return spinTickets.of(person, artistId).count > 0 || balance + freeBalance >= PRICE;
  };

  routes.post('/bff/v3/spin/pre-sign', ({ person, body }) => {
    const card = requireOwnCard(world, person, body.usedTokenId, 'VOSSEL_OWNER_NOT_MATCH');
    const { artist, season } = card.collection;
    const { id, seasons } = requireArtist(artist.name);
    // A bound card cannot be handed over, which the spin requires later on.
    if (card.boundBy) throw new ApiError(400, 'VOSSEL_NOT_TRANSFERABLE');
    if (!seasons.find(({ title }) => title === season)?.spinable) {
      throw new ApiError(400, 'SPIN_NOT_AVAILABLE_FOR_VOSSEL');
    }
    // Checks without charging; the ticket or the points are taken by the spin itself.
    if (!canPay(person, id)) throw new ApiError(400, 'POINT_NOT_ENOUGH');
    return { spinId: spins.open(person, card).id };
  });

  const encrypted = { encrypted: true };

  routes.post(
    '/bff/v3/spin',
    ({ person, body }) => {
      const round = spins.byId(person, body.spinId);
      if (!round || round.state === 'aborted') throw new ApiError(400, 'BAD_REQUEST');
      if (round.state !== 'opened') throw new ApiError(409, 'SPIN_RESULT_ALREADY_EXISTS');
      // The card must already belong to the pool's address on the chain, so its transfer has to
      // come between pre-sign and this request.
      const owner = world.chain.ownerOf(round.card.tokenId);
      if (owner !== serverAccounts.spinPool.address) throw new ApiError(400, 'BAD_REQUEST');
      const artist = artistOf(round);
      // A ticket goes first. The payment is kept on the round just when points were spent, and
      // complete reads it to know whether there is something to give back.
      if (!spinTickets.take(person, artist.id)) {
        round.payment = points.spend(person, artist.id, PRICE, TITLE);
      }
      world.cards.part(round.card);
      round.state = 'spun';
    },
    encrypted,
  );

  // Granted wherever the card is: it is the app that has to know.
  routes.post(
    '/bff/v3/spin/abort',
    ({ person, body }) => {
      // An opened round has cost neither ticket nor points yet, so aborting has nothing to return.
      const round = spins.byId(person, body.spinId);
      if (round?.state === 'aborted') throw new ApiError(409, 'SPIN_ALREADY_ABORTED');
      if (round?.state !== 'opened') throw new ApiError(400, 'SPIN_NOT_READY');
      round.state = 'aborted';
    },
    encrypted,
  );

  routes.post(
    '/bff/v3/spin/complete',
    async ({ person, body }): Promise<SpinResult> => {
      const round = spins.byId(person, body.spinId);
      if (round?.state === 'being picked') throw new ApiError(409, 'CONCURRENT_REQUEST_LOCKED');
      if (round?.state === 'picked') throw new ApiError(409, 'SPIN_ALREADY_SELECTED');
      if (round?.state !== 'spun') throw new ApiError(400, 'SPIN_NO_IN_PROGRESS_TICKET');
      // Dealt before the state changes: if this throws, the round is still spun and can be
      // completed later.
      const dealt = spins.deal(round, artistOf(round), body.index);
      const won = dealt[Number(body.index)];
      // Set before the await, so a second request that comes while the card is being given meets a
      // 409 and does not win another.
      round.state = 'being picked';
      if (won) await giveCard(world, person, won.collectionId);
      else if (round.payment) points.takeBack(person, artistOf(round).id, round.payment);
      round.state = 'picked';
      // Tells what lay under every choice, with the empty ones left as they are. These are
      // designs, not minted cards, so the token and card numbers are 0.
      return dealt.map(
        (collection) =>
          collection && {
            ...cardRecord({ collection, tokenId: 0, vosselNo: 0 }, url),
            collectionId: readableId(collection),
          },
      );
    },
    encrypted,
  );

  routes.post('/sandbox/spin', ({ body }) => {
    const { outcome, to, artistId = 'vellora', tickets, secondsToNext } = body as SpinControl;
    // Outcomes are added to a list, so setting one does not replace another that is still waiting.
    if (outcome !== undefined) spins.next.push(outcome);
    // An outcome alone is complete here, so "to" matters only when tickets are given.
    if (tickets === undefined) return;
    const person = world.people.byEmail(String(to));
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    spinTickets.give(person, requireArtist(artistId).id, tickets, secondsToNext);
  });
};
export default spin;
