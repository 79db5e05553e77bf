import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import type { ExclusiveItem } from '@/domain/news';
import type { MainStackParamList } from '@/navigation/main/params';
import { links } from '@/platform/links';

/** From here the page wins where there is a film as well; in the list of all contents the film does. */
export function useOpenExclusive() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();

  const open = async ({ id, url, nativeVideoUrl }: ExclusiveItem) => {
    const video = nativeVideoUrl?.trim() ?? '';
    const page = url?.trim() ?? '';
    if (!(video || page) || !(await links.canOpen(video || page))) return;
    if (page) await links.open(page);
    else navigation.navigate('NativeVideoPlayer', { url: video, exclusive_id: String(id) });
  };

  return (item: ExclusiveItem) => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_EXCLUSIVE_CONTENT, { exclusive_id: item.id, from: 'main' });
    open(item).catch((error: unknown) => AppLogger.error('cannot open', error));
  };
}
