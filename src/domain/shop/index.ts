export * from './getProduct';
export * from './getShop';
export * from './mappers';
export * from './packs';
export * from './products';
export * from './records';
