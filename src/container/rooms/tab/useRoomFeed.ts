import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useCurrentArtistId } from '@/data';
import { roomPostsQuery, useGetRoomPosts } from '@/data/rooms';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { RoomFeedFilterType } from '@/domain/rooms';
import { ToastStatus, useToastStore } from '@/stores';

/**
 * The feed with its filter. A choice shows at once, while the old list stays until the new one has been
 * read. If it can't be read, the old choice returns.
 *
 * @param artistMemberId The member whose room it is; left out, everybody's posts.
 */
export function useRoomFeed(artistMemberId?: number) {
  const { t } = useTranslation();
  const cache = useQueryClient();
  const artistId = useCurrentArtistId();
  const ifStillHere = useIfStillHere();
  const [activeFilter, setActiveFilter] = useState<RoomFeedFilterType>(RoomFeedFilterType.ALL);
  const [shownFilter, setShownFilter] = useState(activeFilter);
  const lastChoice = useRef(activeFilter);
  const feed = useGetRoomPosts({ filter: shownFilter, artistMemberId });

  const chooseFilter = async (filter: RoomFeedFilterType) => {
    lastChoice.current = filter;
    setActiveFilter(filter);
    const wanted = roomPostsQuery(artistId, { filter, artistMemberId });
    try {
      await cache.infiniteQuery({ ...wanted, staleTime: 'static' });
      if (lastChoice.current === filter) setShownFilter(filter);
    } catch {
      if (lastChoice.current !== filter) return;
      lastChoice.current = shownFilter;
      setActiveFilter(shownFilter);
      const message = t('SNACKBAR_CALLFAIL');
      ifStillHere(() => useToastStore.getState().showToast({ type: ToastStatus.INFO, message }));
    }
  };

  return { ...feed, activeFilter, isChanging: activeFilter !== shownFilter, chooseFilter };
}
