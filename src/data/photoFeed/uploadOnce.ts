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
 * Sends a new post as often as it takes, and has it posted once. When an answer got lost, the photo may be in
 * the feed already: then the fan has a newer post than before.
 */
export function uploadOnce() {
  /** The newest own post before an upload that nobody has answered. */
  let lostAfter: number | undefined;

  return async (mimora: NewMimora & { artistId: string }): Promise<PostRecord> => {
    const before = await newestOwnPost(mimora.artistId);
    const isPosted = before !== undefined && lostAfter !== undefined && before.id > lostAfter;
    lostAfter = undefined;
    if (isPosted) return before;

    try {
      const headers = getLanguageHeader();
      return (await getMimora().mimoraControllerCreateMimora(mimora, headers)).data;
    } catch (failure) {
      if (!isOutage(failure)) throw failure;
      const idBefore = before?.id ?? 0;
      const newest = await newestOwnPost(mimora.artistId).catch(() => undefined);
      if (newest && newest.id > idBefore) return newest;
      lostAfter = idBefore;
      throw failure;
    }
  };
}
