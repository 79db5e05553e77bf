import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SolidButton } from '../../components/buttons/SolidButton';
import type { DoubleButtonProps, SingleButtonProps } from './dialogProps';

export function SingleButton({
  buttonText,
  buttonType,
  onPress,
  buttonDisabled,
  buttonStyle,
}: SingleButtonProps) {
  const { t } = useTranslation();
  return (
    <SolidButton
      size="H44"
      text={buttonText ?? t('CONFIRM')}
      color={buttonType}
      onPress={onPress}
      disabled={buttonDisabled}
      containerStyle={[styles.single, buttonStyle]}
    />
  );
}

export function DoubleButtons({
  leftButtonText,
  rightButtonText,
  leftButtonType = 'Secondary',
  rightButtonType,
  buttonDirection = 'row',
  onLeftButtonPress,
  onRightButtonPress,
  leftButtonDisabled,
  rightButtonDisabled,
  buttonContainerStyle,
}: DoubleButtonProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.double, { flexDirection: buttonDirection }, buttonContainerStyle]}>
      <SolidButton
        size="H44"
        text={leftButtonText ?? t('CANCEL')}
        color={leftButtonType}
        onPress={onLeftButtonPress}
        disabled={leftButtonDisabled}
      />
      <SolidButton
        size="H44"
        text={rightButtonText ?? t('CONFIRM')}
        color={rightButtonType}
        onPress={onRightButtonPress}
        disabled={rightButtonDisabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  single: { marginTop: 16 },
  double: { paddingTop: 16, gap: 16 },
});
