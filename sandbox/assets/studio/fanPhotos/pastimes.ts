/*
 * Paints a set of still scenes on a canvas, one for each key of an exported record. A scene's
 * `take` works from back to front, so what is painted later covers what came before. Two of the
 * scenes first paint a smaller picture through `inset` and then copy its canvas into the main one.
 * The pen is shared by the steps of a scene and carries its colours, widths and shadow from one
 * step to the next, so steps that move the origin or clip do so inside `scoped` or `soft`.
 */
import { alpha, glow, linear, mix, scoped, soft, type Pen, type Point } from '../brush';
import { hands } from '../../marks';
import { wear } from '../cast';
import { phone } from '../handheld';
import { handwrite } from '../handwriting';
import { drawGuest, lit, type Shot } from '../photos';
import { gestures, ways } from '../poses';
import { drawWord } from '../scenes';
import { backdrop, cafe, lampCord, lights, practiceRoom, type Setting } from '../settings';
import { globeStick, holdUp, sleeved, sticker } from './holding';
import { people } from './people';
import { arena } from './places';
import { all, inset, type FanShot } from './scene';

// A fan's ordinary days.

const gold = '#f0c86a';
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);
const evening = lit(['#ffcf9a', '#b48cff'], '#ffd0b0', '#3a1f6a', 0.7);

/**
 * Takes the colours first and hands back a `Setting`, so a call such as `sky(from, to)` can stand
 * as the `place` of a shot. The lights go on after the gradient, which would otherwise cover them.
 */
const sky =
  (from: string, to: string): Setting =>
  (view) => {
    backdrop(view, [
      [0, from],
      [1, to],
    ]);
    lights(view, 12, ['#ffffff'], [0, 1], [8, 40]);
  };

/** An instant photo, 300 wide, that hangs from its upper edge. */
export function instant(pen: Pen, picture: Pen, words: string) {
  // The shadow belongs to the card alone. It is switched off before the picture and the words,
  // which would cast one too. The pen's colours stay changed afterwards, so callers wrap the call
  // in `scoped`.
  pen.shadowColor = 'rgba(40,10,50,0.45)';
  pen.shadowBlur = 26;
  pen.fillStyle = '#fffdf8';
  pen.fillRect(-150, 0, 300, 370);
  pen.shadowBlur = 0;
  // The picture leaves 20 free at the top and sides of the card and 80 below it, where the words
  // go. Its canvas should be close to 260 by 270 in proportion, or it is stretched; 600 by 624
  // fits.
  pen.drawImage(picture.canvas, -130, 20, 260, 270);
  pen.strokeStyle = '#5a4a7a';
  // There is no measuring here: each character counts as 22 wide, so half the width is 11 per
  // character. Six letters start at -66. Fourteen would start at -154, outside the card's left
  // edge at -150.
  handwrite(pen, words, [-words.length * 11, 340], 24);
}

export const pastimes: Readonly<Record<string, FanShot>> = {
  'vellora-lock-screen': {
    take: (scene) => {
      const { pen } = scene;
      cafe(scene);
      // Positions in this shot are in the wallpaper's own 600 by 1260 space, not the scene's, so x
      // = 300 is its middle.
      const shot: Shot = {
        place: sky('#ffd0e4', '#ff8fb4'),
        light: day,
        guests: [
          {
            name: 'Mireth',
            at: [300, 600],
            size: 270,
            mood: 'happy',
            head: [7, 0, 8],
            outfit: wear('silk', '#fff0f6', '#ffffff', gold),
            arms: [gestures.peace(1)],
          },
        ],
      };
      const wallpaper = inset(scene, shot, 'wallpaper', 600, 1260).canvas;
      // `holdUp` gives back a take, which is run at once with this scene. The callback draws
      // around the origin with the `pen` from outside, so the take must be run with the same scene
      // that pen came from.
      holdUp({ at: [540, 1010], width: 580, turn: 4, sleeve: '#c8b0f0', nails: '#ff8fb4' }, () => {
        pen.shadowColor = 'rgba(20,5,30,0.6)';
        pen.shadowBlur = 40;
        pen.fillStyle = '#f0dcea';
        pen.beginPath();
        // The body is 13 larger than the screen on each side: -161 against -148, and 654 high
        // against 628. Change the two rectangles together.
        pen.roundRect(-161, -411, 322, 654, 46);
        pen.fill();
        pen.shadowBlur = 0;
        // A clip can only be undone by restoring the pen's state, so the screen gets a scope of
        // its own. The font and the centred alignment end with it.
        scoped(pen, () => {
          pen.beginPath();
          pen.roundRect(-148, -398, 296, 628, 36);
          pen.clip();
          // Half the wallpaper's size, so its proportions hold. It is 2 wider than the screen on
          // the left, the right and the bottom, and the clip trims that, so no gap shows at the
          // edge.
          pen.drawImage(wallpaper, -150, -398, 300, 630);
          pen.fillStyle = '#ffffff';
          pen.textAlign = 'center';
          pen.font = '500 20px Pretendard';
          pen.fillText('12월 23일 수요일', 0, -334);
          pen.font = '600 74px Pretendard';
          pen.fillText('7:30', 0, -262);
        });
      })(scene);
    },
    tilt: -3,
  },
  'vellora-mirror': {
    take: all(practiceRoom, (scene) => {
      drawGuest(
        scene,
        {
          name: 'sol',
          person: people.sol,
          at: [530, 680],
          size: 380,
          mood: 'wink',
          head: [6, 0, 8],
          outfit: wear('racing', '#6a3ad8', '#ffffff', '#ffd27a'),
          arms: [{ ...gestures.hold(-1, phone('#cdbcff')), wrist: [-96, 170] }, gestures.peace(1)],
        },
        day,
        'mirror',
      );
      const { pen } = scene;
      // The back print of the tour's jacket reads the wrong way round in a mirror.
      scoped(pen, () => {
        // Moving the origin before the flip makes x = 560 the axis, so the word stays centred
        // there. With the flip first, it would land around x = -560.
        pen.translate(560, 1420);
        pen.scale(-1, 1);
        pen.fillStyle = '#ffffff';
        drawWord(pen, 'VELLORA', hands.vellora!, [0, 0], 60, 'middle');
      });
      // A stroke lies half on each side of its path: 60 wide on a rectangle 10 inside the edge
      // covers -20 to 40, so 40 of it shows all round.
      pen.lineWidth = 60;
      pen.strokeStyle = '#f4e0c8';
      pen.strokeRect(10, 10, scene.width - 20, scene.height - 20);
      sticker(pen, 'heart', [170, 260], '#ff5f86', -0.3);
      sticker(pen, 'star', [920, 210], '#ffc93a', 0.2);
    }),
    tilt: 2,
  },
  'vellora-instants': {
    take: (scene) => {
      const { pen, width } = scene;
      backdrop(scene, [
        [0, '#fbeee4'],
        [1, '#e4c8c4'],
      ]);
      lampCord(scene, 0.05, 0.07, 0.04);
      lampCord(scene, 0.5, 0.48, 0.04);
      // Each row holds the guest's name, the words to write, the sky's two colours, the x and y of
      // the card's upper edge, and its turn in degrees.
      const shots = [
        ['Ilvane', 'ilvane', '#cdbcff', '#8a6ae0', 280, 200, -5],
        ['Yorune', 'yorune', '#d4fbe8', '#6ad0a8', 790, 210, 4],
        ['Tovelle', 'tovelle', '#c4ecff', '#5a9ae0', 270, 920, 5],
        ['Senoa', 'senoa', '#fff0c0', '#ffa04a', 790, 910, -4],
      ] as const;
      for (const [name, words, from, to, x, y, turn] of shots) {
        // The name in lower case must be a key of `ways`. Spreading a missing entry adds nothing
        // and raises no error. `at`, `size` and `outfit` follow the spread, so they win over
        // fields of the same name in it.
        const shot: Shot = {
          place: sky(from, to),
          light: day,
          guests: [
            {
              name,
              ...ways[name.toLowerCase()]!,
              at: [300, 320],
              size: 280,
              outfit: wear('turtleneck', mix(to, '#ffffff', 0.5), '#ffffff', gold),
            },
          ],
        };
        scoped(pen, () => {
          // The card turns about the middle of its upper edge, the point it hangs from. At 1.5 it
          // is 450 wide and 555 high, so the upper row, starting near 200, ends well above the
          // lower one near 920.
          pen.translate(x, y);
          pen.rotate((turn * Math.PI) / 180);
          pen.scale(1.5, 1.5);
          instant(pen, inset(scene, shot, `instant ${name}`, 600, 624), words);
          pen.fillStyle = '#c99468';
          // Reaches from 26 above the card's edge to 34 below it, and is painted last so that it
          // lies over the card.
          pen.fillRect(-9, -26, 18, 60);
        });
      }
      glow(pen, [width / 2, 0], 1000, '#fff0d0', 0.4, 'screen');
    },
    tilt: -2,
  },
  'vellora-bookmark': {
    take: (scene) => {
      const { pen, width, height } = scene;
      backdrop(scene, [
        [0, '#c48a62'],
        [1, '#8a5438'],
      ]);
      scoped(pen, () => {
        // With the origin at the fold, the two pages differ only in the sign of x. The cover shows
        // 30 beyond them at the sides and 26 at the top and bottom.
        pen.translate(width / 2, height / 2 - 40);
        pen.rotate(-0.06);
        pen.shadowColor = 'rgba(40,10,10,0.6)';
        pen.shadowBlur = 50;
        pen.fillStyle = '#3a5a8a';
        pen.fillRect(-570, -640, 1140, 1280);
        pen.shadowBlur = 0;
        for (const side of [-1, 1]) {
          // The gradient starts at the fold and runs outwards, so the dark stop falls along the
          // middle on both pages.
          pen.fillStyle = linear(
            pen,
            [0, 0],
            [side * 540, 0],
            [
              [0, '#c8b498'],
              [0.12, '#f8f0e0'],
              [1, '#fffaf0'],
            ],
          );
          pen.fillRect(side < 0 ? -540 : 0, -614, 540, 1228);
          pen.fillStyle = alpha('#4a3a3a', 0.55);
          for (let line = 0; line < 25; line += 1) {
            const short = line % 6 === 5 ? 0.5 : 1;
            pen.fillRect(side < 0 ? -480 : 60, -530 + line * 42, 420 * short, 9);
          }
        }
      });
      scoped(pen, () => {
        pen.translate(650, 650);
        pen.rotate(0.1);
        pen.scale(1.75, 1.75);
        sleeved(scene, 'vellora-aurora01-mireth-102d', 'hearts', '#ff8fb4');
      });
      // Reading glasses.
      pen.lineWidth = 17;
      pen.strokeStyle = '#3a2430';
      // One path serves the shadow, the lenses and the frames: two ovals, the bridge between them
      // and the two arms.
      const frames = new Path2D(
        'M150 1400A110 100 0 1 1 370 1400A110 100 0 1 1 150 1400M450 1400A110 100 0 1 1 670 1400A110 100 0 1 1 450 1400M370 1380C400 1350 420 1350 450 1380M152 1380L60 1210M668 1380L770 1230',
      );
      // The shadow goes first, shifted right and down, so the frames cover part of it. The last
      // stroke below relies on the origin and `strokeStyle` being back as they were before this
      // block.
      soft(pen, 9, () => {
        pen.translate(14, 22);
        pen.strokeStyle = 'rgba(40,10,10,0.4)';
        pen.stroke(frames);
      });
      pen.fillStyle = 'rgba(255,255,255,0.2)';
      // Filled before the stroke, so the pale tint does not lie over the inner half of the frames.
      pen.fill(frames);
      pen.stroke(frames);
    },
    tilt: 3,
    tint: '#ffd8a8',
  },
  'vellora-backpack': {
    take: (scene) => {
      const { pen, width, height } = scene;
      backdrop(scene, [
        [0, '#a8d0e8'],
        [1, '#e8e0d0'],
      ]);
      lights(scene, 18, ['#ffffff', '#ffe8c0'], [0, 0.6], [20, 60]);
      const bag = new Path2D(
        `M60 ${height + 40}L90 420C100 200 300 130 540 130C780 130 980 200 990 420L1020 ${height + 40}Z`,
      );
      // Stroked before the fill, which then covers the inner half of the line and leaves 5 showing
      // outside. The path ends 40 below the picture, so its bottom edge is out of sight.
      pen.lineWidth = 10;
      pen.strokeStyle = '#2a2050';
      pen.stroke(bag);
      pen.fillStyle = linear(
        pen,
        [60, 200],
        [1000, 1500],
        [
          [0, '#b8a4f4'],
          [0.5, '#8a6ae0'],
          [1, '#5a3ab0'],
        ],
      );
      pen.fill(bag);
      pen.lineWidth = 14;
      pen.strokeStyle = alpha('#2a1a5a', 0.55);
      pen.stroke(new Path2D('M130 480C300 380 780 380 950 480'));
      pen.setLineDash([22, 12]);
      pen.lineWidth = 7;
      pen.strokeStyle = '#ffe0a0';
      pen.stroke(new Path2D('M134 500C300 402 780 402 946 500'));
      // An empty list makes lines solid again. Without it the pink strokes and the rims of the
      // badges would be dashed too.
      pen.setLineDash([]);
      pen.lineWidth = 15;
      pen.strokeStyle = '#ffc4dc';
      pen.stroke(new Path2D('M400 440C360 480 380 560 430 590M760 430C800 500 770 600 740 640'));
      // The holder of the card, with its ribbon, and a small plush star.
      scoped(pen, () => {
        pen.translate(430, 940);
        pen.rotate(0.06);
        pen.scale(1.42, 1.42);
        pen.fillStyle = '#ffc4dc';
        pen.shadowColor = 'rgba(30,10,60,0.5)';
        pen.shadowBlur = 30;
        pen.beginPath();
        pen.roundRect(-178, -266, 356, 530, 40);
        pen.fill();
        pen.shadowBlur = 0;
        sleeved(scene, 'vellora-aurora02-yorune-103d');
        sticker(pen, 'bow', [0, -252], '#ff5f9a');
      });
      scoped(pen, () => {
        pen.translate(780, 830);
        pen.scale(5, 5);
        // The wide strokes around sharp points would end in spikes with the default joins; round
        // ones make the star plump.
        pen.lineJoin = 'round';
        const plush = new Path2D('M0-36L11-12L36-10L17 8L23 33L0 20L-23 33L-17 8L-36-10L-11-12Z');
        // Line widths grow with the scale of 5, so this one is 55 wide on the canvas. The paler
        // stroke of 9 on top leaves a rim of 1 unit, or 5 on the canvas.
        pen.lineWidth = 11;
        pen.strokeStyle = '#b88a2a';
        pen.stroke(plush);
        pen.lineWidth = 9;
        pen.strokeStyle = '#ffe08a';
        pen.stroke(plush);
        pen.fillStyle = '#ffe08a';
        pen.fill(plush);
        pen.fillStyle = '#4a2a2a';
        for (const x of [-8, 8]) {
          pen.beginPath();
          pen.arc(x, 0, 2.4, 0, Math.PI * 2);
          pen.fill();
        }
        pen.lineWidth = 1.6;
        pen.strokeStyle = '#4a2a2a';
        pen.stroke(new Path2D('M-4 6C-2 10 2 10 4 6'));
      });
      for (const [x, y, colour, word] of [
        [820, 1200, '#ffffff', 'V'],
        [760, 1420, '#7fd6ff', 'T'],
      ] as const) {
        const at: Point = [x, y];
        pen.beginPath();
        pen.arc(...at, 88, 0, Math.PI * 2);
        pen.fillStyle = colour;
        pen.fill();
        pen.lineWidth = 8;
        pen.strokeStyle = alpha('#2a1a5a', 0.5);
        pen.stroke();
        pen.fillStyle = '#6a3ad8';
        // The offset of 44 is half the word's size of 88, so the two change together.
        drawWord(pen, word, hands.vellora!, [x, y - 44], 88, 'middle');
        glow(pen, [x - 34, y - 40], 34, '#ffffff', 0.9);
      }
      glow(pen, [width * 0.2, 100], 900, '#fff4dc', 0.4, 'screen');
    },
    tilt: -4,
  },
  'vellora-friends': {
    take: all(arena('vellora', '#b48cff'), (scene) => {
      // The order is also the order of painting: `sol` comes last and covers the others where they
      // overlap. `as const` keeps the names literal, so one that is not a key of `people` fails to
      // compile.
      const places = [
        ['theo', 1060, 470, 'happy', -6, '#4a5ad0'],
        ['hana', 400, 480, 'laugh', 5, '#e8a0c4'],
        ['sol', 740, 500, 'wink', 0, '#f0c04a'],
      ] as const;
      for (const [name, x, y, mood, turn, colour] of places)
        drawGuest(
          scene,
          {
            name,
            person: people[name],
            at: [x, y],
            size: 220,
            mood,
            head: [turn, 0, turn],
            outfit: wear('racing', colour, '#ffffff', '#3a2a6a'),
          },
          evening,
          'friends',
        );
      const { pen } = scene;
      scoped(pen, () => {
        // Painted after the guests, so the banner hides whatever of them lies behind it. Its x of
        // 730 is also the midpoint of the two sticks below, at 130 and 1330.
        pen.translate(730, 880);
        pen.rotate(-0.02);
        pen.fillStyle = '#6a3ad8';
        pen.shadowColor = 'rgba(0,0,0,0.5)';
        pen.shadowBlur = 30;
        pen.fillRect(-560, -110, 1120, 230);
        pen.shadowBlur = 0;
        pen.fillStyle = '#ffffff';
        drawWord(pen, 'LORELIGHT', hands.vellora!, [0, -76], 96, 'middle');
        pen.font = '600 50px Pretendard';
        pen.textAlign = 'center';
        pen.fillText('from Busan, Lisbon & Osaka with love', 0, 84);
      });
      for (const [x, turn, colour] of [
        [130, -14, '#a86aff'],
        [1330, 14, '#ff8fd0'],
      ] as const)
        scoped(pen, () => {
          pen.translate(x, 720);
          pen.rotate((turn * Math.PI) / 180);
          pen.scale(0.7, 0.7);
          globeStick(pen, colour);
        });
    }),
    tilt: 2,
    grain: 0.2,
  },
};
