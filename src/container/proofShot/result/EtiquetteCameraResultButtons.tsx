/*
 * Places Save and Share side by side in equal halves and reports presses to the caller, which
 * decides what they do.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SolidButton } from '@/design-system/components/buttons';
import { CoachMarks } from '@/design-system/components/coachMarks';
import { SaveIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';

interface EtiquetteCameraResultButtonsProps {
  /**
   * Locks both buttons together: while a save or share is running, and until all the pictures of
   * the shot have loaded.
   */
  disabled: boolean;
  isShowCoachMarks?: boolean;
  /**
   * Called without arguments, so the press event that the button may pass doesn't reach the
   * handler.
   */
  onSavePress: () => void;
  onSharePress: () => void;
}

export function EtiquetteCameraResultButtons({
  disabled,
  isShowCoachMarks,
  onSavePress,
  onSharePress,
}: EtiquetteCameraResultButtonsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <SolidButton
          color="Secondary"
          text={t('SAVE')}
          disabled={disabled}
          onPress={() => onSavePress()}
        />
        {isShowCoachMarks && (
          <CoachMarks
            icon={<SaveIcon width={20} color={tavioColors.Violet700} />}
            text={t('SAVE')}
            bubblePosition="top"
            tailPosition="center"
            style={styles.coachMark}
          />
        )}
      </View>
      <View style={styles.half}>
        <SolidButton text={t('SHARE')} disabled={disabled} onPress={() => onSharePress()} />
      </View>
    </View>
  );
}

/**
 * The coach mark sits inside the half that holds Save, so its left of 50% is measured from that
 * half and not from the whole row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15, paddingHorizontal: 16, paddingVertical: 12 },
  half: { flex: 1 },
  coachMark: { top: -8, left: '50%' },
});
