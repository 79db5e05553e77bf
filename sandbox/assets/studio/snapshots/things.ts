/*
 * Holds the snapshots of things rather than of their owners, from a crooked cake to a page of
 * lyrics. Some takes, such as the shoes or the sunrise, paint the whole picture and stand alone;
 * the cake and the plant leave the background free and are listed after a place. Each is painted
 * from back to front. Random values come from the scene's `next`, so adding or removing a draw
 * changes what follows in the same picture, while wobbles worked out from a counter or position
 * stay put.
 */
import { alpha, between, glow, linear, mix, scoped, soft, type Pen } from '../brush';
import { wear } from '../cast';
import { windowSill } from '../fanPhotos/companions';
import { instant } from '../fanPhotos/pastimes';
import { all, inset, type FanShot, type Take } from '../fanPhotos/scene';
import { handwrite } from '../handwriting';
import { bedroom, kitchen, tableEdge } from '../live/homes';
import { lilacRoom } from '../live/shows';
import { sittingPet } from '../pets';
import { lit } from '../photos';
import { ways } from '../poses';
import { backdrop, lights, skyline, type Setting, type View } from '../settings';
import { oval, strawberry } from '../stills';
import { sleepingDog } from './animals';
import { soundCheck } from './arena';
import { pianoKeys, shoes } from './props';

// What members show of their days without being in the picture.

const gold = '#f0c86a';

/**
 * Fills the picture with seven boards, so it must come first. Each board takes six values from
 * `next`, one for its shade and five for its grain, 42 in all.
 */
const planks = (view: View, colour: string) => {
  const { pen, width, height, next } = view;
  for (let board = 0; board < 7; board += 1) {
    const top = (board / 7) * height;
    pen.fillStyle = mix(colour, board % 2 ? '#ffffff' : '#5a2a20', between(next, 0.04, 0.14));
    // The 3 left out at the bottom of each board form the joint to the next one.
    pen.fillRect(0, top, width, height / 7 - 3);
    pen.strokeStyle = alpha('#5a2a20', 0.14);
    pen.lineWidth = 3;
    for (let grain = 0; grain < 5; grain += 1) {
      // Keeping 12 away from the board's edges leaves room for the bend of the line, which would
      // otherwise cross the joint.
      const y = top + between(next, 12, height / 7 - 12);
      pen.beginPath();
      pen.moveTo(0, y);
      pen.bezierCurveTo(width * 0.3, y - 14, width * 0.6, y + 14, width, y - 4);
      pen.stroke();
    }
  }
};

/** A layer of a cake that has slipped. */
function layerOf(pen: Pen, y: number, half: number, tall: number, slip: number, colour: string) {
  const flat = half * 0.2;
  scoped(pen, () => {
    pen.translate(slip, y);
    // The farther a layer has slipped, the more it leans: 62 gives about 0.15 radians, or 8
    // degrees, and 0 leaves it upright. `y` is the layer's base, which it also turns about.
    pen.rotate(slip / 420);
    pen.beginPath();
    pen.moveTo(-half, -tall);
    pen.lineTo(-half, 0);
    // Going anticlockwise from π to 0 passes the lowest point, so the front edge bulges down;
    // clockwise would cut the arc into the layer.
    pen.ellipse(0, 0, half, flat, 0, Math.PI, 0, true);
    pen.lineTo(half, -tall);
    pen.fillStyle = linear(
      pen,
      [-half, 0],
      [half, 0],
      [
        [0, mix(colour, '#ffffff', 0.5)],
        [0.45, colour],
        [1, mix(colour, '#7a3040', 0.34)],
      ],
    );
    pen.fill();
    // The disc of icing hides the straight upper edge of the side and has to follow it.
    oval(pen, [0, -tall], half, flat, '#fffaf4');
    pen.lineWidth = 34;
    pen.strokeStyle = '#fffaf4';
    for (let drop = 0; drop <= 11; drop += 1) {
      // Half a turn puts the twelve drips on the front edge of the disc only.
      const angle = (drop / 11) * Math.PI;
      const [x, top] = [Math.cos(angle) * half * 0.96, -tall + Math.sin(angle) * flat];
      pen.beginPath();
      pen.moveTo(x, top);
      // The remainder makes uneven lengths without a random draw: the first three drips are 8, 61
      // and 50 long, the same in every picture.
      pen.lineTo(x + 4, top + 8 + ((drop * 53) % 64));
      pen.stroke();
    }
  });
}

const crookedCake: Take = (scene) => {
  const { pen } = scene;
  soft(pen, 16, () => oval(pen, [560, 910], 380, 60, alpha('#5a2a2a', 0.5)));
  oval(pen, [540, 888], 400, 76, '#ffffff');
  oval(pen, [540, 878], 380, 68, '#f4eaf2');
  scoped(pen, () => {
    pen.translate(530, 0);
    // Layers go from the bottom up, and each base lies a little below the top of the one beneath:
    // the first ends at 680 and the second starts at 690, the second ends at 520 and the third
    // starts at 532. That sets the rounded base onto the disc. The berries follow the leaning top,
    // whose middle is near (83, 393), so a new slip for the third layer means moving them too.
    layerOf(pen, 870, 310, 190, 0, '#ffb8cc');
    layerOf(pen, 690, 240, 170, 26, '#fff0c4');
    layerOf(pen, 532, 168, 140, 62, '#ffb8cc');
    for (const [x, y, turn] of [
      [20, 388, -0.4],
      [78, 376, 0.1],
      [136, 398, 0.7],
    ] as const)
      strawberry(pen, [x, y], 74, turn);
    // One has already fallen down.
    strawberry(pen, [338, 884], 70, 1.9);
    pen.strokeStyle = '#d8486e';
    handwrite(pen, 'i tried ♡', [-150, 812], 46);
  });
};

const sprout: Take = (scene) => {
  const { pen } = scene;
  scoped(pen, () => {
    pen.translate(540, 830);
    soft(pen, 12, () => oval(pen, [16, 134], 220, 34, alpha('#5a2a3a', 0.5)));
    pen.fillStyle = linear(
      pen,
      [-200, 0],
      [200, 0],
      [
        [0, '#ffc49a'],
        [0.45, '#e8845a'],
        [1, '#a04a34'],
      ],
    );
    pen.beginPath();
    pen.roundRect(-170, -150, 340, 280, [10, 10, 60, 60]);
    pen.fill();
    pen.beginPath();
    // The rim covers the upper edge of the pot and so comes after it, followed by the soil in its
    // opening.
    pen.roundRect(-200, -210, 400, 84, 14);
    pen.fill();
    oval(pen, [0, -206], 186, 32, '#5a3a30');
    pen.fillStyle = '#fff4e4';
    for (const side of [-1, 1]) oval(pen, [side * 50, -40], 11, 14, '#5a2a24');
    pen.lineWidth = 8;
    pen.strokeStyle = '#5a2a24';
    pen.stroke(new Path2D('M-26 -10C-16 14 16 14 26 -10'));
    pen.lineWidth = 15;
    pen.strokeStyle = '#5aa860';
    // The stem starts in the middle of the soil, and the leaves begin 4 below its upper end, so
    // the joint stays closed.
    pen.stroke(new Path2D('M0 -206C-10 -280 14 -330 0 -400'));
    for (const [side, size] of [
      [1, 1],
      [-1, 0.5],
    ] as const)
      scoped(pen, () => {
        pen.translate(0, -396);
        // One path makes both leaves. For the second the scale is -0.5 across and 0.5 down, which
        // takes the tip from (260, -120) to (-130, -60); its lines get half as thick as well.
        pen.scale(side * size, size);
        const leaf = new Path2D('M0 0C30 -130 170 -180 260 -120C230 -10 110 50 0 0Z');
        pen.fillStyle = linear(
          pen,
          [0, 0],
          [240, -120],
          [
            [0, '#5ab060'],
            [1, '#b8e88a'],
          ],
        );
        pen.fill(leaf);
        pen.lineWidth = 6;
        pen.strokeStyle = alpha('#ffffff', 0.6);
        pen.stroke(new Path2D('M0 0C80 -40 160 -80 236 -114'));
      });
  });
};

const instants: Take = (scene) => {
  const { pen } = scene;
  planks(scene, '#e4b894');
  // Pictures later in the list lie on top, so the one in the middle comes last and covers the
  // corners it touches. `turn` is in degrees.
  for (const [name, words, colour, x, y, turn] of [
    ['Tovelle', 'day 1', '#7fb8f0', 250, 90, -11],
    ['Senoa', 'lunch', '#ffb870', 800, 70, 8],
    ['Yorune', 'again', '#6ad0a8', 840, 570, -6],
    ['Mireth', 'mine ♡', '#ff8fb4', 290, 590, 7],
    ['Ilvane', 'me', '#a684ff', 545, 330, -2],
  ] as const)
    scoped(pen, () => {
      pen.translate(x, y);
      pen.rotate((turn * Math.PI) / 180);
      pen.scale(1.22, 1.22);
      const place: Setting = (view) => {
        backdrop(view, [
          [0, mix(colour, '#ffffff', 0.6)],
          [1, colour],
        ]);
        lights(view, 10, ['#ffffff'], [0, 1], [10, 40]);
      };
      // `ways` is looked up by the name in small letters, so each name above needs an entry there.
      // Position, size and outfit come after the spread and win over any it brings along.
      const guest = {
        name,
        ...ways[name.toLowerCase()]!,
        at: [300, 320] as const,
        size: 280,
        outfit: wear('turtleneck', mix(colour, '#ffffff', 0.5), '#ffffff', gold),
      };
      const light = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);
      // Each small picture is 600 by 624, with the guest's `at` near its middle, and gets a name
      // of its own, such as `table Senoa`.
      instant(
        pen,
        inset(scene, { place, light, guests: [guest] }, `table ${name}`, 600, 624),
        words,
      );
    });
};

const fivePairs: Take = (scene) => {
  planks(scene, '#d8a880');
  const { pen, width, height } = scene;
  pen.fillStyle = '#efe6f4';
  // Covers the upper 0.16 of the boards, so that they end at a wall; the darker strip below is the
  // shadow at its foot.
  pen.fillRect(0, 0, width, height * 0.16);
  pen.fillStyle = alpha('#5a2a3a', 0.25);
  pen.fillRect(0, height * 0.16, width, 12);
  for (const [colour, x, y, turn] of [
    ['#b79cff', 190, 420, -4],
    ['#7fd6ff', 540, 400, 3],
    ['#ff9ac2', 880, 430, 24],
    ['#ffd27a', 350, 800, -9],
    ['#8ff0c8', 730, 810, 6],
  ] as const)
    shoes(pen, [x, y], 330, turn, colour);
};

const sunrise: Take = (scene) => {
  const { pen, width, height, next } = scene;
  backdrop(scene, [
    [0, '#5a78d0'],
    [0.42, '#f4a0b0'],
    [0.68, '#ffe09a'],
    [1, '#c07a8a'],
  ]);
  glow(pen, [width * 0.56, height * 0.62], 620, '#fff0b0', 0.9, 'screen');
  // Shares its centre with the glow; move both together.
  oval(pen, [width * 0.56, height * 0.62], 86, 86, '#fffbe4');
  // The farther skyline goes first, and the darker one covers its lower part.
  skyline({ pen, width, height, next }, 0.98, 0.3, '#8a5a86', '#ffe8b0');
  skyline({ pen, width, height, next }, 1.05, 0.26, '#5a3a6a', '#ffd890');
  pen.fillStyle = '#3a2a4a';
  // The window bar and the sill follow the view outside, since they stand in front of it.
  pen.fillRect(width * 0.47, 0, 26, height);
  pen.fillRect(0, height * 0.9, width, height);
  for (const side of [0, 1])
    for (let fold = 0; fold < 6; fold += 1) {
      // Folds are 45 wide but only 42 apart, and the overlap of 3 keeps the view from showing
      // between them. The left curtain ends at 255; the right one is counted inwards from the
      // other edge.
      const x = side ? width - 44 - fold * 42 : fold * 42;
      pen.fillStyle = linear(
        pen,
        [x, 0],
        [x + 46, 0],
        [
          [0, '#f4d4c8'],
          [0.5, '#d8a0a4'],
          [1, '#a8707e'],
        ],
      );
      pen.fillRect(x, 0, 45, height);
    }
  // A cup on the sill.
  scoped(pen, () => {
    pen.translate(width * 0.34, height * 0.84);
    pen.lineWidth = 13;
    pen.strokeStyle = '#fff4e8';
    // The handle comes before the cup, whose side at 66 hides both of its ends.
    pen.stroke(new Path2D('M58 -30C110 -40 110 30 50 26'));
    pen.fillStyle = linear(
      pen,
      [-70, 0],
      [70, 0],
      [
        [0, '#c8a0a8'],
        [1, '#fffaf0'],
      ],
    );
    pen.beginPath();
    pen.roundRect(-66, -70, 132, 140, [8, 8, 30, 30]);
    pen.fill();
    soft(pen, 9, () => {
      pen.lineWidth = 16;
      pen.strokeStyle = alpha('#ffffff', 0.5);
      pen.stroke(new Path2D('M-20 -90C20 -150 -50 -190 -8 -260M26 -90C60 -140 0 -180 30 -230'));
    });
  });
};

const lyrics: Take = (scene) => {
  const { pen, width, height } = scene;
  planks(scene, '#c89a8a');
  scoped(pen, () => {
    pen.translate(width * 0.5, height * 0.53);
    pen.rotate(-0.05);
    pen.shadowColor = 'rgba(50,16,40,0.5)';
    pen.shadowBlur = 50;
    pen.shadowOffsetY = 20;
    pen.fillStyle = '#fffaf0';
    pen.fillRect(-590, -440, 1180, 900);
    // Only the sheet casts the shadow; left on, it would blur the ruling and every letter.
    pen.shadowColor = 'transparent';
    pen.fillStyle = linear(
      pen,
      [-80, 0],
      [80, 0],
      [
        [0, alpha('#8a5a6a', 0)],
        [0.5, alpha('#8a5a6a', 0.4)],
        [1, alpha('#8a5a6a', 0)],
      ],
    );
    // A strip of 160 over the middle, clear at both edges and darkest at 0, makes the fold. The
    // two columns of text start on either side of it.
    pen.fillRect(-80, -440, 160, 900);
    pen.fillStyle = alpha('#8a9ad0', 0.35);
    for (let line = 0; line < 9; line += 1) pen.fillRect(-560, -330 + line * 88, 1120, 3);
    const write = (text: string, x: number, line: number, state = '') => {
      const y = -340 + line * 88;
      pen.strokeStyle = state === 'new' ? '#8756ff' : '#3a3060';
      handwrite(pen, text, [x, y], 33);
      if (state !== 'out') return;
      pen.strokeStyle = '#e0486e';
      pen.lineWidth = 6;
      // Allows 29 per character at writing size 33, so the strike grows with the text: `or
      // forever` has ten and gives an end of 350 for a start of 60. Another writing size needs
      // another number here.
      const end = x + text.length * 29;
      pen.beginPath();
      pen.moveTo(x - 14, y - 10);
      // The height depends on `at` alone, which gives a shaky line that looks the same in every
      // picture.
      for (let at = x; at < end; at += 44) pen.lineTo(at, y - 10 + ((at * 7) % 19) - 9);
      pen.stroke();
    };
    // A struck line has its replacement on the line right below it, and an unused number parts the
    // verses.
    write('when the night is', -540, 1);
    write('cold and grey', -540, 2, 'out');
    write('only half awake', -540, 3, 'new');
    write('i count the stars', -540, 5);
    write('you left on', -540, 6, 'out');
    write('we left on', -540, 7, 'new');
    write('stay a little', 60, 1);
    write('stay a little', 60, 2);
    write('or forever', 60, 3, 'out');
    write('longer ♡', 60, 4, 'new');
    write('too much', 60, 6, 'out');
    write('no its good', 60, 7, 'new');
  });
  // A pencil, used up to the half.
  scoped(pen, () => {
    pen.translate(width * 0.74, height * 0.87);
    pen.rotate(-0.3);
    pen.fillStyle = '#b79cff';
    pen.fillRect(-200, -15, 330, 30);
    pen.fillStyle = '#ff9ac2';
    pen.fillRect(-240, -15, 40, 30);
    pen.fillStyle = '#f4d4a8';
    pen.fill(new Path2D('M130 -15L186 0L130 15Z'));
    pen.fillStyle = '#3a3060';
    // The lead starts at 168, where the wooden point has narrowed to almost the same 5 on either
    // side.
    pen.fill(new Path2D('M168 -5L186 0L168 5Z'));
  });
};

/**
 * Entries with a place list it first and the thing after it. In the cat picture the keys come
 * before the pet, which so sits in front of them. `soundCheck` is called without a time and shows
 * the hall at its default moment of 0.1.
 */
export const things: Readonly<Record<string, FanShot>> = {
  'ilvane-cat': {
    take: all(
      bedroom(lilacRoom),
      (scene) => pianoKeys(scene, 1040, 330, [4, 5, 7]),
      (scene) =>
        scoped(scene.pen, () => {
          // Shift first, then scale: the pet's point (500, 500) lands on (540, 640).
          scene.pen.translate(150, 250);
          scene.pen.scale(0.78, 0.78);
          sittingPet({ fur: '#f6efe8', patch: '#ffffff', eyes: '#6ab8e8', ears: 'pointed' })(scene);
        }),
    ),
    tilt: -3,
  },
  'mireth-cake-done': { take: all(kitchen, tableEdge('#e8c4a0', 0.72), crookedCake), tilt: 2 },
  'senoa-plant': { take: all(windowSill, sprout), tilt: -2 },
  'ilvane-instants': { take: instants, tilt: 3 },
  'tovelle-shoes': { take: fivePairs, tilt: -4 },
  'oskell-dog': {
    take: (scene) => {
      const { pen, width, height } = scene;
      backdrop(scene, [
        [0, '#8aa8d8'],
        [0.4, '#6a86c0'],
        [1, '#4a62a0'],
      ]);
      soft(pen, 5, () => {
        pen.fillStyle = '#a8c4ee';
        pen.beginPath();
        pen.roundRect(-60, height * 0.16, width * 0.62, height * 0.5, 90);
        // Both cushions are in one path and filled once, so they read as one back rest.
        pen.roundRect(width * 0.56, height * 0.12, width * 0.6, height * 0.5, 90);
        pen.fill();
      });
      pen.fillStyle = linear(
        pen,
        [0, height * 0.5],
        [0, height],
        [
          [0, '#fff0d4'],
          [1, '#e0b890'],
        ],
      );
      pen.beginPath();
      // The seat reaches 80 past both sides, which keeps most of its rounded corners out of the
      // picture.
      pen.roundRect(-80, height * 0.58, width + 160, height * 0.6, 110);
      pen.fill();
      sleepingDog(pen, [560, 640], 850, '#8a5a40', '#f4dcc0');
      pen.fillStyle = '#ffffff';
      pen.font = '600 60px Pretendard';
      // The letters grow as they rise, from 54 at height 400 to 100 at 180, as if they drifted
      // towards the viewer.
      for (const [x, y, size] of [
        [250, 400, 54],
        [200, 300, 74],
        [270, 180, 100],
      ] as const) {
        pen.strokeStyle = alpha('#ffffff', 0.95);
        handwrite(pen, 'z', [x, y], size);
      }
    },
    tilt: 3,
  },
  'senoa-sunrise': { take: sunrise, tilt: -1 },
  'yorune-arena': { take: soundCheck(), tilt: 2, grain: 0.3 },
  'ilvane-lyrics': { take: lyrics, tilt: 2 },
};
