/*
 * Builds two fan accounts that differ only in email, nickname and the number of channels their
 * membership has room for. One helper fills in everything else, with all changing dates counted
 * back from the clock, so a difference between the two can only come from that number.
 */
import { DAY, type Clock } from '../clock';
import type { NewPerson } from '../people';
import { membership } from './shop';

/**
 * Has to equal the member id that liveSessions.ts gives to the first running live, or both fans
 * would sit in another member's channel.
 */
const CASWEN = 21;

/**
 * The channels map stands after the spread, so it wins over one that membership might bring. It
 * holds one channel, joined 48 days ago and thus 22 days after the follow: with channels at 2 one
 * place is left, with 1 none.
 */
const inCaswensChannel = (
  clock: Clock,
  email: string,
  nickname: string,
  channels: number,
): NewPerson => ({
  email,
  nickname,
  birth: '2002-03-08',
  following: { ondrel: clock.iso(-70 * DAY) },
  welcomed: ['ondrel'],
  memberships: {
    ondrel: {
      ...membership(clock, channels),
      channels: new Map([[CASWEN, clock.iso(-48 * DAY)]]),
    },
  },
  profileImages: { ondrel: '/assets/member-ondrel-caswen.webp' },
  livesJoined: { ondrel: 9 },
  lastViewedArtist: 'ondrel',
  marketingConsentDate: clock.iso(-70 * DAY),
  createdAt: clock.iso(-70 * DAY),
});

/** Who watches the lives. */
export const liveFans = (clock: Clock): [note: string, person: NewPerson][] => [
  [
    'watches Ondrel live: in Caswen’s channel, with room for another',
    inCaswensChannel(clock, 'live@tavio.test', 'saltwindow', 2),
  ],
  [
    'watches Ondrel live: in Caswen’s channel, the only one they can join',
    inCaswensChannel(clock, 'mate@tavio.test', 'firstmate', 1),
  ],
];
