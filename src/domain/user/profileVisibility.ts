import type { UserProfileVisibility } from './records';

/** The parts of a profile that can be hidden, in the order in which profiles show them. */
export const PROFILE_VISIBILITY_KEYS = [
  'activity',
  'favoritedVossel',
  'overview',
  'connectedChannel',
  'badge',
  'ranking',
  'vosselStatistics',
] as const satisfies readonly (keyof UserProfileVisibility)[];

/** What the server does not name as shown is hidden. */
export const userProfileVisibilityAdapter = (
  answer?: Partial<UserProfileVisibility> | null,
): UserProfileVisibility =>
  Object.fromEntries(
    PROFILE_VISIBILITY_KEYS.map((key) => [key, Boolean(answer?.[key])]),
  ) as unknown as UserProfileVisibility;
