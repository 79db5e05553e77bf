import { OneButtonFooter } from '@/design-system/components';
import { colors } from '@/design-system/tokens';

interface SignUpFooterProps {
  text: string;
  isDisabled: boolean;
  onPress: () => void;
}

/** The button that leads from one page of the sign-up to the next. */
export const SignUpFooter = ({ text, isDisabled, onPress }: SignUpFooterProps) => (
  <OneButtonFooter
    buttonText={text}
    buttonWidth={160}
    buttonColor={isDisabled ? colors.mono600 : colors.violet500}
    buttonTextColor={isDisabled ? colors.mono500 : colors.tavioWhite}
    disabled={isDisabled}
    onPress={onPress}
    containerStyle={{ width: '100%' }}
  />
);
