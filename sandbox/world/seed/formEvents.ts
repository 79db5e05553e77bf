/*
 * Sets up the broadcasts for which fans can apply or whose participants have been announced. Those
 * still in progress start with nobody drawn, while announced ones list the people drawn under
 * their e-mail addresses, or nobody at all. The same fan appears in two announced ones, once
 * confirmed and once not, and is missing from a third, so each of these results can be seen.
 */
import type { FormEventApplication, FormEventDetail } from '@/domain/formEvents';

/** A broadcast that an artist's fans apply to attend. */
export interface Broadcast extends FormEventDetail {
  /**
   * Counted across artists, not for each one, so a new broadcast needs a number that no other has.
   */
  id: number;
  /**
   * Ties the broadcast to one artist; the texts name the artist only in passing or not at all.
   */
  artistId: string;
  /** Whoever has been drawn, by their e-mail addresses. */
  participants: Record<string, FormEventApplication>;
}

/**
 * Put into the texts of the broadcasts that are still open. Line breaks and spaces in it are part
 * of the text, so its lines must start at the margin, or the indentation would be shown too.
 */
const HOW_IT_GOES = `· 한 사람이 한 번만 신청할 수 있어요.
· 참여자는 추첨으로 정하고, 이 화면에서 발표해요.
· 당일에는 신분증과 이 화면을 함께 보여 주세요.`;

/** Open ones first. Each call gives records of their own, which change as fans use them. */
export const planBroadcasts = (): Broadcast[] => [
  {
    id: 71,
    artistId: 'vellora',
    title: '‘스테이지 아워’ 사전녹화 참여 신청',
    content: `Vellora의 새 무대를 가장 먼저 만나 보세요!

일시: 이번 주 목요일 오전 7시 집합
장소: 한빛 공개홀 정문
응원봉을 꼭 챙겨 주세요.

${HOW_IT_GOES}

오시는 길: https://example.com/vellora/stage-hour`,
    status: 'in_progress',
    needFanclubMembership: true,
    participants: {},
  },
  {
    id: 72,
    artistId: 'vellora',
    title: '‘타이드 라디오’ 공개방송 참여 신청',
    content: `다섯 멤버가 여러분의 사연을 직접 읽어요. 팬클럽 회원이 아니어도 신청할 수 있어요.

일시: 다음 주 토요일 오후 3시
장소: 물결 스튜디오 2층

${HOW_IT_GOES}`,
    status: 'in_progress',
    needFanclubMembership: false,
    participants: {},
  },
  {
    id: 73,
    artistId: 'vellora',
    title: '‘다섯의 식탁’ 방청 참여자 발표',
    content: `신청해 주신 모든 분들께 감사드려요. 입장 번호 순서대로 들어가요.

집합: 방송 당일 오후 1시, 한빛 공개홀 3번 출입구`,
    status: 'announced',
    needFanclubMembership: false,
    participants: {
      'fan@tavio.test': {
        id: 9001,
        entryNumber: 27,
        name: '한물결',
        phoneNumber: '010-0000-0418',
        isAdminConfirmed: false,
      },
    },
  },
  {
    id: 74,
    artistId: 'vellora',
    title: '‘미라지’ 컴백 쇼케이스 생방송 참여자 발표',
    content: '입장이 모두 끝났어요. 함께해 주셔서 고마워요!',
    status: 'announced',
    needFanclubMembership: true,
    participants: {
      'fan@tavio.test': {
        id: 9002,
        entryNumber: 112,
        name: '한물결',
        phoneNumber: '010-0000-0418',
        isAdminConfirmed: true,
      },
    },
  },
  {
    id: 75,
    artistId: 'vellora',
    title: '‘세노아의 잠 못 드는 책’ 보이는 라디오 참여자 발표',
    content: '스튜디오가 작아 열 분만 모실 수 있었어요. 다음에 꼭 다시 만나요.',
    status: 'announced',
    needFanclubMembership: false,
    participants: {},
  },
  {
    id: 76,
    artistId: 'ondrel',
    title: '‘한밤의 항구’ 공개녹화 참여 신청',
    content: `바람이 많이 불어요. 따뜻하게 입고 오세요.

${HOW_IT_GOES}`,
    status: 'in_progress',
    needFanclubMembership: false,
    participants: {},
  },
];
