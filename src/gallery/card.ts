import type { Vossel } from '@/domain/cards';

/** One of the sandbox's cards. */
export const card = (
  artist: 'vellora' | 'ondrel',
  season: string,
  member: string,
  collectionNo: string,
  className: string,
): Vossel => {
  const collectionId = [artist, season, member, collectionNo].join('-').toLowerCase();
  return {
    collectionId,
    collectionNo,
    season,
    member,
    class: className,
    frontImage: `/assets/cards/${collectionId}.webp`,
    thumbnailImage: `/assets/cards/${collectionId}-small.webp`,
    backImage: `/assets/cards/back-${artist}-${season}-${className}.webp`.toLowerCase(),
    bandImageUrl: `/assets/${artist}-${member.toLowerCase()}.png`,
    textColor: '#FFFFFF',
    accentColor: '#8756FF',
    backgroundColor: '#171C20',
    artists: [artist],
    artist: { name: artist, category: artist === 'ondrel' ? 'B' : 'A' },
    tokenId: 10_007,
    vosselNo: 7,
    vunoAmount: 1,
    tokenAddress: '',
  };
};
