/*
 * Sells card packs in two steps. The first request reserves an id for a sku and its product, which
 * may also be a plan; the second has the receipt checked against that reservation and mints the
 * cards of the pack. Reservations, payments and refunds are kept by world.sales, while the counts
 * of purchases are written on the person. A pack may also bring an offer for a first purchase or
 * the reward of a start challenge.
 */
import type { PurchasedVosselDto, PurchaseVosselRequest } from '@/domain/shop';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { cardRecord } from '../world/cardRecord';
import { collections, type Card } from '../world/cards';
import { DAY } from '../world/clock';
import { giveCard } from '../world/giveCard';
import type { Person } from '../world/people';
import { plans } from '../world/plans';
import { missionItems, shopItems, type ShopItem } from '../world/seed/shop';
import { rewardOf } from '../world/startChallenges';

/** Shares no divisor with the number of designs in a pack, so that no card comes twice before all have come. */
const STRIDE = 11;

/**
 * A sku id is the pack's id, a hyphen and the count, so a pack "a" sold in fives is found under
 * "a-5". Undefined means that no pack has it, which is also the answer for a plan.
 */
const optionOf = (skuId: string) => {
  for (const item of [...shopItems, ...missionItems])
    for (const [count, productId] of item.options)
      if (`${item.id}-${count}` === skuId) return { item, count, productId };
  return undefined;
};

/** Purchases of card packs, and the ids under which purchases are reserved. */
const purchases: Feature = ({ world, routes, url }) => {
  const { sales, clock } = world;
  const start = clock.now();

  // Opening and closing are counted in days since the feature was set up, and both ends are
  // exclusive: with closes at 2, a pack is on sale at day 1.99 and no longer at day 2. Without
  // closes it stays on sale.
  const isOnSale = ({ opens, closes = Infinity }: ShopItem) => {
    const days = (clock.now() - start) / DAY;
    return opens < days && days < closes;
  };

  const designsIn = ({ artistId, season, className, member }: ShopItem) =>
    collections.filter(
      (design) =>
        design.artist.name === artistId &&
        design.season === season &&
        design.class === className &&
        design.issued === 'online' &&
        (!member || design.member === member),
    );

  async function mint(person: Person, item: ShopItem, count: number): Promise<Card[]> {
    const { artistId, isFirstPurchaseOnly } = item;
    person.purchases[artistId] = (person.purchases[artistId] ?? 0) + 1;
    const designs = designsIn(item);
    // Read once before the loop, so that cards added meanwhile do not shift the walk through the
    // designs.
    const first = world.cards.all.size;
    const cards: Card[] = [];
    for (let at = 0; at < count; at += 1) {
      // With 24 designs and 100 cards in the world, the picks are designs 4, 15 and 2: 100, 111
      // and 122, each modulo 24.
      const design = designs[(first + at * STRIDE) % designs.length]!;
      cards.push(await giveCard(world, person, design.collectionId, { isBought: true }));
    }
    if (isFirstPurchaseOnly) {
      // This count is also what makes the shop stop listing first-purchase packs of the artist.
      person.firstPurchases[artistId] = (person.firstPurchases[artistId] ?? 0) + 1;
      const { members } = requireArtist(artistId);
      // The offer is for the member on the first card of the pack.
      const name = cards[0]!.collection.member;
      sales.offer(
        person,
        artistId,
        members.find((member) => member.name === name)!,
      );
    }
    if (item.isMission) await completeMission(person, artistId);
    return cards;
  }

  async function completeMission(person: Person, artistId: string): Promise<void> {
    const challenge = world.startChallenges.of(person, artistId);
    // No challenge counts as over, and so does one that ends at this very moment.
    const isOver = !challenge || Date.parse(challenge.endAt) <= clock.now();
    // A Shop card that is already there ends it here, so a later mission pack brings no second
    // reward.
    if (isOver || !challenge.member || challenge.cards.Shop) return;
    const reward = rewardOf(challenge, 'Shop');
    challenge.cards.Shop = await giveCard(world, person, reward, { boundBy: 'challenge-reward' });
  }

  const toRecord = (card: Card): PurchasedVosselDto => {
    const { tokenAddress, artists, ...record } = cardRecord(card, url);
    const { artist } = card.collection;
    return { ...record, tokenId: String(card.tokenId), artistName: artist.name, artist };
  };

  routes.post('/bff/v3/purchase/pre', ({ person, body }) => {
    const skuId = String(body.productSkuId);
    const option = optionOf(skuId);
    // Plans have no option and so no sale window; they go on to the lookup below.
    if (option && !isOnSale(option.item)) throw new ApiError(400, 'PRODUCT_NOT_ON_SALE');
    const productId = option?.productId ?? plans.find(({ id }) => id === skuId)?.sku.bundleCode;
    if (!productId) throw new ApiError(404, 'PRODUCT_SKU_NOT_FOUND');
    return { id: sales.reserve({ person, skuId, productId }) };
  });

  routes.post('/bff/v3/purchase/vossel', async ({ person, body }) => {
    const { receiptId, purchaseHid } = body as unknown as PurchaseVosselRequest;
    const [payment, { skuId }] = sales.check(person, receiptId, purchaseHid);
    const option = optionOf(skuId);
    // A reservation for a plan gets this far but names no pack, so there is nothing to mint.
    if (!option) throw new ApiError(400, 'INVALID_PURCHASE');
    // Minting is handed over as a function, so no card exists until deliver calls it.
    const cards = await sales.deliver(payment, () => mint(person, option.item, option.count));
    return { vossels: cards.map(toRecord) };
  });

  routes.post('/bff/v3/purchase/refund', ({ person, body }) => sales.refund(person, body.orderId));
};
export default purchases;
