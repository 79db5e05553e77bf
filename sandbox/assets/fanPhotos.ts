/** A photo that a fan could have posted. */
export interface FanPhoto {
  artist: string;
  /** Who is in it or on it; nobody when it is about the whole group. */
  members: readonly string[];
  /** 1,080 wide or more, and as small as a cell of a grid may have it. */
  image: string;
  thumbnail: string;
  width: number;
  height: number;
  /** What it shows, for the text beside it. */
  subject: string;
}

type Shape = readonly [width: number, height: number];

const TALL: Shape = [1080, 1920];
const UPRIGHT: Shape = [1080, 1669];
const SQUARE: Shape = [1080, 1080];
const WIDE: Shape = [1440, 1080];

type Entry = readonly [name: string, shape: Shape, members: string, subject: string];

const album = (artist: string, entries: readonly Entry[]): FanPhoto[] =>
  entries.map(([name, [width, height], members, subject]) => ({
    artist,
    members: members ? members.split(' ') : [],
    image: `/assets/posts/${artist}-${name}.webp`,
    thumbnail: `/assets/posts/${artist}-${name}-small.webp`,
    width,
    height,
    subject,
  }));

export const fanPhotos: readonly FanPhoto[] = [
  ...album('vellora', [
    ['row-12', TALL, 'Ilvane', 'Ilvane on the big screen, seen from row 12'],
    ['card-sea', UPRIGHT, 'Tovelle', "Tovelle's card by the sea"],
    ['airport', TALL, 'Ilvane', 'Ilvane at the airport'],
    ['pencil', UPRIGHT, 'Ilvane', 'Ilvane in pencil'],
    ['cafe-cards', UPRIGHT, 'Mireth Senoa', 'two cards, a latte and cake'],
    ['barrier', UPRIGHT, 'Tovelle', 'Tovelle, seen from the barrier'],
    ['selfie-card', TALL, 'Mireth', "a fan behind Mireth's card"],
    ['birthday-cake', UPRIGHT, 'Senoa', "Senoa's birthday cake"],
    ['cat', UPRIGHT, 'Mireth', "a cat that guards Mireth's card"],
    ['filming', TALL, 'Yorune', "Yorune on a fan's phone"],
    ['letter', UPRIGHT, 'Ilvane', 'Ilvane reads letters at the signing'],
    ['lock-screen', TALL, 'Mireth', 'Mireth says good morning from the lock screen'],
    ['card-blossoms', TALL, 'Mireth', "Mireth's card under cherry blossoms"],
    ['far-left', TALL, 'Tovelle', 'Tovelle, from the far left of the hall'],
    ['tickets', UPRIGHT, '', 'two tickets and a light stick, the day before'],
    ['whole-stage', WIDE, '', 'all five on stage'],
    ['station', TALL, 'Yorune', "Yorune's birthday at the station"],
    ['friends', WIDE, '', 'friends from three cities before the show'],
    ['beads', SQUARE, 'Tovelle', 'Tovelle in 2,500 beads'],
    ['card-arena', TALL, 'Ilvane', "Ilvane's card before the arena"],
    ['fan-signing', UPRIGHT, 'Mireth', 'Mireth with cat ears at the signing'],
    ['light-sticks', TALL, '', 'three light sticks held up together'],
    ['photo-strip', UPRIGHT, 'Ilvane', "two fans and Ilvane's card in a photo booth"],
    ['card-autumn', UPRIGHT, 'Senoa', "Senoa's card under red leaves"],
    ['tablet', UPRIGHT, 'Yorune', 'Yorune, drawn on a tablet'],
    ['encore', TALL, 'Mireth', 'Mireth on the big screen, under confetti'],
    ['card-train', UPRIGHT, 'Yorune', "Yorune's card on the train"],
    ['opening', UPRIGHT, 'Yorune', 'Yorune opens the show'],
    ['cup-sleeve', TALL, 'Yorune', 'a cup from the birthday café'],
    ['billboard', TALL, 'Ilvane', 'Ilvane above the city at night'],
    ['bus', WIDE, 'Tovelle', "Tovelle's birthday on a bus"],
    ['embroidery', UPRIGHT, 'Senoa', 'Senoa in cross-stitch'],
    ['binder', UPRIGHT, '', 'a page of the binder, full at last'],
    ['last-song', UPRIGHT, 'Senoa', 'Senoa in the last song'],
    ['instants', UPRIGHT, 'Ilvane Yorune Tovelle Senoa', 'instant photos on the wall'],
    ['dog', UPRIGHT, 'Tovelle', 'a dog on the way to the concert'],
    ['card-snow', TALL, 'Ilvane', "Ilvane's card in the first snow"],
    ['selfie-venue', UPRIGHT, '', 'two fans before the doors open'],
    ['backpack', UPRIGHT, 'Yorune', 'Yorune comes along to school'],
    ['slogans', TALL, '', 'paper banners for the encore'],
    ['new-pack', SQUARE, '', 'what was in the pack'],
    ['radio', TALL, 'Senoa', 'Senoa after the radio show'],
    ['standee', UPRIGHT, 'Senoa', 'a fan beside a cardboard Senoa'],
    ['crayons', UPRIGHT, 'Mireth', 'Mireth in coloured pencil'],
    ['card-sky', UPRIGHT, 'Yorune', "Yorune's card and a summer sky"],
    ['desk', WIDE, 'Tovelle', 'the desk after tidying up'],
    ['chalk', UPRIGHT, 'Tovelle', 'Tovelle in chalk at the birthday café'],
    ['sand', UPRIGHT, '', "the group's name in the sand"],
    ['card-fireworks', TALL, 'Tovelle', "Tovelle's card under fireworks"],
    ['snow-walk', TALL, 'Mireth', 'Mireth waves in the snow'],
    ['heart', UPRIGHT, 'Mireth', 'a heart from Mireth'],
    ['laptop', WIDE, 'Ilvane', 'watching Ilvane live, with noodles'],
    ['card-roof', TALL, 'Ilvane', "Ilvane's card above the city"],
    ['snowman', UPRIGHT, '', 'a snowman with a light stick'],
    ['card-cafe', UPRIGHT, 'Senoa', "Senoa's card in a café"],
    ['airport-wave', UPRIGHT, 'Yorune', 'Yorune waves on the way to the gate'],
    ['mirror', UPRIGHT, '', 'the new tour jacket'],
    ['bookmark', UPRIGHT, 'Mireth', 'Mireth keeps the page'],
    ['confetti', UPRIGHT, '', 'confetti from the last song'],
    ['card-tree', TALL, 'Mireth', "Mireth's card on the Christmas tree"],
    ['duo', UPRIGHT, 'Ilvane Tovelle', 'Ilvane and Tovelle share a microphone'],
  ]),
  ...album('ondrel', [
    ['row-20', TALL, 'Caswen', 'Caswen on the big screen'],
    ['card-quay', UPRIGHT, 'Rhovan', "Rhovan's card by the harbour"],
    ['barrier', UPRIGHT, 'Tevrin', 'Tevrin, seen from the barrier'],
    ['pencil', UPRIGHT, 'Kestan', 'Kestan in pencil'],
    ['dog', UPRIGHT, 'Oskell', "a dog that guards Oskell's card"],
  ]),
];
