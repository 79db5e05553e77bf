import { getLanguageHeader, isOutage } from '@/core/api';
import { getMimora, type NewMimora, type PostRecord } from '@/domain/photoFeed';

async function newestOwnPost(artistId: string): Promise<PostRecord | undefined> {
  const { data } = await getMimora().mimoraControllerGetOwnedMimoras(
    { artistId, limit: 1, seekDirection: 'before_than', sort: 'desc', includeFromPost: false },
    getLanguageHeader(),
  );
  return data[0];
}

/**
 * Sends one new post as often as it takes, and has it posted once. When an answer got lost, the photo may be
 * in the feed already: then the fan has a newer post than before.
 */
export function uploadOnce() {
  /** The newest own post before an upload that nobody has answered. */
  let newestBefore: number | undefined;

  return async (mimora: NewMimora & { artistId: string }): Promise<PostRecord> => {
    const arrived = async () => {
      const newest = await newestOwnPost(mimora.artistId);
      const id = newest?.id ?? 0;
      if (newest && newestBefore !== undefined && id > newestBefore) return newest;
      newestBefore = id;
      return undefined;
    };

    const earlier = await arrived();
    if (earlier) return earlier;
    try {
      const headers = getLanguageHeader();
      return (await getMimora().mimoraControllerCreateMimora(mimora, headers)).data;
    } catch (failure) {
      if (isOutage(failure)) {
        const posted = await arrived().catch(() => undefined);
        if (posted) return posted;
      } else {
        newestBefore = undefined;
      }
      throw failure;
    }
  };
}
