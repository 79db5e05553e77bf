/*
 * Holds the snapshots with people in them, as a table from name to shot. The `take` of a shot
 * lists its layers back to front: a place, the guests through `people`, then whatever is in front
 * of them, such as a guitar, rain or a table. Positions are given in the picture's own units, so
 * an object that belongs to a guest has to move along with that guest's `at` and `size`. The
 * lights, the two metal colours and the rainy street are kept at the top, and several shots share
 * the lights and metals.
 */
import { linear, scoped, soft } from '../brush';
import { wear } from '../cast';
import { blossoms, petals, seaside } from '../fanPhotos/places';
import { all, type FanShot, type Take } from '../fanPhotos/scene';
import { cup, phone } from '../handheld';
import { car } from '../live/car';
import { bedroom, kitchen, tableEdge } from '../live/homes';
import { dusk, lilacRoom, mintRoom } from '../live/shows';
import { sittingPet } from '../pets';
import { drawGuest, lit, type Guest } from '../photos';
import { gestures } from '../poses';
import { backstage, cafe, lights, practiceRoom, quay } from '../settings';
import { noodleBowl } from '../stills';
import { flour, guitar, mixingBowl, rain, strawHat, umbrella } from './props';

// Members as they photograph themselves and one another.

const silver = '#dfe8ff';
const gold = '#f0c86a';
/**
 * The default of `people`. Among these shots only the mirror picture relies on it; the others name
 * their light, so a change here leaves them as they are.
 */
const day = lit(['#ffffff', '#ffffff'], '#ffffff', '#a8a0d0', 0.45);
const warm = lit(['#ffe0b0', '#ffc8d8'], '#fff4e0', '#a0607a', 0.55, -1);
/**
 * Shared by the three pictures taken in a car; tuning it for one of them changes the other two.
 */
const evening = lit(['#ffb070', '#ff8fa0'], '#ffd0a8', '#2a1438', 0.8);

/**
 * Turns a list of guests into a layer. They are painted in the order of the list, so those in
 * front belong at its end: in the van, Ilvane and Mireth, who are larger and lower, come after the
 * three behind them. One light holds for the whole list, and an empty list paints nothing.
 */
const people =
  (guests: readonly Guest[], light = day): Take =>
  (scene) =>
    guests.forEach((guest) => drawGuest(scene, guest, light, 'snapshot'));

/** A street in the rain. */
const wetStreet: Take = (scene) => {
  const { pen, width, height, next } = scene;
  pen.fillStyle = linear(
    pen,
    [0, 0],
    [0, height],
    [
      [0, '#7a8fb8'],
      [0.6, '#a8b8d4'],
      [1, '#5a6a90'],
    ],
  );
  // Covers the whole picture, so the street must be the first layer; anything painted earlier
  // would be lost.
  pen.fillRect(0, 0, width, height);
  soft(pen, 9, () => {
    for (let house = 0; house < 5; house += 1) {
      pen.fillStyle = ['#5f6f9c', '#8a7a9c', '#6a8aa0'][house % 3]!;
      // Houses begin every 0.22 of the width and are 0.2 wide, which leaves a narrow strip of sky
      // between them. The fifth ends at 1.08 of the width less 20, so it normally runs past the
      // right edge. Roofs lie between 0.08 and 0.18 of the height, and the walls run out of the
      // picture below.
      pen.fillRect(house * width * 0.22 - 20, height * (0.08 + 0.1 * next()), width * 0.2, height);
      // Two columns of four windows. The remainder picks the column and the halved number the row:
      // pane 5 is in the right column, third row, at 0.4 of the height. The top row at 0.22 stays
      // below even the lowest roof.
      for (let pane = 0; pane < 8; pane += 1) {
        pen.fillStyle = '#ffe0a0';
        pen.fillRect(
          house * width * 0.22 + (pane % 2) * 90 + 16,
          height * (0.22 + 0.09 * Math.floor(pane / 2)),
          46,
          64,
        );
      }
    }
  });
  lights(scene, 22, ['#ffd08a', '#ff8a8a', '#a8ffd8'], [0.3, 0.9], [16, 46]);
};

/**
 * Kept apart from the table because the flour on her face is placed by the same `at` and `size`;
 * written out twice, the two could drift apart.
 */
const cakeBaker: Guest = {
  name: 'Mireth',
  at: [540, 400],
  size: 330,
  mood: 'happy',
  head: [-5, 0, 6],
  outfit: wear('turtleneck', '#ffd0df', '#ffffff', gold),
  arms: [gestures.peace(-1)],
};

/**
 * The keys are the names a snapshot is asked for by, so renaming one breaks its callers. Where an
 * object stands among the layers decides what it hides: Senoa's umbrella comes before her and so
 * stays behind her, while the rain comes after and falls across her. Tovelle's guitar follows him
 * and covers his body; its 196 degrees point the neck to the left and slightly up, and at 980 the
 * head of the guitar reaches beyond the left edge.
 */
export const selfies: Readonly<Record<string, FanShot>> = {
  'ilvane-mirror': {
    take: all(
      practiceRoom,
      people([
        {
          name: 'Ilvane',
          at: [520, 500],
          size: 330,
          mood: 'smile',
          head: [8, 0, 6],
          outfit: wear('racing', '#d8ccff', '#ffffff', '#6a4ad0'),
          arms: [{ ...gestures.hold(1, phone('#8756ff')), elbow: [124, 545] }],
        },
      ]),
      // The frame of the mirror.
      ({ pen, width, height }) => {
        // The line is centred on the picture's edge, so only 23 of its 46 can be seen.
        pen.lineWidth = 46;
        pen.strokeStyle = '#e8d4c0';
        pen.strokeRect(0, 0, width, height);
        pen.lineWidth = 7;
        pen.strokeStyle = '#b89a84';
        // Inset by those 23, the thin line runs exactly along the inner edge of the frame. A new
        // frame width needs half of it here and the whole of it taken off both sides.
        pen.strokeRect(23, 23, width - 46, height - 46);
      },
    ),
    tilt: -3,
  },
  'tovelle-beach': {
    take: all(
      seaside,
      people(
        [
          {
            name: 'Tovelle',
            at: [600, 560],
            size: 380,
            mood: 'laugh',
            head: [-8, 0, -9],
            outfit: wear('silk', '#e4f6ff', '#ffffff', silver),
            breeze: 60,
            arms: [gestures.peace(-1)],
          },
        ],
        warm,
      ),
    ),
    tilt: 5,
  },
  'tovelle-guitar': {
    take: all(
      bedroom({
        ...lilacRoom,
        curtain: '#a8d0f4',
        wall: [
          [0, '#9ab8e4'],
          [1, '#d8dcf4'],
        ],
      }),
      people(
        [
          {
            name: 'Tovelle',
            at: [560, 540],
            size: 350,
            mood: 'dreamy',
            head: [-9, 3, -7],
            outfit: wear('turtleneck', '#f4f0ff', '#ffffff', silver),
            arms: [{ side: -1, gesture: 'fist', wrist: [-176, 300], turn: 50 }],
          },
        ],
        warm,
      ),
      ({ pen }) => guitar(pen, [640, 1250], 980, 196),
    ),
    tilt: 2,
  },
  'senoa-umbrella': {
    take: all(
      wetStreet,
      (scene) => umbrella(scene, [600, 430], 560, '#ffb04a'),
      people(
        [
          {
            name: 'Senoa',
            at: [500, 620],
            size: 360,
            mood: 'happy',
            head: [6, 0, 5],
            outfit: wear('blazer', '#c8a078', '#fff4e4', gold),
            arms: [{ ...gestures.fist(1), elbow: [124, 500] }],
          },
        ],
        lit(['#ffe0a8', '#c8e0ff'], '#fff0d8', '#3a4a7a', 0.65),
      ),
      rain,
    ),
    tilt: -4,
  },
  'yorune-morning': {
    take: all(
      bedroom({
        ...mintRoom,
        isNight: false,
        sky: [
          [0, '#a8d8ff'],
          [1, '#fff4d0'],
        ],
        wall: [
          [0, '#a8dccc'],
          [1, '#dff4ea'],
        ],
      }),
      people(
        [
          {
            name: 'Yorune',
            at: [470, 620],
            size: 390,
            mood: 'shy',
            head: [7, 2, 9],
            outfit: wear('turtleneck', '#d4fbe8', '#ffffff', gold),
            breeze: -30,
          },
        ],
        warm,
      ),
      (scene) =>
        scoped(scene.pen, () => {
          // `sittingPet` takes no position, so the pen is moved for it. The order matters: scaled
          // first, the shift would shrink to (280, 400). As it is, the pet's point (400, 600)
          // lands on (760, 1100).
          scene.pen.translate(560, 800);
          scene.pen.scale(0.5, 0.5);
          // The first call fixes how the pet looks and returns a layer; the second paints it with
          // this scene.
          sittingPet({ fur: '#e0b48a', patch: '#fff4e0', eyes: '#3a2018', ears: 'hanging' })(scene);
        }),
    ),
    tilt: 9,
    fade: 0.12,
  },
  'mireth-hat': {
    take: all(
      cafe,
      people(
        [
          {
            name: 'Mireth',
            at: [540, 640],
            size: 380,
            mood: 'laugh',
            head: [-5, 0, 5],
            outfit: wear('silk', '#fff0f6', '#ffffff', gold),
            arms: [gestures.cheek(-1)],
          },
        ],
        warm,
      ),
      (scene) => strawHat(scene, [548, 560], 440, 4),
    ),
    tilt: -4,
  },
  'caswen-quay': {
    take: all(
      quay,
      people(
        [
          {
            name: 'Caswen',
            at: [560, 580],
            size: 370,
            mood: 'calm',
            head: [-8, 0, -5],
            gaze: [-0.6, -0.1],
            outfit: wear('leather', '#1d2230', '#eef3fa', silver),
            breeze: 40,
          },
        ],
        lit(['#ffd09a', '#8fb0ff'], '#ffc0a0', '#20305e', 0.8),
      ),
    ),
    tilt: -3,
    grain: 0.2,
  },
  'mireth-cake': {
    take: all(kitchen, people([cakeBaker], warm), (scene) => {
      // The table hides the lower part of the baker, and the bowl then stands in front of it. In
      // the other order the table would cover the bowl.
      tableEdge('#e0b890', 0.86)(scene);
      // At 520 the rim reaches from 360 to 880, well below the face. The last argument only sets
      // how far the batter has turned.
      mixingBowl(scene.pen, [620, 860], 520, 1);
      // Has to come after the guest, or the face would be painted over the flour.
      flour(scene.pen, cakeBaker.at, cakeBaker.size);
    }),
    tilt: 3,
  },
  'yorune-noodles': {
    take: all(
      bedroom(mintRoom),
      people(
        [
          {
            name: 'Yorune',
            at: [540, 380],
            size: 310,
            mood: 'surprised',
            gaze: [0, 0.8],
            head: [4, 4, 4],
            outfit: wear('turtleneck', '#ffd27a', '#ffffff', gold),
          },
        ],
        warm,
      ),
      (scene) => {
        tableEdge('#a86a4a', 0.82)(scene);
        scoped(scene.pen, () => {
          // `noodleBowl` gets no place of its own either, so this sets its origin, in front of the
          // guest and the table.
          scene.pen.translate(540, 850);
          scene.pen.scale(0.95, 0.95);
          noodleBowl(scene.pen, scene.next);
        });
      },
    ),
    tilt: -3,
    grain: 0.2,
  },
  'yorune-dog': {
    take: all(blossoms, petals, (scene) =>
      scoped(scene.pen, () => {
        scene.pen.translate(90, 90);
        // Shrinks the pet a little towards the shifted origin: its x of 500 lands on 510, and 1000
        // on 930. The petals lie before it in the list, so they stay behind the dog.
        scene.pen.scale(0.84, 0.84);
        sittingPet({ fur: '#f0c890', patch: '#fffaf0', eyes: '#3a2420', ears: 'hanging' })(scene);
      }),
    ),
    tilt: 4,
  },
  'all-van': {
    take: all(
      car({ ...dusk, seat: '#6a5a80' }, 0.2),
      people(
        [
          {
            name: 'Senoa',
            at: [480, 320],
            size: 200,
            mood: 'dreamy',
            head: [4, 4, -12],
            outfit: wear('turtleneck', '#ffe0b0', '#ffffff', gold),
          },
          {
            name: 'Tovelle',
            at: [985, 320],
            size: 200,
            mood: 'dreamy',
            head: [-6, 5, 13],
            outfit: wear('racing', '#8fb4ff', '#ffffff', '#2f3f7a'),
          },
          {
            name: 'Yorune',
            at: [735, 480],
            size: 216,
            mood: 'laugh',
            head: [-3, 0, 5],
            outfit: wear('turtleneck', '#d4fbe8', '#ffffff', gold),
          },
          {
            name: 'Ilvane',
            at: [235, 730],
            size: 270,
            mood: 'wink',
            head: [9, 0, 8],
            outfit: wear('turtleneck', '#efe4ff', '#ffffff', silver),
            arms: [gestures.peace(-1)],
          },
          {
            name: 'Mireth',
            at: [1215, 740],
            size: 264,
            mood: 'happy',
            head: [-8, 0, -7],
            outfit: wear('turtleneck', '#ffd0df', '#ffffff', gold),
          },
        ],
        evening,
      ),
    ),
    tilt: 3,
    grain: 0.25,
  },
  'tovelle-mireth-backstage': {
    take: all(
      backstage,
      people(
        [
          {
            name: 'Tovelle',
            at: [960, 440],
            size: 290,
            mood: 'wink',
            head: [-7, 0, -7],
            outfit: wear('sequin', '#8fa6ff', '#ffffff', '#d9e6ff'),
            arms: [gestures.peace(1)],
          },
          {
            name: 'Mireth',
            at: [520, 490],
            size: 300,
            mood: 'laugh',
            head: [7, 0, 8],
            outfit: wear('sequin', '#ff9cbc', '#ffffff', '#ffd9a0'),
            arms: [gestures.heart(-1)],
          },
        ],
        lit(['#ffb8c8', '#ffe8c0'], '#fff0dc', '#8a3a5a'),
      ),
    ),
    tilt: -3,
  },
  'tevrin-car': {
    take: all(
      car(dusk, 0.55),
      people(
        [
          {
            name: 'Tevrin',
            at: [640, 500],
            size: 380,
            mood: 'wink',
            head: [6, 0, 7],
            outfit: wear('leather', '#3a1a1e', '#fff2e6', gold),
            arms: [gestures.peace(1)],
          },
        ],
        evening,
      ),
    ),
    tilt: 4,
    grain: 0.2,
  },
  'live-tovelle': {
    take: all(
      car({ ...dusk, seat: '#4a5a86' }, 0.35),
      people(
        [
          {
            name: 'Tovelle',
            at: [540, 500],
            size: 380,
            mood: 'happy',
            head: [5, 0, -5],
            outfit: wear('turtleneck', '#dff0ff', '#ffffff', silver),
            arms: [gestures.hold(1, cup('#7fd6ff'))],
          },
        ],
        evening,
      ),
    ),
  },
};
