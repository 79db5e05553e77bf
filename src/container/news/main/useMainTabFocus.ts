import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { refreshSpinTickets } from '@/data/spin';
import { SharedUIStore } from '@/stores';

/** What happens whenever the tab comes to the front, and when it shows another artist. */
export function useMainTabFocus() {
  const artistId = useCurrentArtistId();
  const isLogged = useRef(false);

  useFocusEffect(() => {
    if (!isLogged.current) logEvent(ANALYTICS_EVENT_KEY.VIEW_MAIN);
    isLogged.current = true;
    SharedUIStore.getState().setScreenName(SCREEN_NAME.NEWS_TAB_SCREEN);
    // The fan may have used a ticket meanwhile. A read that is on its way knows of it.
    void refreshSpinTickets(artistId, { cancelRefetch: false });
  });
}
