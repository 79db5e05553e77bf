/*
 * Shows one event page of the web site and hands its messages and failures to the view model. The
 * outer component reads the path from the route and uses it as the key, so a new path mounts a new
 * inner component. The inner one draws either the failure view or the page, with a progress layer
 * over it until loading has ended.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BuildConfig } from '@/core/config';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { TabErrorOccurredView } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { useFocusBackHandler } from '@/design-system/hooks/useFocusBackHandler';
import { FadingLayer } from '@/design-system/motion/FadingLayer';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { OwnPage } from '@/platform/ownPage';
import type { OwnPageHandle } from '@/platform/ownPage/contract';
import { getAcceptLanguage } from '@/utils/acceptLanguage';
import { useActivityFullWebviewViewModel } from './useActivityFullWebviewViewModel';

type Props = MainScreenProps<'ActivityFullWebviewScreen'>;

/** An event of the artist: a page of the web site that talks with the app. */
export default function ActivityFullWebviewScreen({ navigation, route }: Props) {
  // Links are free to leave it out.
  const pathname = route.params?.pathname;
  // A link may also lead from one event to the next, which begins anew.
  return <ActivityPage key={pathname} navigation={navigation} pathname={pathname} />;
}

/**
 * The state and the ref live below the key, so another pathname discards them together with the
 * page.
 */
function ActivityPage({ navigation, pathname }: Pick<Props, 'navigation'> & { pathname?: string }) {
  const { i18n } = useTranslation();
  const webviewRef = useRef<OwnPageHandle>(null);
  const page = useActivityFullWebviewViewModel({ navigation, webviewRef });
  // While the failure view is up no page fills the ref, and the handler then returns false.
  useFocusBackHandler(() => webviewRef.current?.goBack() ?? false);

  // Without a pathname there is no address to build, so a missing or empty one ends here too. The
  // return has to stay below the hooks, which must run in the same order on every render.
  if (page.onErrorOccurred || !pathname) {
    return (
      <SafeAreaView style={SCREEN_STYLE.container}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
        <TabErrorOccurredView onRefresh={page.onRefresh} />
      </SafeAreaView>
    );
  }
  // The progress layer lies over the page and doesn't replace it: the page must be mounted to load
  // and to send the message that ends the loading.
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <View style={styles.page}>
        <OwnPage
          ref={webviewRef}
          url={`${BuildConfig.TAVIO_WEB_URL}/activity/${pathname}`}
          base={BuildConfig.TAVIO_WEB_URL}
          language={getAcceptLanguage(i18n.resolvedLanguage ?? 'en')}
          onMessage={page.onMessage}
          onFailure={page.onFailure}
        />
        {!page.onLoadEnd && (
          <FadingLayer style={styles.cover}>
            <ProgressBar />
          </FadingLayer>
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Mono900 },
});
