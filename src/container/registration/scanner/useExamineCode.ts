/*
 * Turns the text of a scanned code into a Finding. Foreign and incorrect codes are settled by
 * readCode without a request; for the others the server is asked about the card or the album. A
 * request that fails also ends as a Finding, so the caller has no rejection to handle for it.
 */
import { DownloadStep, MELODEX_QR_STATUS } from '@/constants/enumerations';
import { isOutage } from '@/core/api';
import { refusalOf, statusOf } from '@/data/refusals';
import { albumResToMelodexInfo } from '@/domain/albums';
import type { MainStackParamList } from '@/navigation/main/params';
import { useGetMelodexClaim, useGetVosselClaim } from './claims';
import { readCode } from './readCode';
import { QrScanState } from './scanState';
import { unansweredClaims } from './unansweredClaims';

const {
  QRSCAN_STATE_INCORRECT_VOSSEL,
  QRSCAN_STATE_ALREADY_VOSSEL,
  QRSCAN_STATE_TOO_MANY_REQUEST,
} = QrScanState;

/** What has become of a code. */
export type Finding =
  | { kind: 'card'; serial: string; isClaimed: boolean }
  /** Claimed by the fan, who hasn't heard of it yet. */
  | { kind: 'own card'; serial: string }
  | { kind: 'album'; params: MainStackParamList['MelodexDownloadScreen'] }
  | { kind: 'refused'; state: QrScanState }
  /** Nobody could tell, for this reason. */
  | { kind: 'unanswered'; textKey: string }
  | { kind: 'nothing' };

/**
 * Only refusals with a state of their own stand here; looking up another one gives undefined.
 */
const refusals: Readonly<Record<number, QrScanState>> = {
  [MELODEX_QR_STATUS.ALREADY_SCANNED]: QRSCAN_STATE_ALREADY_VOSSEL,
  [MELODEX_QR_STATUS.INVALID_QR]: QRSCAN_STATE_INCORRECT_VOSSEL,
  [MELODEX_QR_STATUS.TOO_MANY_REQUEST]: QRSCAN_STATE_TOO_MANY_REQUEST,
};

const steps: Readonly<Record<number, DownloadStep>> = {
  [MELODEX_QR_STATUS.FIRST_REGISTERED]: DownloadStep.DOWNLOAD_CONFIRM,
  [MELODEX_QR_STATUS.DUPLICATED_REGISTERED]: DownloadStep.DOWNLOAD_DUPLICATED,
};

/** Tells a card's code from an album's, and asks the server about it. */
export function useExamineCode() {
  const { checkVosselClaim } = useGetVosselClaim();
  const { checkMelodexClaimable } = useGetMelodexClaim();

  const checkAlbum = async (serial: string): Promise<Finding> => {
    const { status, data } = await checkMelodexClaimable(serial);
    const type = steps[status];
    // Compared with undefined, so that a step with the value 0 would still count as found.
    if (type === undefined) return { kind: 'nothing' };
    return { kind: 'album', params: { serial, type, melodex: albumResToMelodexInfo(data) } };
  };

  return async (text: string): Promise<Finding> => {
    const code = readCode(text);
    if (code === 'foreign') return { kind: 'nothing' };
    if (code === 'incorrect') return { kind: 'refused', state: QRSCAN_STATE_INCORRECT_VOSSEL };
    const { kind, serial } = code;
    try {
      // The await keeps a failed album check inside this try; a bare return would let its
      // rejection pass the catch by.
      if (kind === 'album') return await checkAlbum(serial);
      const { isClaimed } = await checkVosselClaim(serial);
      // A claimed card whose serial is still on the list was claimed by this fan, and only the
      // answer got lost. The list is read for claimed cards only.
      if (isClaimed && (await unansweredClaims.has(serial))) return { kind: 'own card', serial };
      return { kind, serial, isClaimed };
    } catch (failure) {
      // Known refusals come first, so they are told as such even where isOutage would hold as
      // well.
      const state = refusals[refusalOf(failure)];
      // The states in the table are 3, 4 and 5, never 0, so a truthy value means that an entry was
      // found.
      if (state) return { kind: 'refused', state };
      if (!isOutage(failure)) return { kind: 'nothing' };
      // With a status there was an answer, so the general failure text fits; without one the
      // connection is named.
      const textKey = statusOf(failure) ? 'SNACKBAR_FAIL' : 'NETWORK_CONNECTION_ERROR_TOAST_TEXT';
      return { kind: 'unanswered', textKey };
    }
  };
}
