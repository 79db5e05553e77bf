/*
 * Holds the state and actions behind the preview of a pair. The base card comes from a store and
 * the other from the route params. Applying posts the pair, then rewrites the navigation stack so
 * that the selection pages and the preview are gone and the base card's detail is on top. A
 * failure ends on that same detail with a different toast, or at the top of the stack when there
 * is no base card to show.
 */
import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { pairProperties } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore, useVosselVisualEffectStore } from '@/stores';
import { LenticularFromType } from './lenticularFromType';
import { usePostLenticular } from './lenticularMutations';

export function useLenticularPreviewViewModel({
  navigation,
  route,
}: MainScreenProps<'LenticularPreview'>) {
  const { vosselToOverlay, from } = route.params;
  const { t } = useTranslation();
  const untilHere = useUntilHere();
  const showToast = useToastStore((state) => state.showToast);
  const originalVossel = useVosselVisualEffectStore((state) => state.originalVossel);
  const { postLenticular, isPendingPostLenticular } = usePostLenticular();
  useNoBackWhile(isPendingPostLenticular);

  // Undefined when the store holds no base card. The view is then logged without properties.
  const logProperties = originalVossel && {
    ...pairProperties(originalVossel, vosselToOverlay),
    from: from === LenticularFromType.COLLECT_FAB ? 'action_list' : 'vossel_detail',
  };
  // The effect runs once on mount, and the effect event lets it read logProperties without listing
  // them as a dependency, which would log the view again.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LENTICULAR_PREVIEW, logProperties),
  );
  useEffect(() => logView(), []);

  // Keeps the lowest pagesBeneath routes and puts a new Detail above them. With 4 routes and
  // pagesBeneath 1, the first stays, Detail gets index 1 and the other three are dropped. The
  // index must equal pagesBeneath, or the focused page would not be the new one.
  const openDetail = (tokenId: number, pagesBeneath: number) =>
    navigation.dispatch((state) => {
      const detail = { name: 'Detail', params: { tokenId } };
      const routes = [...state.routes.slice(0, pagesBeneath), detail];
      return CommonActions.reset({ ...state, index: pagesBeneath, routes });
    });

  // Without a token id there is no detail to open, so this goes to the first page and shows no
  // toast.
  const fail = () => {
    const tokenId = originalVossel?.tokenId;
    if (!tokenId) return navigation.popToTop();
    showToast({ type: ToastStatus.INFO, message: t('LENTICULAR_ADD_ERROR') });
    openDetail(tokenId, 1);
  };

  const apply = async () => {
    if (!originalVossel?.tokenId || !vosselToOverlay.tokenId) return fail();
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_PREVIEW_CTA, logProperties);
    const { tokenId } = originalVossel;
    // usePostLenticular swallows an error when the server already lists this very pair, so the
    // catch runs when the pair could not be confirmed.
    try {
      await postLenticular({ pairATokenId: tokenId, pairBTokenId: vosselToOverlay.tokenId });
    } catch {
      AppLogger.info('Error Occurred in CreateLenticularPairUseCase');
      await untilHere();
      return fail();
    }
    logEvent(ANALYTICS_EVENT_KEY.APPLY_LENTICULAR, { ...logProperties, status: 'on' });
    showToast({ type: ToastStatus.SUCCESS, message: t('LENTICULAR_ADD_SUCCESS') });
    await untilHere();
    // Read after the wait, so it reflects the stack as it is now. If the list of copies is the
    // second route, two pages are kept and going back from the detail leads to that list;
    // otherwise one is kept.
    const isAboveCopies = navigation.getState().routes[1]?.name === 'VosselsInCollectionScreen';
    openDetail(tokenId, isAboveCopies ? 2 : 1);
  };

  return {
    originalVossel,
    isPendingPostLenticular,
    onPressApply: () => void apply(),
    // Returns to the page before without posting anything. The base card in the store is not
    // touched here.
    onPressSelectAgain: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LENTICULAR_PREVIEW_SELECT_AGAIN, logProperties);
      navigation.goBack();
    },
  };
}
