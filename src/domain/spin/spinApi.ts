import { ENCRYPTED_HEADERS, getHttpClient, tavioHttpClient } from '@/core/api';
import type { SpinId, SpinRate, SpinResult, SpinStatisticItem, SpinTicketStatus } from './records';

const SPIN = '/bff/v3/spin';

const get = <Body>(path: string, artistId: string) =>
  getHttpClient().get<Body>(`${SPIN}/${path}/${encodeURIComponent(artistId)}`);

/** Each step is asked for again, and the fan waits for all of it. */
const timeout = 10_000;

const postEncrypted = <Body>(path: string, body: object) =>
  getHttpClient().post<Body>(`${SPIN}${path}`, body, { headers: ENCRYPTED_HEADERS, timeout });

/** The server's operations on the card spin. */
export const spinApi = {
  getSpinStatus: (artistId: string) => get<SpinTicketStatus>('tickets', artistId),
  getSpinStatistic: (artistId: string) =>
    get<{ items?: SpinStatisticItem[] }>('statistic', artistId),
  getSpinRate: (artistId: string) => get<SpinRate[]>('rate', artistId),

  /** The card has to be in the pool's wallet. */
  postSpin: (body: { spinId: SpinId }) => postEncrypted('', body),
  /** Ends a round whose card has never left the user. */
  postSpinAbort: (body: { spinId: SpinId }) => postEncrypted('/abort', body),
  /** Picks one of the 16 cards. */
  postSpinComplete: (body: { index: number; spinId: SpinId }) =>
    postEncrypted<SpinResult>('/complete', body),
};

/** The operations whose requests are sent plain. */
export const getSpin = () => ({
  /** Opens a round for a card that the user is about to send. */
  spinControllerPreSign: (body: { usedTokenId: number }) =>
    tavioHttpClient<{ spinId?: SpinId }>({
      method: 'POST',
      url: `${SPIN}/pre-sign`,
      data: body,
      headers: { 'Content-Type': 'application/json' },
      timeout,
    }),
  spinControllerGetSpinPrice: () =>
    tavioHttpClient<{ price?: number | null }>({ method: 'GET', url: `${SPIN}/price` }),
});
