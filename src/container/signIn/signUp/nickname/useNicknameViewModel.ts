import { isAxiosError } from 'axios';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { isOutage } from '@/core/api';
import { AppLogger } from '@/core/logger';
import { serverCodeOf } from '@/data';
import { AuthErrorType, useAuth } from '@/data/session';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { login } from '@/platform/login';
import { useAuthStore, UserAuthState } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useGetUsersByNickname, useUserProfilePatch } from './nicknameApi';

const MIN_LENGTH = 4;

/** What the server has against a nickname. */
type Refusal = 'taken' | 'prohibited';

const MESSAGES = {
  taken: 'SIGNIN_NAME_ALERT_DISABLED_NAME',
  prohibited: 'SIGNIN_NAME_ALERT_PROHIBITED_NAME',
} as const;

const {
  USER_NOT_FOUND,
  USER_NICKNAME_ALREADY_TAKEN,
  USER_NICKNAME_PROHIBITED,
  USER_ALREADY_EXISTS,
  INVALID_PRIVY_TOKEN,
} = TavioErrorDetailDtoCode;

/**
 * The login for which the server may have taken a nickname, also when its answer got lost. It outlives
 * the screen: the fan may go back to the birth date and come again.
 */
let sentFor: string | undefined;

const loginId = () => login.state.getState().user?.id;
const isSent = () => sentFor !== undefined && sentFor === loginId();

/** The status says what is wrong only where the server gives no reason that the app knows. */
function refusalOf(failure: unknown): Refusal | undefined {
  const code = serverCodeOf(failure);
  if (code === USER_NICKNAME_ALREADY_TAKEN) return 'taken';
  if (code === USER_NICKNAME_PROHIBITED) return 'prohibited';
  if (code === INVALID_PRIVY_TOKEN) return undefined;
  const status = isAxiosError(failure) ? failure.response?.status : undefined;
  if (status === 409) return 'taken';
  return status === 400 ? 'prohibited' : undefined;
}

export function useNicknameViewModel(birth: string) {
  const { t } = useTranslation();
  const { signUp, synchronizeUserProfile } = useAuth();
  const userState = useAuthStore((auth) => auth.userState);
  const { getUsersByNickname } = useGetUsersByNickname();
  const { mutateAsync: patchUser } = useUserProfilePatch();
  const [nickname, setNickname] = useState('');
  const [refusal, setRefusal] = useState<Refusal>();
  const [isLoading, setIsLoading] = useState(false);
  const hasAccount = userState === UserAuthState.USER_NEED_UPDATE_NICKNAME_BIRTH;

  useNoBackWhile(isLoading);
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_NICKNAME), []);

  const isTooShort = nickname !== '' && nickname.length < MIN_LENGTH;

  async function isFree(): Promise<boolean> {
    try {
      await getUsersByNickname(nickname);
      setRefusal('taken');
      return false;
    } catch (failure) {
      if (serverCodeOf(failure) === USER_NOT_FOUND) return true;
      AppLogger.error('UnknownError', failure);
      return false;
    }
  }

  /** False when nobody is signed in to the login service, which alone can open an account. */
  async function register(): Promise<boolean> {
    const token = await login.getAccessToken();
    if (!token) return false;
    try {
      await signUp({ birth, nickname, token });
    } catch (failure) {
      // By a press before this one.
      if (serverCodeOf(failure) !== USER_ALREADY_EXISTS) throw failure;
    }
    return true;
  }

  async function send(): Promise<void> {
    try {
      if (hasAccount) await patchUser({ nickname, birth });
      else if (!(await register())) return;
      sentFor = loginId();
    } catch (failure) {
      sentFor = isOutage(failure) ? loginId() : undefined;
      setRefusal(refusalOf(failure));
      throw failure;
    }
  }

  /** False when it turns out that the server never got the nickname. */
  async function bringIn(): Promise<boolean> {
    try {
      await synchronizeUserProfile();
      return true;
    } catch (failure) {
      const { REQUIRE_SIGN_UP, NEED_UPDATE_NICKNAME_BIRTH } = AuthErrorType;
      if (failure !== REQUIRE_SIGN_UP && failure !== NEED_UPDATE_NICKNAME_BIRTH) throw failure;
      return false;
    }
  }

  const [, submit] = useOneAtATime(async () => {
    try {
      // First of all, or the check would find the fan's own nickname taken.
      if (isSent()) {
        setIsLoading(true);
        if (await bringIn()) return;
      }
      if (!(await isFree())) return;
      setIsLoading(true);
      await send();
      if (isSent()) await bringIn();
    } catch (failure) {
      AppLogger.error(hasAccount ? 'PatchUser Failed' : 'SignUp Failed', failure);
    } finally {
      setIsLoading(false);
    }
  });

  return {
    nickname,
    isLoading,
    isError: isTooShort || refusal !== undefined,
    message: isTooShort ? t('SIGNIN_NAME_ALERT_DISABLED_FOUR') : refusal && t(MESSAGES[refusal]),
    isComplete: nickname.length >= MIN_LENGTH,
    handleChangeText: (text: string) => {
      setNickname(text);
      setRefusal(undefined);
    },
    handleNextClick: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_NICKNAME_CTA);
      Keyboard.dismiss();
      void submit();
    },
  };
}
