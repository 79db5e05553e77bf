import { gasStation } from '../chain/sponsorship';
import type { Feature } from '../feature';

/** The way to the chain, and what a sponsored transaction has to carry. */
const chain: Feature = ({ world, routes }) => {
  routes.post('/bff/v3/json-rpc/abstract', ({ body }) => world.chain.relay(body));
  routes.post('/chain/rpc', ({ body }) => world.chain.answer(body));

  routes.get('/bff/v3/gas-station/abstract', () => gasStation);
  routes.get('/bff/v3/gas-station/abstract-gwei', () => ({
    ...gasStation,
    standard: gasStation.standard / 1e9,
  }));
};
export default chain;
