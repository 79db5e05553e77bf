/*
 * Shows one translated hint in a bubble above or below the button it belongs to. It holds no
 * state: a press on the text calls onPress, and the parent decides whether the bubble stays.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Bubble, BUBBLE_GEOMETRY } from '@/design-system/components/coachMarks';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface GridableTooltipProps {
  /** Where it stands, seen from the button that it explains. */
  bubblePosition: 'top' | 'bottom';
  onPress: () => void;
}

/**
 * A copy with two values replaced, so the shared geometry stays as it is for other bubbles.
 */
const GEOMETRY = { ...BUBBLE_GEOMETRY, CORNER_RADIUS: 12, CONTENT_PADDING_RIGHT: 12 };
/**
 * What both paddings leave of 168. It reads them from GEOMETRY, which the bubble is given too, so
 * the two can't drift apart.
 */
const WIDTH = 168 - GEOMETRY.CONTENT_PADDING_LEFT - GEOMETRY.CONTENT_PADDING_RIGHT;

export function GridableTooltip({ bubblePosition, onPress }: GridableTooltipProps) {
  const { t } = useTranslation();
  return (
    <Bubble
      bubblePosition={bubblePosition}
      tailPosition="right"
      bubbleGeometry={GEOMETRY}
      style={bubblePosition === 'top' ? styles.above : styles.below}
    >
      <Pressable role="tooltip" onPress={onPress} style={styles.text}>
        <Text allowFontScaling={false} style={styles.label}>
          {t('VOSSEL_GRIDABLE_TOOLTIP')}
        </Text>
      </Pressable>
    </Bubble>
  );
}

const styles = StyleSheet.create({
  above: { left: 8, top: -2 },
  below: { left: 8, bottom: -2 },
  text: { width: WIDTH },
  label: { ...tavioTypography.CaptionM12, color: tavioColors.Violet700 },
});
