import type { ArtistGroup } from '../../world/artists';

// A holder is 160 wide and 248 high. Its frame lies around the window in which the card shows.
const OUTER =
  'M12 0H148A12 12 0 0 1 160 12V236A12 12 0 0 1 148 248H12A12 12 0 0 1 0 236V12A12 12 0 0 1 12 0Z';
const WINDOW =
  'M16 24H144A4 4 0 0 1 148 28V230A4 4 0 0 1 144 234H16A4 4 0 0 1 12 230V28A4 4 0 0 1 16 24Z';

/** Fills the frame with one small drawing again and again. */
const tiled = (width: number, height: number, ground: string, drawing: string) =>
  `<pattern id="fill" width="${width}" height="${height}" patternUnits="userSpaceOnUse"><rect width="${width}" height="${height}" fill="${ground}"/>${drawing}</pattern>`;

const shaded = (colours: readonly string[]) => {
  const stops = colours.map(
    (colour, at) => `<stop offset="${at / (colours.length - 1)}" stop-color="${colour}"/>`,
  );
  return `<linearGradient id="fill" x2="1" y2="1">${stops.join('')}</linearGradient>`;
};

const HEART = 'M0 3.4C-5 0 -3.2 -4.2 0 -1.6C3.2 -4.2 5 0 0 3.4Z';
const STAR = 'M0 -5L1.4 -1.4L5 0L1.4 1.4L0 5L-1.4 1.4L-5 0L-1.4 -1.4Z';
const at = (x: number, y: number, path: string, fill: string, scale = 1) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="${path}" fill="${fill}"/>`;

/** What the frames are made of, by name, in the colours of the artist and three of its members. */
function materials({ colour: stage, members }: ArtistGroup): Record<string, string> {
  const [first, second, third] = members.map(({ colour }) => colour) as [string, string, string];
  return {
    clear: shaded(['#f4f7ff52', '#c9d6ff2e', '#f4f7ff4a']),
    tinted: shaded([`${first}b0`, `${stage}90`, `${first}b0`]),
    hearts: tiled(12, 12, '#fff6fb', at(3, 3, HEART, first) + at(9, 9, HEART, first)),
    gingham: tiled(
      10,
      10,
      '#ffffff',
      `<path d="M0 0H5V10H0Z" fill="${first}" opacity=".5"/><path d="M0 0H10V5H0Z" fill="${first}" opacity=".5"/>`,
    ),
    night: tiled(
      24,
      24,
      '#141a33',
      at(6, 6, STAR, '#ffe9a8', 0.8) + at(18, 17, STAR, stage, 0.6) + at(17, 4, STAR, '#fff', 0.3),
    ),
    sunrise: shaded([first, second, third]),
    dots: tiled(
      10,
      10,
      stage,
      `<circle cx="2.5" cy="2.5" r="1.6" fill="${second}"/><circle cx="7.5" cy="7.5" r="1.6" fill="${second}"/>`,
    ),
    candy: tiled(12, 12, '#fffdf7', `<path d="M0 12L12 0H6L0 6ZM12 12V6L6 12Z" fill="${third}"/>`),
    film: tiled(
      12,
      10,
      '#111417',
      '<rect x="3" y="2.5" width="6" height="5" rx="1.2" fill="#f3efe4"/>',
    ),
    hologram: shaded(['#b8f5ff', '#d9c4ff', '#ffc6ea', '#fff3b8', '#c4ffd9', '#b8d8ff', '#e9c4ff']),
    meadow: tiled(
      18,
      18,
      '#dff5d8',
      [0, 72, 144, 216, 288]
        .map(
          (turn) => `<circle transform="rotate(${turn} 9 9)" cx="9" cy="5.8" r="2.3" fill="#fff"/>`,
        )
        .join('') +
        `<circle cx="9" cy="9" r="2" fill="${third}"/><circle cx="0" cy="0" r="1.3" fill="${second}"/>`,
    ),
    gold: shaded(['#8a6a2a', '#f7e3a1', '#b98f3f', '#fff4c9', '#9c7730']),
  };
}

const framed = (material: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="992" viewBox="0 0 160 248">
  <defs>${material}</defs>
  <path fill="url(#fill)" fill-rule="evenodd" d="${OUTER}${WINDOW}"/>
  <path fill="#fff" opacity=".1" d="M12 176L112 24H146L12 228Z"/>
  <path fill="#fff" opacity=".07" d="M34 234L148 62V88L52 234Z"/>
  <path fill="#08090a" opacity=".28" d="M62 0H98C96 9 90 13 80 13S64 9 62 0Z"/>
  <g fill="none" stroke="#fff">
    <path transform="translate(.6 .6) scale(.9925 .9952)" stroke-opacity=".55" stroke-width="1.2" d="${OUTER}"/>
    <path stroke-opacity=".4" stroke-width=".8" d="${WINDOW}"/>
  </g>
</svg>`;
export const framesOf = (artist: ArtistGroup): [id: string, drawing: string][] =>
  Object.entries(materials(artist)).map(([id, material]) => [id, framed(material)]);
