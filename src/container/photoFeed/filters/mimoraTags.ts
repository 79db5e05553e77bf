import type { MimoraTagFilter } from '@/domain/photoFeed';

interface TagChoice {
  /** All groups that there are. */
  groups: readonly MimoraTagFilter[];
  /** Those that are switched on. */
  selected: readonly MimoraTagFilter[];
  /** Only what its uploader has made. */
  isSelfMade: boolean;
}

/** The groups that the feed is narrowed down to; none when it shows everything. */
export const chosenGroups = ({ groups, selected, isSelfMade }: TagChoice) =>
  selected.length === 0 && isSelfMade ? groups : selected;

/** The tags that posts may have. Nothing when any will do, and an empty list when none is left. */
export function chosenTagIds(choice: TagChoice): number[] | undefined {
  if (choice.selected.length === 0 && !choice.isSelfMade) return undefined;
  return chosenGroups(choice)
    .flatMap(({ tags }) => tags)
    .filter(({ isCreatedByMySelf }) => isCreatedByMySelf || !choice.isSelfMade)
    .map(({ id }) => id);
}

/** Switches a group on or off. */
export function toggleGroup(
  selected: readonly MimoraTagFilter[],
  group: MimoraTagFilter,
): MimoraTagFilter[] {
  const others = selected.filter(({ content }) => content !== group.content);
  return others.length < selected.length ? others : [...selected, group];
}
