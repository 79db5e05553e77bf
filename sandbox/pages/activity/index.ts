import { textFor, type LocalText } from '../../http/language';
import type { ApiRequest } from '../../http/router';
import { artists } from '../../world/artists';
import { inScript } from '../page';

type Say = (text: LocalText) => string;

/** A page whose ground is dark from its first moment on. */
const page = (say: Say, title: string, script: string, body: string) => `<!doctype html>
<html lang="${say({ en: 'en', ko: 'ko' })}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, viewport-fit=cover">
<meta name="color-scheme" content="dark">
<title>${title}</title>
<link rel="stylesheet" href="../pages/shared/base.css">
<link rel="stylesheet" href="../pages/activity/style.css">
<script type="module" src="../pages/activity/${script}"></script>
<body>
${body}
</body>
</html>
`;

const cross = '<svg viewBox="0 0 24 24" aria-hidden="true"><path d="M6 6L18 18M18 6L6 18"/></svg>';
const back =
  '<svg viewBox="0 0 24 24" aria-hidden="true"><path d="M19.5 12H5M11.5 5.5L5 12L11.5 18.5"/></svg>';

/** What the page needs of each artist. Which one is selected only the app knows. */
const artistRecords = () =>
  artists.map(({ id, title, fandomName, primaryImage, seasons }) => ({
    id,
    title,
    fandomName,
    picture: primaryImage,
    colour: seasons.at(-1)!.primaryColor,
  }));

const programme: readonly (readonly [time: string, what: LocalText])[] = [
  ['19:00', { en: 'Doors, and your wristband', ko: '입장, 손목 밴드 받기' }],
  ['19:30', { en: 'The songs that you have chosen', ko: '여러분이 고른 노래' }],
  ['20:30', { en: 'A quiz that nobody can win', ko: '아무도 못 맞히는 퀴즈' }],
  ['21:00', { en: 'One last chorus, all together', ko: '다 함께 부르는 마지막 후렴' }],
];

/** An evening for the selected artist's fans, with a pass that bears the fan's name. */
function fanNight(say: Say, { headers }: ApiRequest): string {
  const rows = programme.map(([time, what]) => `<li><time>${time}</time>${say(what)}</li>`);
  // For a browser, another site than "localhost".
  const elsewhere = `http://${headers.host?.replace('localhost', '127.0.0.1')}`;
  const body = `
  <script id="artists" type="application/json">${inScript(artistRecords())}</script>
  <header>
    <button id="leave" class="icon" aria-label="${say({ en: 'Close', ko: '닫기' })}">${cross}</button>
  </header>
  <main>
    <div id="hero">
      <img id="picture" alt="">
      <div>
        <img id="mark" alt="">
        <h1 id="title"></h1>
        <p>${say({ en: 'This Saturday, 7 p.m., Hanbit Hall', ko: '이번 주 토요일 오후 7시, 한빛 공개홀' })}</p>
      </div>
    </div>
    <section>
      <h2>${say({ en: 'Your pass', ko: '나의 입장권' })}</h2>
      <p id="fan"></p>
      <canvas id="pass" width="1080" height="1560"></canvas>
      <div class="pair">
        <button id="share" class="solid quiet">${say({ en: 'Share', ko: '공유하기' })}</button>
        <button id="save" class="solid">${say({ en: 'Save', ko: '저장하기' })}</button>
      </div>
    </section>
    <section>
      <h2>${say({ en: 'The evening', ko: '프로그램' })}</h2>
      <ol>${rows.join('')}</ol>
    </section>
    <section>
      <h2>${say({ en: 'Before you come', ko: '오기 전에' })}</h2>
      <button class="row" data-link="tavio://solvane">${say({ en: 'Vote for the songs', ko: '노래 투표하기' })}</button>
      <button class="row" data-link="tavio://shop">${say({ en: 'Get a light stick', ko: '응원봉 준비하기' })}</button>
      <a class="row" href="house-rules">${say({ en: 'House rules', ko: '관람 수칙' })}</a>
      <a class="row" href="${elsewhere}/pages/terms.html">${say({ en: 'Terms of the hall', ko: '공연장 이용약관' })}</a>
    </section>
  </main>`;
  return page(say, 'Fan night', 'fanNight.js', body);
}

const rules: readonly LocalText[] = [
  {
    en: 'Sing along. Those who don’t know the words may hum.',
    ko: '함께 불러 주세요. 가사를 모르면 흥얼거려도 좋아요.',
  },
  {
    en: 'Take photos without a flash, and leave the filming to us.',
    ko: '사진은 플래시 없이 찍고, 영상 촬영은 저희에게 맡겨 주세요.',
  },
  {
    en: 'Hold signs no higher than your own head.',
    ko: '응원 문구는 머리보다 높이 들지 말아 주세요.',
  },
  {
    en: 'Look after each other. If somebody feels unwell, wave your light stick.',
    ko: '서로를 챙겨 주세요. 몸이 안 좋은 분이 보이면 응원봉을 흔들어 주세요.',
  },
];

const houseRules = (say: Say) =>
  page(
    say,
    'House rules',
    'houseRules.js',
    `
  <header>
    <button id="back" class="icon" aria-label="${say({ en: 'Go back', ko: '뒤로 가기' })}">${back}</button>
  </header>
  <main>
    <section>
      <h1>${say({ en: 'House rules', ko: '관람 수칙' })}</h1>
      <ul>${rules.map((rule) => `<li>${say(rule)}</li>`).join('')}</ul>
    </section>
  </main>`,
  );

const pages: Readonly<Record<string, (say: Say, request: ApiRequest) => string>> = {
  'fan-night': fanNight,
  'house-rules': houseRules,
};

/** The event page of this name in the language that the app speaks, if there is one. */
export function activityPage(name: string, request: ApiRequest): string | undefined {
  return Object.hasOwn(pages, name)
    ? pages[name]!((text) => textFor(request, text), request)
    : undefined;
}
