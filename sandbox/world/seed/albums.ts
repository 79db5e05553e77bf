/*
 * Holds the albums and the serial codes that the sandbox starts with. Songs are written as short
 * tuples, one list per disc, and tracksOf turns them into tracks with ids and numbers while the
 * module loads. Codes point to an album by its hid, and by email to whoever has registered them.
 */
import type { AlbumTrackRes } from '@/domain/albums';
import type { AlbumCover } from '../../assets/albumCovers';
import type { Tune } from '../../assets/music';
import type { LocalText } from '../../http/language';

export interface AlbumTrack extends Omit<AlbumTrackRes, 'title'> {
  title: LocalText;
  tune: Tune;
}

/**
 * Ages rise within one artist, not over the whole list: 30, 380 and 900 for vellora, then 120 for
 * ondrel.
 */
export interface Album {
  hid: string;
  artistId: string;
  title: LocalText;
  cover: AlbumCover;
  /** Since how many days it has been out. */
  age: number;
  /**
   * May be empty, as it is for vellora-first-light.
   */
  tracks: readonly AlbumTrack[];
}

/**
 * tracksOf derives the rest from the position: the second song on the second disc of aurora gets
 * the hid aurora-202 and trackNo 2. Moving a song therefore changes its hid, and trackNo alone
 * doesn't tell two discs apart.
 */
type Song = readonly [title: LocalText, seconds: number, tune: Tune];

/** Each disc counts its tracks anew. */
const tracksOf = (hid: string, ...discs: readonly Song[][]): AlbumTrack[] =>
  discs.flatMap((songs, disc) =>
    songs.map(([title, duration, tune], at) => ({
      hid: `${hid}-${disc + 1}${String(at + 1).padStart(2, '0')}`,
      trackNo: at + 1,
      title,
      duration,
      tune,
    })),
  );

/** Newest first. */
export const albums: readonly Album[] = [
  {
    hid: 'vellora-mirage',
    artistId: 'vellora',
    title: { en: 'Mirage', ko: '미라지' },
    cover: 'mirage',
    age: 30,
    tracks: tracksOf('mirage', [
      [{ en: 'Mirage', ko: '신기루' }, 96, 'mirage'],
      [{ en: 'Tide', ko: '밀물' }, 108, 'tide'],
      [{ en: 'Rain Check', ko: '비 오는 날의 약속' }, 90, 'mirage'],
      [
        {
          en: 'The Last Train Leaves Without Us (and We Don’t Mind at All)',
          ko: '우리를 두고 떠난 막차는 조금도 아쉽지 않아서 괜찮아',
        },
        84,
        'lantern',
      ],
      [{ en: 'Paper Lantern', ko: '종이등' }, 96, 'lantern'],
      [{ en: 'Second Floor', ko: '이층' }, 72, 'tide'],
      [{ en: 'Sugar on the Moon', ko: '달에 뿌린 설탕' }, 75, 'mirage'],
      [{ en: 'Off-Key', ko: '음이탈' }, 90, 'tide'],
      [{ en: 'Say It Slower', ko: '천천히 말해 줘' }, 72, 'lantern'],
      [{ en: 'Mirage (Piano)', ko: '신기루 (피아노)' }, 96, 'lantern'],
    ]),
  },
  {
    hid: 'vellora-aurora',
    artistId: 'vellora',
    title: { en: 'Aurora, the Concert', ko: '오로라 콘서트 실황' },
    cover: 'aurora',
    age: 380,
    tracks: tracksOf(
      'aurora',
      [
        [{ en: 'Doors Open', ko: '입장' }, 48, 'lantern'],
        [{ en: 'Aurora', ko: '오로라' }, 90, 'tide'],
        [{ en: 'Snowblind', ko: '눈부신 눈' }, 75, 'mirage'],
      ],
      [
        [{ en: 'Encore', ko: '앙코르' }, 90, 'tide'],
        [{ en: 'Goodnight, Lorelight', ko: '잘 자, 로어라이트' }, 72, 'lantern'],
      ],
    ),
  },
  {
    hid: 'vellora-first-light',
    artistId: 'vellora',
    title: { en: 'First Light', ko: '첫 빛' },
    cover: 'first-light',
    age: 900,
    tracks: [],
  },
  {
    hid: 'ondrel-harbour',
    artistId: 'ondrel',
    title: { en: 'Harbour', ko: '항구' },
    cover: 'harbour',
    age: 120,
    tracks: tracksOf('harbour', [
      [{ en: 'Harbour', ko: '항구' }, 90, 'tide'],
      [{ en: 'All Night on the Pier', ko: '밤새 부두에서' }, 624, 'lantern'],
      [{ en: 'Rope and Salt', ko: '밧줄과 소금' }, 75, 'mirage'],
    ]),
  },
];

interface AlbumCode {
  /** Printed on the album's back. */
  serial: string;
  /**
   * The hid of one of the albums. It is a plain string, so the compiler won't notice a code whose
   * album has been renamed.
   */
  album: string;
  /** Who has registered it. */
  email?: string;
}

/**
 * Mirage 0002 and 0003 are registered to nobody, the other three to the fan or the collector.
 */
export const albumCodes: readonly AlbumCode[] = [
  { serial: 'MLDX-MIRAGE-0001', album: 'vellora-mirage', email: 'fan@tavio.test' },
  { serial: 'MLDX-MIRAGE-0002', album: 'vellora-mirage' },
  { serial: 'MLDX-MIRAGE-0003', album: 'vellora-mirage' },
  { serial: 'MLDX-MIRAGE-0004', album: 'vellora-mirage', email: 'collector@tavio.test' },
  { serial: 'MLDX-AURORA-0001', album: 'vellora-aurora', email: 'fan@tavio.test' },
];
