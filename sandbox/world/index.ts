import { randomBytes } from 'node:crypto';
import { Chain } from '../chain';
import { Clock } from './clock';
import { firstHoldings } from './firstHoldings';
import { Hosted } from './hosted';
import { People } from './people';
import { Sessions } from './sessions';

/** Everything that the sandbox knows. A reset makes a new one. */
export function createWorld() {
  const clock = new Clock();
  return {
    clock,
    people: new People(clock),
    chain: new Chain(() => clock.now(), firstHoldings(clock)),
    sessions: new Sessions(clock),
    hosted: new Hosted(),
    /** The key under which the app encrypts request bodies, new at each start. */
    encryptionKey: randomBytes(32),
  };
}

export type World = ReturnType<typeof createWorld>;
