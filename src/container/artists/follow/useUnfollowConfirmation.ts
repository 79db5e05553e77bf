import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ArtistStore } from '@/stores';

/** Asks before an artist is unfollowed. `route` is where the user came from, for the events. */
export function useUnfollowConfirmation(route: string, unfollow: (artistName: string) => void) {
  const [target, setTarget] = useState<string>();

  const log = (event: string, target_artist: string | number) =>
    logEvent(event, { route, target_artist, artist: ArtistStore.getState().selectedArtistName });
  const answer = (event: string) => {
    if (target === undefined) return;
    setTarget(undefined);
    log(event, target);
  };

  return {
    isOpen: target !== undefined,
    ask: (artistName: string, loggedAs: string | number) => {
      setTarget(artistName);
      log(ANALYTICS_EVENT_KEY.VIEW_UNFOLLOW, loggedAs);
    },
    close: () => setTarget(undefined),
    onContinuePress: () => answer(ANALYTICS_EVENT_KEY.CLICK_CONTINUE_FOLLOW),
    onUnfollowPress: () => {
      if (target !== undefined) unfollow(target);
      answer(ANALYTICS_EVENT_KEY.CLICK_STOP_FOLLOW);
    },
  };
}
