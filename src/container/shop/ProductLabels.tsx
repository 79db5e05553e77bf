import { StyleSheet, Text, type TextStyle } from 'react-native';
import { tavioColors } from '@/design-system/tokens';
import type { ShopProduct } from '@/domain/shop';

interface ProductLabelsProps extends Pick<ShopProduct, 'labels'> {
  style: TextStyle;
  /** Of the first one, which stands out. */
  firstStyle?: TextStyle;
}

/** What a product is, in a few words on one line. */
export const ProductLabels = ({ labels, style, firstStyle }: ProductLabelsProps) => (
  <Text numberOfLines={1} style={[style, styles.rest]}>
    {labels.map(({ content }, position) =>
      position === 0 ? (
        <Text key={position} style={[firstStyle, styles.first]}>
          {content}
        </Text>
      ) : (
        ` · ${content}`
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({
  first: { color: tavioColors.Violet300 },
  rest: { color: tavioColors.Mono500 },
});
