import { tavioHttpClient } from '@/core/api';
import type { ProductCategory, ProductDto, ProductPage, ProductsParams } from './records';

type Headers = Record<string, string>;

const PRODUCTS = '/bff/v3/products';
/** The packs of the phone's own store. */
const platform = 'android';

const get = <Body>(url: string, params?: object, headers?: Headers) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });

/** The server's operations on what the shop sells. */
export const getProduct = () => ({
  productControllerGetProductV2List: (params: ProductsParams, headers?: Headers) =>
    get<ProductPage>(PRODUCTS, { platform, ...params }, headers),
  productControllerGetProductV2: (id: string, headers?: Headers) =>
    get<ProductDto>(`${PRODUCTS}/${encodeURIComponent(id)}`, { platform }, headers),
  productControllerGetProductCategories: (params: { artistId?: string }, headers?: Headers) =>
    get<{ categories: ProductCategory[] }>('/bff/v3/product-categories', params, headers),
});
