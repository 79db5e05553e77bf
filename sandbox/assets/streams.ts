import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Asset } from './asset';

// A long film reaches its viewers as a playlist (HLS) of short pieces, so that they can begin at once and skip to
// any place. The pieces are cut here from one fragmented MP4, which has a fragment for each.

const videos = join(dirname(fileURLToPath(import.meta.url)), 'videos/');

/** Films for this are encoded with a key frame every so often, and a length that it divides. */
const PIECE_SECONDS = 4;

interface Pieces {
  /** What a player has to know before any piece. */
  head: Buffer;
  pieces: Buffer[];
}

const known = new Map<string, Pieces>();

function cut(film: Buffer): Pieces {
  const starts: number[] = [];
  let end = film.length;
  for (let at = 0; at < film.length; at += film.readUInt32BE(at)) {
    const box = film.toString('latin1', at + 4, at + 8);
    if (box === 'moof') starts.push(at);
    if (box === 'mfra') end = at;
  }
  return {
    head: film.subarray(0, starts[0]),
    pieces: starts.map((start, index) => film.subarray(start, starts[index + 1] ?? end)),
  };
}

/** The pieces of `videos/<name>.mp4`, or nothing when there is no such film. */
export function piecesOf(name: string): Pieces | undefined {
  const file = `${videos}${name}.mp4`;
  if (!known.has(name) && existsSync(file)) known.set(name, cut(readFileSync(file)));
  return known.get(name);
}

function playlist(name: string, count: number, rounds: number): string {
  const round = Array.from({ length: count }, (_, index) => [
    `#EXTINF:${PIECE_SECONDS},`,
    `${name}/${index}.m4s`,
  ]).flat();
  return [
    '#EXTM3U',
    '#EXT-X-VERSION:7',
    `#EXT-X-TARGETDURATION:${PIECE_SECONDS}`,
    '#EXT-X-PLAYLIST-TYPE:VOD',
    `#EXT-X-MAP:URI="${name}/head.mp4"`,
    // The clock of the pieces begins anew with each round.
    ...Array.from({ length: rounds }, (_, index) =>
      index > 0 ? ['#EXT-X-DISCONTINUITY', ...round] : round,
    ).flat(),
    '#EXT-X-ENDLIST',
    '',
  ].join('\n');
}

/** "replay-ilvane-90.m3u8" plays the film ninety times, one after another. */
export function stream(path: string): Asset | null {
  const [, list, rounds] = /^\/assets\/streams\/([\w-]+)-(\d{1,3})\.m3u8$/.exec(path) ?? [];
  const [, film, piece] = /^\/assets\/streams\/([\w-]+)\/(head\.mp4|\d+\.m4s)$/.exec(path) ?? [];
  const name = list ?? film;
  const found = name && piecesOf(name);
  if (!found) return null;
  if (list) {
    const body = playlist(list, found.pieces.length, Number(rounds));
    return { type: 'application/vnd.apple.mpegurl', body };
  }
  const body = piece === 'head.mp4' ? found.head : found.pieces[parseInt(piece!)];
  return body ? { type: 'video/mp4', body } : null;
}
