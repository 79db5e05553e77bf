import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/design-system/tokens';
import { TimeStampBar, type TimeStamp } from './TimeStampBar';

interface DarkTimeStampFullWidthProps extends TimeStamp {
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How long a vote is open, across the page. */
export const DarkTimeStampFullWidth = memo(function DarkTimeStampFullWidth({
  isActive,
  disabled,
  timeStampInfoText,
  containerStyle,
}: DarkTimeStampFullWidthProps) {
  const color = isActive ? colors.violet800 : colors.violet300;
  return (
    <View style={containerStyle}>
      <TimeStampBar
        isActive={isActive}
        timeStampInfoText={timeStampInfoText}
        color={disabled ? colors.mono600 : color}
        textColor={disabled && !isActive ? colors.mono400 : colors.tavioWhite}
      />
    </View>
  );
});
