import * as SplashScreen from 'expo-splash-screen';
import type { LaunchScreen } from './contract';
import { isHidden, tellHidden } from './whenHidden';

export const launchScreen: LaunchScreen = {
  keep: () => {
    SplashScreen.setOptions({ duration: 300, fade: true });
    // It rejects when the system has taken the picture away already; then there is nothing to keep.
    SplashScreen.preventAutoHideAsync().catch(() => undefined);
  },
  hide: () => {
    SplashScreen.hide();
    tellHidden();
  },
  isHidden,
};
