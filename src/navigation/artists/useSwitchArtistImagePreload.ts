import { Image } from 'expo-image';
import { useEffect } from 'react';
import { afterFirstScreen } from '@/core/firstScreen';
import { AppLogger } from '@/core/logger';
import { useGetArtistList } from '@/data';
import { switchImageUrl } from '@/container/artists/artistImages';

/** Has every artist's picture at hand before the user changes to one of them. */
export function useSwitchArtistImagePreload(): void {
  const { artistStringList } = useGetArtistList(true);
  const artists = JSON.stringify(artistStringList);

  useEffect(() => {
    async function prefetch() {
      const urls = (JSON.parse(artists) as string[]).map(switchImageUrl);
      if (urls.length === 0) return;
      if (!(await Image.prefetch(urls, 'memory-disk'))) throw new Error(urls.join(', '));
    }
    const warn = (error: unknown) => AppLogger.warn('이미지 프리패치 실패:', error);
    // They are large, and would hold up what the first screen waits for.
    afterFirstScreen(() => void prefetch().catch(warn));
  }, [artists]);
}
