/*
 * Builds the photo feed from fan pictures and official photos. Both are brought into one shape,
 * mix spreads the official ones among the others, and toPost works out owner, members and tag.
 * Four batches, for today, the archive, one fan's own posts and ondrel, get their dates and likes
 * and are then added oldest first. Nothing is random: what varies is derived from the index, so
 * equal input gives an equal feed. The accounts must be in people beforehand.
 */
import { fanPhotos } from '../../assets/fanPhotos';
import { photos } from '../../assets/photos';
import { requireArtist } from '../artists';
import { DAY, type Clock } from '../clock';
import type { People } from '../people';
import { PhotoFeed, type NewFanPost } from '../photoFeed';
import { fans } from './fans';
import { LIVE_MOMENT_TAG } from './photoTags';

const MINUTE = 60_000;

/** How many posts of each artist were archived before the sandbox's time. */
const ARCHIVED_BEFORE = { vellora: 956 };

interface Picture {
  name: string;
  image: string;
  thumbnail: string;
  members: readonly string[];
  isOfficial: boolean;
}

/**
 * The name is what follows the artist in the path: one that ends in vellora-card-snow.webp gives
 * card-snow. Tags and the fan's own posts are found by it, so renaming a file can change both.
 */
const ofFans = (artistId: string): Picture[] =>
  fanPhotos
    .filter(({ artist }) => artist === artistId)
    .map(({ image, thumbnail, members }) => ({
      name: image.split(`${artistId}-`)[1]!.replace('.webp', ''),
      image,
      thumbnail,
      members,
      isOfficial: false,
    }));

/** Fans also post what the artist has posted. */
const official = (artistId: string): Picture[] =>
  photos
    .filter(({ artist }) => artist === artistId)
    .map(({ image, subject }) => ({
      name: subject,
      image,
      // Its own is too small for a tall cell.
      thumbnail: image,
      members: requireArtist(artistId)
        .members.map(({ name }) => name)
        .filter((name) => subject.includes(name)),
      isOfficial: true,
    }));

/** So many pictures, every sixth an official one. */
function mix(count: number, byFans: Picture[], officials: Picture[]): Picture[] {
  // A copy, because shift empties it, and the caller still needs its list for the archive.
  const rest = [...byFans];
  // Places 5, 11 and 17 take the official photos 0, 1 and 2, starting over at the end of the list.
  // When the fan pictures run out, official ones fill the gaps, so the count is reached as long as
  // there is at least one official photo.
  return Array.from({ length: count }, (_, index) => {
    const official = officials[Math.floor(index / 6) % officials.length]!;
    return index % 6 === 5 ? official : (rest.shift() ?? official);
  });
}

/**
 * The first match wins. The last pattern is tied to the start of the name, the other two match
 * anywhere: card-snow gets 12, while light-sticks matches none. The numbers are tag ids from
 * photoTags.ts.
 */
const tagsByName: readonly [name: RegExp, tag: number][] = [
  [/pencil|beads|tablet|embroidery|crayons/, 14],
  [/card|pack|binder|photo-strip/, 12],
  [/^(cat|dog|cup|desk|laptop|sand|snowman|birthday|tickets)/, 15],
];

/**
 * The index matters for official pictures only: 0, 1 and 2 give 21, LIVE_MOMENT_TAG and 22, then
 * it starts over. A fan picture that no pattern fits gets 11.
 */
function tagOf({ name, isOfficial }: Picture, index: number): number {
  if (isOfficial) return [21, LIVE_MOMENT_TAG, 22][index % 3]!;
  return tagsByName.find(([names]) => names.test(name))?.[1] ?? 11;
}

/** The likes of the best posts of today, and where those stand in the feed. */
const bestLikes = [12_345, 9999, 8412, 7204, 6018, 4873, 3950, 3121, 2604, 2210, 1876, 1502];
/**
 * Pairs with bestLikes by position, so both lists need the same length: the post at index 18 gets
 * 12,345 likes, the one at 12 gets 9999. The other posts of today stay below 1300, so these twelve
 * lead.
 */
const bestPlaces = [18, 12, 10, 15, 24, 33, 30, 27, 36, 13, 42, 21];
/**
 * Indexes into today's 69 posts, as are the two numbers below.
 */
const LIKED_BY_FAN = [2, 6, 11, 20];
const REPORTED_BY_FAN = 16;
const HIDDEN = 29;

/** What the fan has posted: one of each state, and a few more. */
const ofFan = [
  { name: 'selfie-venue', hours: 2.1, otherLikes: 41 },
  { name: 'card-snow', hours: 70, otherLikes: 212 },
  { name: 'a note to the fans', hours: 120, otherLikes: 0 },
  { name: "Ilvane's cat", hours: 170, otherLikes: 18, isBlinded: true },
  { name: 'light-sticks', hours: 215, otherLikes: 96 },
  { name: 'strawberry cake', hours: 290, otherLikes: 0 },
];

/** The photo feeds as they are when the sandbox starts: a full one, a new one, and an empty one. */
export function fillPhotoFeed(people: People, clock: Clock): PhotoFeed {
  const feed = new PhotoFeed(people, clock, ARCHIVED_BEFORE);
  const idOf = (name: string) => people.byEmail(`${name}@tavio.test`)!.id;

  const toPost = (artistId: string, picture: Picture, index: number): NewFanPost => {
    const followers = fans.filter(({ follows }) => artistId in follows).map(({ name }) => name);
    // The collector comes from the cast in people.ts and not from the list of fans, so the name is
    // added by hand.
    const owners = artistId === 'vellora' ? [...followers, 'collector'] : followers;
    const isDrawn = tagOf(picture, index) === 14;
    const { members } = requireArtist(artistId);
    // A fan picture that names nobody counts as showing all members. An official one that names
    // nobody gets no member at all.
    const isOfAll = picture.members.length === 0 && !picture.isOfficial;
    // Steps of five keep neighbours from having the same owner: with 12 owners the posts go to 0,
    // 5, 10, 3 and so on. Drawings all go to inkfern. createdAt is a filler that each batch
    // replaces.
    return {
      artistId,
      ownerId: idOf(isDrawn ? 'inkfern' : owners[(index * 5) % owners.length]!),
      memberIds: members
        .filter(({ name }) => isOfAll || picture.members.includes(name))
        .map(({ id }) => id),
      tagId: tagOf(picture, index),
      image: { thumbnail: picture.thumbnail, large: picture.image },
      createdAt: 0,
    };
  };

  const pictures = ofFans('vellora');
  const officials = official('vellora');
  const isOfFan = ({ name }: Picture) => ofFan.some((own) => own.name === name);
  const byOthers = pictures.filter((picture) => !isOfFan(picture));

  // The posts are 12 minutes apart, from 2 minutes to 818 minutes ago. Without a best place the
  // likes follow from the index: 8 gives 1384 % 1300 = 84.
  const today = mix(69, byOthers, officials).map((picture, index) => {
    const best = bestPlaces.indexOf(index);
    return {
      ...toPost('vellora', picture, index),
      createdAt: clock.now() - (2 + index * 12) * MINUTE,
      otherLikes: best < 0 ? (index * 173) % 1300 : bestLikes[best],
      isBlinded: index === HIDDEN,
    };
  });
  // Begins 26.4 hours ago, behind the last of today's posts, and goes back 11 hours at a time.
  // Reversing the pictures gives the archive another order than today's.
  const archived = mix(63, byOthers.toReversed(), officials).map((picture, index) => ({
    ...toPost('vellora', picture, index),
    createdAt: clock.now() - 1.1 * DAY - index * 660 * MINUTE,
    otherLikes: 30 + ((index * 7919) % 5200),
  }));
  // Each name must exist among the pictures or the officials, or toPost throws. The owner that
  // toPost picks is replaced by the fan, and the spread at the end brings the likes and, for one
  // post, isBlinded.
  const own = ofFan.map(({ name, hours, ...post }, index) => ({
    ...toPost(
      'vellora',
      [...pictures, ...officials].find((one) => one.name === name)!,
      index,
    ),
    ownerId: idOf('fan'),
    createdAt: clock.now() - hours * 60 * MINUTE,
    ...post,
  }));
  const ofOndrel = ofFans('ondrel').map((picture, index) => ({
    ...toPost('ondrel', picture, index),
    createdAt: clock.now() - (25 + index * 140) * MINUTE,
    otherLikes: 12 + index * 31,
  }));

  // The sort below reorders this new array only. today keeps its order, which the indexes further
  // down rely on.
  const all = [...today, ...archived, ...own, ...ofOndrel];
  // Keyed by the object that was passed in, so the post that feed.add returned can be found again
  // from an entry of today.
  const added = new Map(
    all
      .sort((one, other) => one.createdAt - other.createdAt)
      .map((post) => [post, feed.add(post)] as const),
  );
  const fan = idOf('fan');
  LIKED_BY_FAN.forEach((index) => added.get(today[index]!)!.likedBy.add(fan));
  added.get(today[REPORTED_BY_FAN]!)!.reportedBy.add(fan);
  return feed;
}
