/*
 * Turns a guest into something handmade: pencil, crayon and chalk drawings, a half-finished tablet
 * painting, a bead board and an embroidery. Each take lays its ground first, has model render the
 * guest alone on a clear sheet, and derives lines, hatching or a small table of colours from that
 * sheet before placing the result. The sheets in between are sized in canvas pixels, whereas the
 * scene's pen counts in design units. Drawings on paper are laid down with multiply, so white in
 * them means bare paper; the chalk board uses screen instead, and there black disappears.
 */
import { alpha, between, chance, glow, layer, linear, mix, scoped, soft, type Pen } from '../brush';
import { wear } from '../cast';
import { drawGuest, lit, type Guest } from '../photos';
import { gestures } from '../poses';
import { handwrite } from '../handwriting';
import { backdrop } from '../settings';
import { grasp, sleeved } from './holding';
import type { FanShot, Scene } from './scene';

// What fans made themselves: a member, worked over in pencil, wool or beads.

const gold = '#f0c86a';
const even = lit(['#ffffff', '#ffffff'], '#ffffff', '#c8b0d8', 0.3);

/** Somebody alone, on a clear sheet that is `wide` canvas pixels wide. */
function model(guest: Guest, width: number, height: number, wide: number): Pen {
  const pen = layer(wide, (wide * height) / width);
  // The scale stays on the pen that is returned. Callers here read only its canvas; whatever is
  // drawn in pixels goes on a copy from copyOf.
  pen.scale(wide / width, wide / width);
  // The random sequence comes from the guest's name and not from the scene, so drawing a guest
  // uses up none of the scene's numbers.
  drawGuest({ pen, width, height, next: chance(guest.name) }, guest, even, 'model');
  return pen;
}

/** On a ground of one colour, or on none. */
function copyOf(source: Pen, filter: string, ground: string | null = '#ffffff'): Pen {
  const { width, height } = source.canvas;
  const sheet = layer(width, height);
  // A ground makes the whole sheet opaque. Pass null where clear areas must survive, as grid tells
  // them from the figure by their alpha.
  if (ground) {
    sheet.fillStyle = ground;
    sheet.fillRect(0, 0, width, height);
  }
  // Set after the ground is filled, so it changes the picture and not the paper. It is cleared
  // again because callers go on drawing on the returned sheet.
  sheet.filter = filter;
  sheet.drawImage(source.canvas, 0, 0);
  sheet.filter = 'none';
  return sheet;
}

/** Only the edges, dark on white, as a pencil follows them. */
function contours(source: Pen, thick: number): Pen {
  const grey = copyOf(source, 'grayscale(1)');
  const blurred = copyOf(copyOf(grey, 'invert(1)'), `blur(${thick}px)`);
  // Colour-dodge divides the grey by the inverse of what is drawn over it, which here comes to its
  // own blurred surroundings. An even 0.5 gives 0.5 / (1 - 0.5) = 1, so flat areas turn white; a
  // pixel of 0.2 among surroundings of 0.4 gives 0.5 and remains as a line. Pure black stays
  // black.
  grey.globalCompositeOperation = 'color-dodge';
  grey.drawImage(blurred.canvas, 0, 0);
  // White passes the contrast unchanged and is then lowered to 0.94, while 0.5 ends as 0.47. Blank
  // areas are therefore very slightly grey, which the chalk board has to allow for.
  return copyOf(grey, 'contrast(1.9) brightness(0.94)');
}

/** Strokes laid beside each other, light on clear: they take colour away. */
function strokes(width: number, height: number, angle: number, gap: number, seed: string): Pen {
  const next = chance(seed);
  const sheet = layer(width, height);
  sheet.translate(width / 2, height / 2);
  sheet.rotate(angle);
  // Half the diagonal, so the rows reach the corners at whatever angle the sheet is turned: 900 by
  // 1200 gives 750.
  const reach = Math.hypot(width, height) / 2;
  // Both steps are multiples of gap, so a gap of zero would never end. Strokes are 10 to 30 gaps
  // long and start 8 to 26 gaps apart, so some run into the next and others leave a hole.
  for (let y = -reach; y < reach; y += gap * between(next, 0.5, 1.4))
    for (let x = -reach; x < reach; x += gap * between(next, 8, 26)) {
      sheet.beginPath();
      sheet.moveTo(x, y);
      sheet.lineTo(x + gap * between(next, 10, 30), y + gap * between(next, -0.6, 0.6));
      sheet.lineWidth = gap * between(next, 0.2, 0.62);
      sheet.strokeStyle = alpha('#ffffff', between(next, 0.25, 0.9));
      sheet.stroke();
    }
  return sheet;
}

const desk = (scene: Scene, from: string, to: string) => {
  const { pen, width, height, next } = scene;
  backdrop(scene, [
    [0, from],
    [1, to],
  ]);
  soft(pen, 1.5, () => {
    // The lines begin and end outside the picture, which keeps their blurred ends out of sight.
    // They use the scene's own random numbers, so another count of lines also changes whatever
    // random is drawn later.
    for (let grain = 0; grain < 70; grain += 1) {
      const y = next() * height;
      pen.beginPath();
      pen.moveTo(-20, y);
      pen.quadraticCurveTo(width * next(), y + between(next, -26, 26), width + 20, y);
      pen.lineWidth = between(next, 1, 5);
      pen.strokeStyle = alpha('#5a2a1a', between(next, 0.05, 0.16));
      pen.stroke();
    }
  });
  glow(pen, [width * 0.1, height * 0.06], width, '#fff4dc', 0.5, 'screen');
};

/**
 * The point lies at x, y and the body runs from there along turn, in radians. The length includes
 * the point.
 */
function pencil(pen: Pen, x: number, y: number, turn: number, colour: string, long = 520) {
  scoped(pen, () => {
    pen.translate(x, y);
    pen.rotate(turn);
    soft(pen, 7, () => {
      pen.fillStyle = 'rgba(50,20,30,0.4)';
      pen.fillRect(6, 12, long, 22);
    });
    // The sign chooses what is mixed in: 0.3 adds white, -0.3 adds dark, and 0 leaves the colour
    // as it is.
    for (const [top, tall, shade] of [
      [-15, 10, 0.3],
      [-5, 10, 0],
      [5, 10, -0.3],
    ] as const) {
      pen.fillStyle = mix(colour, shade > 0 ? '#ffffff' : '#1a0a1a', Math.abs(shade));
      pen.fillRect(56, top, long - 56, tall);
    }
    pen.fillStyle = '#f4d8b0';
    pen.fill(new Path2D('M57-15L0-2L0 2L57 15Z'));
    pen.fillStyle = mix(colour, '#1a0a1a', 0.2);
    pen.fill(new Path2D('M17-6L0-2L0 2L17 6Z'));
  });
}

/** Paper on the desk, with what was drawn on it. */
function paper(
  { pen, unit }: Scene,
  drawing: Pen,
  [x, y, width, height, turn]: readonly [number, number, number, number, number],
  colour = '#fffcf4',
) {
  scoped(pen, () => {
    pen.translate(x, y);
    pen.rotate(turn);
    // The shadow has a scope of its own so that only the sheet casts it and not the drawing as
    // well. Shadow sizes ignore the pen's scale, hence the factor unit.
    scoped(pen, () => {
      pen.shadowColor = 'rgba(50,20,30,0.5)';
      pen.shadowBlur = 44 * unit;
      pen.shadowOffsetY = 16 * unit;
      pen.fillStyle = colour;
      pen.fillRect(-width / 2, -height / 2, width, height);
    });
    // White times the paper's colour is the paper's colour, so blank parts of the drawing vanish.
    // The drawing is stretched to the given size and should share its proportions: 900 by 1200 and
    // 930 by 1240 are both 3 to 4.
    pen.globalCompositeOperation = 'multiply';
    pen.drawImage(drawing.canvas, -width / 2, -height / 2, width, height);
  });
}

/** The lower end is only begun. */
function leaveOff(sheet: Pen) {
  const { width, height } = sheet.canvas;
  scoped(sheet, () => {
    // Callers leave the sheet on multiply, and inPencil also leaves an alpha of 0.62. White
    // multiplied onto something changes nothing, so without this reset there would be no fade.
    sheet.globalAlpha = 1;
    sheet.globalCompositeOperation = 'source-over';
    sheet.fillStyle = linear(
      sheet,
      [0, height * 0.62],
      [width * 0.1, height * 0.92],
      [
        [0, 'rgba(255,255,255,0)'],
        [1, 'rgba(255,255,255,1)'],
      ],
    );
    sheet.fillRect(0, 0, width, height);
  });
}

function inPencil(guest: Guest, wide: number): Pen {
  const [width, height] = [900, 1200];
  const source = model(guest, width, height, wide);
  const sheet = contours(source, wide / 130);
  // Shades are hatched.
  const shade = copyOf(source, 'grayscale(1) contrast(1.2) brightness(1.25)');
  // White strokes wipe out part of the grey, and the tone left between them reads as hatching once
  // it is multiplied onto the outlines.
  shade.drawImage(strokes(wide, (wide * height) / width, -0.9, wide / 130, 'hatch').canvas, 0, 0);
  sheet.globalCompositeOperation = 'multiply';
  sheet.globalAlpha = 0.62;
  sheet.drawImage(shade.canvas, 0, 0);
  leaveOff(sheet);
  return sheet;
}

const inPencilOn =
  (guest: Guest, words: string, wood: readonly [string, string]): FanShot['take'] =>
  (scene) => {
    const { pen, unit } = scene;
    desk(scene, ...wood);
    paper(scene, inPencil(guest, Math.round(900 * unit)), [530, 760, 930, 1240, -0.035]);
    pen.strokeStyle = '#5a5468';
    scoped(pen, () => {
      pen.translate(330, 1300);
      pen.rotate(-0.05);
      handwrite(pen, words, [0, 0], 44);
    });
    pencil(pen, 560, 1500, -0.32, '#3a8a6a', 560);
    scoped(pen, () => {
      pen.translate(230, 1520);
      pen.rotate(0.3);
      pen.shadowColor = 'rgba(50,20,30,0.5)';
      pen.shadowBlur = 20;
      pen.fillStyle = '#ffffff';
      pen.beginPath();
      pen.roundRect(-90, -50, 180, 100, 16);
      pen.fill();
      // From here on nothing casts a shadow, as the blue band lies on the white block and would
      // darken it along its edge.
      pen.shadowBlur = 0;
      pen.fillStyle = '#3a6ad0';
      pen.fillRect(-40, -50, 130, 100);
    });
  };

/** Rows and columns of the picture's colours; nothing where the sheet is clear. */
function grid(source: Pen, columns: number, rows: number): (string | null)[][] {
  const small = layer(columns, rows);
  small.imageSmoothingQuality = 'high';
  // In steps, as one large one would skip pixels.
  let from = source.canvas;
  // Halves until at most two pixels are left for each column: 800 pixels for 50 columns become
  // 400, 200 and 100, and the last draw brings them to 50. Only the width is tested; the height
  // shrinks along with it.
  while (from.width > columns * 2) {
    const half = layer(from.width / 2, from.height / 2);
    half.drawImage(from, 0, 0, half.canvas.width, half.canvas.height);
    from = half.canvas;
  }
  small.drawImage(from, 0, 0, columns, rows);
  const { data } = small.getImageData(0, 0, columns, rows);
  // Rounds a channel to a multiple of 28, so that the picture gets by with few colours: 100
  // becomes 112 and 255 becomes 252. The padding matters for small values, as 10 becomes 0 and
  // must still be written '00'.
  const step = (value: number) =>
    Math.min(255, Math.round(value / 28) * 28)
      .toString(16)
      .padStart(2, '0');
  return Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (__, column) => {
      const at = (row * columns + column) * 4;
      if (data[at + 3]! < 128) return null;
      return `#${step(data[at]!)}${step(data[at + 1]!)}${step(data[at + 2]!)}`;
    }),
  );
}

export const crafts: Readonly<Record<string, FanShot>> = {
  'vellora-pencil': {
    take: inPencilOn(
      {
        name: 'Ilvane',
        at: [440, 470],
        size: 330,
        mood: 'smile',
        head: [-11, 0, -7],
        outfit: wear('silk', '#e4dcf8', '#ffffff', gold),
        breeze: 50,
      },
      'ilvane ♡',
      ['#e8c49c', '#b88460'],
    ),
    tilt: 2,
  },
  'ondrel-pencil': {
    take: inPencilOn(
      {
        name: 'Kestan',
        at: [460, 480],
        size: 340,
        mood: 'calm',
        head: [11, 0, 7],
        outfit: wear('turtleneck', '#e0e8f0', '#ffffff', gold),
        glasses: '#3a2a20',
      },
      'for kestan',
      ['#8a6a5a', '#4a3434'],
    ),
    tilt: -3,
    fade: 0.2,
  },
  'vellora-crayons': {
    take: (scene) => {
      const { pen, unit } = scene;
      desk(scene, '#f4d4c4', '#d89a94');
      const wide = Math.round(900 * unit);
      const source = model(
        {
          name: 'Mireth',
          at: [450, 480],
          size: 330,
          mood: 'laugh',
          head: [8, 0, 9],
          outfit: wear('racing', '#ffd27a', '#ffffff', '#ff5f86'),
          arms: [gestures.peace(1)],
        },
        900,
        1200,
        wide,
      );
      const sheet = copyOf(source, 'saturate(1.5) brightness(1.08)');
      const { width, height } = sheet.canvas;
      // The strokes go on before the outline, so they thin out the colour but leave the lines
      // whole.
      sheet.drawImage(strokes(width, height, -0.7, wide / 110, 'crayon').canvas, 0, 0);
      sheet.globalCompositeOperation = 'multiply';
      sheet.drawImage(contours(source, wide / 170).canvas, 0, 0);
      leaveOff(sheet);
      paper(scene, sheet, [540, 740, 920, 1226, 0.04], '#fffaf0');
      pen.strokeStyle = '#ff5f86';
      handwrite(pen, 'happy mireth day', [236, 1270], 40);
      // The turns run from 1.3 to 1.75 radians, about a quarter turn, so the points look up and
      // the bodies run down. The remainder by 3 staggers the points by 0, 26 and 52.
      ['#e0344e', '#ffb02e', '#4ab87a', '#3a8ae0', '#8756ff', '#ff8fb4'].forEach((colour, index) =>
        pencil(pen, 150 + index * 132, 1440 + (index % 3) * 26, 1.3 + index * 0.09, colour, 460),
      );
    },
    tilt: -2,
  },
  'vellora-chalk': {
    take: (scene) => {
      const { pen, width, height, unit } = scene;
      backdrop(scene, [
        [0, '#2c3a38'],
        [1, '#1c2826'],
      ]);
      // The board was wiped before.
      soft(pen, 26, () => {
        for (let wipe = 0; wipe < 16; wipe += 1) {
          pen.lineWidth = 90;
          pen.strokeStyle = 'rgba(220,240,235,0.05)';
          pen.beginPath();
          pen.moveTo(scene.next() * width, scene.next() * height);
          pen.lineTo(scene.next() * width, scene.next() * height);
          pen.stroke();
        }
      });
      const wide = Math.round(900 * unit);
      const source = model(
        {
          name: 'Tovelle',
          at: [450, 470],
          size: 310,
          mood: 'laugh',
          head: [-7, 0, 8],
          outfit: wear('racing', '#8fb4ff', '#ffffff', '#2f3f7a'),
          arms: [gestures.highPeace(1)],
        },
        900,
        1200,
        wide,
      );
      // Inverted, the blank 0.94 of the outlines becomes 0.06. Contrast takes that to (0.06 - 0.5)
      // * 1.5 + 0.5, which is below zero and so black; otherwise screen would show a faint lighter
      // rectangle around the drawing.
      const lines = copyOf(contours(source, wide / 90), 'invert(1) contrast(1.5) brightness(1.5)');
      const colours = copyOf(source, 'saturate(1.1) brightness(0.95)', '#000000');
      // Multiplying by white strokes on #5f5f5f keeps most of the colour under a strong stroke and
      // dims it to about 0.37 (95 / 255) between them.
      colours.globalCompositeOperation = 'multiply';
      colours.drawImage(
        copyOf(strokes(wide, lines.canvas.height, -0.6, wide / 70, 'chalk'), 'none', '#5f5f5f')
          .canvas,
        0,
        0,
      );
      scoped(pen, () => {
        pen.globalCompositeOperation = 'screen';
        for (const sheet of [colours, lines]) pen.drawImage(sheet.canvas, 80, 130, 920, 1226);
      });
      // The drawing ends where the writing begins.
      pen.fillStyle = linear(
        pen,
        [0, 1060],
        [0, 1230],
        [
          [0, 'rgba(32,44,42,0)'],
          [1, 'rgba(32,44,42,1)'],
        ],
      );
      // Covers the lower end of the drawing, which reaches down to 1356, as far as the ledge at
      // 1480. The writing stands in this area and has to come afterwards.
      pen.fillRect(0, 1060, width, 420);
      pen.strokeStyle = '#fff4b8';
      handwrite(pen, 'welcome', [170, 1330], 84);
      pen.strokeStyle = '#ffb8d0';
      handwrite(pen, '♡', [810, 1336], 84);
      pen.fillStyle = '#a8744a';
      pen.fillRect(0, 1480, width, 200);
      pen.fillStyle = '#c89468';
      pen.fillRect(0, 1480, width, 26);
      ['#ffffff', '#ffb8d0', '#fff4a8', '#a8dcff'].forEach((colour, index) => {
        pen.fillStyle = colour;
        pen.beginPath();
        pen.roundRect(180 + index * 170, 1452, 120, 34, 14);
        pen.fill();
      });
    },
    tilt: -3,
  },
  'vellora-tablet': {
    take: (scene) => {
      const { pen, unit } = scene;
      desk(scene, '#5a4a7a', '#2a2044');
      scoped(pen, () => {
        pen.translate(540, 760);
        pen.rotate(0.05);
        pen.shadowColor = 'rgba(0,0,0,0.6)';
        pen.shadowBlur = 60 * unit;
        pen.fillStyle = '#14121c';
        pen.beginPath();
        pen.roundRect(-480, -660, 960, 1320, 50);
        pen.fill();
        pen.shadowBlur = 0;
        pen.beginPath();
        pen.roundRect(-446, -626, 892, 1252, 22);
        pen.clip();
        pen.fillStyle = '#34323e';
        pen.fillRect(-446, -626, 892, 1252);
        pen.fillStyle = linear(
          pen,
          [-300, -540],
          [300, 600],
          [
            [0, '#c4f4e4'],
            [1, '#ffe0a8'],
          ],
        );
        pen.fillRect(-376, -550, 800, 1100);
        const guest: Guest = {
          name: 'Yorune',
          at: [400, 440],
          size: 330,
          mood: 'wink',
          head: [8, 0, 8],
          outfit: wear('racing', '#8ff0c8', '#ffffff', '#2a6a5a'),
          breeze: 60,
          arms: [gestures.heart(1)],
        };
        const wide = Math.round(800 * unit);
        const source = model(guest, 800, 1100, wide);
        // Half of it is still a sketch in blue.
        const lines = contours(source, wide / 120);
        // Lighten keeps the larger value of each channel. Black lines take on the blue itself, 58,
        // 106, 224, while the blank areas, at about 240, stay as they are.
        lines.globalCompositeOperation = 'lighten';
        lines.fillStyle = '#3a6ae0';
        lines.fillRect(0, 0, wide, lines.canvas.height);
        scoped(pen, () => {
          pen.globalCompositeOperation = 'multiply';
          pen.drawImage(lines.canvas, -376, -550, 800, 1100);
        });
        // Uses the same rectangle as the sketch, so that paint and lines match. The clip ends the
        // paint at a wavy edge, and below it only the blue lines are left.
        scoped(pen, () => {
          pen.beginPath();
          pen.moveTo(-376, -550);
          pen.lineTo(424, -550);
          pen.lineTo(424, 20);
          pen.bezierCurveTo(200, 140, 60, 40, -120, 190);
          pen.bezierCurveTo(-220, 250, -300, 160, -376, 230);
          pen.clip();
          pen.drawImage(source.canvas, -376, -550, 800, 1100);
        });
        // Tools at the edge, colours above.
        ['#ffffff', '#f2d69c', '#35a884', '#ff8fb4', '#20142e'].forEach((colour, index) => {
          pen.beginPath();
          pen.arc(150 + index * 60, -590, 20, 0, Math.PI * 2);
          pen.fillStyle = colour;
          pen.fill();
        });
        pen.fillStyle = '#8a8698';
        for (let tool = 0; tool < 6; tool += 1) {
          pen.beginPath();
          pen.roundRect(-430, -400 + tool * 84, 38, 50, 10);
          pen.fill();
        }
      });
      // Stands outside the tablet's scope, as the clip to the screen would cut the hand off.
      grasp({ at: [700, 1290], width: 230, turn: -34, sleeve: '#c9b8f0', nails: '#8ff0c8' }, () => {
        pen.fillStyle = linear(
          pen,
          [-14, 0],
          [14, 0],
          [
            [0, '#ffffff'],
            [1, '#c4c0d4'],
          ],
        );
        pen.fill(new Path2D('M-15-300L0-350L15-300L15 260L-15 260Z'));
      })(scene);
    },
    tilt: -2,
    grain: 0.15,
  },
  'vellora-beads': {
    take: (scene) => {
      const { pen, width, unit } = scene;
      desk(scene, '#dff4f0', '#a8d8d8');
      const count = 50;
      const source = model(
        {
          name: 'Tovelle',
          at: [500, 480],
          size: 400,
          mood: 'smile',
          head: [-5, 0, 0],
          outfit: wear('racing', '#8fb4ff', '#ffffff', '#2f3f7a'),
        },
        1000,
        1000,
        800,
      );
      const cell = 18.4;
      const left = (width - count * cell) / 2;
      scoped(pen, () => {
        pen.shadowColor = 'rgba(10,40,60,0.5)';
        pen.shadowBlur = 40 * unit;
        pen.fillStyle = '#f4fafc';
        pen.beginPath();
        pen.roundRect(left - 16, left - 16, count * cell + 32, count * cell + 32, 20);
        pen.fill();
      });
      grid(copyOf(source, 'saturate(1.3) brightness(1.12)', null), count, count).forEach((row, y) =>
        row.forEach((found, x) => {
          // Clear cells get a pattern instead of the figure: a bead is white where x + y is a
          // multiple of 7, as at x 3, y 4, and pale yellow elsewhere, which gives diagonal
          // stripes.
          const colour = found ?? ((x + y) % 7 ? '#ffe9a8' : '#ffffff');
          const at = [left + (x + 0.5) * cell, left + (y + 0.5) * cell] as const;
          pen.beginPath();
          // The radius is 9.0, and half the rim adds 0.8. That is more than half a cell, 9.2, so
          // neighbouring beads touch.
          pen.arc(...at, cell * 0.49, 0, Math.PI * 2);
          pen.fillStyle = colour;
          pen.fill();
          pen.lineWidth = 1.6;
          pen.strokeStyle = mix(colour, '#10102a', 0.16);
          pen.stroke();
          pen.beginPath();
          pen.arc(...at, cell * 0.17, 0, Math.PI * 2);
          pen.fillStyle = mix(colour, '#10102a', 0.3);
          pen.fill();
          pen.beginPath();
          pen.arc(at[0] - 2.6, at[1] - 4.6, 1.9, 0, Math.PI * 2);
          pen.fillStyle = 'rgba(255,255,255,0.5)';
          pen.fill();
        }),
      );
    },
    tilt: 5,
  },
  'vellora-embroidery': {
    take: (scene) => {
      const { pen, unit } = scene;
      desk(scene, '#f0e4d4', '#c8a898');
      const [columns, rows] = [76, 76];
      const [x, y, radius] = [540, 690, 450];
      const source = model(
        {
          name: 'Senoa',
          at: [500, 440],
          size: 330,
          mood: 'smile',
          head: [6, 0, 4],
          outfit: wear('silk', '#e0604a', '#ffffff', gold),
        },
        1000,
        1000,
        800,
      );
      scoped(pen, () => {
        pen.shadowColor = 'rgba(50,20,30,0.5)';
        pen.shadowBlur = 50 * unit;
        pen.fillStyle = '#fff8ec';
        pen.beginPath();
        pen.moveTo(60, 190);
        pen.quadraticCurveTo(540, 130, 1030, 210);
        pen.quadraticCurveTo(1000, 700, 1040, 1230);
        pen.quadraticCurveTo(540, 1290, 50, 1210);
        pen.quadraticCurveTo(90, 700, 60, 190);
        pen.fill();
      });
      const cell = (radius * 2) / columns;
      pen.fillStyle = 'rgba(140,110,90,0.3)';
      for (let row = 0; row < 90; row += 1)
        for (let column = 0; column < 82; column += 1)
          pen.fillRect(80 + column * cell, 210 + row * cell, 2.4, 2.4);
      grid(copyOf(source, 'saturate(1.35) brightness(1.3)', null), columns, rows).forEach(
        (row, line) =>
          row.forEach((colour, column) => {
            const at = [x - radius + column * cell, y - radius + line * cell] as const;
            // Tests about the middle of the stitch against 428. Half the diagonal of a cell adds
            // some 8, so the stitches end near 436, where the inner edge of the hoop lies (456 -
            // 20).
            if (!colour || Math.hypot(at[0] + 6 - x, at[1] + 6 - y) > radius - 22) return;
            pen.lineWidth = cell * 0.46;
            // Here dy only tells the two threads of a cross apart: 1 falls from left to right, 0
            // rises. The paler one comes second and so lies on top.
            for (const [dy, tint] of [
              [1, mix(colour, '#ff9a7a', 0.16)],
              [0, mix(colour, '#fff0dc', 0.24)],
            ] as const) {
              pen.strokeStyle = tint;
              pen.beginPath();
              pen.moveTo(at[0] + 1.4, at[1] + (dy ? 1.4 : cell - 1.4));
              pen.lineTo(at[0] + cell - 1.4, at[1] + (dy ? cell - 1.4 : 1.4));
              pen.stroke();
            }
          }),
      );
      // Widest first, as the rings share one radius: 32 over 40 leaves 4 units of the dark wood on
      // either side.
      for (const [wide, colour] of [
        [40, '#8a5a34'],
        [32, '#d8a468'],
        [10, '#f4d4a0'],
      ] as const) {
        pen.beginPath();
        pen.arc(x, y, radius + 6, 0, Math.PI * 2);
        pen.lineWidth = wide;
        pen.strokeStyle = colour;
        pen.stroke();
      }
      // Thread and the card it was copied from.
      ['#e0604a', '#4a2a1e', '#ffd27a'].forEach((colour, index) => {
        const at = 190 + index * 130;
        for (let turn = 0; turn < 9; turn += 1) {
          pen.beginPath();
          pen.ellipse(at, 1420 + turn * 13, 50, 18, -0.1, 0, Math.PI * 2);
          pen.lineWidth = 9;
          pen.strokeStyle = mix(colour, turn % 2 ? '#ffffff' : '#1a0a1a', 0.16);
          pen.stroke();
        }
      });
      scoped(pen, () => {
        // The card is drawn around the origin and 300 wide, so the pen is placed first; the scale
        // of 0.86 makes it 258.
        pen.translate(850, 1450);
        pen.rotate(0.24);
        pen.scale(0.86, 0.86);
        sleeved(scene, 'vellora-aurora02-senoa-101d');
      });
    },
    tilt: -3,
  },
};
