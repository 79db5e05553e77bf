/*
 * Shows a pressable line about the bonus and owns the bottom sheet that explains it. The press and
 * the view of the sheet are separate events, and both go through the product log passed in, which
 * adds the product's properties to them.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { InfoIcon } from '@/design-system/icons';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { QuorinInfoBottomSheet } from '../options';
import type { ProductLog } from './productLog';

/** Tells that a purchase may bring a bonus card, and explains it. */
export function BonusChance({ log }: { log: ProductLog }) {
  const { t } = useTranslation();
  // The view is reported by the sheet's hook and not by the press handler, so the handler below
  // logs the click alone.
  const sheet = useBottomSheet({
    onView: () => log.event(ANALYTICS_EVENT_KEY.VIEW_SHOP_QUORIN_BOTTOMSHEET),
  });
  const open = () => {
    log.event(ANALYTICS_EVENT_KEY.CLICK_SHOP_QUORIN_INFO);
    sheet.openBottomSheet();
  };
  return (
    <>
      <Pressable role="button" onPress={open} style={styles.card}>
        <Text numberOfLines={1} style={styles.text}>
          <Text style={styles.highlight}>{t('SHOP_BONUS_TITLE_1')} </Text>
          {t('SHOP_BONUS_TITLE_2')}
        </Text>
        <InfoIcon width={20} color={tavioColors.Mono400} />
      </Pressable>
      <QuorinInfoBottomSheet
        isVisible={sheet.isBottomSheetVisible}
        close={sheet.closeBottomSheet}
      />
    </>
  );
}

/**
 * The text takes the width that the icon leaves and is cut after one line, so a long translation
 * does not push the icon out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  text: { ...tavioTypography.SubtitleSB14, flex: 1 },
  highlight: { color: tavioColors.Violet300 },
});
