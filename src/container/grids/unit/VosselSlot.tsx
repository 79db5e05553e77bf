/*
 * Shows a numbered slot and, once a card is given, flies that card into it. The card first
 * measures its own place; the measurement starts the flight, arrival reveals the still picture and
 * its remove button, and the end of the animation takes the flying copy away. Each card runs
 * through this once, since its token id is the key: another card in the same slot mounts anew and
 * starts from the beginning.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CardFlight, type WindowLayout } from '@/container/gridSlots';
import { Picture } from '@/design-system/components/images';
import { ResetIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography, widthRatioForVossel } from '@/design-system/tokens';
import type { PlacedCard } from './pairs';

interface VosselSlotProps {
  slotNumber: number;
  /**
   * Undefined for an empty slot, which then shows its number alone.
   */
  card?: PlacedCard;
  /** The sense in which a card turns on its way into the slot. */
  turnsLeft: boolean;
  onRemove: (card: PlacedCard) => void;
}

/** Takes one card of a pair. */
export const VosselSlot = ({ slotNumber, card, ...props }: VosselSlotProps) => (
  <View style={styles.slot}>
    <Text style={styles.number}>{slotNumber}</Text>
    {card && <CardInSlot key={card.tokenId} card={card} {...props} />}
  </View>
);

/**
 * Makes the card required, as this part is rendered only when there is one.
 */
type CardInSlotProps = Omit<VosselSlotProps, 'slotNumber'> & { card: PlacedCard };

/** A card that has just been chosen, and flies into its slot first. */
function CardInSlot({ card, turnsLeft, onRemove }: CardInSlotProps) {
  const { t } = useTranslation();
  const place = useRef<View>(null);
  // Set while a flight is due or under way; clearing it unmounts the flying copy.
  const [target, setTarget] = useState<WindowLayout>();
  // Separate from `target`, so the still picture can already lie beneath the flying copy before
  // that is removed.
  const [hasArrived, setHasArrived] = useState(false);

  // The position exists only after layout, hence an effect. It is taken in window coordinates, as
  // the flight covers the page and not just the slot.
  useEffect(() => {
    place.current?.measureInWindow((pageX, pageY, width, height) =>
      setTarget({ pageX, pageY, width, height }),
    );
  }, []);

  // `collapsable={false}` keeps the native view, which Android may otherwise flatten away, leaving
  // nothing to measure.
  return (
    <View ref={place} collapsable={false} style={StyleSheet.absoluteFill}>
      {hasArrived && (
        <>
          <Picture source={card.frontImage} accessibilityLabel={card.name} style={styles.card} />
          <Pressable
            role="button"
            aria-label={t('REMOVE', { subject: card.name })}
            onPress={() => onRemove(card)}
            style={styles.remove}
          >
            <View style={styles.disc}>
              <ResetIcon width={20} color={tavioColors.Mono750} />
            </View>
          </Pressable>
        </>
      )}
      {target && (
        <CardFlight
          coversPage
          imageUrl={card.frontImage}
          targetLayout={target}
          turnsLeft={turnsLeft}
          onArrival={() => setHasArrived(true)}
          onAnimationComplete={() => setTarget(undefined)}
        />
      )}
    </View>
  );
}

/**
 * The slot's aspect ratio is that of a card, so the picture can fill it edge to edge.
 */
const styles = StyleSheet.create({
  slot: {
    flex: 1,
    aspectRatio: widthRatioForVossel,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  number: { ...tavioTypography.BodyM16, color: tavioColors.Mono600 },
  card: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  // Larger than what it shows: a finger needs the room.
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingTop: 4,
    paddingRight: 4,
    width: 40,
    height: 40,
    alignItems: 'flex-end',
  },
  // Shines through the icon's cross.
  disc: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: tavioColors.Mono0,
  },
});
