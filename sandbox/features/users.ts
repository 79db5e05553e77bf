import { randomUUID } from 'node:crypto';
import type { Credentials } from '@/core/api';
import type { UpdateUserInfoDto, UserDetailWithFollowingArtistDto } from '@/domain/user';
import { contracts } from '../chain/contracts/addresses';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';
import { imagesByArtist, type Person } from '../world/people';

const V3 = '/bff/v3/users';
const NICKNAME_LOCK = 30 * DAY;

/** Sessions, and the account of whoever is signed in. */
const users: Feature = ({ world, routes, url }) => {
  const { people, sessions, clock } = world;

  const countCards = (person: Person, artistId: string) =>
    world.chain
      .cardsOf(person.address)
      .filter((tokenId) => world.cards.all.get(tokenId)?.collection.artist.name === artistId)
      .length;

  const detailOf = (person: Person): UserDetailWithFollowingArtistDto => ({
    profile: {
      id: person.id,
      guid: person.guid,
      nickname: person.nickname,
      address: person.address,
      birth: person.birth,
      email: person.email,
      marketingConsentDate: person.marketingConsentDate,
      createdAt: person.createdAt,
      followingArtists: Object.keys(person.following).map((id) => ({
        name: id,
        title: requireArtist(id).title,
        contracts: { Vuno: contracts.VunoV1 },
        assetBalance: { totalVossel: countCards(person, id) },
        purchaseCount: person.purchases[id] ?? 0,
        receivedWelcomeVossel: person.welcomed.includes(id),
      })),
      profile: imagesByArtist(person, url),
      wasAbsLinked: person.wasAbsLinked,
      hasAgreedToAbs: person.hasAgreedToAbs,
      isEligibleForWelcomeVossel: person.welcomed.length === 0,
      lastViewedArtist: person.lastViewedArtist,
    },
  });

  routes.post(
    `${V3}/refresh-access-token`,
    ({ body }): { credentials: Credentials } => {
      const credentials = sessions.renew(String(body.refreshToken));
      // 400 and not 401: it tells the app that this session is over.
      if (!credentials) throw new ApiError(400, 'INVALID_TOKEN');
      return { credentials };
    },
    { open: true, encrypted: true },
  );
  routes.get(`${V3}/me`, ({ person }) => detailOf(person));
  routes.put(`${V3}/me`, ({ person, body }) => {
    const { language, country, marketingConsent } = body as UpdateUserInfoDto;
    person.language = language ?? person.language;
    person.country = country ?? person.country;
    if (marketingConsent !== undefined) {
      person.marketingConsentDate = marketingConsent ? clock.iso() : null;
    }
    return detailOf(person);
  });
  routes.patch(`${V3}/me`, ({ person, body }) => {
    const birth = people.checkBirth(body.birth);
    person.nickname = people.checkNickname(body.nickname, person);
    person.birth = birth;
  });
  routes.delete(`${V3}/me`, ({ person }) => {
    sessions.end(person);
    people.remove(person);
    world.store.endSubscriptionsOf(person.guid);
    world.logins.forget(person.email);
  });
  routes.post(`${V3}/me/push-notification-token`, ({ person, body }) => {
    person.pushToken = String(body.pushToken);
  });
  routes.patch(`${V3}/me/nickname`, ({ person, body }) => {
    const lockedUntil = Date.parse(person.nicknameChangedAt ?? '') + NICKNAME_LOCK;
    if (lockedUntil > clock.now()) {
      const error = { code: 'USER_NICKNAME_CHANGE_LOCKED', traceId: randomUUID() };
      return new Reply(403, { error, unlockedAt: new Date(lockedUntil).toISOString() });
    }
    person.nickname = people.checkNickname(body.nickname, person);
    person.nicknameChangedAt = clock.iso();
    return undefined;
  });
  // Open, because it is asked during sign-up.
  routes.get(
    `${V3}/by-nickname/:nickname`,
    ({ params }) => {
      const person = people.byNickname(params.nickname ?? '');
      if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
      return { id: person.id, nickname: person.nickname };
    },
    { open: true },
  );

  routes.put(`${V3}/activity-logs`, ({ body }) => void requireArtist(body.artistId));
  routes.post(
    `${V3}/last-viewed-artist`,
    ({ person, body }) => {
      person.lastViewedArtist = requireArtist(body.artistId).id;
    },
    { encrypted: true },
  );
};
export default users;
