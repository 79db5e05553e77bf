import { useEffect, useRef, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface RowAroundOneProps {
  children: readonly ReactElement[];
  /** The position of the child that moves to the middle. */
  chosen?: number;
}

/** Lies in the middle of the page. When it is too long for that, the chosen one of its children does. */
export function RowAroundOne({ children, chosen = -1 }: RowAroundOneProps) {
  const row = useRef<ScrollView>(null);
  const width = useRef(0);
  /** Of each child, as far as they have been laid out. */
  const middles = useRef<number[]>([]);

  const showChosen = () => {
    const middle = middles.current[chosen];
    if (middle !== undefined) row.current?.scrollTo({ x: middle - width.current / 2 });
  };
  const { length } = children;
  useEffect(showChosen, [chosen, length]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        showChosen();
      }}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {children.map((child, position) => (
        <View
          key={child.key}
          onLayout={({ nativeEvent: { layout } }) => {
            middles.current[position] = layout.x + layout.width / 2;
            if (position === chosen) showChosen();
          }}
        >
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As wide as its children, until they fill the page.
  row: { maxWidth: '100%', flexGrow: 0, flexShrink: 0, alignSelf: 'center' },
  content: { paddingHorizontal: 10 },
});
