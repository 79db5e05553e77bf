import type { ArtistGroup } from '../../world/artists';
import { hands, plainHand } from '../../assets/marks';
import { write } from '../../assets/lettering';

const path = (fill: string, d: string) => `<path fill="${fill}" d="${d}"/>`;
const dot = (fill: string, x: number, y: number, radius: number) =>
  `<circle fill="${fill}" cx="${x}" cy="${y}" r="${radius}"/>`;
const shine = (d: string) => `<path fill="#fff" opacity=".55" d="${d}"/>`;
const turned = (turns: readonly number[], drawing: string) =>
  turns.map((turn) => `<g transform="rotate(${turn} 50 50)">${drawing}</g>`).join('');

/** Drawn in a square of 100, with room for the white edge of a sticker. */
const drawings = {
  heart:
    path(
      '#ff5c93',
      'M50 86C18 66 8 48 12 32C16 16 38 12 50 30C62 12 84 16 88 32C92 48 82 66 50 86Z',
    ) + shine('M24 32C27 24 35 22 40 26C33 27 29 31 27 39C24 39 23 36 24 32Z'),
  star:
    path('#ffd23f', 'M50 10L62 36L90 39L69 58L75 87L50 72L25 87L31 58L10 39L38 36Z') +
    shine('M46 28L50 19L54 28L50 40Z') +
    dot('#4a3410', 42, 54, 3) +
    dot('#4a3410', 58, 54, 3) +
    path('#4a3410', 'M45 60Q50 66 55 60L53.500 59.500Q50 62.500 46.500 59.500Z'),
  sparkle:
    path('#b49dff', 'M50 8Q55 45 92 50Q55 55 50 92Q45 55 8 50Q45 45 50 8Z') +
    dot('#fff', 50, 50, 6),
  bow:
    path(
      '#ff8fc0',
      'M44 46C30 24 12 22 10 34C8 46 10 60 14 66C20 74 34 66 44 56ZM56 46C70 24 88 22 90 34C92 46 90 60 86 66C80 74 66 66 56 56Z',
    ) +
    path('#f0629f', 'M44 56L32 88L44 82L50 62L56 82L68 88L56 56Z') +
    path('#ffb3d6', 'M50 40C58 40 60 45 60 51S58 62 50 62S40 57 40 51S42 40 50 40Z'),
  flower:
    turned([0, 72, 144, 216, 288], `<ellipse fill="#fff0f8" cx="50" cy="28" rx="15" ry="18"/>`) +
    turned([0, 72, 144, 216, 288], `<ellipse fill="#ffb6d9" cx="50" cy="34" rx="6" ry="10"/>`) +
    dot('#ffc94a', 50, 50, 12),
  moon:
    path(
      '#ffe27a',
      'M62 12C40 12 20 30 20 52S40 90 62 88C72 87 80 82 84 74C60 80 44 68 44 50C44 34 52 20 62 12Z',
    ) + path('#fff', 'M72 22L75 31L84 34L75 37L72 46L69 37L60 34L69 31Z'),
  cloud:
    path(
      '#dcebff',
      'M28 78C14 78 8 68 10 58C12 48 20 44 28 46C28 30 40 20 54 22C66 24 74 32 74 44C86 44 92 52 92 62C92 72 84 78 74 78Z',
    ) +
    dot('#5a6f92', 42, 56, 3) +
    dot('#5a6f92', 60, 56, 3) +
    dot('#ffb3c9', 34, 62, 4) +
    dot('#ffb3c9', 68, 62, 4),
  cherries:
    path(
      '#4fa35a',
      'M52 14C46 32 36 44 32 56L36 57C40 46 50 36 55 24C58 36 64 46 68 58L72 56C68 42 60 30 56 14ZM54 16C64 6 80 8 86 18C76 26 62 26 54 16Z',
    ) +
    dot('#e8284f', 30, 70, 17) +
    dot('#e8284f', 72, 72, 17) +
    shine('M20 66Q22 58 30 58Q24 62 23 68ZM62 68Q64 60 72 60Q66 64 65 70Z'),
  crown:
    path('#ffc933', 'M14 34L32 50L50 22L68 50L86 34L80 78H20Z') +
    path('#f0a51f', 'M20 70H80L79 80H21Z') +
    dot('#ff5c93', 50, 62, 5) +
    dot('#6fd3ff', 34, 64, 4) +
    dot('#6fd3ff', 66, 64, 4),
  note: path(
    '#7a5cff',
    'M38 20L80 12V62C80 72 72 78 64 78S52 72 52 66S60 54 70 56V32L48 36V74C48 84 40 90 32 90S20 84 20 78S28 66 38 68Z',
  ),
  butterfly:
    path(
      '#7fd6ff',
      'M48 50C40 22 18 14 12 24C6 36 14 54 46 54ZM52 50C60 22 82 14 88 24C94 36 86 54 54 54Z',
    ) +
    path(
      '#b49dff',
      'M47 54C28 54 18 66 24 78C32 88 46 76 48 58ZM53 54C72 54 82 66 76 78C68 88 54 76 52 58Z',
    ) +
    path('#3d3470', 'M48 36Q50 32 52 36L53 74Q50 80 47 74Z') +
    dot('#fff', 26, 32, 5) +
    dot('#fff', 74, 32, 5),
  candy:
    path('#ffb13d', 'M28 50L8 34Q12 50 8 66ZM72 50L92 34Q88 50 92 66Z') +
    dot('#ff6f9f', 50, 50, 25) +
    path('#fff', 'M38 28L46 26L62 72L54 74.500ZM58 26.500L65 30L71 62L66 69Z'),
};

/** Cut out with a white edge; what is written on it has none. */
const sticker = (width: number, drawing: string, writing = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="300" viewBox="0 0 ${width} 100"><g stroke="#fff" stroke-width="10" stroke-linejoin="round">${drawing}</g>${drawing}${writing}</svg>`;

/** A name on a ribbon. */
function ribbon(text: string, colour: string, hand = plainHand): string {
  const { letters, width } = write(text, hand);
  const signs = letters.map(({ path: d, x }) => `<path transform="translate(${x} 0)" d="${d}"/>`);
  const length = width * 0.3 + 44;
  const ground = path(colour, `M8 28H${length - 8}L${length - 18} 50L${length - 8} 72H8L18 50Z`);
  const name = `<g fill="#fff" transform="translate(22 35) scale(.3)">${signs.join('')}</g>`;
  return sticker(length, ground, name);
}

export const ornamentsOf = (artist: ArtistGroup): [id: string, drawing: string][] => [
  ...Object.entries(drawings).map(([id, drawing]): [string, string] => [id, sticker(100, drawing)]),
  ['name', ribbon(artist.title, artist.colour, hands[artist.id])],
  ['fans', ribbon(artist.fandomName, '#2a333a')],
];
