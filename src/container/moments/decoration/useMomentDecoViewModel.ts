/*
 * Holds what the fan chooses for the card and hands it, with a way to capture the card, to the
 * hook that creates the moment. The canvas reports its picture and band here, and the two results
 * decide whether a moment can be made.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { useGetMe } from '@/data';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { captureInPixels } from '@/platform/viewCapture';
import { useCreateMoment } from '../create/useCreateMoment';
import { MOMENT_PIXELS, timestampOf } from '../moment';
import { DECO_COLORS, DecoType, type DecoColor } from './decoration';
import type { PictureResult } from './MomentCanvas';

export function useMomentDecoViewModel({ route }: MainScreenProps<'LiveVosselDecoScreen'>) {
  const { artistInfo, imageUri, logParams } = route.params;
  const { meData } = useGetMe();
  const canvasRef = useRef<View>(null);
  const [image, setImage] = useState<PictureResult>();
  const [band, setBand] = useState<PictureResult>();
  const [activeDecos, setActiveDecos] = useState<ReadonlySet<DecoType>>(
    new Set([DecoType.NICKNAME]),
  );
  const [color, setColor] = useState<DecoColor>(DECO_COLORS[0]);
  // Worked out once: a file name without a time gives the present one, which would change with
  // each render.
  const [timestamp] = useState(() => timestampOf(imageUri));

  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_VOSSEL_COMPLETE, logParams as EventProperties),
  );
  useEffect(() => logView(), []);

  // Ready needs the picture itself, but just an answer about the band: a loaded picture with a
  // failed band will do, a failed picture won't.
  const creation = useCreateMoment({
    artistInfo,
    logParams,
    decoration: {
      nickname: activeDecos.has(DecoType.NICKNAME),
      timestamp: activeDecos.has(DecoType.TIMESTAMP),
      color,
    },
    // Not every member has a band.
    isReady: image === 'loaded' && band !== undefined,
    // The ref is set by then, because the picture reports from inside the mounted canvas.
    capture: () => captureInPixels(canvasRef.current!, MOMENT_PIXELS),
  });

  return {
    canvasRef,
    texts: { [DecoType.NICKNAME]: meData?.nickname ?? '', [DecoType.TIMESTAMP]: timestamp },
    activeDecos,
    color,
    creation,
    onImage: setImage,
    onBand: setBand,
    onColorChange: setColor,
    onPressDecoButton: (deco: DecoType) =>
      setActiveDecos((shown) => {
        // A copy, since React skips the render when it gets the same set back. Deleting tells
        // whether the text was there: from nickname alone, pressing timestamp gives both, and
        // pressing nickname then leaves timestamp.
        const others = new Set(shown);
        if (!others.delete(deco)) others.add(deco);
        return others;
      }),
  };
}
