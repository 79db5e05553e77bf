/*
 * Draws the head of the sheet: the handle, the row of tabs and, on the comment tab, the chips for
 * the order. It keeps no state of its own. A press calls the parent's setter, and the new choice
 * comes back through the props, which also decide what is marked as selected.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { ChipButton } from '@/design-system/components/buttons';
import { tavioColors } from '@/design-system/tokens';
import type { LiveClip, LiveClipCommentOrder } from '@/domain/liveClips';
import { LiveVideoBottomSheetTabButton } from './LiveVideoBottomSheetTabButton';
import {
  LIVE_BOTTOM_SHEET_TABS,
  LIVE_COMMENT_SORT_OPTIONS,
  sortTexts,
  tabTexts,
  type SheetTab,
} from './tabs';

interface LiveVideoBottomSheetHeaderProps {
  isChatTabVisible: boolean;
  liveClip: LiveClip;
  /**
   * Has to be the tab really shown, not merely the one last chosen. If 'CHAT' came in while that
   * tab is hidden, no tab would be marked and the chips would be gone.
   */
  selectedTab: SheetTab;
  setSelectedTab: (tab: SheetTab) => void;
  selectedCommentSortOption: LiveClipCommentOrder;
  setSelectedCommentSortOption: (order: LiveClipCommentOrder) => void;
}

/** By this part the sheet can be dragged. */
export function LiveVideoBottomSheetHeader({
  isChatTabVisible,
  liveClip,
  selectedTab,
  setSelectedTab,
  selectedCommentSortOption,
  setSelectedCommentSortOption,
}: LiveVideoBottomSheetHeaderProps) {
  const { t } = useTranslation();
  // Only the chat can drop out. The comment tab stays in any case, so the row is never empty.
  const tabs = LIVE_BOTTOM_SHEET_TABS.filter((tab) => tab !== 'CHAT' || isChatTabVisible);

  // Each press is logged, even one on the chip that is already active. The event carries the name
  // from `sortTexts` and not the order itself: 'likeCount' is sent as 'like', 'createdAt' as
  // 'latest'. A new order needs an entry there, or this lookup fails.
  const sort = (order: LiveClipCommentOrder) => {
    setSelectedCommentSortOption(order);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_COMMENT_FILTER, {
      member: liveClip.channel.name,
      video_id: liveClip.id,
      kind: sortTexts[order].kind,
    });
  };

  return (
    <>
      <View style={styles.handle} />
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => (
          <LiveVideoBottomSheetTabButton
            key={tab}
            label={t(tabTexts[tab])}
            isSelected={tab === selectedTab}
            onPress={() => setSelectedTab(tab)}
          />
        ))}
      </View>
      {selectedTab === 'COMMENT' && (
        <View style={styles.chips}>
          {LIVE_COMMENT_SORT_OPTIONS.map((order) => (
            <ChipButton
              key={order}
              color="Assistive"
              label={t(sortTexts[order].text)}
              activated={order === selectedCommentSortOption}
              onPress={() => sort(order)}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 6,
    marginTop: 12,
    borderRadius: 3,
    backgroundColor: tavioColors.Mono600,
  },
  tabs: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: tavioColors.Dim50Mono650,
  },
  chips: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
