/*
 * Paints three photos that fans take in a hall, keyed by name, each a take that runs on a scene
 * together with the tilt of the shot. A take works from back to front: stage first, then crowd or
 * guests, then whatever is held up before the lens. Helpers such as stageIn, sea and fans take
 * their settings first and hand back a function that paints once it gets the scene. Later paint
 * covers earlier, so the order of these calls decides what stands in front.
 */
import { glow, linear, mix, scoped, type Pen } from '../brush';
import { hands } from '../../marks';
import { wear } from '../cast';
import { confetti, stageIn } from '../concert';
import { drawHand } from '../hands';
import { handwrite } from '../handwriting';
import { drawGuest } from '../photos';
import { ways } from '../poses';
import { drawWord } from '../scenes';
import { rosy } from './concerts';
import { fans, sea } from './crowd';
import { globeStick, grasp, holdUp, skins, type Grip } from './holding';
import type { FanShot, Take } from './scene';

// Fans among themselves in the hall.

const violets = ['#a86aff', '#c9a0ff', '#ff8fd0'];

const stick = (grip: Grip, colour: string): Take =>
  grasp(grip, ({ pen }) => {
    pen.scale(1.3, 1.3);
    globeStick(pen, colour);
  });

/** A paper banner in front of the lens, its words for the stage. */
function banner(pen: Pen, words: string, name: string) {
  // The shadow is meant for the paper: its blur goes back to 0 before the words, which would
  // otherwise cast one too. Colour, font and alignment stay changed on the pen, so call this
  // inside scoped.
  pen.shadowColor = 'rgba(0,0,0,0.6)';
  pen.shadowBlur = 40;
  pen.fillStyle = linear(
    pen,
    [-440, 0],
    [440, 0],
    [
      [0, '#ffe0f0'],
      [0.5, '#ffffff'],
      [1, '#d8ccff'],
    ],
  );
  pen.fillRect(-440, -150, 880, 300);
  pen.shadowBlur = 0;
  pen.textAlign = 'center';
  pen.fillStyle = '#6a3ad8';
  pen.font = '600 88px Pretendard';
  pen.fillText(words, 0, 10);
  pen.fillStyle = '#ff5f9a';
  drawWord(pen, name, hands.vellora!, [0, 60], 50, 'middle');
}

export const together: Readonly<Record<string, FanShot>> = {
  'vellora-light-sticks': {
    take: (scene) => {
      stageIn(['#1a0f4a', '#a86aff', '#ff8fd0'])(scene);
      sea(0.5, 1, violets, 3)(scene);
      for (const [at, turn, sleeve, skin, colour, isLeft] of [
        [[250, 1180], 13, '#2a2440', 'pale', '#a86aff', true],
        [[860, 1230], -14, '#ffd0dc', 'dark', '#ff8fd0', false],
        [[560, 1050], -2, '#f4f0ea', 'warm', '#8fb4ff', false],
      ] as const)
        stick({ at, width: 270, turn, sleeve, skin, isLeft, nails: colour }, colour)(scene);
    },
    tilt: 2,
    grain: 0.2,
  },
  'vellora-slogans': {
    take: (scene) => {
      const { pen, width, height } = scene;
      stageIn(['#2a0c44', '#ff6ab0', '#ffb88a'])(scene);
      // Ilvane comes last and so stands in front of the other two. Each name in lower case has to
      // be a key of ways; at, size and outfit follow the spread and win over the same keys in it.
      for (const [name, x, y, size] of [
        ['Tovelle', 250, 520, 190],
        ['Senoa', 850, 530, 190],
        ['Ilvane', 550, 590, 204],
      ] as const)
        drawGuest(
          scene,
          {
            name,
            ...ways[name.toLowerCase()]!,
            at: [x, y],
            size,
            outfit: wear('sequin', '#ffb0d8', '#ffffff', '#ffe0a0'),
          },
          rosy,
          'slogans',
        );
      glow(pen, [width / 2, height * 0.55], 800, '#ffd0e8', 0.5, 'screen', 0.3);
      fans({
        at: height * 0.68,
        size: 1.15,
        raised: ['paper', null, 'paper', 'stick'],
        colours: ['#ffc4e0', '#d8ccff'],
        rim: '#ffb8d8',
        reach: 150,
      })(scene);
      fans({
        at: height * 0.97,
        size: 1.9,
        raised: [null],
        colours: violets,
        rim: '#ff8fc8',
        blur: 3,
      })(scene);
      scoped(pen, () => {
        pen.translate(540, 1500);
        pen.rotate(-0.05);
        banner(pen, '언제나 네 편이야', 'VELLORA');
        // The thumbs that hold it.
        for (const side of [-1, 1]) {
          // Keeps the mirroring of one side from reaching the next. For side -1 the x scale is
          // -1.9, which also mirrors the turn that follows it, and the hand is painted over the
          // sleeve.
          pen.save();
          pen.translate(side * 400, 196);
          pen.scale(side * 1.9, 1.9);
          pen.rotate(-0.2);
          pen.fillStyle = '#b8a4f0';
          pen.beginPath();
          pen.roundRect(-30, -4, 60, 300, 12);
          pen.fill();
          drawHand(pen, skins.warm, 'fist');
          pen.restore();
        }
      });
    },
    tilt: -3,
  },
  'vellora-confetti': {
    take: (scene) => {
      const { pen, width, height } = scene;
      stageIn(['#160b3e', '#6a4ad0', '#d88aff'])(scene);
      sea(0.58, 1, violets, 3)(scene);
      glow(pen, [width / 2, height * 0.5], 800, '#c9a0ff', 0.4, 'screen');
      const colours = ['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff', '#8fd0ff'];
      holdUp({ at: [540, 900], width: 470, turn: 4, skin: 'pale', sleeve: '#cdbcff' }, () => {
        // The members had them printed in their own writing.
        for (const [turn, colour, words] of [
          [-34, '#ffd98a', 'see you soon'],
          [24, '#c4f0e4', 'love you ♡'],
          [-5, '#ffe4f2', 'thank you ♡'],
        ] as const)
          scoped(pen, () => {
            // The three slips share this pivot, 10 above their lower ends, so their turns of -34,
            // 24 and -5 degrees spread them like a fan.
            pen.translate(0, 226);
            pen.rotate((turn * Math.PI) / 180);
            pen.shadowColor = 'rgba(40,10,60,0.5)';
            pen.shadowBlur = 20;
            pen.fillStyle = linear(
              pen,
              [0, -500],
              [0, 0],
              [
                [0, mix(colour, '#ffffff', 0.5)],
                [0.5, colour],
                [1, mix(colour, '#5a1a6a', 0.2)],
              ],
            );
            pen.fillRect(-46, -500, 92, 510);
            pen.shadowBlur = 0;
            // After this quarter turn x runs up the slip and y to its right: [130, 12] starts the
            // writing 130 above the pivot and 12 right of the middle.
            pen.rotate(-Math.PI / 2);
            pen.strokeStyle = '#6a3ad0';
            handwrite(pen, words, [130, 12], 33);
          });
      })(scene);
      confetti(colours)(scene);
    },
    tilt: 4,
    grain: 0.25,
  },
};
