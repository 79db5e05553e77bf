import type { LocalText } from '../../http/language';

/** One kind of picture, from one source. */
export interface PhotoTag {
  id: number;
  name: LocalText;
  /** For events: the source's, then its own. */
  aliasKey: string;
  group: string;
}

export interface PhotoSource {
  id: number;
  name: LocalText;
  aliasKey: string;
  /** Whoever posts from it has made the picture. */
  isSelfMade: boolean;
  tags: readonly PhotoTag[];
}

const text = (en: string, ko: string): LocalText => ({ en, ko });

/** What fans can narrow the feed down to, in the order of the chips. */
export const photoGroups: readonly { key: string; name: LocalText }[] = [
  { key: 'stage', name: text('On stage', '무대') },
  { key: 'cards', name: text('With cards', '카드와 함께') },
  { key: 'fan_art', name: text('Fan art', '팬아트') },
  { key: 'everyday', name: text('Everyday', '일상') },
  { key: 'official', name: text('Official photos', '공식 사진') },
  { key: 'live_moment', name: text('Live moments', '라이브 순간') },
];

export const photoSources: readonly PhotoSource[] = [
  {
    id: 1,
    name: text('I made it myself', '직접 만들었어요'),
    aliasKey: 'self_made',
    isSelfMade: true,
    tags: [
      {
        id: 11,
        name: text('Photo from a concert or event', '공연·행사 사진'),
        aliasKey: 'self_made_stage',
        group: 'stage',
      },
      {
        id: 12,
        name: text('Photo with my cards', '카드와 함께 찍은 사진'),
        aliasKey: 'self_made_cards',
        group: 'cards',
      },
      {
        id: 14,
        name: text('Drawing or handicraft', '그림·공예'),
        aliasKey: 'self_made_fan_art',
        group: 'fan_art',
      },
      {
        id: 15,
        name: text('Moment of my day', '나의 하루'),
        aliasKey: 'self_made_everyday',
        group: 'everyday',
      },
    ],
  },
  {
    id: 2,
    name: text('It comes from an official channel', '공식 채널에서 가져왔어요'),
    aliasKey: 'official',
    isSelfMade: false,
    tags: [
      {
        id: 21,
        name: text('Photo they posted', '공식 사진'),
        aliasKey: 'official_photo',
        group: 'official',
      },
      {
        id: 22,
        name: text('Picture from a video', '영상 캡처'),
        aliasKey: 'official_video',
        group: 'official',
      },
    ],
  },
  {
    id: 3,
    name: text('Another fan shared it', '다른 팬이 공유했어요'),
    aliasKey: 'shared',
    isSelfMade: false,
    tags: [
      {
        id: 31,
        name: text('Photo from a concert or event', '공연·행사 사진'),
        aliasKey: 'shared_stage',
        group: 'stage',
      },
      {
        id: 32,
        name: text('Drawing or handicraft', '그림·공예'),
        aliasKey: 'shared_fan_art',
        group: 'fan_art',
      },
    ],
  },
];

/** The app gives it to moments of live broadcasts. Nobody chooses it for a photo. */
export const LIVE_MOMENT_TAG = 13;

/** All tags that a post may have, with the group that each belongs to. */
export const photoTags: readonly { id: number; group: string; isSelfMade: boolean }[] = [
  ...photoSources.flatMap(({ tags, isSelfMade }) =>
    tags.map(({ id, group }) => ({ id, group, isSelfMade })),
  ),
  { id: LIVE_MOMENT_TAG, group: 'live_moment', isSelfMade: false },
];
