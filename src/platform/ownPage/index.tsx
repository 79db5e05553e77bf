import { useImperativeHandle, useRef, useState } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import type { OwnPageProps } from './contract';
import { isOwnAddress, originOf } from './isOwnAddress';

const inScript = (value: unknown) => JSON.stringify(value);

/** Runs in whatever page shows by then, so it looks where it is before it tells anything. */
const answerScript = (text: string, base: string) => `
  if (location.origin === ${inScript(originOf(base))}) {
    document.dispatchEvent(new MessageEvent('message', { data: ${inScript(text)} }));
  }
  true;`;

const variablesScript = (variables: OwnPageProps['cssVariables'] = {}) => `
  for (const [name, value] of Object.entries(${inScript(variables)})) {
    document.documentElement.style.setProperty(name, value);
  }
  true;`;

export function OwnPage({
  url,
  base,
  language,
  cssVariables,
  onMessage,
  onLoadStart,
  onFailure,
  ref,
}: OwnPageProps) {
  const view = useRef<WebView>(null);
  const shown = useRef({ address: url, canGoBack: false });
  const [round, setRound] = useState(0);
  const isOwnPageShown = () => isOwnAddress(shown.current.address, base);

  useImperativeHandle(ref, () => ({
    reload: () => {
      if (isOwnPageShown()) return view.current?.reload();
      shown.current = { address: url, canGoBack: false };
      setRound((count) => count + 1);
    },
    goBack: () => {
      if (shown.current.canGoBack) view.current?.goBack();
      return shown.current.canGoBack;
    },
  }));

  // The event names only the origin of its sender, which may be a frame within the page.
  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    if (originOf(nativeEvent.url) !== originOf(base) || !isOwnPageShown()) return;
    onMessage(nativeEvent.data, (text) => {
      if (isOwnPageShown()) view.current?.injectJavaScript(answerScript(text, base));
    });
  };

  return (
    <WebView
      key={round}
      ref={view}
      source={{ uri: url, headers: { 'Accept-Language': language } }}
      // Or a link that wants a window of its own would leave the app.
      setSupportMultipleWindows={false}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: 'transparent' }}
      injectedJavaScript={variablesScript(cssVariables)}
      onNavigationStateChange={({ url: address, canGoBack }) => {
        shown.current = { address, canGoBack };
      }}
      onMessage={receive}
      onLoadStart={onLoadStart}
      onError={onFailure}
      onHttpError={onFailure}
      onRenderProcessGone={onFailure}
    />
  );
}
