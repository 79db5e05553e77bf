/*
 * Lays out the claim page below its app bar: a grid of rewards, a footer with the claim button,
 * and the layers that open above them. Data, flags and handlers come from useManualClaimViewModel,
 * and this code only decides what is drawn for them. A tap on a reward sets the focused item,
 * which opens the large view; a claim that was taken opens the result modal.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getNumColumnsForVossel } from '@/design-system/cards';
import { TavioCTA } from '@/design-system/components';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { LongList } from '@/design-system/components/longList';
import { TavioLoading } from '@/design-system/overlays/loading';
import { colors } from '@/design-system/tokens';
import { ClaimListEmpty } from './ClaimListEmpty';
import { ClaimListHeader } from './ClaimListHeader';
import { ManualClaimItem } from './ManualClaimItem';
import { ManualClaimItemModal } from './ManualClaimItemModal';
import { ManualClaimResultModal } from './ManualClaimResultModal';
import { useManualClaimViewModel } from './useManualClaimViewModel';

const SIDE = 20;
/**
 * Half of it lies on either side of a cell, so neighbours stand 6 apart.
 */
const GAP = 6;

interface ManualClaimProps {
  /** Called when a claim comes too late. */
  onTimeout: () => void;
}

/** The rewards, and the button that asks for all of them. */
function ManualClaimList({ onTimeout }: ManualClaimProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const screen = useManualClaimViewModel({ onTimeout });
  const numColumns = getNumColumnsForVossel({ width });
  // Each cell takes its width plus one GAP, and the outermost half gaps reach into the side
  // margin. With a width of 382 and 3 columns: (382 + 6 - 40) / 3 - 6 = 110. Three cells of 110 +
  // 6 make 348, and 17 of padding on both sides brings that back to 382.
  const cellWidth = (width + GAP - 2 * SIDE) / numColumns - GAP;

  // The key mounts a new list when the number of columns changes, for instance after the device
  // was turned; the scroll position starts over then.
  return (
    <>
      <LongList
        key={numColumns}
        data={screen.eventRewards}
        numColumns={numColumns}
        keyExtractor={({ id }) => String(id)}
        hasStatelessRows
        renderItem={({ item }) => (
          <ManualClaimItem
            data={item}
            size={cellWidth}
            onPress={() => screen.onPressClaimItem(item)}
            style={styles.cell}
          />
        )}
        ListHeaderComponent={<ClaimListHeader claimCount={screen.claimCount} />}
        ListEmptyComponent={ClaimListEmpty}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshing={screen.refreshing}
        onRefresh={() => void screen.onPullToRefresh()}
        onEndReached={screen.fetchNextEventRewardsPage}
        isLoadingMore={screen.isLoadingMore}
      />
      <View style={styles.footer}>
        <TavioCTA
          buttonText={t('CLAIM_CTA')}
          disabled={screen.claimCount === 0}
          onPress={screen.onPressClaimAll}
          buttonStyle={styles.button}
        />
      </View>
      {screen.focusedClaimItem && (
        <ManualClaimItemModal data={screen.focusedClaimItem} onClose={screen.onPressCloseIcon} />
      )}
      {screen.showMintDataModal && (
        <ManualClaimResultModal onConfirmPressed={screen.onPressModalConfirm} />
      )}
      {screen.isClaiming && <TavioLoading />}
    </>
  );
}

/**
 * The list is read with a suspending query inside ManualClaimList, so the fallback has to wrap it
 * from outside.
 */
export const ManualClaim = withSuspenseFallback(ManualClaimList, ProgressBar, {
  isTabScreen: true,
});

/**
 * flexGrow makes the content at least as high as the list, which gives the empty state room to
 * centre itself.
 */
const styles = StyleSheet.create({
  // Each cell brings half of the gap on both sides.
  content: { flexGrow: 1, paddingHorizontal: SIDE - GAP / 2, paddingBottom: 32 },
  cell: { marginHorizontal: GAP / 2, marginBottom: 20 },
  footer: {
    paddingTop: 12,
    paddingBottom: 32,
    paddingHorizontal: 24,
    backgroundColor: colors.mono900,
  },
  button: { width: '100%' },
});
