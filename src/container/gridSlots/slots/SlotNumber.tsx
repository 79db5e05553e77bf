/*
 * Draws the number as SVG text, since its fill is a gradient. The gradient is measured in the
 * drawing's own units, from the top of the line to its foot, and not by the bounds of the digits.
 */
import { useId } from 'react';
import Svg, { LinearGradient, Stop, Text } from 'react-native-svg';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

const { fontFamily, fontWeight, fontSize, lineHeight } = tavioTypography.BodyM16;
/**
 * SVG places text by its baseline. With a font size of 16 and a line height of 24, capitals are
 * 11.36 high and the baseline lies at 17.68, which leaves 6.32 above and below.
 */
const CAPITAL_HEIGHT = 0.71 * fontSize;

/** A slot's number, which fades towards its foot. */
export function SlotNumber({ slotNumber }: { slotNumber: number }) {
  const gradient = useId();
  return (
    <Svg width="100%" height={lineHeight}>
      <LinearGradient
        id={gradient}
        gradientUnits="userSpaceOnUse"
        x1="0"
        y1="0"
        x2="0"
        y2={lineHeight}
      >
        <Stop offset="0" stopColor={tavioColors.Mono0} />
        <Stop offset="1" stopColor={tavioColors.Mono0} stopOpacity={0.3} />
      </LinearGradient>
      <Text
        x="50%"
        y={(lineHeight + CAPITAL_HEIGHT) / 2}
        textAnchor="middle"
        fill={`url(#${gradient})`}
        fontFamily={fontFamily}
        fontWeight={fontWeight}
        fontSize={fontSize}
      >
        {slotNumber}
      </Text>
    </Svg>
  );
}
