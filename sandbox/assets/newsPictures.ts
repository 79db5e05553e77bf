/** Cards of the Main tab, 343 by 236. */
export const newsBanners = [
  'fan-meeting',
  'new-single',
  'light-sticks',
  'tour',
  'harbour-session',
] as const;

/** What the first order of an artist's fan is offered with, 125 by 84. */
export const firstOrders = ['first-order-vellora', 'first-order-ondrel'] as const;

export type NewsPicture = (typeof newsBanners)[number] | (typeof firstOrders)[number];

export const newsPicture = (name: NewsPicture) => `/assets/news/${name}.webp`;
