/*
 * Frames the fan's own posts with an app bar and takes care of loading and failure. MyMimoras
 * reads its posts with a suspense query, so it has to sit inside Section, which is given the
 * progress bar for waiting and an error with a retry for failure. The app bar stays outside, so
 * going back works in either state.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { ErrorOccurredContent, Section } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MyMimoras } from './MyMimoras';

/** The fan's own photos of the selected artist, and what has become of them. */
export default function MimoraMyScreen({ navigation }: MainScreenProps<'MimoraMyScreen'>) {
  const { t } = useTranslation();
  // The empty dependency list logs the view once per mount, not again on a redraw.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_MY), []);

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('MIMORA_MAIN_MY_RECORD')}
        onLeftClick={navigation.goBack}
      />
      <Section
        waiting={<ProgressBar />}
        failed={(retry) => <ErrorOccurredContent onRefresh={retry} />}
      >
        <MyMimoras />
      </Section>
    </SafeAreaView>
  );
}
