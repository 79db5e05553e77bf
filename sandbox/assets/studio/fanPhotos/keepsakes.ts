/*
 * Paints things that belong to a fan's life: a cake, a cup sleeve, a desk, a laptop and a snowman.
 * Each entry's take paints straight onto the scene's pen from back to front, so the order of its
 * statements decides what covers what. Where a member appears inside a thing, a Shot is first
 * rendered through inset onto a separate canvas, which is then drawn into the cake, cup, frame or
 * screen. Small things are drawn around a local origin and moved into place by lean or by a
 * translate inside scoped.
 */
import { alpha, glow, linear, mix, scoped, soft, type Pen, type Point } from '../brush';
import { hands } from '../../marks';
import { wear } from '../cast';
import { stageIn } from '../concert';
import { handwrite } from '../handwriting';
import { lit, type Guest, type Shot } from '../photos';
import { gestures } from '../poses';
import { drawWord } from '../scenes';
import { backdrop, cafe, lampCord, lights, snow, snowfall, type Setting } from '../settings';
import { noodleBowl, oval } from '../stills';
import { violet } from './concerts';
import { globeStick, holdUp, sleeved, sticker } from './holding';
import { inset, type FanShot, type Scene } from './scene';

// What stands at home, and who lives there.

const gold = '#f0c86a';
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.4);

const plain =
  (from: string, to: string): Setting =>
  (view) =>
    backdrop(view, [
      [0, from],
      [1, to],
    ]);

/**
 * Builds a Shot with a single guest, placed for an inset 600 wide, where x 300 is the middle. The
 * fields of more are spread last and win over the defaults, so the cup sleeve's [300, 300] and 250
 * replace [300, 330] and 270.
 */
const portrait = (
  name: string,
  place: Setting,
  outfit: Guest['outfit'],
  more: Partial<Guest> = {},
  light = day,
): Shot => ({
  place,
  light,
  guests: [{ name, at: [300, 330], size: 270, mood: 'happy', head: [6, 0, 6], outfit, ...more }],
});

/** Draws around the given point, for a thing 300 wide. */
export const lean = (scene: Scene, at: Point, width: number, turn: number, draw: () => void) =>
  scoped(scene.pen, () => {
    // The origin has to move first, so that turn and scale both work around the given point;
    // otherwise the thing would swing away from its place. A width of 210 gives a scale of 0.7,
    // and line widths shrink with it.
    scene.pen.translate(...at);
    scene.pen.rotate((turn * Math.PI) / 180);
    scene.pen.scale(width / 300, width / 300);
    draw();
  });

/**
 * Draws one round layer of cake around x 0. The bottom edge is centred on y and the top on y -
 * tall, so -20 and 230 put the top at -250, where the candles begin. flat is the half height of
 * the ellipses that make it look round: 84 for a half of 350.
 */
function tier(pen: Pen, y: number, half: number, tall: number, colour: string) {
  const flat = half * 0.24;
  pen.fillStyle = linear(
    pen,
    [-half, 0],
    [half, 0],
    [
      [0, mix(colour, '#ffffff', 0.6)],
      [0.4, colour],
      [1, mix(colour, '#8a2a4a', 0.3)],
    ],
  );
  pen.beginPath();
  pen.moveTo(-half, y - tall);
  pen.lineTo(-half, y);
  // Going anticlockwise from PI to 0 takes the arc through its lower side, so the front bulges
  // towards the viewer. The straight upper edge is hidden by the oval drawn next.
  pen.ellipse(0, y, half, flat, 0, Math.PI, 0, true);
  pen.lineTo(half, y - tall);
  pen.fill();
  oval(pen, [0, y - tall], half, flat, mix(colour, '#ffffff', 0.55));
  // Cream runs down the side in drops of its own length each.
  for (let drop = 0; drop <= 14; drop += 1) {
    // Angles from 0 to PI have a sine of zero or more, so the drops hang from the front half of
    // the rim.
    const angle = (drop / 14) * Math.PI;
    const [x, top] = [Math.cos(angle) * half * 0.97, y - tall + Math.sin(angle) * flat];
    pen.lineWidth = 40;
    pen.strokeStyle = '#fffaf4';
    pen.beginPath();
    pen.moveTo(x, top - 4);
    // The remainder varies the lengths without a random number: the first five drops add 0, 37,
    // 24, 11 and 48 to the 16, the same on each run.
    pen.lineTo(x, top + 16 + ((drop * 37) % 50));
    pen.stroke();
  }
  for (let berry = 0; berry < 9; berry += 1) {
    const angle = (berry / 8) * Math.PI;
    const at: Point = [Math.cos(angle) * half * 0.84, y - tall - 10 + Math.sin(angle) * flat * 0.8];
    oval(pen, at, 30, 30, berry % 2 ? '#f0344e' : '#fff4f0');
    glow(pen, [at[0] - 9, at[1] - 10], 14, '#ffffff', 0.85);
  }
}

function balloons(pen: Pen, places: readonly (readonly [number, number, string])[]) {
  for (const [x, y, colour] of places) {
    pen.lineWidth = 4;
    pen.strokeStyle = alpha('#ffffff', 0.6);
    pen.beginPath();
    pen.moveTo(x, y + 130);
    pen.quadraticCurveTo(x + 40, y + 400, x - 20, y + 700);
    pen.stroke();
    oval(
      pen,
      [x, y],
      104,
      130,
      linear(
        pen,
        [x - 90, y - 100],
        [x + 90, y + 120],
        [
          [0, mix(colour, '#ffffff', 0.6)],
          [0.4, colour],
          [1, mix(colour, '#5a1a4a', 0.3)],
        ],
      ),
    );
    glow(pen, [x - 40, y - 60], 40, '#ffffff', 0.8);
  }
}

/** A frame that stands on something, some 300 wide. */
function framed(pen: Pen, picture: Pen, colour: string, height: number) {
  // The origin is the middle of the bottom edge, so a caller translates to the spot where the
  // frame stands.
  pen.shadowColor = 'rgba(30,10,40,0.5)';
  pen.shadowBlur = 30;
  pen.fillStyle = colour;
  pen.fillRect(-150, -height, 300, height);
  pen.shadowBlur = 0;
  // A border of 22 stays free on all sides. The picture is stretched, not cropped: 600 by 800 in a
  // frame of height 400 becomes 256 by 356, slightly narrower in proportion.
  pen.drawImage(picture.canvas, -128, -height + 22, 256, height - 44);
}

export const keepsakes: Readonly<Record<string, FanShot>> = {
  'vellora-birthday-cake': {
    take: (scene) => {
      const { pen, width } = scene;
      backdrop(scene, [
        [0, '#ffd9a8'],
        [0.6, '#ffb48a'],
        [1, '#e08a7a'],
      ]);
      soft(pen, 4, () =>
        balloons(pen, [
          [130, 330, '#ffb04a'],
          [960, 270, '#ff7a6a'],
          [310, 210, '#fff0dc'],
          [850, 520, '#ffd27a'],
        ]),
      );
      lampCord(scene, 0.03, 0.05, 0.04);
      pen.fillStyle = linear(
        pen,
        [0, 1250],
        [0, 1669],
        [
          [0, '#fffaf4'],
          [1, '#e8c0b8'],
        ],
      );
      pen.fillRect(0, 1250, width, 500);
      const photo = portrait(
        'Senoa',
        plain('#ffe9b8', '#ff9a6a'),
        wear('silk', '#e0604a', '#ffffff', gold),
      );
      const print = inset(scene, photo, 'cake', 600, 600).canvas;
      scoped(pen, () => {
        pen.translate(520, 1400);
        soft(pen, 16, () => oval(pen, [20, 20], 440, 110, 'rgba(90,30,40,0.4)'));
        oval(pen, [0, 6], 430, 108, '#d8d0e4');
        oval(pen, [0, -8], 430, 106, '#ffffff');
        tier(pen, -20, 350, 230, '#ffb8a8');
        // The photo stands on the cake, on two sticks.
        pen.lineWidth = 12;
        pen.strokeStyle = '#f4e0c0';
        // The sticks end at -480, well inside the white disc, whose lower edge is near -422 at
        // that x, so the disc hides their tips.
        pen.stroke(new Path2D('M-90-270L-90-480M90-270L90-480'));
        pen.beginPath();
        pen.arc(0, -640, 236, 0, Math.PI * 2);
        pen.fillStyle = '#ffffff';
        pen.fill();
        scoped(pen, () => {
          pen.beginPath();
          // A radius 20 smaller than the disc's leaves a white ring around the photo. The clip
          // stays inside scoped so that it doesn't cut the candles that follow.
          pen.arc(0, -640, 216, 0, Math.PI * 2);
          pen.clip();
          pen.drawImage(print, -240, -880, 480, 480);
        });
        for (const [x, colour] of [
          [-230, '#ffd27a'],
          [-170, '#ff8fb4'],
          [170, '#8fd0ff'],
          [230, '#c9a0ff'],
        ] as const) {
          pen.lineWidth = 18;
          pen.strokeStyle = colour;
          pen.beginPath();
          pen.moveTo(x, -250);
          pen.lineTo(x, -380);
          pen.stroke();
          glow(pen, [x, -416], 120, '#ffcf6a', 0.9, 'screen');
          oval(pen, [x, -412], 11, 26, '#fffbe0');
        }
        pen.strokeStyle = '#b8402e';
        handwrite(pen, 'happy senoa day', [-236, -70], 29);
      });
      lean(scene, [935, 1330], 210, 9, () => sleeved(scene, 'vellora-mirage01-senoa-101d'));
    },
    tilt: -2,
    grain: 0.15,
  },
  'vellora-cup-sleeve': {
    take: (scene) => {
      const { pen } = scene;
      cafe(scene);
      soft(pen, 8, () =>
        balloons(pen, [
          [150, 420, '#8ff0c8'],
          [940, 330, '#fff0a8'],
          [830, 560, '#ffffff'],
        ]),
      );
      const print = inset(
        scene,
        portrait(
          'Yorune',
          plain('#c4f8e4', '#ffe9a8'),
          wear('racing', '#8ff0c8', '#ffffff', '#2a6a5a'),
          { at: [300, 300], size: 250, mood: 'laugh', arms: [gestures.peace(1)] },
        ),
        'sleeve',
        600,
        620,
      ).canvas;
      // holdUp hands back a take, hence the call with scene at the end. The cup is drawn around a
      // local origin, from -330 at the rim to about 290 at the foot.
      holdUp(
        { at: [540, 980], width: 560, turn: -3, skin: 'pale', sleeve: '#fff0c8', nails: '#8ff0c8' },
        () => {
          const cup = new Path2D('M-150-330L150-330L112 270C110 296-110 296-112 270Z');
          pen.fillStyle = 'rgba(255,250,244,0.75)';
          pen.fill(cup);
          scoped(pen, () => {
            // With the cup's outline as clip, drink, paper and shading can be plain rectangles 320
            // wide; the clip cuts them to the tapering sides, 300 apart at the rim and 224 near
            // the foot.
            pen.clip(cup);
            pen.fillStyle = linear(
              pen,
              [0, -290],
              [0, 280],
              [
                [0, '#fff6ec'],
                [0.2, '#f4d8e0'],
                [1, '#ff9cb4'],
              ],
            );
            pen.fillRect(-160, -280, 320, 600);
            for (let cube = 0; cube < 5; cube += 1) {
              pen.fillStyle = 'rgba(255,255,255,0.6)';
              pen.beginPath();
              pen.roundRect(-130 + cube * 54, -272 + (cube % 2) * 20, 46, 44, 9);
              pen.fill();
            }
            // The paper around it, with its picture.
            pen.fillStyle = '#ffffff';
            pen.fillRect(-160, -214, 320, 380);
            // 600 by 620 goes into 320 by 330 with almost the same proportions. The paper reaches
            // 40 further down than the picture, which leaves room for the name.
            pen.drawImage(print, -160, -204, 320, 330);
            pen.fillStyle = '#2a8a6a';
            drawWord(pen, 'YORUNE DAY', hands.vellora!, [0, 134], 20, 'middle');
            // Shading laid over drink and paper together makes both look round: dark at the edges,
            // with a bright streak at 0.16, which is x -102.
            pen.fillStyle = linear(
              pen,
              [-150, 0],
              [150, 0],
              [
                [0, 'rgba(40,10,40,0.3)'],
                [0.16, 'rgba(255,255,255,0.4)'],
                [0.3, 'rgba(255,255,255,0)'],
                [0.72, 'rgba(40,10,40,0)'],
                [1, 'rgba(40,10,40,0.42)'],
              ],
            );
            pen.fillRect(-160, -340, 320, 640);
          });
          pen.lineWidth = 20;
          pen.strokeStyle = '#4ac49a';
          // Straw and lid wait until the clip has ended, since both reach beyond the cup's
          // outline. The lid then covers the straw's lower end at -350.
          pen.stroke(new Path2D('M20-350L54-560'));
          pen.fillStyle = '#fdfbff';
          pen.beginPath();
          pen.roundRect(-166, -366, 332, 44, 18);
          pen.fill();
          pen.lineWidth = 3;
          pen.strokeStyle = 'rgba(120,90,130,0.5)';
          pen.stroke();
        },
      )(scene);
    },
    tilt: 2,
  },
  'vellora-desk': {
    take: (scene) => {
      const { pen, width, height, next } = scene;
      backdrop(scene, [
        [0, '#efe4fa'],
        [1, '#c4b0e4'],
      ]);
      // Hangs a card on the wall. The tape is drawn after the card and in the same space, so it
      // lies on top and shares the card's tilt and its scale of 190 / 300.
      const wall = (x: number, y: number, turn: number, id: string) =>
        lean(scene, [x, y], 190, turn, () => {
          sleeved(scene, id);
          pen.fillStyle = 'rgba(180,148,255,0.8)';
          pen.fillRect(-46, -276, 92, 44);
        });
      wall(190, 270, -5, 'vellora-aurora01-tovelle-101d');
      wall(430, 300, 3, 'vellora-aurora01-tovelle-201d');
      wall(670, 270, -2, 'vellora-aurora02-tovelle-103d');
      wall(910, 300, 5, 'vellora-mirage01-tovelle-202d');
      lampCord(scene, 0.05, 0.08, 0.04, '#ffd79a');
      pen.fillStyle = linear(
        pen,
        [0, height * 0.76],
        [0, height],
        [
          [0, '#fff6ee'],
          [1, '#d8b8a8'],
        ],
      );
      pen.fillRect(0, height * 0.76, width, height);
      const place = stageIn(['#06143a', '#3a8ae0', '#a8e0ff']);
      const photo = portrait(
        'Tovelle',
        place,
        wear('sequin', '#8fa6ff', '#ffffff', '#dfe8ff'),
        { mood: 'wink' },
        violet,
      );
      scoped(pen, () => {
        pen.translate(1200, 900);
        pen.scale(1.2, 1.2);
        // Scaled by 1.2, the frame spans x 1020 to 1380 and y 420 to 900, so this picture needs a
        // wide sheet. The albums stand on the same line, y 900.
        framed(pen, inset(scene, photo, 'frame', 600, 800), '#ffffff', 400);
      });
      lean(scene, [770, 800], 230, 0, () => globeStick(pen, '#7fd6ff'));
      // Albums, upright.
      ['#2d3a86', '#ff8fc7', '#6a3ad8', '#7fa8ff', '#f4eefc'].forEach((colour, index) => {
        const tall = 300 - (index % 3) * 24;
        pen.fillStyle = linear(
          pen,
          [110 + index * 62, 0],
          [170 + index * 62, 0],
          [
            [0, mix(colour, '#ffffff', 0.35)],
            [1, mix(colour, '#12081e', 0.2)],
          ],
        );
        pen.fillRect(110 + index * 62, 900 - tall, 58, tall);
        scoped(pen, () => {
          pen.translate(154 + index * 62, 880);
          // After a quarter turn to the left the word reads upwards, and a local y of -30 means 30
          // to the left: the first word sits at x 154 - 30 = 124, which is 14 into a spine that
          // starts at 110.
          pen.rotate(-Math.PI / 2);
          pen.fillStyle = index === 4 ? '#6a3ad8' : '#ffffff';
          drawWord(pen, 'VELLORA', hands.vellora!, [0, -30], 26);
        });
      });
      // A plant and a cup full of pens.
      for (let leaf = 0; leaf < 15; leaf += 1) {
        pen.lineWidth = 17;
        pen.strokeStyle = mix('#3f9a6a', '#b8e8a0', next());
        pen.beginPath();
        pen.moveTo(550, 800);
        // leaf - 7 runs from -7 to 7, so the tips fan out by up to 147 on either side of x 550
        // while the control points spread by 63 at most: the leaves rise together before they
        // part.
        pen.quadraticCurveTo(550 + (leaf - 7) * 9, 690, 550 + (leaf - 7) * 21, 660 + next() * 80);
        pen.stroke();
      }
      pen.fillStyle = '#ffb8a8';
      // Drawn after the leaves to hide their feet, which start at y 800, below the rim at 780.
      pen.fill(new Path2D('M480 780L620 780L600 910L500 910Z'));
      sticker(pen, 'star', [550, 846], '#7fd6ff');
      for (const [x, y, colour] of [
        [420, 1010, '#ffd27a'],
        [900, 1000, '#ff9cbc'],
      ] as const)
        sticker(pen, 'heart', [x, y], colour, 0.2);
    },
    tilt: -1.5,
  },
  'vellora-laptop': {
    take: (scene) => {
      const { pen, width, height, next } = scene;
      backdrop(scene, [
        [0, '#141030'],
        [0.6, '#2c2250'],
        [1, '#4a3450'],
      ]);
      lights(scene, 26, ['#ffcf8a', '#c9a0ff', '#8fb8ff'], [0, 0.5], [12, 44]);
      pen.fillStyle = linear(
        pen,
        [0, height * 0.66],
        [0, height],
        [
          [0, '#6a4a58'],
          [1, '#2c1c30'],
        ],
      );
      pen.fillRect(0, height * 0.66, width, height);
      const show: Shot = {
        place: stageIn(['#2a1258', '#8a5af0', '#ffb0e0']),
        light: violet,
        guests: [
          {
            name: 'Ilvane',
            at: [480, 280],
            size: 230,
            mood: 'laugh',
            head: [7, 0, 8],
            outfit: wear('turtleneck', '#efe4ff', '#ffffff', gold),
            arms: [gestures.heart(1)],
          },
        ],
      };
      glow(pen, [720, 420], 900, '#b48cff', 0.5, 'screen');
      pen.fillStyle = '#1c1a26';
      pen.beginPath();
      pen.roundRect(250, 90, 940, 640, 26);
      pen.fill();
      // 888 by 574 keeps the proportions of the 960 by 620 render and leaves a dark bezel of 26 at
      // the top and sides and 40 below.
      pen.drawImage(inset(scene, show, 'live', 960, 620).canvas, 276, 116, 888, 574);
      pen.fillStyle = '#ff3a5a';
      pen.beginPath();
      pen.roundRect(300, 140, 96, 42, 10);
      pen.fill();
      pen.fillStyle = '#ffffff';
      pen.font = '600 28px Pretendard';
      pen.fillText('LIVE', 320, 171);
      // What everybody writes meanwhile.
      ['사랑해!!', 'ilvane ♡♡♡', 'so pretty', '노래 불러줘~', 'hi from Lisbon'].forEach(
        (line, index) => {
          pen.fillStyle = 'rgba(20,10,40,0.5)';
          pen.beginPath();
          // Five bubbles 54 apart end at y 670, inside the screen's lower edge at 690. A sixth
          // would run over the bezel.
          pen.roundRect(900, 410 + index * 54, 244, 44, 22);
          pen.fill();
          pen.fillStyle = '#ffffff';
          pen.font = '500 25px Pretendard';
          pen.fillText(line, 920, 441 + index * 54, 210);
        },
      );
      pen.fillStyle = linear(
        pen,
        [0, 730],
        [0, 850],
        [
          [0, '#c4c0d0'],
          [1, '#7a7688'],
        ],
      );
      pen.fill(new Path2D('M250 730L1190 730L1290 860L150 860Z'));
      pen.fillStyle = '#2c2a38';
      pen.fill(new Path2D('M300 744L1140 744L1196 816L244 816Z'));
      scoped(pen, () => {
        pen.translate(420, 880);
        pen.scale(0.74, 0.74);
        noodleBowl(pen, next);
      });
      lean(scene, [1180, 900], 170, 24, () => globeStick(pen, '#a86aff'));
    },
    tilt: 2,
    grain: 0.3,
  },
  'vellora-snowman': {
    take: (scene) => {
      const { pen } = scene;
      snow(scene);
      const ball = (x: number, y: number, r: number) =>
        oval(
          pen,
          [x, y],
          r,
          r * 0.95,
          linear(
            pen,
            [x - r, y - r],
            [x + r, y + r],
            [
              [0, '#ffffff'],
              [0.5, '#f0f5ff'],
              [1, '#9ab0e0'],
            ],
          ),
        );
      soft(pen, 20, () => oval(pen, [560, 1540], 400, 70, 'rgba(60,90,160,0.5)'));
      pen.lineWidth = 20;
      pen.strokeStyle = '#5a3a34';
      pen.stroke(new Path2D('M300 1060L110 900M160 942L90 960M800 1040L900 920'));
      lean(scene, [890, 850], 250, 12, () => globeStick(pen, '#a86aff'));
      // The body goes first because the head overlaps it: the body's top is near 956 and the
      // head's lowest point near 978. The scarf later covers this seam.
      ball(540, 1270, 330);
      ball(540, 740, 250);
      for (const side of [-1, 1]) {
        oval(pen, [540 + side * 86, 700], 25, 31, '#20182e');
        // The highlight starts from 532 where the eye starts from 540, so it sits 8 to the left in
        // both eyes instead of being mirrored. That agrees with the balls, which are lit from the
        // upper left.
        glow(pen, [532 + side * 86, 690], 11, '#ffffff', 1);
        glow(pen, [540 + side * 150, 790], 60, '#ff8fa8', 0.6);
      }
      pen.fillStyle = '#ff8a3a';
      pen.fill(new Path2D('M530 730L530 786L690 782Z'));
      pen.lineWidth = 13;
      pen.strokeStyle = '#20182e';
      pen.stroke(new Path2D('M460 830C500 880 580 880 624 836'));
      for (const y of [1160, 1270, 1380]) oval(pen, [545, y], 21, 21, '#3a2a5a');
      // The scarf of the last tour.
      pen.lineWidth = 96;
      // The same path is stroked at 96 and then at 82, which leaves a darker edge of 7 along both
      // sides. The two paths have to change together.
      pen.strokeStyle = '#5a2ac0';
      pen.stroke(new Path2D('M340 930C440 1010 640 1010 740 930M700 960L760 1230'));
      pen.lineWidth = 82;
      pen.strokeStyle = '#8a5af0';
      pen.stroke(new Path2D('M340 930C440 1010 640 1010 740 930M700 960L760 1230'));
      pen.fillStyle = '#ffffff';
      drawWord(pen, 'VELLORA', hands.vellora!, [540, 966], 42, 'middle');
      // And a woollen hat.
      pen.fillStyle = linear(
        pen,
        [300, 400],
        [780, 600],
        [
          [0, '#ffb8dc'],
          [1, '#d84a9a'],
        ],
      );
      pen.fill(new Path2D('M320 600C320 400 440 350 540 350C640 350 760 400 760 600Z'));
      pen.fillStyle = '#fff0f8';
      pen.beginPath();
      // The brim is wider than the crown and covers its straight lower edge at y 600.
      pen.roundRect(296, 556, 488, 84, 42);
      pen.fill();
      oval(pen, [540, 340], 64, 64, '#fff0f8');
      snowfall(scene);
    },
    tilt: -3,
  },
};
