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
