import type { People } from '../people';
import { requireArtist } from '../artists';
import type { Sales } from '../sales';
import { firstOffer } from './shop';
import type { Store } from '../store';
import { planIdOf } from '../storeCatalogue';

/** What has been paid for before the sandbox starts: the memberships of phones like this one. */
export function recordFirstSales({
  people,
  store,
  sales,
}: {
  people: People;
  store: Store;
  sales: Sales;
}): void {
  for (const { email: account, guid: buyerId, memberships } of people.all) {
    for (const [artistId, { quantity, platform }] of Object.entries(memberships)) {
      if (platform !== 'android') continue;
      const productId = planIdOf(artistId, quantity);
      const { purchaseToken } = store.pay(store.request({ account, productId, buyerId }));
      store.finish(purchaseToken, false);
    }
  }
  const { email, artistId, member: name, hoursAgo } = firstOffer;
  const member = requireArtist(artistId).members.find((one) => one.name === name)!;
  sales.offer(people.byEmail(email)!, artistId, member, hoursAgo);
}
