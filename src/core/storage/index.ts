export * from './asyncStorageHooks';
export * from './localAsyncStorage';
export * from './storageKeys';
export * from './storedJson';
export * from './useFirstTime';
