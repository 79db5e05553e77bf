import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCREEN_STYLE } from '../../theme';
import { ProgressBar } from './ProgressBar';

/** A screen that is still empty. Children, such as the screen's own app bar, stand above the progress. */
export function LinearLoading({ children }: { children?: ReactNode }) {
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      {children}
      <ProgressBar />
    </SafeAreaView>
  );
}
