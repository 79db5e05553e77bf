import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppLogger } from '@/core/logger';
import { useReachability } from '@/core/reachability';
import { meQuery } from '@/data';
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
  const { data: me, isFetching, refetch } = useQuery(meQuery);

  useEffect(() => {
    if (isOnline) void refetch({ cancelRefetch: false });
  }, [isOnline, refetch]);

  const svg = me?.guid ? draw(me.guid) : undefined;
  const hasFailed = !svg && (isOnline === false || !isFetching);
  return {
    svg,
    nickname: me?.nickname ?? '',
    hasFailed,
    canReceive: isOnline === true && !hasFailed,
    onRetry: () => void refetch({ cancelRefetch: false }),
  };
}
