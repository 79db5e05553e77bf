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

/** The app's mark, in a square of 64. */
export const TAVIO_MARK =
  'M10.48 17.72C9.85 15.9 11.2 14 13.13 14L30.43 14C31.62 14 32.69 14.76 33.08 15.89L43.53 46.29C44.15 48.11 42.8 50 40.88 50L31.57 50C30.37 50 29.31 49.24 28.92 48.1L22.35 28.81C22.18 28.33 21.72 28 21.21 28L16.07 28C14.88 28 13.82 27.25 13.42 26.12ZM36.29 17.18C35.76 15.62 36.91 14 38.56 14L51.44 14C53.09 14 54.24 15.62 53.71 17.18L47.27 36.04C46.53 38.2 43.47 38.2 42.73 36.04Z';

/** The Vuno coin, drawn for the 16 points at which lists and bars show it. */
export const vunoMark = [
  '<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 16 16">',
  '<defs><linearGradient id="vuno" x1="0.1" y1="0" x2="0.9" y2="1"><stop offset="0" stop-color="#FFF7D9"/><stop offset="0.3" stop-color="#FFE173"/><stop offset="0.65" stop-color="#FFC900"/><stop offset="1" stop-color="#FF9C09"/></linearGradient></defs>',
  '<circle cx="8" cy="8" r="8" fill="url(#vuno)"/><circle cx="8" cy="8" r="6.4" fill="#FF9C09"/>',
  `<path fill="#FFFFFF" transform="translate(2.2 2.25) scale(0.18)" d="${TAVIO_MARK}"/>`,
  '</svg>',
].join('');
