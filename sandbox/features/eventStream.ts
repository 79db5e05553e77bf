/*
 * Keeps an open server-sent event stream for each connected phone and writes to it when a booth
 * hands out rewards. The stream route registers connections in a shared set, the booth route finds
 * the person, gives the rewards and then tells that person's phones. Giving and telling are
 * separate steps, because a reward is given once but may be worded differently for each phone.
 */
import type { ServerResponse } from 'node:http';
import type { EventReward } from '@/domain/eventRewards';
import { badgePicture } from '../assets/badgePictures';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { OpenReply, type ApiRequest } from '../http/router';
import { picturesOf } from '../world/cardRecord';
import { giveCard } from '../world/giveCard';
import type { Person } from '../world/people';
import { badgeDesigns } from '../world/seed/badges';

const CHANNEL = 'event-reward';
/**
 * Stands in when a card reward names no collection.
 */
const DEFAULT_CARD = 'vellora-mirage01-ilvane-101d';

interface Stream {
  owner: Person;
  /**
   * Kept for as long as the stream is open, because the language of later messages is taken from
   * it.
   */
  request: ApiRequest;
  connection: ServerResponse;
}

interface Gift extends EventReward {
  collectionId?: string;
}

interface BoothControl {
  /** What the booth has read from the fan's code … */
  guid?: string;
  /** … or the fan's e-mail address. */
  to?: string;
  /** One of another kind is sent on as it stands. */
  rewards?: Gift[];
  /** Ends the streams of the fan, as the server does now and then. */
  end?: boolean;
}

/** Tells phones at once what their owners get at the booths of an event. */
const eventStream: Feature = ({ world, routes, url }) => {
  const streams = new Set<Stream>();
  // Returns a fresh array, so streams can leave the set while the caller is still walking the
  // result. Owners are compared as objects, not by id.
  const streamsOf = (person: Person) => [...streams].filter(({ owner }) => owner === person);
  const endStreams = (person: Person) =>
    streamsOf(person).forEach(({ connection }) => connection.end());

  routes.get('/bff/v3/event-stream', (request) => {
    if (request.query.get('channel') !== CHANNEL) throw new ApiError(400, 'VALIDATION_ERROR');
    return new OpenReply('text/event-stream; charset=utf-8', (connection) => {
      const stream = { owner: request.person, request, connection };
      streams.add(stream);
      // Covers both a phone that hangs up and a stream ended from here, so endStreams need not
      // touch the set itself.
      connection.on('close', () => streams.delete(stream));
      // In an event stream a line that begins with a colon is a comment: the phone receives bytes
      // but no event.
      connection.write(': welcome\n\n');
    });
  });
  routes.delete(`/bff/v3/event-stream/channels/${CHANNEL}`, ({ person }) => endStreams(person));

  const giveBadge = (person: Person) => {
    const artistId = person.lastViewedArtist ?? 'vellora';
    // The last design listed for the artist wins. The assertion relies on there being at least one
    // for whichever artist was viewed last.
    const design = badgeDesigns.findLast((one) => one.artistId === artistId)!;
    world.badges.give(person, design);
    return design;
  };

  /** Gives the reward, and how it is told of in the language of a phone. */
  const give = async (person: Person, { collectionId, ...reward }: Gift) => {
    if (reward.kind === 'vossel') {
      const { collection } = await giveCard(world, person, collectionId ?? DEFAULT_CARD);
      const { frontImage, backImage } = picturesOf(collection, url);
      const title = `${collection.member} ${collection.collectionNo}`;
      // The reward is spread last, so a title or picture sent by the booth replaces the one worked
      // out here. The collectionId was taken out beforehand and is not passed on.
      return () => ({ title, frontImage, backImage, ...reward });
    }
    if (reward.kind === 'badge') {
      const { title, picture } = giveBadge(person);
      const frontImage = url + badgePicture(picture);
      return (phone: ApiRequest) => ({ title: textFor(phone, title), frontImage, ...reward });
    }
    return () => reward;
  };

  routes.post('/sandbox/booth', async ({ body }) => {
    const { guid, to = '', rewards = [], end } = body as BoothControl;
    // The guid takes precedence; the address is looked up when no guid is given.
    const person = guid
      ? world.people.all.find((one) => one.guid === guid)
      : world.people.byEmail(to);
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    const given = [];
    // One after another, in the order sent. The person gets the rewards even if no phone is
    // listening.
    for (const reward of rewards) given.push(await give(person, reward));
    const phones = streamsOf(person);
    if (given.length > 0) {
      for (const { request, connection } of phones) {
        const reward = given.map((tell) => tell(request));
        // All rewards of the request travel in one event; the empty line ends it, and without that
        // the phone would keep waiting for more.
        connection.write(`data: ${JSON.stringify({ reward })}\n\n`);
      }
    }
    // After the writing, so the rewards still go out on the streams that are about to end. The
    // count returned was taken before that.
    if (end) endStreams(person);
    return { phones: phones.length };
  });
};
export default eventStream;
