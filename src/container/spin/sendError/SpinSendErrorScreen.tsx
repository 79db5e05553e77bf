/*
 * Shows a full-page alert after a card failed to be sent, logs one view event with that card's
 * properties, and leaves through its button, which calls goBack.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { PageReport } from '@/design-system/components/pageReport';
import { useFocusBackHandler } from '@/design-system/hooks/useFocusBackHandler';
import { FailureMark } from '@/design-system/icons';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { cardProperties } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** The card could not be sent for the spin, and is still the fan's. Only the button leads back. */
export default function SpinSendErrorScreen({
  navigation,
  route,
}: MainScreenProps<'SpinSendErrorScreen'>) {
  const { t } = useTranslation();
  // By React Native's convention a back handler that returns true has dealt with the press, so the
  // hardware button does not leave the page.
  useFocusBackHandler(() => true);
  // An effect event reads the current route params without being a dependency. That lets the
  // effect below keep an empty list, so the view is logged on mount and not again when the params
  // change.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_VOSSEL_SEND_FAIL, cardProperties(route.params.vossel)),
  );
  useEffect(() => logView(), []);

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <PageReport
        role="alert"
        mark={<FailureMark color={tavioColors.Red500} />}
        title={t('VOSSEL_SEND_FAILUNKNOWN_TITLE')}
        description={t('VOSSEL_SEND_FAIL_DESCRIPTION')}
        buttonText={t('LOAD_FAILED_CTA')}
        buttonColor="Secondary"
        onPress={navigation.goBack}
      />
    </SafeAreaView>
  );
}
