import { ASYNC_STORAGE_KEY } from '@/core/storage';
import type { ValueOf } from '@/utils/constantRecord';

/** The moments at which the app asks for marketing consent. */
export const optInType = {
  SIGNUP: 'signup',
  SEND: 'send',
  SOLVANE: 'solvane',
  COLLECT: 'collect',
} as const;
export type OptInType = ValueOf<typeof optInType>;

/** Where the device keeps that the user has answered. Each moment asks until then. */
export const seenFlags: Readonly<Record<OptInType, string>> = {
  signup: ASYNC_STORAGE_KEY.UserMarketingConsentOptinSeen,
  send: ASYNC_STORAGE_KEY.UserMarketingConsentSedningSeen,
  solvane: ASYNC_STORAGE_KEY.UserMarketingConsentSolvaneSeen,
  collect: ASYNC_STORAGE_KEY.UserMarketingConsentCollectSeen,
};
