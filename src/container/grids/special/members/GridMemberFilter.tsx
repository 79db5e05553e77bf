/*
 * Draws one member as a button, with a round portrait, a progress badge and a name. It does not
 * remember being chosen: a press logs the event and reports the id, and the look changes once the
 * parent passes selected back. The choice then shows in the borders, a tint, the text colours and
 * the scale.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { Picture } from '@/design-system/components/images';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface GridMemberFilterProps {
  id: number;
  image: string;
  label: string;
  selected: boolean;
  /** How many slots of the member's grid are filled. */
  progress: string;
  logProps: EventProperties;
  setFilterSelected: (id: number) => void;
}

/**
 * Width, height and the radius of half as much, 30, all come from this number, which keeps the
 * portrait round.
 */
const IMAGE_SIZE = 60;

/**
 * A Reanimated transition needs no shared value: a changed transform in the style sets it off.
 * These control points make the curve exactly 2t - t², quick at first and slow at the end. Halfway
 * through the 200 ms it has covered 75% of the way, so a growing chip stands at 0.975 on its path
 * from 0.9 to 1.
 */
const growing = {
  transitionProperty: 'transform',
  transitionDuration: 200,
  transitionTimingFunction: cubicBezier(1 / 3, 2 / 3, 2 / 3, 1),
} as const;

/** A member whose grid can be chosen. */
export function GridMemberFilter({
  id,
  image,
  label,
  selected,
  progress,
  logProps,
  setFilterSelected,
}: GridMemberFilterProps) {
  // Nothing here compares with the current choice, so a press on the chosen member is logged and
  // reported too.
  const select = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_MEMBER, logProps);
    setFilterSelected(id);
  };
  // The tint comes after the picture so that it lies over it, and the circle's hidden overflow
  // cuts both to a round shape. The portrait's label is empty because the name below already tells
  // who it is.
  return (
    <Pressable role="button" aria-selected={selected} onPress={select}>
      <Animated.View style={[styles.chip, growing, { transform: [{ scale: selected ? 1 : 0.9 }] }]}>
        <View style={styles.portrait}>
          <View style={[styles.circle, selected && styles.selectedCircle]}>
            <Picture source={image} priority="high" accessibilityLabel="" style={styles.fill} />
            {selected && <View style={[styles.fill, styles.tint]} />}
          </View>
          <View style={[styles.badge, selected && styles.selectedBadge]}>
            <Text style={[styles.progress, selected && styles.selectedProgress]}>{progress}</Text>
          </View>
        </View>
        <Text style={[styles.name, selected && styles.selectedName]}>{label}</Text>
      </Animated.View>
    </Pressable>
  );
}

/**
 * The badge's top margin of -8 is half its height of 16, so it sits across the lower edge of the
 * portrait, half on it and half below.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 80,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
  },
  portrait: { alignItems: 'center' },
  circle: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: IMAGE_SIZE / 2,
    borderColor: tavioColors.Mono600,
  },
  selectedCircle: { borderWidth: 2, borderColor: tavioColors.Violet500 },
  fill: StyleSheet.absoluteFill,
  tint: { backgroundColor: tavioColors.Dim20Violet500 },
  badge: {
    height: 16,
    marginTop: -8,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tavioColors.Mono650,
    backgroundColor: tavioColors.Mono750,
  },
  selectedBadge: { borderColor: tavioColors.Violet400, backgroundColor: tavioColors.Violet500 },
  progress: { ...tavioTypography.CaptionM10, color: tavioColors.Mono400 },
  selectedProgress: { color: tavioColors.Mono0 },
  name: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500, textAlign: 'center' },
  selectedName: { color: tavioColors.Mono0 },
});
