import type { Writable } from 'node:stream';
import type { Page } from 'playwright-core';
import type * as Board from './board';

export interface Reel {
  seconds: number;
  /** Pictures for a second. */
  rate: number;
  width: number;
  /** The picture after so many seconds. */
  order: (time: number) => Board.Order;
}

/** Writes a film's pictures one after the other, while the pages already draw the next ones. */
export async function feed(
  sink: Writable,
  pages: readonly Page[],
  { seconds, rate, width, order }: Reel,
) {
  const draw = async (frame: number) => {
    const [picture] = await pages[frame % pages.length]!.evaluate(
      async ([path, picked, prints]) =>
        ((await import(path)) as typeof Board).print(picked, prints),
      [
        '/studio/board',
        order(frame / rate),
        [{ width, type: 'image/jpeg', quality: 0.96 }],
      ] as const,
    );
    return Buffer.from(picture!.split(',')[1]!, 'base64');
  };
  const frames = Math.round(seconds * rate);
  const ahead = Array.from({ length: Math.min(frames, pages.length) }, (_, frame) => draw(frame));
  for (let frame = 0; frame < frames; frame += 1) {
    const picture = await ahead.shift()!;
    if (frame + pages.length < frames) ahead.push(draw(frame + pages.length));
    if (!sink.write(picture)) await new Promise((resolve) => sink.once('drain', resolve));
  }
  sink.end();
}
