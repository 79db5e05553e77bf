import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { SWITCH_STYLE } from '../../theme';

interface SwitchProps {
  size: keyof typeof SWITCH_STYLE;
  isOn: boolean;
  /** Called with the state that the user asks for. */
  onToggle: (isOn: boolean) => void;
  /** What the switch is for. */
  'aria-label'?: string;
}

const SLIDE = 180;

/** Shows `isOn` alone: a flip only asks the owner, who may leave it as it was. */
export function Switch({ size, isOn, onToggle, 'aria-label': ariaLabel }: SwitchProps) {
  const { track, thumb } = SWITCH_STYLE[size];
  const { width, height } = track.on;
  const inset = (height - thumb.height) / 2;

  return (
    <Pressable
      role="switch"
      aria-label={ariaLabel}
      aria-checked={isOn}
      hitSlop={8}
      onPress={() => onToggle(!isOn)}
    >
      <Animated.View
        style={[
          isOn ? track.on : track.off,
          { borderRadius: height / 2, padding: inset },
          { transitionProperty: 'backgroundColor', transitionDuration: SLIDE },
        ]}
      >
        <Animated.View
          style={[
            thumb,
            { transform: [{ translateX: isOn ? width - thumb.width - 2 * inset : 0 }] },
            { transitionProperty: 'transform', transitionDuration: SLIDE },
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}
