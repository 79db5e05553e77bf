import { useState } from 'react';
import { View } from 'react-native';
import {
  SelectableListView,
  SelectedItemsFooter,
  type MemberItem,
} from '@/design-system/components/memberPicker';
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

export const examples: Example[] = [{ title: 'Grid and strip', Example: Grid }];
