/** Cards of the Main tab, 343 by 236. */
export const newsBanners = [
  'fan-meeting',
  'new-single',
  'light-sticks',
  'tour',
  'harbour-session',
] as const;

/** With what a fan is asked to order for the first time, 125 by 84. */
export const FIRST_ORDER = 'first-order' as const;

export type NewsPicture = (typeof newsBanners)[number] | typeof FIRST_ORDER;

export const newsPicture = (name: NewsPicture) => `/assets/news/${name}.webp`;
