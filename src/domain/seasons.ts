import { tavioHttpClient } from '@/core/api';

export interface SeasonDto {
  title: string;
  primaryColor: string;
  /** Whether its cards can be traded by luck. */
  spinable: boolean;
  startDate: string;
  endDate: string;
}

type Dates = 'startDate' | 'endDate';

/** Cards, grids and rankings of an artist belong to one; its title names it. */
export type Season = Omit<SeasonDto, Dates> & Record<Dates, Date>;

export interface SeasonsRes {
  seasons: SeasonDto[];
  currentSeason: SeasonDto;
}

/** The server's operations on the seasons of an artist. */
export const getSeason = () => ({
  seasonControllerGetSeasonsByArtistV4: (artistId: string) =>
    tavioHttpClient<SeasonsRes>({
      method: 'GET',
      url: `/bff/v4/seasons/${encodeURIComponent(artistId)}`,
    }),
});

export const seasonDetailDtoSeason = <Dto extends Pick<SeasonDto, Dates>>(
  season: Dto,
): Omit<Dto, Dates> & Pick<Season, Dates> => ({
  ...season,
  startDate: new Date(season.startDate),
  endDate: new Date(season.endDate),
});

export interface SeasonEntry {
  /** What follows the season's name, from its first digit on. */
  key: string;
  /** The whole title. */
  original: string;
}

const NAME_AND_NUMBER = /^([a-z]+)\s*(\d.*)$/is;

/** Parts a season's title, such as "Aurora02", into its name and its number, if it has both. */
export function splitAlphaNumeric(title: string): [name: string, number: string | undefined] {
  const [, name = title, number] = NAME_AND_NUMBER.exec(title) ?? [];
  return [name, number];
}

/** The numbers under each season name. Names keep the order of the titles, numbers stand in reverse. */
export function getSeasonMap(titles: readonly string[]): Map<string, SeasonEntry[]> {
  const seasons = new Map<string, SeasonEntry[]>();
  for (const original of titles) {
    const [name, key] = splitAlphaNumeric(original);
    const entries = seasons.get(name) ?? [];
    seasons.set(name, key === undefined ? entries : [{ key, original }, ...entries]);
  }
  return seasons;
}
