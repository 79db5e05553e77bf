/*
 * Paints pets that watch over a card or other fan things. `guard` fixes the order: the place, then
 * the sitting pet, then the things, which end up in front of both. All three are steps on the same
 * scene and pen, so the pet's shift is undone before the things are drawn.
 */
import { between, glow, linear, scoped, soft } from '../brush';
import { hands } from '../../marks';
import { sittingPet, type Coat } from '../pets';
import { drawWord } from '../scenes';
import { backdrop } from '../settings';
import { oval } from '../stills';
import { globeStick, sleeved } from './holding';
import { lean } from './keepsakes';
import { arena, blossoms, petals } from './places';
import { all, type FanShot, type Take } from './scene';

/** A pet in front of whatever it was brought to, with what it watches over. */
const guard =
  (place: Take, coat: Coat, above: number, things: Take): Take =>
  (scene) => {
    place(scene);
    scoped(scene.pen, () => {
      // Moves only the pet, downwards by `above` units. The things keep the scene's own
      // coordinates, so a hat or scarf fitted to the pet has to be moved by hand when this number
      // changes.
      scene.pen.translate(0, above);
      sittingPet(coat)(scene);
    });
    things(scene);
  };

export const windowSill: Take = (scene) => {
  const { pen, width, height, next } = scene;
  backdrop(scene, [
    [0, '#ffe9c8'],
    [1, '#f4b8a0'],
  ]);
  soft(pen, 7, () => {
    pen.fillStyle = linear(
      pen,
      [0, 0],
      [0, height * 0.6],
      [
        [0, '#7fc0f4'],
        [1, '#fff0d0'],
      ],
    );
    pen.fillRect(width * 0.1, 0, width * 0.8, height * 0.64);
    // The leaves are scattered over the whole width, past the window's sides; the curtains painted
    // afterwards cover those near the edges.
    for (let leaf = 0; leaf < 30; leaf += 1)
      oval(pen, [next() * width, between(next, 0.44, 0.62) * height], 70, 50, '#8ac89a');
    pen.fillStyle = '#fffaf2';
    pen.fillRect(width * 0.48, 0, 30, height * 0.64);
    pen.fillRect(width * 0.1, height * 0.24, width * 0.8, 24);
    for (const side of [0, 1])
      for (let fold = 0; fold < 4; fold += 1) {
        pen.fillStyle = fold % 2 ? '#c9b0f0' : '#dccbfa';
        // Folds step by 52 but are 54 wide, so each overlaps its neighbour by 2 and no gap shows.
        // On the left the four reach 210 units into the picture.
        pen.fillRect(side ? width - fold * 52 - 52 : fold * 52, 0, 54, height * 0.8);
      }
  });
  pen.fillStyle = linear(
    pen,
    [0, height * 0.8],
    [0, height],
    [
      [0, '#fffaf2'],
      [1, '#d8b8a8'],
    ],
  );
  // Painted after the curtains, so it covers their blurred hems, which end at the same height.
  pen.fillRect(0, height * 0.8, width, height);
  // Screen mode only brightens, and the pet is drawn later, so this light falls on the room alone.
  glow(pen, [width * 0.7, height * 0.1], width, '#fff4d0', 0.6, 'screen');
};

export const companions: Readonly<Record<string, FanShot>> = {
  'vellora-cat': {
    take: guard(
      windowSill,
      { fur: '#e8a060', patch: '#fff4e4', eyes: '#5ab86a', ears: 'pointed' },
      60,
      (scene) => {
        lean(scene, [830, 1290], 380, 9, () =>
          sleeved(scene, 'vellora-aurora02-mireth-101d', 'bows', '#ff8fb4'),
        );
        // A party hat from the birthday café.
        lean(scene, [520, 470], 300, -4, () => {
          // Drawn around the middle of the brim, with the tip at y -190 where the bobble goes;
          // `lean` brings it to the cat's head.
          const hat = new Path2D('M-92 10L0-190L92 10C40 34-40 34-92 10');
          const { pen } = scene;
          pen.lineWidth = 6;
          pen.strokeStyle = '#8a2a5a';
          pen.stroke(hat);
          pen.fillStyle = '#ff9cc0';
          pen.fill(hat);
          for (const [x, y] of [
            [-40, -10],
            [26, -30],
            [-12, -80],
            [50, 4],
            [14, -120],
          ] as const)
            oval(pen, [x, y], 11, 11, '#fff4b8');
          oval(pen, [0, -192], 30, 30, '#ffffff');
        });
      },
    ),
    tilt: 3,
  },
  'vellora-dog': {
    take: guard(
      arena('vellora', '#b48cff'),
      { fur: '#f4ece4', patch: '#ffffff', eyes: '#4a2f24', ears: 'hanging' },
      180,
      (scene) => {
        const { pen } = scene;
        scoped(pen, () => {
          // The scarf in Tovelle's blue.
          pen.translate(518, 1098);
          const scarf = new Path2D('M-210-34C-90 50 90 50 210-34L170 50L0 250L-170 50Z');
          pen.lineWidth = 7;
          pen.strokeStyle = '#1c2a5a';
          pen.stroke(scarf);
          pen.fillStyle = linear(
            pen,
            [-200, 0],
            [200, 120],
            [
              [0, '#9adcff'],
              [1, '#3f7fd0'],
            ],
          );
          pen.fill(scarf);
          pen.fillStyle = '#ffffff';
          drawWord(pen, 'TOVELLE', hands.vellora!, [0, 50], 40, 'middle');
        });
        // The stick is outside the scarf's scope, so its place counts from the scene and not from
        // the dog's neck.
        lean(scene, [880, 1440], 260, 12, () => globeStick(pen, '#7fd6ff'));
      },
    ),
    tilt: -3,
    grain: 0.2,
  },
  'ondrel-dog': {
    take: guard(
      all(blossoms, petals),
      { fur: '#8a5a40', patch: '#f4dcc0', eyes: '#3a2018', ears: 'hanging' },
      100,
      (scene) =>
        lean(scene, [800, 1340], 390, 8, () =>
          sleeved(scene, 'ondrel-harbor02-oskell-102d', 'stars', '#9fe870'),
        ),
    ),
    tilt: 3,
  },
};
