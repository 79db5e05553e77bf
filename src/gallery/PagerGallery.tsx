import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { UprightPager } from '@/design-system/components/paging';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const grounds = [tavioColors.Violet700, tavioColors.Mono700, tavioColors.Red800];

function GrowingPager() {
  const [pages, setPages] = useState([0, 1, 2]);
  const [inView, setInView] = useState(1);
  return (
    <View style={styles.frame}>
      <UprightPager
        items={pages.map((id) => ({ id }))}
        initialIndex={1}
        onItemInView={({ id }) => setInView(id)}
        renderItem={({ id }) => (
          <View style={[styles.page, { backgroundColor: grounds[Math.abs(id) % 3] }]}>
            <Text style={tavioTypography.TitleSB20}>{`Page ${id}`}</Text>
          </View>
        )}
      />
      <View style={styles.buttons}>
        <SolidButton
          text="Add one above"
          size="H32"
          onPress={() => setPages((before) => [before[0]! - 1, ...before])}
        />
        <SolidButton
          text="Remove this one"
          size="H32"
          color="Secondary"
          disabled={pages.length === 1}
          onPress={() => setPages((before) => before.filter((id) => id !== inView))}
        />
      </View>
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Pages that come in above', Example: () => <GrowingPager /> },
];

const styles = StyleSheet.create({
  frame: { height: 520, borderWidth: 1, borderColor: tavioColors.Mono700 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: 8, padding: 8 },
});
