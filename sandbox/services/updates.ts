import { generateKeyPairSync, randomBytes, sign, type KeyObject } from 'node:crypto';
import type { Feature } from '../feature';
import { Reply } from '../http/router';

const BUNDLE_SIZE = 600_000;

/**
 * Offers a script bundle once a test asks for one: `POST /sandbox/update {id, badSignature?}`.
 */
const updates: Feature = ({ world, routes, url }) => {
  let offered: { id: string; badSignature: boolean } | null = null;
  const bundle = randomBytes(BUNDLE_SIZE);

  const signature = () => {
    const key = offered?.badSignature ? strangerKey() : world.updateKeys.privateKey;
    return sign('sha256', bundle, { key, dsaEncoding: 'ieee-p1363' }).toString('base64');
  };

  routes.post('/sandbox/update', ({ body }) => {
    offered = body.id ? { id: String(body.id), badSignature: body.badSignature === true } : null;
  });

  routes.get('/services/updates/api/check-update', ({ query }) => {
    const update = offered && offered.id !== query.get('installed') ? offered : null;
    return {
      update: update && {
        id: update.id,
        url: `${url}/services/updates/bundles/${update.id}`,
        signature: signature(),
      },
    };
  });

  routes.get(
    '/services/updates/bundles/:id',
    () =>
      new Reply(200, bundle, {
        'content-type': 'application/octet-stream',
        'content-length': String(bundle.length),
      }),
  );
};

const strangerKey = (): KeyObject => generateKeyPairSync('ec', { namedCurve: 'P-256' }).privateKey;

export default updates;
