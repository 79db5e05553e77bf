import { hands } from '../marks';
import { alpha, glow, layer, linear, radial, scoped, type Pen, type Point } from './brush';
import { stages } from './cast';
import { drawLineup } from './portraits';
import { drawScene, drawWord } from './scenes';

/** Lets a picture fade out towards the given edges. */
export function fade(
  pen: Pen,
  from: Point,
  to: Point,
  stops: readonly (readonly [number, number])[],
) {
  scoped(pen, () => {
    // The gradient's ends are pixels of the canvas, whatever scale the pen has at the time.
    pen.resetTransform();
    // Keeps what is on the sheet in proportion to the gradient's opacity, so the black itself is
    // never seen. The fill has to cover the whole canvas for that.
    pen.globalCompositeOperation = 'destination-in';
    pen.fillStyle = linear(
      pen,
      from,
      to,
      stops.map(([at, opacity]) => [at, alpha('#000000', opacity)] as const),
    );
    pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
  });
}

/** Shown full screen while the app changes to the artist. */
export function drawSwitch(
  width: number,
  artist: string,
  names: readonly string[],
  series: string,
): Pen {
  const height = Math.round(width * 1.6);
  const pen = layer(width, height);
  const stage = stages[series]!;
  scoped(pen, () => {
    pen.scale(width / 300, width / 300);
    drawScene(pen, stage.scene, stage.colours, `${artist} switch`);
  });
  const line = drawLineup(width, height, names, series, {
    eyes: height * 0.43,
    step: width * 0.35,
    scale: width / 780,
    spread: 0.88,
  });
  pen.drawImage(line.canvas, 0, 0);
  // At a width of 300 the sheet is 480 high: the picture is whole from 77 to 254 and gone at 300,
  // which leaves clear ground for the word at 350.
  fade(
    pen,
    [0, 0],
    [0, height],
    [
      [0, 0],
      [0.16, 1],
      [0.53, 1],
      [0.625, 0],
    ],
  );
  const word = hands[artist]!;
  scoped(pen, () => {
    pen.fillStyle = '#ffffff';
    pen.shadowColor = alpha(stage.colours.accent, 0.9);
    pen.shadowBlur = width * 0.05;
    drawWord(pen, artist, word, [width / 2, height * 0.73], width * 0.125, 'middle');
  });
  return pen;
}

/** Lies dimly behind the app bar and the tabs of Home. */
export function drawHeader(width: number, artist: string, series: string): Pen {
  const height = Math.round(width * 0.42);
  const pen = layer(width, height);
  const stage = stages[series]!;
  scoped(pen, () => {
    pen.scale(width / 300, width / 300);
    // In units of the scene: a header is 126 of them high and shows the scene from 40 to 166.
    pen.translate(0, -40);
    drawScene(pen, stage.scene, stage.colours, `${artist} header`);
  });
  // The veil is laid before the fade, so it thins out together with the scene.
  pen.fillStyle = alpha('#08090a', 0.42);
  pen.fillRect(0, 0, width, height);
  fade(
    pen,
    [0, 0],
    [0, height],
    [
      [0, 0.95],
      [0.45, 0.75],
      [1, 0],
    ],
  );
  return pen;
}

/** The group's picture, wide. */
export function drawGroup(
  width: number,
  artist: string,
  names: readonly string[],
  series: string,
): Pen {
  const height = Math.round(width * 0.625);
  const pen = layer(width, height);
  const stage = stages[series]!;
  scoped(pen, () => {
    pen.scale(width / 300, width / 300);
    pen.translate(0, -70);
    drawScene(pen, stage.scene, stage.colours, `${artist} group`);
  });
  // The step follows the height and the scale follows the width; a sheet 1130 wide gives a scale
  // of 1 and a step of about 162.
  const line = drawLineup(width, height, names, series, {
    eyes: height * 0.56,
    step: height * 0.23,
    scale: width / 1130,
  });
  pen.drawImage(line.canvas, 0, 0);
  return pen;
}

/** The artist's emblem for round frames: the first letter of the word mark on the artist's colours. */
export function drawEmblem(size: number, artist: string, series: string): Pen {
  const pen = layer(size, size);
  const stage = stages[series]!;
  scoped(pen, () => {
    pen.scale(size / 300, size / 300);
    pen.translate(0, -60);
    drawScene(pen, stage.scene, stage.colours, `${artist} emblem`);
  });
  // Densest in the middle, behind the letter, so the scene stays brighter towards the rim.
  pen.fillStyle = radial(pen, [size / 2, size / 2], size * 0.6, [
    [0, alpha(stage.colours.deep, 0.55)],
    [1, alpha(stage.colours.deep, 0.1)],
  ]);
  pen.fillRect(0, 0, size, size);
  pen.fillStyle = '#ffffff';
  pen.shadowColor = alpha(stage.colours.deep, 0.8);
  pen.shadowBlur = size * 0.06;
  // The hand is copied with its uprights a tenth wider, so the shared one keeps its own.
  drawWord(
    pen,
    artist[0]!,
    { ...hands[artist]!, upright: hands[artist]!.upright * 1.1 },
    [size / 2, size * 0.3],
    size * 0.4,
    'middle',
  );
  return pen;
}

/** For people without a picture. */
export function drawNobody(size: number): Pen {
  const pen = layer(size, size);
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [size, size],
    [
      [0, '#49565e'],
      [1, '#232a30'],
    ],
  );
  pen.fillRect(0, 0, size, size);
  pen.fillStyle = linear(
    pen,
    [0, size * 0.2],
    [0, size],
    [
      [0, '#d0d7dd'],
      [1, '#7c8992'],
    ],
  );
  pen.beginPath();
  pen.arc(size / 2, size * 0.4, size * 0.17, 0, Math.PI * 2);
  pen.fill();
  // The shoulders are an ellipse around 0.96 of the height, so their lower part runs off the
  // sheet. They begin at 0.64, a little below the head, which ends at 0.57.
  pen.beginPath();
  pen.ellipse(size / 2, size * 0.96, size * 0.33, size * 0.32, 0, 0, Math.PI * 2);
  pen.fill();
  glow(pen, [size * 0.44, size * 0.33], size * 0.1, '#ffffff', 0.4);
  return pen;
}
