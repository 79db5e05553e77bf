import { memo } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** A touchable that gives no visual feedback, whatever opacity the caller asks for. */
export const TavioTouchable = memo(function TavioTouchable(props: TouchableOpacityProps) {
  return <TouchableOpacity {...props} activeOpacity={1} />;
});
