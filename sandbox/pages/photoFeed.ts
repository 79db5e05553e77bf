import type { Bilingual } from '../assets/pageText';

/** What fans agree to while an artist turns some of their photos into cards. */
export const fanMadeTerms: Bilingual = {
  en: {
    title: 'Fan-made Vossel Event',
    parts: [
      [
        'What it is about',
        'While the event runs, the artist chooses photos from the feed and makes Vossels of them. Every fan can then collect yours.',
      ],
      [
        'Your photo stays yours',
        'You only allow us to make a Vossel of it, to show it in the app and to name you as the one who took it. We ask you again before we use it anywhere else.',
      ],
      [
        'What you promise',
        'The photo is your own work, and nobody in it minds being seen. Photos by others, official ones included, cannot take part.',
      ],
      [
        'If you are chosen',
        'You get the first copy of your Vossel, number 1, within seven days after the event.',
      ],
      [
        'If you change your mind',
        'Delete your post before the event ends, and it no longer takes part. A Vossel that fans already own stays with them.',
      ],
    ],
  },
  ko: {
    title: '팬메이드 Vossel 이벤트',
    parts: [
      [
        '어떤 이벤트인가요?',
        '이벤트 기간에 아티스트가 피드에서 사진을 골라 Vossel로 만들어요. 내 사진이 담긴 Vossel을 모든 팬이 모을 수 있어요.',
      ],
      [
        '사진의 권리는 나에게',
        'Vossel로 만들고, 앱에 보여 주고, 찍은 사람으로 내 이름을 적는 것만 허락해 주시면 돼요. 다른 곳에 쓸 때는 다시 여쭤볼게요.',
      ],
      [
        '꼭 지켜 주세요',
        '직접 찍거나 만든 사진이어야 하고, 사진 속 사람이 공개를 꺼리지 않아야 해요. 공식 사진을 포함해 다른 사람의 사진은 참여할 수 없어요.',
      ],
      ['선정되면', '이벤트가 끝나고 7일 안에 내 Vossel의 첫 번째 카드, 1번을 드려요.'],
      [
        '마음이 바뀌면',
        '이벤트가 끝나기 전에 게시물을 삭제하면 참여가 취소돼요. 이미 팬이 가진 Vossel은 그대로 남아요.',
      ],
    ],
  },
};

export const guidelines: Bilingual = {
  en: {
    title: 'Community Guidelines',
    parts: [
      [
        'Show what you love',
        'Concerts, cards, drawings, the café with the poster of your favourite: whatever made you smile today.',
      ],
      [
        'Say where it comes from',
        'Choose the source that fits. If somebody else took the photo, ask them first.',
      ],
      [
        'Leave private life private',
        'No photos of artists or fans at home, at the airport exit or on the way there. No addresses, tickets or number plates.',
      ],
      [
        'Keep it friendly',
        'Nothing that insults, threatens or exposes others, and no advertising. Such posts are removed without notice.',
      ],
      [
        'Help each other',
        'If something doesn’t belong here, report it. You won’t see it any more, and we will look at it.',
      ],
    ],
  },
  ko: {
    title: '커뮤니티 가이드라인',
    parts: [
      [
        '좋아하는 순간을 나눠요',
        '공연, 카드, 그림, 최애 포스터가 걸린 카페까지. 오늘 나를 웃게 한 것이라면 무엇이든 좋아요.',
      ],
      [
        '출처를 알려 주세요',
        '사진에 맞는 출처를 골라 주세요. 다른 사람이 찍은 사진은 먼저 허락을 받아 주세요.',
      ],
      [
        '사생활은 지켜 주세요',
        '집이나 공항 출구, 이동 중인 아티스트와 팬의 사진은 올릴 수 없어요. 주소, 티켓, 차량 번호도 가려 주세요.',
      ],
      ['다정하게 함께해요', '욕설이나 협박, 개인정보가 담긴 게시물과 광고는 예고 없이 삭제돼요.'],
      [
        '서로 도와요',
        '어울리지 않는 게시물은 신고해 주세요. 내 화면에서는 가려지고, 저희가 확인할게요.',
      ],
    ],
  },
};
