import { useState } from 'react';
import type { Post } from '@/domain/photoFeed';
import { useIsMimoraGone } from './useGetMimoraById';

/**
 * The posts that were read, and the one that the feed was opened on even if the server doesn't list it: it
 * may be gone, or another artist's, or too new. Then it stands last, and stays while the fan looks at it.
 */
export function useStartPost(start: Post, listed: Post[] | undefined) {
  const [isInView, setIsInView] = useState(true);
  const [known, setKnown] = useState<{ listed?: Post[]; isMissing: boolean }>({ isMissing: false });
  if (known.listed !== listed) {
    const isFirstPage = known.listed === undefined;
    const isListed = listed?.some(({ id }) => id === start.id);
    const mayStay = (isFirstPage || known.isMissing) && isInView;
    setKnown({ listed, isMissing: !isListed && mayStay });
  }
  const { isMissing } = known;
  const isDisappeared = useIsMimoraGone(start.id, isMissing);

  const posts = listed && !isMissing ? listed : [...(listed ?? []), { ...start, isDisappeared }];
  const initialIndex = posts.findIndex(({ id }) => id === start.id);
  return { posts, initialIndex, onPostInView: ({ id }: Post) => setIsInView(id === start.id) };
}
