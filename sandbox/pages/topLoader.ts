import en from '@/core/translations/en.json';
import ja from '@/core/translations/ja.json';
import ko from '@/core/translations/ko.json';
import zhCn from '@/core/translations/zh_cn.json';
import zhTw from '@/core/translations/zh_tw.json';
import { textFor } from '../http/language';
import type { ApiRequest } from '../http/router';

const icon = (path: string) =>
  `<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`;
const back = icon('M19.5 12H5M11.5 5.5L5 12L11.5 18.5');

/** The page on which fans dress a card up. Its first view is the one that the app draws in advance. */
export function topLoaderPage(request: ApiRequest): string {
  const text = (key: keyof typeof en) =>
    textFor(request, {
      en: en[key],
      ko: ko[key],
      ja: ja[key],
      'zh-cn': zhCn[key],
      'zh-tw': zhTw[key],
    });
  const language = textFor(request, {
    en: 'en',
    ko: 'ko',
    ja: 'ja',
    'zh-cn': 'zh-Hans',
    'zh-tw': 'zh-Hant',
  });
  const wallpaper = textFor(request, {
    en: 'Save as wallpaper',
    ko: '배경화면으로 저장',
    ja: '壁紙として保存',
    'zh-cn': '保存为壁纸',
    'zh-tw': '存成桌布',
  });
  const frames = text('TOP_LOADER_DECORATION_BOTTOM_SHEET_TAB_TITLE_1');
  const parts = text('TOP_LOADER_DECORATION_BOTTOM_SHEET_TAB_TITLE_2');

  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, viewport-fit=cover">
<title>Top-loader</title>
<link rel="stylesheet" href="../pages/shared/base.css">
<link rel="stylesheet" href="../pages/topLoader/style.css">
<script type="module" src="../pages/topLoader/decorator.js"></script>
<body>
  <div id="editor">
    <header>
      <button id="leave" class="icon" aria-label="${text('GO_BACK')}">${back}</button>
      <button id="done" class="text">${text('TOP_LOADER_DECORATION_CTA')}</button>
    </header>
    <canvas id="stage"></canvas>
    <section>
      <div role="tablist">
        <button role="tab" aria-controls="frames" aria-selected="true">${frames}</button>
        <button role="tab" aria-controls="parts" aria-selected="false">${parts}</button>
      </div>
      <div id="frames" role="tabpanel" aria-label="${frames}"></div>
      <div id="parts" role="tabpanel" aria-label="${parts}" hidden></div>
    </section>
  </div>
  <div id="result" hidden>
    <header>
      <button id="edit" class="icon" aria-label="${text('GO_BACK')}">${back}</button>
    </header>
    <img id="picture" alt="">
    <footer>
      <button id="wallpaper" class="text">${wallpaper}</button>
      <button id="share" class="solid quiet">${text('SHARE')}</button>
      <button id="save" class="solid">${text('SAVE')}</button>
    </footer>
  </div>
</body>
</html>
`;
}
