import type { Skin } from './face';
import type { Light, Person } from './figure';
import type { Cut } from './hairstyles';
import type { Outfit } from './outfits';
import type { Palette, SceneName } from './scenes';

// Who is who: faces and hair of the members, and each season's stage, light and wardrobe.

const skins = {
  porcelain: {
    base: '#ffe6da',
    light: '#fff6f0',
    shade: '#f7bfb0',
    deep: '#a9545a',
    blush: '#ff8fa3',
  },
  peach: { base: '#ffdcc6', light: '#fff0e2', shade: '#f2ac92', deep: '#9c4a44', blush: '#ff8a86' },
  honey: { base: '#f3c19c', light: '#ffdcbd', shade: '#d98f6c', deep: '#8a4034', blush: '#f0706a' },
  umber: { base: '#b9784f', light: '#d99a6c', shade: '#8d5138', deep: '#4f2620', blush: '#d25a4a' },
} satisfies Record<string, Skin>;

const soft = { neck: 32, shoulder: 134 };
const broad = { neck: 40, shoulder: 172 };

interface Draft {
  skin: keyof typeof skins;
  cut: Cut;
  eyes: string;
  tilt?: number;
  brow: string;
  lips?: string;
  broad?: boolean;
  extra?: Partial<Person>;
  mole?: readonly [number, number];
  make?: string;
}

function person(draft: Draft): Person {
  const man = draft.broad ?? false;
  return {
    look: {
      skin: skins[draft.skin],
      jaw: man ? 0.75 : 0,
      eyes: {
        colour: draft.eyes,
        tilt: draft.tilt ?? 3,
        open: man ? 0.62 : 1,
        size: man ? 0.88 : 1,
      },
      lashes: man ? 0 : 0.8,
      blush: man ? 0.12 : 0.34,
      brow: { colour: draft.brow, weight: man ? 1.5 : 1, arch: 2 },
      lips: { colour: draft.lips ?? (man ? '#d98078' : '#e8607a'), full: man ? 0.1 : 0.6 },
      ...(draft.mole && { mole: draft.mole }),
      ...(draft.make && { shadow: { colour: draft.make, strength: 0.5 } }),
    },
    cut: draft.cut,
    build: man ? broad : soft,
    ...draft.extra,
  };
}

const silver = '#dfe8ff';
const gold = '#f0c86a';

export const members: Readonly<Record<string, Person>> = {
  ilvane: person({
    skin: 'porcelain',
    eyes: '#8f6bff',
    tilt: 4,
    brow: '#6d5a8a',
    make: '#b58cff',
    cut: {
      tone: { base: '#cfc3ec', tip: '#9a7bea' },
      length: 330,
      part: 0,
      fringe: 'curtain',
      sides: 'long',
      wave: 14,
    },
    extra: { pin: { kind: 'star', colour: '#ffe08a' }, jewel: { kind: 'drop', colour: silver } },
  }),
  mireth: person({
    skin: 'peach',
    eyes: '#c76a3a',
    tilt: 1,
    brow: '#7a4632',
    mole: [30, 58],
    cut: {
      tone: { base: '#e58a9c', tip: '#ffc0b0' },
      length: 100,
      part: 0,
      fringe: 'blunt',
      sides: 'long',
      flip: -10,
    },
    extra: { pin: { kind: 'bow', colour: '#ff5f86' }, jewel: { kind: 'stud', colour: gold } },
  }),
  tovelle: person({
    skin: 'porcelain',
    eyes: '#3a9fd8',
    tilt: 5,
    brow: '#2c3350',
    make: '#7fc8ff',
    cut: {
      tone: { base: '#2b3a68', sheen: '#9ad8ff', tip: '#3f7fd0' },
      length: 300,
      part: 0,
      fringe: 'wispy',
      sides: 'tied',
      up: 'tails',
    },
    extra: { pin: { kind: 'clips', colour: '#dff2ff' }, jewel: { kind: 'hoop', colour: silver } },
  }),
  senoa: person({
    skin: 'honey',
    eyes: '#a8782c',
    tilt: 3,
    brow: '#4a2c1c',
    lips: '#d8584e',
    make: '#e8a04a',
    cut: {
      tone: { base: '#4a2a1e', sheen: '#ffd9a0', tip: '#8a5230' },
      length: 320,
      part: 26,
      fringe: 'swept',
      sides: 'long',
      wave: 22,
    },
    extra: { pin: { kind: 'flower', colour: '#ffb04a' }, jewel: { kind: 'hoop', colour: gold } },
  }),
  yorune: person({
    skin: 'porcelain',
    eyes: '#35a884',
    tilt: 2,
    brow: '#b08e58',
    cut: {
      tone: { base: '#f2d69c', tip: '#ffe9c4' },
      length: 300,
      part: 0,
      fringe: 'wispy',
      sides: 'tied',
      up: 'ponytail',
    },
    extra: { pin: { kind: 'flower', colour: '#8ff0d0' }, jewel: { kind: 'drop', colour: gold } },
  }),

  caswen: person({
    skin: 'porcelain',
    broad: true,
    eyes: '#4a78b8',
    brow: '#2a2838',
    cut: {
      tone: { base: '#262636', sheen: '#a9c4ff' },
      length: 74,
      part: 24,
      fringe: 'comma',
      sides: 'cropped',
    },
    extra: { jewel: { kind: 'stud', colour: silver } },
  }),
  tevrin: person({
    skin: 'peach',
    broad: true,
    eyes: '#b06a34',
    tilt: 5,
    brow: '#6a2f22',
    cut: {
      tone: { base: '#b8492e', tip: '#e07a44' },
      length: 76,
      part: 0,
      fringe: 'curls',
      sides: 'cropped',
    },
    extra: { jewel: { kind: 'hoop', colour: gold } },
  }),
  oskell: person({
    skin: 'umber',
    broad: true,
    eyes: '#6a4630',
    brow: '#1f1414',
    lips: '#a8544a',
    cut: {
      tone: { base: '#2a1d1f', sheen: '#ffc9a0' },
      length: 70,
      part: 0,
      fringe: 'quiff',
      sides: 'cropped',
    },
    extra: { jewel: { kind: 'cuff', colour: gold } },
  }),
  rhovan: person({
    skin: 'porcelain',
    broad: true,
    eyes: '#8a6ac0',
    tilt: 6,
    brow: '#6a6a80',
    mole: [-34, 52],
    cut: {
      tone: { base: '#c9cfe4', tip: '#a9a4da' },
      length: 150,
      part: 0,
      fringe: 'curtain',
      sides: 'long',
      wave: 8,
    },
    extra: { jewel: { kind: 'drop', colour: silver } },
  }),
  kestan: person({
    skin: 'honey',
    broad: true,
    eyes: '#4a9a6a',
    tilt: 2,
    brow: '#9a7a48',
    cut: {
      tone: { base: '#e6c07a', tip: '#f6dca6' },
      length: 80,
      part: -10,
      fringe: 'swept',
      sides: 'cropped',
      wave: 5,
    },
    extra: { jewel: { kind: 'stud', colour: silver } },
  }),

  zelmy: person({
    skin: 'porcelain',
    eyes: '#e0447a',
    tilt: 3,
    brow: '#7a2440',
    make: '#ff5a94',
    cut: {
      tone: { base: '#ff5c8d', tip: '#ff9a5c' },
      length: 140,
      part: 0,
      fringe: 'wispy',
      sides: 'long',
      up: 'buns',
      flip: 14,
    },
    extra: { pin: { kind: 'clips', colour: '#ffe23d' }, jewel: { kind: 'hoop', colour: silver } },
  }),
  korva: person({
    skin: 'umber',
    eyes: '#7aa82c',
    tilt: 6,
    brow: '#1c1418',
    lips: '#b04a5a',
    make: '#a8d83a',
    cut: {
      tone: { base: '#231c2c', sheen: '#c3ff7a', tip: '#7ac83a' },
      length: 92,
      part: 0,
      fringe: 'blunt',
      sides: 'long',
      flip: 8,
    },
    extra: { pin: { kind: 'clips', colour: '#c3ff4a' }, jewel: { kind: 'drop', colour: gold } },
  }),
  fenniko: person({
    skin: 'peach',
    eyes: '#d88a2a',
    tilt: 2,
    brow: '#8a4a1e',
    mole: [26, 92],
    cut: {
      tone: { base: '#f0913a', tip: '#ffd06a' },
      length: 310,
      part: -22,
      fringe: 'swept',
      sides: 'long',
      wave: 18,
    },
    extra: { pin: { kind: 'star', colour: '#4ad0ff' }, jewel: { kind: 'stud', colour: gold } },
  }),
  orsabel: person({
    skin: 'honey',
    eyes: '#2ab0c0',
    tilt: 4,
    brow: '#2a4a58',
    make: '#5ae0f0',
    cut: {
      tone: { base: '#2f8fa8', tip: '#7af0e0' },
      length: 210,
      part: 0,
      fringe: 'curtain',
      sides: 'long',
      wave: 6,
    },
    extra: { jewel: { kind: 'drop', colour: silver } },
  }),
};

/** Who wears glasses off stage. */
export const glasses: Readonly<Record<string, string>> = {
  kestan: '#3a2a20',
  orsabel: '#b8e8ff',
  mireth: '#c98a4a',
};

export interface Stage {
  scene: SceneName;
  colours: Palette;
  light: Omit<Light, 'from'>;
  /** Everyday clothes of the common cards, and what is worn on the rare ones. */
  day: readonly Outfit[];
  show: readonly Outfit[];
}

export const wear = (
  kind: Outfit['kind'],
  main: string,
  second: string,
  metal: string,
): Outfit => ({
  kind,
  main,
  second,
  metal,
});

export const stages: Readonly<Record<string, Stage>> = {
  'vellora-aurora01': {
    scene: 'aurora',
    colours: {
      sky: [
        [0, '#141b4d'],
        [0.55, '#2d4aa8'],
        [1, '#58c4d8'],
      ],
      glow: '#6fffd8',
      accent: '#b08cff',
      deep: '#0d1238',
    },
    light: { rims: ['#9dfff0', '#c9a0ff'], above: '#a9c8ff', below: '#1c2a78' },
    day: [
      wear('turtleneck', '#f1ecff', '#ffffff', silver),
      wear('bare', '#dfe6ff', '#ffffff', silver),
    ],
    show: [
      wear('sequin', '#8fa6ff', '#ffffff', '#d9e6ff'),
      wear('stage', '#2d3a86', '#ffffff', silver),
    ],
  },
  'vellora-aurora02': {
    scene: 'dawn',
    colours: {
      sky: [
        [0, '#8fb4ff'],
        [0.45, '#ffc2dd'],
        [1, '#fff0d8'],
      ],
      glow: '#ffe1a8',
      accent: '#ff8fc0',
      deep: '#7a3a78',
    },
    light: { rims: ['#fff3c8', '#ffb0dc'], above: '#fff0f8', below: '#b45a98' },
    day: [
      wear('blazer', '#fbe9dc', '#ffffff', '#ff8fb4'),
      wear('bare', '#ffd0df', '#ffffff', gold),
    ],
    show: [wear('silk', '#ff9cbc', '#ffffff', gold), wear('sequin', '#ffb0a0', '#ffffff', gold)],
  },
  'vellora-mirage01': {
    scene: 'mirage',
    colours: {
      sky: [
        [0, '#2a1466'],
        [0.45, '#8a3fb8'],
        [0.8, '#ff8a7a'],
        [1, '#ffc27a'],
      ],
      glow: '#ffb86a',
      accent: '#d65ab0',
      deep: '#2a1258',
    },
    light: { rims: ['#ffd08a', '#e58cff'], above: '#c9a0ff', below: '#4a1a78' },
    day: [wear('silk', '#7a4ad0', '#ffffff', gold), wear('blazer', '#38206e', '#f6ecff', gold)],
    show: [
      wear('stage', '#f4eefc', '#ffffff', gold),
      wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
    ],
  },
  'ondrel-harbor01': {
    scene: 'harbour',
    colours: {
      sky: [
        [0, '#0b1c44'],
        [0.6, '#1f5fae'],
        [1, '#6fb8e8'],
      ],
      glow: '#cfeaff',
      accent: '#3a8ae0',
      deep: '#081634',
    },
    light: { rims: ['#c8f0ff', '#5a9aff'], above: '#a9d0ff', below: '#0c2a66' },
    day: [
      wear('turtleneck', '#26406e', '#ffffff', silver),
      wear('leather', '#1d2230', '#eef3fa', silver),
    ],
    show: [wear('stage', '#16305e', '#ffffff', silver), wear('silk', '#d9e6f4', '#ffffff', silver)],
  },
  'ondrel-harbor02': {
    scene: 'harbour',
    colours: {
      sky: [
        [0, '#3a1238'],
        [0.5, '#d8483c'],
        [1, '#ffb04a'],
      ],
      glow: '#ffe09a',
      accent: '#f0703a',
      deep: '#2c0f2e',
    },
    light: { rims: ['#ffe0a0', '#ff6a5a'], above: '#ffd0a8', below: '#5a1838' },
    day: [
      wear('racing', '#f4f1ec', '#d83a30', '#2a1a20'),
      wear('leather', '#3a1a1e', '#fff2e6', gold),
    ],
    show: [wear('silk', '#8a1f2e', '#ffffff', gold), wear('stage', '#241218', '#ffffff', gold)],
  },
  'pyxane-static01': {
    scene: 'noise',
    colours: {
      sky: [
        [0, '#ffffff'],
        [0.5, '#ffd9e6'],
        [1, '#ff8fb4'],
      ],
      glow: '#ffe23d',
      accent: '#ff3d7f',
      deep: '#1a0d1e',
    },
    light: { rims: ['#fff06a', '#ff5a98'], above: '#ffffff', below: '#7a1a4a' },
    day: [
      wear('leather', '#221a24', '#ffe23d', silver),
      wear('racing', '#ff3d7f', '#ffffff', '#1a0d1e'),
    ],
    show: [
      wear('sequin', '#ff5a94', '#ffffff', '#ffe8a0'),
      wear('stage', '#1f1622', '#ffffff', '#ff5a94'),
    ],
  },
  'pyxane-static02': {
    scene: 'grid',
    colours: {
      sky: [
        [0, '#0c1210'],
        [0.5, '#17352a'],
        [1, '#2a6a3a'],
      ],
      glow: '#c3ff4a',
      accent: '#4affd0',
      deep: '#070d0b',
    },
    light: { rims: ['#d8ff6a', '#4affe0'], above: '#d0ffd8', below: '#0c3a2c' },
    day: [
      wear('racing', '#1d2523', '#c3ff4a', '#f2fff0'),
      wear('turtleneck', '#e9f6e4', '#ffffff', silver),
    ],
    show: [
      wear('leather', '#14201c', '#c3ff4a', silver),
      wear('sequin', '#6ae0a0', '#ffffff', '#eaffb0'),
    ],
  },
};
