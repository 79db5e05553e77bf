/*
 * Paints flat arrangements seen from above: a ground of marble, cloth or sand, then the things
 * lying on it. Each thing is drawn around its own origin, and `lay` moves, turns and scales the
 * pen to put it in place, so its inner numbers do not depend on where it lies. Whatever is laid
 * later covers what came before. Photos can nest here too, since the picture on a ticket is
 * rendered through `inset`. The grounds and the sand use the scene's seeded chance, so the same
 * photo name gives the same veins, folds and grains.
 */
import { alpha, between, glow, linear, mix, scoped, soft, type Pen, type Point } from '../brush';
import { hands } from '../../marks';
import { wear } from '../cast';
import { stageIn } from '../concert';
import { handwrite } from '../handwriting';
import { drawPack, PACK_HEIGHT, PACK_WIDTH } from '../packs';
import { ways } from '../poses';
import { drawWord } from '../scenes';
import { backdrop } from '../settings';
import { rosy } from './concerts';
import { globeStick, sleeved, sticker, type Deco } from './holding';
import { inset, type FanShot, type Scene } from './scene';

// Things laid out and photographed from above.

/** Draws around the given point, turned by so many degrees. */
const lay = (pen: Pen, at: Point, turn: number, scale: number, draw: () => void) =>
  scoped(pen, () => {
    // The order matters: the drawing is scaled and turned about its own origin, and only then
    // moved. With the turn first, `at` would itself swing around the corner of the photo.
    pen.translate(...at);
    pen.rotate((turn * Math.PI) / 180);
    pen.scale(scale, scale);
    draw();
  });

/**
 * Takes the width in scene units and divides by the 300 a card is drawn in, so 470 means a scale
 * of about 1.57. Inside another `lay` the two scales multiply.
 */
const layCard = (
  scene: Scene,
  at: Point,
  width: number,
  turn: number,
  id: string,
  deco?: Deco,
  colour?: string,
) => lay(scene.pen, at, turn, width / 300, () => sleeved(scene, id, deco, colour));

/**
 * Starts a fresh path each time, or earlier discs would be filled again in the new colour. The
 * fill stays set on the pen afterwards.
 */
const disc = (pen: Pen, [x, y]: Point, radius: number, fill: string | CanvasGradient) => {
  pen.beginPath();
  pen.arc(x, y, radius, 0, Math.PI * 2);
  pen.fillStyle = fill;
  pen.fill();
};

const shadow = (pen: Pen, radius: number) =>
  soft(pen, 16, () => disc(pen, [18, 24], radius, 'rgba(70,30,60,0.4)'));

/**
 * Shades from light at the upper left to dark at the lower right, across a square centred on the
 * pen's origin rather than on the disc that uses it.
 */
const round = (pen: Pen, radius: number, colour: string) =>
  linear(
    pen,
    [-radius, -radius],
    [radius, radius],
    [
      [0, mix(colour, '#ffffff', 0.6)],
      [0.5, colour],
      [1, mix(colour, '#4a1a3a', 0.25)],
    ],
  );

/** A latte with a heart in its foam. */
function cupFromAbove(pen: Pen, colour: string) {
  // Built from the saucer upwards, each disc covering most of the last, so the rings that stay
  // visible are the differences between radii.
  shadow(pen, 200);
  disc(pen, [0, 0], 200, round(pen, 200, colour));
  disc(pen, [0, 0], 150, mix(colour, '#4a1a3a', 0.08));
  soft(pen, 8, () => disc(pen, [10, 14], 130, 'rgba(70,30,60,0.35)'));
  pen.lineWidth = 34;
  pen.strokeStyle = '#f0e8f0';
  // Stroked before the cup so that its inner end, about 113 from the centre, disappears under the
  // cup's radius of 128.
  pen.stroke(new Path2D('M80 80L142 142'));
  disc(pen, [0, 0], 128, round(pen, 128, '#ffffff'));
  disc(pen, [0, 0], 112, '#a8683c');
  // Set 3 units lower than the darker disc beneath, which leaves a rim of 9 units at the top and 3
  // at the bottom, like the shade inside a cup.
  disc(pen, [0, 3], 106, '#c98a54');
  pen.fillStyle = '#fff4e2';
  pen.fill(new Path2D('M0 76C-110 6-74-78 0-34C74-78 110 6 0 76'));
  pen.lineWidth = 7;
  pen.strokeStyle = '#c98a54';
  // A smaller heart in the coffee's colour, drawn as a line inside the foam.
  pen.stroke(new Path2D('M0 46C-64 0-44-44 0-10C44-44 64 0 0 46'));
}

function cakeFromAbove(pen: Pen) {
  shadow(pen, 210);
  disc(pen, [0, 0], 210, round(pen, 210, '#f6eefa'));
  disc(pen, [0, 0], 160, '#ffffff');
  soft(pen, 9, () => {
    pen.fillStyle = 'rgba(90,30,60,0.35)';
    pen.fill(new Path2D('M-120 60L130 120L104-130Z'));
  });
  pen.fillStyle = '#ffb8c8';
  // The same wedge as the cream on top, only about 15 units lower at the front, so what stays
  // visible reads as the side of the slice.
  pen.fill(new Path2D('M-134 40L118 112L96-136Z'));
  pen.fillStyle = '#fff6f0';
  pen.fill(new Path2D('M-134 26L122 96L98-142Z'));
  for (const [x, y, r] of [
    [70, -60, 34],
    [84, 10, 38],
    [92, 70, 30],
    [6, -6, 32],
    [-48, 18, 22],
  ] as const) {
    disc(pen, [x + 4, y + 6], r, 'rgba(120,30,50,0.3)');
    // The shading spans twice the radius around the plate's centre, so a berry's tone depends on
    // where it lies. The one at -48, 18 falls about a third of the way along and stays light; the
    // one at 92, 70 lies past the end and is almost wholly dark.
    disc(pen, [x, y], r, round(pen, r * 2, '#f0344e'));
    glow(pen, [x - r * 0.3, y - r * 0.3], r * 0.5, '#ffffff', 0.8);
  }
  pen.lineWidth = 12;
  pen.strokeStyle = '#d8c08a';
  pen.stroke(new Path2D('M-170 150L90 200M90 200L140 194M92 206L142 210M88 212L136 224'));
}

function marble(scene: Scene, colour: string, vein: string) {
  const { pen, width, height, next } = scene;
  backdrop(scene, [
    [0, mix(colour, '#ffffff', 0.5)],
    [1, mix(colour, '#8a6a9a', 0.18)],
  ]);
  for (let line = 0; line < 26; line += 1) {
    let [x, y] = [next() * width, next() * height];
    pen.beginPath();
    pen.moveTo(x, y);
    // Each bend goes 30 to 130 to the right and between 50 up and 90 down, so veins never turn
    // back and tend to sink across the stone.
    for (let bend = 0; bend < 6; bend += 1) {
      x += between(next, 30, 130);
      y += between(next, -50, 90);
      pen.lineTo(x, y);
    }
    pen.lineWidth = between(next, 1, 5);
    pen.strokeStyle = alpha(vein, between(next, 0.12, 0.4));
    // The path is built before the blur begins; the current path is not part of a canvas's saved
    // state, so it is still there to stroke.
    soft(pen, 1.4, () => pen.stroke());
  }
  // The window's light.
  soft(pen, 16, () => {
    pen.fillStyle = 'rgba(255,246,214,0.6)';
    // Slanted bands 340 wide that start 440 apart, which leaves 100 of shade between them for the
    // window's bars.
    for (const x of [-200, 240, 680]) {
      pen.beginPath();
      pen.moveTo(x, -40);
      pen.lineTo(x + 340, -40);
      pen.lineTo(x + 900, height + 40);
      pen.lineTo(x + 560, height + 40);
      pen.fill();
    }
  });
}

/** Folds of a sheet or a blanket. */
function cloth(scene: Scene, colour: string) {
  const { pen, width, height, next } = scene;
  pen.fillStyle = colour;
  pen.fillRect(0, 0, width, height);
  soft(pen, 16, () => {
    for (let fold = 0; fold < 24; fold += 1) {
      const [x, y] = [next() * width, next() * height];
      pen.beginPath();
      pen.moveTo(x - 400, y - 90);
      pen.bezierCurveTo(x - 100, y + 60, x + 100, y - 80, x + 420, y + 120);
      pen.lineWidth = between(next, 14, 46);
      // Odd folds are bright and even ones dark, twelve of each, so the cloth has ridges as well
      // as hollows.
      pen.strokeStyle = fold % 2 ? alpha('#ffffff', 0.4) : alpha(mix(colour, '#3a1a5a', 0.6), 0.16);
      pen.stroke();
    }
  });
}

function ticket(scene: Scene, seat: string) {
  const { pen } = scene;
  // The ticket is centred on the origin, and `x + 582` is where its stub begins: the notches, the
  // dashed line and the end of the dark wash all meet there.
  const [x, y, width, height] = [-400, -170, 800, 340];
  // The arcs run counter-clockwise and so bend into the paper, cutting a half circle of radius 22
  // from the upper and the lower edge.
  const shape = new Path2D(
    `M${x} ${y}H${x + 560}A22 22 0 0 0 ${x + 604} ${y}H${x + width}V${y + height}H${x + 604}A22 22 0 0 0 ${x + 560} ${y + height}H${x}Z`,
  );
  scoped(pen, () => {
    pen.shadowColor = 'rgba(50,10,70,0.5)';
    pen.shadowBlur = 30;
    pen.fillStyle = '#fffaf4';
    pen.fill(shape);
  });
  const show = {
    place: stageIn(['#2a1258', '#d65ab0', '#ffb86a']),
    light: rosy,
    guests: ['Tovelle', 'Senoa', 'Ilvane'].map((name, index) => ({
      name,
      ...ways[name.toLowerCase()]!,
      at: [
        [230, 250],
        [780, 250],
        [505, 280],
      ][index]! as unknown as Point,
      size: 200,
      outfit: wear('stage', '#f4eefc', '#ffffff', '#f0c86a'),
    })),
  };
  scoped(pen, () => {
    pen.clip(shape);
    // 1000 by 607 matches the 560 by 340 it fills, so the group is not stretched.
    pen.drawImage(inset(scene, show, 'ticket', 1000, 607).canvas, x, y, 560, height);
    // Clear down to 30 and darkest at 170, the ticket's lower edge, so the white lettering stands
    // out while the faces above stay bright.
    pen.fillStyle = linear(
      pen,
      [0, 30],
      [0, 170],
      [
        [0, 'rgba(40,10,90,0)'],
        [1, 'rgba(40,10,90,0.9)'],
      ],
    );
    pen.fillRect(x, y, 582, height);
  });
  pen.fillStyle = '#ffffff';
  drawWord(pen, 'VELLORA', hands.vellora!, [x + 30, 62], 54);
  pen.font = '600 26px Pretendard';
  pen.fillText('MIRAGE TOUR  ·  FINAL NIGHT', x + 32, 148);
  pen.setLineDash([7, 11]);
  pen.lineWidth = 4;
  pen.strokeStyle = '#b8a8d0';
  pen.stroke(new Path2D(`M${x + 582} ${y + 34}V${y + height - 34}`));
  // Solid lines again, for any stroke that follows in the same scope.
  pen.setLineDash([]);
  pen.fillStyle = '#3a2a5a';
  pen.font = '600 24px Pretendard';
  pen.fillText('FLOOR B', x + 628, y + 62);
  pen.fillText('ROW', x + 628, y + 118);
  pen.fillText('SEAT', x + 706, y + 118);
  pen.font = '800 46px Unbounded';
  pen.fillText('12', x + 624, y + 170);
  pen.fillText(seat, x + 704, y + 170);
  // A made-up pattern, not a readable code: every third bar is left out and every fourth place is
  // wider, so it starts with bars 0, 2, 3 and 5.
  for (let bar = 0; bar < 26; bar += 1)
    if (bar % 3 !== 1) pen.fillRect(x + 628 + bar * 5.4, y + 214, bar % 4 ? 3 : 5, 90);
}

export const tables: Readonly<Record<string, FanShot>> = {
  'vellora-cafe-cards': {
    take: (scene) => {
      const { pen } = scene;
      marble(scene, '#f8eef0', '#c9a0b8');
      layCard(scene, [330, 500], 470, -8, 'vellora-aurora02-mireth-202d', 'bows', '#ff8fb4');
      layCard(scene, [800, 610], 470, 7, 'vellora-aurora02-senoa-102d', 'hearts', '#ffb04a');
      lay(pen, [290, 1260], 20, 1.15, () => cupFromAbove(pen, '#b8d4c8'));
      lay(pen, [790, 1360], -14, 1.25, () => cakeFromAbove(pen));
    },
    tilt: -3,
    tint: '#ffe4c8',
  },
  'vellora-tickets': {
    take: (scene) => {
      const { pen } = scene;
      cloth(scene, '#d8ccf4');
      // Seat 08 goes down first because 07 overlaps its upper edge. Seats are strings to keep the
      // leading zero.
      lay(pen, [590, 820], 8, 1.08, () => ticket(scene, '08'));
      lay(pen, [500, 470], -7, 1.08, () => ticket(scene, '07'));
      lay(pen, [420, 1440], 66, 1.05, () => {
        soft(pen, 14, () => {
          pen.fillStyle = 'rgba(50,10,70,0.35)';
          pen.fillRect(-30, -340, 100, 620);
        });
        globeStick(pen, '#a86aff', false);
      });
      lay(pen, [870, 1180], 10, 1, () => {
        pen.shadowColor = 'rgba(50,10,70,0.4)';
        pen.shadowBlur = 20;
        pen.fillStyle = '#fff4a8';
        pen.fillRect(-130, -120, 260, 240);
        // The paper keeps its shadow, but the ink on it must not have one.
        pen.shadowBlur = 0;
        pen.strokeStyle = '#6a3ad0';
        handwrite(pen, '1 night', [-100, -20], 34);
        handwrite(pen, 'to go ♡', [-100, 60], 34);
      });
    },
    tilt: 2,
  },
  'vellora-binder': {
    take: (scene) => {
      const { pen, width, height } = scene;
      cloth(scene, '#ffd8e4');
      lay(pen, [width / 2 + 10, height / 2 - 20], 0, 0.88, () => {
        pen.shadowColor = 'rgba(80,20,60,0.5)';
        pen.shadowBlur = 50;
        pen.fillStyle = '#b894f4';
        pen.beginPath();
        pen.roundRect(-510, -740, 1020, 1480, 40);
        pen.fill();
        // Switched off after the cover, or the page, the cards and the rings would each cast the
        // same wide shadow.
        pen.shadowBlur = 0;
        pen.fillStyle = '#f6f2fc';
        pen.beginPath();
        pen.roundRect(-440, -710, 920, 1420, 20);
        pen.fill();
        const names = [
          'aurora01-ilvane-102d',
          'aurora02-mireth-103d',
          'mirage01-tovelle-102d',
          'mirage01-senoa-201d',
          'aurora01-yorune-202d',
          'aurora02-ilvane-201d',
          'aurora02-tovelle-101d',
          'mirage01-mireth-202d',
          'aurora01-senoa-103d',
        ];
        names.forEach((name, index) => {
          // Fills three columns from the left, then the next row: index 4 lands at 20, -4, the
          // middle of the page. Nine is the limit, since a tenth would fall at 928, below the
          // page's end at 710.
          const at: Point = [-276 + (index % 3) * 296, -470 + Math.floor(index / 3) * 466];
          // The 0.9 is multiplied by the binder's 0.88, so a card is about 238 units wide in the
          // photo.
          lay(pen, at, 0, 0.9, () => sleeved(scene, `vellora-${name}`));
        });
        for (const y of [-520, -60, 400]) {
          pen.beginPath();
          // The rings sit in the 70-unit strip of cover left of the page, which begins at -440.
          pen.arc(-474, y, 26, 0, Math.PI * 2);
          pen.lineWidth = 14;
          pen.strokeStyle = '#e8e4f4';
          pen.stroke();
        }
        sticker(pen, 'heart', [440, -690], '#ff5f86', 0.3);
        sticker(pen, 'star', [-420, 690], '#ffc93a', -0.2);
      });
    },
    tilt: 4,
  },
  'vellora-new-pack': {
    take: (scene) => {
      const { pen, unit } = scene;
      cloth(scene, '#c4d4f8');
      // Rendered 520 units wide for a place of 480, so it is scaled down, never up. The height
      // follows from the pack's own proportions.
      const pack = drawPack(Math.round(520 * unit), {
        artist: 'vellora',
        season: 'Mirage01',
        class: 'First',
        members: ['Ilvane', 'Tovelle', 'Mireth', 'Senoa', 'Yorune'],
      });
      lay(pen, [860, 700], 16, 1, () => {
        pen.shadowColor = 'rgba(30,10,70,0.5)';
        pen.shadowBlur = 40;
        const tall = (480 * PACK_HEIGHT) / PACK_WIDTH;
        pen.drawImage(pack.canvas, -240, -tall / 2, 480, tall);
      });
      // Laid after the pack and over one another, so the two cards fan out with the second on top.
      layCard(scene, [190, 760], 330, -24, 'vellora-mirage01-tovelle-101d');
      layCard(scene, [390, 800], 330, -9, 'vellora-mirage01-mireth-101d');
      layCard(scene, [560, 420], 420, 7, 'vellora-mirage01-ilvane-202d', 'hearts', '#a684ff');
    },
    tilt: -4,
  },
  'vellora-sand': {
    take: (scene) => {
      const { pen, width, height, next } = scene;
      backdrop(scene, [
        [0, '#f8e4bc'],
        [1, '#e0b888'],
      ]);
      for (let grain = 0; grain < 2600; grain += 1) {
        pen.fillStyle = grain % 2 ? 'rgba(255,250,230,0.5)' : 'rgba(130,80,40,0.22)';
        pen.fillRect(next() * width, next() * height, 3.4, 3.4);
      }
      // A groove has a dark edge and a bright one.
      for (const [shift, colour] of [
        [7, '#fff4d8'],
        [-5, '#a8744a'],
        [0, '#c89a68'],
      ] as const)
        lay(pen, [130 + shift, 560 + shift], -5, 1, () => {
          pen.strokeStyle = colour;
          handwrite(pen, 'vellora', [0, 0], 132);
          handwrite(pen, '♡', [170, 330], 150);
        });
      layCard(scene, [760, 930], 330, 11, 'vellora-aurora01-yorune-102d', 'stars', '#6ad8b0');
      for (const [x, y, colour] of [
        [180, 250, '#ffb8a8'],
        [930, 300, '#fff0e0'],
        [300, 1130, '#e8c4f0'],
      ] as const)
        lay(pen, [x, y], x, 1.5, () => {
          pen.shadowColor = 'rgba(90,50,20,0.5)';
          pen.shadowBlur = 14;
          pen.fillStyle = colour;
          pen.fill(new Path2D('M0 40C-60 20-50-40 0-44C50-40 60 20 0 40'));
          pen.shadowBlur = 0;
          pen.lineWidth = 3;
          pen.strokeStyle = alpha('#8a4a4a', 0.5);
          for (const rib of [-26, -10, 10, 26]) pen.stroke(new Path2D(`M0 38L${rib}-34`));
        });
      // The next wave is on its way.
      const wave = new Path2D(
        `M-40 ${height + 40}V1390C120 1330 260 1440 420 1380C600 1310 760 1420 900 1370C1000 1340 1060 1360 1120 1380V${height + 40}Z`,
      );
      soft(pen, 10, () => {
        pen.fillStyle = 'rgba(120,80,50,0.4)';
        // The same wave 22 units higher, so only a strip of wet sand shows above the water painted
        // over it.
        pen.translate(0, -22);
        pen.fill(wave);
      });
      pen.fillStyle = linear(
        pen,
        [0, 1350],
        [0, height],
        [
          [0, '#d8f8f0'],
          [0.4, '#7fd8d8'],
          [1, '#3aa8c8'],
        ],
      );
      pen.fill(wave);
      pen.lineWidth = 34;
      pen.strokeStyle = '#ffffff';
      // This strokes the whole outline, but the left side and the foot lie 40 units outside the
      // photo, beyond the line's half width of 17, so the foam follows the crest.
      pen.stroke(wave);
      for (let foam = 0; foam < 90; foam += 1)
        disc(
          pen,
          [next() * width, between(next, 1370, 1500)],
          between(next, 3, 14),
          'rgba(255,255,255,0.8)',
        );
    },
    tilt: 2,
  },
};
