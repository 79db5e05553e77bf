/*
 * Draws one transaction as up to three lines: the title with the signed sum, the reward part of
 * what was spent, and the category. All of it is derived from the transaction on each render, and
 * no state is kept.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { PointTransaction } from '@/domain/points';
import {
  formatPoint,
  getPointTransactionCategoryI18nKey,
  PointTransactionCategory,
} from './pointTransactions';

/** Where points came from, or what they were spent on. */
export function PointTransactionItem({ transaction }: { transaction: PointTransaction }) {
  const { t } = useTranslation();
  const { title, amount, freeAmount, isIncrement, category } = transaction;
  // Undefined for a category outside the known four, which drops the whole category line instead
  // of showing a raw key.
  const categoryKey = getPointTransactionCategoryI18nKey(category);
  const earned = category === PointTransactionCategory.EARN;
  // Used for earned rows only. If both parts are positive, the row reads "Point".
  const kind = amount > 0 ? 'Point' : 'Reward Point';

  // The sum covers both parts: an amount of -220 and a freeAmount of -80 read -300P, with -80P on
  // the line below. Only the plus is added here, as a negative number brings its own sign.
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.amount, isIncrement && styles.increment]}>
          {`${isIncrement ? '+' : ''}${formatPoint(amount + freeAmount)}`}
        </Text>
      </View>
      {!isIncrement && freeAmount < 0 && (
        <View style={styles.line}>
          <Text style={[styles.detail, styles.grow]}>
            {t('POINT_TRANSACTION_REWARD_POINT_USED')}
          </Text>
          <Text style={styles.detail}>{formatPoint(freeAmount)}</Text>
        </View>
      )}
      {categoryKey && (
        <Text style={styles.detail}>{`${t(categoryKey)}${earned ? ` · ${kind}` : ''}`}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, paddingVertical: 4 },
  line: { flexDirection: 'row', gap: 12 },
  title: { ...tavioTypography.BodyM16, flex: 1, color: tavioColors.Mono200 },
  amount: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono400 },
  increment: { color: tavioColors.Violet300 },
  detail: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
  grow: { flex: 1 },
});
