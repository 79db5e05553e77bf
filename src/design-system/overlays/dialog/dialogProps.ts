import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SolidButtonProps } from '../../components/buttons/SolidButton';

type ButtonColor = SolidButtonProps['color'];
type OnPress = SolidButtonProps['onPress'];

interface CommonProps {
  /** A text, or a `RichText`, which takes the dialog's type and colour. */
  title?: string | ReactElement;
  description?: string | ReactElement;
  containerMaxWidth?: number;
  /** Drawn between the texts and the buttons. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  contentWrapperStyle?: StyleProp<ViewStyle>;
  /** Called once, when the dialog is first drawn. */
  onView?: () => void;
  /** Shows a close cross. */
  onCloseButtonPress?: () => void;
}

export interface SingleButtonProps {
  buttonVariant: 'single';
  buttonText?: string;
  buttonType?: ButtonColor;
  onPress?: OnPress;
  buttonDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
}

export interface DoubleButtonProps {
  buttonVariant: 'double';
  leftButtonText?: string;
  rightButtonText?: string;
  leftButtonType?: ButtonColor;
  rightButtonType?: ButtonColor;
  buttonDirection?: 'row' | 'column';
  onLeftButtonPress?: OnPress;
  onRightButtonPress?: OnPress;
  leftButtonDisabled?: boolean;
  rightButtonDisabled?: boolean;
  buttonContainerStyle?: StyleProp<ViewStyle>;
}

interface NoButtonProps {
  buttonVariant: 'none';
}

export type DialogProps = CommonProps & (SingleButtonProps | DoubleButtonProps | NoButtonProps);
