/*
 * Composes pictures of members met by fans at an airport, a signing, a radio station, in the snow
 * and at a filming. Most shots are a list of takes given to all, which share one scene and are
 * arranged from back to front: the setting, the member, anything worn on the head, then the table
 * or the crowd. The filming shot is written out by hand, because it renders the same member twice,
 * once for the stage and once for the phone held up before it.
 */
import { alpha, between, glow, linear, mix, scoped, soft, type Pen } from '../brush';
import { hands } from '../../marks';
import { wear } from '../cast';
import { stageIn } from '../concert';
import { letter, phone } from '../handheld';
import { drawGuest, lit, type Guest } from '../photos';
import { gestures } from '../poses';
import { drawWord } from '../scenes';
import { airport, backdrop, lights, snow, snowfall, type Setting } from '../settings';
import { icy, rosy } from './concerts';
import { fans } from './crowd';
import { holdUp, sleeved } from './holding';
import { all, inset, type FanShot, type Take } from './scene';

// Where fans meet the members.

const gold = '#f0c86a';
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);
const winter = lit(['#d8e8ff', '#fff0d0'], '#e8f0ff', '#8fa8e0');
const flash = lit(['#ffffff', '#ffe8d0'], '#ffffff', '#2a1a4a', 0.5);

/**
 * Wraps a guest as a take, so that a member can stand in a list beside settings and crowds. The
 * light is day unless a shot passes its own.
 */
const meet =
  (guest: Guest, light = day): Take =>
  (scene) =>
    drawGuest(scene, guest, light, 'outing');

/** Cat ears on a band, as fans hand them over to be worn. */
function catEars(pen: Pen, [x, y]: Guest['at'], size: number, roll: number, colour: string) {
  scoped(pen, () => {
    // Position, size and roll must repeat those of the guest drawn before, or the band slips off
    // the head: the signing shot gives [540, 620], 380 and 7 to both. The shapes are drawn for a
    // size of 176, so 380 enlarges them about 2.16 times.
    pen.translate(x, y);
    pen.scale(size / 176, size / 176);
    // The two shifts around the rotation put its pivot 150 below the centre, so the band swings
    // sideways with the head instead of turning on the spot. A roll of 7 degrees moves the centre
    // about 18 units to the right, before scaling.
    pen.translate(0, 150);
    pen.rotate((roll * Math.PI) / 180);
    pen.translate(0, -150);
    pen.lineWidth = 9;
    pen.strokeStyle = mix(colour, '#1a0a1a', 0.5);
    pen.stroke(new Path2D('M-98-52C-84-150 84-150 98-52'));
    for (const side of [-1, 1]) {
      pen.save();
      // One ear is drawn and mirrored for the other side. Without save and restore in each pass,
      // the flip from -1 would still hold for the second ear and both would land on the same side.
      pen.scale(side, 1);
      const ear = new Path2D('M30-120C44-170 74-208 92-204C108-180 110-130 98-84Z');
      pen.lineWidth = 5;
      pen.strokeStyle = mix(colour, '#1a0a1a', 0.65);
      // Stroked before the fill, which covers the inner half of the line and leaves a thin outer
      // edge.
      pen.stroke(ear);
      pen.fillStyle = colour;
      pen.fill(ear);
      pen.fillStyle = '#ffb8cc';
      pen.fill(new Path2D('M52-124C62-156 78-180 90-180C98-160 98-130 90-104Z'));
      pen.restore();
    }
  });
}

function flowerCrown(pen: Pen, [x, y]: Guest['at'], size: number, roll: number) {
  scoped(pen, () => {
    // Mounted in the same way as the cat ears, with the pivot 150 below the centre, so it also
    // needs the guest's own position, size and roll.
    pen.translate(x, y);
    pen.scale(size / 176, size / 176);
    pen.translate(0, 150);
    pen.rotate((roll * Math.PI) / 180);
    pen.translate(0, -150);
    const colours = ['#ffffff', '#ffb8d0', '#cdbcff', '#fff0a8', '#ff8fb4'];
    for (let flower = 0; flower < 11; flower += 1) {
      // Eleven flowers run from 1.06 to 1.94 times PI, an arc over the top of the head. The sixth
      // is at 1.5 times PI, which gives dx 0 and dy -114, the highest point.
      const angle = Math.PI * (1.06 + flower * 0.088);
      const [dx, dy] = [Math.cos(angle) * 98, -40 + Math.sin(angle) * 74];
      pen.fillStyle = '#6ab87a';
      pen.beginPath();
      pen.ellipse(dx + 12, dy + 10, 17, 8, angle, 0, Math.PI * 2);
      pen.fill();
      for (let petal = 0; petal < 5; petal += 1) {
        // Adding the flower's index, in radians, turns each blossom differently without a random
        // number.
        const turn = (petal / 5) * Math.PI * 2 + flower;
        pen.beginPath();
        pen.arc(dx + Math.cos(turn) * 10, dy + Math.sin(turn) * 10, 9.5, 0, Math.PI * 2);
        // The five colours repeat, so the eleventh flower is white like the first and both ends of
        // the crown match.
        pen.fillStyle = colours[flower % colours.length]!;
        pen.fill();
        pen.lineWidth = 1;
        pen.strokeStyle = alpha('#8a3a6a', 0.4);
        pen.stroke();
      }
      pen.beginPath();
      pen.arc(dx, dy, 6, 0, Math.PI * 2);
      pen.fillStyle = '#ffc93a';
      pen.fill();
    }
  });
}

/** The wall that sponsors pay for. */
const logoWall: Setting = ({ pen, width, height }) => {
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [width, height],
    [
      [0, '#efe6ff'],
      [1, '#c4b0f4'],
    ],
  );
  pen.fillRect(0, 0, width, height);
  soft(pen, 3, () => {
    pen.fillStyle = alpha('#7a5ad0', 0.5);
    // Odd rows shift by 165, half the column step of 330, like bricks. Counting from column -1
    // fills the left edge: in an odd row that word starts at -330 + 165 + 30 = -135 and the next
    // one only at 195.
    for (let row = 0; row < 9; row += 1)
      for (let column = -1; column < 4; column += 1)
        drawWord(
          pen,
          'VELLORA',
          hands.vellora!,
          [column * 330 + (row % 2) * 165 + 30, row * 130 + 60],
          34,
        );
  });
};

/**
 * Takes the member's name in lower case, because it becomes part of the card's id. It belongs
 * after the guest in the list, since the table has to cover the lower part of the body.
 */
const signingTable =
  (member: string): Take =>
  (scene) => {
    const { pen, width, height } = scene;
    pen.fillStyle = linear(
      pen,
      [0, height * 0.78],
      [0, height],
      [
        [0, '#ffffff'],
        [1, '#d8d0ec'],
      ],
    );
    pen.fillRect(0, height * 0.78, width, height);
    scoped(pen, () => {
      pen.translate(330, 1500);
      // Lays the card flat: heights shrink to 0.6 and lower points slide left, so a point 100
      // below the origin ends up 60 below and 16 to the left. The rotation comes after this call
      // and therefore turns the card within the table's plane; the other way round, the squashed
      // shape itself would tilt.
      pen.transform(1, 0, -0.16, 0.6, 0, 0);
      pen.rotate(-0.1);
      sleeved(scene, `vellora-mirage01-${member}-101d`, 'hearts', '#ff8fb4');
    });
    // The album that is being signed, and the pen.
    scoped(pen, () => {
      pen.translate(740, 1480);
      pen.transform(1, 0, -0.2, 0.55, 0, 0);
      pen.rotate(0.08);
      pen.shadowColor = 'rgba(40,10,80,0.4)';
      pen.shadowBlur = 30;
      pen.fillStyle = '#6a3ad8';
      pen.fillRect(-190, -200, 380, 400);
      pen.shadowBlur = 0;
      pen.fillStyle = '#ffffff';
      drawWord(pen, 'MIRAGE', hands.vellora!, [0, -150], 50, 'middle');
      pen.strokeStyle = '#fff0b8';
      pen.lineWidth = 9;
      pen.stroke(
        new Path2D(
          'M-130 90C-90-60-60-40-70 70C-40-40 0-30-10 60C20 0 60 10 40 60C90 20 120 10 150 30M-120 120L140 96',
        ),
      );
    });
    scoped(pen, () => {
      pen.translate(940, 1360);
      pen.rotate(0.7);
      pen.fillStyle = '#20142e';
      pen.beginPath();
      pen.roundRect(-14, -110, 28, 200, 10);
      pen.fill();
      pen.fillStyle = '#c9a0ff';
      pen.fillRect(-14, -30, 28, 16);
    });
  };

/** A street after dark, wet from the rain. */
const street: Setting = (view) => {
  const { pen, width, height, next } = view;
  backdrop(view, [
    [0, '#10122e'],
    [0.5, '#2f2a5a'],
    [0.72, '#4a3a64'],
    [1, '#1a1630'],
  ]);
  soft(pen, 7, () => {
    pen.fillStyle = '#ffdca8';
    pen.fillRect(width * 0.1, height * 0.14, width * 0.5, height * 0.5);
    pen.fillStyle = '#2a2048';
    // Three uprights and the crossbar that follows split the lit window into panes. Both are
    // painted in the dark colour over the bright rectangle, so they must come after it.
    for (const x of [0.22, 0.35, 0.48]) pen.fillRect(width * x, height * 0.14, 14, height * 0.5);
    pen.fillRect(width * 0.1, height * 0.3, width * 0.5, 14);
    pen.fillStyle = '#e0344e';
    pen.beginPath();
    pen.roundRect(width * 0.68, height * 0.2, width * 0.26, height * 0.05, 12);
    pen.fill();
    pen.fillStyle = '#ffffff';
    pen.font = '800 50px Unbounded';
    pen.textAlign = 'center';
    // 0.81 is the middle of the sign, 0.68 plus half of 0.26. The last argument squeezes the text
    // to 0.22 of the width, so that it stays within the sign.
    pen.fillText('ON AIR', width * 0.81, height * 0.236, width * 0.22);
  });
  glow(pen, [width * 0.81, height * 0.22], 300, '#ff5a6a', 0.6, 'screen');
  lights(view, 34, ['#ffcf8a', '#ff6a5a', '#8fb8ff', '#ffffff'], [0.3, 0.8], [12, 50]);
  soft(pen, 6, () => {
    // Tall narrow streaks in the lower quarter look like lights mirrored on wet ground. They reuse
    // three of the colours given to lights above.
    for (let line = 0; line < 40; line += 1) {
      pen.fillStyle = alpha(['#ffcf8a', '#ff6a5a', '#8fb8ff'][line % 3]!, 0.35);
      pen.fillRect(next() * width, height * between(next, 0.74, 1), 10, between(next, 60, 190));
    }
  });
};

const departures: Take = ({ pen, width }) => {
  soft(pen, 3, () => {
    pen.fillStyle = '#14182c';
    pen.fillRect(width * 0.08, 90, width * 0.84, 230);
    pen.font = '600 42px Pretendard';
    pen.fillStyle = '#ffd24a';
    // Baselines fall at 158, 220 and 282, inside a board that ends at y 320; a fourth row at 344
    // would not fit.
    for (const [row, line] of [
      '09:40   TOKYO   GATE 12',
      '10:15   JEJU   GATE 7',
      '10:30   SINGAPORE   GATE 21',
    ].entries())
      pen.fillText(line, width * 0.13, 158 + row * 62);
  });
};

export const outings: Readonly<Record<string, FanShot>> = {
  'vellora-airport': {
    take: all(
      airport,
      meet({
        name: 'Ilvane',
        at: [560, 690],
        size: 400,
        mood: 'smile',
        head: [9, 0, 6],
        gaze: [0.5, 0],
        outfit: wear('blazer', '#d8c8b4', '#ffffff', '#8f7ae0'),
        breeze: 20,
        arms: [gestures.wave(-1)],
      }),
      fans({
        at: 1900,
        size: 1.9,
        raised: ['phone', null, 'phone', 'phone', null],
        colours: ['#c4e4ff', '#e8e0ff'],
        rim: '#ffffff',
        dark: '#3a3f5a',
        blur: 7,
        reach: 150,
      }),
    ),
    tilt: -4,
  },
  'vellora-airport-wave': {
    take: all(
      airport,
      departures,
      meet({
        name: 'Yorune',
        at: [500, 760],
        size: 370,
        mood: 'laugh',
        head: [-7, 0, -8],
        outfit: wear('racing', '#8ff0c8', '#ffffff', '#2a6a5a'),
        arms: [gestures.wave(1), gestures.hold(-1, phone('#ffffff'))],
      }),
      fans({
        at: 1660,
        size: 1.6,
        raised: ['heart', null, 'phone', null],
        colours: ['#c4f4e4'],
        rim: '#ffffff',
        dark: '#46405e',
        blur: 8,
      }),
    ),
    tilt: 3,
    shake: 3,
  },
  'vellora-fan-signing': {
    take: all(
      logoWall,
      meet({
        name: 'Mireth',
        at: [540, 620],
        size: 380,
        mood: 'happy',
        head: [0, 0, 7],
        outfit: wear('silk', '#ffb8d0', '#ffffff', gold),
        arms: [gestures.fist(-1), gestures.fist(1)],
      }),
      ({ pen }) => catEars(pen, [540, 620], 380, 7, '#5a4a6a'),
      signingTable('mireth'),
    ),
    tilt: -2,
  },
  'vellora-radio': {
    take: all(
      street,
      meet(
        {
          name: 'Senoa',
          at: [520, 720],
          size: 400,
          mood: 'smile',
          head: [-8, 0, -6],
          outfit: wear('turtleneck', '#f0e4d4', '#ffffff', gold),
          glasses: '#5a3a2a',
          arms: [gestures.heart(-1)],
        },
        flash,
      ),
      fans({
        at: 1940,
        size: 1.9,
        raised: [null, 'phone', null, null],
        colours: ['#ffe0b0'],
        rim: '#ffcf8a',
        blur: 9,
        reach: 160,
      }),
    ),
    tilt: 4,
    grain: 0.45,
  },
  'vellora-letter': {
    take: all(
      logoWall,
      meet({
        name: 'Ilvane',
        at: [540, 640],
        size: 370,
        mood: 'shy',
        head: [0, 0, -7],
        outfit: wear('turtleneck', '#e4dcff', '#ffffff', gold),
        arms: [gestures.hold(1, letter('#ff8fb4')), gestures.cheek(-1)],
      }),
      ({ pen }) => flowerCrown(pen, [540, 640], 370, -7),
      signingTable('ilvane'),
    ),
    tilt: 3,
  },
  'vellora-snow-walk': {
    take: all(
      snow,
      meet(
        {
          name: 'Mireth',
          at: [540, 720],
          size: 390,
          mood: 'laugh',
          head: [8, 0, 9],
          outfit: wear('turtleneck', '#c8344e', '#ffffff', gold),
          breeze: 30,
          arms: [gestures.wave(-1)],
        },
        winter,
      ),
      fans({
        at: 1910,
        size: 1.8,
        raised: [null, 'heart', null, 'phone'],
        colours: ['#e0ecff'],
        rim: '#ffffff',
        dark: '#3a4a7a',
        blur: 8,
        reach: 150,
      }),
      snowfall,
    ),
    tilt: -3,
  },
  'vellora-filming': {
    take: (scene) => {
      const { pen, height } = scene;
      // Pose and outfit are shared, so the phone shows the same moment as the stage behind it.
      // Position and size are left out because each of the two renders adds its own.
      const guest: Omit<Guest, 'at' | 'size'> = {
        name: 'Yorune',
        mood: 'wink',
        head: [8, 0, 8],
        outfit: wear('sequin', '#ffd27a', '#ffffff', gold),
        breeze: 40,
        arms: [gestures.peace(1)],
      };
      const place = stageIn(['#0c3a4a', '#4ad0b8', '#ffe08a']);
      const far = inset(
        scene,
        { place, light: icy, guests: [{ ...guest, at: [540, 400], size: 120 }] },
        'far',
        1080,
        height,
      );
      // The stage is rendered whole and then drawn as one image inside soft, unlike the sharp
      // phone in front. The fixed 1080 has to match the scene's width.
      soft(pen, 9, () => pen.drawImage(far.canvas, 0, 0, 1080, height));
      fans({
        at: 1150,
        size: 1.1,
        raised: ['stick', null, 'stick'],
        colours: ['#8ff0c8', '#a86aff'],
        rim: '#8ff0c8',
        blur: 10,
      })(scene);
      const near = inset(
        scene,
        { place, light: rosy, guests: [{ ...guest, at: [300, 430], size: 250 }] },
        'near',
        600,
        1180,
      );
      holdUp({ at: [560, 1010], width: 590, turn: -3, sleeve: '#2a2440', nails: '#8ff0c8' }, () => {
        // The phone's screen in local units, centred on x 0. The body, the clip, the bar and the
        // button are all measured from these four numbers.
        const [x, y, wide, tall] = [-150, -400, 300, 632];
        pen.shadowColor = 'rgba(0,0,0,0.6)';
        pen.shadowBlur = 40;
        pen.fillStyle = '#14101e';
        pen.beginPath();
        pen.roundRect(x - 9, y - 9, wide + 18, tall + 18, 40);
        pen.fill();
        pen.shadowBlur = 0;
        scoped(pen, () => {
          pen.beginPath();
          pen.roundRect(x, y, wide, tall, 32);
          pen.clip();
          // The height follows from the render's proportions: 300 * 1180 / 600 = 590, which is 42
          // short of the screen's 632. The bar over the lowest 96 covers that strip, where the
          // dark body shows through.
          pen.drawImage(near.canvas, x, y, wide, (wide * near.canvas.height) / near.canvas.width);
          pen.fillStyle = 'rgba(0,0,0,0.45)';
          pen.fillRect(x, y + tall - 96, wide, 96);
          pen.fillStyle = '#ff3a4a';
          pen.beginPath();
          pen.roundRect(-52, y + 18, 104, 28, 8);
          pen.fill();
          pen.fillStyle = '#ffffff';
          pen.font = '600 19px Pretendard';
          pen.textAlign = 'center';
          pen.fillText('00:01:24', 0, y + 39);
          pen.beginPath();
          pen.arc(0, y + tall - 50, 27, 0, Math.PI * 2);
          pen.lineWidth = 5;
          pen.strokeStyle = '#ffffff';
          pen.stroke();
          pen.fillStyle = '#ff3a4a';
          // A square of 22 centred on the ring, whose middle is also 50 above the screen's lower
          // edge.
          pen.fillRect(-11, y + tall - 61, 22, 22);
        });
      })(scene);
    },
    grain: 0.2,
  },
};
