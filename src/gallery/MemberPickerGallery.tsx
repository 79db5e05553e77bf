import { useState } from 'react';
import { Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import {
  MemberSelectBottomSheet,
  SelectableListView,
  SelectedItemsFooter,
  type MemberItem,
} from '@/design-system/components/memberPicker';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import { tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const MEMBERS: MemberItem[] = [
  'vellora-Ilvane',
  'vellora-Mireth',
  'vellora-Senoa',
  'vellora-Tovelle',
  'vellora-Yorune',
  'pyxane-Fenniko',
  'pyxane-Korva',
].map((member, index) => ({
  id: index + 1,
  name: member.split('-')[1] ?? '',
  profileImageUrl: `/assets/member-${member.toLowerCase()}.webp`,
}));

function Grid() {
  const [selected, setSelected] = useState(MEMBERS.slice(1, 2));
  const toggle = (item: MemberItem) =>
    setSelected(
      selected.includes(item) ? selected.filter((one) => one !== item) : [...selected, item],
    );
  return (
    <View>
      <SelectableListView mode="multi" items={MEMBERS} selected={selected} onItemPressed={toggle} />
      <SelectedItemsFooter
        items={selected}
        onRemove={(id) => setSelected(selected.filter((one) => one.id !== id))}
      />
    </View>
  );
}

function Sheet({ mode }: { mode: 'single' | 'multi' }) {
  const sheet = useBottomSheet();
  const [selected, setSelected] = useState<MemberItem[]>([]);
  return (
    <View>
      <View style={{ flexDirection: 'row' }}>
        <SolidButton text="Choose" color="Secondary" size="H44" onPress={sheet.openBottomSheet} />
      </View>
      <Text style={tavioTypography.BodyR14}>
        {`Chosen: ${selected.map(({ name }) => name).join(', ') || 'nobody'}`}
      </Text>
      <MemberSelectBottomSheet
        isVisible={sheet.isBottomSheetVisible}
        mode={mode}
        items={MEMBERS}
        initialSelected={selected}
        close={sheet.closeBottomSheet}
        onApply={setSelected}
      />
    </View>
  );
}

export const examples: Example[] = [
  { title: 'One member', Example: () => <Sheet mode="single" /> },
  { title: 'Any number of members', Example: () => <Sheet mode="multi" /> },
  { title: 'Grid and strip', Example: Grid },
];
