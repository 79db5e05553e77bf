export { MembershipBenefits } from './header/MembershipBenefits';
export { MembershipInfoContent } from './notices/MembershipInfoContent';
export { useMembershipError } from './purchase/useMembershipError';
export { useMembershipSubscription } from './purchase/useMembershipSubscription';
