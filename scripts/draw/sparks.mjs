import { fill, group, moving, path, shapeLayer, thrown } from './lottie.mjs';

/** A star of four points, 24 across. */
export const STAR =
  'M0 -12C1.2 -3.5 3.5 -1.2 12 0C3.5 1.2 1.2 3.5 0 12C-1.2 3.5 -3.5 1.2 -12 0C-3.5 -1.2 -1.2 -3.5 0 -12Z';

/** A fixed series of numbers, so that a file is the same each time that it is written. */
export function chance(seed) {
  let state = seed;
  return (from, to) => {
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}

const star = (colour) => [group('star', [path(STAR), fill(colour)])];
const sized = (percent) => [percent, percent, 100];

/** A star that lights up at its place and goes out again. */
export const twinkle = (at, { size, colour, from, frames, turn = 45 }) =>
  shapeLayer(
    'twinkle',
    {
      position: [...at, 0],
      rotation: moving([from, -turn], [from + frames, turn]),
      scale: moving(
        [from, sized(0)],
        [from + Math.round(frames * 0.4), sized(size)],
        [from + frames, sized(0)],
      ),
    },
    star(colour),
  );

/** Stars that fly apart from a point. */
export function flyingStars(count, { centre, near, far, size, from, frames, colours, seed }) {
  const random = chance(seed);
  return Array.from({ length: count }, (_, index) => {
    const angle = ((index + random(-0.3, 0.3)) / count) * 2 * Math.PI;
    const reach = random(0.6, 1);
    const at = ([x, y]) => [
      Math.round(centre[0] + Math.cos(angle) * x * reach),
      Math.round(centre[1] + Math.sin(angle) * y * reach),
      0,
    ];
    const full = Math.round(random(...size));
    const start = from + Math.round(random(0, frames * 0.15));
    return shapeLayer(
      'flying star',
      {
        position: thrown([start, at(near)], [from + frames, at(far)]),
        rotation: moving([start, 0], [from + frames, Math.round(random(-160, 160))]),
        scale: moving(
          [start, sized(0)],
          [start + Math.round(frames * 0.25), sized(full)],
          [from + frames, sized(0)],
        ),
      },
      star(colours[index % colours.length]),
    );
  });
}
