/*
 * Defines the tags of photos along two lines: the source a picture comes from, and the group that
 * the feed can be narrowed down to. photoSources nests the tags under their source, and photoTags
 * flattens them when the module loads, giving each tag the isSelfMade of its source. The live
 * moment tag is added there by itself, since it belongs to no source.
 */
import { localText, type LocalText } from '../../http/language';

/** One kind of picture, from one source. */
export interface PhotoTag {
  /**
   * Unique over all sources, because the flat list drops the source. 13 is taken by
   * LIVE_MOMENT_TAG and can't be given to a tag here. photoFeed.ts uses several of these ids as
   * plain numbers, so renumbering has to reach there too.
   */
  id: number;
  /**
   * Not unique: 11 and 31 read the same in every language, and so do 14 and 32. Only the source
   * tells them apart.
   */
  name: LocalText;
  /** For events: the source's, then its own. */
  aliasKey: string;
  /**
   * Has to equal a key of photoGroups. The type is a plain string, so a misspelt group compiles
   * and leaves the tag outside every chip. Tags of different sources may share a group: stage
   * holds 11 and 31, fan_art holds 14 and 32.
   */
  group: string;
}

/**
 * isSelfMade sits here and not on the tag, so the tags of one source can't differ in it.
 */
export interface PhotoSource {
  id: number;
  name: LocalText;
  /**
   * The aliasKey of each tag begins with that of its source, as self_made_stage does with
   * self_made, so a change here affects the tags as well.
   */
  aliasKey: string;
  /** Whoever posts from it has made the picture. */
  isSelfMade: boolean;
  tags: readonly PhotoTag[];
}

/** What fans can narrow the feed down to, in the order of the chips. */
export const photoGroups: readonly { key: string; name: LocalText }[] = [
  { key: 'stage', name: localText('On stage', '무대', 'ステージ', '舞台', '舞台') },
  {
    key: 'cards',
    name: localText('With cards', '카드와 함께', 'カードと一緒に', '和卡片一起', '和卡片一起'),
  },
  { key: 'fan_art', name: localText('Fan art', '팬아트', 'ファンアート', '粉丝创作', '粉絲創作') },
  { key: 'everyday', name: localText('Everyday', '일상', '日常', '日常', '日常') },
  {
    key: 'official',
    name: localText('Official photos', '공식 사진', '公式写真', '官方照片', '官方照片'),
  },
  {
    key: 'live_moment',
    name: localText('Live moments', '라이브 순간', 'ライブの瞬間', '直播瞬间', '直播瞬間'),
  },
];

/**
 * The ids jump from 12 to 14 because the live moment tag is kept out of this list, and a choice
 * built from it doesn't offer that tag. A tag added here reaches photoTags by itself.
 */
export const photoSources: readonly PhotoSource[] = [
  {
    id: 1,
    name: localText(
      'I made it myself',
      '직접 만들었어요',
      '自分の作品です',
      '是我自己的作品',
      '是我自己的作品',
    ),
    aliasKey: 'self_made',
    isSelfMade: true,
    tags: [
      {
        id: 11,
        name: localText(
          'Photo from a concert or event',
          '공연·행사 사진',
          '公演・イベントの写真',
          '演出、活动照片',
          '演出、活動照片',
        ),
        aliasKey: 'self_made_stage',
        group: 'stage',
      },
      {
        id: 12,
        name: localText(
          'Photo with my cards',
          '카드와 함께 찍은 사진',
          'カードと一緒に撮った写真',
          '和卡片的合照',
          '和卡片的合照',
        ),
        aliasKey: 'self_made_cards',
        group: 'cards',
      },
      {
        id: 14,
        name: localText(
          'Drawing or handicraft',
          '그림·공예',
          'イラスト・ハンドメイド',
          '绘画、手工',
          '繪畫、手作',
        ),
        aliasKey: 'self_made_fan_art',
        group: 'fan_art',
      },
      {
        id: 15,
        name: localText('Moment of my day', '나의 하루', '私の一日', '我的一天', '我的一天'),
        aliasKey: 'self_made_everyday',
        group: 'everyday',
      },
    ],
  },
  {
    id: 2,
    name: localText(
      'It comes from an official channel',
      '공식 채널에서 가져왔어요',
      '公式チャンネルのものです',
      '来自官方频道',
      '來自官方頻道',
    ),
    aliasKey: 'official',
    isSelfMade: false,
    tags: [
      {
        id: 21,
        name: localText(
          'Photo they posted',
          '공식 사진',
          '公式の写真',
          '官方发布的照片',
          '官方發布的照片',
        ),
        aliasKey: 'official_photo',
        group: 'official',
      },
      {
        id: 22,
        name: localText(
          'Picture from a video',
          '영상 캡처',
          '動画のスクリーンショット',
          '视频截图',
          '影片截圖',
        ),
        aliasKey: 'official_video',
        group: 'official',
      },
    ],
  },
  {
    id: 3,
    name: localText(
      'Another fan shared it',
      '다른 팬이 공유했어요',
      'ほかのファンがシェアしたものです',
      '其他粉丝分享的',
      '其他粉絲分享的',
    ),
    aliasKey: 'shared',
    isSelfMade: false,
    tags: [
      {
        id: 31,
        name: localText(
          'Photo from a concert or event',
          '공연·행사 사진',
          '公演・イベントの写真',
          '演出、活动照片',
          '演出、活動照片',
        ),
        aliasKey: 'shared_stage',
        group: 'stage',
      },
      {
        id: 32,
        name: localText(
          'Drawing or handicraft',
          '그림·공예',
          'イラスト・ハンドメイド',
          '绘画、手工',
          '繪畫、手作',
        ),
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
