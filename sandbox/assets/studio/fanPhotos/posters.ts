/*
 * Paints fan photos in which a member appears as a print or a cut-out rather than in person. The
 * pictures on the wall, the building and the bus are rendered apart through `inset`, then pasted
 * into the street or hall around them; the cut-out comes from `drawFigure` instead. Each `take`
 * works in scene units from back to front, so the order of its steps decides what covers what.
 * Chance comes from the scene's one seeded sequence: an extra call to `next` changes every later
 * draw in that photo, but not in the others.
 */
import { alpha, between, glow, linear, outlined, scoped, soft } from '../brush';
import { hands } from '../../marks';
import { members, wear } from '../cast';
import { stageIn } from '../concert';
import { drawFigure } from '../figure';
import { moods } from '../moods';
import { drawGuest, lit, type Guest, type Shot } from '../photos';
import { gestures } from '../poses';
import { drawWord } from '../scenes';
import { backdrop, lights, type Setting } from '../settings';
import { violet } from './concerts';
import { fans } from './crowd';
import { sticker } from './holding';
import { people } from './people';
import { tiles } from './places';
import { inset, type FanShot, type Scene } from './scene';

// Members on paper, on screens and on buses.

const gold = '#f0c86a';
/**
 * Shared by the station, the bus and the shop, where the print is lit evenly; the billboard takes
 * `violet` instead.
 */
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);

/** A member on paper, ready to be hung up. */
const poster = (guest: Omit<Guest, 'at' | 'size'>, place: Setting, light: Shot['light']): Shot => ({
  place,
  ...(light && { light }),
  guests: [{ ...guest, at: [400, 480], size: 330 }],
});

/**
 * Scatters paper notes with their centres in a box `wide` across and 130 high, so a note can hang
 * 44 units or more over the box's edge. Colours go round in order, not by chance: with five of
 * them, note 5 is yellow again like note 0.
 */
const notes = ({ pen, next }: Scene, left: number, top: number, wide: number, count: number) => {
  const colours = ['#fff0a0', '#ffc4dc', '#c4f0e0', '#d8ccff', '#ffffff'];
  for (let at = 0; at < count; at += 1)
    scoped(pen, () => {
      pen.translate(left + next() * wide, top + next() * 130);
      pen.rotate(between(next, -0.24, 0.24));
      pen.shadowColor = 'rgba(20,10,40,0.35)';
      pen.shadowBlur = 10;
      pen.fillStyle = colours[at % colours.length]!;
      pen.fillRect(-44, -44, 88, 88);
      // The paper alone casts a shadow; left on, it would also blur under the written lines and
      // the sticker.
      pen.shadowBlur = 0;
      pen.strokeStyle = alpha('#3a2a6a', 0.75);
      pen.lineWidth = 4;
      for (let line = 0; line < 3; line += 1) {
        pen.beginPath();
        pen.moveTo(-30, -20 + line * 18);
        // Lines start together at -30 and stop anywhere from 0 to 32, which reads as handwriting
        // of uneven length inside the 88-unit square.
        pen.lineTo(between(next, 0, 32), -20 + line * 18);
        pen.stroke();
      }
      // Notes 0, 3, 6 and so on get a heart, so 26 notes carry nine.
      if (at % 3 === 0) sticker(pen, 'heart', [24, 22], '#ff5f86', 0.2);
    });
};

export const posters: Readonly<Record<string, FanShot>> = {
  'vellora-station': {
    take: (scene) => {
      const { pen, width, height } = scene;
      tiles(scene, '#b8c4c8', 0.8);
      pen.fillStyle = linear(
        pen,
        [0, height * 0.8],
        [0, height],
        [
          [0, '#8a8c98'],
          [1, '#4a4c5c'],
        ],
      );
      pen.fillRect(0, height * 0.8, width, height);
      // The print's rectangle. The frame, the words, the sheen and the picture are all measured
      // from it, but the notes further down have their own numbers and must be moved by hand.
      const [x, y, wide, tall] = [150, 150, 780, 1250];
      glow(pen, [width / 2, 760], 1000, '#fff4d8', 0.7, 'screen');
      pen.fillStyle = '#2a2c38';
      pen.fillRect(x - 30, y - 30, wide + 60, tall + 60);
      const sunny: Setting = (view) => {
        backdrop(view, [
          [0, '#ffe27a'],
          [0.6, '#8ff0c8'],
          [1, '#4ac4a0'],
        ]);
        lights(view, 20, ['#ffffff', '#fff4b8'], [0, 1], [14, 60]);
      };
      // Without `as const` the mood would widen to `string` and the head to `number[]`, and
      // `poster` would not accept the object.
      const guest = {
        name: 'Yorune',
        mood: 'happy' as const,
        head: [7, 0, 7] as const,
        outfit: wear('silk', '#ffffff', '#ffffff', gold),
        arms: [gestures.heart(1)],
      };
      // 800 by 1282 has the same proportions as the 780 by 1250 it is drawn into, so the face is
      // not stretched. Change one pair and the other has to follow. Rendering slightly larger than
      // the target also keeps the print sharp.
      const print = inset(scene, poster(guest, sunny, day), 'station', 800, 1282);
      pen.drawImage(print.canvas, x, y, wide, tall);
      pen.textAlign = 'center';
      scoped(pen, () => {
        pen.fillStyle = '#ffffff';
        pen.shadowColor = '#0f6a5a';
        pen.shadowBlur = 30;
        drawWord(pen, 'YORUNE', hands.vellora!, [width / 2, y + tall - 250], 110, 'middle');
        pen.font = '600 56px Pretendard';
        pen.fillText('우리의 봄, 생일 축하해', width / 2, y + tall - 60);
      });
      // A reflection on the glass, running from the upper left corner. It fades from 0.3 to 0.04,
      // then drops to nothing between 0.3 and 0.31; those two close stops make the hard edge. It
      // comes after the picture and the words because it lies over both.
      pen.fillStyle = linear(
        pen,
        [x, y],
        [x + wide, y + tall],
        [
          [0.1, 'rgba(255,255,255,0.3)'],
          [0.3, 'rgba(255,255,255,0.04)'],
          [0.31, 'rgba(255,255,255,0)'],
        ],
      );
      pen.fillRect(x, y, wide, tall);
      // Centres fall between 1400 and 1530, and the print ends at 1400, so the notes gather along
      // its lower edge and partly cover the frame.
      notes(scene, 170, 1400, 740, 26);
      glow(pen, [width / 2, height * 0.86], 620, '#b8ffe4', 0.4, 'screen', 0.3);
      fans({
        at: height * 0.99,
        size: 2.1,
        raised: ['phone'],
        colours: ['#8ff0c8'],
        rim: '#fff4d8',
        dark: '#3a3448',
        blur: 5,
        gap: [0.02, 0.8],
        reach: 120,
      })(scene);
    },
    tilt: 2.5,
  },
  'vellora-billboard': {
    take: (scene) => {
      const { pen, width, height, next } = scene;
      backdrop(scene, [
        [0, '#0c0e30'],
        [0.6, '#3a2a6e'],
        [1, '#141028'],
      ]);
      // One tower with a grid of windows. About half the windows stay dark, and about seven in ten
      // of the lit ones are warm. A dark window uses one random number and a lit one more, so
      // resizing a tower shifts everything drawn by chance after it. The wall is `height` tall
      // from `y` and simply runs off the canvas.
      const house = (x: number, y: number, wide: number, colour: string) => {
        pen.fillStyle = colour;
        pen.fillRect(x, y, wide, height);
        for (let row = y + 26; row < height * 0.8; row += 40)
          for (let column = x + 18; column < x + wide - 20; column += 34) {
            if (next() > 0.5) continue;
            pen.fillStyle = alpha(next() > 0.3 ? '#ffd9a0' : '#a8c8ff', between(next, 0.3, 0.9));
            pen.fillRect(column, row, 17, 22);
          }
      };
      // The broad tower comes last because it overlaps both neighbours by 50 units: it spans 120
      // to 930, while they end at 170 and begin at 880.
      soft(pen, 2, () => {
        house(-40, 520, 210, '#1c1a48');
        house(880, 360, 260, '#201c50');
        house(120, 130, 810, '#2a2460');
      });
      const guest = {
        name: 'Ilvane',
        mood: 'calm' as const,
        head: [-8, 0, -5] as const,
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        breeze: 50,
      };
      const place = stageIn(['#3a1a8a', '#b48cff', '#ffb0e0']);
      const picture = inset(scene, poster(guest, place, violet), 'billboard', 800, 1000);
      glow(pen, [width / 2, 680], 900, '#b48cff', 0.6, 'screen');
      // The casing shows 12 units at the top and sides of the screen and 22 below it. It has to be
      // painted before the picture, which would otherwise vanish under it.
      pen.fillStyle = '#0a0818';
      pen.fillRect(168, 208, 714, 896);
      pen.drawImage(picture.canvas, 180, 220, 690, 862);
      scoped(pen, () => {
        pen.fillStyle = '#ffffff';
        pen.shadowColor = '#5a1ad0';
        pen.shadowBlur = 40;
        // 525 is the middle of the screen, 180 plus half of 690, not the middle of the photo.
        drawWord(pen, 'ILVANE', hands.vellora!, [525, 960], 90, 'middle');
      });
      lights(scene, 60, ['#ff6a5a', '#ffcf8a', '#ffffff', '#c9a0ff'], [0.72, 0.9], [10, 38]);
      fans({
        at: height * 0.9,
        size: 0.9,
        raised: [null, 'phone', null, null, null],
        colours: ['#c9a0ff'],
        rim: '#c9a0ff',
        blur: 3,
      })(scene);
    },
    tilt: -5,
    grain: 0.35,
  },
  'vellora-bus': {
    take: (scene) => {
      const { pen, width, height, next } = scene;
      backdrop(scene, [
        [0, '#8fd0ff'],
        [0.5, '#fff0dc'],
        [1, '#8a8c9c'],
      ]);
      soft(pen, 5, () => {
        for (let house = 0; house < 9; house += 1) {
          pen.fillStyle = ['#e8c4b8', '#c4b8d8', '#f4e0c0', '#b8d0d8'][house % 4]!;
          // Houses stand 170 apart but are 176 wide, so each covers the last one's edge and no sky
          // shows between them.
          pen.fillRect(house * 170 - 30, between(next, 30, 230), 176, height);
        }
        pen.fillStyle = '#74768a';
        pen.fillRect(0, height * 0.82, width, height);
        pen.fillStyle = '#ffffff';
        for (let dash = 0; dash < 5; dash += 1) pen.fillRect(dash * 330, height * 0.94, 180, 16);
      });
      // One outline serves three times: as the white body, as the clip for everything printed on
      // it, and as the dark line around it.
      const body = new Path2D();
      body.roundRect(70, 190, 1480, 720, 60);
      soft(pen, 16, () => {
        pen.fillStyle = 'rgba(30,20,50,0.5)';
        pen.fillRect(90, 900, 1400, 60);
      });
      pen.fillStyle = '#f4f6ff';
      pen.fill(body);
      scoped(pen, () => {
        // The picture is a plain rectangle of the same 1480 by 720 units; the clip rounds its
        // corners to match the body.
        pen.clip(body);
        const place: Setting = (view) => {
          backdrop(view, [
            [0, '#9adcff'],
            [1, '#5a6ae0'],
          ]);
          lights(view, 24, ['#ffffff', '#c4f0ff'], [0, 1], [14, 70]);
        };
        const shot: Shot = {
          place,
          light: day,
          guests: [
            {
              name: 'Tovelle',
              at: [420, 330],
              size: 310,
              mood: 'happy',
              head: [7, 0, 7],
              outfit: wear('racing', '#ffffff', '#8fb4ff', '#2f3f7a'),
              breeze: 40,
              arms: [gestures.peace(1)],
            },
          ],
        };
        pen.drawImage(inset(scene, shot, 'bus', 1480, 720).canvas, 70, 190, 1480, 720);
        pen.fillStyle = '#ffffff';
        drawWord(pen, 'TOVELLE', hands.vellora!, [870, 640], 92);
        pen.font = '600 50px Pretendard';
        // The last number is a maximum width: a longer greeting is squeezed to 520 units instead
        // of running on along the bus.
        pen.fillText('생일 축하해! 파도처럼 와 줘서 고마워', 872, 810, 520);
        // Passengers sit behind the upper half.
        for (let pane = 0; pane < 3; pane += 1) {
          pen.beginPath();
          pen.roundRect(860 + pane * 230, 270, 206, 250, 20);
          pen.fillStyle = linear(
            pen,
            [0, 270],
            [0, 520],
            [
              [0, '#3a4a7a'],
              [1, '#7a94c4'],
            ],
          );
          pen.fill();
          pen.fillStyle = '#20284a';
          // The middle seat is empty, so the glass is painted but the head and shoulders are
          // skipped.
          if (pane === 1) continue;
          pen.beginPath();
          pen.arc(960 + pane * 230, 420, 44, 0, Math.PI * 2);
          pen.roundRect(900 + pane * 230, 466, 120, 54, [40, 40, 0, 0]);
          pen.fill();
        }
      });
      pen.lineWidth = 6;
      pen.strokeStyle = '#3a3f6a';
      // Drawn after the clip has ended; inside it, the outer half of the 6-unit line would be cut
      // away.
      pen.stroke(body);
      for (const x of [360, 1190]) {
        // Tyre, rim and hub, largest first, since each disc covers the middle of the one before.
        for (const [r, colour] of [
          [96, '#20202e'],
          [52, '#c4c8d8'],
          [20, '#5a5e74'],
        ] as const) {
          pen.beginPath();
          pen.arc(x, 900, r, 0, Math.PI * 2);
          pen.fillStyle = colour;
          pen.fill();
        }
      }
    },
    tilt: -2,
    shake: 2,
  },
  'vellora-standee': {
    take: (scene) => {
      const { pen, width, height, unit } = scene;
      backdrop(scene, [
        [0, '#fff0dc'],
        [1, '#f0c4b8'],
      ]);
      // Albums on the shop's shelves.
      soft(pen, 6, () => {
        for (let row = 0; row < 6; row += 1) {
          for (let album = 0; album < 8; album += 1) {
            const colours = ['#6a3ad8', '#ff8fc7', '#7fa8ff', '#ffd27a', '#e0604a', '#8ff0c8'];
            // Each shelf starts three colours on from the one above, so row 0 begins with violet
            // and row 1 with yellow, and no album has its own colour directly beneath it.
            pen.fillStyle = colours[(row * 3 + album) % 6]!;
            pen.fillRect(album * 146 - 20, row * 250 + 30, 128, 170);
            pen.fillStyle = 'rgba(255,255,255,0.5)';
            pen.fillRect(album * 146, row * 250 + 60, 88, 14);
          }
          pen.fillStyle = '#a8745a';
          pen.fillRect(0, row * 250 + 204, width, 26);
        }
      });
      // The figure gets a layer as large as the real canvas, so its centre and scale are given in
      // pixels, hence `unit`. At 2 pixels per unit the centre is 1480, 1120, and drawing the layer
      // into `width` by `height` brings it back to 740, 560.
      const figure = drawFigure(pen.canvas.width, pen.canvas.height, members.senoa!, {
        pose: { yaw: -5, pitch: 0, roll: -4 },
        mood: { ...moods.happy, gaze: [0, 0] },
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        light: day,
        arms: [gestures.wave(1)],
        seed: 'standee',
        centre: [740 * unit, 560 * unit],
        scale: 1.95 * unit,
      });
      scoped(pen, () => {
        pen.shadowColor = 'rgba(60,20,40,0.5)';
        // A canvas does not scale shadow blur with the pen, so it is multiplied here to look alike
        // at every sheet width.
        pen.shadowBlur = 50 * unit;
        pen.drawImage(outlined(figure, 15 * unit, '#ffffff').canvas, 0, 0, width, height);
      });
      // Painted after the cut-out, so the fan stands in front of it.
      drawGuest(
        scene,
        {
          name: 'theo',
          person: people.theo,
          at: [300, 800],
          size: 330,
          mood: 'laugh',
          head: [9, 0, 10],
          outfit: wear('racing', '#5a6ad0', '#ffffff', '#2a2a5a'),
          arms: [gestures.peace(-1)],
        },
        day,
        'standee',
      );
      sticker(pen, 'heart', [560, 300], '#ff5f86', -0.2);
      glow(pen, [width / 2, 0], 900, '#fff4dc', 0.4, 'screen');
    },
    tilt: 3,
  },
};
