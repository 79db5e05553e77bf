import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(onCleared: (wereThereAny: boolean) => void): void;
}

/** By them the web pages in the app know a fan again. */
export const webCookies = {
  // On Android, React Native's own requests and all web views share them.
  clear: () =>
    new Promise<void>((resolve) => {
      const networking = TurboModuleRegistry.getEnforcing<Networking>('Networking');
      networking.clearCookies(() => resolve());
    }),
};
