import { useImperativeHandle, useRef, useState } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { answerScript } from './answerScript';
import type { OwnPageProps } from './contract';
import { isOwnAddress, originOf } from './isOwnAddress';

const variablesScript = (variables: OwnPageProps['cssVariables'] = {}) => `
  for (const [name, value] of Object.entries(${JSON.stringify(variables)})) {
    document.documentElement.style.setProperty(name, value);
  }
  true;`;

/** In place of the library's own white views. Whoever shows the page covers it until it is ready. */
const nothing = () => <></>;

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
      renderLoading={nothing}
      renderError={nothing}
      injectedJavaScript={variablesScript(cssVariables)}
      onNavigationStateChange={({ url: address, canGoBack }) => {
        shown.current = { address, canGoBack };
      }}
      onMessage={receive}
      onLoadStart={({ nativeEvent: { url: address, loading } }) => {
        // The event also comes when a page that is there only changes its address.
        if (loading && isOwnAddress(address, base)) onLoadStart?.();
      }}
      onError={onFailure}
      onHttpError={onFailure}
      onRenderProcessGone={() => {
        // The view is of no more use: the next load needs a new one.
        shown.current = { address: '', canGoBack: false };
        onFailure();
      }}
    />
  );
}
