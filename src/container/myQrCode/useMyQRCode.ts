import { useCallback, useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { useReachability } from '@/core/reachability';
import { useGetMe } from '@/data';
import { generateQRCodeAsString } from '@/utils/qrCodeUtils';

/** The guid and nothing else: others photograph the code. */
function draw(guid: string): string | undefined {
  try {
    return generateQRCodeAsString(guid, 'svg');
  } catch (error) {
    AppLogger.error('Error while generating QR Code', error);
    return undefined;
  }
}

/** The fan's own code. Once they are known it needs no network, which a crowded hall may lack. */
export function useMyQRCode() {
  const isOnline = useReachability();
  const { meData, refetch } = useGetMe();
  const [hasAsked, setHasAsked] = useState(false);

  const load = useCallback(
    () => refetch({ cancelRefetch: false }).then(() => setHasAsked(true)),
    [refetch],
  );
  useEffect(() => {
    if (isOnline) void load();
  }, [isOnline, load]);

  const svg = meData?.guid ? draw(meData.guid) : undefined;
  const hasFailed = !svg && (isOnline === false || hasAsked);
  return {
    svg,
    nickname: meData?.nickname ?? '',
    hasFailed,
    canReceive: isOnline === true && !hasFailed,
    onRetry: () => {
      setHasAsked(false);
      void load();
    },
  };
}
