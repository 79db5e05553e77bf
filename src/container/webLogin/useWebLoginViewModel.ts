import { useEffect, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useReachability } from '@/core/reachability';
import { getQueryClient, meQuery, useGetMe } from '@/data';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { BottomTab } from '@/navigation/tabs/tabRoutes';
import type { ValueOf } from '@/utils/constantRecord';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { usePostLoginByQR } from './webLoginApi';

export const LOGIN_SCREEN_TYPE = {
  /** Which account the other device will be logged in to. */
  DESCRIPTION: 0,
  /** The code to type there. */
  INPUT_OTP: 1,
} as const;

const BY_QR = { login_type: 'QR' };

interface WebLogin {
  navigation: MainScreenProps<'WebLogin'>['navigation'];
  ticketId: string;
}

export function useWebLoginViewModel({ navigation, ticketId }: WebLogin) {
  const isConnected = useReachability();
  const { meData } = useGetMe();
  const { loginByQR } = usePostLoginByQR();
  const [screenType, setScreenType] = useState<ValueOf<typeof LOGIN_SCREEN_TYPE>>(
    LOGIN_SCREEN_TYPE.DESCRIPTION,
  );
  const [otp, setOtp] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [errorOccurred, setErrorOccurred] = useState(false);
  const [seenConnection, setSeenConnection] = useState<typeof isConnected>(null);

  const showFailure = () => {
    setErrorOccurred(true);
    setIsLoading(false);
  };

  // A lost connection shows at once, whatever is on the screen; a new one waits for the retry.
  if (isConnected !== seenConnection) {
    setSeenConnection(isConnected);
    if (isConnected === false) showFailure();
  }

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_LOGIN_REMOTE, BY_QR), []);

  // A second code would make the first one useless, and might arrive before it.
  const [, requestCode] = useOneAtATime(async () => {
    if (isConnected === false) return showFailure();
    setIsLoading(true);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LOGIN_REMOTE_CTA, BY_QR);
    try {
      // A linked account gets no code. The user may still be loading, after a retry too.
      const { data: user } = await getQueryClient().ensureQueryData(meQuery);
      if (!user.profile.wasAbsLinked) {
        const code = String((await loginByQR({ ticket: ticketId })).otp ?? '');
        if (!code) return showFailure();
        setOtp(code);
        setScreenType(LOGIN_SCREEN_TYPE.INPUT_OTP);
        logEvent(ANALYTICS_EVENT_KEY.VIEW_LOGIN_AUTH, BY_QR);
      }
      setErrorOccurred(false);
      setIsLoading(false);
    } catch {
      // The HTTP client has written down why.
      showFailure();
    }
  });

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.popTo('BottomTabNavigator', { screen: BottomTab.HOME });
  };

  return {
    nickname: meData?.nickname,
    wasAbsLinked: meData?.wasAbsLinked,
    screenType,
    otp,
    isLoading,
    errorOccurred,
    onPressContinue: () => void requestCode(),
    onRetry: () => void requestCode(),
    onPressConfirmCode: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LOGIN_AUTH_CTA, BY_QR);
      leave();
    },
    onPressClose: () => {
      const { CLICK_LOGIN_REMOTE_CANCEL, CLICK_LOGIN_AUTH_CANCEL } = ANALYTICS_EVENT_KEY;
      const isCodeIssued = screenType === LOGIN_SCREEN_TYPE.INPUT_OTP;
      logEvent(isCodeIssued ? CLICK_LOGIN_AUTH_CANCEL : CLICK_LOGIN_REMOTE_CANCEL, BY_QR);
      leave();
    },
    leave,
  };
}
