/*
 * Lists card packs with their texts, prices and dates, by artist and category, and tells the time
 * by which they open and close. The list and the category counts both go through itemsFor, which
 * leaves out first-purchase packs that the person can no longer use, and each pack becomes a
 * record through productRecord. Nothing is sold here; what links a record to a purchase is the sku
 * id.
 */
import type { ProductCategory, ProductDto, ProductPage } from '@/domain/shop';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import type { ApiRequest } from '../http/router';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';
import type { Person } from '../world/people';
import {
  missionItems,
  packPicture,
  shopCategories,
  shopItems,
  type ShopItem,
} from '../world/seed/shop';
import { shopTexts } from '../world/seed/shopTexts';
import { listPriceOf } from '../world/storeCatalogue';

const V3 = '/bff/v3';

/** Card packs, as the shop lists them. */
const shop: Feature = ({ world, routes, url }) => {
  // The packs' dates are numbers of days from this moment, when the feature is set up.
  const start = world.clock.now();
  const inDays = (days: number) => new Date(start + days * DAY).toISOString();

  // A sku id is made of the pack's id and the quantity, the same form that optionOf in
  // purchases.ts searches for, so the two have to change together. A pack that opens on day 10 has
  // opensAt on day 3 and activeAt on day 10; purchases are accepted only after the latter. A pack
  // without an end has closeAt null.
  const productRecord = (request: ApiRequest, item: ShopItem): ProductDto => {
    const { season, className, member } = item;
    const { title, subTitle, labels, details } = shopTexts(item);
    const image = url + packPicture(item);
    // Binds the language of the request, so that details can translate its own pieces.
    const text = (local: Parameters<typeof textFor>[1]) => textFor(request, local);
    return {
      id: item.id,
      title: text(title),
      artistId: item.artistId,
      originalImageUrl: image,
      description: details(text, url),
      productSkus: item.options.map(([quantity, bundleCode]) => ({
        id: `${item.id}-${quantity}`,
        quantity,
        sku: { id: bundleCode, bundleCode, nowPriceInKrw: listPriceOf(bundleCode) },
      })),
      season,
      class: className,
      opensAt: inDays(item.opens - 7),
      activeAt: inDays(item.opens),
      closeAt: item.closes === undefined ? null : inDays(item.closes),
      thumbnailImageUrl: image,
      thumbnailTitle: text(title),
      thumbnailSubTitle: member ?? text(subTitle),
      thumbnailSubTitleColor: '#b4b4bd',
      purchaseButton: null,
      labels: labels.map((label) => ({
        content: text(label),
        textColor: '#ffffff',
        backgroundColor: '#2b2b33',
      })),
      isFirstPurchaseOnly: Boolean(item.isFirstPurchaseOnly),
      hasBonus: Boolean(item.hasBonus),
    };
  };

  /** A pack for a first purchase is shown until somebody has bought one. */
  const itemsFor = (person: Person, artistId: string) =>
    shopItems.filter(
      (item) =>
        item.artistId === artistId &&
        !(item.isFirstPurchaseOnly && person.firstPurchases[artistId]),
    );

  routes.get(`${V3}/products`, (request): ProductPage => {
    const { person, query } = request;
    // A missing category and 0 both mean all categories.
    const category = Number(query.get('categoryId') ?? 0);
    const items = itemsFor(person, requireArtist(query.get('artistId')).id).filter(
      ({ categoryId }) => !category || categoryId === category,
    );
    const skip = Number(query.get('skip') ?? 0);
    const page = items.slice(skip, skip + Number(query.get('take') ?? 10));
    // The count is that of all matching packs, not of this page, so a reader can tell whether more
    // follow.
    return { count: items.length, items: page.map((item) => productRecord(request, item)) };
  });

  routes.get(`${V3}/products/:id`, (request) => {
    // Searches all shop packs without itemsFor, so a first-purchase pack can still be opened by
    // its id after it has left the list.
    const item = shopItems.find(({ id }) => id === request.params.id);
    if (!item) throw new ApiError(404, 'PRODUCT_NOT_FOUND');
    return productRecord(request, item);
  });

  routes.get('/bff/v4/attendances/active/purchase-product', (request) => {
    // Needs an entry in missionItems for each artist that can be asked for.
    const { id: artistId } = requireArtist(request.query.get('artistId'));
    return productRecord(
      request,
      missionItems.find((item) => item.artistId === artistId)!,
    );
  });

  routes.get(`${V3}/product-categories`, (request): { categories: ProductCategory[] } => {
    const { id: artistId } = requireArtist(request.query.get('artistId'));
    // Counting the same items as the product list keeps each number equal to what its category
    // shows.
    const items = itemsFor(request.person, artistId);
    return {
      categories: shopCategories
        .filter((category) => category.artistId === artistId)
        .map(({ id, title }) => ({
          id,
          title: textFor(request, title),
          productCount: items.filter(({ categoryId }) => categoryId === id).length,
        })),
    };
  });

  // Taken from the world's clock, which also dates the packs, so the two can be compared.
  routes.get(`${V3}/server-time`, () => ({ serverTime: world.clock.iso() }), { open: true });
};
export default shop;
