import { useRef, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { Vossel } from '@/domain/cards';
import { usePostWelcomeVossel } from '../artistsApi';
import { vosselWelcomeDtoToCollection } from './vosselWelcomeDtoToCollection';

/** The cards that greet the user. `route` is where the user came from, for the events. */
export function useWelcomeVossels(route: string) {
  const [receivedWelcomeVosselList, setReceivedWelcomeVosselList] = useState<Vossel[]>([]);
  const { postWelcomeVossel } = usePostWelcomeVossel();
  const areShown = useRef(false);

  /** Tells whether there are any to see, from this request or from one right before it. */
  const requestWelcomeVossels = async (): Promise<boolean> => {
    const { vossels = [] } = await postWelcomeVossel();
    if (vossels.length === 0) return areShown.current;
    areShown.current = true;
    setReceivedWelcomeVosselList(vossels.map(vosselWelcomeDtoToCollection));
    const welcome_artists = vossels.map(({ artist }) => artist.name);
    logEvent(ANALYTICS_EVENT_KEY.VIEW_WELCOMEVOSSEL, { route, welcome_artists });
    return true;
  };

  return {
    receivedWelcomeVosselList,
    requestWelcomeVossels,
    closeWelcomeVossels: () => {
      areShown.current = false;
      setReceivedWelcomeVosselList([]);
    },
  };
}
