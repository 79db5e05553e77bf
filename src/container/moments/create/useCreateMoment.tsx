import { useNavigation, type NavigationProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSuspenseQuery } from '@tanstack/react-query';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { useGetPoint, usePointUIVisibility } from '@/data/points';
import { TavioLoading } from '@/design-system/overlays/loading';
import { getLiveSession } from '@/domain/liveMoments';
import { getPoint } from '@/domain/points';
import type { MainStackParamList } from '@/navigation/main/params';
import type { LogParams } from '@/navigation/main/params/common';
import type { LiveMomentArtist } from '@/navigation/main/params/live';
import { useOneAtATime } from '@/utils/useOneAtATime';

export interface MomentToCreate {
  artistInfo: LiveMomentArtist;
  logParams: LogParams;
  /** As the fan has it now, for analytics. */
  decoration: { nickname: boolean; timestamp: boolean; color: string };
  /** The canvas has all its pictures. */
  isReady: boolean;
  /** Takes the picture: a PNG in Base64. */
  capture: () => Promise<string>;
}

export interface MomentCreation {
  pointAmount: number;
  isPointUIVisible: boolean;
  price?: number;
  isAlreadyCreated: boolean;
  isDisabled: boolean;
  onPressCreate: () => void;
  /** The dialogs and the loading layer. */
  overlays: ReactNode;
}

/** What a moment costs, and its way to the server. */
export function useCreateMoment(moment: MomentToCreate): MomentCreation {
  const { artistInfo, decoration, capture, isReady } = moment;
  const { liveSessionId } = artistInfo;
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { isPointUIVisible } = usePointUIVisibility();
  const { data: pointAmount } = useGetPoint();
  const { data: skus } = useSuspenseQuery({
    queryKey: QUERY_KEYS.point.getPointSkus({ kind: 'live_moment' }),
    queryFn: async () =>
      (await getPoint().pointControllerGetPointSkus({ kind: 'live_moment' })).data,
  });
  const countKey = QUERY_KEYS.liveSessions.momentsCount({ liveSessionId });
  const { data: count } = useSuspenseQuery({
    queryKey: countKey,
    queryFn: async () =>
      (await getLiveSession().liveSessionControllerGetLiveSessionMomentCount(liveSessionId)).data
        .count,
  });
  const price = skus[0]?.nowPrice;

  const [isCreating, create] = useOneAtATime(async () => {
    const base64 = await capture();
    const uri = `data:image/png;base64,${base64}`;
    const name = `live_vossel_${Date.now()}.png`;
    const file = new File([await (await fetch(uri)).blob()], name, { type: 'image/png' });
    await getLiveSession().liveSessionControllerAddLiveSessionMoment(liveSessionId, { file });
    void getQueryClient().invalidateQueries({ queryKey: countKey });
    navigation.navigate('LiveVosselResultScreen', {
      artistInfo,
      imageData: { uri, name, type: 'image/png' },
      logParams: { ...moment.logParams, ...decoration },
    });
  });

  return {
    pointAmount,
    isPointUIVisible,
    price,
    isAlreadyCreated: count > 0,
    isDisabled: !isReady || price === undefined || !isPointUIVisible || isCreating,
    onPressCreate: () => void create(),
    overlays: isCreating && <TavioLoading isDelay={false} />,
  };
}
