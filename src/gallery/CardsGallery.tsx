import { StyleSheet, View } from 'react-native';
import { TavioVosselThumbnail } from '@/design-system/cards';
import type { Vossel } from '@/domain/cards';
import type { Example } from './example';

const card = (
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

const first = card('vellora', 'Aurora01', 'Mireth', '101D', 'First');
const basic = card('ondrel', 'Harbor01', 'Caswen', '101D', 'Basic');

export const examples: Example[] = [
  {
    title: 'Thumbnails: number, band on, band off',
    Example: () => (
      <View style={styles.row}>
        {[first, basic, basic].map((vossel, at) => (
          <View key={at} style={styles.cell}>
            <TavioVosselThumbnail vossel={vossel} isBandActive={at === 1} />
          </View>
        ))}
      </View>
    ),
  },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1 },
});
