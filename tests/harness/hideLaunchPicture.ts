/** For a page that starts: the app is at hand as soon as it is drawn. */
export function hideLaunchPicture() {
  const style = new CSSStyleSheet();
  style.replaceSync('#launch { display: none !important }');
  document.adoptedStyleSheets.push(style);
}
