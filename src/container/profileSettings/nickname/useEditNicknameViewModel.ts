/*
 * Decides when a nickname may be sent, what the page says about it and how the fan leaves. A press
 * sends the name; success refreshes the cached profiles and goes back, while a failure is sorted
 * into a refusal with a reason, a lock with an end time, or anything else, which gets a toast.
 * Refusal and lock are kept as state and turned into a message on each render, until the next
 * keystroke clears them. With an unsaved change, going back asks first.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  getCachedMe,
  invalidateQueriesByIncludes,
  NICKNAME_REFUSAL_TEXTS,
  nicknameRefusalOf,
  QUERY_KEYS,
  type NicknameRefusal,
} from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { size } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { timeUntil, unlockTimeOf } from './nicknameLock';
import { isMyNickname, useUserNicknamePatch } from './useUserNicknamePatch';

const MIN_LENGTH = 4;

/** The fan has one nickname, which the profile of each artist shows. */
const refreshNickname = () =>
  invalidateQueriesByIncludes({
    queryKeys: [
      QUERY_KEYS.users.me(),
      [...QUERY_KEYS.activity.userProfile.fixed, getCachedMe()?.id],
    ],
  });

export function useEditNicknameViewModel({
  navigation,
  route,
}: MainScreenProps<'EditNicknameScreen'>) {
  const { nickname: oldNickname } = route.params;
  const { t } = useTranslation();
  const ifStillHere = useIfStillHere();
  const showToast = useToastStore((state) => state.showToast);
  const { showDialog, onClose } = usePageDialog();
  const { mutateAsync: patchNickname } = useUserNicknamePatch();
  const [nickname, setNickname] = useState(oldNickname);
  const [refusal, setRefusal] = useState<NicknameRefusal>();
  const [unlockedAt, setUnlockedAt] = useState<string>();

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_NICKNAME_CHANGE), []);

  // Measured against the name the page was opened with. An unchanged name can't be sent, gets no
  // message about its length and lets the fan leave without a question.
  const isChanged = nickname !== oldNickname;

  const explain = (failure: unknown) => {
    const unlockTime = unlockTimeOf(failure);
    // Only a lock that still lasts is shown under the field. An end time that has passed, is
    // absent or can't be read falls through to the log and the toast, so the fan hears something
    // in each case.
    if (timeUntil(unlockTime)) return setUnlockedAt(unlockTime);
    AppLogger.error('The nickname could not be changed', failure);
    showToast({ type: ToastStatus.INFO, message: t('MY_PAGE_NICKNAME_CHANGE_FAILED') });
  };

  const [isSending, send] = useOneAtATime(async () => {
    try {
      await patchNickname({ nickname });
    } catch (failure) {
      // A refusal is a clear answer, so the server needn't be asked for the current name. It must
      // be sorted out first, as anything else is checked with isMyNickname and may still turn out
      // a success.
      const reason = nicknameRefusalOf(failure);
      if (reason) return setRefusal(reason);
      // The server may have changed it, now or at an earlier press, and the answer got lost.
      if (!(await isMyNickname(nickname))) return explain(failure);
    }
    // Reached after a plain success and after a lost answer whose change did go through. Nothing
    // waits for the refresh, and the page is left only if the fan is still on it.
    void refreshNickname();
    ifStillHere(navigation.goBack);
  });

  const askToLeave = () =>
    showDialog({
      buttonVariant: 'double',
      title: t('MY_PAGE_NICKNAME_CHANGE_CANCEL_MODAL_TITLE'),
      description: t('MY_PAGE_NICKNAME_CHANGE_CANCEL_MODAL_DESC'),
      containerMaxWidth: size.TAVIO_MAX_WIDTH,
      leftButtonText: t('OPTIN_CTA'),
      rightButtonText: t('MIMORA_CREATE_POST_MODAL_EXIT_CONFIRM'),
      onLeftButtonPress: onClose,
      // The dialog closes first, so it isn't left over the page that goBack uncovers.
      onRightButtonPress: () => {
        onClose();
        navigation.goBack();
      },
    });

  const message = () => {
    // "abc" is 3 long and gets the message about length; an emptied field gets none, though it
    // can't be sent either.
    if (isChanged && nickname !== '' && nickname.length < MIN_LENGTH) {
      return t('MY_PAGE_NICKNAME_ERROR_4');
    }
    if (refusal) return t(NICKNAME_REFUSAL_TEXTS[refusal]);
    // Worked out anew on each render, so the message goes away at the first render after the lock
    // has ended. The gap itself fills the placeholders of the text.
    const timeLeft = timeUntil(unlockedAt);
    return timeLeft && t('MY_PAGE_NICKNAME_ERROR_TIME', timeLeft);
  };

  return {
    nickname,
    isSending,
    message: message(),
    canSend: isChanged && nickname.length >= MIN_LENGTH,
    // Refusal and lock belong to the name that was sent, so an edit clears both.
    onChangeText: (text: string) => {
      setNickname(text);
      setRefusal(undefined);
      setUnlockedAt(undefined);
    },
    onPressChange: () => {
      Keyboard.dismiss();
      logEvent(ANALYTICS_EVENT_KEY.CLICK_NICKNAME_CHANGE_CTA);
      void send();
    },
    onPressBack: () => {
      // Whoever left now would not hear what they are called.
      if (isSending) return;
      Keyboard.dismiss();
      if (isChanged) askToLeave();
      else navigation.goBack();
    },
  };
}
