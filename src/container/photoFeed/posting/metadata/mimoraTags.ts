import type { GetMimoraTagsRes, MimoraTag } from '@/domain/photoFeed';

/** Where a photo can come from, with the types of photos that come from there. */
export type MimoraSource = GetMimoraTagsRes[number];

/** The types within a source keep the server's order. */
export const sourcesInOrder = (sources: GetMimoraTagsRes): MimoraSource[] =>
  [...sources].sort((one, other) => one.tag.displayOrder - other.tag.displayOrder);

/** A type's name for events, where it stands beside its source's. */
export const typeKeyOf = (type: MimoraTag, source: MimoraSource | undefined): string =>
  type.aliasKey.replace(source?.tag.aliasKey ?? '', '').replace(/^_+|_+$/g, '');
