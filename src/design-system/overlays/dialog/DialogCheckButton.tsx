import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckboxIcon, CheckedBoxIcon } from '../../icons';
import { TALLER_TOUCH_AREA } from '../../theme';
import { tavioColors, tavioTypography } from '../../tokens';

interface DialogCheckButtonProps {
  /** The dialog's owner holds the state and changes it on a press. */
  isChecked: boolean;
  onCheckClick: () => void;
  /** By default the offer not to show the dialog again. */
  text?: string;
}

/** The check row under a dialog's text. */
export function DialogCheckButton({ isChecked, onCheckClick, text }: DialogCheckButtonProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Pressable
        role="checkbox"
        hitSlop={TALLER_TOUCH_AREA}
        aria-checked={isChecked}
        onPress={() => onCheckClick()}
        style={styles.row}
      >
        {isChecked ? (
          <CheckedBoxIcon width={20} color={tavioColors.Violet500} />
        ) : (
          <CheckboxIcon width={20} color={tavioColors.Mono300} />
        )}
        <Text style={styles.text}>{text ?? t('DONT_SHOW_AGAIN')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: 8, marginHorizontal: 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 4,
    paddingHorizontal: 6,
  },
  text: { ...tavioTypography.BodyM14, color: tavioColors.Mono300, flexShrink: 1 },
});
