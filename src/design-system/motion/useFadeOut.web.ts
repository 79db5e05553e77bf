import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

const isMotionWelcome = () => matchMedia('(prefers-reduced-motion: no-preference)').matches;

/** Leaves what has been taken off the screen there for a moment, out of everybody's reach, while it fades. */
export function useFadeOut() {
  const ref = useRef<View>(null);

  useLayoutEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    const parent = layer.parentElement;
    return () => {
      // React takes the layer away right after this.
      queueMicrotask(() => {
        if (layer.isConnected || !parent?.isConnected || !isMotionWelcome()) return;
        layer.inert = true;
        layer.ariaHidden = 'true';
        parent.append(layer);
        // Put back, it would come in once more.
        for (const entrance of layer.getAnimations({ subtree: true }))
          entrance.currentTime = 10_000;
        layer.animate({ opacity: 0 }, 150).onfinish = () => layer.remove();
      });
    };
  }, []);

  return ref;
}
