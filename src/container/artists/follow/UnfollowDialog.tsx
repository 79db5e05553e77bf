import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/design-system/hooks/useDebouncedPress';
import { BackDropWrapper } from '@/design-system/overlays/dialog';
import { size } from '@/design-system/theme';
import { colors, typography } from '@/design-system/tokens';
import { ConfirmUnfollowContent } from './ConfirmUnfollowContent';

interface UnfollowDialogProps {
  close: () => void;
  onContinuePress: () => void;
  onUnfollowPress: () => void;
}

/** Asks before an artist is unfollowed. A touch beside it or the back key changes nothing. */
export function UnfollowDialog({ close, onContinuePress, onUnfollowPress }: UnfollowDialogProps) {
  const { t } = useTranslation();
  return (
    <BackDropWrapper onClose={close} wrapperStyle={styles.layer}>
      <View role="dialog" aria-modal aria-label={t('MODAL_UNFOLLOW_TITLE')} style={styles.panel}>
        <ConfirmUnfollowContent style={styles.content} />
        <View style={styles.buttons}>
          <Choice
            text={t('MODAL_UNFOLLOW_BTN_CONTINUE')}
            color={colors.mono400}
            onPress={onContinuePress}
          />
          <View style={styles.divider} />
          <Choice
            text={t('MODAL_UNFOLLOW_BTN_UNFOLLOW')}
            color={colors.violet300}
            onPress={onUnfollowPress}
          />
        </View>
      </View>
    </BackDropWrapper>
  );
}

function Choice({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  // At once, the second of two quick presses would reach the artist who lies below.
  const press = useDebouncedPress(onPress);
  return (
    <Pressable
      role="button"
      onPress={() => press()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={[typography.title_3, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  panel: {
    overflow: 'hidden',
    width: '100%',
    maxWidth: size.TAVIO_MAX_WIDTH - 40,
    borderRadius: 16,
    backgroundColor: colors.mono750,
  },
  content: { paddingTop: 28 },
  buttons: {
    flexDirection: 'row',
    height: 70,
    borderTopWidth: 1,
    borderTopColor: colors.mono600,
  },
  divider: { width: 1, backgroundColor: colors.mono600 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: colors.mono700 },
});
