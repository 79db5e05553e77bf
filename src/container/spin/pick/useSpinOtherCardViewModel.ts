/*
 * Serves the page of the other cards: it logs the view, and leads either back to the result or on
 * to a new spin.
 */
import { useFocusEffect } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { refreshSpinTickets } from '@/data/spin';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ArtistStore } from '@/stores';

export function useSpinOtherCardViewModel({ navigation }: MainScreenProps<'SpinOtherCardScreen'>) {
  useFocusEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_VOSSEL_NOT_SELECT_RESULT));
  return {
    onCTAClick: () => {
      // A second tap while the page is already being left does nothing.
      if (!navigation.isFocused()) return;
      void refreshSpinTickets(ArtistStore.getState().getCurrentArtist());
      // Clears the stack down to its root first, so that going back from the spin page doesn't
      // lead into the finished round.
      navigation.popToTop();
      navigation.navigate('SpinScreen');
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_VOSSEL_NOT_SELECT_RESULT_RETRY_CTA);
    },
    onBackClick: () => navigation.goBack(),
  };
}
