import { useState, type ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CollectionList } from '@/container/collection';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import { createEventRewardVosselCollection, type VosselCollection } from '@/domain/cards';
import type { Example } from './example';

const CARDS = [
  'Aurora01-Ilvane-101D',
  'Aurora02-Mireth-201D',
  'Mirage01-Senoa-301D',
  'Aurora01-Tovelle-401D',
  'Mirage01-Yorune-104P',
];

function collection(name: string, more: Partial<VosselCollection> = {}): VosselCollection {
  const [season = '', member = '', collectionNo = ''] = name.split('-');
  const picture = `/assets/cards/vellora-${name}`.toLowerCase();
  return {
    collectionId: name,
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
    count: 1,
    vosselCount: 1,
    isNew: false,
    isLenticular: false,
    isPined: false,
    pinedVosselCount: 1,
    vossels: [{ vosselId: CARDS.indexOf(name), vosselNo: 42, isNew: false, isLenticular: false }],
    ...more,
  };
}

const plain = CARDS.map((name) => collection(name));
const badged = [
  { isNew: true, isPined: true, isLenticular: true, count: 1000 },
  { count: 999, isLenticular: true },
  { count: 2 },
  { isPined: true },
  { isNew: true },
].map((more, index) => ({ ...plain[index]!, ...more }));
const reward = createEventRewardVosselCollection({ data: { isClaimable: true } })!;

function Grid(props: Partial<ComponentProps<typeof CollectionList>>) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.frame}>
      <CollectionList
        vosselCollectionList={plain}
        onPressVossel={() => {}}
        vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
        paddingHorizontal={0}
        {...props}
      />
    </View>
  );
}

function InOrder() {
  const [chosen, setChosen] = useState(() => [plain[1]!, plain[0]!]);
  const toggle = (pressed: VosselCollection) =>
    setChosen((before) =>
      before.includes(pressed) ? before.filter((one) => one !== pressed) : [...before, pressed],
    );
  return <Grid selectedVossel={chosen} onPressVossel={toggle} />;
}

export const examples: Example[] = [
  {
    title: 'Badges, and a reward to claim',
    Example: () => <Grid vosselCollectionList={[reward, ...badged]} />,
  },
  { title: 'One chosen', Example: () => <Grid selectedVossel={plain[1]} /> },
  { title: 'Several chosen in order', Example: InOrder },
  {
    title: 'Several chosen without order',
    Example: () => <Grid selectedCollectionId={[plain[0]!.collectionId]} />,
  },
  {
    title: 'Serial numbers, and a copy that is taken',
    Example: () => (
      <Grid isVosselNumberVisible dimVosselTokenIds={[String(plain[1]!.vossels[0]!.vosselId)]} />
    ),
  },
  { title: 'Nothing yet', Example: () => <Grid vosselCollectionList={[]} /> },
];

const styles = StyleSheet.create({ frame: { height: 420 } });
