import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/design-system/components/richText';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface UpgradePurchaseBottomSheetContentProps {
  oldTitle: string;
  newTitle: string;
  /** How many member channels the new plan opens. */
  newQuantity: number;
}

/** From which plan to which, and what that brings. */
export function UpgradePurchaseBottomSheetContent({
  oldTitle,
  newTitle,
  newQuantity,
}: UpgradePurchaseBottomSheetContentProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.content}>
      <Text style={styles.title}>{t('MEMBERSHIP_UPGRADE_PURCHASE_BOTTOM_SHEET_TITLE')}</Text>
      <RichText
        i18nKey="MEMBERSHIP_UPGRADE_PURCHASE_BOTTOM_SHEET_QUANTITY"
        values={{ old: oldTitle, new: newTitle }}
        style={styles.plans}
      />
      <RichText
        i18nKey="MEMBERSHIP_UPGRADE_PURCHASE_BOTTOM_SHEET_DESC"
        values={{ n: newQuantity }}
        tags={{ strong: <Text style={styles.strong} /> }}
        style={styles.description}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 20 },
  title: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono300, textAlign: 'center' },
  plans: { ...tavioTypography.TitleSB20, color: tavioColors.Mono300, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  strong: { ...tavioTypography.SubtitleSB14, color: tavioColors.Mono100 },
});
