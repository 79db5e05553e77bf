/*
 * Shows the cards of a purchase in a dialog and leads on from there: to a membership offer, to a
 * grid that the new cards advance, or back. The destination is settled when the dialog is opened,
 * since the button's text depends on it. The caller gets the function that opens the dialog, and a
 * flag for the time in which the grid is looked up.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GridControllerGetGridProgressByTokenIdsSortBy } from '@/constants/serverEnumerations';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useGetGridProgressByTokenIds } from '@/data/shop';
import {
  CardParticles,
  HorizontalVosselList,
  isGridableClassVossel,
  RevealedCard,
} from '@/design-system/cards';
import { RichText } from '@/design-system/components/richText';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { Vossel } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ArtistStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { Bought, ProductLog } from './productLog';

interface ReceivedCardsOptions extends MainScreenProps<'ShopDetail'> {
  log: ProductLog;
  /** The purchase has brought an offer for a membership. */
  isOffered: boolean;
}

const CARD_WIDTH = 231;

/**
 * A card without an amount counts as 0, and so does an empty list. Amounts of 5, none and 3 come
 * to 8.
 */
const countTokens = (cards: Vossel[]) =>
  cards.reduce((sum, { vunoAmount }) => sum + (vunoAmount ?? 0), 0);

/** Hands over the cards of a pack, and leads on to what they are good for. */
export function useReceivedCards({ navigation, route, log, isOffered }: ReceivedCardsOptions) {
  const { t } = useTranslation();
  const { product, onRefresh } = route.params;
  const { showDialog, onClose } = usePageDialog();
  const { getGridProgressByTokenIds } = useGetGridProgressByTokenIds();
  const ifStillHere = useIfStillHere();

  const [isOpeningGrid, openGrid] = useOneAtATime(async (cards: Vossel[]) => {
    try {
      // Just the first grid of the answer is used, so the sort order decides which one the fan
      // gets to see.
      const [grid] = await getGridProgressByTokenIds({
        tokenIds: cards.map(({ tokenId }) => tokenId),
        sortBy: GridControllerGetGridProgressByTokenIdsSortBy.COMPLETED_SLOT_COUNT,
      });
      // An empty answer ends in the same catch as a failed request. The dialog is closed by then,
      // so in both cases the way on is back.
      if (!grid) throw new Error('The new cards advance no grid');
      const { edition: editionId, season, artistMemberId: initialMember } = grid;
      const from = 'purchase_completed';
      ifStillHere(() =>
        navigation.replace('ChallengeGrid', { editionId, season, initialMember, from }),
      );
    } catch (failure) {
      AppLogger.error('There is no grid to show', failure);
      ifStillHere(() => navigation.goBack());
    }
  });

  const showReceivedCards = (bought: Bought) => {
    const { cards, option } = bought;
    // Offers and grids are those of the selected artist, whom a link may have changed.
    const isOfSelected = product.artist === ArtistStore.getState().currentArtistInfo?.id;
    // The offer goes before the grid: if both were possible, leadsToOffer is true and leadsToGrid
    // false. They are never true together, and with neither the button goes back.
    const leadsToOffer = isOfSelected && isOffered;
    // The first card speaks for the whole pack; the others are not looked at.
    const leadsToGrid = isOfSelected && !isOffered && isGridableClassVossel(cards[0]);

    showDialog({
      title: t('MODAL_RESULTVOSSEL_TITLE').trim(),
      description: (
        <RichText
          i18nKey="MODAL_RESULTVOSSEL_DESC"
          values={{ vosselAmount: cards.length, vunoAmount: countTokens(cards) }}
        />
      ),
      children: (
        <>
          <HorizontalVosselList
            size={CARD_WIDTH}
            list={cards}
            Item={RevealedCard}
            containerStyle={styles.cards}
          />
          <CardParticles />
        </>
      ),
      buttonVariant: 'single',
      buttonText: t(leadsToGrid ? 'COLLECT_DETAIL_GRID_PROGRESS_2' : 'MODAL_RESULTVOSSEL_CTA'),
      // The purchase is logged here, when the cards are seen. If the page closes during the film,
      // the view model logs it instead, so each purchase must go through one of the two and not
      // both.
      onView: () => {
        log.purchase(bought);
        log.option(ANALYTICS_EVENT_KEY.VIEW_SHOP_RECEIVE, option);
      },
      onPress: () => {
        log.option(ANALYTICS_EVENT_KEY.CLICK_SHOP_RECEIVE_CTA, option);
        onRefresh();
        // The dialog closes before the page is left or the grid is looked up. During the lookup
        // the page is bare, which is why the busy flag goes back to the caller.
        onClose();
        if (leadsToOffer) navigation.replace('LiveMembershipPromotionScreen', { from: 'vossel' });
        else if (leadsToGrid) void openGrid(cards);
        else navigation.goBack();
      },
      onCloseButtonPress: () => {
        onClose();
        navigation.goBack();
      },
    });
  };

  return { showReceivedCards, isOpeningGrid };
}

const styles = StyleSheet.create({
  /** Over the dialog's own margins. */
  cards: { width: 'auto', marginTop: 0, marginHorizontal: -16 },
});
