import { write, type Hand } from './lettering';

/** How each artist's name is cut. */
export const hands: Readonly<Record<string, Hand>> = {
  vellora: { upright: 20, lying: 7, width: 70, gap: 16, openA: true },
  ondrel: { upright: 27, lying: 24, width: 92, gap: 9 },
  pyxane: { upright: 13, lying: 13, width: 78, gap: 20 },
};

/** For small print on cards. */
export const plainHand: Hand = { upright: 17, lying: 17, width: 66, gap: 14 };

const pathsOf = (text: string, hand: Hand) => {
  const { letters, width } = write(text, hand);
  const paths = letters.map(
    ({ path, x }) => `<path transform="translate(${x.toFixed(2)} 0)" d="${path}"/>`,
  );
  return { paths: paths.join(''), width };
};

/** The artist's name as a word mark. It takes the colour that the place showing it gives. */
export function wordMark(artist: string): string {
  const { paths, width } = pathsOf(artist, hands[artist] ?? plainHand);
  const height = 20;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${((width / 100) * height).toFixed(1)}" height="${height}" viewBox="0 0 ${width.toFixed(1)} 100" fill="currentColor" color="#FBFBFB">${paths}</svg>`;
}

/** The artist's token: its initial on a coin in the artist's colour. */
export function tokenMark(artist: string, colour: string): string {
  const hand = hands[artist] ?? plainHand;
  // Thin strokes would vanish at the 16 points at which the app shows it.
  const { paths, width } = pathsOf(artist.slice(0, 1), {
    ...hand,
    upright: 24,
    lying: 20,
    width: 80,
  });
  const scale = 0.078;
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 16 16">',
    `<defs><linearGradient id="face-${artist}" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#FFFFFF"/><stop offset="0.3" stop-color="${colour}"/><stop offset="1" stop-color="${colour}"/></linearGradient></defs>`,
    `<circle cx="8" cy="8" r="8" fill="url(#face-${artist})"/>`,
    `<circle cx="8" cy="8" r="6.5" fill="${colour}"/>`,
    `<g fill="#FFFFFF" transform="translate(${(8 - (width * scale) / 2).toFixed(2)} ${8 - 50 * scale}) scale(${scale})">${paths}</g>`,
    '</svg>',
  ].join('');
}
