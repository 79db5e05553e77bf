import { useNavigationState, useRoute } from '@react-navigation/native';
import { useStartedFilms } from '@/design-system/components/dark/containers/useStartedFilms';
import type { MainStackParamList } from '@/navigation/main/params';

function playsVideo({ name, params }: { name: string; params?: object }): boolean {
  if (name === 'RoomPostMediaDetailScreen') {
    const { mediaList } = params as MainStackParamList['RoomPostMediaDetailScreen'];
    return mediaList.some(({ type }) => type === 'video');
  }
  return name === 'LiveVideoScreen' || name === 'NativeVideoPlayer';
}

/** Whether a page that was opened above this one plays a video. Nobody can listen to two shows. */
export function useHasVideoAbove(): boolean {
  const { key } = useRoute();
  const isFilmStarted = useStartedFilms(({ count }) => count > 0);
  const isPlayerAbove = useNavigationState(({ routes }) =>
    routes.slice(routes.findIndex((route) => route.key === key) + 1).some(playsVideo),
  );
  return isFilmStarted || isPlayerAbove;
}
