import { isOutage } from '@/core/api';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { untilAnswered } from '@/data/purchases/untilAnswered';
import type { LogParams } from '@/navigation/main/params/common';
import type { LiveMomentArtist } from '@/navigation/main/params/live';
import { photoPicker } from '@/platform/photoPicker';
import { inOrder } from '@/utils/inOrder';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { withinTime } from '@/utils/withinTime';
import {
  momentCountQuery,
  readMomentCount,
  readMomentPoints,
  usePostLiveMoment,
} from './momentQueries';
import { sentMoments, type PicturedMoment } from './sentMoments';

interface MomentOrder extends LiveMomentArtist {
  /** In points. */
  price: number;
  logParams: LogParams;
  /** Takes the picture: a PNG in Base64. */
  capture: () => Promise<string>;
}

type Purchase =
  | { type: 'bought'; moment: PicturedMoment }
  /** Nothing was charged now. */
  | { type: 'points missing' | 'made elsewhere' };

/** Two pages of one broadcast must not both find that there is no moment yet. */
const alone = inOrder();

const refreshPoints = () =>
  void getQueryClient().invalidateQueries({ queryKey: QUERY_KEYS.point.all });

/**
 * Buys the one moment that a fan can have of a broadcast. Whether the server has it is never guessed: it is
 * asked before, and again when the purchase seems to have failed.
 */
export function useBuyMoment() {
  const { postLiveMoment } = usePostLiveMoment();

  async function send(moment: PicturedMoment): Promise<void> {
    const { liveSessionId, name, uri } = moment;
    try {
      const file = await photoPicker.toFile({ uri, name, type: 'image/png' });
      await postLiveMoment({ liveSessionId, addLiveSessionMomentReq: { file } });
    } catch (failure) {
      // There was none before, so one that is there now is this one, whatever went wrong. Even a refusal
      // tells nothing: networks send a request again by themselves when its answer got lost.
      if ((await untilAnswered(() => readMomentCount(liveSessionId))) > 0) return;
      // Without an answer it may still arrive.
      if (!isOutage(failure)) await sentMoments.take(moment);
      throw failure;
    }
  }

  return {
    /** Rejects when nothing was bought, or nobody can tell yet; then it can be called again. */
    buyMoment: ({ price, logParams, capture, ...artistInfo }: MomentOrder) =>
      alone(async (): Promise<Purchase> => {
        const { liveSessionId, artistId } = artistInfo;
        const [count, points] = await Promise.all([
          readMomentCount(liveSessionId),
          readMomentPoints(artistId),
        ]);
        // First of all: who has paid for it may have too few points for another.
        if (count > 0) {
          const moment = await sentMoments.find(liveSessionId);
          return moment ? { type: 'bought', moment } : { type: 'made elsewhere' };
        }
        if (points < price) return { type: 'points missing' };

        const sentAt = Date.now();
        const picture = await withinTime(capture(), TIME_LIMIT.acting);
        const name = `live_vossel_${sentAt}.png`;
        const uri = `data:image/png;base64,${picture}`;
        const moment = { ...artistInfo, name, sentAt, logParams, uri };
        await sentMoments.keep(moment);
        await send(moment);
        void getQueryClient().invalidateQueries(momentCountQuery(liveSessionId));
        refreshPoints();
        return { type: 'bought', moment };
      }),

    /** The moment that the fan has paid for and not seen. */
    findUnseenMoment: (liveSessionId: number) =>
      alone(async (): Promise<PicturedMoment | undefined> => {
        const moment = await sentMoments.find(liveSessionId);
        if (!moment) return undefined;
        if ((await readMomentCount(liveSessionId)) > 0) {
          refreshPoints();
          return moment;
        }
        // What has not arrived by now never will.
        if (Date.now() - moment.sentAt > TIME_LIMIT.uploading) await sentMoments.take(moment);
        return undefined;
      }),
  };
}
