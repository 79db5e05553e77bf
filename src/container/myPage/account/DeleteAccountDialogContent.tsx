/*
 * Draws a mark and a sentence as one checkbox, so a press on the words counts as well as one on
 * the mark. It keeps no state: the mark changes only when the caller passes a new isChecked.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { CheckCircleIcon, CheckedCircleIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface DeleteAccountDialogContentProps {
  isChecked: boolean;
  /**
   * Carries no new value, so the caller has to negate isChecked itself.
   */
  onCheckClick: () => void;
}

/** Without this tick no account is deleted. */
export function DeleteAccountDialogContent({
  isChecked,
  onCheckClick,
}: DeleteAccountDialogContentProps) {
  const { t } = useTranslation();
  const Mark = isChecked ? CheckedCircleIcon : CheckCircleIcon;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      onPress={() => onCheckClick()}
      style={styles.row}
    >
      <Mark
        width={20}
        height={20}
        color={isChecked ? tavioColors.Violet500 : tavioColors.Mono500}
      />
      <Text style={styles.text}>{t('MYPAGE_ACCOUNT_DELETE_RADIO_TEXT')}</Text>
    </Pressable>
  );
}

/**
 * The text may shrink, so a long translation wraps beside the mark instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    paddingVertical: 12,
  },
  text: { ...tavioTypography.BodyM14, flexShrink: 1, color: tavioColors.Mono200 },
});
