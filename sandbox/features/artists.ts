import type { ArtistDto, GetArtistListRes, GetArtistRes } from '@/domain/artist';
import { contracts } from '../chain/contracts/addresses';
import type { Feature } from '../feature';
import { artists as groups, requireArtist, type ArtistGroup } from '../world/artists';

const V3 = '/bff/v3/artists';

const artists: Feature = ({ world, routes, url }) => {
  const toRecord = (artist: ArtistGroup): ArtistDto => ({
    id: artist.id,
    name: artist.id,
    title: artist.title,
    logoImageUrl: url + artist.logoImage,
    contracts: {
      Vuno: contracts.VunoV1,
      Vossel: contracts.VosselV1,
      Governor: contracts.SolvaneV1,
    },
    fandomName: artist.fandomName,
    category: artist.category,
    wasReleased: artist.wasReleased,
    vunoTokenId: artist.vunoTokenId,
    primaryImageUrl: url + artist.primaryImage,
  });

  routes.get(V3, (): GetArtistListRes => groups.map(toRecord));
  routes.get(`${V3}/:id`, ({ params }): GetArtistRes => {
    const artist = requireArtist(params.id);
    return {
      ...toRecord(artist),
      artistMembers: artist.members.map((member) => ({
        id: member.id,
        name: member.name,
        profileImageUrl: url + member.profileImage,
        artistId: artist.id,
        units: artist.title,
      })),
      snsLink: artist.snsLink,
    };
  });
  routes.post(`${V3}/:id/follow`, ({ params, person }) => {
    person.following[requireArtist(params.id).id] ??= world.clock.iso();
  });
  routes.post(`${V3}/:id/unfollow`, ({ params, person }) => {
    delete person.following[requireArtist(params.id).id];
  });
};
export default artists;
