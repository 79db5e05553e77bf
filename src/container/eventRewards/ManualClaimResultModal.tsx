/*
 * Shows the message after a claim that was taken, with a single button that calls
 * onConfirmPressed. The modal gets its body as a function, and that returns Requested, a component
 * with hooks of its own. Whether the modal is open is the parent's state, and confirming is what
 * ends it there.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/design-system/assets';
import { TavioOneButtonModal } from '@/design-system/components/legacy/modals';
import { BalancedText } from '@/design-system/components/texts';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { colors, typography } from '@/design-system/tokens';

/** Tells that all rewards have been asked for. */
export function ManualClaimResultModal({ onConfirmPressed }: { onConfirmPressed: () => void }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  // Has to stay below the hooks, which must run in the same order at every drawing. While this
  // returns null the parent's flag stays set, so the modal comes back once the hook says true
  // again.
  if (!isInFront) return null;

  return (
    <OverlayPortal>
      <TavioOneButtonModal
        // An element: the modal doesn't call this at every drawing, and hooks have to run each time.
        content={() => <Requested />}
        footerButtonText={t('MODAL_RESULTVOSSEL_CTA')}
        onFooterbButtonPress={onConfirmPressed}
        wrapperStyle={{ paddingTop: top + 56 }}
      />
    </OverlayPortal>
  );
}

function Requested() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  // Leaves 52 on either side of the picture, up to a limit of 270. A width of 360 gives 256; from
  // 374 on it stays at 270.
  const side = Math.min(width - 104, 270);
  return (
    <View style={styles.content}>
      <BalancedText role="heading" style={styles.title}>
        {t('CLAIM_SUCCESS_DIALOG_TITLE')}
      </BalancedText>
      <BalancedText style={styles.description}>
        {t('CLAIM_SUCCESS_DIALOG_DESC_1')}
        <Text style={styles.strong}>{t('CLAIM_SUCCESS_DIALOG_DESC_2')}</Text>
        {t('CLAIM_SUCCESS_DIALOG_DESC_3')}
      </BalancedText>
      <Image
        source={assets.IMAGE_CLAIM_DONE}
        alt=""
        style={[styles.picture, { width: side, height: side }]}
      />
    </View>
  );
}

/**
 * The picture has no size here, as it depends on the window and is added where it is drawn.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 24 },
  title: { ...typography.title_2, color: colors.mono200, textAlign: 'center' },
  description: {
    ...typography.subtitle_2,
    marginTop: 8,
    color: colors.mono200,
    textAlign: 'center',
  },
  strong: { color: colors.violet300 },
  picture: { marginVertical: 24 },
});
