/*
 * Sells a person one moment for each live session, made from a PNG they upload. Ownership is a set
 * of person ids per session, shared by the count and the creation; payment, ownership and the
 * stored picture follow one another in that order.
 */
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { readForm } from '../http/form';
import type { LocalText } from '../http/language';
import { memberOf } from '../world/liveSessions';

/** In points. */
export const MOMENT_PRICE = 200;

const PATH = '/bff/v3/live-sessions/:id/moments';

const MOMENT: LocalText = {
  en: 'Live moment',
  ko: '라이브 모먼트',
  ja: 'ライブモーメント',
  'zh-cn': '直播瞬间',
  'zh-tw': '直播瞬間',
};

/** Cards that fans make of a broadcast's pictures: each may have one of each broadcast. */
const liveMoments: Feature = ({ world, routes }) => {
  /** Ids of those who have one, by the broadcast. */
  const owners = new Map([[501, new Set([world.people.byEmail('top@tavio.test')?.id])]]);

  const ownersOf = (sessionId: string | undefined) => {
    const session = world.liveSessions.byId(sessionId);
    const known = owners.get(session.id) ?? new Set();
    // A new set has to be put into the map, or an owner added to it later would be forgotten.
    owners.set(session.id, known);
    return { session, owners: known };
  };

  routes.get(`${PATH}/count`, ({ params, person }) => ({
    count: ownersOf(params.id).owners.has(person.id) ? 1 : 0,
  }));

  routes.post(PATH, async (request) => {
    const { person, params } = request;
    const { file } = (await readForm(request)).files;
    if (file?.type !== 'image/png') throw new ApiError(400, 'VALIDATION_ERROR');
    const { session, owners } = ownersOf(params.id);
    // Checked after the upload has been read. Nothing is awaited from here to the adding of the
    // owner, so two uploads at once cannot both pass.
    if (owners.has(person.id)) throw new ApiError(400, 'LIVE_MOMENT_ALREADY_CREATED');
    // Comes before the owner is added: if spending throws, the person has no moment on record and
    // can try again.
    world.points.spend(person, memberOf(session).artist.id, MOMENT_PRICE, MOMENT);
    owners.add(person.id);
    world.uploads.add(file);
  });
};
export default liveMoments;
