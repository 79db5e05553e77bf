import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { recordCrash } from '@/core/crashReporting';
import { initI18n } from '@/core/i18n';
import { AppLogger } from '@/core/logger';
import { ErrorBoundary } from '@/design-system/components/failure/ErrorBoundary';
import { ErrorOccurredContent } from '@/design-system/components/failure/ErrorOccurredContent';
import { tavioColors } from '@/design-system/tokens';
import { launchScreen } from '@/platform/launchScreen';

/**
 * Shows nothing until the texts are there, and stands between the app and a crash: a retry mounts
 * everything below anew.
 */
export function I18nContainer({ children }: { children: ReactNode }) {
  const [isSettled, setSettled] = useState(false);
  const [remounts, setRemounts] = useState(0);

  useEffect(() => {
    initI18n()
      .catch((error: unknown) => AppLogger.error('i18n init error', error))
      .finally(() => setSettled(true));
  }, []);

  if (!isSettled) return null;
  return (
    <ErrorBoundary
      key={remounts}
      onError={(error) => {
        recordCrash(error);
        // Only the navigator takes it away otherwise, and a crash may come before that is ready.
        launchScreen.hide();
      }}
      fallback={() => (
        <View style={styles.failure}>
          <ErrorOccurredContent onRefresh={() => setRemounts(remounts + 1)} />
        </View>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, backgroundColor: tavioColors.Mono900 },
});
