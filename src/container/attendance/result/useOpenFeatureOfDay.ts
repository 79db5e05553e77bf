import { refreshCardSummaries, useGetVosselOwnedByMe } from '@/data/cards';
import { deeplinkParser, TAVIO_URI_SCHEME } from '@/navigation/links';
import { ScreenPaths } from '@/navigation/links/vocabulary';
import type { Id } from '@/navigation/main/params/common';
import type { Introduction } from './introductions';

interface Day {
  introduction?: Introduction;
  /** The day's card. */
  tokenId?: Id;
  artist: string;
}

/** Leads to the feature that the day introduces. */
export function useOpenFeatureOfDay({ introduction, tokenId, artist }: Day) {
  // Two cards become one on the page of a card. Without the day's card, the newest will do.
  const needsCard = introduction?.path === ScreenPaths.VOSSEL_DETAIL;
  const newest = useGetVosselOwnedByMe(
    { artist, limit: 1, sort: 'newest' },
    needsCard && tokenId === undefined,
  );
  const shownCard = tokenId ?? newest.data?.[0]?.vossels[0]?.vosselId;

  const pathOf = ({ path }: Introduction) => {
    if (!needsCard) return path;
    return shownCard ? `${path}?vosselTokenId=${shownCard}` : ScreenPaths.COLLECT;
  };

  return () => {
    if (!introduction) return;
    if (introduction.path === ScreenPaths.COLLECT) refreshCardSummaries();
    void deeplinkParser(TAVIO_URI_SCHEME + pathOf(introduction));
  };
}
