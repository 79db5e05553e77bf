import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';

interface DotItemsProps {
  items: readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** A dotted list of texts. */
export function DotItems({ items, containerStyle }: DotItemsProps) {
  return (
    <View role="list" style={[styles.list, containerStyle]}>
      {items.map((item, index) => (
        <View key={index} role="listitem" style={styles.row}>
          <View style={styles.dotBox}>
            <View style={styles.dot} />
          </View>
          <Text style={styles.text}>{item}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  dotBox: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: tavioColors.Mono400 },
  text: { ...tavioTypography.BodyR14, flex: 1, color: tavioColors.Mono400 },
});
