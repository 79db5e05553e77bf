/*
 * Claims a card by its serial and keeps what the screen has to show of it: the claimed card, or
 * that the claim has failed. The serial goes on the list of unanswered claims before the request
 * leaves, and comes off once the card is known to be claimed. When the request fails, the server
 * is asked about the card, and the reply decides between the collection and the failure.
 */
import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { refreshCardSummaries } from '@/data/cards';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { claimTargetVosselDtoToVossel, type Vossel } from '@/domain/cards';
import { openForArtist, ScreenPaths } from '@/navigation/links';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useGetVosselClaim, usePostVosselClaim } from './claims';
import { unansweredClaims } from './unansweredClaims';

const propertiesOf = ({ artists, season, member, collectionNo }: Vossel) => ({
  vossel_artist: artists[0],
  vossel_season: season,
  vossel_member: member,
  vossel_collectionNo: collectionNo,
});

/** Makes a printed card the fan's own, and shows it. */
export function useClaimCard() {
  const ifStillHere = useIfStillHere();
  const { checkVosselClaim } = useGetVosselClaim();
  const { postVosselClaim } = usePostVosselClaim();
  const [claimedCard, setClaimedCard] = useState<Vossel>();
  const [hasFailed, setHasFailed] = useState(false);

  /** For a card that came to the fan without a word. */
  const showInCollection = (serial: string) => {
    void unansweredClaims.remove(serial);
    refreshCardSummaries();
    // The list and the summaries are brought up to date even if the fan has left; only the
    // navigation depends on it.
    ifStillHere(() => openForArtist(ScreenPaths.COLLECT_VOSSEL));
  };

  const [isClaiming, claim] = useOneAtATime(async (serial: string) => {
    // Awaited, so that the serial is noted before the request can get lost. A failure to store it
    // is logged inside add and doesn't stop the claim.
    await unansweredClaims.add(serial);
    try {
      // The conversion belongs inside the try: should it throw, the check below still finds out
      // whether the card was claimed.
      const vossel = claimTargetVosselDtoToVossel((await postVosselClaim(serial)).vossel);
      void unansweredClaims.remove(serial);
      refreshCardSummaries();
      setClaimedCard(vossel);
      logEvent(ANALYTICS_EVENT_KEY.VIEW_QRSCAN_COMPLETE, propertiesOf(vossel));
    } catch {
      // A refusal proves nothing either: networks send a request again when its answer got lost.
      const check = await checkVosselClaim(serial).catch(() => undefined);
      // A check that fails too leaves undefined and counts as not claimed. The serial then stays
      // on the list, so that a later scan can recognise the card as the fan's own.
      if (check?.isClaimed) showInCollection(serial);
      else setHasFailed(true);
    }
  });
  useNoBackWhile(isClaiming);

  return {
    claim,
    isClaiming,
    hasFailed,
    closeFailure: () => setHasFailed(false),
    claimedCard,
    showInCollection,
    onConfirmButton: (vossel: Vossel) => {
      setClaimedCard(undefined);
      openForArtist(ScreenPaths.COLLECT_VOSSEL, vossel.artists[0]);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_QRSCAN_COMPLETE_CTA, propertiesOf(vossel));
    },
  };
}
