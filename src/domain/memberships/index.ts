export * from './mappedSkus';
export * from './records';
export * from './subscriptionApi';
export * from './subscriptionList';
