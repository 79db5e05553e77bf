/*
 * Fills a new Rooms store from the written posts, comments and replays. Each post is added first
 * and then discussed, since comments and replies hang on the objects that the store returns.
 * Replays follow as posts without media, and get no comments here.
 */
import { roomClip } from '../../assets/roomPictures';
import type { LocalText } from '../../http/language';
import { requireArtist } from '../artists';
import { DAY, type Clock } from '../clock';
import type { People, Person } from '../people';
import { Rooms, type RoomPost, type Written } from '../rooms';
import { replays } from './replays';
import { fewComments, manyComments, type FirstComment } from './roomComments';
import {
  FORMER_MEMBER,
  postsOfOndrel,
  postsOfPyxane,
  postsOfVellora,
  writesEnglish,
  type FirstPost,
} from './roomPosts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const mediaOf = ({ media = [] }: FirstPost): RoomPost['media'] =>
  media.map((name) => {
    // The ending is checked before the slash, so a clip always goes through roomClip. Other names
    // become paths: ilvane-mirror gives /assets/rooms/ilvane-mirror.webp.
    if (name.endsWith('.mp4')) return { kind: 'video', path: roomClip(name) };
    return { kind: 'image', path: name.startsWith('/') ? name : `/assets/rooms/${name}.webp` };
  });

/** The rooms as they are when the sandbox starts: full ones, and new ones. */
export function fillRooms(people: People, clock: Clock): Rooms {
  const rooms = new Rooms(people, clock);
  const personOf = (name: string): Person => people.byEmail(`${name}@tavio.test`)!;

  const writtenBy = (name: string | undefined, member: string, text: LocalText): Written => {
    const english = writesEnglish.has(member) ? 'en' : 'ko';
    return { text, language: name ? (personOf(name).language as Written['language']) : english };
  };

  const discuss = (post: RoomPost, comments: readonly FirstComment[]) => {
    const { name: member } = post.author;
    // They come one after the other until now, or for a few hours.
    const start = Date.parse(post.createdAt);
    // The extra one in the divisor keeps the last comment before the end of the span. The newest
    // post is three hours old and has 25 comments: 180 / 26 is about 7 minutes between them.
    const step = Math.min(clock.now() - start, 4 * HOUR) / (comments.length + 1);
    comments.forEach(({ by, text, replies = [], reportedBy = [], ...rest }, index) => {
      const time = start + step * (index + 1);
      const comment = rooms.say(post, {
        authorId: by === undefined ? undefined : personOf(by).id,
        createdAt: new Date(time).toISOString(),
        reportedBy: new Set(reportedBy.map((name) => personOf(name).id)),
        ...writtenBy(by, member, text),
        ...rest,
      });
      // Half a step later, a reply falls before the next comment and before now. Several replies
      // to one comment share this time.
      const answeredAt = new Date(time + step / 2).toISOString();
      replies.forEach((reply) =>
        rooms.reply(comment, writtenBy(undefined, member, reply), answeredAt),
      );
    });
  };

  const publish = (artistId: string, posts: readonly FirstPost[]) => {
    const artist = requireArtist(artistId);
    posts.forEach((post, index) => {
      const { by, hoursAgo, ratio, en, ko } = post;
      // Undefined for somebody who has left the group, which the fallback author below relies on.
      const member = artist.members.find(({ name }) => name === by);
      const published = rooms.add({
        artistId,
        author: member ?? { name: FORMER_MEMBER, profileImage: artist.primaryImage },
        media: mediaOf(post),
        ratio,
        createdAt: clock.iso(-hoursAgo * HOUR),
        ...writtenBy(undefined, by, { en, ko }),
      });
      // Both conditions are needed, as position 0 occurs once per artist.
      const isNewest = artistId === 'vellora' && index === 0;
      discuss(published, isNewest ? manyComments : fewComments[index % fewComments.length]!);
    });
  };

  publish('vellora', postsOfVellora);
  publish('ondrel', postsOfOndrel);
  publish('pyxane', postsOfPyxane);
  for (const replay of replays) {
    const artist = requireArtist('vellora');
    rooms.add({
      artistId: artist.id,
      author: artist.members.find(({ id }) => id === replay.memberId)!,
      media: [],
      replay,
      createdAt: clock.iso(-replay.daysAgo * DAY),
      language: 'en',
      text: replay.title,
    });
  }
  return rooms;
}
