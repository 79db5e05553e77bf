/*
 * Keeps the confirmed visibility of a profile's parts and turns toggles into requests that run one
 * after another. Each request takes the last confirmed state, changes the parts in question and
 * sends the whole. The server's answer becomes the new confirmed state and is what the switches
 * then show; a failure leaves both as they were and shows a toast.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useCurrentArtistId } from '@/data';
import { PROFILE_VISIBILITY_KEYS, type UserProfileVisibility } from '@/domain/user';
import { ToastStatus, useToastStore } from '@/stores';
import { inOrder } from '@/utils/inOrder';
import { PRIVACY_OPTIONS } from './privacyOptions';
import { usePatchUserProfileVisibility } from './usePatchUserProfileVisibility';

type Part = keyof UserProfileVisibility;

interface ProfilePrivacy {
  userId: number;
  /** What the server has just said. */
  initialVisibility: UserProfileVisibility;
}

/** The switches of a profile's parts. They show what the server has confirmed, and nothing else. */
export function useProfilePrivacy({ userId, initialVisibility }: ProfilePrivacy) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const artistId = useCurrentArtistId();
  const { updateUserProfileVisibility } = usePatchUserProfileVisibility({ userId, artistId });
  const [visibility, setVisibility] = useState(initialVisibility);
  // The same value as the state, but in a ref: a queued change reads it when its turn comes, while
  // the state it closed over would be that of an older render.
  const confirmed = useRef(initialVisibility);
  // Passed as an initializer, inOrder is called for the first render only, so all switches share
  // one queue for as long as the component lives.
  const [inTurn] = useState(inOrder);

  /** Each change sends all parts, so it has to know what became of the one before. */
  const hide = (parts: readonly Part[], isHidden: boolean, type: string) =>
    inTurn(async () => {
      // Switches speak of hidden, the server of visible, hence the negation: hiding the badge
      // gives { badge: false }.
      const changes = Object.fromEntries(parts.map((part) => [part, !isHidden]));
      // Must be read inside the turn. If badge and ranking are hidden in quick succession, the
      // second request starts from the answer to the first; read at the press, it would send badge
      // as visible again.
      const nextPrivacyOptions = { ...confirmed.current, ...changes };
      try {
        // When the request throws, nothing is assigned, so the next change builds on the last
        // state the server accepted.
        confirmed.current = await updateUserProfileVisibility({ nextPrivacyOptions });
      } catch (error) {
        AppLogger.error('Failed to update profile visibility:', error);
        const message = isHidden ? 'ACTIVTY_SET_PRIVATE_FAIL_DESC' : 'ACTIVTY_SET_PUBLIC_FAIL_DESC';
        return showToast({ type: ToastStatus.INFO, message: t(message) });
      }
      setVisibility(confirmed.current);
      const message = isHidden ? 'ACTIVTY_SET_PRIVATE_DESC' : 'ACTIVTY_SET_PUBLIC_DESC';
      showToast({ type: ToastStatus.SUCCESS, message: t(message) });
      // Only hiding is logged, and only once it has succeeded; making a part visible again is not.
      if (isHidden) logEvent(ANALYTICS_EVENT_KEY.COMPLETE_PROFILE_PRIVACY_OPTION, { type });
    });

  return {
    isAllHidden: PROFILE_VISIBILITY_KEYS.every((part) => !visibility[part]),
    hideAll: (isHidden: boolean) => void hide(PROFILE_VISIBILITY_KEYS, isHidden, 'total'),
    options: PROFILE_VISIBILITY_KEYS.map((part) => ({
      part,
      title: t(PRIVACY_OPTIONS[part].title),
      isHidden: !visibility[part],
      hide: (isHidden: boolean) => void hide([part], isHidden, PRIVACY_OPTIONS[part].type),
    })),
  };
}
