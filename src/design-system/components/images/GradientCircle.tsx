import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { memo } from 'react';

interface Props extends Pick<LinearGradientProps, 'colors' | 'start' | 'end'> {
  diameter: number;
}

export const GradientCircle = memo(function GradientCircle({
  diameter,
  colors,
  start,
  end,
}: Props) {
  return (
    <LinearGradient
      colors={colors}
      start={start}
      end={end}
      style={{
        position: 'absolute',
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
      }}
    />
  );
});
