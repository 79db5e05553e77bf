import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { DownloadStep } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useIfSameArtist } from '@/design-system/hooks/useIfStillHere';
import type { MelodexInfo } from '@/domain/albums';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { hasAllTracks } from '../data/albumFiles';
import { useGetMelodexDetail } from '../data/useGetMelodexDetail';

/** Opens an album, or fetches first what this device lacks of it. */
export function useOpenMelodex() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { showToast } = useToastStore();
  const { getMelodexDetail } = useGetMelodexDetail();
  const ifSameArtist = useIfSameArtist();

  const [isOpening, openMelodex] = useOneAtATime(async (melodex: MelodexInfo) => {
    try {
      const { albumTracks: trackList } = await getMelodexDetail(melodex.albumId);
      const isWhole = await hasAllTracks(melodex.albumId, trackList);
      ifSameArtist(() => {
        if (isWhole) navigation.navigate('MelodexDetailScreen', { melodex, trackList });
        else {
          const type = DownloadStep.DOWNLOAD_PROGRESS;
          navigation.navigate('MelodexDownloadScreen', { melodex, type });
        }
        logEvent(ANALYTICS_EVENT_KEY.CLICK_MELODEX, { album_id: melodex.albumId });
      });
    } catch {
      ifSameArtist(() => showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') }));
    }
  });
  return { isOpening, openMelodex };
}
