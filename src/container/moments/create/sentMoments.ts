import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '@/data';
import type { LogParams } from '@/navigation/main/params/common';
import type { LiveMomentArtist } from '@/navigation/main/params/live';
import { files } from '@/platform/files';

/** A moment that the server may have, while the fan has yet to see that they got it. */
export interface SentMoment extends LiveMomentArtist {
  /** Of its picture. */
  name: string;
  sentAt: number;
  /** What analytics are told about it. */
  logParams: LogParams;
}

/** Together with the picture, a PNG as a data address. */
export interface PicturedMoment extends SentMoment {
  uri: string;
}

const FOLDER = `${files.documentsFolder}/tavio/moments`;

const list = lastingList<SentMoment>(ASYNC_STORAGE_KEY.SentMoments, ({ liveSessionId, name }) =>
  Boolean(liveSessionId && name),
);

/** What gives a fan the moment they have paid for when its answer got lost, or the app was closed. */
export const sentMoments = {
  /**
   * Before the moment is sent; it takes the place of the broadcast's former one. Without it a fan could pay
   * and see nothing, so a phone that can't store it rejects.
   */
  async keep({ uri, ...moment }: PicturedMoment): Promise<void> {
    await files.write(`${FOLDER}/${moment.name}`, uri);
    const needed = new Set<string>();
    await list.change((all, owner) => {
      const others = all.filter(
        (one) => one.owner !== owner || one.liveSessionId !== moment.liveSessionId,
      );
      const kept = [...others, { ...moment, owner }];
      kept.forEach(({ name }) => needed.add(name));
      return kept;
    });
    const isStored = (await list.own()).some(({ name }) => name === moment.name);
    if (!isStored) throw new Error('The phone could not note the moment');

    const pictures = await files.list(FOLDER);
    const spare = pictures.filter((name) => !needed.has(name));
    await Promise.all(spare.map((name) => files.remove(`${FOLDER}/${name}`)));
  },

  /** The broadcasts that whoever is signed in has made one of. */
  sessions: async (): Promise<number[]> =>
    (await list.own()).map(({ liveSessionId }) => liveSessionId),

  /** Of whoever is signed in. */
  async find(liveSessionId: number): Promise<PicturedMoment | undefined> {
    const moment = (await list.own()).find((one) => one.liveSessionId === liveSessionId);
    if (!moment) return undefined;
    const path = `${FOLDER}/${moment.name}`;
    return (await files.exists(path)) ? { ...moment, uri: await files.readText(path) } : undefined;
  },

  /** Tells whether it was still there: of several pages that end with the same moment, one shows it. */
  async take({ name }: SentMoment): Promise<boolean> {
    let isThere = false;
    await list.change((all) => {
      const others = all.filter((one) => one.name !== name);
      isThere = others.length < all.length;
      return others;
    });
    await files.remove(`${FOLDER}/${name}`);
    return isThere;
  },
};
