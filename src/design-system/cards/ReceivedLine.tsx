/*
 * Builds a sentence from translated fragments, two amounts and fixed words, in an order picked by
 * the resolved language, then joins them and colours the numbers.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '../tokens';

const CARDS = 1;

/** "1 Vossel and 3 Vuno are here!", in the word order of the fan's language. */
export function ReceivedLine({ vunoAmount }: { vunoAmount: number }) {
  const { t, i18n } = useTranslation();
  const [and, are, here] = [1, 2, 3].map((part) => t(`MODAL_RESULTVOSSEL_DESC${part}`));

  // The keys must equal i18n's language codes exactly, underscore included, or the order below
  // applies. The English array is recognised by identity later on, so it must not be copied.
  const wordOrders: Record<string, (string | number | undefined)[]> = {
    en: [CARDS, 'Vossel', and, vunoAmount, 'Vuno', are, here],
    zh_cn: [CARDS, and, vunoAmount, are, 'Vuno', here],
    zh_tw: [CARDS, and, vunoAmount, are, 'Vuno', here],
  };
  const words = wordOrders[i18n.resolvedLanguage ?? ''] ?? [
    'Vossel',
    CARDS,
    and,
    'Vuno',
    vunoAmount,
    are,
    here,
  ];

  // Other languages have a word for counting, which stands right behind the number.
  const isCounted = (index: number) =>
    words !== wordOrders.en && typeof words[index - 1] === 'number';

  // With an amount of 3, the zh_cn order gives "1", the first fragment right behind it, a space,
  // "3" with the second right behind it, then "Vuno" and the third, each after a space.
  return (
    <Text style={styles.line}>
      {words.map((word, index) => (
        <Fragment key={index}>
          {index > 0 && !isCounted(index) && ' '}
          {typeof word === 'number' ? <Text style={styles.amount}>{word}</Text> : word}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...tavioTypography.BodyM14, color: tavioColors.Mono300, textAlign: 'center' },
  amount: { color: tavioColors.Violet300 },
});
