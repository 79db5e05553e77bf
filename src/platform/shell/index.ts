import { Alert, AppState, BackHandler } from 'react-native';
import type { AppStateName, Shell } from './contract';

const nameOf = (state: string | null): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const shell: Shell = {
  alert: ({ title, message, button, onPress }) =>
    Alert.alert(title, message, [{ text: button, onPress }], { cancelable: false }),
  exit: () => BackHandler.exitApp(),
  onBack: (handler) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  appState: () => nameOf(AppState.currentState),
  onAppState: (handler) => {
    const subscription = AppState.addEventListener('change', (state) => handler(nameOf(state)));
    return () => subscription.remove();
  },
};
