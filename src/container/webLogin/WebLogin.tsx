import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { InlineErrorOccurredView } from '@/design-system/components/failure';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { colors, typography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useWebLoginViewModel, LOGIN_SCREEN_TYPE } from './useWebLoginViewModel';
import { WebLoginStep } from './WebLoginStep';

/** Lets another device log in to this account: shows which one it is, then the code to type there. */
export default function WebLogin({ navigation, route }: MainScreenProps<'WebLogin'>) {
  const { t } = useTranslation();
  const login = useWebLoginViewModel({ navigation, ticketId: route.params.t });

  const view = () => {
    if (login.errorOccurred) {
      return (
        <InlineErrorOccurredView
          loadedFailedTitle={t('SHOP_LOAD_FAILED')}
          loadedFailedDescription={t('SHOP_LOAD_FAILED_DESC')}
          retryButtonText={t('SHOP_LOAD_RETRY')}
          onRefresh={login.onRetry}
        />
      );
    }
    if (login.wasAbsLinked) {
      return (
        <WebLoginStep
          title={t('DISABLED_WEB_LOGIN_TITLE')}
          description={t('DISABLED_WEB_LOGIN_DESCRIPTION')}
          buttonText={t('CONFIRM')}
          onPress={login.leave}
        />
      );
    }
    if (login.screenType === LOGIN_SCREEN_TYPE.DESCRIPTION) {
      return (
        <WebLoginStep
          title={t('TICKET_LOGIN_TITLE')}
          description={t('TICKET_LOGIN_DESC', { nickname: login.nickname ?? '…' })}
          buttonText={t('TICKET_LOGIN_CTA')}
          onPress={login.onPressContinue}
        />
      );
    }
    return (
      <WebLoginStep
        title={t('TICKET_LOGIN_OTP_TITLE')}
        description={t('TICKET_LOGIN_OTP_DESC')}
        buttonText={t('TICKET_LOGIN_OTP_CTA')}
        onPress={login.onPressConfirmCode}
      >
        <Text role="status" aria-label={[...login.otp].join(' ')} style={styles.code}>
          {login.otp}
        </Text>
      </WebLoginStep>
    );
  };

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.CLOSE} onRightClick={login.onPressClose} />
      {view()}
      {login.isLoading && <TavioLoading />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  code: {
    ...typography.title_1,
    marginTop: 44,
    fontSize: 40,
    lineHeight: 52,
    color: colors.tavioWhite,
    textAlign: 'center',
  },
});
