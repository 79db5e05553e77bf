import { Text, type TextProps } from 'react-native';

/** For centred texts: their lines are about as long, so that none ends in a single letter. */
export function BalancedText(props: TextProps) {
  return <Text textBreakStrategy="balanced" {...props} />;
}
