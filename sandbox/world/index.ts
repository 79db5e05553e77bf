import { generateKeyPairSync, randomBytes } from 'node:crypto';
import { Chain } from '../chain';
import { Albums } from './albums';
import { Badges } from './badges';
import { CardMoves } from './cardMoves';
import { Cards } from './cards';
import { Clock } from './clock';
import { CodeGuesses } from './codeGuesses';
import { DailyAttendances } from './dailyAttendances';
import { FollowChallenges } from './followChallenges';
import { Grids } from './grids';
import { Hosted } from './hosted';
import { Logins } from './logins';
import { People } from './people';
import { Pins } from './pins';
import { Points } from './points';
import { Rankings } from './rankings';
import { arrangeFirstCards } from './seed/album';
import { giveFirstBadges } from './seed/badges';
import { firstGifts } from './seed/gifts';
import { firstHoldings } from './seed/holdings';
import { completeFirstGrids } from './seed/grids';
import { keepFirstChats } from './seed/liveChat/recorded';
import { beginFirstLives } from './seed/liveSessions';
import { beginFirstChallenges } from './seed/missions';
import { fillPhotoFeed } from './seed/photoFeed';
import { firstPeople } from './seed/people';
import { earnFirstPoints } from './seed/points';
import { beginFirstRewards } from './seed/rewards';
import { recordFirstSales } from './seed/sales';
import { fillRooms } from './seed/rooms';
import { beginFirstSpins } from './seed/spins';
import { planVotes } from './seed/votes';
import { Sales } from './sales';
import { Sessions } from './sessions';
import { Spins } from './spins';
import { SpinTickets } from './spinTickets';
import { StartChallenges } from './startChallenges';
import { Store } from './store';
import { Uploads } from './uploads';
import { Votes } from './votes';
import { XLinks } from './xAccounts';

/** The app encrypts request bodies with it. New at each start; an app that is open outlives a reset. */
const encryptionKey = randomBytes(32);

/** Everything that the sandbox knows. A reset makes a new one. */
export function createWorld() {
  const clock = new Clock();
  const people = new People(clock, firstPeople(clock));
  const cards = new Cards(clock);
  const plannedVotes = planVotes(clock);
  const holdings = firstHoldings({ people, cards, votes: plannedVotes, clock });
  const chain = new Chain(() => clock.now(), holdings);
  chain.onCardTransfer(({ tokenId, from }) => {
    const card = cards.all.get(tokenId)!;
    if (from) card.receivedAt = clock.iso();
  });
  const cardMoves = new CardMoves(chain, cards, clock, firstGifts({ people, cards, chain }));
  const points = new Points(clock);
  earnFirstPoints(points, people, clock);
  const pins = new Pins(clock);
  arrangeFirstCards({ people, cards, chain, pins });
  const badges = new Badges(clock);
  giveFirstBadges(badges, people);
  const startChallenges = new StartChallenges(clock);
  beginFirstChallenges({ people, cards, chain, clock, startChallenges });
  const dailyAttendances = new DailyAttendances(clock);
  const followChallenges = new FollowChallenges();
  beginFirstRewards({ people, cards, chain, clock, dailyAttendances, followChallenges });
  const grids = new Grids(clock);
  completeFirstGrids({ people, cards, chain, grids });
  const spins = new Spins();
  const spinTickets = new SpinTickets(clock);
  beginFirstSpins({ people, cards, chain, spins, spinTickets });
  const store = new Store(clock);
  const sales = new Sales(store, clock);
  recordFirstSales({ people, store, sales });
  const votes = new Votes(plannedVotes, chain, clock);
  const liveSessions = beginFirstLives(clock);
  return {
    clock,
    people,
    cards,
    cardMoves,
    chain,
    points,
    pins,
    albums: new Albums(people),
    codeGuesses: new CodeGuesses(clock),
    badges,
    startChallenges,
    dailyAttendances,
    followChallenges,
    grids,
    liveSessions,
    liveChats: keepFirstChats(people, liveSessions, clock),
    photoFeed: fillPhotoFeed(people, clock),
    rooms: fillRooms(people, clock),
    spins,
    spinTickets,
    store,
    sales,
    votes,
    rankings: new Rankings({ people, cards, chain, cardMoves, grids, votes }, clock),
    sessions: new Sessions(clock),
    hosted: new Hosted(),
    logins: new Logins(clock),
    uploads: new Uploads(),
    xLinks: new XLinks(people),
    encryptionKey,
    /** Signs the script bundles that the update service offers. */
    updateKeys: generateKeyPairSync('ec', { namedCurve: 'P-256' }),
  };
}

export type World = ReturnType<typeof createWorld>;
