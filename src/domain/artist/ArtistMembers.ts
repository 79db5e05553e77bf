import { mapWhole } from '../wholeRecords';
import type { ArtistMemberDto, GetArtistRes } from './records';

/** One member of an artist. */
export interface ArtistMembers extends Omit<ArtistMemberDto, 'units'> {
  units: string[];
}

/** Keeps the server's order. */
export const getArtistResToArtistMembers = ({ artistMembers }: GetArtistRes): ArtistMembers[] =>
  mapWhole(artistMembers, (member) => ({ ...member, units: member.units?.split(',') ?? [] }));
