import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { useFocusBackHandler } from '../../hooks/useFocusBackHandler';
import { useMayLeave } from '../../hooks/useNoBackWhile';
import { BackIcon, CloseIcon, type IconComponent, type IconProps } from '../../icons';
import { tavioColors } from '../../tokens';

interface BarButtonProps {
  Icon: IconComponent;
  iconProps?: IconProps;
  /** What the button does. */
  'aria-label'?: string;
  onPress?: () => void;
}

/** An icon in the app bar. */
export function BarButton({ Icon, iconProps, 'aria-label': ariaLabel, onPress }: BarButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={ariaLabel}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon width={28} height={28} {...iconProps} />
    </Pressable>
  );
}

interface LeaveButtonProps {
  onPress?: () => void;
  /** What the phone's back key does where it is not the same as a press. */
  onBackKey?: () => void;
}

/** Leaves the screen, as the phone's back key does. */
function LeaveButton({
  onPress,
  onBackKey = onPress,
  ...button
}: BarButtonProps & LeaveButtonProps) {
  const mayLeave = useMayLeave();
  useFocusBackHandler(() => {
    if (!onBackKey) return false;
    onBackKey();
    return true;
  });
  return (
    <BarButton
      {...button}
      iconProps={{ color: tavioColors.Mono300 }}
      onPress={() => {
        if (mayLeave()) onPress?.();
      }}
    />
  );
}

export function GoBackButton(props: LeaveButtonProps) {
  const { t } = useTranslation();
  return <LeaveButton Icon={BackIcon} aria-label={t('GO_BACK')} {...props} />;
}

export function CloseButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  return <LeaveButton Icon={CloseIcon} aria-label={t('CLOSE')} onPress={onPress} />;
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', padding: 8, borderRadius: 8 },
  pressed: { backgroundColor: tavioColors.Dim50Mono650 },
});
