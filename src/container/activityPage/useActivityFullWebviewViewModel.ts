/*
 * Keeps whether an event page is loading, ready or failed, and acts on the messages that it sends.
 * The page itself reports that it is ready; a failure is reported by the page or through
 * onFailure, or follows from a lost network. Requests for data are answered as JSON through the
 * callback that comes with the message, while the others navigate, share or save an image.
 */
import { useState, type RefObject } from 'react';
import { NewsWebViewMethod } from '@/constants/enumerations';
import {
  currentArtistAnswer,
  currentArtistAnswerV2,
  readPageMessage,
  useOnArtistChange,
  usePageImages,
  userAnswer,
} from '@/container/webPages';
import { AppLogger } from '@/core/logger';
import { useReachability } from '@/core/reachability';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { deeplinkParser } from '@/navigation/links';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import type { OwnPageHandle } from '@/platform/ownPage/contract';
import { useAGWClient } from '@/wallet';

const SHOP_LINK = 'tavio://shop';

interface ActivityWebView {
  navigation: MainScreenProps<'ActivityFullWebviewScreen'>['navigation'];
  webviewRef: RefObject<OwnPageHandle | null>;
}

/** Does what the page asks of the app, and keeps whether it is ready to be seen or has failed. */
export function useActivityFullWebviewViewModel({ navigation, webviewRef }: ActivityWebView) {
  const [page, setPage] = useState<'loading' | 'ready' | 'failed'>('loading');
  // Just an explicit false counts as offline; any other value leaves the page alone.
  const isOffline = useReachability() === false;
  const [wasOffline, setWasOffline] = useState(false);
  const { vunoAmount } = useAGWClient();
  const { save, share } = usePageImages('Activity');
  const ifStillHere = useIfStillHere();

  // A page that has failed stays so until the fan tries again, whatever the network does.
  if (isOffline !== wasOffline) {
    // Set while rendering, so React renders again at once. Without this line the condition would
    // stay true and the renders would never end.
    setWasOffline(isOffline);
    if (isOffline) setPage('failed');
  }

  useOnArtistChange(() => {
    setPage('loading');
    // With the failure view up the ref holds no page. The change to loading then mounts a new one.
    webviewRef.current?.reload();
  });

  const lead = (url?: string) => {
    if (!url) return;
    if (url === SHOP_LINK) navigation.navigate('Shop', { productId: '-1' });
    else void deeplinkParser(url);
  };

  const onMessage = async (message: string, answer: (text: string) => void) => {
    // An absent record sends nothing back to the page.
    const reply = (record?: object) => record && answer(JSON.stringify(record));
    const { method, data } = readPageMessage(message);
    AppLogger.info('onMessage action', method);
    switch (method) {
      case NewsWebViewMethod.GET_USER_INFO:
        // The spread makes an object even of undefined, so reply always has something to send
        // here. As the last entry, vunoAmount wins over a field of the same name.
        return reply({ ...(await userAnswer()), vunoAmount });
      case NewsWebViewMethod.GET_CURRENT_ARTIST:
        return reply(await currentArtistAnswer());
      case NewsWebViewMethod.GET_CURRENT_ARTIST_V2:
        return reply(await currentArtistAnswerV2());
      case NewsWebViewMethod.CALL_LOAD_COMPLETE:
        return setPage('ready');
      case NewsWebViewMethod.ON_ERROR:
        return setPage('failed');
      // A page that another one covers, or that is pressed twice, may not lead the fan about.
      case NewsWebViewMethod.CALL_NATIVE_NAVIGATOR:
        return ifStillHere(() => lead(data.url));
      case NewsWebViewMethod.ON_BACK_PRESSED:
        return ifStillHere(navigation.goBack);
      case NewsWebViewMethod.SHARE_IMAGE:
        return share(data);
      case NewsWebViewMethod.SAVE_IMAGE:
        await save(data);
    }
  };

  return {
    onMessage,
    onLoadEnd: page !== 'loading',
    onErrorOccurred: page === 'failed',
    onFailure: () => setPage('failed'),
    onRefresh: () => {
      // Leaving 'failed' is what mounts the page again. Offline the failure must stay, since the
      // check above acts when the connection changes and wouldn't set it a second time.
      if (!isOffline) setPage('loading');
    },
  };
}
