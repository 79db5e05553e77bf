import { expect, test } from 'vitest';
import { userDetailWithFollowingArtistDtoToMe } from './Me';
import type { UserDetailDto } from './records';

const sent: UserDetailDto = {
  id: 7,
  guid: 'g7',
  nickname: 'moon',
  address: '0x7',
  birth: '2003-04-18',
  createdAt: '2026-01-02T03:04:05.000Z',
  followingArtists: [],
  wasAbsLinked: false,
  hasAgreedToAbs: true,
  isEligibleForWelcomeVossel: false,
};
const toMe = (fields: Partial<UserDetailDto>) =>
  userDetailWithFollowingArtistDtoToMe({ profile: { ...sent, ...fields } });

test('fills what the server leaves out, and does without an artist who lacks their name', () => {
  const artist = { name: 'a', title: 'A', assetBalance: { totalVossel: 2 }, purchaseCount: 0 };
  const followed = { ...artist, receivedWelcomeVossel: true };
  const me = toMe({
    profileImageUrl: null,
    profile: [{ artistId: 'a' }, { artistId: 'b', image: { thumbnail: 't' } }],
    followingArtists: [{ ...followed, name: null as never }, followed],
  });
  expect(me).toMatchObject({
    id: 7,
    profileImageUrl: '',
    createdAt: new Date('2026-01-02T03:04:05Z'),
    followingArtists: [{ ...artist, vunoAddress: '' }],
    profile: [
      { artistName: 'a', image: { thumbnail: '', original: '' } },
      { artistName: 'b', image: { thumbnail: 't', original: '' } },
    ],
  });
  expect(toMe({}).profile).toEqual([]);
});

test.each([null, undefined, ''])('%j is no marketing consent', (marketingConsentDate) => {
  expect(toMe({ marketingConsentDate }).marketingConsentDate).toBeUndefined();
});
