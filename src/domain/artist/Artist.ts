import type { ArtistDto, GetArtistListRes } from './records';

export interface Artist extends Pick<
  ArtistDto,
  | 'id'
  | 'name'
  | 'title'
  | 'fandomName'
  | 'category'
  | 'wasReleased'
  | 'vunoTokenId'
  | 'primaryImageUrl'
> {
  logoImgUrl: string;
  vunoAddress: string;
  vosselAddress: string;
  governorAddress: string;
}

/** Keeps the server's order, which decides the artist shown first and the position that events report. */
export const getArtistListResToArtist = (list: GetArtistListRes): Artist[] =>
  list.map((artist) => ({
    id: artist.id,
    name: artist.name,
    title: artist.title,
    logoImgUrl: artist.logoImageUrl,
    vunoAddress: String(artist.contracts?.Vuno ?? ''),
    vosselAddress: String(artist.contracts?.Vossel ?? ''),
    governorAddress: String(artist.contracts?.Governor ?? ''),
    fandomName: artist.fandomName,
    category: artist.category,
    wasReleased: artist.wasReleased,
    vunoTokenId: artist.vunoTokenId,
    primaryImageUrl: artist.primaryImageUrl,
  }));
