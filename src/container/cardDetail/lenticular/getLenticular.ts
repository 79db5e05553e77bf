import { tavioHttpClient } from '@/core/api';

const PATH = '/bff/v3/lenticulars';

export interface LenticularPair {
  /** The token id of the base card. */
  pairATokenId: number;
  /** The token id of the card that lies over it. */
  pairBTokenId: number;
}

/** The server's operations on pairs of cards that turn into one another. */
export const getLenticular = () => ({
  lenticularControllerLenticular: (pair: LenticularPair) =>
    tavioHttpClient({
      method: 'POST',
      url: PATH,
      data: pair,
      headers: { 'Content-Type': 'application/json' },
    }),
  lenticularControllerDeleteLenticular: (tokenId: number) =>
    tavioHttpClient({ method: 'DELETE', url: `${PATH}/${tokenId}` }),
});
