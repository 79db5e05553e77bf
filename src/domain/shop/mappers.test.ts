import { expect, test } from 'vitest';
import type { StoreProduct } from '@/platform/billing/contract';
import { attachIapToShopProducts, getShopProductsAdapter, withAllCategories } from './mappers';
import type { ProductDto } from './records';

const sold = (productId: string, price: string): StoreProduct => ({
  productId,
  price,
  localizedPrice: `US$${price}`,
  currency: 'USD',
});

/** A product with these options, whatever else is said of it. */
const productOf = (options: [quantity: number, bundleCode: string][]) =>
  getShopProductsAdapter([
    {
      id: 'product',
      productSkus: options.map(([quantity, bundleCode]) => ({
        id: `option-${quantity}`,
        quantity,
        sku: { id: 'sku', bundleCode, nowPriceInKrw: 4400 },
      })),
    } as ProductDto,
  ]);

const MOTION = 'com.welmora.motion.vossel';

test('options go by quantity, and are compared with as many single packs of their kind', () => {
  const products = productOf([
    [12, `${MOTION}.bundle12.2025`],
    [1, `${MOTION}.bundle1.2025`],
    [4, `${MOTION}.bundle4.2025`],
  ]);
  const [product] = attachIapToShopProducts(products, [
    // Begins like the single pack's id, and the store may answer in any order.
    sold(`${MOTION}.bundle12.2025`, '49.99'),
    sold('com.welmora.vossel.bundle1.2025', '2.99'),
    sold(`${MOTION}.bundle4.2025`, '17.99'),
    sold(`${MOTION}.bundle1.2025`, '4.99'),
  ]);
  const prices = product!.skus.map(({ unitQuantity, iap }) => [
    unitQuantity,
    iap.originalPrice,
    iap.discountPrice,
  ]);
  expect(prices).toEqual([
    [1, 4.99, 4.99],
    [4, 19.96, 17.99],
    [12, 59.88, 49.99],
  ]);
});

test('what the phone’s store doesn’t sell is no option', () => {
  const products = productOf([
    [1, 'com.welmora.vossel.oriv01'],
    [10, 'com.welmora.vossel.oriv01.bundle10'],
  ]);
  const [product] = attachIapToShopProducts(products, [sold('com.welmora.vossel.oriv01', '2.99')]);
  expect(product!.skus.map(({ unitQuantity }) => unitQuantity)).toEqual([1]);
  expect(attachIapToShopProducts(products, [])[0]!.skus).toEqual([]);
});

const category = (id: number, productCount: number) => ({ id, title: `${id}`, productCount });

test.each([
  [
    [category(1, 2), category(2, 0)],
    ['All 2', '1 2'],
  ],
  [[category(1, 0)], ['1 0']],
  [[], []],
])('only a choice of categories has "All"', (categories, shown) => {
  const titles = withAllCategories(categories).map((one) => `${one.title} ${one.productCount}`);
  expect(titles).toEqual(shown);
});
