import * as ScreenOrientation from 'expo-screen-orientation';

/** Screens turn only where one asks for it, such as a video that fills the screen. */
export const orientation = {
  lockPortrait: (): Promise<void> =>
    ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP),
};
