export * from './useGetGridProgressByTokenIds';
export * from './useGetIAPProducts';
export * from './useGetServerTime';
export * from './useGetShopCategories';
export * from './useGetShopProductById';
export * from './useGetShopProducts';
export * from './useInAppPurchase';
export * from './usePostPrePurchase';
