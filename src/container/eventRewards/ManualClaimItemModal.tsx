/*
 * Puts one reward on a dimmed layer above the page, with a close button in the top right corner.
 * It keeps no state: the backdrop and the button both call onClose, and the parent takes the modal
 * away by clearing its focused item.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseIcon } from '@/design-system/icons';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { OverlayPortal } from '@/design-system/overlays/OverlayPortal';
import { colors } from '@/design-system/tokens';
import type { EventRewardClaimItem } from '@/domain/eventRewards';
import { ManualClaimModalItem } from './ManualClaimModalItem';

interface ManualClaimItemModalProps {
  data: EventRewardClaimItem;
  onClose: () => void;
}

/** Shows one reward large. A touch beside it closes it, as does the back key. */
export function ManualClaimItemModal({ data, onClose }: ManualClaimItemModalProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // The button's icon reaches from top + 14 to top + 38, and the frame starts at top + 52, so they
  // don't overlap. With an inset of 47 that is 61 to 85, and 99.
  return (
    <OverlayPortal>
      <BackDropWrapper onClose={onClose} dimStyle={styles.dim}>
        <View style={[styles.frame, { marginTop: top + 52, marginBottom: bottom }]}>
          <ManualClaimModalItem data={data} style={styles.item} />
        </View>
        <Pressable
          role="button"
          aria-label={t('CLOSE')}
          hitSlop={10}
          onPress={onClose}
          style={[styles.close, { top: top + 14 }]}
        >
          <CloseIcon width={24} height={24} color={colors.mono400} />
        </Pressable>
      </BackDropWrapper>
    </OverlayPortal>
  );
}

/**
 * The frame fills the layer, and box-none lets touches beside the reward through to the backdrop.
 * The E6 appended to mono900 is an alpha of 230 / 255, about 0.9, and needs a colour of six hex
 * digits before it.
 */
const styles = StyleSheet.create({
  // Darker than elsewhere: the texts lie straight on the list.
  dim: { backgroundColor: `${colors.mono900}E6` },
  frame: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  item: { marginHorizontal: 60 },
  close: { position: 'absolute', right: 14 },
});
