/*
 * Shows the web page for the token in the route, with a skeleton over it until the page reports
 * that it is ready. Messages from the page go to the view model, which answers them and holds the
 * flag that lifts the skeleton. A new load or a failure clears the flag, so the skeleton comes
 * back.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { BuildConfig } from '@/core/config';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { OwnPage } from '@/platform/ownPage';
import type { OwnPageHandle } from '@/platform/ownPage/contract';
import { getAcceptLanguage } from '@/utils/acceptLanguage';
import { TopLoaderSkeleton } from './TopLoaderSkeleton';
import { useTopLoaderWebViewModel } from './useTopLoaderWebViewModel';

/** Where fans put a card into a holder and dress it up. All of that is a page of the web site. */
export default function TopLoaderScreen({ navigation, route }: MainScreenProps<'TopLoaderScreen'>) {
  const { i18n } = useTranslation();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const webviewRef = useRef<OwnPageHandle>(null);
  const page = useTopLoaderWebViewModel({ navigation, webviewRef });
  // The flag turns true only on the page's own message, so the end of a load doesn't lift the
  // skeleton by itself.
  const cover = () => page.setOnLoadEnd(false);

  // The skeleton comes after the page in the tree and therefore lies over it. The insets reach the
  // page as CSS lengths: a top inset of 47 becomes `47px`.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <OwnPage
        ref={webviewRef}
        url={`${BuildConfig.TAVIO_WEB_URL}/vossel/toploader?tokenId=${route.params.tokenId}`}
        base={BuildConfig.TAVIO_WEB_URL}
        language={getAcceptLanguage(i18n.resolvedLanguage ?? 'en')}
        cssVariables={{
          '--safe-area-inset-top': `${top}px`,
          '--safe-area-inset-right': `${right}px`,
          '--safe-area-inset-bottom': `${bottom}px`,
          '--safe-area-inset-left': `${left}px`,
        }}
        onMessage={page.onMessage}
        onLoadStart={cover}
        onFailure={cover}
      />
      {!page.onLoadEnd && <TopLoaderSkeleton onPressBack={navigation.goBack} />}
    </SafeAreaView>
  );
}
