/*
 * Lays badges over a card: the new label at the top left, the others in a wrapping row along the
 * bottom. Each badge depends on its own prop alone, so they show in any mix.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getFormattedVosselNumber } from '@/design-system/cards';
import { LenticularIcon, PinIcon } from '@/design-system/icons';
import { NewBadgeLabel } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface VosselBadgeOverlayProps {
  isNew?: boolean;
  isPined?: boolean;
  isLenticular?: boolean;
  /** Copies of the card. One needs no badge. */
  count?: number;
  /**
   * Undefined and 0 both show no number.
   */
  vosselNo?: number;
}

/**
 * A count of 999 is shown as it is, and 1000 becomes 999+.
 */
const MOST_SHOWN = 999;

/** What is special about a card, along the edges of its cell. */
export function VosselBadgeOverlay({
  isNew,
  isPined,
  isLenticular,
  count = 0,
  vosselNo,
}: VosselBadgeOverlayProps) {
  // The number is tested with a ternary because a 0 before && would itself be rendered, and React
  // Native takes no bare number outside a Text. The count is compared first, which gives a
  // boolean.
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      {isNew && <NewBadgeLabel style={styles.new} />}
      <View style={styles.bottom}>
        {isPined && (
          <View style={[styles.badge, styles.icon, styles.violet]}>
            <PinIcon width={14} height={14} />
          </View>
        )}
        {isLenticular && (
          <View style={[styles.badge, styles.icon]}>
            <LenticularIcon width={14} height={14} />
          </View>
        )}
        {count > 1 && (
          <Text style={styles.badge}>{count > MOST_SHOWN ? `${MOST_SHOWN}+` : count}</Text>
        )}
        {vosselNo ? <Text style={styles.badge}>#{getFormattedVosselNumber(vosselNo)}</Text> : null}
      </View>
    </View>
  );
}

/**
 * The cover lets touches through to the card. In the style lists icon follows badge, so its
 * padding of 2 replaces 5 and 1, and violet likewise replaces the grey colours.
 */
const styles = StyleSheet.create({
  cover: { pointerEvents: 'none' },
  bottom: {
    position: 'absolute',
    left: 8,
    right: 8,
    bottom: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 4,
  },
  badge: {
    ...tavioTypography.CaptionM10,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: tavioColors.Mono800,
    backgroundColor: tavioColors.Mono900,
  },
  icon: { paddingHorizontal: 2, paddingVertical: 2 },
  violet: { borderColor: tavioColors.Violet400, backgroundColor: tavioColors.Violet500 },
  new: { position: 'absolute', top: 8, left: 8 },
});
