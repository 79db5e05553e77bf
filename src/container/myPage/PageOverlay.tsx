/*
 * Puts a web page into a centred box with one button beneath it, over a backdrop. The caller owns
 * the visibility: the backdrop and the button are both given close, and nothing in here hides the
 * box.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ModalButtonFooter } from '@/design-system/components';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { tavioColors } from '@/design-system/tokens';
import { WebViewModal } from './WebViewModal';

/** Shows one of the maker's pages above the menu. */
export function PageOverlay({ url, close }: { url: string; close: () => void }) {
  const { t } = useTranslation();
  return (
    <BackDropWrapper onClose={close} wrapperStyle={styles.place}>
      <View role="dialog" aria-modal style={styles.box}>
        <View style={styles.page}>
          <WebViewModal url={url} />
        </View>
        <View style={styles.footer}>
          <ModalButtonFooter
            buttonText={t('MODAL_POLICY_CTA')}
            buttonColor={tavioColors.Mono750}
            buttonTextColor={tavioColors.Violet300}
            onPress={close}
          />
        </View>
      </View>
    </BackDropWrapper>
  );
}

/**
 * The box is 545 high, or less where flexShrink has to fit it to a low screen. The page takes what
 * the footer leaves of that, and the hidden overflow cuts its corners round.
 */
const styles = StyleSheet.create({
  place: { justifyContent: 'center', alignItems: 'center', padding: 20 },
  box: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 430,
    height: 545,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: tavioColors.Mono750,
  },
  page: { flex: 1 },
  footer: { flexDirection: 'row' },
});
