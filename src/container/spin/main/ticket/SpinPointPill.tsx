import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { usePostWebLoginToken, webShopLoginAddress } from '@/data';
import { assets } from '@/design-system/assets';
import { BUBBLE_GEOMETRY, CoachMarks } from '@/design-system/components/coachMarks';
import { links } from '@/platform/links';
import { formatBigNumbersOver100K } from '@/utils/numberFormat';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { Pill, pillStyle } from './Pill';

/** The fan's points. A press leads to where more are sold, as a bubble tells until they know. */
export function SpinPointPill({ points }: { points: number }) {
  const { t } = useTranslation();
  const { issueUserWebLoginToken } = usePostWebLoginToken();
  const { isFirstTime, endFirstTime } = useFirstTime(ASYNC_STORAGE_KEY.IsUserSpinPointBubbleSeen);

  const [, openWebShop] = useOneAtATime(async () => {
    try {
      const token = await issueUserWebLoginToken();
      if (!token) return;
      // Nobody waits for the browser. The error may hold the address, and with it the token.
      links.open(webShopLoginAddress(token)).catch(() => AppLogger.error('No web shop opened'));
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_POINT_ICON_WEBSHOP);
      endFirstTime();
    } catch {
      AppLogger.error('The server gave no token for the web shop');
    }
  });

  const amount = formatBigNumbersOver100K(points);
  return (
    <Pressable
      role="button"
      aria-label={t('POINT_BALANCE', { points: amount })}
      onPress={openWebShop}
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
