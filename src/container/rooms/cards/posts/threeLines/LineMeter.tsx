import { StyleSheet, Text } from 'react-native';
import type { LineMeterProps } from './lineMeterProps';

/** Lays a text out, unseen and without taking room, to learn where its lines end. */
export const LineMeter = ({ text, width, style, onLines }: LineMeterProps) => (
  <Text
    aria-hidden
    onTextLayout={({ nativeEvent }) => onLines(nativeEvent.lines)}
    style={[style, styles.unseen, { width }]}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
