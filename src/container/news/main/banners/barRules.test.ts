/*
 * Checks the banner rules as a table: each row names only what differs from the defaults, and the
 * result is compared as one string of banner names.
 */
import { expect, test } from 'vitest';
import type { ChallengeListRes } from '@/domain/challenges';
import type { Me } from '@/domain/user';
import { chooseBanners } from './barRules';

/**
 * The casts let the helpers build just the fields that the rules read. A rule that reads another
 * field needs it added here.
 */
const fanWith = (purchaseCount: number) =>
  ({ followingArtists: [{ name: 'vellora', purchaseCount }] }) as Me;
const challenges = (id: string, claimed: boolean) =>
  ({ featured: [{ id, reward: { claimed } }] }) as ChallengeListRes;

const checkIn = { metadata: { eventType: 'attendance-check', text: '' } };
const newFan = fanWith(0);
const open = challenges('sns-follow-vellora', false);
const claimed = challenges('sns-follow-vellora', true);

// The empty object before the check-in shows that the search passes over other items. A row
// without me or challengeList leaves it undefined, which stands for not known yet.
test.for([
  { when: 'a new fan can check in', contents: [{}, checkIn], me: newFan, shows: 'check-in' },
  { when: 'a new fan can not', me: newFan, shows: 'offer' },
  { when: 'the artist has not come out yet', wasReleased: false, me: newFan, shows: '' },
  { when: 'the fan has bought something', me: fanWith(1), shows: '' },
  { when: 'the fan is not known yet', shows: '' },
  { when: 'the accounts can be followed', challengeList: open, shows: 'follow' },
  { when: 'the card for it is fetched', challengeList: claimed, shows: '' },
  {
    when: 'only another artist’s is fetched',
    challengeList: challenges('sns-follow-ondrel', true),
    shows: 'follow',
  },
])(
  'when $when, the banners are: $shows',
  ({ contents = [], wasReleased = true, shows, ...known }) => {
    const { attendance, isOffered, canFollow } = chooseBanners({
      section: { type: 'bar', contents },
      artist: { id: 'vellora', wasReleased },
      ...known,
    });
    // The order is fixed and falsy entries are dropped, so no banner at all gives an empty string.
    const names = [attendance && 'check-in', isOffered && 'offer', canFollow && 'follow'];
    expect(names.filter(Boolean).join()).toBe(shows);
  },
);
