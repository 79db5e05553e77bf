/*
 * Turns messages from the web page into actions of the app, and keeps the flag that says whether
 * the page may be seen. Questions about the user or the artist are answered as JSON; other
 * messages go back, save or share an image, or raise the flag. A change of artist lowers the flag
 * and reloads the page, which then has to report itself ready again.
 */
import { useState, type RefObject } from 'react';
import { NewsWebViewMethod, TopLoaderViewViewMethod } from '@/constants/enumerations';
import {
  currentArtistAnswer,
  currentArtistAnswerV2,
  readPageMessage,
  useOnArtistChange,
  usePageImages,
  userAnswer,
} from '@/container/webPages';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { BottomTab } from '@/navigation/tabs/tabRoutes';
import type { OwnPageHandle } from '@/platform/ownPage/contract';

interface TopLoaderWebView {
  navigation: MainScreenProps<'TopLoaderScreen'>['navigation'];
  webviewRef: RefObject<OwnPageHandle | null>;
}

/** Does what the page asks of the app, and keeps whether the page is ready to be seen. */
export function useTopLoaderWebViewModel({ navigation, webviewRef }: TopLoaderWebView) {
  const [onLoadEnd, setOnLoadEnd] = useState(false);
  const { save, share } = usePageImages('TopLoader');
  const ifStillHere = useIfStillHere();

  useOnArtistChange(() => {
    // Lowered along with the reload, so that the page of the former artist is covered while the
    // new one loads.
    setOnLoadEnd(false);
    webviewRef.current?.reload();
  });

  const onMessage = async (message: string, answer: (text: string) => void) => {
    // Without a record nothing is sent, so the page gets no answer at all.
    const reply = (record?: object) => record && answer(JSON.stringify(record));
    const { method, data } = readPageMessage(message);
    // A method without a case here is ignored.
    switch (method) {
      case TopLoaderViewViewMethod.GET_USER_INFO:
        return reply(await userAnswer());
      case TopLoaderViewViewMethod.GET_CURRENT_ARTIST:
        return reply(await currentArtistAnswer());
      case TopLoaderViewViewMethod.GET_CURRENT_ARTIST_V2:
        return reply(await currentArtistAnswerV2());
      case TopLoaderViewViewMethod.GO_BACK:
        return ifStillHere(navigation.goBack);
      // Both names for saving take the same path, and the fan is led to the collection only if
      // `save` gives a truthy result.
      case TopLoaderViewViewMethod.SAVE_IMAGE:
      case NewsWebViewMethod.SAVE_IMAGE: {
        const toCollection = () =>
          navigation.popTo('BottomTabNavigator', { screen: BottomTab.COLLECT });
        // After a failure the fan still has the decoration, and can try again.
        if (await save(data)) ifStillHere(toCollection);
        return;
      }
      case NewsWebViewMethod.SHARE_IMAGE:
        return share(data);
      case TopLoaderViewViewMethod.CALL_LOAD_COMPLETE:
        return setOnLoadEnd(true);
    }
  };

  return { onMessage, onLoadEnd, setOnLoadEnd };
}
