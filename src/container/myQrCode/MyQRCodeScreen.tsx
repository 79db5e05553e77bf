/*
 * Shows one of three things below the app bar: an error with a retry, the code, or a skeleton
 * while there is no code yet. EventRewards is a sibling of that content and not part of it, so it
 * stays mounted when the content switches and can cover the whole page. Both get the same width,
 * which makes a reward as wide as the code's box.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { InlineErrorOccurredView } from '@/design-system/components/failure';
import { colors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SCREEN_MAX_WIDTH, useQRSide } from './layout';
import { MyQRCode } from './MyQRCode';
import { MyQRCodeSkeleton } from './MyQRCodeSkeleton';
import { EventRewards } from './rewards/EventRewards';
import { useMyQRCode } from './useMyQRCode';

/** Booths at events read the fan's code here, and what they give shows at once. */
export default function MyQRCodeScreen({ navigation }: MainScreenProps<'MyQRCodeScreen'>) {
  const { t } = useTranslation();
  // The window's width, capped at 430, less 76 on each side: a window of 390 gives 238, and one of
  // 430 or wider gives 278.
  const size = useQRSide();
  // The failure is looked at first, so it hides even a code that is there, and the title of the
  // bar goes with it. An empty svg counts as still loading.
  const code = useMyQRCode();
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MYPAGE_QR), []);

  return (
    <View style={styles.screen}>
      <SafeAreaView style={styles.content}>
        <AppBar
          variant={AppBarVariant.BACK_TITLE}
          title={!code.hasFailed && t('MY_PAGE_QR_TITLE')}
          onLeftClick={navigation.goBack}
        />
        {code.hasFailed ? (
          <InlineErrorOccurredView
            loadedFailedTitle={t('MIMORA_LOAD_FAILED_TITLE')}
            loadedFailedDescription={t('MIMORA_LOAD_FAILED_SUBTITLE')}
            retryButtonText={t('CONTENTS_LOAD_RETRY')}
            onRefresh={code.onRetry}
          />
        ) : code.svg ? (
          <MyQRCode svg={code.svg} nickname={code.nickname} size={size} />
        ) : (
          <MyQRCodeSkeleton size={size} />
        )}
      </SafeAreaView>
      <EventRewards canReceive={code.canReceive} maxWidth={size} />
    </View>
  );
}

/**
 * On windows wider than 430 the content stops growing and alignItems keeps it in the middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: colors.mono900 },
  content: { flex: 1, width: '100%', maxWidth: SCREEN_MAX_WIDTH },
});
