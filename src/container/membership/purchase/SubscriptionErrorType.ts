import { BillingError } from '@/platform/billing/BillingError';
import { sameNames, type ValueOf } from '@/utils/constantRecord';

/** Why a plan is not sold to this user, beside the codes of the phone's store. */
export const SubscriptionErrorType = sameNames(
  /** They pay for their membership on another platform, or with another account of the store. */
  'MEMBERSHIP_CAN_NOT_CHANGE_PLAN',
  /** Whoever pays on this phone pays for another user's membership. */
  'MARKET_ACCOUNT_USED_BY_OTHER_MEMBERSHIP',
);

export const subscriptionFailed = (type: ValueOf<typeof SubscriptionErrorType>) =>
  new BillingError(type);
