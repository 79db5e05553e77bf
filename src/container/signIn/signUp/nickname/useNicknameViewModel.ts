import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  NICKNAME_REFUSAL_TEXTS,
  nicknameRefusalOf,
  serverCodeOf,
  type NicknameRefusal,
} from '@/data';
import { AuthErrorType, useAuth } from '@/data/session';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { login } from '@/platform/login';
import { useAuthStore, UserAuthState } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useGetUsersByNickname, useUserProfilePatch } from './nicknameApi';

const MIN_LENGTH = 4;

const { USER_NOT_FOUND, USER_ALREADY_EXISTS } = TavioErrorDetailDtoCode;

export function useNicknameViewModel(birth: string) {
  const { t } = useTranslation();
  const { signUp, synchronizeUserProfile } = useAuth();
  const userState = useAuthStore((auth) => auth.userState);
  const { getUsersByNickname } = useGetUsersByNickname();
  const { mutateAsync: patchUser } = useUserProfilePatch();
  const [nickname, setNickname] = useState('');
  const [refusal, setRefusal] = useState<NicknameRefusal>();
  const [isLoading, setIsLoading] = useState(false);
  const hasAccount = userState === UserAuthState.USER_NEED_UPDATE_NICKNAME_BIRTH;

  useNoBackWhile(isLoading);
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_NICKNAME), []);

  const isTooShort = nickname !== '' && nickname.length < MIN_LENGTH;

  async function isFree(): Promise<boolean> {
    try {
      await getUsersByNickname(nickname);
      return false;
    } catch (failure) {
      if (serverCodeOf(failure) === USER_NOT_FOUND) return true;
      throw failure;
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

  /** Whether the server has the nickname now. */
  async function send(): Promise<boolean> {
    try {
      if (!hasAccount) return await register();
      await patchUser({ nickname, birth });
      return true;
    } catch (failure) {
      setRefusal(nicknameRefusalOf(failure));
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
      const isNameFree = await isFree();
      setIsLoading(true);
      if (isNameFree) {
        if (await send()) await bringIn();
        // It may be their own: the app was closed, or the answer got lost, while they registered.
      } else if (!(await bringIn())) setRefusal('taken');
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
    message: isTooShort
      ? t('SIGNIN_NAME_ALERT_DISABLED_FOUR')
      : refusal && t(NICKNAME_REFUSAL_TEXTS[refusal]),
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
