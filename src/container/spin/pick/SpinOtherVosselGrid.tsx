/*
 * Shows a round's cards turned over, with the picked one framed and badged. Each card reports when
 * its picture has settled, and once every position has reported, one flag lets the others open
 * together. On the first entry they turn over in view; on later ones they open without the
 * movement. The picked card is open from the start, so it never turns here.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TRANSITION_MS, useStartOfShow } from '@/container/reveal';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { SpinResult } from '@/domain/spin';
import { SpinCardsLayout } from './SpinCardsLayout';
import { TurnedOverCard } from './TurnedOverCard';

interface SpinOtherVosselGridProps {
  /** Lets the other cards turn over before the fan's eyes. */
  isFirstEntry: boolean;
  /** The card that the fan has picked. */
  selectedItem: number;
  collections: SpinResult;
}

export function SpinOtherVosselGrid({
  isFirstEntry,
  selectedItem,
  collections,
}: SpinOtherVosselGridProps) {
  const { t } = useTranslation();
  // A set of positions and not a counter, so that a card which reports twice counts once. It sits
  // in a ref because a single report needs no render.
  const loaded = useRef(new Set<number>());
  const [areAllLoaded, setAreAllLoaded] = useState(false);
  const areOpen = useStartOfShow(areAllLoaded, isFirstEntry ? TRANSITION_MS : 0);

  const endLoading = (position: number) => {
    loaded.current.add(position);
    // Places without a card count too, since they report through the same callback. With 16
    // entries the 16th distinct position sets the flag; if one never reported, it would stay
    // false.
    if (loaded.current.size === collections.length) setAreAllLoaded(true);
  };

  return (
    <SpinCardsLayout
      title={t('SPIN_SELECT_CARD_UNSELECTED_TITLE')}
      spaceAbove={16}
      renderCard={(position) => {
        const isPicked = position === selectedItem;
        return (
          <>
            <TurnedOverCard
              card={collections[position]}
              isOpen={isPicked || areOpen}
              isInView={isFirstEntry && !isPicked}
              onLoadEnd={() => endLoading(position)}
            />
            {isPicked && (
              <View style={styles.mark}>
                <View style={styles.badge}>
                  <Text style={styles.badgeText}>Get</Text>
                </View>
              </View>
            )}
          </>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-start',
    padding: 4,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: tavioColors.Violet500,
  },
  badge: {
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: tavioColors.Violet400,
    backgroundColor: tavioColors.Violet500,
  },
  badgeText: tavioTypography.CaptionM10,
});
