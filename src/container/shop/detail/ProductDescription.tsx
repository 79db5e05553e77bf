/*
 * Draws a product's details, a list of typed blocks, one below the other, and closes with a line
 * and a fixed footer text. The type of a block picks its form: heading, text, empty space or a
 * link. A link that fails to open leaves a warning in the log and the page as it was.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppLogger } from '@/core/logger';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ProductDetailBlock, ShopProduct } from '@/domain/shop';
import { links } from '@/platform/links';

/**
 * Handles the failure itself, because the press handler discards the promise and could not deal
 * with a rejection.
 */
async function open(href: string) {
  try {
    // White space around the address is cut off first. Without the await, a rejected promise would
    // slip past the catch.
    await links.open(href.trim());
  } catch (failure) {
    AppLogger.warn('A link of a product does not open', failure);
  }
}

/** What the makers say about a product, and who sells it. */
export function ProductDescription({ details }: Pick<ShopProduct, 'details'>) {
  // Blocks are keyed by position. That is enough as they keep no state and the list comes as a
  // whole from the product.
  const { t } = useTranslation();
  return (
    <View style={styles.description}>
      <View>
        {details.map((block, position) => (
          <Block key={position} block={block} />
        ))}
      </View>
      <View style={styles.line} />
      <Text style={styles.footer}>{t('SHOP_FOOTER')}</Text>
    </View>
  );
}

function Block({ block }: { block: ProductDetailBlock }) {
  switch (block.type) {
    case 'heading':
      return (
        <Text role="heading" style={styles.heading}>
          {block.text}
        </Text>
      );
    case 'text':
      return <Text style={styles.text}>{block.text}</Text>;
    case 'spacing':
      return <View style={{ height: block.spacing }} />;
    case 'link':
      return (
        <Pressable role="link" onPress={() => void open(block.href)} style={styles.link}>
          <Text style={styles.linkText}>{block.text}</Text>
          <ChevronRightIcon width={20} color={tavioColors.Mono200} />
        </Pressable>
      );
    default:
      // A newer server may send others.
      return null;
  }
}

const styles = StyleSheet.create({
  description: { gap: 24, paddingHorizontal: 16 },
  line: { height: 1, backgroundColor: tavioColors.Mono800 },
  heading: { ...tavioTypography.SubtitleSB16, marginBottom: 8 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono400 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  linkText: { ...tavioTypography.BodyM14, flex: 1 },
  footer: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
