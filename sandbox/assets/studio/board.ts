/*
 * Turns an order for a picture into finished image data. An order's `kind` tells which other
 * fields it has and which drawing function `draw` calls. `print` has the picture drawn once, then
 * scales it onto a fresh sheet for each print, where it may be cut or get words, and encodes that
 * sheet. The orders carry no pixel width of the result: it comes from the widest print.
 */
import type { AlbumCover } from '../albumCovers';
import type { BadgePicture } from '../badgePictures';
import type { NewsPicture } from '../newsPictures';
import type { VotePicture } from '../votePictures';
import { layer, type Pen } from './brush';
import { drawAlbumCover } from './albumCovers';
import { drawBadge, drawDigits, drawKeepsake, drawTitles } from './badges';
import { drawEmblem, drawGroup, drawHeader, drawNobody, drawSwitch } from './banners';
import { drawBand, drawCardBack, drawCode } from './cardBack';
import { drawCardFront, type Printing } from './cardFront';
import type { CardSubject } from './cardStock';
import { drawClip, type ClipName } from './clips';
import { drawFeature } from './features';
import { drawFanPhoto } from './fanPhotos/album';
import { drawLibraryPhoto, type LibraryPhoto } from './fanPhotos/library';
import { drawGift, drawMissedCard } from './gifts';
import { drawEditionIcon, drawGridShare, type GridShape } from './gridPictures';
import type { ShowName } from './live/programme';
import { drawShow } from './live/shows';
import { drawNewsPicture } from './newsShots';
import { drawPackPicture, type PackSubject } from './packs';
import { drawPhoto } from './photos';
import { drawAvatar } from './portraits';
import { drawFrame, type FrameOrder } from './reels';
import { drawSlide, type slides } from './slides';
import { drawSnapshot } from './snapshots/album';
import { drawViewfinder, type ViewfinderSide } from './viewfinder';
import {
  drawVoteGuide,
  writeVoteGuide,
  type VoteGuideOrder,
  type VoteGuideWords,
} from './voteGuide';
import { drawVotePicture } from './voteShots';

/** One picture to draw, as the render script asks the page for it. */
export type Order =
  | ({ kind: 'front'; card: CardSubject } & Printing)
  | { kind: 'code'; artist: string; colour: string }
  | { kind: 'back'; card: Omit<CardSubject, 'member' | 'no' | 'colour'> }
  | { kind: 'band'; artist: string; colour: string }
  | { kind: 'avatar'; member: string; series: string }
  | {
      /**
       * These four share one form. `draw` passes the members on for the switch and the group; the
       * header and the emblem are drawn without them.
       */
      kind: 'switch' | 'header' | 'group' | 'emblem';
      artist: string;
      members: string[];
      series: string;
    }
  | { kind: 'slide'; name: keyof typeof slides; cards: Record<string, CardSubject> }
  | { kind: 'feature'; name: string; cards: Record<string, CardSubject> }
  | ({ kind: 'frame'; cards: Record<string, CardSubject> } & FrameOrder)
  | ({ kind: 'voteGuide'; cards: Record<string, CardSubject> } & VoteGuideOrder)
  | { kind: 'edition'; shape: GridShape; colour: string }
  | { kind: 'share'; reward: CardSubject; around: CardSubject[] }
  | { kind: 'photo'; name: string; width: number; height: number }
  | {
      /**
       * The size here, like width and height in a photo, post or snapshot, describes the picture
       * itself. The pixels to draw it with are a separate argument.
       */
      kind: 'library';
      name: LibraryPhoto;
      size: readonly [number, number];
      cards: Record<string, CardSubject>;
    }
  | {
      kind: 'post';
      name: string;
      width: number;
      height: number;
      cards: Record<string, CardSubject>;
    }
  | { kind: 'clip'; name: ClipName; time: number }
  | { kind: 'snapshot'; name: string; width: number; height: number }
  | { kind: 'show'; name: ShowName; time: number }
  | { kind: 'pack'; pack: PackSubject }
  | { kind: 'vote'; name: VotePicture }
  | { kind: 'news'; name: NewsPicture }
  | { kind: 'badge' | 'keepsake'; badge: BadgePicture }
  | { kind: 'album'; name: AlbumCover; isSleeve?: boolean }
  | { kind: 'digits' }
  | { kind: 'titles'; titles: readonly string[] }
  | { kind: 'viewfinder'; side: ViewfinderSide }
  | { kind: 'gift' | 'missed'; category: 'A' | 'B' }
  | { kind: 'nobody' };

/**
 * `quality` goes to toDataURL, which heeds it for webp and jpeg between 0 and 1 and ignores it for
 * png.
 */
export interface Print {
  width: number;
  type: 'image/webp' | 'image/png' | 'image/jpeg';
  quality: number;
  /** The part of the picture that is printed: where it begins, and its height for a width of 1. */
  cut?: { top: number; shape: number };
  /** Written on this print alone. */
  words?: VoteGuideWords;
}

function draw(order: Order, width: number): Pen {
  // There is no default, so with strict checks a new kind in Order doesn't compile until it has a
  // case here.
  switch (order.kind) {
    case 'front':
      // The order itself serves as the Printing, since a front order carries those fields next to
      // its card.
      return drawCardFront(width, order.card, order);
    case 'back':
      return drawCardBack(width, order.card);
    case 'code':
      return drawCode(width, order.artist, order.colour);
    case 'band':
      return drawBand(width, order.artist, order.colour);
    case 'avatar':
      return drawAvatar(width, order.member, order.series);
    case 'switch':
      return drawSwitch(width, order.artist, order.members, order.series);
    case 'header':
      return drawHeader(width, order.artist, order.series);
    case 'group':
      return drawGroup(width, order.artist, order.members, order.series);
    case 'emblem':
      return drawEmblem(width, order.artist, order.series);
    case 'slide':
      // Cards are handed over as a lookup by id. The `!` checks nothing when the code runs: an id
      // that the order's cards lack gives undefined, so the order must bring all the cards its
      // picture asks for.
      return drawSlide(width, order.name, (id) => order.cards[id]!);
    case 'feature':
      return drawFeature(width, order.name, (id) => order.cards[id]!);
    case 'frame':
      return drawFrame(width, order, (id) => order.cards[id]!);
    case 'voteGuide':
      return drawVoteGuide(width, order, (id) => order.cards[id]!);
    case 'edition':
      return drawEditionIcon(width, order.shape, order.colour);
    case 'share':
      return drawGridShare(width, order.reward, order.around);
    case 'photo':
      return drawPhoto(order.name, order.width, order.height, width);
    case 'library':
      return drawLibraryPhoto(order.name, order.size, width, order.cards);
    case 'post':
      return drawFanPhoto(order.name, order.width, order.height, width, order.cards);
    case 'clip':
      return drawClip(order.name, order.time, width);
    case 'snapshot':
      return drawSnapshot(order.name, order.width, order.height, width);
    case 'show':
      return drawShow(order.name, order.time, width);
    case 'pack':
      return drawPackPicture(width, order.pack);
    case 'vote':
      return drawVotePicture(order.name, width);
    case 'news':
      return drawNewsPicture(order.name, width);
    case 'album':
      return drawAlbumCover(order.name, width, order.isSleeve);
    case 'badge':
      return drawBadge(width, order.badge);
    case 'keepsake':
      return drawKeepsake(width, order.badge);
    case 'digits':
      // The two text strips take no width, as their size follows from their signs or titles.
      // `print` still scales them to the width of the print.
      return drawDigits();
    case 'titles':
      return drawTitles(order.titles);
    case 'viewfinder':
      return drawViewfinder(order.side, width);
    case 'gift':
      return drawGift(width, order.category);
    case 'missed':
      return drawMissedCard(width, order.category);
    case 'nobody':
      return drawNobody(width);
  }
}

/** Photos that are large enough as they are, and slow to draw. */
const asLargeAsPrinted = new Set<Order['kind']>(['post', 'library', 'show', 'snapshot']);

/** Draws once, larger than most prints, and gives each print as a data address. */
export function print(order: Order, prints: readonly Print[]): string[] {
  // Needs at least one print: for an empty list Math.max gives -Infinity, and that would be the
  // width to draw with.
  const widest = Math.max(...prints.map(({ width }) => width));
  // For prints of 320 and 640 the picture is asked for at 1280, so even the largest is scaled
  // down. A kind in the set above is asked for at 640.
  const original = draw(order, asLargeAsPrinted.has(order.kind) ? widest : widest * 2).canvas;
  return prints.map(({ width, type, quality, cut, words }) => {
    // The height comes from the sheet that was really drawn, so proportions hold whatever size the
    // drawing function chose: 1280 by 1600 becomes 320 by 400.
    const height = Math.round((original.height / original.width) * width);
    // `shape` is a share of the width, but `top` is a share of the whole picture's height. With a
    // width of 320, a height of 400, a top of 0.25 and a shape of 0.5, the sheet is 160 high and
    // the picture is moved up by 100, so its rows from 100 to 260 are printed.
    const sheet = layer(width, cut ? Math.round(width * cut.shape) : height);
    sheet.imageSmoothingQuality = 'high';
    sheet.drawImage(original, 0, cut ? -cut.top * height : 0, width, height);
    // Written after scaling and on this sheet alone, so prints with different words can share one
    // original. Words given with another kind of order are passed over; the test of `kind` also
    // tells the compiler which order this is.
    if (words && order.kind === 'voteGuide') writeVoteGuide(sheet, order, words);
    // A browser that can't encode the wanted type gives a png instead, which shows in the
    // beginning of the address.
    return sheet.canvas.toDataURL(type, quality);
  });
}
