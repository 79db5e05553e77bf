/*
 * Returns a function that turns a collection into the icon, label and press handler of an app bar
 * button. A press is logged and then either toggles the pin at once or, at the limit, asks first.
 * Both ways end in the same one-at-a-time toggle.
 */
import { useTranslation } from 'react-i18next';
import { MAX_PIN_VOSSELS_PER_ARTIST, useTogglePin } from '@/container/cardDetail';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { PinIcon, PinnedIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import { cardProperties, type VosselCollection } from '@/domain/cards';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { SelectPageBar } from '../select/SelectPage';

/** Pins a collection from the app bar. What the icon shows is what the server last said. */
export function usePinButton(): (collection: VosselCollection) => SelectPageBar {
  const { t } = useTranslation();
  const { togglePin, showPinLimit } = useTogglePin();

  const [, toggle] = useOneAtATime((collection: VosselCollection) => {
    // The state that the press asks for: a pinned collection gives 'off'.
    const status = collection.isPined ? 'off' : 'on';
    const properties = { ...cardProperties(collection), status };
    logEvent(ANALYTICS_EVENT_KEY.APPLY_BOOKMARK, properties);
    // The event above is logged before the server answers, so it also counts attempts that fail.
    // Returning the promise lets `useOneAtATime` follow the request to its end.
    return togglePin(collection);
  });

  const press = (collection: VosselCollection) => {
    const properties = { ...cardProperties(collection), isduplicate: true };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_BOOKMARK, properties);
    // Taking a pin away never asks. With the limit at 9, a count of 8 pins straight away, while a
    // count of 9 brings up the dialog.
    if (collection.isPined || collection.pinedVosselCount < MAX_PIN_VOSSELS_PER_ARTIST) {
      void toggle(collection);
    } else {
      // Opening the dialog changes nothing yet; the toggle runs only when the user confirms.
      showPinLimit(() => void toggle(collection));
      logEvent(ANALYTICS_EVENT_KEY.VIEW_BOOKMARK_LIMIT);
    }
  };

  return (collection) => ({
    Icon: collection.isPined ? PinnedIcon : PinIcon,
    iconProps: { color: collection.isPined ? tavioColors.Violet300 : tavioColors.Mono400 },
    iconLabel: t('BOOKMARK_VOSSEL'),
    onRightClick: () => press(collection),
  });
}
