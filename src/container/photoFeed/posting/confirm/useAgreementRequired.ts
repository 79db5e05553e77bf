import { useEffect, useState } from 'react';
import { remoteConfig } from '@/core/remoteConfig';
import {
  ASYNC_STORAGE_BOOLEAN,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';

const { TRUE, FALSE } = ASYNC_STORAGE_BOOLEAN;
/** The event may end at any time, so what is asked here is news. */
const MAX_AGE_MS = 1000;

async function isAgreementRequired(artistId: string): Promise<boolean> {
  const storedUnder = `CREATE_MIMORA_AGREEMENT_${artistId}`;
  try {
    const config = remoteConfig();
    config.setConfigSettings({ minimumFetchIntervalMillis: MAX_AGE_MS });
    await config.fetchAndActivate();
    const isRequired = config.getValue(`create_mimora_agreement_${artistId}`).asBoolean() === true;
    void setLocalAsyncStorageData(storedUnder, isRequired ? TRUE : FALSE);
    return isRequired;
  } catch {
    return (await getLocalAsyncStorageData(storedUnder)) === TRUE;
  }
}

/**
 * Whether fans have to agree to something before they post for this artist: photos may become cards in an
 * event of theirs. Undefined until it is known, which takes five seconds at most.
 */
export function useAgreementRequired(artistId: string): boolean | undefined {
  const [isRequired, setIsRequired] = useState<boolean>();
  useEffect(() => {
    void isAgreementRequired(artistId).then(setIsRequired);
  }, [artistId]);
  return isRequired;
}
