import { readFileSync } from 'node:fs';
import type { Bilingual } from './pageText';

export const help: Bilingual = {
  en: {
    title: 'Help',
    parts: [
      [
        'How do I get cards?',
        'Check in each day, buy a pack in the shop, or trade a card for another one in Spin.',
      ],
      [
        'What can I do with Points?',
        'You can spin without a ticket and decorate your live moments. Points belong to the artist with whom you got them.',
      ],
      [
        'I have changed my phone.',
        'Sign in with the same e-mail address. Your cards, tokens and points are there again; albums have to be downloaded once more.',
      ],
      [
        'Somebody cannot find my profile.',
        'Others find you by your nickname. On your profile you decide which parts of it they see.',
      ],
    ],
  },
  ko: {
    title: '도움말',
    parts: [
      [
        '카드는 어떻게 모으나요?',
        '매일 출석체크를 하거나, 샵에서 카드 팩을 구매하거나, 스핀에서 다른 카드로 바꿀 수 있어요.',
      ],
      [
        '포인트는 어디에 쓰나요?',
        '티켓 없이 스핀을 돌리거나 라이브 모먼트를 꾸밀 때 쓸 수 있어요. 포인트는 적립한 아티스트에서만 사용할 수 있어요.',
      ],
      [
        '휴대폰을 바꿨어요.',
        '같은 이메일로 로그인하면 카드, 토큰, 포인트가 그대로 있어요. 앨범은 다시 다운로드해 주세요.',
      ],
      [
        '다른 사람이 내 프로필을 찾지 못해요.',
        '닉네임으로 검색할 수 있어요. 프로필에서 어떤 항목을 공개할지 정할 수 있어요.',
      ],
    ],
  },
};

interface Package {
  dependencies?: Record<string, string>;
  version?: string;
  license?: string;
}

const read = (path: string) =>
  JSON.parse(
    readFileSync(new URL(`../../${path}package.json`, import.meta.url), 'utf8'),
  ) as Package;

/** Of the libraries that this very checkout is built with. */
export function licenses(): Bilingual {
  const libraries = Object.keys(read('').dependencies ?? {}).map((name) => {
    const { version, license } = read(`node_modules/${name}/`);
    return [`${name} ${version}`, license ?? '-'] as const;
  });
  const text = { title: 'Open source licenses', parts: libraries };
  return { en: text, ko: text };
}
