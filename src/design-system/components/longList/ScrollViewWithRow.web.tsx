import { useRef } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { ListScrollView } from './ListScrollView.web';
import type { ScrollViewWithRowProps } from './scrollViewWithRowProps';

/**
 * Scrolls a header away, and under it a row that returns as soon as somebody scrolls up. A browser's
 * sticky row would stay, so while they scroll down it is moved out of sight.
 */
export function ScrollViewWithRow({
  header,
  stickyRow,
  children,
  onScroll,
  ...props
}: ScrollViewWithRowProps) {
  const top = useRef<View>(null);
  const row = useRef<View>(null);
  const last = useRef({ offset: 0, hidden: 0 });

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    const [above, moved] = [top, row].map(({ current }) => current as unknown as HTMLElement);
    const offset = event.nativeEvent.contentOffset.y;
    const most = Math.min(moved!.offsetHeight, Math.max(0, offset - above!.offsetHeight));
    const hidden = last.current.hidden + offset - last.current.offset;
    last.current = { offset, hidden: Math.min(Math.max(0, hidden), most) };
    moved!.style.transform = `translateY(${-last.current.hidden}px)`;
  };

  return (
    <ListScrollView scrollEventThrottle={1} {...props} onScroll={follow} stickyHeaderIndices={[1]}>
      <View ref={top}>{header}</View>
      <View ref={row}>{stickyRow}</View>
      {children}
    </ListScrollView>
  );
}
