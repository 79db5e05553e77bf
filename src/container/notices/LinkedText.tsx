/*
 * Has splitTextWithLinks cut the text into runs, and draws them in order inside one Text so that
 * links wrap with the words around them. A pressed link hands its address to openOutside.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { openOutside } from '@/container/news';
import { tavioColors } from '@/design-system/tokens';
import { splitTextWithLinks } from './splitTextWithLinks';

/** A paragraph whose web addresses can be pressed. */
export function LinkedText({ text, style }: { text: string; style: StyleProp<TextStyle> }) {
  return (
    <Text style={style}>
      {splitTextWithLinks(text).map((run, index) =>
        run.type === 'text' ? (
          run.value
        ) : (
          <Text
            key={index}
            role="link"
            onPress={() => void openOutside(run.href)}
            style={styles.link}
          >
            {run.value}
          </Text>
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: tavioColors.Violet300, textDecorationLine: 'underline' },
});
