import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CollectionList } from '@/container/collection';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import type { VosselCollection } from '@/domain/cards';
import type { Example } from './example';

const MEMBERS = ['Ilvane', 'Mireth', 'Senoa', 'Tovelle', 'Yorune'];
const SEASONS = ['Aurora01', 'Aurora02', 'Mirage01'];
const NUMBERS = ['101D', '102D', '103D', '104P', '201D', '202D', '301D', '401D'];

const entry = <Value,>(list: readonly Value[], index: number) => list[index % list.length]!;

function madeUp(index: number): VosselCollection {
  const member = entry(MEMBERS, index);
  const season = entry(SEASONS, Math.floor(index / 5));
  const collectionNo = entry(NUMBERS, Math.floor(index / 15));
  const picture = `/assets/cards/vellora-${season}-${member}-${collectionNo}`.toLowerCase();
  const count = index % 4 === 0 ? (index * 7) % 1200 : 1;
  return {
    collectionId: String(index),
    collectionNo,
    season,
    member,
    class: 'First',
    frontImage: `${picture}.webp`,
    backImage: '',
    thumbnailImage: `${picture}-small.webp`,
    textColor: '#FFFFFF',
    artists: ['vellora'],
    artist: { name: 'vellora', category: 'A' },
    count,
    vosselCount: count,
    isNew: index % 41 === 1,
    isLenticular: index % 23 === 2,
    isPined: index < 4,
    pinedVosselCount: 4,
    vossels: [{ vosselId: index, vosselNo: index + 1, isNew: false, isLenticular: false }],
  };
}

const COLLECTIONS = Array.from({ length: 5000 }, (_, index) => madeUp(index));

function Collections() {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.frame}>
      <CollectionList
        vosselCollectionList={COLLECTIONS}
        onPressVossel={() => {}}
        vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
        paddingHorizontal={0}
      />
    </View>
  );
}

export const examples: Example[] = [{ title: '5,000 collections', Example: Collections }];

const styles = StyleSheet.create({ frame: { height: 600 } });
