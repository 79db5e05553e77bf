import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const FAR = 160;

/**
 * Whether a page has been scrolled 160 down, or to its end where that comes sooner: a page that is too
 * short to scroll has been from the start. The second value goes into the page's scroll view.
 */
export function useScrolledFar() {
  const [isFar, setIsFar] = useState(false);
  const heights = useRef({ offset: 0, content: 0, window: 0 });

  const update = (change: Partial<typeof heights.current>) => {
    const { offset, content, window } = Object.assign(heights.current, change);
    // The end may lie at a fraction of a pixel, which no offset reaches.
    const end = content - window - 1;
    setIsFar(content > 0 && window > 0 && offset >= Math.min(FAR, end));
  };

  const scrolling = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      update({ offset: nativeEvent.contentOffset.y }),
    onContentSizeChange: (_width: number, content: number) => update({ content }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ window: nativeEvent.layout.height }),
  };
  return [isFar, scrolling] as const;
}
