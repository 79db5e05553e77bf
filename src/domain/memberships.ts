/** "EXPIRED", or no status at all, means that the user is no member. */
export type MembershipStatus = 'ACTIVE' | 'DOWNGRADING' | 'PAUSED' | 'EXPIRED';
