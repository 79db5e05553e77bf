/*
 * Reads the cards for a slot page by page and hands each page on as soon as it is there. The
 * reading starts once, on mount, so a different collection or member does not start it again. A
 * failure is logged and then reported through onFailed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { vosselOwnedByMeDtoToVossel, type Vossel } from '@/domain/cards';
import { useGetOwnedByMeForBasicGrid } from '../useGetOwnedByMeForBasicGrid';

interface SlotCardsOptions {
  /** Ids of the collections that fit the slot. */
  collection: string;
  /** The member's name. */
  member: string;
  onFailed: () => void;
}

const PAGE = { limit: 500, gridable: true, sort: 'noDescending' } as const;

/** The fan's cards that fit a slot. None means that they are still on their way. */
export function useSlotCards({ collection, member, onFailed }: SlotCardsOptions): Vossel[] {
  const [cards, setCards] = useState<Vossel[]>([]);
  const { fetchGridableVosselList } = useGetOwnedByMeForBasicGrid();

  const readFrom = useEffectEvent((start_after: string) =>
    fetchGridableVosselList({ params: { ...PAGE, collection, member, start_after } }),
  );
  const fail = useEffectEvent((failure: unknown) => {
    AppLogger.error('The cards for a slot could not be read', failure);
    onFailed();
  });

  useEffect(() => {
    // Cleared on unmount, which stops the loop before its next page and keeps a late page or
    // failure from having any effect.
    let isOpen = true;
    const readAll = async () => {
      // Each page names the start of the next. With full pages of 500, 1200 cards take three
      // rounds.
      for (let start = '0', hasNext = true; hasNext && isOpen;) {
        const page = await readFrom(start);
        // Even an empty first page is a failure, since an empty list means loading to the caller,
        // who would wait without end.
        if (page.vossels.length === 0) throw new Error('The cards have gone');
        // The updater form is needed because this effect only knows the empty list of the first
        // render.
        if (isOpen) setCards((read) => [...read, ...page.vossels.map(vosselOwnedByMeDtoToVossel)]);
        ({ hasNext, nextStartAfter: start } = page);
      }
    };
    readAll().catch((failure: unknown) => isOpen && fail(failure));
    return () => {
      isOpen = false;
    };
  }, []);

  return cards;
}
