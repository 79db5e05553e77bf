import { box, circle, drawIcon } from './drawIcon';

export const ShopBagIcon = drawIcon({
  line: 'M5.7 8.2H18.3L19.4 18A2.1 2.1 0 0 1 17.3 20.3H6.7A2.1 2.1 0 0 1 4.6 18ZM8.7 11.4V7A3.3 3.3 0 0 1 15.3 7V11.4',
});

// What a membership brings, and until when.
export const LiveChatIcon = drawIcon({
  line: 'M12 4C16.9 4 20.5 7.1 20.5 11.3C20.5 15.5 16.9 18.6 12 18.6C11.2 18.6 10.4 18.5 9.7 18.4L5.7 20.3L6 16.7C4.4 15.4 3.5 13.5 3.5 11.3C3.5 7.1 7.1 4 12 4Z',
  solid: circle(8.2, 11.3, 1.15) + circle(12, 11.3, 1.15) + circle(15.8, 11.3, 1.15),
});
export const VideoIcon = drawIcon({
  line: `${box(3.5, 4.5, 17, 12.5, 2.5)}M8.5 20.2H15.5`,
  solid:
    'M10.4 8.2L14.6 10.4C14.9 10.6 14.9 11 14.6 11.2L10.4 13.4C10.1 13.5 9.8 13.3 9.8 13V8.6C9.8 8.3 10.1 8.1 10.4 8.2Z',
});
export const PictureInPictureIcon = drawIcon({
  line: 'M9.5 18.5H6A2.5 2.5 0 0 1 3.5 16V8A2.5 2.5 0 0 1 6 5.5H18A2.5 2.5 0 0 1 20.5 8V10',
  solid: box(12, 12.6, 9.4, 6.8, 1.8),
});
export const CalendarIcon = drawIcon({
  line: `${box(4, 5.3, 16, 14.7, 3)}M8.2 3.3V7M15.8 3.3V7M4.3 10.3H19.7`,
  solid: circle(15.6, 15.2, 1.4),
});
