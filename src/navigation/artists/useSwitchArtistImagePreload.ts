import { Image } from 'expo-image';
import { useEffect } from 'react';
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
    prefetch().catch((error: unknown) => console.warn('이미지 프리패치 실패:', error));
  }, [artists]);
}
