export { optInType, type OptInType } from './optInType';
export { parseMarketingConsentDate } from './parseMarketingConsentDate';
