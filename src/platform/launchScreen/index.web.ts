import type { LaunchScreen } from './contract';
import { isHidden, tellHidden } from './whenHidden';

const FADE_MS = 300;

/** `public/index.html` draws it, so that it stands before the first script has arrived. */
export const launchScreen: LaunchScreen = {
  keep: () => undefined,
  isHidden,
  hide: () => {
    tellHidden();
    const picture = document.getElementById('launch');
    if (!picture) return;
    picture.style.opacity = '0';
    picture.style.pointerEvents = 'none';
    setTimeout(() => picture.remove(), FADE_MS);
  },
};
