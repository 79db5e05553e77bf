import type { SearchUserRes, UserProfileData } from '@/domain/user';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { readForm } from '../http/form';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';
import { imagesByArtist, type Person } from '../world/people';
import { visibilityOf } from '../world/visibility';

const V3 = '/bff/v3/users';

/** What people show of themselves within each artist. */
const userProfiles: Feature = ({ world, routes, url }) => {
  const { people, clock } = world;

  const personOf = (id: string | undefined): Person => {
    const person = people.byId(Number(id));
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    return person;
  };

  const profileOf = (person: Person, artistId: unknown): UserProfileData => {
    const artist = requireArtist(artistId);
    const daysSince = (time: string | undefined) =>
      time === undefined ? undefined : Math.floor((clock.now() - Date.parse(time)) / DAY);
    const followedAt = person.following[artist.id];
    const image = person.profileImages[artist.id];
    return {
      nickname: person.nickname,
      profileImageUrl: image && url + image,
      fandomName: artist.fandomName,
      followDurationDays: daysSince(followedAt),
      currentStreak: daysSince(person.backEachDaySince[artist.id] ?? followedAt),
      statusMessage: person.statusMessages[artist.id],
      address: person.address,
      createdAt: person.createdAt,
    };
  };

  routes.post(`${V3}/me/profile`, async (request) => {
    const { image } = (await readForm(request)).files;
    if (!image) throw new ApiError(400, 'VALIDATION_ERROR');
    const artist = requireArtist(request.query.get('artistId'));
    request.person.profileImages[artist.id] = world.uploads.add(image);
  });
  routes.delete(`${V3}/me/profile`, ({ person, query }) => {
    delete person.profileImages[requireArtist(query.get('artistId')).id];
  });
  routes.post(`${V3}/me/status-message`, ({ person, body }) => {
    person.statusMessages[requireArtist(body.artistId).id] = String(body.statusMessage ?? '');
  });
  routes.patch(`${V3}/me/profile-visibility`, ({ person, body }) => {
    const { artistId, ...changes } = body;
    const artist = requireArtist(artistId);
    const visibility = { ...visibilityOf(person, artist), ...changes };
    person.visibility[artist.id] = visibility;
    return visibility;
  });

  routes.get(`${V3}/search`, ({ person, query }): SearchUserRes => {
    const wanted = (query.get('nickname') ?? '').toLowerCase();
    const skip = Number(query.get('skip') ?? 0);
    const take = Number(query.get('take') ?? 100);
    const found = people.all.filter(
      (other) => other !== person && !other.banned && other.nickname.toLowerCase().includes(wanted),
    );
    const hasNext = found.length > skip + take;
    return {
      results: found.slice(skip, skip + take).map((other) => ({
        id: other.id,
        nickname: other.nickname,
        address: other.address,
        userProfiles: imagesByArtist(other, url),
      })),
      nextStartAfter: hasNext ? skip + take : null,
      hasNext,
    };
  });
  routes.get(`${V3}/:id`, ({ params, query }) =>
    profileOf(personOf(params.id), query.get('artistId')),
  );
  routes.get(`${V3}/:id/profile-visibility`, ({ params, query }) =>
    visibilityOf(personOf(params.id), requireArtist(query.get('artistId'))),
  );
};
export default userProfiles;
