/** Squares for the vote tab, as wide as the widest phone. */
export const voteBanners = [
  'winter-concert',
  'spring-duos',
  'photo-book',
  'next-question',
  'dessert',
  'last-song',
  'autumn-duos',
  'picnic',
  'letter',
  'light-stick',
  'train-picture',
  'first-song',
  'harbour-show',
] as const;

/** What can be voted for, and who. */
export const voteChoices = [
  'winter-concert-ilvane',
  'winter-concert-tovelle',
  'winter-concert-mireth',
  'winter-concert-yorune',
  'duo-night-ferry',
  'duo-paper-moon',
  'duo-half-past-gold',
  'dessert-strawberry-cake',
  'dessert-coffee-jelly',
  'song-tide',
  'song-ember',
  'song-glass-garden',
  'song-last-train-home',
  'letter-senoa',
  'letter-ilvane',
  'light-stick-yorune',
  'light-stick-tovelle',
  'light-stick-mireth',
  'harbour-show-caswen',
  'harbour-show-tevrin',
  'harbour-show-rhovan',
] as const;

export type VotePicture = (typeof voteBanners)[number] | (typeof voteChoices)[number];

export const votePicture = (name: VotePicture) => `/assets/votes/${name}.webp`;
