import type { EditionDto } from '@/domain/grids';
import type { Feature } from '../feature';
import { textFor, type LocalText } from '../http/language';
import { requireArtist } from '../world/artists';
import { editions as all } from '../world/seed/editions';

const slotsText = (count: number): LocalText => ({
  en: `${count} slots`,
  ko: `슬롯 ${count}개`,
  ja: `${count}スロット`,
  'zh-cn': `${count}个卡槽`,
  'zh-tw': `${count}個卡槽`,
});

/** The series of grids that an artist has opened. */
const editions: Feature = ({ world, routes, url }) => {
  routes.get('/bff/v4/editions', (request): { editions: EditionDto[] } => {
    const artist = requireArtist(request.query.get('artistId'));
    const completions = world.grids.of(request.person);
    return {
      editions: all
        .filter(({ artistId }) => artistId === artist.id)
        .map((edition, order) => ({
          id: edition.id,
          title: textFor(request, edition.title),
          slots: textFor(
            request,
            slotsText(edition.slots.length * (edition.kind === 'Unit' ? 2 : 1)),
          ),
          season: {
            ...artist.seasons.find(({ title }) => title === edition.season)!,
            image: url + artist.logoImage,
          },
          image: `${url}/assets/edition-${edition.id}.png`,
          order,
          createdAt: world.grids.createdAt(edition),
          status: {
            completedGrids: completions.filter(({ grid }) => grid.edition === edition).length,
          },
          rewardType: edition.kind,
        })),
    };
  });
};
export default editions;
