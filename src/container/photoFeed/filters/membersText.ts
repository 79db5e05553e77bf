import type { ArtistMembers } from '@/domain/artist';

/** Names chosen members in short: the one, all as their group, or the first and how many more. */
export function membersText(
  members: readonly ArtistMembers[],
  countOfAll: number,
  groupTitle: string,
): string | undefined {
  const [first] = members;
  if (!first) return undefined;
  if (members.length === 1) return first.name;
  return members.length === countOfAll ? groupTitle : `${first.name} +${members.length - 1}`;
}
