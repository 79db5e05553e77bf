// Draws the sandbox's pictures into `../pictures`, from where they are served:
//
//   npx tsx sandbox/assets/studio/render.ts [part of a file's name …]
//
// The drawing itself happens on a canvas in the system's Chromium.
// Japanese and Chinese words need the Noto Sans CJK fonts (Debian: fonts-noto-cjk).

import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { compress } from '../../../scripts/draw/compress.mjs';
import { artists, requireArtist, type ArtistGroup } from '../../world/artists';
import { collections, unitCards, type CardCollection } from '../../world/cards';
import { badgeTitles } from '../../world/seed/badges';
import { editions, type GridEdition } from '../../world/seed/editions';
import en from '../../../src/core/translations/en.json';
import ja from '../../../src/core/translations/ja.json';
import ko from '../../../src/core/translations/ko.json';
import zhCn from '../../../src/core/translations/zh_cn.json';
import zhTw from '../../../src/core/translations/zh_tw.json';
import { albumCovers, coverPicture, sleevePicture } from '../albumCovers';
import { badgePicture, badgePictures } from '../badgePictures';
import { dateLine } from '../keepsakeLines';
import { fanPhotos } from '../fanPhotos';
import { FIRST_ORDER, newsBanners, newsPicture } from '../newsPictures';
import { photos, STILL_SHAPE } from '../photos';
import { replayStills, showThumbnails, snapshots } from '../snapshots';
import { voteBanners, voteChoices, votePicture } from '../votePictures';
import type * as Board from './board';
import type { GridShape } from './gridPictures';
import type { Language } from './lines';
import { clipNames } from './clips';
import { openStudio } from './openStudio';
import { subjectOf } from './subjectOf';

const pictures = fileURLToPath(new URL('../pictures', import.meta.url));

interface Job {
  order: Board.Order;
  /** File name within `pictures`, and how to print it. */
  files: [name: string, print: Board.Print][];
}

const webp = (width: number, quality = 0.7): Board.Print => ({
  width,
  type: 'image/webp',
  quality,
});
/** Each in two versions, for the artists of either category. */
const features = ['A', 'B'].flatMap((category) => [
  ...[1, 2, 3, 4, 5, 6, 7, 8].map((at) => `attendance_grid_onboarding_guide_${at}_${category}`),
  ...(category === 'A' ? ['1_vellora', '1_pyxane', '2', '3'] : ['1', '2', '3']).map(
    (page) => `attendance_grid_onboarding_guide_1_${category}_${page}`,
  ),
  ...[1, 2, 3, 4, 5, 6].map((day) => `attendance_onboarding_${day}_${category}`),
]);

const shapeOf = ({ kind, slots }: GridEdition): GridShape => {
  if (kind === 'Unit') return 'unit';
  return slots.length === 4 ? 'cross' : 'ring';
};

/** The app's own words, for the buttons that the pages about votes show. */
const voteWords = Object.entries({ en, ko, ja, 'zh-cn': zhCn, 'zh-tw': zhTw }).map(
  ([language, texts]) => ({
    language: language as Language,
    labels: {
      vote: texts.SOLVANE_CONFIRM,
      send: texts.SOLVANE_VUNO_SEND,
      record: texts.SOLVANE_RESULT_MY,
    },
  }),
);

const fileOf = (address: string) => address.replace('/assets/', '');

/** A pack for each season and class. Vellora's newest seasons also come in packs of one member. */
function packsOf({ id: artist, seasons, classes, members }: ArtistGroup): Job[] {
  const everybody = members.map(({ name }) => name);
  const pack = (season: string, kind: string, member?: string): Job => {
    const name = ['pack', artist, season, kind, member].filter(Boolean).join('-').toLowerCase();
    const inside = member ? [member] : everybody;
    return {
      order: { kind: 'pack', pack: { artist, season, class: kind, members: inside } },
      files: [[`${name}.webp`, webp(640, 0.6)]],
    };
  };
  return [
    ...seasons.flatMap(({ title }) => classes.map((kind) => pack(title, kind))),
    ...(artist === 'vellora' ? seasons.slice(-2) : []).flatMap(({ title }) =>
      everybody.map((name) => pack(title, classes[0]!, name)),
    ),
  ];
}

function jobs(): Job[] {
  const subjects = Object.fromEntries(
    [...collections, ...unitCards].map((card) => [card.collectionId, subjectOf(card)]),
  );
  const backs = new Map(collections.map((card) => [card.backImage, card]));
  const slides = [
    'image-login-onboarding-1',
    'image-login-onboarding-2',
    'image-login-onboarding-3',
    'image-login-onboarding-4',
    'image-login-onboarding-5',
    'image-marketing',
  ] as const;
  return [
    ...slides.map((name): Job => ({
      order: { kind: 'slide', name, cards: subjects },
      files: [[`${name}.webp`, webp(960)]],
    })),
    ...features.map((name): Job => ({
      order: { kind: 'feature', name, cards: subjects },
      files: [[`${name}.webp`, webp(960)]],
    })),
    ...[1, 2, 3, 4, 5, 6].flatMap((page) =>
      (['A', 'B'] as const).map((category): Job => ({
        order: { kind: 'voteGuide', page, category, cards: subjects },
        files: voteWords.map((words) => [
          `solvane_onboarding_${page}_${category}_${words.language}.webp`,
          { ...webp(750, 0.62), words },
        ]),
      })),
    ),
    ...editions.map((edition): Job => ({
      order: {
        kind: 'edition',
        shape: shapeOf(edition),
        colour: requireArtist(edition.artistId).seasons.find(
          ({ title }) => title === edition.season,
        )!.primaryColor,
      },
      files: [[`edition-${edition.id}.webp`, webp(160, 0.9)]],
    })),
    ...(['A', 'B'] as const).flatMap((category): Job[] => [
      {
        order: { kind: 'gift', category },
        files: [[`attendance_challenge_card_not_opened_${category}.webp`, webp(600)]],
      },
      {
        order: { kind: 'missed', category },
        files: [[`attendance_failed_vossel_${category}.webp`, webp(783)]],
      },
    ]),
    {
      order: { kind: 'nobody' },
      files: [['image-default-profile.png', { width: 240, type: 'image/png', quality: 1 }]],
    },
    ...artists.flatMap((artist): Job[] => {
      const season = artist.seasons.at(-1)!.title;
      const series = `${artist.id}-${season}`.toLowerCase();
      const group = { artist: artist.id, members: artist.members.map(({ name }) => name), series };
      const isOfSeason = (card: CardCollection) =>
        card.artist.name === artist.id && card.season === season;
      // Every member's first card, then their second one.
      const around = ['101D', '102D'].flatMap((no) =>
        collections.filter((card) => isOfSeason(card) && card.collectionNo === no).map(subjectOf),
      );
      return [
        {
          order: { kind: 'share', reward: subjectOf(unitCards.find(isOfSeason)!), around },
          files: [[`grid-share-${artist.id}.png`, { width: 720, type: 'image/png', quality: 1 }]],
        },
        {
          order: { kind: 'emblem', ...group },
          files: [[`logo-image-${artist.id}.webp`, webp(264, 0.9)]],
        },
        {
          order: { kind: 'switch', ...group },
          files: [[`image-switch-${artist.id}.webp`, webp(960)]],
        },
        {
          order: { kind: 'header', ...group },
          files: [[`image-main-header-${artist.id}.webp`, webp(960)]],
        },
        {
          order: { kind: 'code', artist: artist.id, colour: artist.colour },
          files: [[`QR-pseudo-${artist.id}.png`, { width: 348, type: 'image/png', quality: 1 }]],
        },
        { order: { kind: 'group', ...group }, files: [[fileOf(artist.primaryImage), webp(960)]] },
        ...artist.members.flatMap((member): Job[] => [
          {
            order: { kind: 'avatar', member: member.name, series },
            files: [[fileOf(member.profileImage), webp(240, 0.85)]],
          },
          {
            order: { kind: 'band', artist: artist.id, colour: member.colour },
            files: [
              [
                `${artist.id}-${member.name.toLowerCase()}.png`,
                // As large as the pictures that fans make in a live and print it on.
                { width: 1083, type: 'image/png', quality: 1, cut: { top: 0, shape: 1673 / 1083 } },
              ],
            ],
          },
        ]),
      ];
    }),
    ...photos.map(({ image, thumbnail, still, stillTop, width, height }): Job => {
      const name = fileOf(image);
      return {
        order: { kind: 'photo', name: name.slice(7, -5), width, height },
        files: [
          [name, webp(width, 0.8)],
          [fileOf(thumbnail), webp(width < height ? 300 : 400, 0.7)],
          [fileOf(still), { ...webp(686, 0.7), cut: { top: stillTop, shape: STILL_SHAPE } }],
        ],
      };
    }),
    ...fanPhotos.map(({ image, thumbnail, width, height }): Job => {
      const name = fileOf(image);
      // A cell of a grid is 160 by 247, at three pixels for a point.
      const small = Math.round(Math.max(480, (741 * width) / height));
      return {
        order: { kind: 'post', name: name.slice(6, -5), width, height, cards: subjects },
        files: [
          [name, webp(width, 0.74)],
          [fileOf(thumbnail), webp(small, 0.64)],
        ],
      };
    }),
    ...[...snapshots, { name: 'live-tovelle', width: 1080, height: 1080 }].map((shot): Job => ({
      order: { kind: 'snapshot', ...shot },
      files: [[`rooms/${shot.name}.webp`, webp(shot.width, 0.84)]],
    })),
    ...Object.entries(showThumbnails).map(([member, [name, time]]): Job => ({
      order: { kind: 'show', name, time },
      files: [[`rooms/live-${member}.webp`, { ...webp(825, 0.74), cut: { top: 0.115, shape: 1 } }]],
    })),
    ...Object.entries(replayStills).map(([name, time]): Job => ({
      order: { kind: 'show', name: `replay-${name as keyof typeof replayStills}`, time },
      files: [[`replay-${name}.webp`, webp(name === 'rehearsal' ? 1280 : 720, 0.72)]],
    })),
    ...clipNames.map((name): Job => ({
      order: { kind: 'clip', name, time: 2 },
      files: [
        [`exclusive-${name}.webp`, { ...webp(686, 0.7), cut: { top: 0, shape: STILL_SHAPE } }],
      ],
    })),
    ...[...newsBanners, FIRST_ORDER].map((name): Job => ({
      order: { kind: 'news', name },
      files: [[fileOf(newsPicture(name)), webp(1029, 0.74)]],
    })),
    ...albumCovers.flatMap((name): Job[] => [
      { order: { kind: 'album', name }, files: [[fileOf(coverPicture(name)), webp(813, 0.72)]] },
      {
        order: { kind: 'album', name, isSleeve: true },
        files: [[fileOf(sleevePicture(name)), webp(600, 0.7)]],
      },
    ]),
    ...voteBanners.map((name): Job => ({
      order: { kind: 'vote', name },
      files: [[fileOf(votePicture(name)), webp(860, 0.72)]],
    })),
    ...voteChoices.map((name): Job => ({
      order: { kind: 'vote', name },
      files: [[fileOf(votePicture(name)), webp(600, 0.72)]],
    })),
    ...badgePictures.flatMap((badge): Job[] => [
      {
        order: { kind: 'badge', badge },
        files: [[fileOf(badgePicture(badge.name)), webp(600, 0.7)]],
      },
      {
        order: { kind: 'keepsake', badge },
        files: [
          [`badges/${badge.name}-keepsake.png`, { width: 720, type: 'image/png', quality: 1 }],
        ],
      },
    ]),
    {
      order: { kind: 'titles', titles: badgeTitles },
      files: [['badges/titles.png', { width: 720, type: 'image/png', quality: 1 }]],
    },
    {
      order: { kind: 'digits' },
      files: [
        [
          'badges/digits.png',
          { width: dateLine.digit * dateLine.signs.length, type: 'image/png', quality: 1 },
        ],
      ],
    },
    ...artists.flatMap(packsOf),
    ...(['back', 'front'] as const).map((side): Job => ({
      order: { kind: 'viewfinder', side },
      files: [[`camera-${side}.webp`, webp(1440, 0.8)]],
    })),
    ...[...backs].map(([address, card]): Job => ({
      order: { kind: 'back', card: subjectOf(card) },
      files: [[fileOf(address), webp(528, 0.6)]],
    })),
    ...Object.entries(subjects).flatMap(([id, card]): Job[] => [
      { order: { kind: 'front', card }, files: [[`cards/${id}.webp`, webp(792, 0.42)]] },
      {
        order: { kind: 'front', card, isSmall: true },
        files: [[`cards/${id}-small.webp`, webp(342, 0.56)]],
      },
    ]),
  ];
}

async function render(wanted: string[]) {
  const open = jobs().filter(
    ({ files }) =>
      wanted.length === 0 || files.some(([name]) => wanted.some((part) => name.includes(part))),
  );
  const studio = await openStudio();
  let bytes = 0;
  const work = async () => {
    const page = await studio.openBoard();
    for (let job = open.shift(); job; job = open.shift()) {
      const prints = job.files.map(([, print]) => print);
      const addresses = await page.evaluate(
        async ([path, order, sizes]) => ((await import(path)) as typeof Board).print(order, sizes),
        ['/studio/board', job.order, prints] as const,
      );
      for (const [at, [name]] of job.files.entries()) {
        const printed = Buffer.from(addresses[at]!.split(',')[1]!, 'base64');
        const data = name.endsWith('.png') ? compress(printed) : printed;
        bytes += data.length;
        await mkdir(dirname(join(pictures, name)), { recursive: true });
        await writeFile(join(pictures, name), data);
      }
    }
  };
  await Promise.all([work(), work(), work()]).finally(() => studio.close());
  console.log(`${(bytes / 1024 / 1024).toFixed(2)} MiB of pictures drawn`);
}

void render(process.argv.slice(2));
