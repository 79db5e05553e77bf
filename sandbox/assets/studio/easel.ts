import { alpha, linear, scoped, type Pen, type Point } from './brush';
import { photos } from '../photos';
import { drawPhoto } from './photos';
import { LILAC, VIOLET, holdCard, type Held } from './props';

// What the pictures that explain a feature are put together from. They are laid out in hundredths of
// their height around the middle, so that the same drawing serves squares and wide pictures.

export interface Easel {
  pen: Pen;
  /** Pixels for a hundredth of the height. */
  unit: number;
  /** The face of a card, by the id of its design. */
  card: (id: string) => Pen;
}

export interface Box {
  at: Point;
  width: number;
  height: number;
  /** Degrees, clockwise. */
  turn?: number;
  corner?: number;
}

export const scaled = ({ unit }: Pick<Easel, 'unit'>, [x, y]: Point): Point => [x * unit, y * unit];

export function putCard(easel: Easel, id: string, { at, width, ...held }: Held) {
  holdCard(easel.pen, easel.card(id), {
    ...held,
    at: scaled(easel, at),
    width: width * easel.unit,
  });
}

/** Draws inside a turned box with round corners; the pen's origin is its upper left corner. */
export function within(easel: Easel, box: Box, draw: (width: number, height: number) => void) {
  const { pen, unit } = easel;
  const [width, height] = [box.width * unit, box.height * unit];
  scoped(pen, () => {
    pen.translate(...scaled(easel, box.at));
    pen.rotate(((box.turn ?? 0) * Math.PI) / 180);
    pen.translate(-width / 2, -height / 2);
    pen.beginPath();
    pen.roundRect(0, 0, width, height, (box.corner ?? 3) * unit);
    pen.clip();
    draw(width, height);
  });
}

/** A dark sheet of the app's surface with a fine edge; `lit` ones glow. */
export function panel(easel: Easel, box: Box, isLit = false) {
  const { pen, unit } = easel;
  const [width, height] = [box.width * unit, box.height * unit];
  scoped(pen, () => {
    pen.translate(...scaled(easel, box.at));
    pen.rotate(((box.turn ?? 0) * Math.PI) / 180);
    pen.shadowColor = alpha(isLit ? VIOLET : '#000000', 0.8);
    pen.shadowBlur = 8 * unit;
    pen.beginPath();
    pen.roundRect(-width / 2, -height / 2, width, height, (box.corner ?? 3) * unit);
    pen.fillStyle = linear(
      pen,
      [0, -height / 2],
      [0, height / 2],
      [
        [0, '#333e45'],
        [1, '#171c20'],
      ],
    );
    pen.fill();
    pen.shadowBlur = 0;
    pen.lineWidth = 0.4 * unit;
    pen.strokeStyle = isLit ? LILAC : '#5a6478';
    pen.stroke();
  });
}

/** Stands for a line of text. */
export function line(easel: Easel, from: Point, length: number, thick = 2, colour = '#7c8992') {
  const [x, y] = scaled(easel, from);
  easel.pen.beginPath();
  easel.pen.roundRect(x, y, length * easel.unit, thick * easel.unit, (thick / 2) * easel.unit);
  easel.pen.fillStyle = colour;
  easel.pen.fill();
}

/** A posted photo, cut to the box. */
export function putPhoto(easel: Easel, name: string, box: Box) {
  const { width, height } = photos.find(({ image }) => image.endsWith(`${name}.webp`))!;
  within(easel, box, (across, down) => {
    const scale = Math.max(across / width, down / height);
    const photo = drawPhoto(name, width, height, Math.round(width * scale)).canvas;
    easel.pen.drawImage(photo, (across - photo.width) / 2, (down - photo.height) / 2);
  });
}

/** A phone; `draw` fills its screen. */
export function phone(easel: Easel, box: Box, draw: (width: number, height: number) => void) {
  const { pen, unit } = easel;
  const frame = (grow: number, colours: readonly [string, string]) => {
    const [width, height] = [(box.width + grow) * unit, (box.height + grow) * unit];
    pen.beginPath();
    pen.roundRect(-width / 2, -height / 2, width, height, (5 + grow / 2) * unit);
    pen.fillStyle = linear(
      pen,
      [-width / 2, -height / 2],
      [width / 2, height / 2],
      [
        [0, colours[0]],
        [1, colours[1]],
      ],
    );
    pen.fill();
  };
  scoped(pen, () => {
    pen.translate(...scaled(easel, box.at));
    pen.rotate(((box.turn ?? 0) * Math.PI) / 180);
    pen.shadowColor = alpha('#000000', 0.7);
    pen.shadowBlur = 9 * unit;
    frame(4, ['#fbfbfb', '#7c8992']);
    pen.shadowBlur = 0;
    frame(2.6, ['#08090a', '#08090a']);
  });
  within(easel, { ...box, corner: 5 }, (width, height) => {
    draw(width, height);
    pen.fillStyle = '#08090a';
    pen.beginPath();
    pen.roundRect(width / 2 - 5 * unit, 1.6 * unit, 10 * unit, 2.6 * unit, 1.3 * unit);
    pen.fill();
  });
}
