import { useFocusEffect } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { refreshSpinTickets } from './refreshSpinTickets';

export function useSpinOtherCardViewModel({ navigation }: MainScreenProps<'SpinOtherCardScreen'>) {
  useFocusEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_VOSSEL_NOT_SELECT_RESULT));
  return {
    onCTAClick: () => {
      if (!navigation.isFocused()) return;
      refreshSpinTickets();
      navigation.popToTop();
      navigation.navigate('SpinScreen');
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_VOSSEL_NOT_SELECT_RESULT_RETRY_CTA);
    },
    onBackClick: () => navigation.goBack(),
  };
}
