import { generateKeyPairSync, randomBytes } from 'node:crypto';
import { Chain } from '../chain';
import { Cards } from './cards';
import { Clock } from './clock';
import { firstHoldings } from './firstHoldings';
import { Hosted } from './hosted';
import { Logins } from './logins';
import { People } from './people';
import { Sessions } from './sessions';
import { Uploads } from './uploads';

/** Everything that the sandbox knows. A reset makes a new one. */
export function createWorld() {
  const clock = new Clock();
  const cards = new Cards(clock);
  return {
    clock,
    cards,
    people: new People(clock),
    chain: new Chain(() => clock.now(), firstHoldings(cards, clock)),
    sessions: new Sessions(clock),
    hosted: new Hosted(),
    logins: new Logins(clock),
    uploads: new Uploads(),
    /** The key under which the app encrypts request bodies, new at each start. */
    encryptionKey: randomBytes(32),
    /** Signs the script bundles that the update service offers. */
    updateKeys: generateKeyPairSync('ec', { namedCurve: 'P-256' }),
  };
}

export type World = ReturnType<typeof createWorld>;
