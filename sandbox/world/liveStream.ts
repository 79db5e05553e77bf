import { piecesOf } from '../assets/streams';

/** Films for this have a key frame every two seconds. */
const PIECE_MS = 2000;
/** How much of what has been sent can still be fetched. */
const KEPT = 5;

interface Piece {
  film: string;
  index: number;
  /** Counts how often the clock of the pieces has begun anew. */
  round: number;
}

/**
 * A film that is broadcast without an end, on the real clock. As in any live stream (HLS) the playlist names the
 * latest pieces, and players ask for it again and again.
 */
export class LiveStream {
  private readonly startedAt = Date.now() - KEPT * PIECE_MS;
  private readonly pieces: Piece[] = [];
  /** How many there were before the first one that is kept. */
  private dropped = 0;

  constructor(private film: string) {}

  /** From the next piece on. */
  play(film: string): void {
    this.catchUp();
    this.film = film;
  }

  /** How many pieces there are by now. */
  count(): number {
    this.catchUp();
    return this.dropped + this.pieces.length;
  }

  msToNext(): number {
    return PIECE_MS - ((Date.now() - this.startedAt) % PIECE_MS);
  }

  playlist(hasEnded: boolean): string {
    if (!hasEnded) this.catchUp();
    const { pieces } = this;
    const lines = pieces.flatMap(({ film, index, round }, at) => {
      const before = pieces[at - 1];
      return [
        ...(before && before.round !== round ? ['#EXT-X-DISCONTINUITY'] : []),
        ...(before?.film === film ? [] : [`#EXT-X-MAP:URI="/assets/streams/${film}/head.mp4"`]),
        `#EXTINF:${PIECE_MS / 1000},`,
        `/assets/streams/${film}/${index}.m4s`,
      ];
    });
    return [
      '#EXTM3U',
      '#EXT-X-VERSION:7',
      `#EXT-X-TARGETDURATION:${PIECE_MS / 1000}`,
      `#EXT-X-MEDIA-SEQUENCE:${this.dropped}`,
      `#EXT-X-DISCONTINUITY-SEQUENCE:${pieces[0]?.round ?? 0}`,
      ...lines,
      ...(hasEnded ? ['#EXT-X-ENDLIST'] : []),
      '',
    ].join('\n');
  }

  private catchUp(): void {
    const due = Math.floor((Date.now() - this.startedAt) / PIECE_MS);
    while (this.dropped + this.pieces.length < due) this.add();
  }

  private add(): void {
    const last = this.pieces.at(-1);
    const goesOn = last?.film === this.film && last.index + 1 < piecesOf(this.film)!.pieces.length;
    this.pieces.push({
      film: this.film,
      index: goesOn ? last.index + 1 : 0,
      round: (last?.round ?? -1) + (goesOn ? 0 : 1),
    });
    if (this.pieces.length > KEPT) {
      this.pieces.shift();
      this.dropped += 1;
    }
  }
}
