/*
 * Shows the point balance as a pill that opens the web shop when pressed. While a stored flag says
 * that this is the first time, a bubble hangs on the pill. Either a press that gets through to the
 * shop's callback or the bubble's own close button ends that first time.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { assets } from '@/design-system/assets';
import { BUBBLE_GEOMETRY, CoachMarks } from '@/design-system/components/coachMarks';
import { useWebShop } from '@/design-system/hooks/useWebShop';
import { formatBigNumbersOver100K } from '@/utils/numberFormat';
import { Pill, pillStyle } from './Pill';

/** The fan's points. A press leads to where more are sold, as a bubble tells until they know. */
export function SpinPointPill({ points }: { points: number }) {
  const { t } = useTranslation();
  const openWebShop = useWebShop();
  const { isFirstTime, endFirstTime } = useFirstTime(ASYNC_STORAGE_KEY.IsUserSpinPointBubbleSeen);

  // Logging and ending the first time sit in the callback given to openWebShop, so neither happens
  // unless that hook runs it. Closing the bubble skips both the shop and the log.
  const press = () =>
    openWebShop(() => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_POINT_ICON_WEBSHOP);
      endFirstTime();
    });

  // Shortened once and used twice, so that the label read aloud and the visible number agree.
  const amount = formatBigNumbersOver100K(points);
  return (
    <Pressable
      role="button"
      aria-label={t('POINT_BALANCE', { points: amount })}
      onPress={press}
      style={pillStyle}
    >
      <Pill image={assets.IMAGE_POINT_COIN} amount={amount} />
      {isFirstTime && (
        <CoachMarks
          text={t('SPIN_POINT_BUBBLE_GUIDE')}
          bubblePosition="bottom"
          tailPosition="right"
          style={styles.tip}
          onCloseButtonPressed={endFirstTime}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tip: { right: BUBBLE_GEOMETRY.TAIL_RIGHT_OFFSET, bottom: -8 },
});
