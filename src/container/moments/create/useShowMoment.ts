import { CommonActions, useNavigation, type NavigationProp } from '@react-navigation/native';
import { saveImageToCameraRoll } from '@/core/photoLibrary';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { MainStackParamList } from '@/navigation/main/params';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { withinTime } from '@/utils/withinTime';
import { sentMoments, type PicturedMoment } from './sentMoments';

const MOMENT_PAGES = ['LiveVosselGalleryScreen', 'LiveVosselCropScreen', 'LiveVosselDecoScreen'];

/**
 * Gives the fan the moment that they have bought: into the phone's gallery, and on a page of its own. It waits
 * until they are here; when they have closed the page, the moment stays for their next visit.
 */
export function useShowMoment() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const untilHere = useUntilHere();

  /** In place of the pages that led to it, on the broadcast or whatever lay below them. */
  const openResult = (params: MainStackParamList['LiveVosselResultScreen']) =>
    navigation.dispatch((state) => {
      const isOther = ({ name }: { name: string }) => !MOMENT_PAGES.includes(name);
      const below = state.routes.slice(0, state.routes.findLastIndex(isOther) + 1);
      const routes = [...below, { name: 'LiveVosselResultScreen' as const, params }];
      return CommonActions.reset({ ...state, routes, index: below.length });
    });

  return async (moment: PicturedMoment): Promise<void> => {
    const { uri, name, logParams, liveSessionId, artistId, memberName, memberId } = moment;
    await untilHere();
    const isSaveFailed = await withinTime(saveImageToCameraRoll(uri), TIME_LIMIT.acting).then(
      () => false,
      () => true,
    );
    await untilHere();
    if (!(await sentMoments.take(moment))) return;
    const imageData = { uri, name, type: 'image/png' as const };
    const artistInfo = { liveSessionId, artistId, memberName, memberId };
    openResult({ artistInfo, imageData, logParams, isSaveFailed });
  };
}
