/*
 * Puts together what a person has done with one artist from three sources: card moves, completed
 * grids and votes. entriesOf brings them into one shape, Entry, with the time in milliseconds, so
 * that the route can filter and sort them alike. Title and icon are added last, from tables keyed
 * by kind. Nothing is stored here; the list is built anew for each request.
 */
import { ActivityControllerHistoryHistoryType as types } from '@/constants/serverEnumerations';
import type { ActivityHistoryItem } from '@/domain/activity';
import { historyIcon, type HistoryIcon } from '../assets/historyIcons';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor, type LocalText } from '../http/language';
import type { ApiRequest } from '../http/router';
import type { ArtistGroup } from '../world/artists';
import { isPurchase, type CardMove } from '../world/cardMoves';
import type { Person } from '../world/people';
import { requireShown } from '../world/visibility';

/**
 * The two left out are filters that a phone may ask for, not things that happen, so they need no
 * title or icon.
 */
type Kind = Exclude<types, 'all' | 'vossel_all'>;

const titles: Readonly<Record<Kind, LocalText>> = {
  vossel_purchase: {
    en: 'Vossel purchased',
    ko: 'Vossel 구매',
    ja: 'Vossel購入',
    'zh-cn': '购买Vossel',
    'zh-tw': '購買Vossel',
  },
  vossel_receive: {
    en: 'Vossel received',
    ko: 'Vossel 받음',
    ja: 'Vossel受け取り',
    'zh-cn': '收到Vossel',
    'zh-tw': '收到Vossel',
  },
  vossel_send: {
    en: 'Vossel sent',
    ko: 'Vossel 보냄',
    ja: 'Vossel送付',
    'zh-cn': '发送Vossel',
    'zh-tw': '傳送Vossel',
  },
  grid_complete: {
    en: 'Grid completed',
    ko: 'Grid 완성',
    ja: 'Grid完成',
    'zh-cn': '完成Grid',
    'zh-tw': '完成Grid',
  },
  solvane_vote: {
    en: 'Solvane vote',
    ko: 'Solvane 투표',
    ja: 'Solvane投票',
    'zh-cn': 'Solvane投票',
    'zh-tw': 'Solvane投票',
  },
};
/**
 * As a Record over Kind, this table and the one above fail to compile if a kind is added without
 * an entry.
 */
const icons: Readonly<Record<Kind, HistoryIcon>> = {
  vossel_purchase: 'purchase',
  vossel_receive: 'receive',
  vossel_send: 'send',
  grid_complete: 'grid',
  solvane_vote: 'vote',
};

interface Entry extends Pick<ActivityHistoryItem, 'body' | 'caption'> {
  kind: Kind;
  /**
   * Milliseconds since 1970, as Date.parse gives them; turned back into ISO text when sent.
   */
  at: number;
}

/** What fans have done, one thing after the other. */
const history: Feature = ({ world, routes, url }) => {
  const cardEntry = (move: CardMove, person: Person): Entry => {
    const { member, collectionNo, season } = move.card.collection;
    // Addresses may differ in upper and lower case, so both sides are lowered. A move without a
    // sender is not sent by the person and counts as bought or received.
    const isSent = move.from?.toLowerCase() === person.address.toLowerCase();
    // The other side of the move: the receiver if the person sent the card, otherwise the sender.
    const other = world.people.byAddress((isSent ? move.to : move.from)?.toLowerCase() ?? '');
    // Sending is tested first, so a sale shows up as sent for the seller and as purchased for the
    // buyer. The caption holds the season and the other's nickname, joined by a dot; without a
    // sender or a known nickname it is the season alone.
    return {
      kind: isSent ? 'vossel_send' : isPurchase(move) ? 'vossel_purchase' : 'vossel_receive',
      at: Date.parse(move.at),
      body: `${member} ${collectionNo}`,
      caption: [season, move.from && other?.nickname].filter(Boolean).join(' · '),
    };
  };

  // Sources follow one another unsorted here; the route sorts them. Grids and votes are matched by
  // artist id, cards by the artist's name against the same id. One vote may yield several entries,
  // one for each time the person cast.
  const entriesOf = (request: ApiRequest, person: Person, { id }: ArtistGroup): Entry[] => [
    ...world.cardMoves
      .of(person.address)
      .filter(({ card }) => card.collection.artist.name === id)
      .map((move) => cardEntry(move, person)),
    ...world.grids
      .of(person)
      .filter(({ grid }) => grid.edition.artistId === id)
      .map(({ grid, completedAt }): Entry => ({
        kind: 'grid_complete',
        at: Date.parse(completedAt),
        body: [textFor(request, grid.edition.title), grid.member?.name].filter(Boolean).join(' · '),
        caption: grid.season.title,
      })),
    ...world.votes.all
      .filter(({ artistId }) => artistId === id)
      .flatMap((vote) =>
        vote.polls
          .flatMap((poll) => world.votes.cast(poll))
          .filter(({ voter }) => voter === person.address)
          .map(({ at, amount }): Entry => ({
            kind: 'solvane_vote',
            at,
            body: textFor(request, vote.title),
            caption: `${amount.toLocaleString('en-US')} VUNO`,
          })),
      ),
  ];

  /** The latest first. */
  routes.get('/bff/v3/activities/history', (request): ActivityHistoryItem[] => {
    // Whose history is shown comes from requireShown, which is given 'activity' as the thing to be
    // seen.
    const { person, artist } = requireShown(world, request, 'activity');
    const wanted = request.query.get('historyType') ?? types.all;
    const [from, to] = ['fromTimestamp', 'toTimestamp'].map((name) =>
      Date.parse(request.query.get(name) ?? ''),
    );
    // A missing or unreadable time parses to NaN, and comparisons with NaN are false. Writing the
    // test as a negated "from up to to" therefore refuses such times along with a reversed range.
    if (!(wanted in types) || !(from! <= to!)) throw new ApiError(400, 'VALIDATION_ERROR');
    // The kinds about cards share the prefix 'vossel', so vossel_all takes in purchases, receipts
    // and sendings but not grids or votes.
    const isWanted = (kind: Kind) =>
      wanted === types.all ||
      wanted === kind ||
      (wanted === types.vossel_all && kind.startsWith('vossel'));
    return entriesOf(request, person, artist)
      .filter(({ kind, at }) => isWanted(kind) && from! <= at && at <= to!)
      .sort((one, other) => other.at - one.at)
      .map(({ kind, at, body, caption }) => ({
        timestamp: new Date(at).toISOString(),
        icon: url + historyIcon(icons[kind]),
        title: textFor(request, titles[kind]),
        body,
        caption,
      }));
  });
};
export default history;
