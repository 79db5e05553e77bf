/*
 * Holds the logic of the challenge page and the claim of its reward. Most of what it returns is
 * worked out anew from the challenge list on each render; rewardVossel is state, because the card
 * comes only with the answer to the claim. A claim checks the challenge, posts, shows the card and
 * has the list read again.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetArtistList, wasDoneBefore } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { usePostChallengeClaimReward } from '@/data/challenges';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import type { Vossel } from '@/domain/cards';
import type { ChallengeClaimReward } from '@/domain/challenges';
import { ToastStatus, useArtistStore, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useFollowChallenge } from './useFollowChallenge';

export function useChallengeDetailViewModel() {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const { artistList } = useGetArtistList();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo);
  const { postChallengeClaimReward } = usePostChallengeClaimReward();
  const { id, challenge, accounts, refetchChallengeList } = useFollowChallenge();
  const [rewardVossel, setRewardVossel] = useState<Vossel>();

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_SNS_CHALLENGE, { challenge_id: id }), [id]);

  const refresh = () => void refetchChallengeList();
  const fail = () => showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });

  // An answer without an amount counts as 1. The artist is added only if one is selected, as
  // spreading undefined adds nothing.
  const toVossel = ({ collection, claimedTokenId }: ChallengeClaimReward): Vossel => ({
    ...collection,
    vunoAmount: collection.vunoAmount ?? 1,
    tokenId: claimedTokenId,
    tokenAddress: '',
    ...(artist && { artist: { name: artist.id, category: artist.category } }),
  });

  const [isClaiming, claim] = useOneAtATime(async () => {
    if (!challenge || challenge.reward.claimed) return;
    if (!challenge.completed) {
      // All accounts are followed, and the server has yet to count them.
      fail();
      return refresh();
    }
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SNS_CHALLENGE_CTA);
    try {
      setRewardVossel(toVossel(await postChallengeClaimReward({ id })));
      refreshCardSummaries();
    } catch (error) {
      // A claim that had already been done brings no card to show, but it isn't reported to the
      // fan as a failure either.
      if (wasDoneBefore(error)) refreshCardSummaries();
      else fail();
    }
    // Runs after success and failure alike: isClaimed comes from the list alone, so the button
    // learns of the claim only by this.
    refresh();
  });
  // The new card is kept in this page's state, so leaving before the answer would lose its dialog.
  useNoBackWhile(isClaiming);

  return {
    id,
    accounts,
    refresh,
    artistName: artistList?.find(({ name }) => name === artist?.id)?.title ?? '',
    isClaimed: challenge?.reward.claimed ?? false,
    isEveryStageDone: challenge?.stages.every(({ completed }) => completed) ?? false,
    isClaiming,
    claim,
    rewardVossel,
    closeReward: () => setRewardVossel(undefined),
  };
}
