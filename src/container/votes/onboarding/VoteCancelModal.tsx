/*
 * Covers the page with a question that has two answers: the button leaves the vote for the app's
 * tabs, and the underlined text only closes the question.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { leaveVote, type VoteNavigation } from './leaveVote';
import { VoteNotice } from './VoteNotice';

interface VoteCancelModalProps {
  navigation: VoteNavigation;
  /**
   * Whoever shows the modal keeps track of whether it is open and must take it away here.
   */
  closeModal: () => void;
}

/** Asks, over the whole page, whether to give up a vote that has been begun. No screen shows it yet. */
export function VoteCancelModal({ navigation, closeModal }: VoteCancelModalProps) {
  const { t } = useTranslation();
  return (
    <View role="dialog" style={styles.overlay}>
      <VoteNotice
        title={t('SOLVANE_OVERLAY_EXIT_TITLE')}
        description={t('SOLVANE_OVERLAY_EXIT_STR')}
        buttonText={t('SOLVANE_OVERLAY_EXIT_CTA')}
        isButtonFilled
        onPress={() => leaveVote(navigation)}
      >
        <Pressable role="button" hitSlop={12} onPress={closeModal} style={styles.stay}>
          <Text style={styles.stayText}>{t('SOLVANE_OVERLAY_EXIT_BTN')}</Text>
        </Pressable>
      </VoteNotice>
    </View>
  );
}

/**
 * It fills its parent, so it has to stand directly in the page's outermost view to cover
 * everything. The two blacks together let 0.35 × 0.4 = 0.14 of the page through, hence one black
 * at 0.86.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    // Black at 65 % over black at 60 %.
    backgroundColor: 'rgba(0, 0, 0, 0.86)',
  },
  stay: { marginTop: 24 },
  stayText: { ...typography.subtitle_2, color: colors.mono300, textDecorationLine: 'underline' },
});
