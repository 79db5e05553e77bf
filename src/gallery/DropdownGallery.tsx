import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DropDownTextButton, type DropDownItem } from '@/design-system/overlays/dropdown';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { assets } from '@/design-system/assets';
import type { Example } from './example';

const ORDERS: DropDownItem[] = [
  { key: 'new', value: 'Newest' },
  { key: 'old', value: 'Oldest' },
  { key: 'likes', value: 'Most liked' },
];
const MANY = Array.from({ length: 12 }, (_, index) => ({
  key: String(index),
  value: `Season ${index + 1}`,
}));

function Choice({ items, align }: { items: DropDownItem[]; align?: 'left' | 'right' }) {
  const [selected, setSelected] = useState(items[0]!);
  const [clicks, setClicks] = useState(0);
  return (
    <View style={align === 'right' ? styles.right : styles.left}>
      <DropDownTextButton
        items={items}
        selectedItem={selected}
        onDropDownItemClick={setSelected}
        onTextButtonClick={() => setClicks(clicks + 1)}
        align={align}
      />
      <Text style={styles.note}>{`Presses: ${clicks}`}</Text>
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Left', Example: () => <Choice items={ORDERS} /> },
  { title: 'Right', Example: () => <Choice items={ORDERS} align="right" /> },
  { title: 'Long list', Example: () => <Choice items={MANY} /> },
  {
    title: 'With pictures',
    Example: () => (
      <Choice
        items={ORDERS.map((item) => ({ ...item, thumbnail: String(assets.IMAGE_APPICON) }))}
      />
    ),
  },
];

const styles = StyleSheet.create({
  left: { alignItems: 'flex-start', gap: 4 },
  right: { alignItems: 'flex-end', gap: 4 },
  note: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
