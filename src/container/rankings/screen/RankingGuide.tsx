/*
 * Puts an info icon next to a text and opens a sheet of dotted lines when it is pressed. The
 * caller supplies the title, the lines, already translated, and the event name under which opening
 * and closing are logged.
 */
import { Pressable } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { DotItems } from '@/design-system/components/lists';
import { InfoIcon } from '@/design-system/icons';
import { BottomSheet, useBottomSheet } from '@/design-system/overlays/sheet';
import { tavioColors } from '@/design-system/tokens';
import type { LogRanking } from './useRankingViewModel';

interface RankingGuideProps {
  title: string;
  items: readonly string[];
  /**
   * Each name must also exist in ANALYTICS_EVENT_KEY with _CLOSE at its end, because the closing
   * event is built from it: CLICK_ACTIVITY_RANKING_TOOLTIP_STANDARD gives
   * CLICK_ACTIVITY_RANKING_TOOLTIP_STANDARD_CLOSE.
   */
  event: 'CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON' | 'CLICK_ACTIVITY_RANKING_TOOLTIP_STANDARD';
  log: LogRanking;
}

/** A small sign, with the sheet that explains what stands before it. */
export function RankingGuide({ title, items, event, log }: RankingGuideProps) {
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet({
    onView: () => log(ANALYTICS_EVENT_KEY[event]),
    onClose: () => log(ANALYTICS_EVENT_KEY[`${event}_CLOSE`]),
  });
  // The hitSlop of 12 on each side makes the icon, 16 wide, react over a width of 40.
  return (
    <>
      <Pressable role="button" aria-label={title} hitSlop={12} onPress={openBottomSheet}>
        <InfoIcon width={16} color={tavioColors.Mono500} />
      </Pressable>
      <BottomSheet
        isVisible={isBottomSheetVisible}
        title={title}
        close={closeBottomSheet}
        // The same in every language.
        ctaText="확인"
        onCTAClick={() => {
          closeBottomSheet();
          log(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON_CTA);
        }}
      >
        <DotItems items={items} />
      </BottomSheet>
    </>
  );
}
