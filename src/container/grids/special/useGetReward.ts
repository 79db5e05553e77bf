import { useGridRewardDialog } from '@/container/gridSlots';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { QUERY_KEYS, useCurrentArtistId } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { Vossel } from '@/domain/cards';
import { rewardVosselToVossel, type GridCompletion } from '@/domain/grids';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refreshGridsAndCards } from '../completion/refreshGridsAndCards';
import { useOpenGridResult } from '../completion/useOpenGridResult';
import { usePostGridClaimReward } from '../completion/usePostGridClaimReward';
import { usePostGridComplete } from '../completion/usePostGridComplete';

const RESULT_PAGE = 'BasicGridComplete';

interface GetRewardOptions {
  log: (event: string) => void;
  onRewarded: (reward: Vossel) => void;
}

/**
 * Gives the cards of a filled grid away for its reward, which a dialog hands over. From there the grid's
 * result takes the place of the page. All of it waits while another page, such as a link's, is in front, and
 * for the next grid when the page has been closed.
 */
export function useGetReward({ log, onRewarded }: GetRewardOptions) {
  const untilHere = useUntilHere();
  const openGridResult = useOpenGridResult();
  const place = { artistId: useCurrentArtistId(), resultPage: RESULT_PAGE } as const;
  const { openGridRewardDialog } = useGridRewardDialog();
  const { postGridComplete } = usePostGridComplete(place);
  const { postGridClaimReward } = usePostGridClaimReward();

  const [isClaiming, getReward] = useOneAtATime(
    async (completion: GridCompletion & { gridId: number }) => {
      try {
        const gridStatusId = await postGridComplete(completion);
        AppLogger.info('postGridCompleteResponse: ', gridStatusId);
        const answer = await postGridClaimReward(gridStatusId);
        AppLogger.info('postGridClaimRewardResponse: ', answer);
        // A link may lead away before the result does this.
        refreshCardSummaries(QUERY_KEYS.editions.all, QUERY_KEYS.grids.status.fixed);
        log(ANALYTICS_EVENT_KEY.VIEW_GRID_COMPLETE);

        const openResult = async () => {
          await untilHere();
          refreshGridsAndCards();
          openGridResult({ ...completion, ...place, gridStatusId });
        };
        // The card has arrived before, and the result tells which one it is.
        if (!answer) return void openResult();

        const reward = rewardVosselToVossel(answer.vossel);
        onRewarded(reward);
        const onConfirm = () => {
          log(ANALYTICS_EVENT_KEY.CLICK_GRID_COMPLETE_CTA);
          void openResult();
        };
        void untilHere().then(() => openGridRewardDialog({ reward, onConfirm }));
      } catch (failure) {
        AppLogger.error('Error in getReward', failure);
      }
    },
  );
  useNoBackWhile(isClaiming);

  return { isClaiming, getReward };
}
