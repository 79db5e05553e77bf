import type { ComponentType } from 'react';
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { tavioColors } from '@/design-system/tokens';

export interface IconProps {
  width?: number;
  height?: number;
  color?: ColorValue;
}

export type IconComponent = ComponentType<IconProps>;

interface Drawing {
  /** The parts drawn as lines. */
  line?: string;
  /** The parts filled with the colour. */
  solid?: string;
  /** Side of the square in which the paths are drawn. */
  grid?: number;
  lineWidth?: number;
}

/** An icon from its SVG paths. All icons share one line weight and round ends. */
export function drawIcon({ line, solid, grid = 24, lineWidth = 1.8 }: Drawing): IconComponent {
  return function Icon({ width = grid, height = width, color = tavioColors.Mono0 }) {
    return (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${grid} ${grid}`}
        fill="none"
        aria-hidden
        // In a browser a long label beside it would squeeze it, and there only a list of styles is known.
        style={[{ flexShrink: 0 }]}
      >
        {solid && <Path d={solid} fill={color} fillRule="evenodd" />}
        {line && (
          <Path
            d={line}
            stroke={color}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
      </Svg>
    );
  };
}

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0Z`;

export const box = (x: number, y: number, width: number, height: number, radius: number) => {
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`;
  return (
    `M${x + radius} ${y}h${width - 2 * radius}${corner(radius, radius)}` +
    `v${height - 2 * radius}${corner(-radius, radius)}` +
    `h${2 * radius - width}${corner(-radius, -radius)}` +
    `v${2 * radius - height}${corner(radius, -radius)}Z`
  );
};
