/*
 * Shows the card that fills a slot, with the season's edge drawn over it, and hands a press on
 * with both the slot's number and the card. Without a handler it is disabled and has no button
 * role, so screen readers don't announce something that can't be pressed.
 */
import { TavioVosselFront, useWithArtist } from '@/design-system/cards';
import { TavioTouchable } from '@/design-system/components';
import type { Vossel } from '@/domain/cards';
import { GradientSlotBorder } from './GradientSlotBorder';
import { slotBox } from './slotStyle';

interface GridVosselItemProps {
  slotNumber: number;
  vossel: Vossel;
  /** Without it the slot can't be pressed. */
  onGridSlotItemPressed?: (slotNumber: number, vossel: Vossel) => void;
  /** Six hex digits after "#". */
  seasonColor: string;
}

/** A slot that holds a card. */
export function GridVosselItem({
  slotNumber,
  vossel,
  onGridSlotItemPressed,
  seasonColor,
}: GridVosselItemProps) {
  // Only the drawn card goes through this. The handler gets `vossel` as it was passed in.
  const withArtist = useWithArtist();
  return (
    <TavioTouchable
      role={onGridSlotItemPressed && 'button'}
      disabled={!onGridSlotItemPressed}
      onPress={() => onGridSlotItemPressed?.(slotNumber, vossel)}
      style={slotBox}
    >
      <TavioVosselFront vossel={withArtist(vossel)} />
      <GradientSlotBorder borderColor={seasonColor} />
    </TavioTouchable>
  );
}
