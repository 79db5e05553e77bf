import { useRef } from 'react';
import type { ScreenshotFlash } from '@/container/live';
import type { CallPicture } from '@/platform/callVideo';

/** Takes pictures of a broadcast, which no button of the app does. The refs are for its player and the flash. */
export function useTakePicture(onTaken: (base64: string) => void) {
  const player = useRef<CallPicture>(null);
  const flash = useRef<ScreenshotFlash>(null);

  const takePicture = async () => {
    const picture = await player.current?.takePicture().catch(() => undefined);
    if (!picture) return;
    flash.current?.triggerFlash();
    onTaken(picture);
  };
  return { player, flash, takePicture: () => void takePicture() };
}
