import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { cardProperties, type VosselEntity } from '@/domain/cards';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useGetFavoriteVosselCount } from './useGetFavoriteVosselCount';
import { usePinTooltip } from './usePinTooltip';
import { MAX_PIN_VOSSELS_PER_ARTIST, useTogglePin } from './useTogglePin';

interface VosselPinOptions {
  vossel: VosselEntity | null;
  refetchVossel: () => Promise<{ data?: VosselEntity | null }>;
  /** "start" when a mission of the Start challenge has led here. */
  logType?: 'start';
}

/** The pin button of a card's detail. */
export function useVosselPin({ vossel, refetchVossel, logType }: VosselPinOptions) {
  const { getFavoriteVosselCount } = useGetFavoriteVosselCount();
  const { togglePin, showPinLimit, showPinError } = useTogglePin();
  const tooltip = usePinTooltip();

  const [isPinnedVossel, setIsPinnedVossel] = useState(false);
  const [lastVossel, setLastVossel] = useState<VosselEntity | null>(null);
  if (vossel !== lastVossel) {
    setLastVossel(vossel);
    if (vossel?.isPined) setIsPinnedVossel(true);
  }

  const addOrRemovePinnedVossel = async (card: VosselEntity) => {
    const isTaken = await togglePin(card);
    if (isTaken) {
      setIsPinnedVossel(!card.isPined);
      const status = card.isPined ? 'off' : 'on';
      const properties = { status, ...cardProperties(card), type: logType };
      logEvent(ANALYTICS_EVENT_KEY.APPLY_BOOKMARK, properties);
    }
    // The next press goes by what the server then says, and so does the icon after a failure: the pin may
    // have changed all the same.
    const { data: latest } = await refetchVossel();
    if (!isTaken) setIsPinnedVossel(latest?.isPined ?? false);
  };

  const [, act] = useOneAtATime((action: () => Promise<void>) => action());

  const pressPin = async (card: VosselEntity) => {
    const properties = { ...cardProperties(card), isduplicate: false, type: logType };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BOOKMARK, properties);
    let count: number;
    try {
      // A link may have opened the card of another artist than the selected one.
      count = await getFavoriteVosselCount({ artistId: card.artist?.name });
    } catch {
      return showPinError(card);
    }
    if (card.isPined || count < MAX_PIN_VOSSELS_PER_ARTIST) await addOrRemovePinnedVossel(card);
    else showPinLimit(() => void act(() => addOrRemovePinnedVossel(card)));
  };

  return {
    ...tooltip,
    isPinnedVossel,
    onPressPinIcon: () => {
      if (vossel) void act(() => pressPin(vossel));
    },
  };
}
