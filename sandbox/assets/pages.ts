// The policy pages that the app opens, short but complete enough to read and scroll.

import type { Bilingual } from './pageText';
import { help, licenses } from './supportPages';

const terms: Bilingual = {
  en: {
    title: 'Terms of Service',
    parts: [
      [
        'Who may use Tavio',
        'You may use Tavio from the age of 14. One person keeps one account, and the account cannot be sold or lent.',
      ],
      [
        'Your cards',
        'A Vossel is a digital collectible that belongs to the wallet of your account. You may keep it, show it and, unless the app says otherwise, send it to another fan. The pictures on it stay the property of the artists.',
      ],
      [
        'Your tokens',
        'Vuno is used to take part in the votes of your artist. It is not money and cannot be paid out. A vote that has been cast cannot be taken back.',
      ],
      [
        'Purchases',
        'Card packs and memberships are bought through the store of your phone. When a purchase cannot be delivered, it is refunded on its own.',
      ],
      [
        'Living together',
        'Be kind to artists and to other fans. Posts that insult, threaten or expose others are removed, and accounts that keep posting them are closed.',
      ],
      [
        'Changes',
        'We announce changes of these terms in the app at least seven days before they take effect.',
      ],
    ],
  },
  ko: {
    title: '이용약관',
    parts: [
      [
        '이용 자격',
        '만 14세부터 Tavio를 이용할 수 있어요. 계정은 한 사람이 하나만 쓸 수 있고, 팔거나 빌려줄 수 없어요.',
      ],
      [
        '나의 카드',
        'Vossel은 내 계정의 지갑에 담기는 디지털 컬렉션 카드예요. 간직하고 자랑할 수 있고, 앱에서 제한하지 않는 한 다른 팬에게 보낼 수도 있어요. 카드 속 이미지의 권리는 아티스트에게 있어요.',
      ],
      [
        '나의 토큰',
        'Vuno는 아티스트의 투표에 참여할 때 쓰는 토큰이에요. 현금이 아니며 환급되지 않아요. 한 번 참여한 투표는 되돌릴 수 없어요.',
      ],
      [
        '구매',
        '카드 팩과 멤버십은 휴대폰의 스토어에서 결제돼요. 상품을 받지 못한 결제는 자동으로 환불돼요.',
      ],
      [
        '함께 지켜요',
        '아티스트와 다른 팬을 존중해 주세요. 욕설이나 협박, 개인정보가 담긴 글은 삭제되고, 반복되면 계정을 이용할 수 없어요.',
      ],
      ['약관 변경', '약관이 바뀌면 적용 7일 전까지 앱에서 알려드려요.'],
    ],
  },
};

const privacy: Bilingual = {
  en: {
    title: 'Privacy Policy',
    parts: [
      [
        'What we keep',
        'Your e-mail address, nickname and date of birth, the artists you follow, your cards and purchases, and what your phone tells about its model, language and app version.',
      ],
      [
        'What it is for',
        'To sign you in, to show your collection on every phone you use, to deliver what you buy and to keep the service safe. We send offers only when you have agreed to them.',
      ],
      [
        'Who else sees it',
        'Services that work for us, such as the store and the message delivery, receive only what their task needs. We never sell your data.',
      ],
      [
        'How long',
        'Until you delete your account. Records of purchases are kept as long as the law asks for, apart from everything else.',
      ],
      [
        'Your rights',
        'You can see, correct and delete your data in My page, or ask us to do it for you.',
      ],
    ],
  },
  ko: {
    title: '개인정보 처리방침',
    parts: [
      [
        '수집하는 정보',
        '이메일 주소, 닉네임, 생년월일, 팔로우한 아티스트, 카드와 구매 내역, 그리고 휴대폰의 기종과 언어, 앱 버전이에요.',
      ],
      [
        '이용 목적',
        '로그인, 컬렉션 동기화, 구매한 상품의 제공, 안전한 서비스 운영을 위해 써요. 혜택 소식은 동의한 경우에만 보내드려요.',
      ],
      [
        '제공과 위탁',
        '스토어 결제나 메시지 발송을 맡은 업체에는 업무에 필요한 정보만 전달해요. 개인정보를 판매하지 않아요.',
      ],
      [
        '보관 기간',
        '계정을 삭제할 때까지 보관해요. 구매 기록은 법에서 정한 기간 동안 따로 보관해요.',
      ],
      ['이용자의 권리', '마이페이지에서 언제든 정보를 확인하고 고치거나 삭제할 수 있어요.'],
    ],
  },
};

const operations: Bilingual = {
  en: {
    title: 'Service Operation Policy',
    parts: [
      [
        'Fair play',
        'Grids, votes and missions are for people. Accounts that are run by programs lose what they gained that way.',
      ],
      [
        'Posts and comments',
        'Photos must be your own or free to share. Others can report a post; a reported post is hidden until we have looked at it.',
      ],
      ['Live sessions', 'Recording, forwarding or selling a live session is not allowed.'],
      [
        'Warnings',
        'A first breach brings a warning, a second one a pause of seven days, a third one closes the account. You can object within fourteen days.',
      ],
    ],
  },
  ko: {
    title: '서비스 운영정책',
    parts: [
      [
        '공정한 이용',
        '그리드와 투표, 미션은 팬이 직접 참여해야 해요. 자동 프로그램으로 얻은 보상은 회수돼요.',
      ],
      [
        '게시물과 댓글',
        '직접 찍었거나 공유가 허용된 사진만 올려 주세요. 신고된 게시물은 확인이 끝날 때까지 가려져요.',
      ],
      ['라이브', '라이브를 녹화하거나 재전송, 판매할 수 없어요.'],
      [
        '이용 제한',
        '첫 위반은 경고, 두 번째는 7일 이용 정지, 세 번째는 계정 이용 종료예요. 14일 안에 이의를 제기할 수 있어요.',
      ],
    ],
  },
};

const marketing: Bilingual = {
  en: {
    title: 'Marketing Policy',
    parts: [
      [
        'What you get',
        'News of card releases, votes, events and offers of the artists you follow, as push messages and e-mails.',
      ],
      [
        'What we use',
        'Your e-mail address, the push address of your phone and the artists you follow, until you withdraw your consent.',
      ],
      [
        'Your choice',
        'Consent is free: everything in Tavio works without it. You can withdraw it at any time on your account page.',
      ],
    ],
  },
  ko: {
    title: '마케팅 정보 수신 동의',
    parts: [
      [
        '받아보는 소식',
        '팔로우한 아티스트의 카드 출시, 투표, 이벤트와 혜택 소식을 푸시 알림과 이메일로 보내드려요.',
      ],
      [
        '이용하는 정보',
        '이메일 주소, 휴대폰의 푸시 주소, 팔로우한 아티스트 정보를 동의를 철회할 때까지 이용해요.',
      ],
      [
        '선택할 수 있어요',
        '동의하지 않아도 Tavio의 모든 기능을 쓸 수 있어요. 계정 화면에서 언제든 철회할 수 있어요.',
      ],
    ],
  },
};

// The app's own fonts, for machines that have none for Korean.
const style = `
  @font-face { font-family: Tavio; font-weight: 100 900; src: url(/web/fonts/text-latin.woff2) }
  @font-face { font-family: Tavio; font-weight: 100 900; src: url(/web/fonts/text-hangul.woff2); unicode-range: U+AC00-D7A3 }
  :root { color-scheme: dark }
  body { margin: 0; padding: 32px 20px 64px; background: #232a30; color: #d0d7dd; font: 15px/1.65 Tavio, system-ui, sans-serif; word-break: keep-all; overflow-wrap: break-word }
  article { max-width: 640px; margin: 0 auto }
  article + article { margin-top: 56px; padding-top: 40px; border-top: 1px solid #2a333a }
  h1 { margin: 0 0 28px; color: #fbfbfb; font-size: 24px; line-height: 32px }
  h2 { margin: 28px 0 6px; color: #b49dff; font-size: 16px; line-height: 24px }
  p { margin: 0 }`;

/** A page to read, with its languages one below the other. */
export function page(text: Bilingual, ...languages: readonly ('en' | 'ko')[]): string {
  const articles = languages.map((language) => {
    const { title, parts } = text[language];
    const body = parts.map(([heading, words]) => `<h2>${heading}</h2><p>${words}</p>`).join('');
    return `<article lang="${language}"><h1>${title}</h1>${body}</article>`;
  });
  const first = languages[0]!;
  return `<!doctype html><html lang="${first}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${text[first].title}</title><style>${style}</style></head><body>${articles.join('')}</body></html>`;
}

export const pages: Readonly<Record<string, () => string>> = {
  '/pages/privacy.html': () => page(privacy, 'en', 'ko'),
  '/pages/terms.html': () => page(terms, 'en', 'ko'),
  '/pages/operations.html': () => page(operations, 'en', 'ko'),
  '/pages/help.html': () => page(help, 'en', 'ko'),
  '/pages/licenses.html': () => page(licenses(), 'en'),
  '/tavio/terms-of-usage-en': () => page(terms, 'en'),
  '/tavio/terms-of-usage-ko': () => page(terms, 'ko'),
  '/tavio/privacy-policy': () => page(privacy, 'en', 'ko'),
  '/tavio/marketing-agreement': () => page(marketing, 'en'),
  '/tavio/marketing-agreement-ko': () => page(marketing, 'ko'),
};
